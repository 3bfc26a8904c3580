/** Gestures need no root in browsers. */
export { View as GestureRoot } from 'react-native'
