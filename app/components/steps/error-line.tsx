import { IsOnScreen } from 'app/design-system/components/atoms/pager'
import { moderateScale } from 'app/theme/scale'
import { use } from 'react'
import { Text } from '../text'

/** Why the step on screen did not go on. It keeps its place, so that nothing moves when words appear. */
export const ErrorLine = ({ text }: { text?: string | null }) => (
  <Text
    preset="error"
    text={(use(IsOnScreen) && text) || ''}
    accessibilityRole="alert"
    align="center"
    style={{ minHeight: moderateScale(15), marginTop: moderateScale(12) }}
  />
)
