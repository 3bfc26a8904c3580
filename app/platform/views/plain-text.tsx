import type { ComponentProps } from 'react'
import { Text } from 'react-native'

export const plainText = (props: ComponentProps<typeof Text>) => <Text {...props} />
