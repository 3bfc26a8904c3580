import { Icon } from 'app/design-system/components/atoms/icon'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { goGameVerificationScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

/** On one's own profile, opens the page that connects games. */
export const StatsEmptyState = ({ isMyUserProfile }: { isMyUserProfile: boolean }) => (
  <PressableOpacity
    disabled={!isMyUserProfile}
    accessible={isMyUserProfile}
    onPress={() => goGameVerificationScreen(null, { backTitle: translate('common.back') })}
    style={styles.box}
  >
    {isMyUserProfile ? (
      <>
        <Icon icon="plusOutline" size={30} color="lightGrey" />
        <Text tx="userProfile.noStatsYet" fontPreset="SUBBODY_MEDIUM" color="grey" />
        <Text tx="userProfile.connectFirstGame" fontPreset="SUBBODY_BOOK" color="lightGrey" />
      </>
    ) : (
      <Text tx="userProfile.userHasntConnected" fontPreset="SUBBODY_MEDIUM" color="grey" textAlign="center" />
    )}
  </PressableOpacity>
)

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: moderateScale(8),
    paddingVertical: moderateScale(65),
    paddingHorizontal: moderateScale(20),
    borderWidth: 4,
    borderStyle: 'dashed',
    borderColor: palette.lightGrey,
    borderRadius: 10,
  },
})
