import { Screen } from 'app/components/screen'
import { SectionsList } from 'app/components/sections-list'
import { useLoad } from 'app/components/use-load'
import { Announcement } from 'app/design-system/components/atoms/announcement'
import { Text } from 'app/design-system/components/atoms/text'
import { FillInput } from 'app/design-system/components/molecules/inputs'
import { ListEnd } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { HeaderRow, SpacerRow } from 'app/design-system/components/molecules/rows'
import { AddFriendRow } from 'app/design-system/components/organisms/add-friend-row'
import { useStores } from 'app/models/root-store/root-store-context'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { PhoneContact } from './get-contacts'
import { InviteContactRow } from './invite-contact-row'
import { fullName, type PeopleSection, usePeopleToInvite } from './use-people-to-invite'

interface InviteStepProps {
  goBack?: () => void
  /** Set during onboarding. */
  skip?: () => void
  contacts: PhoneContact[]
}

const keyOf = (contact: PhoneContact) => `${fullName(contact)} ${contact.phone_country_code} ${contact.phone_number}`

export const InviteStep = observer(function InviteStep({ goBack, skip, contacts }: InviteStepProps) {
  const { existingFriendNumbers, fetchPossibleFriends } = useStores().friendsStore
  const { bottom } = useSafeAreaInsets()
  const [text, setText] = useState('')
  const [invited, setInvited] = useState<readonly string[]>([])
  const sections = usePeopleToInvite(contacts, text)
  // Uploads the contacts, only while the page is open.
  const { state, reload } = useLoad(async () => (contacts.length ? fetchPossibleFriends(contacts) : undefined), {
    once: true,
  })

  return (
    <Screen statusBarColor={palette.white} backgroundColor={palette.white} testID="InviteFriendsStep.Screen">
      <NavigationBar
        titleTx="settings.inviteYourFriends"
        leftPreset={goBack && 'back_button'}
        rightTx={skip && 'common.skip'}
        onRightPress={skip}
        backgroundColor="white"
      />
      <FillInput
        value={text}
        onChangeText={setText}
        returnKeyType="search"
        placeholderTx="inviteFriends.searchUsers"
        autoCorrect={false}
        containerStyle={styles.search}
      />
      <SectionsList<PeopleSection['data'][number], PeopleSection>
        sections={sections}
        extraData={invited}
        keyExtractor={(person) => ('username' in person ? person.id : keyOf(person))}
        renderSectionHeader={({ section }) => (
          <View>
            <SpacerRow />
            <HeaderRow titleTx={section.titleTx} />
          </View>
        )}
        renderSectionFooter={() => null}
        renderItem={({ item }) => {
          if ('username' in item) {
            const { id, username, profilePicUrl, verified } = item
            const source = skip ? 'onboarding' : 'invite-friends'
            return <AddFriendRow key={id} {...{ id, username, profilePicUrl, verified, source }} />
          }
          const key = keyOf(item)
          return (
            <InviteContactRow
              key={key}
              firstName={item.first_name}
              lastName={item.last_name}
              phoneCountryCode={item.phone_country_code}
              phoneNumber={item.phone_number}
              showPhoneNumber={item.showNumber}
              areFriends={existingFriendNumbers.includes(item.phone_number)}
              isInvited={invited.includes(key)}
              onInvited={() => setInvited((others) => [...others, key])}
            />
          )
        }}
        keepsPlace={false}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: bottom }}
        ListHeaderComponent={<ListEnd state={state} onRetry={reload} />}
        ListEmptyComponent={state === 'pending' ? null : <NobodyFound />}
      />
    </Screen>
  )
})

const NobodyFound = () => (
  <Announcement style={styles.nobody}>
    <Text tx="inviteFriends.noResultsTitle" fontPreset="SUBBODY_MEDIUM" color="grey" textAlign="center" />
    <Text tx="inviteFriends.noResultsSubtitle" fontPreset="SUBBODY_BOOK" color="lightGrey" textAlign="center" />
  </Announcement>
)

const styles = StyleSheet.create({
  search: {
    marginHorizontal: moderateScale(20),
    marginBottom: moderateScale(10),
    borderRadius: moderateScale(10),
    backgroundColor: palette.navBG,
  },
  nobody: { paddingTop: moderateScale(120), paddingHorizontal: moderateScale(30) },
})
