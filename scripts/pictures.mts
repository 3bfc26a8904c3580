/**
 * Renders every picture that is bundled with the app: `npx tsx scripts/pictures.mts [name…]`.
 * The drawings are in scripts/pictures; this file has their targets and widths in pixels.
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'
import { chromium, type Page } from '@playwright/test'
import gifenc from 'gifenc'
import { findBrowser } from './browser'
import { construction } from './pictures/construction'
import { marks } from './pictures/marks'
import { matches } from './pictures/matches'
import { type Scene, scenes } from './pictures/scenes'
import { smallPng } from './pictures/small-png'

const DESIGN = 'app/design-system/assets'
const MASCOT = `${DESIGN}/verification-mascot`
const SHARED = 'app/screens/shared-assets'
const SIDE_BAR = 'app/screens/social-side-bar/assets'
const INVITATION = 'app/screens/invite-friends-screen/assets'
const INBOX = 'app/screens/dm-inbox-screen/assets'
const WELCOME = 'app/screens/welcome-screen/assets'
const GAMES = 'app/components/game-select-icon/assets'
const HANDOFF = 'app/screens/lfg-handoff-screen/assets'
const ORGANISMS = 'app/design-system/components/organisms'
const ACCURACY = `${ORGANISMS}/tolva-three-part-accuracy/images`
const POPUPS = 'app/services/popup-handler/modals'

const pictures: [file: string, scene: Scene, width: number][] = [
  [`${DESIGN}/trophy.png`, scenes.trophy, 320],
  [`${DESIGN}/trophyBg.png`, scenes.trophyBg, 400],
  [`${DESIGN}/ageVerificationRequired.png`, marks.ageVerificationRequired, 210],
  [`${DESIGN}/unpublishedBanner.png`, marks.unpublishedBanner, 306],
  [`${MASCOT}/sadVerificationMascot.png`, scenes.sadVerificationMascot, 480],
  [`${MASCOT}/sadVerificationMascotGrey.png`, scenes.sadVerificationMascotGrey, 320],
  [`${SHARED}/tolvaLogo.png`, marks.tolvaLogo, 540],
  [`${SHARED}/nextButton.png`, marks.nextButton, 192],
  [`${SHARED}/gamer01.png`, scenes.gamer01, 520],
  [`${SHARED}/gamer02.png`, scenes.gamer02, 520],
  [`${SHARED}/gamer03.png`, scenes.gamer03, 520],
  [`${SHARED}/lobbyChatting.png`, scenes.lobbyChatting, 600],
  [`${SHARED}/lobby_full.png`, scenes.lobbyFull, 920],
  [`${SHARED}/gameOver.png`, scenes.gameOver, 680],
  [`${SHARED}/friends.png`, scenes.friends, 680],
  [`${SIDE_BAR}/friends-empty.png`, scenes.friendsEmpty, 192],
  [`${SIDE_BAR}/communities-empty.png`, scenes.communitiesEmpty, 192],
  [`${SIDE_BAR}/groups-empty.png`, scenes.groupsEmpty, 192],
  [`${INVITATION}/inviteFriendsArtwork.png`, scenes.inviteFriendsArtwork, 1050],
  [`${INBOX}/emptyMessagesGraphic.png`, scenes.emptyMessages, 560],
  [`${WELCOME}/welcomeScreenArtwork.png`, scenes.welcomeScreenArtwork, 1170],
  [`${WELCOME}/pushNotification.png`, scenes.pushNotification, 850],
  [`${POPUPS}/updated-terms-modal/assets/updatedTermsImage.png`, scenes.updatedTermsImage, 400],
  [`${POPUPS}/public-profiles-modal/assets/publicProfilesMock.png`, scenes.publicProfilesMock, 728],
  [`${HANDOFF}/discordWordmark.png`, marks.discordWordmark, 472],
  [`${HANDOFF}/goldRank.png`, marks.goldRank, 180],
  [`${GAMES}/checkMark.png`, marks.checkMark, 80],
  [`${GAMES}/pendingMark.png`, marks.pendingMark, 80],
  [`${GAMES}/remove.png`, marks.removeMark, 80],
  [`${GAMES}/tempGameIcon.png`, marks.tempGameIcon, 280],
  [`${ACCURACY}/accuracyHead.png`, matches.accuracyHead, 168],
  [`${ACCURACY}/accuracyTorso.png`, matches.accuracyTorso, 168],
  [`${ACCURACY}/accuracyLegs.png`, matches.accuracyLegs, 168],
  ['app/screens/round-details-screen/assets/missingCourseImage.png', matches.missingCourseImage, 720],
  [`${ORGANISMS}/match-history-row/assets/pga23-course-placeholder.png`, matches.golfCourse, 780],
  ['app/components/wallpaper/wallpaper.png', scenes.wallpaper, 780],
  ['app/assets/temp-profile-pic.png', marks.profile, 240],
  ['assets/icon.png', marks.icon, 1024],
  ['assets/adaptive-icon.png', marks['adaptive-icon'], 1024],
  ['assets/splash.png', marks.splash, 576],
  ['assets/notify.png', marks.notify, 96],
]
const ANIMATION = `${MASCOT}/verificationMascotConstruction.gif`

const font = readFileSync('node_modules/@expo-google-fonts/montserrat/900Black/Montserrat_900Black.ttf', 'base64')
const svg = ({ width, height, drawing }: Scene) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${drawing}</svg>`

const names = process.argv.slice(2)
const isWanted = (file: string) => !names.length || names.some((name) => file.includes(name))
const browser = await chromium.launch({ executablePath: findBrowser() })

for (const [file, scene, width] of pictures) {
  if (!isWanted(file)) continue
  const viewport = { width, height: Math.round((width * scene.height) / scene.width) }
  const page = await browser.newPage({ viewport })
  await page.setContent(
    `<style>@font-face{font-family:Drawn;src:url(data:font/ttf;base64,${font})}body{margin:0}svg{display:block}</style>${svg(scene)}`,
  )
  await page.evaluate(() => document.fonts.ready)
  const drawn = await page.screenshot({ omitBackground: true })
  mkdirSync(dirname(file), { recursive: true })
  // No palette for app icons, which platform tools read, nor for small pictures, which gain little.
  const isLarge = file.startsWith('app/') && drawn.length > 8000
  writeFileSync(file, isLarge ? smallPng({ ...viewport, rgba: await readPixels(page, drawn) }) : drawn)
  await page.close()
}

if (isWanted(ANIMATION)) {
  const side = 420
  const page = await browser.newPage({ viewport: { width: side, height: side } })
  const gif = gifenc.GIFEncoder()
  for (const frame of construction) {
    // The animation is shown on a white popup: white background.
    await page.setContent(`<style>body{margin:0}svg{display:block}</style>${svg(frame)}`)
    const rgba = await readPixels(page, await page.screenshot())
    const colors = gifenc.quantize(rgba, 128)
    gif.writeFrame(gifenc.applyPalette(rgba, colors), side, side, { palette: colors, delay: 70 })
  }
  gif.finish()
  writeFileSync(ANIMATION, gif.bytes())
}
await browser.close()

/** RGBA pixels of a PNG. */
async function readPixels(page: Page, png: Buffer) {
  const pixels = await page.evaluate(
    async (address) => {
      const image = new Image()
      image.src = address
      await image.decode()
      const { width, height } = image
      const context = new OffscreenCanvas(width, height).getContext('2d') as OffscreenCanvasRenderingContext2D
      context.drawImage(image, 0, 0)
      const { data } = context.getImageData(0, 0, width, height)
      let text = ''
      for (let at = 0; at < data.length; at += 8192) text += String.fromCharCode(...data.subarray(at, at + 8192))
      return btoa(text)
    },
    `data:image/png;base64,${png.toString('base64')}`,
  )
  return new Uint8Array(Buffer.from(pixels, 'base64'))
}
