import { useToast } from 'app/components/toast'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'

/** There is much to read. */
const SHOWN_MILLIS = 5250

/** Tells what others did to the user's search, above all sheets. */
export const SearchNews = observer(() => {
  const { news } = useStores().lfgStore
  const { toast, showToast } = useToast(SHOWN_MILLIS)
  useEffect(() => {
    if (news) showToast(`lfgSheet.${news.kind}`)
  }, [news, showToast])
  return toast
})
