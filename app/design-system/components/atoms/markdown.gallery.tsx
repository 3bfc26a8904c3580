import { Sample } from 'gallery/sample'
import { Markdown } from './markdown'

const text = `# Patch 14.2
Weapons are **louder**, and maps *larger*. [All changes](https://example.com/patch)

## Heroes
- Mira heals faster
- Oto runs slower

1. Update
2. Play

\`\`\`
connect play.example.com
\`\`\``

export default () => (
  <Sample name="Headings, lists, a link and code">
    <Markdown text={text} />
  </Sample>
)
