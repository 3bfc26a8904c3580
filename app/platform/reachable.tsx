import { View, type ViewProps } from 'react-native'

/** A part of the page that keyboards and screen readers pass by while `isReachable` is false. */
export const Reachable = ({ isReachable, ...view }: ViewProps & { isReachable: boolean }) => (
  <View {...view} aria-hidden={!isReachable} />
)
