import { Avatar } from 'app/design-system/components/atoms/avatar'
import { IconButton } from 'app/design-system/components/atoms/icon-button'
import { Panel } from 'app/design-system/components/molecules/panel'
import { SwipeableCell, type SwipeableCellContext } from 'app/design-system/components/molecules/swipeable-cell'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { translate } from 'app/i18n/translate'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'

interface RemovableRowProps {
  index: number
  swipes: SwipeableCellContext
  title: string
  subTitle?: string | null
  picture?: string | null
  question: string
  onRemove: () => void
}

/** A swipe or a press uncovers its delete button, which asks first. */
export function RemovableRow({ index, swipes, title, subTitle, picture, question, onRemove }: RemovableRowProps) {
  const ask = () =>
    showGeneralAlert({
      titleText: question,
      buttons: [
        { tx: 'common.confirm', onPress: onRemove },
        { tx: 'common.cancel', style: 'cancel' },
      ],
    })
  return (
    <SwipeableCell
      index={index}
      swipeableCellContext={swipes}
      foregroundBgColor={palette.white}
      openCellOnTap
      rightHiddenItem={
        <View style={styles.strip}>
          <IconButton
            icon="trash"
            size={20}
            color="white"
            hitSlop={20}
            accessibilityLabel={`${translate('common.delete')} ${title}`}
            onPress={ask}
          />
        </View>
      }
    >
      <Panel
        leftComponent={<Avatar size={42} source={{ uri: picture ?? '' }} altString={title} />}
        titleText={title}
        subTitleText={subTitle ?? ''}
      />
    </SwipeableCell>
  )
}

const styles = StyleSheet.create({
  strip: {
    flex: 1,
    width: moderateScale(80),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.alertRed,
  },
})
