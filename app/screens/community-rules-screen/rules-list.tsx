import { BlurModal } from 'app/components/blur-modal'
import { Text } from 'app/components/legacy/text'
import { AGE_VERIFICATION_BOTTOMSHEET } from 'app/models/age-verification-store/age-verification-store'
import type { Community, CommunityRule } from 'app/models/community-store/community'
import { useStores } from 'app/models/root-store/root-store-context'
import { useAppWindow } from 'app/platform/window/safe-area'
import { themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { AgeItem, RuleItem } from './rule-item'

/** The rules in a grid, after the minimum age if there is one. A press shows a rule in full. */
export const RulesList = observer(({ community }: { community: Community }) => {
  const { ageVerificationStore, bottomSheetStore } = useStores()
  const { height } = useAppWindow()
  const [opened, setOpened] = useState<CommunityRule>()
  const [isOpen, setIsOpen] = useState(false)
  const { rules, min_age_requirement: minimumAge, min_age_status } = community

  const verifyAge = () => {
    ageVerificationStore.setAgeVerificationPurpose('community')
    bottomSheetStore.openSheet(AGE_VERIFICATION_BOTTOMSHEET)
  }
  const read = (rule: CommunityRule) => {
    setOpened(rule)
    setIsOpen(true)
  }
  return (
    <ScrollView contentContainerStyle={styles.list}>
      <Text preset="header" tx="communityRules.title" align="left" accessibilityRole="header" />
      <Text preset="secondary" tx="communityRules.description" align="left" />
      <View style={styles.grid}>
        {minimumAge ? <AgeItem {...{ minimumAge }} status={min_age_status} onPress={verifyAge} /> : null}
        {rules.map((rule) => (
          <RuleItem key={rule.id} title={rule.title} picture={rule.img_url} onPress={() => read(rule)} />
        ))}
      </View>
      {rules.length || minimumAge ? null : (
        <Text preset="secondary" tx="communityEditRules.noCurrentRules" align="center" />
      )}
      <BlurModal isVisible={isOpen} onHide={() => setIsOpen(false)} style={{ paddingTop: height * 0.2 }}>
        <ScrollView contentContainerStyle={styles.rule}>
          <Text preset="header" text={opened?.title} color={themePalette.white} />
          <Text preset="text" text={opened?.description} align="center" color={themePalette.white} />
        </ScrollView>
      </BlurModal>
    </ScrollView>
  )
})

const styles = StyleSheet.create({
  list: { gap: moderateScale(12), padding: moderateScale(20) },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: moderateScale(11),
    marginTop: moderateScale(8),
  },
  rule: { alignItems: 'center', gap: moderateScale(20), padding: moderateScale(20) },
})
