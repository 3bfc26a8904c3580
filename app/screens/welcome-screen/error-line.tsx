import { Text } from 'app/components/text'
import { IsOnScreen } from 'app/design-system/components/atoms/pager'
import { use } from 'react'
import { styles } from './error-line.styles'

/** Why the step on screen did not go on. It keeps its place, so that nothing moves when words appear. */
export const ErrorLine = ({ text }: { text?: string | null }) => (
  <Text
    preset="error"
    text={(use(IsOnScreen) && text) || ''}
    accessibilityRole="alert"
    align="center"
    style={styles.line}
  />
)
