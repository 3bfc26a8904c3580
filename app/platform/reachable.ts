import type { View } from 'react-native'

/** Keeps what lies beside the screen from taking the focus. Phones do so by `aria-hidden` alone. */
export const setReachable = (_view: View | null, _isReachable: boolean) => {}
