import type { TextOrTx } from 'app/i18n/translate'
import type { ColorKey } from 'app/theme/design-system'
import type { FontPreset } from 'app/theme/typography'
import { Text } from './text'

type TextWithLinksProps = {
  fontPreset?: FontPreset
  color?: ColorKey
  /** One text; sections with `onPress` are links. */
  sections: (string | (TextOrTx & { onPress?: () => void }))[]
}

export const TextWithLinks = ({ sections, ...look }: TextWithLinksProps) => (
  <Text {...look}>
    {sections.map((section, place) =>
      typeof section === 'string' ? section : <Text key={place} {...section} {...(section.onPress && link)} />,
    )}
  </Text>
)

const link = { color: 'tolvaBlue', fontFamily: 'medium', accessibilityRole: 'link' } as const
