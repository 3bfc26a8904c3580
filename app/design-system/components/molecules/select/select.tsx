import { useEvent } from 'app/utils/use-event'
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
  /** Receives the pressed item's id, or the empty text when the chosen item is not in the list. */
  onPress: (id: string) => void
}

/** A strip of choices, of which one is chosen. */
export function Select({ items, selectedItem, onPress }: SelectProps) {
  const ids = items?.map(({ id }) => id)
  // Callers often build the list on every drawing; only other items are another list.
  const identity = JSON.stringify(ids)
  const reset = useEvent(() => {
    if (selectedItem === undefined || !ids?.includes(selectedItem)) onPress('')
  })
  // The choice is checked when the items change, not when it does itself.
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
