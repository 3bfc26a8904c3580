import { pendingMark } from 'app/components/game-select-icon'
import { Button } from 'app/components/legacy/button'
import { helpArticleUrls } from 'app/config/links'
import { Image } from 'app/design-system/components/atoms/image'
import { Text } from 'app/design-system/components/atoms/text'
import { TextLink } from 'app/design-system/components/atoms/text-link'
import { themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

interface AddGamesFooterProps {
  signUp: boolean
  /** A connection needs further action by the user. */
  isPending: boolean
  /** Set once the user has a game. */
  onGoOn?: () => void
}

export function AddGamesFooter({ signUp, isPending, onGoOn }: AddGamesFooterProps) {
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.footer, { paddingBottom: bottom + moderateScale(12) }]}>
      {isPending ? (
        <View style={styles.pending}>
          <Image source={pendingMark} style={styles.mark} />
          <Text
            tx="signupAddGamesScreen.additionalActionRequired"
            fontPreset="TINY_BOOK"
            color={themePalette.yellow2}
          />
        </View>
      ) : null}
      {signUp && onGoOn ? <Button tx="signupAddGamesScreen.letsPlay" onPress={onGoOn} /> : null}
      {signUp ? (
        <Text
          tx="signupAddGamesScreen.statsDisplayedOnProfile"
          fontPreset="TINY_BOOK"
          color="grey"
          textAlign="center"
        />
      ) : (
        <Text fontPreset="TINY_BOOK" color="grey" textAlign="center" tx="signupAddGamesScreen.comingSoon">
          <TextLink tx="common.learnMore" url={helpArticleUrls.addGamesUrl} fontPreset="TINY_BOOK" />
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  footer: { gap: moderateScale(10), paddingHorizontal: moderateScale(20), paddingTop: moderateScale(10) },
  pending: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  mark: { width: 14, height: 14 },
})
