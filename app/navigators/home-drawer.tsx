import { createDrawerNavigator, type DrawerContentComponentProps, useDrawerStatus } from '@react-navigation/drawer'
import type { DrawerStatus } from '@react-navigation/native'
import { ErrorBoundary } from 'app/design-system/components/atoms/error-boundary'
import { coversPageIn } from 'app/go-to/navigation-state'
import { lazy, loader } from 'app/lazy/lazy'
import { Reachable } from 'app/platform/accessibility/reachable'
import { IS_IOS, IS_WEB } from 'app/platform/constants'
import { onBackPress } from 'app/platform/navigation/back-press'
import { useCloseOwnPage } from 'app/platform/navigation/close-own-page'
import { usePageColumn } from 'app/platform/window/use-page-column'
import { type PropsWithChildren, type ReactElement, useEffect } from 'react'
import { StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { type Inside, prefetchPages, type Route, type Routes } from './route'
import { withBoundary } from './screen-layout'

/** No loader in the closed drawer: it would animate unseen. */
const Opening = () => (useDrawerStatus() === 'open' ? loader : null)
const SocialSideBar = lazy(
  () => import('app/screens/social-side-bar/social-side-bar'),
  'SocialSideBar',
  <Opening />,
  true,
)

const NARROWEST = 360
const WIDEST = 400

/**
 * On phones the drawer pushes the page aside. In wide windows it is in the margin beside the page; where that is too
 * narrow, the page moves by `shift`.
 */
function useDrawerPlace() {
  const window = useWindowDimensions().width
  const { margin } = usePageColumn()
  if (!margin) return { drawerType: 'slide' as const, width: Math.min(window * 0.93, WIDEST), shift: 0 }
  const width = Math.min(Math.max(margin, NARROWEST), WIDEST)
  return { drawerType: 'front' as const, width, shift: Math.max(0, Math.min(width - margin, margin)) }
}

/** Makes only the drawer or the page focusable and readable, never both. */
const Turn = ({ when, children }: PropsWithChildren<{ when: DrawerStatus }>) => {
  const isOn = useDrawerStatus() === when
  return (
    <Reachable isReachable={isOn} style={[styles.side, IS_WEB && when === 'open' && !isOn && styles.away]}>
      {children}
    </Reachable>
  )
}

const Page = ({ children }: { children: ReactElement }) => {
  const { shift } = useDrawerPlace()
  const isCovered = useDrawerStatus() === 'open'
  return (
    <Turn when="closed">
      <Animated.View style={[styles.page, isCovered && shift > 0 && { transform: [{ translateX: shift }] }]}>
        {withBoundary(children)}
      </Animated.View>
    </Turn>
  )
}

const SideBar = (props: DrawerContentComponentProps) => {
  const { navigation } = props
  const isOpen = useDrawerStatus() === 'open'
  // In browsers the library closes the drawer only on Escape. A page above the drawer closes first.
  useEffect(() => {
    if (isOpen) return onBackPress(() => navigation.isFocused() && navigation.closeDrawer())
  }, [isOpen, navigation])
  return (
    <Turn when="open">
      <ErrorBoundary>
        <SocialSideBar {...props} />
      </ErrorBoundary>
    </Turn>
  )
}

/** The signed-in app, with the friends drawer. Pages of `swipedStacks` are closed by a swipe from an iPhone's edge. */
export const drawer = <Table extends Routes>(routes: Table, swipedStacks: readonly string[]): Route<Inside<Table>> => {
  const { Navigator, Screen } = createDrawerNavigator()
  const HomeNavigator = () => {
    const { drawerType, width } = useDrawerPlace()
    const drawerStyle = { width, borderRadius: 0 }
    useEffect(prefetchPages, [])
    return (
      <Navigator
        UNSTABLE_router={useCloseOwnPage()}
        drawerContent={(props) => <SideBar {...props} />}
        screenLayout={({ children }) => <Page>{children}</Page>}
        screenOptions={({ navigation }) => ({
          headerShown: false,
          drawerType,
          drawerStyle,
          // The drawer would open on a swipe from the same edge.
          ...(IS_IOS && coversPageIn(swipedStacks, navigation.getState()) && { swipeEdgeWidth: 0 }),
        })}
      >
        {Object.entries(routes).map(([name, { getComponent }]) => (
          <Screen key={name} name={name} getComponent={() => getComponent(name)} />
        ))}
      </Navigator>
    )
  }
  return { getComponent: () => HomeNavigator }
}

const styles = StyleSheet.create({
  side: { flex: 1 },
  page: { flex: 1, transitionProperty: 'transform', transitionDuration: 300 } as ViewStyle,
  // Hidden after the closing animation: otherwise browsers render it with every frame, though off-screen.
  away: { visibility: 'hidden', transitionProperty: 'visibility', transitionDelay: '300ms' } as ViewStyle,
})
