import { useRef } from 'react'
import type { ListHandle } from './list.types'

/** For a list that a search fills: what is found begins at the top, wherever the reader was. */
export function useSearchedList(onSearch?: (text: string) => void) {
  const list = useRef<ListHandle>(null)
  const search = (text: string) => {
    list.current?.scrollToOffset({ offset: 0, animated: true })
    onSearch?.(text)
  }
  return { list, search }
}
