import { Reachable } from 'app/platform/accessibility/reachable'
import { onBackPress } from 'app/platform/navigation/back-press'
import { DialogFrame } from 'app/platform/overlays/dialog-frame'
import { htmlElement } from 'app/platform/views/html-element.web'
import { usePageColumn } from 'app/platform/window/use-page-column'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { ErrorBoundary } from '../../atoms/error-boundary'
import { styles as handle } from './handle-component.styles'
import { type OpenSheet, useOpenSheets } from './open-sheets'
import { useSheetDrag } from './use-sheet-drag'
import { useSheetHeights } from './use-sheet-heights'
import { useSheetLayer } from './use-sheet-layer'

const SLIDE_MS = 250

/** A sheet from its opening until it has gone. */
export const Sheet = observer(function Sheet({ sheet }: { sheet: OpenSheet }) {
  const { accessibilityLabel, enablePanDownToClose = true, useNewHandle, onChange, ...props } = sheet.props.get()
  const isClosing = sheet.isClosing.get()
  const isTopmost = useSheetLayer(sheet)
  const { close } = useOpenSheets()
  const dismiss = () => close(sheet)

  const panel = useRef<View>(null)
  const [isDrawn, setIsDrawn] = useState(false)
  useLayoutEffect(() => {
    const element = panel.current as unknown as HTMLElement
    element.getBoundingClientRect() // forces a layout, from which the transition starts
    setIsDrawn(true)
  }, [])
  useEffect(() => {
    if (!isClosing) return onBackPress(() => close(sheet))
    const timer = setTimeout(sheet.end, SLIDE_MS)
    return () => clearTimeout(timer)
  }, [isClosing, sheet, close])

  const heights = useSheetHeights(props.snapPoints)
  const [step, setStep] = useState(0)
  const height = heights[step] ?? heights[0] ?? 0
  useSheetDrag(panel, (moved) => {
    const rests = enablePanDownToClose ? [0, ...heights] : heights
    const distance = (rest: number) => Math.abs(height - moved - rest)
    const nearest = rests.reduce((one, other) => (distance(other) < distance(one) ? other : one))
    if (nearest) setStep(heights.indexOf(nearest))
    else dismiss()
    onChange?.(heights.indexOf(nearest))
  })

  const { width } = usePageColumn()
  const isUp = isDrawn && !isClosing
  return (
    <Reachable isReachable={isTopmost} style={StyleSheet.absoluteFill}>
      {htmlElement('div', {
        'aria-hidden': true,
        onClick: dismiss, // one press both leaves a text field and closes the sheet
        style: [StyleSheet.absoluteFill, styles.backdrop, { opacity: isUp ? 0.5 : 0 }],
      })}
      <View ref={panel} style={[styles.panel, { width, height }, !isUp && styles.below]}>
        <View aria-hidden style={useNewHandle && handle.strip}>
          <View testID="sheet-handle" style={useNewHandle ? handle.grip : styles.grip}>
            <View style={useNewHandle ? handle.bar : styles.bar} />
          </View>
        </View>
        <DialogFrame label={accessibilityLabel} onEscape={dismiss} style={styles.content}>
          <ErrorBoundary>{props.children}</ErrorBoundary>
        </DialogFrame>
      </View>
      {isClosing ? <View style={StyleSheet.absoluteFill} /> : null}
    </Reachable>
  )
})

const sliding = (transitionProperty: string) =>
  ({ transitionProperty, transitionDuration: `${SLIDE_MS}ms`, transitionTimingFunction: 'ease-out' }) as ViewStyle

const styles = StyleSheet.create({
  backdrop: { backgroundColor: palette.black, ...sliding('opacity') },
  panel: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    backgroundColor: palette.white,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    ...sliding('transform, translate, height'),
  },
  below: { transform: 'translateY(100%)' },
  grip: { padding: 10, alignItems: 'center' },
  bar: { width: 36, height: 4, borderRadius: 4, backgroundColor: 'rgba(0, 0, 0, 0.75)' },
  content: { flex: 1 },
})
