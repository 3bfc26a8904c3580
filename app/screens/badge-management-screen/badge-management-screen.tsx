import { dragByHandle } from 'app/components/drag-handle'
import { Screen } from 'app/components/screen'
import { Loader } from 'app/design-system/components/atoms/loader'
import { ListState } from 'app/design-system/components/molecules/list-state'
import { NavigationBar } from 'app/design-system/components/molecules/navigation-bar'
import { HeaderRow, LabelRow } from 'app/design-system/components/molecules/rows'
import type { ScreenProps } from 'app/navigators/routes'
import { palette } from 'app/theme/design-system'
import { useState } from 'react'
import Animated, { useAnimatedRef } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import Sortable from 'react-native-sortables'
import { SEPARATOR } from './badge-order'
import { BadgeRow } from './badge-row'
import { useBadgeOrder } from './use-badge-order'

/** Which badges the user's profile displays, and in which order. */
export function BadgeManagementScreen({ navigation }: ScreenProps<'badgeManagementScreen'>) {
  const { rows, isChanged, isSaving, drop, step, save, state, reload } = useBadgeOrder()
  const [dragged, setDragged] = useState<string>()
  const list = useAnimatedRef<Animated.ScrollView>()
  const { bottom } = useSafeAreaInsets()
  const displayed = rows.indexOf(SEPARATOR)
  const hasBadges = rows.length > 1

  return (
    <Screen statusBarColor={palette.white} backgroundColor={palette.navBG}>
      <NavigationBar
        backgroundColor="white"
        titleTx="userProfile.manageBadges"
        leftTx="common.cancel"
        onLeftPress={navigation.goBack}
        rightTx={isChanged && !isSaving ? 'common.save' : undefined}
        rightComponent={isSaving ? <Loader size={20} /> : undefined}
        onRightPress={isChanged && !isSaving ? save : undefined}
      />
      {state === 'done' || hasBadges ? (
        <Animated.ScrollView ref={list} contentContainerStyle={{ paddingBottom: bottom }}>
          {hasBadges ? <HeaderRow titleTx="userProfile.displayedBadges" /> : null}
          {hasBadges && !displayed ? <LabelRow tx="userProfile.dragBadgesDisplay" /> : null}
          <Sortable.Grid
            data={rows}
            keyExtractor={(row) => (row === SEPARATOR ? row : row.id)}
            {...dragByHandle}
            overDrag="vertical"
            scrollableRef={list}
            sortEnabled={!isSaving}
            onDragStart={({ key }) => setDragged(key)}
            onDragEnd={({ data }) => {
              setDragged(undefined)
              drop(data)
            }}
            renderItem={({ item, index }) =>
              item === SEPARATOR ? (
                <HeaderRow titleTx="userProfile.myBadges" />
              ) : (
                <BadgeRow
                  badge={item}
                  place={index < displayed ? index + 1 : undefined}
                  isDragged={dragged === item.id}
                  onStep={(by) => step(item, by)}
                />
              )
            }
          />
          {displayed === rows.length - 1 ? (
            <LabelRow tx={hasBadges ? 'userProfile.dragBadgesRemove' : 'userProfile.haveNoBadges'} />
          ) : null}
        </Animated.ScrollView>
      ) : (
        <ListState state={state} onRetry={reload} />
      )}
    </Screen>
  )
}
