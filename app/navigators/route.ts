import type { NavigationProp, NavigatorScreenParams, ParamListBase, RouteProp } from '@react-navigation/native'
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { BeingBuiltScreen } from 'app/screens/being-built-screen/being-built-screen'
import type { ComponentType } from 'react'
import { screens } from './screens'

export interface Route<Params> {
  /** Called when the route of that name is first shown, so that a page's code costs nothing before. */
  getComponent: (name: string) => ComponentType
  options?: NativeStackNavigationOptions
  /** Holds nothing; it gives the helpers and screens the type of what the route is opened with. */
  params?: Params
}

// biome-ignore lint/suspicious/noExplicitAny: each route has its own params
export type Routes = Record<string, Route<any>>
export type ParamsOf<Table extends Routes> = {
  [Name in keyof Table]: Table[Name] extends Route<infer Params> ? Params : never
}

/** What opens a navigator: nothing, or one of its pages with that page's params. */
export type Inside<Table extends Routes> = NavigatorScreenParams<ParamsOf<Table>> | undefined

/** A page that the app opens with. Of all others browsers fetch the code later: those are `lazyRoute()`. */
export const eagerRoute = <Params extends object | undefined = undefined>(
  getComponent: Route<Params>['getComponent'],
  options?: NativeStackNavigationOptions,
): Route<Params> => ({ getComponent, options })

/** A page whose code is loaded after the first one. Its screen stands in `app/navigators/screens`. */
export const lazyRoute = <Params extends object | undefined = undefined>(
  options?: NativeStackNavigationOptions,
): Route<Params> => ({
  getComponent: (name) => (screens as Record<string, ComponentType | undefined>)[name] ?? BeingBuiltScreen,
  options,
})

/** The same route where another navigator opens it in its own way. */
export const withOptions = <Params>(route: Route<Params>, options: NativeStackNavigationOptions): Route<Params> => ({
  ...route,
  options: { ...route.options, ...options },
})

export interface PropsOfScreen<Params extends object | undefined> {
  navigation: NavigationProp<ParamListBase>
  route: RouteProp<Record<string, Params>>
}
