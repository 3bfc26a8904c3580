import { createDrawerNavigator, useDrawerStatus } from '@react-navigation/drawer'
import type { DrawerStatus } from '@react-navigation/native'
import { ErrorBoundary } from 'app/design-system/components/atoms/error-boundary'
import { lazy } from 'app/lazy/lazy'
import { IS_WEB } from 'app/platform/constants'
import { Reachable } from 'app/platform/reachable'
import { usePageColumn } from 'app/utils/use-page-column'
import type { PropsWithChildren } from 'react'
import { StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native'
import { useCloseOwnPage } from './close-own-page'
import type { Inside, Route, Routes } from './route'
import { withBoundary } from './screen-layout'

const SocialSideBar = lazy(() => import('app/screens/social-side-bar/social-side-bar'), 'SocialSideBar', null)

const WIDEST = 400

/** Pushes the page aside on phones. In wide windows it stands in the margin beside the page. */
function useDrawerPlace() {
  const window = useWindowDimensions().width
  const { margin } = usePageColumn()
  return margin
    ? { drawerType: 'front' as const, width: Math.min(Math.max(margin, 320), WIDEST) }
    : { drawerType: 'slide' as const, width: Math.min(window * 0.93, WIDEST) }
}

/** Only one of drawer and page is focusable and readable at a time. */
const Turn = ({ when, children }: PropsWithChildren<{ when: DrawerStatus }>) => {
  const isOn = useDrawerStatus() === when
  return (
    <Reachable isReachable={isOn} style={[styles.side, IS_WEB && when === 'open' && !isOn && styles.away]}>
      {children}
    </Reachable>
  )
}

/** The signed-in app, with the friends drawer. */
export const drawer = <Table extends Routes>(routes: Table): Route<Inside<Table>> => {
  const { Navigator, Screen } = createDrawerNavigator()
  const HomeNavigator = () => {
    const { drawerType, width } = useDrawerPlace()
    return (
      <Navigator
        UNSTABLE_router={useCloseOwnPage()}
        drawerContent={(props) => (
          <Turn when="open">
            <ErrorBoundary>
              <SocialSideBar {...props} />
            </ErrorBoundary>
          </Turn>
        )}
        screenLayout={({ children }) => <Turn when="closed">{withBoundary(children)}</Turn>}
        screenOptions={{
          headerShown: false,
          drawerType,
          drawerStyle: { width, borderRadius: 0 },
        }}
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
  // Once it has slid away: what stands beside the page is drawn with every frame.
  away: { visibility: 'hidden', transitionProperty: 'visibility', transitionDelay: '300ms' } as ViewStyle,
})
