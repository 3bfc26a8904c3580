import { StyleSheet, type ViewProps } from 'react-native'
import { unstable_createElement as createElement } from 'react-native-web'

/**
 * A view that only holds others. `View` also prepares to answer touches and to report its size, with eight hooks: in a
 * list, whose rows have dozens of them, that is most of the work.
 */
export const Box = ({ style, ...props }: Pick<ViewProps, 'style' | 'children' | 'aria-hidden' | 'testID'>) =>
  createElement('div', { ...props, style: [styles.view$raw, style] })

// What `View` starts with. The suffix makes it one class, which all other styles override.
const styles = StyleSheet.create({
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
    position: 'relative',
    textDecoration: 'none',
    zIndex: 0,
  } as object,
})
