import type { ExternalMediaRecord } from 'app/api/records/posts'
import { isUnanswered } from 'app/api/result'
import { Announcement } from 'app/design-system/components/atoms/announcement'
import { Text } from 'app/design-system/components/atoms/text'
import { GeneralInput } from 'app/design-system/components/molecules/inputs'
import type { TxKey } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { retryWithBackoff } from 'app/platform/lifecycle/retry-with-backoff'
import { latestOnly } from 'app/utils/latest-only'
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
  const validate = useMemo(() => latestOnly((url: string) => mediaStore.validateExternalMediaUrl(url)), [mediaStore])

  // Ignores late responses: after closing the sheet, the user may have picked something else.
  useEffect(
    () => () => {
      newest.current = ''
    },
    [],
  )

  /** Resolves to false if the server hasn't responded. */
  const check = async (url: string) => {
    const result = await validate(url)
    if (url !== newest.current) return true
    if (result.kind === 'ok') {
      newest.current = ''
      onFound({ ...result.externalMedia, url })
    } else if (result.kind === 'content-too-large') setErrorTx('addMediaActionMenu.linkErrorFileSize')
    else if (result.kind !== 'stale') setErrorTx('addMediaActionMenu.linkError')
    return !isUnanswered(result)
  }
  const change = async (url: string) => {
    newest.current = url
    setErrorTx(undefined)
    if (!url || (await check(url))) return
    // A complete link is still there, and nobody would type it again.
    void retryWithBackoff(
      () => check(url),
      () => url !== newest.current,
    )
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
