import { Button } from 'app/components/legacy/button'
import { Header } from 'app/components/legacy/header'
import { Text } from 'app/components/legacy/text'
import { Screen } from 'app/components/screen'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { translate } from 'app/i18n/translate'
import type { LFGPreferences } from 'app/models/records/lfg-preferences'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { color, spacing, themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AGENT_WIDTH, AgentItem } from './agent-item'
import { BackControl } from './back-control'
import { MatchTypeItem } from './match-type-item'
import { inOrder } from './preference-sections'
import { PreferencesLoading } from './preferences-loading'
import { sortAgents, useAgentChoice } from './use-agent-choice'
import { usePreferenceDraft } from './use-preference-draft'

/** How the user likes to play a game with agents: a match type, and as many agents as it allows. */
export const ValorantPreferencesScreen = observer(({ navigation }: ScreenProps<'valorantPreferencesScreen'>) => {
  const { draft, isLeader, isSaving, save } = usePreferenceDraft(navigation)
  const { bottom } = useSafeAreaInsets()
  return (
    <Screen statusBarColor={color.homeHeader}>
      <Header
        style={{ backgroundColor: color.homeHeader }}
        headerShadow
        headerTx="valorantPreferencesScreen.title"
        titleStyle={styles.bar}
        leftComponent={<BackControl onPress={navigation.goBack} />}
        rightTx="common.save"
        rightTextStyle={styles.bar}
        rightDisabled={!save}
        onRightPress={save}
      />
      {draft ? (
        <ScrollView contentContainerStyle={styles.content}>
          {isLeader ? <MatchTypes draft={draft} /> : <HostChoice draft={draft} />}
          {draft.selectedMatchTypes.length ? <Agents draft={draft} /> : null}
        </ScrollView>
      ) : (
        <PreferencesLoading />
      )}
      <Button
        tx="common.save"
        disabled={!save}
        loading={isSaving}
        onPress={save}
        style={[styles.save, { marginBottom: bottom + spacing[4] }]}
      />
    </Screen>
  )
})

const MatchTypes = observer(({ draft }: { draft: LFGPreferences }) => (
  <>
    <Heading title="matchType" text={translate('valorantPreferencesScreen.pleaseSelectMatchType')} />
    <View style={styles.types}>
      {inOrder(draft.matchTypes.values()).map((type) => (
        <PressableOpacity
          key={type.label}
          accessibilityRole="radio"
          aria-checked={type.value}
          accessibilityLabel={type.label}
          onPress={() => type.changeValue(!type.value)}
        >
          <MatchTypeItem option={type} hasSelection={draft.selectedMatchTypes.length > 0} />
        </PressableOpacity>
      ))}
    </View>
  </>
))

const HostChoice = observer(({ draft }: { draft: LFGPreferences }) => {
  const { currentLFGEvent } = useStores().lfgStore
  const type = draft.matchTypes.get(currentLFGEvent?.game_preferences.matchTypes[0] ?? '')
  return (
    <>
      <Heading title="matchType" text={`${translate('valorantPreferencesScreen.hostChose')} ${type?.label ?? ''}`} />
      <View style={styles.types}>{type ? <MatchTypeItem option={type} hasSelection forceSelected /> : null}</View>
    </>
  )
})

const COLUMNS = 4

const Agents = observer(({ draft }: { draft: LFGPreferences }) => {
  const toggle = useAgentChoice(draft)
  const agents = sortAgents(draft)
  const roleSet = draft.roleSets.get(draft.selectedMatchTypes[0] ?? '') ?? draft.roleSets.get('standard')
  const blanks = Array.from({ length: (COLUMNS - (agents.length % COLUMNS)) % COLUMNS }, (_, at) => at)
  return (
    <>
      <Heading title="selectAgents" text={translate('valorantPreferencesScreen.selectAgentsDescription')} />
      <View style={styles.agents}>
        {agents.map((agent) => (
          <PressableOpacity
            key={agent.label}
            accessibilityRole="checkbox"
            aria-checked={agent.value}
            accessibilityLabel={agent.label}
            onPress={() => toggle(agent)}
          >
            <AgentItem
              agent={agent}
              isFull={draft.isMaxCharactersAmount}
              roleIcon={roleSet?.roles.get(agent.role ?? '')?.imgUrl}
            />
          </PressableOpacity>
        ))}
        {blanks.map((at) => (
          <View key={at} style={{ width: AGENT_WIDTH }} />
        ))}
      </View>
    </>
  )
})

const Heading = ({ title, text }: { title: 'matchType' | 'selectAgents'; text: string }) => (
  <View style={styles.heading}>
    <Text preset="text" tx={`valorantPreferencesScreen.${title}`} weight="bold" size={16} accessibilityRole="header" />
    <Text preset="text" text={text} size={13} color={themePalette.grey5} />
  </View>
)

const styles = StyleSheet.create({
  bar: { fontSize: moderateScale(16), fontWeight: '600', color: themePalette.tolvaBlue },
  content: { gap: spacing[4], padding: spacing[4] },
  heading: { gap: spacing[1] },
  /** Three columns. */
  types: {
    maxWidth: 360,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignSelf: 'center',
    gap: 14,
  },
  agents: {
    width: '100%',
    maxWidth: 340,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'center',
    justifyContent: 'space-between',
    rowGap: 18,
    columnGap: 5, // a fifth column doesn't fit
  },
  save: { width: 200, alignSelf: 'center', marginTop: spacing[3] },
})
