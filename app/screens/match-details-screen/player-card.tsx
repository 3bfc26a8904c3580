import type { HighlightRecord } from 'app/api/records/match-stats'
import { Text } from 'app/components/legacy/text'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { LoadingView } from 'app/design-system/components/screen-layout/loading-view'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { spacing, themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import type { PropsWithChildren, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { MatchPicture } from './match-picture'
import { useMatch } from './use-match'

interface Props {
  isLoaded: boolean
  picture?: string | null
  username?: string | null
  gameName?: string
  subheader?: string | null
  isWin?: boolean
  characterImgUrl?: string | null
  /** Shown next to the result. */
  badges?: ReactNode
}

/** Frame of the card above the tabs: the player, their character, and the result. */
export const PlayerCard = observer(function PlayerCard({
  isLoaded,
  badges,
  children,
  ...player
}: PropsWithChildren<Props>) {
  const { userStore } = useStores()
  const { scoreboard, selectedUserId } = useMatch()
  const { gameName: name = '' } = player
  const isMe = isLoaded && selectedUserId === userStore.id
  if (!isLoaded && scoreboard.state === 'error') return null // the tab shows the error
  return (
    <LoadingView flexDirection="column" loading={!isLoaded} style={styles.card}>
      <View aria-hidden={!isLoaded} style={styles.header}>
        {player.picture ? <UserAvatar size={36} source={player.picture} username={player.username} /> : null}
        <View style={styles.names}>
          <Text
            preset="title"
            text={isMe ? translate('matchDetails.you', { name }) : name}
            numberOfLines={1}
            allowFontScaling={false}
          />
          {player.subheader ? (
            <Text
              text={player.subheader}
              size={12}
              color={themePalette.black}
              numberOfLines={1}
              allowFontScaling={false}
            />
          ) : null}
        </View>
        {badges}
        <MatchIconState isWin={player.isWin} />
      </View>
      <View style={styles.body}>
        <MatchPicture url={player.characterImgUrl} resizeMode="contain" style={styles.character} />
        <View style={styles.blocks}>{children}</View>
      </View>
    </LoadingView>
  )
})

const MatchIconState = ({ isWin }: { isWin?: boolean }) => {
  const color = isWin ? themePalette.darkLimeGreen : themePalette.red
  return (
    <View style={[styles.result, { borderColor: color }]}>
      <Text
        tx={isWin ? 'matchDetails.won' : 'matchDetails.lost'}
        size={16}
        weight="bold"
        color={color}
        allowFontScaling={false}
      />
    </View>
  )
}

/** Without a value the icon is pale and alone. */
export const HighlightItem = ({
  item: { imgUrl, value },
  tintColor,
}: {
  item: HighlightRecord
  tintColor?: string
}) => (
  <View style={styles.highlight}>
    <MatchPicture
      url={imgUrl}
      hint={value === 0 ? '0' : undefined}
      tintColor={tintColor}
      style={[styles.icon, !value && styles.pale]}
    />
    {value ? (
      <Text text={String(value)} size={12} weight="bold" color={themePalette.black} allowFontScaling={false} />
    ) : null}
  </View>
)

/** Height of the content above the tabs. It is the same for each tab, so that the tabs stay in place. */
export const HEADER_HEIGHT = 228

const styles = StyleSheet.create({
  card: { height: HEADER_HEIGHT, paddingHorizontal: spacing[3] },
  header: { height: 50, flexDirection: 'row', alignItems: 'center', gap: spacing[2] },
  names: { flex: 1 },
  body: { flexDirection: 'row', gap: spacing[3], height: 160 },
  character: { width: 80, height: 160 },
  blocks: { flex: 1, justifyContent: 'space-between', paddingVertical: spacing[1] },
  result: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  highlight: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: moderateScale(22), height: moderateScale(22) },
  pale: { opacity: 0.25 },
})
