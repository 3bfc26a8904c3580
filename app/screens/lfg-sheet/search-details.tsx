import { SECONDS_TO_ACCEPT } from 'app/api/records/lfg'
import { Button } from 'app/components/legacy/button'
import { Text } from 'app/components/legacy/text'
import { Announcement } from 'app/design-system/components/atoms/announcement'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { BottomSheetScrollView } from 'app/design-system/components/molecules/bottom-sheet/scrolls'
import { showFailure } from 'app/dialogs/show-failure'
import { goToTabs } from 'app/go-to'
import { type TxKey, translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { moveFocus } from 'app/platform/accessibility/move-focus'
import { SCREEN_HEIGHT } from 'app/platform/constants'
import { hideKeyboard } from 'app/platform/inputs/hide-keyboard'
import { isTyping } from 'app/platform/inputs/is-typing'
import { spacing, themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { createHitSlop } from 'app/utils/hit-slop'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { cancelSearch } from './cancel-search'
import { SearchClock } from './search-clock'
import { IS_SHORT, UsersList } from './users-list'

const messages: Record<string, TxKey | undefined> = {
  'accept-pending': 'lfgAssemblyScreen.acceptPendingDescription',
  'accepted-waiting': 'lfgAssemblyScreen.waitingOnTeam',
}

/** Milliseconds that the sheet takes to open if it was minimised when a group was found. */
const SHEET_OPENS = 500

const title = { preset: 'title', maxFontSizeMultiplier: 1.1, accessibilityRole: 'header' } as const

/** The content of the search's sheet. */
export const SearchDetails = observer(() => {
  const stores = useStores()
  const { lfgStore } = stores
  const { cancelling, isGroupFound, getMatchTypeText } = lfgStore
  const status = lfgStore.currentLFGEvent?.status ?? ''
  const mayAccept = status === 'accept-pending'
  const [isAccepting, setIsAccepting] = useState(false)
  const { bottom } = useSafeAreaInsets()

  const accept = async () => {
    setIsAccepting(true)
    const result = await lfgStore.acceptCurrentLFGEvent()
    setIsAccepting(false)
    // If the group has fallen apart, `SearchNews` reports it.
    if (result?.kind !== 'conflict' && result?.kind !== 'not-found') showFailure(result)
  }

  const [wasTyping] = useState(isTyping)
  useEffect(hideKeyboard, []) // it would cover the button
  // Focuses "Accept", as there are only seconds to press it, unless the user is typing: a space would press it.
  const acceptButton = useRef<View>(null)
  useEffect(() => {
    if (!mayAccept || wasTyping) return
    const timer = setTimeout(() => moveFocus(acceptButton.current), SHEET_OPENS)
    return () => clearTimeout(timer)
  }, [mayAccept, wasTyping])

  return (
    <View style={[styles.sheet, { paddingBottom: bottom + spacing[4] }]}>
      <View style={styles.header}>
        {isGroupFound ? (
          <Announcement role="alert">
            <Text tx="lfgSheet.groupFound" {...title} />
          </Announcement>
        ) : (
          <Text tx="lfgSheet.lookingForGroup" {...title} />
        )}
        <PressableOpacity
          accessibilityRole="button"
          disabled={cancelling}
          onPress={() => cancelSearch(stores, goToTabs)}
          hitSlop={createHitSlop(10)}
          style={[styles.cancel, cancelling && styles.busy]}
        >
          <Text tx="common.cancel" size={13} color={themePalette.tomato} maxFontSizeMultiplier={1.1} />
        </PressableOpacity>
      </View>
      <BottomSheetScrollView
        style={styles.scroll}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
      >
        <SearchClock size={IS_SHORT ? 25 : 38} style={styles.clock} />
        {mayAccept ? <Text preset="secondary" tx="lfgSheet.acceptToContinue" /> : null}
        <Text preset="subhead" text={getMatchTypeText} align="center" style={styles.types} />
        <UsersList />
        <Text
          preset="secondary"
          tx={messages[status] ?? 'lfgAssemblyScreen.balanceMessage'}
          size={14}
          style={styles.message}
        />
      </BottomSheetScrollView>
      <Button
        ref={acceptButton}
        accessibilityHint={mayAccept ? translate('lfgSheet.secondsToAccept', { count: SECONDS_TO_ACCEPT }) : undefined}
        tx={status === 'accepted-waiting' ? 'common.accepted' : 'common.accept'}
        disabled={!mayAccept || isAccepting}
        loading={isAccepting}
        onPress={() => void accept()}
        style={[styles.accept, mayAccept && styles.ready]}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  sheet: { flex: 1, maxHeight: SCREEN_HEIGHT * 0.8, alignItems: 'center' },
  header: { width: '100%', alignItems: 'center', justifyContent: 'center', paddingVertical: spacing[3] },
  cancel: {
    position: 'absolute',
    right: spacing[4],
    paddingVertical: moderateScale(5),
    paddingHorizontal: moderateScale(10),
    borderRadius: moderateScale(14),
    backgroundColor: themePalette.grey4,
  },
  busy: { opacity: 0.5 },
  scroll: { alignSelf: 'stretch' },
  content: { alignItems: 'center', gap: spacing[3], paddingHorizontal: spacing[5] },
  clock: { fontWeight: '500', textAlign: 'center' },
  /** Breaks a long name. */
  types: { maxWidth: '100%' },
  message: { lineHeight: moderateScale(22) },
  accept: { width: '80%', marginTop: spacing[3] },
  ready: { backgroundColor: themePalette.green3 },
})
