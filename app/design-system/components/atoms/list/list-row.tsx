import { useFlashListContext } from '@shopify/flash-list'
import { View, type ViewProps } from 'react-native'

/** On a busy device a row's layout event may arrive after the data got shorter: FlashList throws on such an index. */
export const ListRow = ({ index, onLayout, ...props }: ViewProps & { index: number }) => {
  const list = useFlashListContext()
  return <View {...props} onLayout={(event) => list?.getRef()?.getLayout(index) && onLayout?.(event)} />
}
