import { Icon, type IconKey } from 'app/design-system/components/atoms/icon'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Panel, type PanelProps } from 'app/design-system/components/molecules/panel'
import { type TxKey, translate } from 'app/i18n/translate'
import type { EventRequirement } from 'app/models/event-store/event-requirement'
import { IS_IOS } from 'app/platform/constants'
import { palette } from 'app/theme/design-system'
import { StyleSheet } from 'react-native'

export interface RequirementPanelProps {
  requirement: EventRequirement
  /** Called before the panel's own action. */
  onPress?: () => void
}

interface StatusMark {
  icon: IconKey
  color: string
  /** The icon's label for screen readers. */
  tx: TxKey
}

const marks: Record<string, StatusMark | undefined> = {
  unfulfillable: { icon: 'x', color: palette.alertRed, tx: 'eventEntryRequirements.outOfReach' },
  pending: { icon: 'exclamation', color: palette.cautionYellow, tx: 'eventEntryRequirements.pending' },
  fulfilled: { icon: 'check', color: palette.onlineGreen, tx: 'eventEntryRequirements.met' },
}
const open: StatusMark = { icon: 'blueRing', color: palette.grey, tx: 'eventEntryRequirements.open' }

type EventRequirementPanelProps = Pick<
  PanelProps,
  'titleTx' | 'titleText' | 'subTitleTx' | 'subTitleTxOptions' | 'subTitleText' | 'footerComponent' | 'rightComponent'
> &
  Pick<RequirementPanelProps, 'onPress'> & {
    status: EventRequirement['status']
    /** Opens the page where the requirement can be met, or the page of its subject. */
    act?: () => void
    disabled?: boolean
    hasChevron?: boolean
  }

/** One requirement: whether it is met, and the way to meet it. */
export function EventRequirementPanel({
  status,
  onPress,
  act,
  disabled = false,
  hasChevron = true,
  ...panel
}: EventRequirementPanelProps) {
  const { icon, color, tx } = marks[status ?? ''] ?? open
  return (
    <PressableOpacity
      disabled={disabled || !act}
      // iOS reads a pressable row as one element: the button inside it would be unreachable for screen readers.
      accessible={!(IS_IOS && panel.footerComponent)}
      onPress={() => {
        onPress?.()
        act?.()
      }}
      style={styles.row}
    >
      <Panel
        titleFontPreset="SUBBODY_BOOK"
        titleNumberOfLines={2}
        subTitleFontPreset="SMALL_BOOK"
        subTitleColor="grey"
        subTitleNumberOfLines={2}
        subTitleStyle={styles.subTitle}
        leftComponent={<Icon icon={icon} size={16} color={color} accessibilityLabel={translate(tx)} />}
        leftContainerStyle={styles.status}
        rightIcon={hasChevron ? 'grayCarrot' : undefined}
        rightIconSize={18}
        {...panel}
      />
    </PressableOpacity>
  )
}

const styles = StyleSheet.create({
  row: { width: '100%' },
  status: { alignSelf: 'flex-start', marginLeft: 8, marginTop: 2 },
  subTitle: { marginTop: 4 },
})
