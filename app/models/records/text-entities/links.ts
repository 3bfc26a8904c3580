import type { TextEntityRecord, TextRange } from 'app/api/records/text-entities'
import { OWN_HOSTS } from 'app/config/build-config'
import { doRangesOverlap } from './ranges'

/** Domains whose links are made pressable; a remote flag can override them. */
export const ACCEPTED_DOMAINS = ['twitch.tv', 'youtube.com']

const shortLinkHosts: Record<string, string> = { 'youtube.com': 'youtu.be' }

/** The accepted domains, the hosts of their short links, and our own hosts. */
const hostsOf = (domains: readonly string[]) => [
  ...domains,
  ...domains.flatMap((domain) => shortLinkHosts[domain] ?? []),
  ...OWN_HOSTS,
]

/** Char codes of space and line feed. */
export const BREAKING_CHARACTERS = [32, 10]

const literal = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')

/** Matches a whole word in lower case. Subdomains count as the domain. */
export const urlRegexForDomain = (domain: string) =>
  new RegExp(`^(https?://)?([a-z\\d-]+\\.){0,3}${literal(domain.toLowerCase())}([?/].*)?$`)

/** Whether a word leads to one of the accepted domains. */
export const isLinkTo = (domains: readonly string[], word: string) =>
  hostsOf(domains).some((host) => urlRegexForDomain(host).test(word.toLowerCase()))

/** All positions of a substring, ignoring case. They may overlap. */
export function findOccurences(text: string, part: string, from = 0) {
  // Lower-casing the whole text could shift positions: some letters get longer.
  const pattern = new RegExp(literal(part), 'gi')
  const found: number[] = []
  pattern.lastIndex = from
  for (let match = pattern.exec(text); match && part; match = pattern.exec(text)) {
    found.push(match.index)
    pattern.lastIndex = match.index + 1
  }
  return found
}

const isBreak = (text: string, position: number) => BREAKING_CHARACTERS.includes(text.charCodeAt(position))

/** The word at a position, or the one that ends there. */
export function wordAt(text: string, position: number): TextRange {
  let start = position
  let end = position
  while (start > 0 && !isBreak(text, start - 1)) start--
  while (end < text.length && !isBreak(text, end)) end++
  return { start, end }
}

const OPENING = '([<"\'“‘'
const CLOSING = '.,;:!?)]>"\'”’'

/** The word at a position, without the punctuation around it. */
export function linkAt(text: string, position: number): TextRange {
  let { start, end } = wordAt(text, position)
  while (end > start && OPENING.includes(text.charAt(start))) start++
  while (end > start && CLOSING.includes(text.charAt(end - 1))) end--
  return { start, end }
}

export interface TextAndEntities {
  text: string
  entities: readonly TextEntityRecord[]
}

/** Adds link entities for words with a known domain that aren't part of an entity yet. */
export function convertTextWithEntitiesLinks({ text, entities }: TextAndEntities, domains: readonly string[] = []) {
  const all = [...entities]
  for (const domain of hostsOf(domains)) {
    const isLink = urlRegexForDomain(domain)
    let end = 0
    for (const position of findOccurences(text, domain)) {
      if (position < end) continue // in the same word: re-reading a very long one for each match would take minutes
      const range = linkAt(text, position)
      end = range.end
      const url = text.slice(range.start, range.end)
      if (!isLink.test(url.toLowerCase()) || all.some((entity) => doRangesOverlap(entity.range, range))) continue
      all.push({ type: 'link', range, data: { url } })
    }
  }
  return { text, entities: all }
}
