import { iconAccounts } from 'app/design-system/components/atoms/icon/icon-sets'
import { ink } from './ink'
import { coats, owl } from './owl'
import { at, controller, star } from './props'
import type { Scene } from './scenes'

const face = owl({ coat: coats.light })

/** The owl's head in one colour, with transparent eyes; about 100 by 100. */
const head = `<path fill-rule="evenodd" d="M50 14C60 14 69 16 77 20C81 16 87 11 93 9C95 8 97 10 97 12C97 20 96 27 94 33
  C98 40 100 48 100 56C100 82 78 100 50 100S0 82 0 56C0 48 2 40 6 33C4 27 3 20 3 12C3 10 5 8 7 9C13 11 19 16 23 20C31 16 40 14 50 14Z
  M29 34A20 20 0 1 0 29 74A20 20 0 1 0 29 34ZM71 34A20 20 0 1 0 71 74A20 20 0 1 0 71 34ZM50 68L42 76L50 86L58 76Z"/>
  <circle cx="31" cy="54" r="9.5"/><circle cx="69" cy="54" r="9.5"/>`

/** The logo: the name in round strokes, with the owl as its "o". */
const wordmark = `<g fill="none" stroke="#fff" stroke-width="19" stroke-linecap="round" stroke-linejoin="round">
  <path d="M22 20V74Q22 92 40 92H44M11 42H44"/><path d="M175 12V92"/><path d="M205 42L227 92L249 42"/>
  <circle cx="303" cy="67" r="25.5"/><path d="M328.500 42V92"/></g>
  ${at(66, 13.5, `<g fill="#fff">${head}</g>`, { scale: 0.88 })}`

/** The owl, centred in a square, at `share` of its side. */
const centred = (side: number, share: number) => {
  const scale = (side * share) / 178
  return at(side / 2 - 100 * scale, side / 2 - 110 * scale, face, { scale })
}

const sky = `<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="#4E7FCB"/><stop offset="1" stop-color="#27478A"/></linearGradient></defs>
  <path fill="url(#sky)" d="M0 0H1024V1024H0Z"/>`

/** On the corner of a picture, separated by a white ring. */
const corner = (color: string, sign: string) => ({
  width: 40,
  height: 40,
  drawing: `<circle cx="20" cy="20" r="20" fill="#fff"/><circle cx="20" cy="20" r="17" fill="${color}"/>
    <path d="${sign}" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>`,
})

export const marks = {
  tolvaLogo: { width: 342, height: 104, drawing: at(1, 0, wordmark) },
  nextButton: {
    width: 64,
    height: 64,
    drawing: `<defs><linearGradient id="press"><stop stop-color="#5798FF"/><stop offset="1" stop-color="#0047B7"/></linearGradient></defs>
      <circle cx="32" cy="32" r="32" fill="url(#press)"/>
      <path d="M20 32H43M33.500 21.500L44 32L33.500 42.500" fill="none" stroke="#fff" stroke-width="4.500" stroke-linecap="round" stroke-linejoin="round"/>`,
  },
  unpublishedBanner: {
    width: 102,
    height: 28,
    drawing: `<path fill="${ink.night}" d="M0 0H102V28H0L8 14Z"/>
      <text x="56" y="18" font-family="Drawn" font-size="10.500" text-anchor="middle" fill="#fff">Unpublished</text>`,
  },
  ageVerificationRequired: {
    width: 140,
    height: 140,
    drawing: `<path fill="${ink.paleBlue}" d="M0 0H140V140H0Z"/><rect x="25" y="42" width="90" height="60" rx="8" fill="${ink.blue}"/>
      <rect x="31" y="48" width="30" height="48" rx="4" fill="${ink.white}"/>${at(34, 56, `<g fill="${ink.deepBlue}">${head}</g>`, { scale: 0.24 })}
      <path d="M70 58H106M70 70H98M70 82H90" stroke="${ink.white}" stroke-width="5" stroke-linecap="round"/>
      <circle cx="106" cy="98" r="19" fill="${ink.paleBlue}"/><circle cx="106" cy="98" r="15" fill="${ink.lightBlue}"/>
      <path d="M98.500 98H113.500M106 90.500V105.500" stroke="${ink.white}" stroke-width="4.500" stroke-linecap="round"/>`,
  },
  profile: {
    width: 240,
    height: 240,
    drawing: `<path fill="${ink.paleBlue}" d="M0 0H240V240H0Z"/>${at(50, 56, `<g fill="${ink.blue}">${head}</g>`, { scale: 1.4 })}`,
  },
  checkMark: corner(ink.blue, 'M12 20.500L17.500 26L28 14.500'),
  pendingMark: corner('#F7B500', 'M20 11V20.500L26 24'),
  removeMark: corner('#F23451', 'M12.500 20H27.500'),
  tempGameIcon: {
    width: 186,
    height: 186,
    drawing: `<path fill="${ink.paleBlue}" d="M0 0H186V186H0Z"/>${at(93, 93, controller(ink.blue, ink.lightBlue))}`,
  },
  discordWordmark: {
    width: 236,
    height: 56,
    drawing: `<g fill="${iconAccounts.discord.fill}">${at(0, 0, `<path d="${iconAccounts.discord.d}"/>`, { scale: 2.33 })}
      <text x="70" y="41" font-family="Drawn" font-size="36">Discord</text></g>`,
  },
  goldRank: {
    width: 120,
    height: 120,
    drawing: `<defs><linearGradient id="gold" x2="0.4" y2="1"><stop stop-color="#FFE9A8"/><stop offset="0.5" stop-color="#F2B93B"/><stop offset="1" stop-color="#B9780F"/></linearGradient></defs>
      <path fill="url(#gold)" d="M60 6L106 22V62C106 88 86 106 60 115C34 106 14 88 14 62V22Z"/>
      <path fill="#8A5A0B" opacity="0.35" d="M60 18L95 30V62C95 82 80 95 60 103C40 95 25 82 25 62V30Z"/>${at(60, 60, star('#FFF3CF'), { scale: 2 })}`,
  },
  icon: { width: 1024, height: 1024, drawing: `${sky}${at(-18, 60, face, { scale: 5.3 })}` },
  'adaptive-icon': { width: 1024, height: 1024, drawing: centred(1024, 0.5) },
  splash: { width: 576, height: 576, drawing: centred(576, 0.96) },
  notify: { width: 96, height: 96, drawing: at(8, 5, `<g fill="#fff">${head}</g>`, { scale: 0.8 }) },
} satisfies Record<string, Scene>
