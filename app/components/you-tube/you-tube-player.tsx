import { EmbeddedPlayer } from 'app/platform/media/embedded-player'
import { palette } from 'app/theme/design-system'
import { StyleSheet, View } from 'react-native'
import { parseRecord } from './page-messages'

const states: Partial<Record<string, YouTubeState>> = {
  '-1': 'unstarted',
  0: 'ended',
  1: 'playing',
  2: 'paused',
  3: 'buffering',
  5: 'cued',
}
export type YouTubeState = 'unstarted' | 'ended' | 'playing' | 'paused' | 'buffering' | 'cued'

interface YouTubePlayerProps {
  videoId: string
  onChangeState?: (state: YouTubeState) => void
}

/** YouTube's own player, as articles show it. */
export const YouTubePlayer = ({ videoId, onChangeState }: YouTubePlayerProps) => (
  <View style={styles.frame}>
    <EmbeddedPlayer
      url={`https://www.youtube.com/embed/${encodeURIComponent(videoId)}?rel=0&fs=1&playsinline=1&enablejsapi=1`}
      title="YouTube"
      onMessage={(text) => {
        const { event, info } = parseRecord(text)
        const state = event === 'onStateChange' ? states[String(info)] : undefined
        if (state) onChangeState?.(state)
      }}
    />
  </View>
)

const styles = StyleSheet.create({
  frame: { width: '100%', height: 300, marginVertical: 12, backgroundColor: palette.black },
})
