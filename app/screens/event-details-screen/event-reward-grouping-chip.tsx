import { Image } from 'app/design-system/components/atoms/image'
import { Text } from 'app/design-system/components/atoms/text'
import { dimmedAsOne } from 'app/platform/views/dimmed-as-one'
import { circle } from 'app/theme/circle'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { RewardGroup } from './reward-groups'

interface EventRewardGroupingChipProps {
  eventRewardGrouping: RewardGroup['groupings'][number]
  transparentWhenNotInGroup?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/** A group whose members can win a reward. */
export const EventRewardGroupingChip = observer(
  ({ eventRewardGrouping, transparentWhenNotInGroup = true, containerStyle }: EventRewardGroupingChipProps) => {
    const { groupName, groupImgUrl, isUserInGrouping } = eventRewardGrouping
    const isDimmed = transparentWhenNotInGroup && !isUserInGrouping
    return (
      <View {...dimmedAsOne} style={[styles.chip, isDimmed && styles.dimmed, containerStyle]}>
        {groupImgUrl ? (
          <Image source={groupImgUrl} resizeMode="cover" style={styles.picture} />
        ) : (
          <View style={styles.gap} />
        )}
        <Text text={groupName} fontPreset="SMALL_BOOK" color="white" numberOfLines={1} style={styles.name} />
      </View>
    )
  },
)

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    paddingVertical: 4,
    paddingLeft: 5,
    paddingRight: 10,
    borderRadius: 15,
    backgroundColor: palette.tolvaBlue,
  },
  dimmed: { opacity: 0.5 },
  picture: circle(20),
  gap: { width: 5 },
  name: { flexShrink: 1, marginLeft: 5 },
})
