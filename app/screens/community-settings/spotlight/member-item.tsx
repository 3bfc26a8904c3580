import { DragHandle } from 'app/components/drag-handle'
import { Icon } from 'app/design-system/components/atoms/icon'
import { Text } from 'app/design-system/components/atoms/text'
import { Panel } from 'app/design-system/components/molecules/panel'
import { translate } from 'app/i18n/translate'
import type { SpotlightUser } from 'app/models/community-settings-store/appearance-records'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

interface MemberItemProps {
  placement: SpotlightUser
  /** From 1. */
  place: number
  isMovable: boolean
  onStep: (by: 1 | -1) => void
  onPress: () => void
}

/** A featured member, with the handle that moves them. */
export const MemberItem = observer(({ placement, place, isMovable, onStep, onPress }: MemberItemProps) => {
  const { title, user } = placement
  const number = <Text text={String(place)} fontPreset="BODY_BOOK" color="grey" />
  return (
    <View style={styles.row}>
      <Panel onPress={onPress} titleText={user.username} subTitleText={title} containerStyle={styles.person} />
      {isMovable ? (
        <DragHandle
          accessibilityLabel={translate('common.placeOf', { name: user.username })}
          placeText={translate('common.place', { place })}
          onStep={onStep}
          style={styles.handle}
        >
          {number}
          <Icon icon="bars" size={15} color="grey" />
        </DragHandle>
      ) : (
        <View style={styles.handle}>{number}</View>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: moderateScale(60), backgroundColor: palette.white },
  person: { flex: 1 },
  handle: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(20),
    minHeight: moderateScale(60),
    paddingHorizontal: moderateScale(20),
  },
})
