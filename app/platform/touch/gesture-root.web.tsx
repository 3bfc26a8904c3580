import { reportUse } from '../lifecycle/last-use'

for (const event of ['pointerdown', 'keydown']) window.addEventListener(event, reportUse, true)

/** Gestures need no root in browsers. */
export { View as GestureRoot } from 'react-native'
