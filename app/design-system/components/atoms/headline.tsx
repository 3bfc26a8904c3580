import { usePageTitle } from 'app/platform/accessibility/page-title'
import { View, type ViewProps } from 'react-native'

interface HeadlineProps extends Pick<ViewProps, 'style' | 'children'> {
  /** A second-level heading, for one step of a page or sheet that has its own title. */
  isStep?: boolean
}

/** The heading of a page without a title in its bar. Screen readers read it when the page opens. */
export function Headline({ isStep = false, ...view }: HeadlineProps) {
  const { box, text } = usePageTitle(true, isStep ? 2 : 1)
  return <View accessible {...view} {...text} {...box} />
}
