import { Button } from 'app/design-system/components/atoms/button'
import { Text } from 'app/design-system/components/atoms/text'
import { TextButton } from 'app/design-system/components/atoms/text-button'
import { Panel } from 'app/design-system/components/molecules/panel'
import { generalErrorAlert } from 'app/dialogs/alerts'
import { openInvitation } from 'app/dialogs/invite'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { debounce } from 'app/utils/debounce'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { useState } from 'react'
import { StyleSheet } from 'react-native'

interface InviteContactRowProps {
  firstName: string
  lastName: string
  phoneCountryCode: string
  /** Without the country code. */
  phoneNumber: string
  showPhoneNumber: boolean
  areFriends: boolean
  /** Kept by the list, whose rows are recycled. */
  isInvited: boolean
  onInvited: () => void
}

/** A contact who can be invited by a text message. */
export function InviteContactRow({
  firstName,
  lastName,
  phoneCountryCode,
  phoneNumber,
  showPhoneNumber,
  areFriends,
  isInvited,
  onInvited,
}: InviteContactRowProps) {
  const { userStore } = useStores()
  const name = [firstName, lastName].filter(Boolean).join(' ')

  const send = useStableCallback(async () => {
    try {
      await openInvitation(`+${phoneCountryCode}${phoneNumber}`, userStore.username)
      onInvited()
    } catch {
      generalErrorAlert() // no messaging app
    }
  })
  // No trailing run: it would open the messaging app again.
  const [invite] = useState(() => debounce(() => void send(), { wait: 1000 }))

  return (
    <Panel
      titleText={name}
      titleFontPreset="SUBBODY_BOOK"
      subTitleText={showPhoneNumber ? phoneNumber : undefined}
      subTitleFontPreset="SMALL_BOOK"
      subTitleColor="grey"
      containerStyle={styles.row}
      rightComponent={
        areFriends ? (
          <Text tx="common.friends" fontPreset="SMALL_BOOK" color="darkGrey" />
        ) : isInvited ? (
          <TextButton
            tx="common.invited"
            fontFamily="book"
            color="darkGrey"
            accessibilityLabel={`${translate('common.invited')} ${name}`}
            hitSlop={15}
            onPress={invite}
          />
        ) : (
          <Button
            preset="cta_small"
            theme="secondary_light_blue"
            tx="common.invite"
            accessibilityLabel={`${translate('common.invite')} ${name}`}
            onPress={invite}
          />
        )
      }
    />
  )
}

/** As tall with a word as with a button. */
const styles = StyleSheet.create({ row: { minHeight: moderateScale(54) } })
