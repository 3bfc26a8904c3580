import { StyleSheet, type ViewProps } from 'react-native'
import { htmlElement } from './html-element.web'

/**
 * A lightweight view that only holds others. `View` also prepares for touches and `onLayout`, with eight hooks: in a
 * list, whose rows have dozens of views, that is most of the work. Unlike `View`, it isn't positioned: add a relative
 * position if it contains something with an absolute one.
 */
export const Box = ({
  style,
  ...props
}: Pick<ViewProps, 'style' | 'children' | 'role' | 'aria-label' | 'aria-hidden' | 'aria-live' | 'testID'>) =>
  htmlElement('div', { ...props, style: [boxStyle, style] })

/** The base style of `View`. The suffix compiles it to a single class, which all other styles override. */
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
