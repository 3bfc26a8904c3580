import { usePageTitle } from 'app/platform/accessibility/page-title'
import { View, type ViewProps } from 'react-native'

interface HeadlineProps extends Pick<ViewProps, 'style' | 'children'> {
  /** Names one step of a page or a sheet, which has a name of its own. */
  isStep?: boolean
}

/** Around the words that name a page without a title in its bar: they are read as it opens. */
export function Headline({ isStep = false, ...view }: HeadlineProps) {
  const { box, text } = usePageTitle(true, isStep ? 2 : 1)
  return <View accessible {...view} {...text} {...box} />
}
