import { DragHandle } from 'app/components/drag-handle'
import { Icon } from 'app/design-system/components/atoms/icon'
import { Text } from 'app/design-system/components/atoms/text'
import { Panel } from 'app/design-system/components/molecules/panel'
import { translate } from 'app/i18n/translate'
import type { UserBadge } from 'app/models/records/user-badge'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

interface BadgeRowProps {
  badge: Pick<UserBadge, 'id' | 'display_name' | 'short_description' | 'img_url'>
  /** From 1; undefined unless the badge is displayed. */
  place?: number
  isDragged: boolean
  /** By arrow key or screen reader. */
  onStep: (by: 1 | -1) => void
}

/** A badge and the handle that moves it. */
export function BadgeRow({ badge, place, isDragged, onStep }: BadgeRowProps) {
  const dimmed = isDragged && { opacity: 0.5 }
  return (
    <Panel
      containerStyle={styles.row}
      textContainerStyle={styles.texts}
      leftImgSource={{ uri: badge.img_url }}
      leftImgSize={35}
      leftImgStyle={dimmed || undefined}
      titleText={badge.display_name}
      titleStyle={dimmed}
      subTitleText={badge.short_description ?? ''}
      subTitleNumberOfLines={2}
      subTitleColor="grey"
      subTitleStyle={dimmed}
      rightComponent={
        <DragHandle
          accessibilityLabel={translate('userProfile.placeOfBadge', { badge: badge.display_name })}
          placeText={place ? translate('userProfile.displayedPlace', { place }) : translate('userProfile.notDisplayed')}
          onStep={onStep}
          style={styles.handle}
        >
          {place ? <Text text={String(place)} fontPreset="BODY_BOOK" color="grey" /> : null}
          <Icon icon="bars" size={15} color="grey" />
        </DragHandle>
      }
      rightContainerStyle={styles.right}
    />
  )
}

const space = moderateScale(20)

const styles = StyleSheet.create({
  row: { minHeight: moderateScale(60), paddingVertical: 0, paddingRight: 0, backgroundColor: palette.white },
  texts: { paddingVertical: moderateScale(9) },
  right: { alignSelf: 'stretch' },
  handle: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: space,
    minHeight: moderateScale(60),
    paddingHorizontal: space,
  },
})
