import { FooterGradient } from 'app/components/footer-gradient'
import { Button } from 'app/components/legacy/button'
import { Header } from 'app/components/legacy/header'
import { Switch } from 'app/components/legacy/switch'
import { Text } from 'app/components/legacy/text'
import { Screen } from 'app/components/screen'
import { SectionsList } from 'app/components/sections-list'
import type { LFGOption } from 'app/models/records/lfg-option'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { color, spacing, themePalette } from 'app/theme'
import { upperFirst } from 'app/utils/text'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { BackControl } from './back-control'
import { getPreferenceSections, type PreferenceSection } from './preference-sections'
import { PreferencesLoading } from './preferences-loading'
import { usePreferenceDraft } from './use-preference-draft'

/** How the user likes to play the current game, as lists of switches. */
export const LFGPreferencesScreen = observer(({ navigation }: ScreenProps<'lfgPreferencesScreen'>) => {
  const { gameStore } = useStores()
  const { draft, isLeader, isSaving, save } = usePreferenceDraft(navigation)
  useEffect(() => () => gameStore.discardDraftGamePreferences(), [gameStore])
  const sections = draft ? getPreferenceSections(draft) : []

  return (
    <Screen statusBarColor={color.homeHeader}>
      <Header
        style={{ backgroundColor: color.homeHeader }}
        headerShadow
        headerTx={`lookingForGroupPreferencesScreen.${isLeader ? 'lfgPreferences' : 'preferences'}`}
        titleStylePreset="title"
        leftComponent={<BackControl onPress={navigation.goBack} />}
      />
      {draft ? (
        <SectionsList<LFGOption, PreferenceSection>
          sections={sections}
          keyExtractor={({ label }) => label}
          renderItem={({ item, index, section }) => (
            // For members the first section is fixed, since the leader has chosen it for the whole lobby.
            <OptionRow
              option={item}
              isFixed={!isLeader && section === sections[0]}
              isLast={index === section.data.length - 1}
            />
          )}
          renderSectionFooter={Tip}
          contentContainerStyle={styles.content}
        />
      ) : (
        <PreferencesLoading />
      )}
      <FooterGradient style={styles.footer}>
        <Button tx="common.save" disabled={!save} loading={isSaving} onPress={save} style={styles.save} />
      </FooterGradient>
    </Screen>
  )
})

const OptionRow = observer(({ option, isFixed, isLast }: { option: LFGOption; isFixed: boolean; isLast: boolean }) => (
  <View style={[styles.row, !isLast && styles.line, isFixed && styles.fixed]}>
    <View style={styles.words}>
      <Text preset="title" text={option.label} weight="normal" />
      {option.role ? <Text preset="secondary" text={upperFirst(option.role)} align="left" size={13} /> : null}
    </View>
    <Switch value={option.value} onToggle={option.changeValue} disabled={isFixed} accessibilityLabel={option.label} />
  </View>
))

const Tip = ({ section: { tip } }: { section: PreferenceSection }) =>
  tip ? <Text preset="label" text={tip} style={styles.tip} /> : null

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing[4], paddingVertical: spacing[3] },
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: spacing[3] },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: themePalette.grey3 },
  fixed: { opacity: 0.5 },
  words: { flex: 1 },
  tip: { paddingVertical: spacing[3] },
  footer: { alignItems: 'center' },
  save: { width: '50%' },
})
