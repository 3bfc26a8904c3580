import { useStableCallback } from 'app/utils/use-stable-callback'
import { useEffect } from 'react'
import { FlatList } from 'react-native'
import { PressableOpacity } from '../../atoms/pressable-opacity'
import { Text } from '../../atoms/text'
import { styles } from './select.styles'

interface SelectItem {
  id: string
  title: string
}

interface SelectProps {
  items?: readonly SelectItem[]
  selectedItem?: string
  /** Called with the pressed item's id, or "" if no item in the list is selected. */
  onPress: (id: string) => void
}

/** A single-choice strip. */
export function Select({ items, selectedItem, onPress }: SelectProps) {
  const ids = items?.map(({ id }) => id)
  // Callers often create a new array on every render: compare the items.
  const identity = JSON.stringify(ids)
  const reset = useStableCallback(() => {
    if (selectedItem === undefined || !ids?.includes(selectedItem)) onPress('')
  })
  // Validate the selection only when the items change.
  useEffect(() => reset(), [identity])

  return (
    <FlatList
      horizontal
      data={items}
      extraData={selectedItem}
      keyExtractor={({ id }) => id}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      renderItem={({ item: { id, title } }) => (
        <PressableOpacity
          style={[styles.item, id === selectedItem && styles.chosen]}
          onPress={() => onPress(id)}
          aria-selected={id === selectedItem}
        >
          <Text text={title} fontPreset="SUBBODY_MEDIUM" color={id === selectedItem ? 'white' : 'black'} />
        </PressableOpacity>
      )}
    />
  )
}
