import { Image } from 'app/design-system/components/atoms/image'
import { SnapScroll } from 'app/design-system/components/atoms/snap-scroll'
import { Text } from 'app/design-system/components/atoms/text'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { goToAllBadgesScreen, goToBadgeManagementScreen } from 'app/go-to'
import type { UserBadge } from 'app/models/records/user-badge'
import { SCREEN_WIDTH } from 'app/platform/constants'
import { makeAlpha, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { clamp } from 'app/utils/numbers'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { type SharedValue, useAnimatedRef, useAnimatedStyle, useScrollOffset } from 'react-native-reanimated'
import { Overlay } from './overlay'
import { Screen } from './screen'

const SLIDE_WIDTH = SCREEN_WIDTH * 0.6
const DROP = moderateScale(80)

interface BadgesDetailSliderProps {
  badges: readonly Pick<UserBadge, 'id' | 'display_name' | 'description' | 'img_url'>[]
  /** Closes the slider. */
  onLeftPress: () => void
  onRightPress?: () => void
  /** The right button opens badge management, else the list of all the user's badges. */
  isMyProfile?: boolean
  showSeeAll?: boolean
  firstItem?: number
  navigateOnRightPress?: boolean
  userId: string
}

/** A full-screen carousel of badges. */
export const BadgesDetailSlider = observer(function BadgesDetailSlider({
  badges,
  onLeftPress,
  onRightPress,
  isMyProfile = false,
  showSeeAll = true,
  firstItem = 0,
  navigateOnRightPress = true,
  userId,
}: BadgesDetailSliderProps) {
  const [index, setIndex] = useState(firstItem)
  const pager = useAnimatedRef<Animated.ScrollView>()
  const offset = useScrollOffset(pager)
  useEffect(() => pager.current?.scrollTo({ x: firstItem * SLIDE_WIDTH, animated: false }), [firstItem, pager])

  const openBadges = () => {
    onRightPress?.()
    if (!navigateOnRightPress) return
    if (isMyProfile) goToBadgeManagementScreen(null)
    else goToAllBadgesScreen(null, { userId })
  }
  const badge = badges[index] ?? badges.at(-1)
  return (
    <Overlay onBack={onLeftPress} style={styles.dark}>
      <Screen backgroundColor="transparent" statusBar="light-content">
        <NavigationBar
          backgroundColor="transparent"
          leftTx="common.close"
          leftTextColor="white"
          onLeftPress={onLeftPress}
          {...(showSeeAll && {
            rightTx: isMyProfile ? 'common.manage' : 'common.seeAll',
            rightTextColor: 'white',
            onRightPress: openBadges,
          })}
        />
        <View style={styles.content}>
          <SnapScroll
            ref={pager}
            pageWidth={SLIDE_WIDTH}
            sideWidth={(SCREEN_WIDTH - SLIDE_WIDTH) / 2}
            onScroll={({ nativeEvent }) =>
              setIndex(clamp(Math.round(nativeEvent.contentOffset.x / SLIDE_WIDTH), 0, badges.length - 1))
            }
            style={styles.slides}
          >
            {badges.map(({ id, img_url }, at) => (
              <Slide key={id} {...{ offset, at }}>
                <Image source={{ uri: img_url }} resizeMode="contain" style={styles.picture} />
              </Slide>
            ))}
          </SnapScroll>
          <View style={styles.dots}>
            {badges.map(({ id }, at) => (
              <View key={id} style={[styles.dot, at !== index && styles.inactive]} />
            ))}
          </View>
          <View style={styles.texts}>
            <Text text={badge?.display_name} fontPreset="HEADING_BOLD" color="white" textAlign="center" />
            <View style={styles.line} />
            <Text text={badge?.description} fontPreset="CALLOUT_BOOK" color="white" textAlign="center" />
          </View>
        </View>
      </Screen>
    </Overlay>
  )
})

interface SlideProps {
  offset: SharedValue<number>
  at: number
  children: ReactNode
}

/** Badges beside the active one are smaller, paler, lower and closer to it. */
function Slide({ offset, at, children }: SlideProps) {
  const look = useAnimatedStyle(() => {
    const place = clamp(at - offset.value / SLIDE_WIDTH, -1, 1)
    const away = Math.abs(place) / 2
    return {
      opacity: 1 - away,
      transform: [
        { scale: 1 - away },
        { translateX: (-place * SCREEN_WIDTH) / 4 },
        { translateY: Math.abs(place) * DROP },
      ],
    }
  }, [at])
  return <Animated.View style={[styles.slide, look]}>{children}</Animated.View>
}

const BADGE = moderateScale(140)

const styles = StyleSheet.create({
  dark: { backgroundColor: makeAlpha(palette.black, 0.95) },
  content: { flex: 1, justifyContent: 'center', gap: moderateScale(16), paddingBottom: moderateScale(60) },
  slides: { flexGrow: 0 },
  slide: { height: BADGE + DROP, alignItems: 'center' },
  picture: { width: BADGE, height: BADGE, borderRadius: 24 },
  dots: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: palette.white },
  inactive: { opacity: 0.4 },
  texts: { alignItems: 'center', gap: moderateScale(12), paddingHorizontal: moderateScale(24) },
  line: { width: '60%', height: 1, backgroundColor: palette.white },
})
