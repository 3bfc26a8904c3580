import { Button } from 'app/design-system/components/atoms/button'
import { Text } from 'app/design-system/components/atoms/text'
import type { TxKey } from 'app/i18n/translate'
import { attemptAppUpgrade } from 'app/platform/updates/attempt-app-upgrade'
import { type ColorKey, palette } from 'app/theme/design-system'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

interface NoticeProps {
  headerBackgroundColor?: ColorKey
}

type BoxProps = Required<NoticeProps> & { tx: TxKey; borderColor: ColorKey; children?: ReactNode }

/** Replaces a post's body. */
const Notice = ({ tx, headerBackgroundColor, borderColor, children }: BoxProps) => (
  <View style={{ backgroundColor: palette[headerBackgroundColor] }}>
    <View style={[styles.box, { borderColor: palette[borderColor] }]}>
      <Text tx={tx} fontPreset="SMALL_BOOK" color="grey" textAlign="center" />
      {children}
    </View>
  </View>
)

export const MediaContentRemoved = ({ headerBackgroundColor = 'white' }: NoticeProps) => (
  <Notice
    tx="directMessageScreen.contentRemoved"
    headerBackgroundColor={headerBackgroundColor}
    borderColor={headerBackgroundColor === 'white' ? 'grey' : 'white'}
  />
)

export const MediaPermissionDenied = ({ headerBackgroundColor = 'white' }: NoticeProps) => (
  <Notice
    tx="directMessageScreen.permissionDenied"
    headerBackgroundColor={headerBackgroundColor}
    borderColor={headerBackgroundColor === 'white' ? 'grey' : 'white'}
  />
)

export const MediaUnreadable = () => (
  <Notice tx="serverDrivenUIScreen.errorLoadingContent" headerBackgroundColor="white" borderColor="grey" />
)

/** For post types that are newer than this version of the app. */
export const MediaUnsupported = ({ headerBackgroundColor = 'white' }: NoticeProps) => (
  <Notice
    tx="userMedia.updateRequiredToView"
    headerBackgroundColor={headerBackgroundColor}
    borderColor={headerBackgroundColor === 'white' ? 'lightGrey' : 'white'}
  >
    <Button
      tx="userMedia.updateApp"
      preset="cta_medium"
      theme="secondary_light_blue"
      style={styles.button}
      onPress={() => void attemptAppUpgrade()}
    />
  </Notice>
)

const styles = StyleSheet.create({
  box: {
    width: '90%',
    alignSelf: 'center',
    alignItems: 'center',
    gap: 10,
    padding: 20,
    borderWidth: 1,
    borderRadius: 5,
  },
  button: { backgroundColor: 'transparent' },
})
