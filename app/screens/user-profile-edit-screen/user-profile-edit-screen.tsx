import { LONGEST } from 'app/api/records/limits'
import { FormBar, FormField, FormScrollView } from 'app/components/form-cells'
import { Screen } from 'app/components/screen'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { LabelRow, SpacerRow, TextRow } from 'app/design-system/components/molecules/rows'
import { goToBadgeManagementScreen, goToPrivacyVisibilityScreen } from 'app/go-to'
import { type TxKey, translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ProfilePicture } from './profile-picture'
import { defaultInputRowProps, TextInputRow } from './text-input-row'
import { useBioEditor } from './use-bio-editor'
import { useProfileForm } from './use-profile-form'

const names = [
  {
    name: 'first_name',
    tx: 'userEditProfileScreen.firstName',
    textContentType: 'givenName',
    returnKeyType: 'next',
    submitBehavior: 'submit',
  },
  { name: 'last_name', tx: 'userEditProfileScreen.lastName', textContentType: 'familyName' },
] as const

export const UserProfileEditScreen = observer(function UserProfileEditScreen(
  screen: ScreenProps<'userProfileEditScreen'>,
) {
  const { navigation } = screen
  const { userStore } = useStores()
  const form = useProfileForm()
  const { isSaving } = form
  const { bio, editBio } = useBioEditor(screen)
  const { bottom } = useSafeAreaInsets()
  /** The other pages don't exist during sign-up. */
  const hasMorePages = navigation.getState().routeNames.includes('privacyVisibilityScreen')

  return (
    <Screen statusBarColor={palette.white} backgroundColor={palette.navBG} testID="EditUserProfile.Screen">
      <FormBar
        form={form}
        testID="EditUserProfile.NavBar"
        titleTx="userProfile.profileSettings"
        leftTx="common.close"
        onLeftPress={navigation.goBack}
      />
      <FormScrollView isBusy={isSaving}>
        <View style={styles.white}>
          <FormField form={form} name="picture">
            {({ value, onChange }) => <ProfilePicture picked={value} onPick={onChange} />}
          </FormField>
        </View>
        <SpacerRow size={15} />
        <SectionTitle tx="userEditProfileScreen.tolvaID" />
        <FormField form={form} name="username">
          {({ value, onChange }, { ref }) => (
            <TextInputRow
              {...defaultInputRowProps}
              inputRef={ref}
              value={value}
              onChangeText={onChange}
              placeholderTx="userEditProfileScreen.tolvaID"
              accessibilityLabel={translate('userEditProfileScreen.tolvaID')}
              maxLength={LONGEST.username}
              textContentType="username"
              autoCapitalize="none"
            />
          )}
        </FormField>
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
        {names.map(({ name, tx, ...field }) => (
          <FormField key={name} form={form} name={name}>
            {({ value, onChange }, { ref }) => (
              <TextInputRow
                {...defaultInputRowProps}
                {...field}
                inputRef={ref}
                value={value}
                onChangeText={onChange}
                maxLength={LONGEST.name}
                placeholderTx={tx}
                accessibilityLabel={translate(tx)}
                onSubmitEditing={() => name === 'first_name' && form.setFocus('last_name')}
              />
            )}
          </FormField>
        ))}
        <LabelRow
          tx={
            userStore.verified
              ? 'userEditProfileScreen.nameDescriptionVerified'
              : 'userEditProfileScreen.nameDescription'
          }
        />
        <SpacerRow size={bottom} />
      </FormScrollView>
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
