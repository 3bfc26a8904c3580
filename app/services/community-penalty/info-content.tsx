import { helpArticleUrls } from 'app/config/links'
import { Text } from 'app/design-system/components/atoms/text'
import { TextLink } from 'app/design-system/components/atoms/text-link'
import type { TxKey, TxOptions } from 'app/i18n/translate'

interface InfoContentProps {
  /** The penalty; a warning has none. */
  titleTx?: TxKey
  titleOptions?: TxOptions
  reason?: string
}

export const InfoContent = ({ titleTx, titleOptions, reason }: InfoContentProps) => (
  <Text fontPreset="BODY_BOOK" textAlign="center">
    {titleTx ? (
      <>
        <Text tx="common.youHaveBeen" />
        {'\n'}
        <Text tx={titleTx} txOptions={titleOptions} fontPreset="BODY_BOLD" />
        {'\n\n'}
      </>
    ) : null}
    {reason ? (
      <>
        <Text tx="common.reason" />
        {'\n'}
        <Text text={reason} fontPreset="BODY_BOLD" />
        {'\n\n'}
      </>
    ) : null}
    <Text tx="penaltyInfo.learnMore" />{' '}
    <TextLink tx="common.learnMore" fontPreset="BODY_MEDIUM" url={helpArticleUrls.communityGuidelines} />
  </Text>
)
