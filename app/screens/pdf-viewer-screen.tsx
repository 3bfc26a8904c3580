import { Header } from 'app/components/legacy/header'
import { PdfDocument } from 'app/components/pdf-document'
import { Screen } from 'app/components/screen'
import type { ScreenProps } from 'app/navigators/routes'
import { SafeAreaProvider } from 'react-native-safe-area-context'

export const PdfViewerScreen = ({ navigation, route }: ScreenProps<'pdfViewerScreen'>) => {
  const { HEADER_TX, PDF_URL } = route.params ?? {}
  return (
    // As a card the page starts below the status bar, so it needs safe areas of its own.
    <SafeAreaProvider>
      <Screen>
        <Header
          headerTx={HEADER_TX}
          titleStylePreset="title"
          headerShadow
          rightTx="common.close"
          onRightPress={() => navigation.goBack()}
        />
        {PDF_URL ? <PdfDocument url={PDF_URL} /> : null}
      </Screen>
    </SafeAreaProvider>
  )
}
