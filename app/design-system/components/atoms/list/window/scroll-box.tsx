import { Box } from 'app/platform/views/box'
import { htmlElement } from 'app/platform/views/html-element.web'
import type { Ref } from 'react'
import { type ScrollViewProps, StyleSheet } from 'react-native'

type ScrollBoxProps = Pick<
  ScrollViewProps,
  'style' | 'contentContainerStyle' | 'scrollEnabled' | 'showsVerticalScrollIndicator' | 'children'
> & { ref?: Ref<never> }

/** A plain scrolling element: `ScrollView` handles every touch, wheel and scroll event, several times per frame. */
export const ScrollBox = ({
  ref,
  style,
  contentContainerStyle,
  scrollEnabled = true,
  showsVerticalScrollIndicator = true,
  children,
}: ScrollBoxProps) =>
  htmlElement('div', {
    ref,
    style: [styles.box, !scrollEnabled && styles.still, !showsVerticalScrollIndicator && styles.bare, style],
    children: <Box style={[styles.content, contentContainerStyle]}>{children}</Box>,
  })

const styles = StyleSheet.create({
  box: {
    display: 'flex',
    flexDirection: 'column',
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 0,
    overflowX: 'hidden',
    overflowY: 'auto',
    overflowAnchor: 'none', // the list itself keeps its rows in place
    transform: 'translateZ(0)', // its own compositing layer
  } as object,
  content: { position: 'relative' },
  still: { overflowY: 'hidden', touchAction: 'none' } as object,
  bare: { scrollbarWidth: 'none' } as object,
})
