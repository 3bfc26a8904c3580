import { StyleSheet, type ViewProps } from 'react-native'
import { htmlElement } from './html-element.web'

/**
 * A view that only holds others. `View` also prepares to answer touches and to report its size, with eight hooks: in a
 * list, whose rows have dozens of them, that is most of the work. It is no layer of its own either: what holds something
 * with an absolute position says so by `position: 'relative'`.
 */
export const Box = ({
  style,
  ...props
}: Pick<ViewProps, 'style' | 'children' | 'role' | 'aria-label' | 'aria-hidden' | 'aria-live' | 'testID'>) =>
  htmlElement('div', { ...props, style: [boxStyle, style] })

/** What `View` starts with. The suffix makes it one class, which all other styles override. */
export const { view$raw: boxStyle } = StyleSheet.create({
  view$raw: {
    alignContent: 'flex-start',
    alignItems: 'stretch',
    backgroundColor: 'transparent',
    border: '0 solid black',
    boxSizing: 'border-box',
    display: 'flex',
    flexBasis: 'auto',
    flexDirection: 'column',
    flexShrink: 0,
    listStyle: 'none',
    margin: 0,
    minHeight: 0,
    minWidth: 0,
    padding: 0,
    textDecoration: 'none',
  } as object,
})
