import { ageVerificationRequired } from 'app/design-system/assets'
import { Icon, type IconKey } from 'app/design-system/components/atoms/icon'
import { Image, type ImageSource } from 'app/design-system/components/atoms/image'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { type TxKey, translate } from 'app/i18n/translate'
import { circle } from 'app/theme/circle'
import { type ColorKey, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'

interface Mark {
  tx: TxKey
  icon: IconKey
  color: ColorKey
  iconColor?: ColorKey
  borderColor?: ColorKey
}

const ageMarks: Record<string, Mark | undefined> = {
  unverified: { tx: 'common.unverified', icon: 'exclamation', color: 'notifyOrange' },
  pending: { tx: 'common.pending', icon: 'time', color: 'cautionYellow' },
  verified: { tx: 'common.verified', icon: 'check', color: 'onlineGreen' },
  'not-eligible': {
    tx: 'common.notEligible',
    icon: 'x',
    color: 'cherryRed',
    iconColor: 'lightGrey',
    borderColor: 'grey',
  },
}

interface RuleItemProps {
  title: string
  titleLines?: number
  picture?: ImageSource | null
  mark?: Mark
  onPress: () => void
}

export const RuleItem = ({ title, titleLines = 2, picture, mark, onPress }: RuleItemProps) => (
  <PressableOpacity
    accessibilityRole="button"
    onPress={onPress}
    style={[styles.tile, { borderColor: palette[mark?.borderColor ?? mark?.color ?? 'grey'] }]}
  >
    {picture ? <Image source={picture} resizeMode="cover" style={styles.picture} /> : <View style={styles.picture} />}
    <Text text={title} fontPreset="BODY_MEDIUM" textAlign="center" numberOfLines={titleLines} />
    {mark ? (
      <>
        <Icon icon={mark.icon} size={16} color={mark.iconColor ?? mark.color} containerStyle={styles.icon} />
        <Text tx={mark.tx} fontPreset="SUBBODY_BOOK" color={mark.color} />
      </>
    ) : null}
  </PressableOpacity>
)

interface AgeItemProps {
  minimumAge: number
  status?: string | null
  onPress: () => void
}

/** The minimum age, with the state of the user's age check. */
export const AgeItem = ({ minimumAge, status, onPress }: AgeItemProps) => (
  <RuleItem
    title={translate('communityRules.minAgeRuleTitle', { age: minimumAge })}
    titleLines={3}
    picture={ageVerificationRequired}
    mark={ageMarks[status ?? '']}
    onPress={onPress}
  />
)

const styles = StyleSheet.create({
  /** Two to a row; squares that grow with larger texts. */
  tile: {
    width: '48.5%',
    minHeight: moderateScale(165),
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(10),
    padding: moderateScale(10),
    borderWidth: 1,
    borderRadius: 8,
  },
  picture: { ...circle(70), backgroundColor: palette.passiveGrey },
  icon: { position: 'absolute', top: moderateScale(10), right: moderateScale(10) },
})
