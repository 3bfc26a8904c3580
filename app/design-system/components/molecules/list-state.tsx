import type { TextOrTx } from 'app/i18n/translate'
import { moderateScale } from 'app/theme/scale'
import type { LoadState } from 'app/utils/load-state'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Announcement } from '../atoms/announcement'
import { Button } from '../atoms/button'
import { Failure } from '../atoms/failure'
import { Loader } from '../atoms/loader'
import { Text } from '../atoms/text'

type ListStateProps = Pick<TextOrTx, 'text' | 'tx' | 'txOptions'> & {
  state: LoadState
  onRetry: () => void
  /** Replaces the text for an empty list. */
  children?: ReactNode
}

/**
 * What a list or page shows while it has nothing else: a loader, an error, or the text for an empty list. Without a text
 * the loader stays: what has loaded isn't in the store yet, or no longer.
 */
export function ListState({ state, onRetry, children, ...words }: ListStateProps) {
  if (state === 'error') {
    return (
      <View style={styles.failure}>
        <Failure onRetry={onRetry} />
      </View>
    )
  }
  const hasText = [children, words.text, words.tx].some((part) => part !== undefined)
  if (state !== 'done' || !hasText) return <Loader size={30} containerStyle={styles.box} />
  return (
    children ?? (
      <Announcement style={styles.box}>
        <Text {...words} fontPreset="SUBBODY_BOOK" color="darkGrey" textAlign="center" style={styles.words} />
      </Announcement>
    )
  )
}

/** The footer of a paginated list: loading, or an error with a retry button. */
export const ListEnd = ({ state, onRetry }: Pick<ListStateProps, 'state' | 'onRetry'>) => {
  if (state === 'pending') return <Loader size={30} containerStyle={styles.box} />
  if (state !== 'error') return null
  return (
    <Announcement role="alert" style={styles.box}>
      <Text tx="common.somethingWentWrong" fontPreset="SUBBODY_BOOK" color="darkGrey" textAlign="center" />
      <Button tx="common.tryAgain" preset="cta_small" onPress={onRetry} />
    </Announcement>
  )
}

const styles = StyleSheet.create({
  /** Lets a long name wrap. */
  words: { maxWidth: '100%' },
  failure: { flexGrow: 1, paddingVertical: moderateScale(20) },
  box: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(12),
    paddingVertical: moderateScale(30),
    paddingHorizontal: moderateScale(16),
  },
})
