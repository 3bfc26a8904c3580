/** Draws pages as phones show them: `npm run phone-picture -- ios comments`. */
import { mkdirSync, readdirSync, writeFileSync } from 'node:fs'
import { resolve } from 'node:path'
import { pathToFileURL } from 'node:url'
import { parseArgs } from 'node:util'
import { chromium } from '@playwright/test'
import { startDevice } from '../phone/device'
import { drawScreen } from '../phone/drawing/drawing'
import { signedInStorage } from '../phone/journeys/fixtures'
import type { Platform } from '../phone/packages'
import { routeTo } from '../phone/system/network'
import { follow, places, settle } from '../phone/user/places'
import { createUser } from '../phone/user/user'
import { loadLayout } from '../phone/views/layout'
import { SCALE } from '../phone/views/pixels'
import { windowOf } from '../phone/views/window'
import { startServer } from '../server/app'
import { ensureBrowser, findBrowser } from './browser'
import { refreshBundles } from './phone-bundles'

const USAGE = `Which page, on which phone?

  npm run phone-picture -- ios comments               a main page
  npm run phone-picture -- android Profile Stats      what is pressed from Home, one after the other
  npm run phone-picture -- ios Discover "Search Tolva" "Search Tolva=lu"    and typed
  npm run phone-picture -- ios gallery/pills          a component
  npm run phone-picture -- ios all --text 1.3         all main pages, with the system's larger texts
  npm run phone-picture -- android chat --size 360x640    on a small phone

The main pages: ${Object.keys(places).join(', ')}`

const OUTPUT = 'dist-phone/pictures'
/** How long a page must stay unchanged, as a new one may still be covered, and the longest wait for busy machines. */
const [STILL_MILLIS, LONGEST_MILLIS] = [1200, 20_000]

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { text: { type: 'string' }, size: { type: 'string' } },
})
const [platform, ...steps] = positionals as [Platform, ...string[]]
const component = /^gallery\/(.+)/.exec(steps[0] ?? '')?.[1]
const pages = steps[0] === 'all' ? places : { [steps.join('-')]: places[steps[0] ?? ''] ?? steps }
const [, width, height] = /^(\d+)x(\d+)$/.exec(values.size ?? '') ?? []
const size = width && height ? { width: Number(width), height: Number(height) } : undefined

async function drawAll() {
  refreshBundles(platform)
  ensureBrowser()
  await loadLayout()
  mkdirSync(OUTPUT, { recursive: true })
  const window = windowOf(platform, size)
  const server = await startServer()
  const browser = await chromium.launch({
    executablePath: findBrowser(),
    // Allows pictures from files and servers, and gives characters the same widths as on phones.
    args: ['--disable-web-security', '--font-render-hinting=none'],
  })
  const paper = await browser.newPage({ viewport: window, deviceScaleFactor: SCALE })
  const route = routeTo(server.url)
  await paper.route(/^http/, async (asked) => {
    // Drops the headers: tinted pictures are requested with the page's origin, which the server refuses.
    await asked.fulfill({ response: await asked.fetch({ url: route(asked.request().url()), headers: {} }) })
  })

  const storage = await signedInStorage(server.url)
  const start = (bundle: string, app: string) => {
    const textScale = Number(values.text ?? 1)
    const device = startDevice({ platform, bundle, server: server.url, storage, textScale, window })
    if (!device.apps().includes(app)) throw new Error(`The gallery has no "${app}", but ${device.apps().join(', ')}`)
    device.open(app)
    return { ...device, ...createUser(device) }
  }
  const draw = async (phone: ReturnType<typeof start>, name: string) => {
    await settle(phone, STILL_MILLIS, LONGEST_MILLIS)
    const title = [platform, name, values.size, values.text].filter(Boolean).join('-')
    const file = resolve(OUTPUT, title.replace(/[^\w.-]+/g, '_'))
    writeFileSync(`${file}.html`, drawScreen(phone))
    await paper.goto(pathToFileURL(`${file}.html`).href, { waitUntil: 'networkidle' })
    await paper.screenshot({ path: `${file}.png` })
    phone.stop()
    console.log(`${file}.png`)
  }

  if (component) return draw(start(`dist-phone/gallery/${platform}.js`, component), component)
  const folder = `dist-phone/${platform}/_expo/static/js/${platform}`
  for (const [name, way] of Object.entries(pages)) {
    const phone = start(`${folder}/${readdirSync(folder)[0]}`, 'main')
    await phone.see('Good to see you, Ana!')
    await follow(phone, way)
    await draw(phone, name)
  }
}

if (!/^(ios|android)$/.test(platform) || !steps.length || (values.size && !size)) {
  console.error(USAGE)
  process.exit(1)
}
await drawAll().catch(({ message }: Error) => {
  console.error(message)
  process.exitCode = 1
})
process.exit() // ends the server and the browser, too
