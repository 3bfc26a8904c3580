import { Pills } from 'app/design-system/components/molecules/pills'
import { moderateScale } from 'app/theme/scale'
import { use } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { type CSSAnimationKeyframes, useReducedMotion } from 'react-native-reanimated'
import { DiscoverScreenContext, DiscoverSearchPills, titleForSearchPill } from './discover-screen-context'

const pills = DiscoverSearchPills.map((pill) => ({ tx: titleForSearchPill[pill] }))

const slideIn: CSSAnimationKeyframes = { from: { transform: [{ translateY: '-100%' }] } }

/** Selects which kind of results to show. */
export function SearchPills() {
  const { searchPill, setSearchPill } = use(DiscoverScreenContext)
  const isStill = useReducedMotion()
  return (
    <Animated.View style={[styles.pills, !isStill && { animationName: slideIn, animationDuration: 500 }]}>
      <Pills
        pills={pills}
        selectedIndicies={[DiscoverSearchPills.indexOf(searchPill)]}
        setSelectedIndicies={([place = 0]) => setSearchPill(DiscoverSearchPills[place] ?? 'ALL')}
        isSingleSelect
        showXIconOnSelected={false}
        testID="DiscoverScreen.FilterPills"
      />
    </Animated.View>
  )
}

const styles = StyleSheet.create({ pills: { paddingTop: moderateScale(14) } })
