import { openLink } from 'app/platform/links/open-link'
import { Text, type TextProps } from './text'

/** A text that opens a URL. */
export const TextLink = ({ url, ...props }: TextProps & { url: string }) => (
  <Text
    accessibilityRole="link"
    fontPreset="SMALL_MEDIUM"
    color="tolvaBlue"
    onPress={() => void openLink({ url })}
    {...props}
  />
)
