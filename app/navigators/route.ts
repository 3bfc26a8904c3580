import type { NavigatorScreenParams } from '@react-navigation/native'
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { firstPage } from 'app/utils/first-page'
import type { ComponentType } from 'react'
import { screens } from './screens'

export interface Route<Params, IsLazy = false> {
  /** Called when the route is first shown, so that its code is evaluated lazily. */
  getComponent: (name: string) => ComponentType
  options?: NativeStackNavigationOptions
  /** A stack in which iPhones go back by a swipe. */
  isSwiped?: boolean
  /** The fields below only carry types; they have no values. */
  params?: Params
  isLazy?: IsLazy
}

// biome-ignore lint/suspicious/noExplicitAny: each route has its own params
export type Routes = Record<string, Route<any, boolean>>
export type ParamsOf<Table extends Routes> = {
  [Name in keyof Table]: Table[Name] extends Route<infer Params, unknown> ? Params : never
}

/** Params of a nested navigator: nothing, or one of its screens with that screen's params. */
export type Inside<Table extends Routes> = NavigatorScreenParams<ParamsOf<Table>> | undefined

/** A page in the first bundle. All others are `lazyRoute()`: browsers load their code later. */
export const eagerRoute = <Params extends object | undefined = undefined>(
  getComponent: Route<Params>['getComponent'],
  options?: NativeStackNavigationOptions,
): Route<Params> => ({ getComponent, options })

/** A page whose code is loaded lazily. Its component is in `app/navigators/screens`. */
export const lazyRoute = <Params extends object | undefined = undefined>(
  options?: NativeStackNavigationOptions,
): Route<Params, true> => ({
  getComponent: (name) => screens[name as keyof typeof screens] as ComponentType,
  options,
})

/** Evaluates the table of lazy pages, so that browsers prefetch them. Waits for the first page, to keep that quick. */
export const prefetchPages = () => void firstPage.then(() => screens)

/** The same route with other options, for use in another navigator. */
export const withOptions = <Given extends Route<unknown, unknown>>(
  route: Given,
  options: NativeStackNavigationOptions,
): Given => ({
  ...route,
  options: { ...route.options, ...options },
})
