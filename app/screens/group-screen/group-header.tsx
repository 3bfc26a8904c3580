import { HeaderControlButton } from 'app/components/legacy/header-control-button'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { goToDMScreen, goToInviteGroupMembersScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import type { Group } from 'app/models/group-store/group'
import { useStores } from 'app/models/root-store/root-store-context'
import { SCREEN_WIDTH } from 'app/platform/constants'
import { moderateScale } from 'app/theme/scale'
import { clamp } from 'app/utils/numbers'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle, useDerivedValue } from 'react-native-reanimated'

interface GroupHeaderProps {
  groupId: string
  group?: Group
  scroll: SharedValue<number>
}

/** As the content scrolls up, the name takes the place of the buttons. */
export const GroupHeader = observer(function GroupHeader({ groupId, group, scroll }: GroupHeaderProps) {
  const { friendsStore } = useStores()
  const [height, setHeight] = useState(0)
  /** Scroll distance in bar heights, from 0 to 2. */
  const progress = useDerivedValue(() => (height ? clamp(scroll.value / height, 0, 2) : 0), [height, scroll])
  const titleOpacity = useDerivedValue(() => progress.value / 2, [progress])
  const leaving = useAnimatedStyle(
    () => ({
      opacity: 1 - Math.min(progress.value, 1),
      transform: [{ translateX: (progress.value / 2) * SCREEN_WIDTH }],
    }),
    [progress],
  )
  const dmContextId = group?.dmContextId || group?.chat?.id
  return (
    <NavigationBar
      backgroundColor="white"
      leftPreset="back_button"
      titleText={group?.name}
      titleOpacity={titleOpacity}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      containerStyle={styles.bar}
      rightComponent={
        <Animated.View style={[styles.buttons, leaving]}>
          <HeaderControlButton
            type="border"
            icon="messagingFill"
            size={moderateScale(20)}
            alertNumber={group?.unreadDMCount}
            accessibilityLabel={translate('common.messages')}
            disabled={!dmContextId}
            onPress={() => goToDMScreen(null, { dmContextId, groupId })}
          />
          {friendsStore.hasFriends ? (
            <HeaderControlButton
              type="border"
              icon="friendPlus"
              size={moderateScale(20)}
              accessibilityLabel={translate('inviteGroupMembersScreen.inviteMembers')}
              onPress={() => goToInviteGroupMembersScreen(null, { groupID: groupId })}
            />
          ) : null}
        </Animated.View>
      }
    />
  )
})

const styles = StyleSheet.create({
  bar: { overflow: 'hidden' },
  buttons: { flexDirection: 'row', gap: moderateScale(10) },
})
