import { helpArticleUrls } from 'app/config/links'
import { translate, txKey } from 'app/i18n/translate'

type Failed = { kind?: string; message?: string; code?: string } | null | undefined

/** The error message for a failed request. */
export const getErrorMessage = (result: Failed): string =>
  result?.code
    ? translate(txKey(`errors.${result.code}`), { defaultTx: 'errors.default' })
    : result?.message || translate('errors.default')

/** Prefers the server's own message: for refusals where it says more than the code. */
export const getServerMessage = ({ message, code }: NonNullable<Failed>) =>
  message && message !== code ? message : getErrorMessage({ code })

const helpByCode: Record<string, string | undefined> = {
  LOGIN_CODE_NO_LINKED_ACCOUNTS_2K: helpArticleUrls.twoKNoLinkedAccounts,
}

/** The help article for a failed request, or "". */
export const getErrorHelpLink = (result: Failed) => helpByCode[result?.code ?? ''] ?? ''
