import { Announcement, Image, ListState, Text } from 'app/design-system'
import { moderateScale } from 'app/theme/scale'
import type { LoadState } from 'app/utils/load-state'
import { StyleSheet } from 'react-native'
import emptyMessagesGraphic from './assets/emptyMessagesGraphic.png'

/** In place of the list, while there are no conversations. */
export const EmptyInbox = ({ state, onRetry }: { state: LoadState; onRetry: () => void }) => (
  <ListState {...{ state, onRetry }}>
    <Announcement style={styles.box}>
      <Image source={emptyMessagesGraphic} withAspectRatio style={styles.picture} />
      <Text tx="directMessageScreen.noMessagesTitle" fontPreset="SUBBODY_MEDIUM" color="grey" textAlign="center" />
      <Text
        tx="directMessageScreen.noMessagesSubtitle"
        fontPreset="SUBBODY_BOOK"
        color="lightGrey"
        textAlign="center"
      />
    </Announcement>
  </ListState>
)

const styles = StyleSheet.create({
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(8),
    paddingBottom: moderateScale(60),
  },
  picture: { width: '50%', marginBottom: moderateScale(12) },
})
