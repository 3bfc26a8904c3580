import { Button } from 'app/design-system/components/atoms/button'
import { Text } from 'app/design-system/components/atoms/text'
import { goToDiscoverScreen } from 'app/go-to'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'

export const NoCommunities = () => (
  <View style={styles.box}>
    <Text tx="eventEntryRequirements.noCommunitiesYetTitle" fontPreset="CALLOUT_MEDIUM" color="grey" />
    <Text
      tx="eventEntryRequirements.noCommunitiesYetSubtitle"
      fontPreset="SUBBODY_BOOK"
      color="grey"
      textAlign="center"
    />
    <Button
      tx="discoverScreen.discover"
      preset="cta_small"
      theme="secondary_grey"
      onPress={() => goToDiscoverScreen(null, { initialSeeAllOption: 'COMMUNITIES' })}
    />
  </View>
)

const styles = StyleSheet.create({
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(16),
    padding: moderateScale(30),
  },
})
