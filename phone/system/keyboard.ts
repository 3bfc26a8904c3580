import type { Platform } from '../packages'
import { shownIn } from '../views/native-views'
import type { Screen } from '../views/screen'
import { isField, isLayer, type View } from '../views/view'
import type { Emit } from './network'

const DURATION = 250

const contains = (view: View, tag: number): boolean =>
  view.tag === tag || [...shownIn(view), ...view.children.filter(isLayer)].some((child) => contains(child, tag))

/** The system's keyboard: it comes with the focus of a field, and lies over whatever the app shows. */
export function createKeyboard(platform: Platform, screen: Screen, emit: Emit) {
  const { keyboard: up, insets, ...window } = screen.window
  let field: View | undefined
  let isOpen = false

  const tell = (event: string) => {
    const screenY = window.height - (isOpen ? up : 0)
    // Android counts from its bar at the lower edge.
    const height = platform === 'ios' ? up : isOpen ? up - insets.bottom : 0
    const duration = platform === 'ios' ? DURATION : 0
    emit(event, { duration, easing: 'keyboard', endCoordinates: { screenX: 0, screenY, width: window.width, height } })
  }
  const move = (opens: boolean) => {
    if (isOpen === opens) return
    isOpen = opens
    if (platform === 'ios') tell(`keyboardWill${opens ? 'Show' : 'Hide'}`)
    tell(`keyboardDid${opens ? 'Show' : 'Hide'}`)
  }
  const leave = () => {
    if (field) screen.send(field, 'topBlur')
    field = undefined
  }
  const focus = (view: View) => {
    if (field?.tag !== view.tag) {
      leave()
      field = view
      screen.send(view, 'topFocus')
    }
    move(true)
  }

  screen.onCommand((view, command) => {
    if (command === 'focus') focus(view)
    if (command !== 'blur' || field?.tag !== view.tag) return
    leave()
    move(false)
  })
  screen.onDraw((added) => {
    const { tag } = field ?? {}
    if (tag && !screen.views().some((view) => contains(view, tag))) {
      leave()
      move(false)
    }
    if (added.some(({ name }) => /ModalHostView$/.test(name))) move(false)
    const next = added.find((view) => isField(view) && view.props.autoFocus)
    if (next) focus(next)
  })

  return {
    /** By Android's "Back": the field keeps the focus. */
    hide: () => move(false),
    isOpen: () => isOpen,
    hasFocus: (view?: View) => view !== undefined && view.tag === field?.tag,
    /** The keyboard's upper edge, or the window's lower edge if it is closed. */
    top: () => (isOpen ? window.height - up : window.height),
  }
}
