/** Draws the app's icons from assets/mark.svg: `npx tsx scripts/app-icons.mts`. */
import { readFileSync } from 'node:fs'
import { chromium } from '@playwright/test'
import { findBrowser } from './browser'

const BLUE = 'linear-gradient(#4f82d6, #3c68ae 55%, #2c4f8a)'

/** `mark` is how much of the side the mark takes. */
const pictures = [
  { name: 'icon', side: 1024, mark: 0.66, background: BLUE },
  { name: 'adaptive-icon', side: 1024, mark: 0.46 },
  { name: 'splash', side: 576, mark: 1 },
  { name: 'notify', side: 96, mark: 1 },
]

const mark = `data:image/svg+xml;base64,${readFileSync('assets/mark.svg', 'base64')}`
const browser = await chromium.launch({ executablePath: findBrowser() })
for (const { name, side, mark: share, background = 'none' } of pictures) {
  const page = await browser.newPage({ viewport: { width: side, height: side } })
  await page.setContent(
    `<body style="margin:0;height:100vh;display:grid;place-items:center;background:${background}"><img src="${mark}" width="${side * share}">`,
  )
  await page.screenshot({ path: `assets/${name}.png`, omitBackground: true })
}
await browser.close()
