import { BottomSheet, type BottomSheetModal } from 'app/design-system/components/molecules/bottom-sheet'
import { type ComponentType, createContext, type PropsWithChildren, use, useMemo, useRef, useState } from 'react'

interface Sheet<Props extends object> {
  content: ComponentType<Props>
  props: Props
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
  const sheet = useRef<BottomSheetModal>(null)
  const [content, setContent] = useState<React.ReactNode>(null)
  const [snapPoints, setSnapPoints] = useState(['90%'])

  const value = useMemo<ContentSheet>(
    () => ({
      openSheet({ content: Content, props, snapPoints: given }) {
        setContent(<Content {...props} />)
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
      <BottomSheet sheetRef={sheet} snapPoints={snapPoints}>
        {content}
      </BottomSheet>
    </BottomSheetContext>
  )
}
