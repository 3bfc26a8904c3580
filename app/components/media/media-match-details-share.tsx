import { NavigationContext } from '@react-navigation/native'
import { goToGenericMatchDetailsScreen } from 'app/go-to'
import { lazy } from 'app/lazy/lazy'
import { Pressable } from 'app/platform/touch/pressable'
import { observer } from 'mobx-react-lite'
import { use } from 'react'
import { StyleSheet } from 'react-native'
import type { MediaBodyProps } from './generic-media.types'
import { MediaContentRemoved } from './media-notices'

const MatchCard = lazy(() => import('./match-card'), 'MatchCard')

/** A shared match: a card that leads to its page. */
export const MediaMatchDetailsShare = observer(function MediaMatchDetailsShare({
  item,
  markViewed,
  disableTouches,
  onLongPress,
  mediaBorderRadius,
  headerBackgroundColor,
}: MediaBodyProps) {
  const navigation = use(NavigationContext)
  const { serverDrivenUI: node, match_details_game_id: gameId, match_details_user_id: userId } = item
  const matchId = item.match_details_match_stats_id
  if (!node || !Object.keys(node).length) return <MediaContentRemoved headerBackgroundColor={headerBackgroundColor} />

  const open = () => {
    markViewed?.()
    if (gameId && userId && matchId) goToGenericMatchDetailsScreen(navigation, { gameId, userId, matchId })
  }
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disableTouches}
      onPress={open}
      onLongPress={onLongPress}
      style={[styles.card, mediaBorderRadius && styles.rounded]}
    >
      <MatchCard node={node} />
    </Pressable>
  )
})

const styles = StyleSheet.create({ card: { overflow: 'hidden' }, rounded: { borderRadius: 10 } })
