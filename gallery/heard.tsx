import { Text } from 'app/design-system/components/atoms/text'
import { computeAccessibleName, getRole, isInaccessible } from 'dom-accessibility-api'
import { type RefObject, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

/** Roles that are read with their content. */
const SPOKEN = ['alert', 'log', 'status', 'listitem']
const SILENT = [null, 'generic', 'none', 'presentation', 'paragraph']

function describe(element: Element) {
  const role = getRole(element)
  if (SILENT.includes(role) || isInaccessible(element)) return []
  const name = computeAccessibleName(element) || (SPOKEN.includes(role ?? '') ? element.textContent : '')
  return `${role} “${name?.trim()}”`
}

/** Lists what screen readers read out in the samples, and follows changes. */
export function Heard({ samples }: { samples: RefObject<View | null> }) {
  const [lines, setLines] = useState<string[]>([])
  useEffect(() => {
    const box = samples.current as unknown as HTMLElement
    const read = () => setLines([...box.querySelectorAll('*')].flatMap(describe))
    const changes = new MutationObserver(read)
    changes.observe(box, { subtree: true, childList: true, characterData: true, attributes: true })
    read()
    return () => changes.disconnect()
  }, [samples])
  return (
    <View style={styles.lines}>
      {lines.map((line, place) => (
        <Text key={place} text={line} fontPreset="SMALL_BOOK" color="darkGrey" />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ lines: { gap: 4 } })
