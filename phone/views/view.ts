/** A rendered view, as the native half of React Native keeps it. */
export interface View {
  tag: number
  name: string
  props: Record<string, unknown>
  children: View[]
  /** React's handle of the view, for events. */
  handle: object
}

export const isText = ({ name }: View) => name === 'RCTText'
export const isField = ({ name }: View) => /TextInput(View)?$/.test(name)
export const hasManyLines = (field: View) => /Multiline/.test(field.name) || field.props.multiline === true
export const isScrollView = ({ name }: View) => /ScrollView$/.test(name)
/** A screen of react-native-screens. */
export const isPage = ({ name }: View) => /^RNS(Modal)?Screen$/.test(name)
/** Lies over the whole window. */
export const isLayer = ({ name }: View) => /ModalHostView$|FullWindowOverlay$/.test(name)

/** The view and its descendants. */
export const under = (view: View): View[] => [view, ...view.children.flatMap(under)]
