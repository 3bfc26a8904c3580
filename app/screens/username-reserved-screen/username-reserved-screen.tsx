import { isUnanswered } from 'app/api/result'
import { Header } from 'app/components/legacy/header'
import { Loader } from 'app/components/legacy/loader'
import { Text } from 'app/components/legacy/text'
import { Overlay } from 'app/components/overlay'
import { Screen } from 'app/components/screen'
import { helpArticleUrls } from 'app/config/links'
import { Headline } from 'app/design-system/components/atoms/headline'
import { BottomSheet, useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { authorizeOAuth } from 'app/dialogs/sign-on'
import { useTask } from 'app/dialogs/use-task'
import { show } from 'app/go-to/steps'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { openLink } from 'app/platform/links/open-link'
import { spacing, themePalette } from 'app/theme'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { NoInviteFoundSheet } from './no-invite-found-sheet'
import { SelectInvitationMenu } from './select-invitation-menu'

/** For users who have a name, but need an invitation to be let in. */
export const UsernameReservedScreen = observer(function UsernameReservedScreen({
  navigation,
  route,
}: ScreenProps<'usernameReservedScreen'>) {
  const { userStore } = useStores()
  const menu = useSheetRef()
  const noInvite = useSheetRef()
  const [entryType, setEntryType] = useState<'Email' | 'Twitch'>('Email')
  const { isBusy, run } = useTask()

  const { params } = route
  useEffect(() => {
    if (!params?.noInvite) return
    setEntryType(params.noInvite)
    noInvite.current?.present()
  }, [params, noInvite])

  const onPressTwitch = () =>
    run(async () => {
      const accounts = await userStore.fetchExternalAccounts()
      if (accounts.kind !== 'ok') return accounts
      const twitch = userStore.externalAccounts.find(({ external_provider }) => external_provider === 'twitch')
      if (!twitch) return { kind: 'not-found' }
      const tokens = await authorizeOAuth(twitch.oauthUrl)
      if (!tokens) return
      const saved = await userStore.saveExternalAccountToken(twitch.saveTokensUrl, tokens)
      if (isUnanswered(saved)) return saved
      const access = await userStore.checkUserAppAccess()
      if (isUnanswered(access) || access.kind === 'stale' || !navigation.isFocused()) return access
      if (access.kind === 'ok') show(navigation, 'gamesStack', { screen: 'addGamesScreen', params: { signUp: true } })
      else {
        setEntryType('Twitch')
        noInvite.current?.present()
      }
      return undefined
    })

  return (
    <Screen>
      <Header leftIcon="back" onLeftPress={() => void userStore.logout({ source: 'username-reserved-screen' })} />
      <ScrollView contentContainerStyle={styles.content}>
        <Headline>
          <Text preset="header" text={`@${userStore.username ?? ''}`} weight="bold" />
        </Headline>
        <Text preset="secondary" tx="usernameReserved.usernameReservedDescription" align="center" />
        <Text preset="secondary" tx="usernameReserved.otherWays" align="center">
          <Text
            preset="secondary"
            tx="usernameReserved.otherWaysLink"
            underline
            accessibilityRole="link"
            onPress={() => void openLink({ url: helpArticleUrls.gainEntryUrl })}
          />
        </Text>
        <View style={styles.footer}>
          <Text preset="secondary" tx="usernameReserved.footer" align="center" />
          <Text
            preset="link"
            tx="usernameReserved.continue"
            align="center"
            accessibilityRole="button"
            onPress={() => menu.current?.present()}
          />
        </View>
      </ScrollView>
      <BottomSheet
        sheetRef={menu}
        snapPoints={['50%']}
        useNewHandle
        accessibilityLabel={translate('usernameReserved.howWereYouInvited')}
      >
        <SelectInvitationMenu hideMenu={() => menu.current?.dismiss()} onPressTwitch={() => void onPressTwitch()} />
      </BottomSheet>
      <BottomSheet
        sheetRef={noInvite}
        snapPoints={['50%']}
        useNewHandle
        accessibilityLabel={translate('usernameReserved.noInviteFound')}
      >
        <NoInviteFoundSheet entryType={entryType} />
      </BottomSheet>
      <Overlay isVisible={isBusy} style={styles.overlay}>
        <Loader color={themePalette.white} />
      </Overlay>
    </Screen>
  )
})

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', gap: spacing[4], padding: spacing[6] },
  footer: { marginTop: 'auto', gap: spacing[2], paddingBottom: spacing[6] },
  overlay: { alignItems: 'center', justifyContent: 'center' },
})
