import { useRef } from 'react'
import type { ListHandle } from './list.types'

/** For search results: a new search scrolls the list to the top. */
export function useSearchedList(onSearch?: (text: string) => void) {
  const list = useRef<ListHandle>(null)
  const search = (text: string) => {
    list.current?.scrollToOffset({ offset: 0, animated: true })
    onSearch?.(text)
  }
  return { list, search }
}
