import { BottomSheet, useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { type ComponentType, createContext, type PropsWithChildren, use, useMemo, useState } from 'react'

interface Sheet<Props extends object> {
  content: ComponentType<Props>
  props: Props
  /** What the sheet is for, as screen readers say it. */
  accessibilityLabel: string
  /** In percent of the screen's height; those of the last opening when left out. */
  snapPoints?: string[]
}

interface ContentSheet {
  openSheet<Props extends object>(sheet: Sheet<Props>): void
  closeSheet(): void
}

const BottomSheetContext = createContext<ContentSheet>({ openSheet() {}, closeSheet() {} })

/** The one sheet that shows whatever it is handed. */
export const useBottomSheetContext = () => use(BottomSheetContext)

export const BottomSheetContextProvider = ({ children }: PropsWithChildren) => {
  const sheet = useSheetRef()
  const [content, setContent] = useState<React.ReactNode>(null)
  const [label, setLabel] = useState('')
  const [snapPoints, setSnapPoints] = useState(['90%'])

  const value = useMemo<ContentSheet>(
    () => ({
      openSheet({ content: Content, props, accessibilityLabel, snapPoints: given }) {
        setContent(<Content {...props} />)
        setLabel(accessibilityLabel)
        if (given) setSnapPoints(given)
        sheet.current?.present()
      },
      closeSheet() {
        sheet.current?.close()
        setContent(null)
      },
    }),
    [],
  )

  return (
    <BottomSheetContext value={value}>
      {children}
      <BottomSheet sheetRef={sheet} snapPoints={snapPoints} accessibilityLabel={label}>
        {content}
      </BottomSheet>
    </BottomSheetContext>
  )
}
