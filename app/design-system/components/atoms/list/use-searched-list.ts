import { useAnnouncedCount } from 'app/platform/accessibility/use-announced-count'
import { useRef, useState } from 'react'
import type { ListHandle } from './list.types'

/** For search results: a new search scrolls the list to the top. Screen readers announce the `count` of results. */
export function useSearchedList(onSearch?: (text: string) => void, count = 0) {
  const list = useRef<ListHandle>(null)
  const [text, setText] = useState('')
  useAnnouncedCount(count, text)
  const search = (wanted: string) => {
    list.current?.scrollToOffset({ offset: 0, animated: true })
    setText(wanted)
    onSearch?.(wanted)
  }
  return { list, search }
}
