import type { ShareObject } from 'app/api/records/share-object'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ShareButtons } from './share-buttons'
import { ShareByMessage } from './share-by-message'
import type { SharePermissions } from './share-permissions'

interface ShareSheetProps {
  shareObject: ShareObject
  permissions: SharePermissions
}

/** All ways to share an object. */
export const ShareSheet = ({ shareObject, permissions }: ShareSheetProps) => {
  const [isTyping, setIsTyping] = useState(false)
  return (
    <View style={styles.sheet}>
      <View style={isTyping && styles.hidden}>
        <ShareButtons {...{ shareObject, permissions }} />
      </View>
      {permissions.dm ? <ShareByMessage shareObject={shareObject} onTypingChanged={setIsTyping} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({ sheet: { flex: 1 }, hidden: { display: 'none' } })
