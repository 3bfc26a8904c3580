import { execSync } from 'node:child_process'
import { readdirSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { events, home, landingPage } from '../e2e/places'
import { measureBusyYear } from './bench/busy-year'
import { measureCalls } from './bench/calls'
import { measureChats } from './bench/chats'
import { measureComments } from './bench/comments'
import { measureJumps } from './bench/jumps'
import { measurePosts } from './bench/posts'
import { measureScrolling } from './bench/scrolling'
import { measureSearches } from './bench/searches'
import { measureStatistics } from './bench/statistics'
import { openVisits } from './bench/visits'
import { ensureBrowser } from './browser'

const bundles = [
  { name: 'Android', folder: 'dist-android', platform: 'android' },
  { name: 'iOS', folder: 'dist-ios', platform: 'ios' },
]
/** With source maps, as in release builds: otherwise the code would include what they contain. */
const exports = bundles.map(
  ({ folder, platform }) => `expo export --platform ${platform} --source-maps --output-dir ${folder}`,
)
ensureBrowser()
console.log('Building…')
for (const build of ['npm run build', ...exports]) {
  execSync(build, { stdio: 'ignore' })
}

const kilobytes = (bytes: number) => `${Math.round(bytes / 1000)} kB`
const milliseconds = (time: number) => `${Math.round(time)} ms`

const sizeOf = (folder: string, ending: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((name) => name.endsWith(ending))
    .reduce((total, name) => total + statSync(join(folder, name)).size, 0)

const visits = await openVisits()
const toLanding = await visits.measure({ until: landingPage })
const toHome = await visits.measure({ until: home, user: 'ana' })
const toLandingByGzip = await visits.measure({ until: landingPage, encoding: 'gzip' })
const toHomeByGzip = await visits.measure({ until: home, user: 'ana', encoding: 'gzip' })
const again = await visits.measure({ until: home, user: 'ana', isReturn: true })
const toTab = await visits.measure({ until: events, user: 'ana', tab: 'Events' })
await visits.close()
const calls = await measureCalls()
const chats = await measureChats()
const commentsPerSecond = await measureComments()
const scrolling = await measureScrolling()
const post = await measurePosts()
const year = await measureBusyYear()
const statistics = await measureStatistics()
const toResult = await measureSearches()
const jumps = await measureJumps()
const [largest] = jumps.sort((one, other) => other.share - one.share)

/** One table row each. */
const rows: [what: string, value: string][] = [
  ['Loaded before the landing page (Brotli)', kilobytes(toLanding.bytes)],
  ['The same by gzip', kilobytes(toLandingByGzip.bytes)],
  ['Loaded before Home (Brotli)', kilobytes(toHome.bytes)],
  ['The same by gzip', kilobytes(toHomeByGzip.bytes)],
  ...bundles.map(({ name, folder }): [string, string] => [`Code for ${name}`, kilobytes(sizeOf(folder, '.hbc'))]),
  ['From the address to the landing page, CPU 4x slower', milliseconds(toLanding.time)],
  ['From the address to Home, CPU 4x slower', milliseconds(toHome.time)],
  ['Coming back signed in, CPU 4x slower', milliseconds(again.time)],
  ['The same after a year with 500 friends, 300 chats and 50 groups', milliseconds(year.time)],
  ['What the app has saved then', kilobytes(year.saved)],
  ['From pressing a tab to its first row, CPU 4x slower', milliseconds(toTab.time)],
  ['From the last key to the first result in Discover, CPU 4x slower', milliseconds(toResult)],
  ['Largest layout shift while a page opens, CPU 4x slower', `${largest?.share.toFixed(3)} (${largest?.name})`],
  ['From “Join with Voice” to the first sound', milliseconds(calls.toSound)],
  ['From a friend’s press on mute to the mark', milliseconds(calls.toMark)],
  ['Scrolling through Home, CPU 4x slower', `${Math.round(scrolling.perSecond)} frames/s`],
  ['Frames without a post while scrolling', `${Math.round(scrolling.blank * 100)} %`],
  ['Script that draws one more post, CPU 4x slower', milliseconds(post.script)],
  ['Scrolling through 1,000 comments, CPU 4x slower', `${Math.round(commentsPerSecond)} frames/s`],
  ['Memory of a thousand posts', `${(scrolling.memory / 1e6).toFixed(1)} MB`],
  ['The first screenful of a server’s page of 500 parts, CPU 4x slower', milliseconds(statistics.first)],
  ['All of that page, CPU 4x slower', milliseconds(statistics.whole)],
  ['Scrolling through 500 matches, CPU 4x slower', `${Math.round(statistics.perSecond)} frames/s`],
  ['From pressing “Send” to the message on a friend’s screen', milliseconds(chats.delivery)],
  ['Opening a chat of 5,000 messages', milliseconds(chats.opening)],
  ['Scrolling up in it, CPU 4x slower', `${Math.round(chats.perSecond)} frames/s`],
]
const width = Math.max(...rows.map(([what]) => what.length))
for (const [what, value] of rows) console.log(`${what.padEnd(width)}  ${value.padStart(11)}`)
