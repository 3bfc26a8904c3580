import type { ReactNode } from 'react'
import type { TextProps } from 'react-native'

export type EndOfText = (words: ReactNode, props: Pick<TextProps, 'numberOfLines'>) => Pick<TextProps, 'ellipsizeMode'>
