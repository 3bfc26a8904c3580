import { useStableCallback } from 'app/utils/use-stable-callback'
import { useCallback } from 'react'
import type { UsePastedFiles } from './pasted-files.types'

export const usePastedFiles: UsePastedFiles = (onPaste) => {
  const read = useStableCallback((event: ClipboardEvent) => {
    const files = [...(event.clipboardData?.files ?? [])].filter(({ type }) => /^(image|video)\//.test(type))
    if (!files.length) return
    event.preventDefault()
    onPaste(files.map((file) => ({ uri: URL.createObjectURL(file), type: file.type })))
  })
  return useCallback(
    (field) => {
      const element = field as unknown as HTMLElement | null
      element?.addEventListener('paste', read)
      return () => element?.removeEventListener('paste', read)
    },
    [read],
  )
}
