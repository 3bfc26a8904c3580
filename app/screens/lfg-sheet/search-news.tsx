import { useToast } from 'app/components/toast'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'

/** Longer than usual, as the messages are long. */
const SHOWN_MILLIS = 5250

/** Shows a toast above all sheets when others have changed the user's search. */
export const SearchNews = observer(() => {
  const { news } = useStores().lfgStore
  const { toast, showToast } = useToast(SHOWN_MILLIS)
  useEffect(() => {
    if (news) showToast(`lfgSheet.${news.kind}`)
  }, [news, showToast])
  return toast
})
