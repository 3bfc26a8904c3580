import { BottomSheet, useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { type ComponentType, createContext, type PropsWithChildren, use, useMemo, useState } from 'react'

interface Sheet<Props extends object> {
  content: ComponentType<Props>
  props: Props
  accessibilityLabel: string
  /** Percent of the screen's height; keeps the last ones by default. */
  snapPoints?: string[]
}

interface ContentSheet {
  openSheet<Props extends object>(sheet: Sheet<Props>): void
  closeSheet(): void
}

const BottomSheetContext = createContext<ContentSheet>({ openSheet() {}, closeSheet() {} })

/** One shared sheet for any content. */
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
