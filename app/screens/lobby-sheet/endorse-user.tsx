import type { EndorsementType } from 'app/api/records/lobbies'
import { Icon } from 'app/components/legacy/icon'
import { Loader } from 'app/components/legacy/loader'
import { Text } from 'app/components/legacy/text'
import { PressableOpacity } from 'app/design-system'
import { Announcement } from 'app/design-system/components/atoms/announcement'
import { BottomSheetScrollView } from 'app/design-system/components/molecules/bottom-sheet/scrolls'
import { showFailure } from 'app/dialogs/show-failure'
import type { LobbyPerson } from 'app/models/lobby-store/lobby-views'
import { useStores } from 'app/models/root-store/root-store-context'
import { spacing, themePalette } from 'app/theme'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

const ENDORSEMENT_TYPES: EndorsementType[] = ['good-teammate', 'game-leader', 'positive-person', 'good-teacher']

/** How long the thank-you is shown. */
const THANKS = 5000

interface Props {
  currentLobbyMember: LobbyPerson | null
  close(): void
}

export const EndorseUser = ({ currentLobbyMember, close }: Props) => {
  const { lobbyStore } = useStores()
  const [sending, setSending] = useState<EndorsementType>()
  const [isSent, setIsSent] = useState(false)

  const endorse = async (type: EndorsementType) => {
    if (!currentLobbyMember) return close()
    setSending(type)
    const result = await lobbyStore.endorseUser(currentLobbyMember.user_id, type)
    setSending(undefined)
    setIsSent(result.kind === 'ok')
    showFailure(result)
  }

  if (isSent) return <Thanks close={close} />
  return (
    <BottomSheetScrollView contentContainerStyle={styles.sheet}>
      <Text preset="title" tx="endorseUser.endorseUserTitle" style={styles.title} />
      {ENDORSEMENT_TYPES.map((type) => (
        <PressableOpacity
          key={type}
          accessibilityRole="button"
          disabled={!!sending}
          onPress={() => void endorse(type)}
          style={styles.reason}
        >
          <Text preset="text" tx={`endorseUser.${type}`} size={16} />
          {sending === type ? (
            <Loader size="small" />
          ) : (
            <Icon icon="back" size={16} color={themePalette.black} style={styles.chevron} />
          )}
        </PressableOpacity>
      ))}
    </BottomSheetScrollView>
  )
}

const Thanks = ({ close }: Pick<Props, 'close'>) => {
  const { bottom } = useSafeAreaInsets()
  useEffect(() => {
    const timer = setTimeout(close, THANKS)
    return () => clearTimeout(timer)
  }, [close])
  return (
    <BottomSheetScrollView contentContainerStyle={[styles.thanks, { paddingBottom: bottom + styles.thanks.padding }]}>
      <Icon icon="circleCheckmark" size={40} color={themePalette.tolvaBlue} />
      <Announcement style={styles.words}>
        <Text preset="title" tx="endorseUser.commendReceivedTitle" />
        <Text preset="text" tx="endorseUser.commendReceivedDescription" align="center" />
      </Announcement>
      <View style={styles.space} />
      <Text preset="text" tx="endorseUser.commendReceivedFooter" size={11} color={themePalette.grey3} />
    </BottomSheetScrollView>
  )
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: spacing[5] },
  title: { marginBottom: spacing[3] },
  reason: { height: 60, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  chevron: { opacity: 0.3, transform: [{ rotate: '180deg' }] },
  thanks: { flexGrow: 1, alignItems: 'center', gap: spacing[3], padding: spacing[4] },
  words: { alignItems: 'center', gap: spacing[3] },
  space: { flex: 1 },
})
