import { Announcement, Text } from 'app/design-system'
import { type TxKey, translate } from 'app/i18n/translate'
import { useIsAppActive } from 'app/platform/lifecycle/app-state'
import { Pressable } from 'app/platform/touch/pressable'
import { DROP_SHADOW_STYLE } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { type ReactNode, useCallback, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'

const SHOWN_MILLIS = 2000

/** A short message in the middle of the screen: render `toast`, and show it with `showToast('common.copied')`. */
export function useToast(shownMillis = SHOWN_MILLIS): { toast: ReactNode; showToast: (tx: TxKey) => void } {
  const [shown, setShown] = useState<{ tx: TxKey }>()
  // During a call the app keeps running behind a game: a message shown meanwhile stays until the user returns.
  const isActive = useIsAppActive()
  useEffect(() => {
    if (!shown || !isActive) return
    const timer = setTimeout(() => setShown(undefined), shownMillis)
    return () => clearTimeout(timer)
  }, [shown, shownMillis, isActive])

  const toast = shown ? (
    <View style={styles.layer} pointerEvents="box-none">
      <Animated.View entering={FadeIn.duration(150)} exiting={FadeOut.duration(150)} style={styles.place}>
        <Pressable accessible={false} focusable={false} onPress={() => setShown(undefined)} style={styles.box}>
          <Announcement>
            <Text text={translate(shown.tx)} fontPreset="SUBBODY_BOOK" textAlign="center" />
          </Announcement>
        </Pressable>
      </Animated.View>
    </View>
  ) : null
  return { toast, showToast: useCallback((tx) => setShown({ tx }), []) }
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  place: { maxWidth: '80%' },
  box: {
    backgroundColor: '#f2f2f2',
    borderRadius: moderateScale(8),
    paddingVertical: moderateScale(10),
    paddingHorizontal: moderateScale(18),
    ...DROP_SHADOW_STYLE,
  },
})
