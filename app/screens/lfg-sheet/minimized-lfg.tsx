import { Text } from 'app/components/legacy/text'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { IS_WEB } from 'app/platform/constants'
import { Pressable } from 'app/platform/touch/pressable'
import { useAppWindow } from 'app/platform/window/safe-area'
import { usePageColumn } from 'app/platform/window/use-page-column'
import { themePalette } from 'app/theme'
import { circle } from 'app/theme/circle'
import { DROP_SHADOW_STYLE } from 'app/theme/design-system'
import { clamp } from 'app/utils/numbers'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import { SearchClock } from './search-clock'
import { useLfgMembers } from './use-lfg-members'

const HEIGHT = 62
const MARGIN = 10
/** Distance from the bottom of the screen to the top of the bar, which leaves the tabs visible. */
const RESTING = 116
/** Distance from the top on pages with an input at the bottom: the bar then rests below the header. */
const RAISED = 78
const FACE = 34
const FACE_STEP = 14
/** Fingers seldom rest while they press: a shorter drag counts as a press. */
const SLACK = 8

/** The search while its sheet is down: a bar over the pages that can be dragged up and down. */
export const MinimizedLfg = observer(({ onPress }: { onPress(): void }) => {
  const { isGroupFound, pagesWithField } = useStores().lfgStore
  const members = useLfgMembers()
  const pending = members.filter(({ searching }) => searching).length
  const { top, bottom } = useSafeAreaInsets()
  const lowest = useAppWindow().height - RESTING - bottom
  const { width, margin } = usePageColumn()
  const resting = pagesWithField ? top + RAISED : lowest

  /** Distance from the resting place, upwards negative. */
  const offset = useSharedValue(0)
  const start = useSharedValue(0)
  /** The drag's greatest distance from its start. */
  const reach = useSharedValue(0)
  const place = useAnimatedStyle(() => ({ top: clamp(resting + offset.value, top, lowest) }))
  useEffect(() => {
    offset.value = 0
  }, [resting, offset])
  const drag = Gesture.Pan()
    .activeOffsetY([-2, 2])
    .onStart(() => {
      reach.value = 0
      start.value = clamp(offset.value, top - resting, lowest - resting)
    })
    .onUpdate(({ translationY }) => {
      reach.value = Math.max(reach.value, Math.abs(translationY))
      offset.value = start.value + translationY
    })
    .onEnd((_, isDone) => {
      if (!IS_WEB && isDone && reach.value < SLACK) scheduleOnRN(onPress) // browsers report the press anyway
    })

  return (
    <GestureDetector gesture={drag}>
      <Animated.View style={[styles.bar, { left: margin + MARGIN, width: width - 2 * MARGIN }, place]}>
        <Pressable
          role="button"
          onPress={onPress}
          style={({ pressed }) => [styles.content, pressed && styles.pressed]}
          testID="MinimizedLfg"
        >
          <View style={{ width: FACE + FACE_STEP * (members.length - 1), height: FACE }}>
            {members.map(({ key, picture, label, searching }, at) => (
              <View key={key} style={[styles.face, { left: FACE_STEP * at, zIndex: -at }]}>
                {searching ? (
                  <View style={styles.free} />
                ) : (
                  <UserAvatar
                    source={picture}
                    username={label}
                    size={FACE}
                    useModerateScale={false}
                    borderColor={themePalette.grey3}
                  />
                )}
              </View>
            ))}
          </View>
          <View style={styles.words}>
            <Text
              preset="text"
              tx={isGroupFound ? 'lfgSheet.groupFound' : 'lfgSheet.lookingForGroup'}
              size={15}
              weight="medium"
              numberOfLines={1}
            />
            {isGroupFound ? null : (
              <Text
                preset="text"
                text={translate('lfgSheet.playersPending', { count: pending })}
                size={12}
                numberOfLines={1}
              />
            )}
          </View>
          <SearchClock size={18} style={styles.clock} />
        </Pressable>
      </Animated.View>
    </GestureDetector>
  )
})

const styles = StyleSheet.create({
  bar: {
    ...DROP_SHADOW_STYLE,
    position: 'absolute',
    height: HEIGHT,
    borderRadius: 13,
    backgroundColor: themePalette.white,
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 12, borderRadius: 13 },
  pressed: { backgroundColor: themePalette.paleGrey },
  face: { position: 'absolute' },
  free: {
    ...circle(FACE),
    borderWidth: 1,
    borderColor: themePalette.white,
    backgroundColor: themePalette.grey11,
  },
  words: { flex: 1 },
  clock: { textAlign: 'right' },
})
