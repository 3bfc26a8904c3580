import { createMarkdownIt, type MarkdownItPlugin, type RenderRules } from '@ronradtke/react-native-markdown-display'
import { YouTubePlayer, type YouTubeState } from 'app/components/you-tube'
import { Image } from 'app/design-system/components/atoms/image'
import { Markdown } from 'app/design-system/components/atoms/markdown'
import { memo, useMemo } from 'react'
import type { DimensionValue } from 'react-native'
import { findVideo, sizeOfPicture } from './markdown-embeds'

/** The parser's state. Its package has no types. */
interface BlockState {
  src: string
  line: number
  // Per line: start, indentation and end of the text.
  bMarks: number[]
  tShift: number[]
  eMarks: number[]
  isEmpty(line: number): boolean
  push(type: string, tag: string, nesting: number): { meta?: object; attrs?: [string, string][]; map?: number[] }
}

/** A line of its own with blank lines around it, as in "@[youtube](aqz-KE-bpKQ)", becomes a video. */
const videoEmbeds: MarkdownItPlugin = (parser) => {
  parser.block.ruler.before(
    'paragraph',
    'video',
    (state: BlockState, line: number, endLine: number, isCheckOnly: boolean) => {
      const start = (state.bMarks[line] ?? 0) + (state.tShift[line] ?? 0)
      const video = findVideo(state.src.slice(start, state.eMarks[line]))
      const isAlone = (line === 0 || state.isEmpty(line - 1)) && (line + 1 >= endLine || state.isEmpty(line + 1))
      if (!video || !isAlone) return false
      if (isCheckOnly) return true
      state.line = line + 1
      const token = state.push('video', 'div', 0)
      token.meta = video
      token.attrs = [['class', 'video-embed']]
      token.map = [line, state.line]
      return true
    },
  )
}

const parser = createMarkdownIt({ typographer: true, plugins: [videoEmbeds] })

interface MarkdownComponentProps {
  contentMarkdown: string
  onChangeState?: (state: YouTubeState) => void
}

/** An article with videos and pictures. Memoised, since a re-render would stop a playing video. */
export const MarkdownComponent = memo(function MarkdownComponent({
  contentMarkdown,
  onChangeState,
}: MarkdownComponentProps) {
  const rules = useMemo<RenderRules>(
    () => ({
      video: ({ key, sourceMeta }) => (
        <YouTubePlayer key={key} videoId={(sourceMeta as { videoId: string }).videoId} onChangeState={onChangeState} />
      ),
      image: ({ key, attributes: { src = '', alt } }) => (
        <Image
          key={key}
          source={src}
          withAspectRatio
          resizeMode="contain"
          accessibilityLabel={alt}
          style={sizeOfPicture(src) as { width: DimensionValue; height: DimensionValue }}
        />
      ),
    }),
    [onChangeState],
  )
  return <Markdown text={contentMarkdown} markdownit={parser} rules={rules} />
})
