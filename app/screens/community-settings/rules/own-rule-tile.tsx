import { DragHandle } from 'app/components/drag-handle'
import { Icon } from 'app/design-system/components/atoms/icon'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { translate } from 'app/i18n/translate'
import type { CommunityRule } from 'app/models/community-store/community'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { RuleTile } from './rule-tile'

interface OwnRuleTileProps {
  rule: CommunityRule
  onEdit: () => void
  /** From 1; a draft has none. */
  place?: number
  canMove?: boolean
  onStep?: (by: 1 | -1) => void
}

/** A rule of the community, with its pencil and the handle that moves it. */
export const OwnRuleTile = observer(({ rule, place, canMove, onEdit, onStep }: OwnRuleTileProps) => {
  const { title, img_url } = rule
  return (
    <RuleTile title={title} picture={img_url}>
      <PressableOpacity
        onPress={onEdit}
        accessibilityRole="button"
        accessibilityLabel={translate('communityEditRules.editRule', { title })}
        style={styles.corner}
      >
        <Icon icon="pencil" size={16} color="grey" />
      </PressableOpacity>
      {place && onStep ? (
        <DragHandle
          accessibilityLabel={translate('common.placeOf', { name: title })}
          placeText={translate('common.place', { place })}
          onStep={onStep}
          disabled={!canMove}
          style={[styles.corner, styles.handle, !canMove && styles.resting]}
        >
          <Text text={String(place)} fontPreset="SUBBODY_BOOK" color="grey" />
          <Icon icon="bars" size={14} color="grey" />
        </DragHandle>
      ) : null}
    </RuleTile>
  )
})

const styles = StyleSheet.create({
  corner: { justifyContent: 'center', paddingHorizontal: moderateScale(12) },
  handle: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(8), height: '100%' },
  resting: { opacity: 0.4 },
})
