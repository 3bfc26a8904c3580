import { Screen } from 'app/components/screen'
import { Button } from 'app/design-system/components/atoms/button'
import { Headline } from 'app/design-system/components/atoms/headline'
import { Image } from 'app/design-system/components/atoms/image'
import { Text } from 'app/design-system/components/atoms/text'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { LoadingView } from 'app/design-system/components/screen-layout'
import { canOnlyCopyInvitation, inviteByShareSheet } from 'app/dialogs/invite'
import { hasAddressBook } from 'app/platform/contacts'
import { palette } from 'app/theme/design-system'
import { useState } from 'react'
import { View } from 'react-native'
import inviteFriendsArtwork from './assets/inviteFriendsArtwork.png'
import { styles } from './permission-step.styles'

interface PermissionStepProps {
  goBack?: () => void
  /** Set during onboarding. */
  skip?: () => void
  isLoading: boolean
  /** The contacts couldn't be read. */
  isRefused: boolean
  onInvite: () => Promise<void>
}

/** Explains what the contacts are for. Without them, friends are invited by a link. */
export function PermissionStep({ goBack, skip, isLoading, isRefused, onInvite }: PermissionStepProps) {
  const [isReading, setIsReading] = useState(false)
  const read = async () => {
    setIsReading(true)
    await onInvite()
    setIsReading(false)
  }
  /** After an invitation, onboarding continues. */
  const share = async () => {
    if (await inviteByShareSheet()) skip?.()
  }
  return (
    <Screen statusBarColor={palette.white} backgroundColor={palette.white} testID="InviteFriendsPermissionsStep.Screen">
      <LoadingView flex={1} flexDirection="column" loading={isLoading} fadeOutDuration={0}>
        <NavigationBar leftPreset={goBack && 'back_button'} backgroundColor="white" />
        <View style={styles.step}>
          <Headline>
            <Text tx="inviteFriends.inviteYourFriends" fontPreset="HEADING_BOLD" color="tolvaBlue" textAlign="center" />
          </Headline>
          <Text tx="inviteFriends.inviteYourFriendsSubtitle" fontPreset="SUBBODY_BOOK" textAlign="center" />
          <Button
            preset="round_medium"
            tx={canOnlyCopyInvitation ? 'inviteFriends.copyInviteLink' : 'inviteFriends.inviteFriends'}
            loading={isReading}
            onPress={() => void (hasAddressBook ? read() : share())}
          />
          {isRefused ? (
            <Button preset="round_medium" theme="secondary_blue" tx="settings.inviteBy" onPress={() => void share()} />
          ) : null}
          <Image source={inviteFriendsArtwork} resizeMode="contain" style={styles.artwork} />
          {skip ? (
            <TextButton
              tx="inviteFriends.dontWantToInvite"
              color="grey"
              textAlign="center"
              hitSlop={15}
              onPress={skip}
            />
          ) : null}
        </View>
      </LoadingView>
    </Screen>
  )
}
