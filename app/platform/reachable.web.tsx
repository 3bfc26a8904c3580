import { View, type ViewProps } from 'react-native'

/** `aria-hidden` alone would leave it focusable. */
export const Reachable = ({ isReachable, ...view }: ViewProps & { isReachable: boolean }) => (
  <View
    {...view}
    ref={(element) => {
      if (element) (element as unknown as HTMLElement).inert = !isReachable
    }}
    aria-hidden={!isReachable}
  />
)
