import type { View } from 'react-native'

export const setReachable = (view: View | null, isReachable: boolean) => {
  if (view) (view as unknown as HTMLElement).inert = !isReachable
}
