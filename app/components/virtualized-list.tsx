import type { ReactNode } from 'react'
import { FlatList, type FlatListProps, View } from 'react-native'

type VirtualizedListProps = Partial<FlatListProps<never>> & { children?: ReactNode }

/** Scrolls what holds lists of its own as if all were one list. */
export const VirtualizedList = ({ children, ...props }: VirtualizedListProps) => (
  <FlatList data={[]} renderItem={null} ListHeaderComponent={<View>{children}</View>} {...props} />
)
