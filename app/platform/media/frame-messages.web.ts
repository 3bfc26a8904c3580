import { useStableCallback } from 'app/utils/use-stable-callback'
import { type RefObject, useEffect } from 'react'

/** Receives text messages from the page in the frame, but not from other pages. */
export function useFrameMessages(frame: RefObject<HTMLIFrameElement | null>, onMessage: (text: string) => void) {
  const receive = useStableCallback(({ source, data }: MessageEvent) => {
    if (source && source === frame.current?.contentWindow && typeof data === 'string') onMessage(data)
  })
  useEffect(() => {
    window.addEventListener('message', receive)
    return () => window.removeEventListener('message', receive)
  }, [receive])
}
