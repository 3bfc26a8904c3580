import type { ReactNode } from 'react'
import { FlatList, type FlatListProps, View } from 'react-native'

type VirtualizedListProps = Partial<FlatListProps<never>> & { children?: ReactNode }

/** A scroll view for content that contains lists. */
export const VirtualizedList = ({ children, ...props }: VirtualizedListProps) => (
  <FlatList data={[]} renderItem={null} ListHeaderComponent={<View>{children}</View>} {...props} />
)
