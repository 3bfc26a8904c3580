import { EdgeGradient } from 'app/design-system/components/atoms/edge-gradient'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import type { Event } from 'app/models/event-store/event'
import type { EventStructure } from 'app/models/event-store/event-results'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { EventStructurePanel } from './event-structure-panel'

interface ExpandableEventStructuresSectionProps {
  event: Event
  /** In the order to show. */
  structures: readonly EventStructure[]
  displayProgress?: boolean
}

/** If there are several panels, shows only the top of the first until the user expands them. */
export const ExpandableEventStructuresSection = observer(function ExpandableEventStructuresSection({
  event,
  structures,
  displayProgress = true,
}: ExpandableEventStructuresSectionProps) {
  const [isExpanded, setIsExpanded] = useState(false)
  const panels = structures.map((structure) => (
    <EventStructurePanel key={structure.id} {...{ event, structure, displayProgress }} containerStyle={styles.panel} />
  ))
  if (panels.length < 2) return panels
  return (
    <View>
      {isExpanded ? (
        panels
      ) : (
        <EdgeGradient position="bottom" size={40} containerStyle={styles.peek}>
          {panels[0]}
        </EdgeGradient>
      )}
      <TextButton
        tx={isExpanded ? 'common.showLess' : 'common.showMore'}
        fontPreset="TINY_BOLD"
        color="lightBlue"
        hitSlop={10}
        onPress={() => setIsExpanded(!isExpanded)}
        style={styles.toggle}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  panel: { paddingHorizontal: 0, paddingBottom: 0 },
  peek: { height: moderateScale(60), overflow: 'hidden' },
  toggle: { alignSelf: 'flex-start', marginTop: moderateScale(6) },
})
