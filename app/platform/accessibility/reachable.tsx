import { View, type ViewProps } from 'react-native'

/** While `isReachable` is false, its content can't be focused or read by screen readers. */
export const Reachable = ({ isReachable, ...view }: ViewProps & { isReachable: boolean }) => (
  <View {...view} aria-hidden={!isReachable} />
)
