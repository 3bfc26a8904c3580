import type { ExternalMediaRecord } from 'app/api/records/posts'
import { isUnanswered } from 'app/api/result'
import { Announcement } from 'app/design-system/components/atoms/announcement'
import { Text } from 'app/design-system/components/atoms/text'
import { GeneralInput } from 'app/design-system/components/molecules/inputs'
import type { TxKey } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { latestOnly } from 'app/utils/latest-only'
import { useRetry } from 'app/utils/use-retry'
import { useEffect, useMemo, useRef, useState } from 'react'

export interface LinkFieldProps {
  onFound: (media: ExternalMediaRecord & { url: string }) => void
  onFocusChange: (isFocused: boolean) => void
}

/** Takes the link to a video. Each change is validated; only the response for the newest text counts. */
export function LinkField({ onFound, onFocusChange }: LinkFieldProps) {
  const { mediaStore } = useStores()
  const [errorTx, setErrorTx] = useState<TxKey>()
  const newest = useRef('')
  /** The last text for which the server has responded. */
  const settled = useRef('')
  const validate = useMemo(() => latestOnly((url: string) => mediaStore.validateExternalMediaUrl(url)), [mediaStore])

  // Ignores late responses: after closing the sheet, the user may have picked something else.
  useEffect(
    () => () => {
      newest.current = ''
    },
    [],
  )

  const check = async () => {
    const url = newest.current
    const result = await validate(url)
    if (url !== newest.current) return
    if (!isUnanswered(result)) settled.current = url
    if (result.kind === 'ok') {
      newest.current = ''
      settled.current = ''
      onFound({ ...result.externalMedia, url })
    } else if (result.kind === 'content-too-large') setErrorTx('addMediaActionMenu.linkErrorFileSize')
    else if (result.kind !== 'stale') setErrorTx('addMediaActionMenu.linkError')
  }
  // Retries when the network is back: a complete link is still there, and nobody would type it again.
  const keepTrying = useRetry(check, () => ['', settled.current].includes(newest.current))
  const change = async (url: string) => {
    newest.current = url
    setErrorTx(undefined)
    if (!url) return
    await check()
    void keepTrying()
  }
  return (
    <>
      <GeneralInput
        placeholderTx="addMediaActionMenu.pasteLinkPlaceholder"
        onChangeText={(text) => void change(text)}
        onFocus={() => onFocusChange(true)}
        onBlur={() => onFocusChange(false)}
        isError={Boolean(errorTx)}
        autoCapitalize="none"
        autoCorrect={false}
        keyboardType="url"
        autoFocus
      />
      {errorTx ? (
        <Announcement role="alert">
          <Text tx={errorTx} fontPreset="SUBBODY_BOOK" color="alertRed" textAlign="center" />
        </Announcement>
      ) : null}
    </>
  )
}
