import { type RouteProp, useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useStores } from '../root-store/root-store-context'
import type { ScreensModel } from './screens'

type Screens = (typeof ScreensModel)['Type']

/** "Community" for `getOrCreateCommunityScreen`, and so on. */
type Kind = keyof { [Key in keyof Screens as Key extends `getOrCreate${infer Name}Screen` ? Name : never]: unknown }

type Create<Name extends Kind> = Screens[`getOrCreate${Name}Screen`]
type Model<Name extends Kind> = ReturnType<Create<Name>>
type Given<Name extends Kind> = Parameters<Create<Name>> extends [string, ...infer Rest] ? Rest : never

const mounted = new Map<string, number>()

/**
 * The model of the current screen, created by the first render: `useScreenModel('Community', communityId)`. It is
 * removed after the unmount; a hot reload, which runs all effects again, keeps it.
 */
export function useScreenModel<Name extends Kind>(kind: Name, ...given: Given<Name>): Model<Name> {
  const { key } = useRoute()
  const { navigationStore } = useStores()
  useEffect(() => {
    mounted.set(key, (mounted.get(key) ?? 0) + 1)
    return () => {
      mounted.set(key, (mounted.get(key) ?? 1) - 1)
      setTimeout(() => {
        if (mounted.get(key)) return
        mounted.delete(key)
        navigationStore[`remove${kind}Screen`](key)
      })
    }
  }, [key, kind, navigationStore])
  const getOrCreate = navigationStore[`getOrCreate${kind}Screen`] as (key: string, ...given: unknown[]) => Model<Name>
  return getOrCreate(key, ...given)
}

/** The same model for everything inside of the screen, its tabs included: `useParentScreenModel('Community')`. */
export function useParentScreenModel<Name extends Kind>(kind: Name): Model<Name> {
  const { key, params } = useRoute<RouteProp<Record<string, { parentKey?: string } | undefined>>>()
  const { navigationStore } = useStores()
  const [model] = useState(() => navigationStore[`get${kind}ScreenFromKey`](params?.parentKey ?? key))
  if (!model) throw new Error(`No screen above has called useScreenModel('${kind}')`)
  return model as Model<Name>
}
