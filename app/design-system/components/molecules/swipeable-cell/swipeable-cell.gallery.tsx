import { palette } from 'app/theme/design-system'
import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { View } from 'react-native'
import { Icon } from '../../atoms/icon'
import { PressableOpacity } from '../../atoms/pressable-opacity'
import { Text } from '../../atoms/text'
import type { SwipeState } from './swipe-state'
import { SwipeableCell } from './swipeable-cell'
import { SwipeableCellContextModel } from './swipeable-cell-context'

const Row = ({ name, note }: { name: string; note: string }) => (
  <View style={{ padding: 16, backgroundColor: palette.white, borderBottomWidth: 1, borderColor: palette.passiveGrey }}>
    <Text text={name} fontPreset="SUBBODY_MEDIUM" />
    <Text text={note} fontPreset="SMALL_BOOK" color="darkGrey" />
  </View>
)

const Hidden = ({ icon, color, onPress }: { icon: 'trash' | 'pin'; color: string; onPress?: () => void }) => (
  <PressableOpacity
    onPress={onPress}
    accessibilityLabel={icon}
    style={{ flex: 1, width: 60, alignItems: 'center', justifyContent: 'center', backgroundColor: color }}
  >
    <Icon icon={icon} size={20} color="white" />
  </PressableOpacity>
)

const Notifications = () => {
  const [context] = useState(() => SwipeableCellContextModel.create())
  const [names, setNames] = useState(['Mira', 'Jonas', 'Kai', 'Lena'])
  const [leaving, setLeaving] = useState<Record<string, SwipeState>>({})
  return names.map((name, index) => (
    <SwipeableCell
      key={name}
      index={index}
      swipeableCellContext={context}
      state={leaving[name]}
      rightHiddenItem={
        <Hidden icon="trash" color={palette.cherryRed} onPress={() => setLeaving({ [name]: 'swipedAwayRight' })} />
      }
      onRightSwipeAway={() => setTimeout(() => setNames((all) => all.filter((one) => one !== name)), 1000)}
      foregroundBgColor={palette.white}
      closeCellOnTap
    >
      <Row name={`${name} invited you`} note="Swipe left for the bin, or all the way to delete" />
    </SwipeableCell>
  ))
}

const Comments = () => {
  const [context] = useState(() => SwipeableCellContextModel.create())
  return ['Both sides have an action', 'Opens with a tap as well', 'Opens with a long press'].map((note, index) => (
    <SwipeableCell
      key={note}
      index={index}
      swipeableCellContext={context}
      leftHiddenItem={<Hidden icon="pin" color={palette.tolvaBlue} />}
      rightHiddenItem={<Hidden icon="trash" color={palette.cherryRed} />}
      openCellOnTap={index === 1}
      openCellOnLongPress={index === 2}
      closeCellOnTap
    >
      <Row name="Comment" note={note} />
    </SwipeableCell>
  ))
}

export default () => (
  <>
    <Sample name="Swiped away to the left">
      <View>
        <Notifications />
      </View>
    </Sample>
    <Sample name="Opened to both sides">
      <View>
        <Comments />
      </View>
    </Sample>
  </>
)
