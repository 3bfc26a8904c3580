import { useStableCallback } from 'app/utils/use-stable-callback'
import { useCallback } from 'react'
import type { UsePastedFiles } from './pasted-files.types'

export const usePastedFiles: UsePastedFiles = (onPaste) => {
  const read = useStableCallback((event: ClipboardEvent) => {
    const copied = event.clipboardData
    const files = [...(copied?.files ?? [])].filter(({ type }) => /^(image|video)\//.test(type))
    if (!files.length) return
    // Office programs add a picture to copied text. Only HTML tells: a copied file comes with its name as plain text, and
    // a picture from Safari with its address.
    const html = new DOMParser().parseFromString(copied?.getData('text/html') ?? '', 'text/html')
    if (html.body.textContent.trim()) return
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
