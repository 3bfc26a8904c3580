import { firstFailure } from 'app/api/result'
import { BlurModal } from 'app/components/blur-modal'
import { Screen } from 'app/components/screen'
import { Button } from 'app/design-system/components/atoms/button'
import { Icon } from 'app/design-system/components/atoms/icon'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { useTask } from 'app/dialogs/use-task'
import { translate } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { Pressable } from 'app/platform/touch/pressable'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { toggleChoice } from 'app/utils/toggle-choice'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { NotFoundScreen } from '../../not-found-screen'
import { useSettingsPage } from '../use-settings-page'
import { gap, gridStyles, RuleTile } from './rule-tile'

/** Recommended rules that the community hasn't adopted yet. */
export const RecommendedRulesScreen = observer(function RecommendedRulesScreen({
  navigation,
}: ScreenProps<'recommendedRulesScreen'>) {
  const { communitySettingsStore: store } = useStores()
  const { communityId, isGone, state, reload } = useSettingsPage(async () => {
    const results = await Promise.all([store.fetchCommunityRecommendedRules(), store.fetchCommunityRules()])
    return firstFailure(results)
  })
  const { run, isBusy } = useTask()
  const [chosen, setChosen] = useState<string[]>([])
  const [explained, setExplained] = useState<string>()
  const { bottom } = useSafeAreaInsets()

  const adopted = new Set(store.communityRules.map((rule) => rule.community_rules_recommended_id))
  const offered = store.communityRecommendedRules.filter(({ id }) => !adopted.has(id))
  const isKnown = state === 'done' || store.communityRules.length > 0 // otherwise, adopted rules would be offered, too
  const explainedRule = offered.find(({ id }) => id === explained)

  /** Reloads after a failure, so that rules already added aren't offered again. */
  const add = async () => {
    const wanted = chosen.flatMap((id) => offered.find((rule) => rule.id === id) ?? [])
    const isDone = await run(async () => {
      const results = await Promise.all(wanted.map(({ id, title }) => store.addRecommendedRule(communityId, id, title)))
      return firstFailure(results)
    })
    if (!isDone) await reload()
    else if (navigation.isFocused()) navigation.goBack()
  }

  if (isGone) return <NotFoundScreen />
  return (
    <Screen backgroundColor={palette.white}>
      <NavigationBar
        backgroundColor="white"
        leftPreset="back_button"
        titleTx="communityEditRules.recommendedRulesTitle"
      />
      <ScrollView contentContainerStyle={styles.list}>
        {offered.length && isKnown ? (
          <View style={gridStyles.grid}>
            {offered.map(({ id, title, img_url }) => (
              <View key={id}>
                <Pressable
                  onPress={() => setChosen(toggleChoice(chosen, id))}
                  disabled={isBusy}
                  accessibilityRole="checkbox"
                  aria-checked={chosen.includes(id)}
                  accessibilityLabel={title}
                >
                  <RuleTile title={title} picture={img_url} isSelected={chosen.includes(id)} />
                </Pressable>
                <PressableOpacity
                  onPress={() => setExplained(id)}
                  accessibilityRole="button"
                  accessibilityLabel={translate('communityEditRules.about', { title })}
                  style={styles.info}
                >
                  <Icon icon="info" size={18} color="grey" />
                </PressableOpacity>
              </View>
            ))}
          </View>
        ) : (
          <ListState state={state} onRetry={reload} tx="communityEditRules.allAdopted" />
        )}
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + styles.footer.paddingTop }]}>
        <Button preset="round_large" tx="common.add" loading={isBusy} onPress={() => void add()} />
      </View>
      <BlurModal isVisible={Boolean(explainedRule)} onHide={() => setExplained(undefined)}>
        <ScrollView contentContainerStyle={styles.explanation}>
          <Text text={explainedRule?.title} fontPreset="HEADING_MEDIUM" color="white" textAlign="center" />
          <Text text={explainedRule?.description ?? ''} fontPreset="BODY_BOOK" color="white" textAlign="center" />
        </ScrollView>
      </BlurModal>
    </Screen>
  )
})

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingVertical: gap },
  info: { position: 'absolute', top: 0, right: 0, padding: moderateScale(12) },
  footer: { alignItems: 'center', paddingTop: moderateScale(12) },
  explanation: { alignItems: 'center', gap: moderateScale(20), padding: moderateScale(20) },
})
