import type { ReportTarget } from 'app/models/report-store/report-store'

type KindOf<Target> = Target extends unknown ? keyof Target : never

/** Categories in display order, each with the kinds of objects that it applies to. */
const categories = {
  spam: ['user', 'media', 'comment', 'community'],
  'inappropriate-content': ['user', 'media', 'comment', 'community'],
  'community-rule-violation': ['user', 'media', 'comment'],
  'suspicious-account': ['user'],
  'cheating-hacking': ['user', 'media'],
  'false-advertising': ['community'],
} as const satisfies Record<string, readonly KindOf<ReportTarget>[]>

export type ReportCategory = keyof typeof categories

export const categoriesFor = (target: ReportTarget | object = {}) =>
  (Object.keys(categories) as ReportCategory[]).filter((category) =>
    categories[category].some((kind) => kind in target),
  )

const withSubtitle = <Id extends string>(id: Id) =>
  ({ id, titleTx: `reportSheet.${id}`, subTitleTx: `reportSheet.${id}-subtitle` }) as const

export const subcategories = {
  'inappropriate-content': (
    ['nudity-sexual', 'gore-blood', 'harrassment-bullying', 'hate-speech-symbols', 'violence-dangerous-org'] as const
  ).map((id) => ({ id, titleTx: `reportSheet.${id}` }) as const),
  'suspicious-account': (['unwanted-promo', 'automated-post', 'compromised-account', 'impersonation'] as const).map(
    withSubtitle,
  ),
  'cheating-hacking': (['third-party-software', 'unfair-advantage'] as const).map(withSubtitle),
}
