import { LONGEST } from 'app/api/records/limits'
import { Screen } from 'app/components/screen'
import { Loader } from 'app/design-system/components/atoms/loader'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { LabelRow, SpacerRow, TextRow } from 'app/design-system/components/molecules/rows'
import { type TxKey, translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { goToBadgeManagementScreen, goToPrivacyVisibilityScreen } from 'app/navigators/go-to'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { ScrollView, StyleSheet, type TextInput, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ProfilePicture } from './profile-picture'
import { defaultInputRowProps, TextInputRow } from './text-input-row'
import { useBioEditor } from './use-bio-editor'
import { useProfileEdit } from './use-profile-edit'

export const UserProfileEditScreen = observer(function UserProfileEditScreen(
  screen: ScreenProps<'userProfileEditScreen'>,
) {
  const { navigation } = screen
  const { userStore } = useStores()
  const { field, isSaving, save } = useProfileEdit()
  const { bio, editBio } = useBioEditor(screen)
  const lastName = useRef<TextInput>(null)
  const { bottom } = useSafeAreaInsets()
  /** New members have no other pages yet. */
  const hasMorePages = navigation.getState().routeNames.includes('privacyVisibilityScreen')

  return (
    <Screen backgroundColor={palette.navBG} testID="EditUserProfile.Screen">
      <NavigationBar
        testID="EditUserProfile.NavBar"
        backgroundColor="white"
        titleTx="userProfile.profileSettings"
        leftTx="common.close"
        onLeftPress={navigation.goBack}
        rightTx={isSaving ? undefined : 'common.done'}
        rightComponent={isSaving ? <Loader size={20} /> : undefined}
        onRightPress={isSaving ? undefined : () => void save()}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ paddingBottom: bottom }}>
        <View style={styles.white}>
          <ProfilePicture disabled={isSaving} />
        </View>
        <SpacerRow size={15} />
        <SectionTitle tx="userEditProfileScreen.tolvaID" />
        <TextInputRow
          {...defaultInputRowProps}
          {...field('username')}
          placeholderTx="userEditProfileScreen.tolvaID"
          accessibilityLabel={translate('userEditProfileScreen.tolvaID')}
          textContentType="username"
          autoCapitalize="none"
        />
        {hasMorePages ? (
          <>
            <SpacerRow size={15} />
            <PressableOpacity onPress={() => void editBio()} style={styles.bio}>
              <SectionTitle tx="userEditProfileScreen.bio" />
              {bio ? <Text text={bio} fontPreset="BODY_BOOK" style={styles.text} /> : null}
            </PressableOpacity>
            <SpacerRow size={15} />
            <SectionTitle tx="userEditProfileScreen.settingsPreferences" />
            <TextRow
              titleTx="userProfile.manageBadges"
              titleFontPreset="BODY_BOOK"
              rightIcon="grayCarrot"
              onPress={() => goToBadgeManagementScreen(navigation)}
            />
            <TextRow
              titleTx="userEditProfileScreen.privacyVisibility"
              titleFontPreset="BODY_BOOK"
              rightIcon="grayCarrot"
              onPress={() => goToPrivacyVisibilityScreen(navigation)}
            />
            <LabelRow tx="userEditProfileScreen.privacyVisibilityLabel" />
          </>
        ) : (
          <SpacerRow size={15} />
        )}
        <SectionTitle tx="common.name" />
        <TextInputRow
          {...defaultInputRowProps}
          {...field('first_name')}
          maxLength={LONGEST.name}
          placeholderTx="userEditProfileScreen.firstName"
          accessibilityLabel={translate('userEditProfileScreen.firstName')}
          textContentType="givenName"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => lastName.current?.focus()}
        />
        <TextInputRow
          {...defaultInputRowProps}
          {...field('last_name')}
          maxLength={LONGEST.name}
          inputRef={lastName}
          placeholderTx="userEditProfileScreen.lastName"
          accessibilityLabel={translate('userEditProfileScreen.lastName')}
          textContentType="familyName"
        />
        <LabelRow
          tx={
            userStore.verified
              ? 'userEditProfileScreen.nameDescriptionVerified'
              : 'userEditProfileScreen.nameDescription'
          }
        />
      </ScrollView>
    </Screen>
  )
})

const SectionTitle = ({ tx }: { tx: TxKey }) => (
  <Text tx={tx} fontPreset="SUBBODY_MEDIUM" accessibilityRole="header" style={styles.title} />
)

const space = moderateScale(20)

const styles = StyleSheet.create({
  white: { backgroundColor: palette.white },
  title: { paddingTop: moderateScale(15), paddingHorizontal: space, backgroundColor: palette.white },
  bio: { paddingBottom: moderateScale(15), backgroundColor: palette.white },
  text: { paddingTop: moderateScale(8), paddingHorizontal: space },
})
