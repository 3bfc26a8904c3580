import { ink } from './ink'
import { coats, owl } from './owl'
import { at, bell, branch, bubble, confetti, controller, dots, heart, phone, sparkle, star, trophy } from './props'

/** A drawing with its view box. */
export type Scene = { width: number; height: number; drawing: string }

const shadow = (x: number, y: number, rx: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${rx / 9}" fill="${ink.night}" opacity=".12"/>`

const disc = (x: number, y: number, r: number, color = ink.paleBlue) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${color}"/>`

const sad = owl({ mood: 'sad', look: [0, 0.6] })

const stars: [x: number, y: number, scale: number][] = [
  [26, 92, 0.7],
  [86, 34, 0.55],
  [176, 22, 0.4],
  [232, 62, 0.45],
  [364, 40, 0.8],
  [370, 152, 0.5],
  [14, 164, 0.45],
]
const nightSky = stars.map(([x, y, scale]) => at(x, y, sparkle(), { scale })).join('')

export const scenes = {
  sadVerificationMascot: { width: 200, height: 176, drawing: at(0, -22, sad) },
  sadVerificationMascotGrey: {
    width: 200,
    height: 176,
    drawing: `<g style="filter:grayscale(1) brightness(1.15)" opacity=".75">${at(0, -22, sad)}</g>`,
  },
  trophy: { width: 160, height: 160, drawing: at(80, 84, trophy()) },
  trophyBg: {
    width: 200,
    height: 200,
    drawing: at(100, 100, burst()),
  },
  gamer01: {
    width: 260,
    height: 240,
    drawing: `${disc(130, 116, 108)}${shadow(130, 228, 70)}${at(30, 32, owl({ headset: ink.orange, look: [0, 0.7], holding: at(100, 158, controller(), { scale: 0.72 }) }))}
      ${at(228, 60, star())}${at(34, 70, star(ink.lightBlue), { scale: 0.6 })}`,
  },
  gamer02: {
    width: 260,
    height: 240,
    drawing: `${disc(130, 116, 108, '#FFE9CF')}${shadow(130, 228, 70)}${at(30, 32, owl({ coat: coats.orange, mood: 'joy', wings: [140, 140] }))}
      ${at(130, 24, controller(ink.night, ink.orange), { scale: 0.6, turn: -8 })}${confetti([
        [40, 50, 30],
        [66, 22, 80],
        [212, 30, 10],
        [226, 70, 60],
        [30, 100, 120],
        [236, 112, 150],
      ])}`,
  },
  gamer03: {
    width: 260,
    height: 240,
    drawing: `${disc(130, 116, 108, '#E7DEFC')}${shadow(130, 228, 70)}${at(30, 32, owl({ coat: coats.violet, mood: 'wink', headset: ink.lightBlue, wings: [0, 110] }))}
      ${at(206, 66, bubble(heart(ink.white), ink.violet), { scale: 0.8 })}`,
  },
  lobbyChatting: {
    width: 420,
    height: 260,
    drawing: `${disc(210, 130, 122)}${shadow(210, 246, 170)}
      ${at(18, 108, owl({ coat: coats.orange, look: [0.9, 0], wings: [0, 20] }), { scale: 0.72 })}
      ${at(258, 108, owl({ coat: coats.violet, look: [-0.9, 0], headset: ink.yellow }), { scale: 0.72 })}
      ${at(124, 82, owl({ mood: 'joy', headset: ink.lightBlue }), { scale: 0.86 })}
      ${at(104, 100, bubble(dots(ink.white), ink.orange, true), { scale: 0.95 })}${at(316, 100, bubble(star(ink.white), ink.violet), { scale: 0.95 })}`,
  },
  lobbyFull: {
    width: 460,
    height: 220,
    drawing: `${disc(230, 112, 106, '#FFE9CF')}${at(30, 186, branch(400))}
      ${at(24, 50, owl({ coat: coats.violet, look: [0.9, 0.2] }), { scale: 0.68 })}
      ${at(118, 54, owl({ look: [-0.6, 0.2] }), { scale: 0.68 })}
      ${at(212, 54, owl({ coat: coats.orange, mood: 'joy' }), { scale: 0.68 })}
      ${at(306, 49, owl({ coat: coats.light, look: [-0.9, 0.2] }), { scale: 0.68 })}`,
  },
  friends: {
    width: 340,
    height: 250,
    drawing: `${disc(170, 122, 112, '#FFE1E1')}${shadow(170, 238, 120)}
      ${at(14, 74, owl({ coat: coats.light, mood: 'joy', wings: [0, 30] }), { scale: 0.84, turn: 0 })}
      ${at(156, 74, owl({ coat: coats.orange, mood: 'joy', wings: [30, 0] }), { scale: 0.84 })}
      ${at(170, 46, heart(), { scale: 1.7 })}${at(116, 52, heart(ink.pink), { scale: 0.8, turn: -16 })}${at(226, 56, heart(ink.pink), { scale: 0.7, turn: 16 })}`,
  },
  /** Simplified for small sizes. */
  friendsEmpty: {
    width: 200,
    height: 200,
    drawing: `${disc(100, 100, 96, '#FFE9CF')}<clipPath id="disc">${disc(100, 100, 96)}</clipPath>
      <g clip-path="url(#disc)">${at(8, 48, owl({ look: [0.5, -0.8], wings: [0, 130] }), { scale: 0.86 })}</g>
      ${at(160, 40, heart(), { scale: 1.5, turn: 12 })}`,
  },
  communitiesEmpty: {
    width: 200,
    height: 200,
    drawing: `${disc(100, 100, 96, '#DCEBFF')}<clipPath id="disc">${disc(100, 100, 96)}</clipPath>
      <g clip-path="url(#disc)">${at(-24, 78, owl({ look: [0.9, -0.4] }), { scale: 0.6 })}${at(106, 78, owl({ look: [-0.9, -0.4], headset: ink.orange }), { scale: 0.6 })}${at(30, 74, owl({ mood: 'joy', headset: ink.yellow }), { scale: 0.7 })}</g>
      ${at(100, 40, controller(), { scale: 0.66, turn: -8 })}`,
  },
  groupsEmpty: {
    width: 200,
    height: 200,
    drawing: `${disc(100, 100, 96, '#E7DEFC')}<clipPath id="disc">${disc(100, 100, 96)}</clipPath>
      <g clip-path="url(#disc)">${at(-6, 66, owl({ coat: coats.violet, mood: 'joy', wings: [0, 130] }), { scale: 0.62 })}${at(82, 66, owl({ coat: coats.orange, mood: 'joy', wings: [130, 0] }), { scale: 0.62 })}</g>
      ${at(100, 46, star(), { scale: 1.7 })}`,
  },
  inviteFriendsArtwork: {
    width: 390,
    height: 300,
    drawing: `${disc(195, 150, 140, '#FFE9CF')}${shadow(195, 286, 170)}
      ${at(206, 114, owl({ coat: coats.violet, mood: 'joy', wings: [0, 130] }), { scale: 0.84 })}
      ${at(18, 114, owl({ coat: coats.orange, mood: 'joy', wings: [130, 0], headset: ink.lightBlue }), { scale: 0.84 })}
      ${at(98, 92, owl({ headset: ink.yellow, look: [0, 0.7], holding: at(100, 164, phone(heart()), { scale: 0.4 }) }), { scale: 0.98 })}
      ${at(160, 88, bubble(dots(ink.white), ink.lightBlue, true), { scale: 0.95 })}${at(232, 84, bubble(heart(ink.white), ink.violet), { scale: 0.95 })}
      ${at(40, 70, sparkle(ink.yellow), { scale: 0.8 })}${at(352, 74, star(), { scale: 0.8 })}`,
  },
  emptyMessages: {
    width: 340,
    height: 230,
    drawing: `${disc(170, 110, 104)}${shadow(170, 220, 110)}
      ${at(84, 42, owl({ look: [0.7, -0.7], wings: [0, 100] }), { scale: 0.86 })}
      ${at(84, 66, bubble(dots(ink.white), ink.orange, true), { scale: 0.85 })}${at(266, 72, bubble(dots(ink.white), ink.lightBlue), { scale: 0.85 })}`,
  },
  gameOver: {
    width: 340,
    height: 250,
    drawing: `${disc(170, 122, 112)}${shadow(170, 238, 130)}
      <rect x="40" y="36" width="190" height="140" rx="18" fill="${ink.night}"/><rect x="52" y="48" width="166" height="104" rx="10" fill="#2E3F70"/>
      <path fill="${ink.night}" d="M115 174H155L162 226H108Z"/><rect x="92" y="222" width="86" height="14" rx="7" fill="${ink.night}"/>
      <g font-family="Drawn" font-weight="900" font-size="34" text-anchor="middle"><text x="135" y="94" fill="${ink.yellow}">GAME</text><text x="135" y="130" fill="${ink.red}">OVER</text></g>
      ${at(184, 100, owl({ mood: 'sad', look: [-0.8, 0.2], headset: ink.orange }), { scale: 0.7 })}`,
  },
  pushNotification: {
    width: 340,
    height: 260,
    drawing: `${disc(170, 130, 118)}${shadow(176, 246, 120)}
      ${at(118, 134, phone(`${note(-58, ink.yellow)}${note(-20, ink.green)}${note(18, ink.pink)}`), { scale: 1.12, turn: -6 })}
      ${at(150, 92, owl({ mood: 'joy', wings: [0, 130] }), { scale: 0.78 })}
      ${at(290, 84, bell(), { scale: 1.05, turn: 14 })}${at(314, 60, disc(0, 0, 12, ink.red))}${at(40, 60, sparkle(ink.lightBlue), { scale: 0.9 })}${at(250, 36, sparkle(ink.yellow), { scale: 0.7 })}`,
  },
  updatedTermsImage: {
    width: 200,
    height: 200,
    drawing: `${disc(100, 100, 96)}${at(100, 98, paper(), { turn: -5 })}${disc(142, 148, 26, ink.green)}
      <path d="M130 148L139 157L155 139" fill="none" stroke="${ink.white}" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/>`,
  },
  publicProfilesMock: {
    width: 104,
    height: 180,
    drawing: at(52, 90, phone(profile())),
  },
  welcomeScreenArtwork: {
    width: 390,
    height: 360,
    drawing: `${disc(195, 172, 156, '#4B75BA')}${disc(195, 172, 120, '#5A84C8')}
      <path fill="${ink.cream}" d="M296 36A34 34 0 1 0 328 78A28 28 0 0 1 296 36Z"/>
      ${nightSky}${at(12, 328, branch(366))}
      ${at(4, 176, owl({ coat: coats.orange, look: [0.8, 0.3], headset: ink.lightBlue }), { scale: 0.78 })}
      ${at(230, 176, owl({ coat: coats.violet, mood: 'wink', wings: [0, 130] }), { scale: 0.78 })}
      ${at(99, 146, owl({ coat: coats.light, mood: 'joy', headset: ink.yellow, holding: at(100, 156, controller(), { scale: 0.76 }) }), { scale: 0.96 })}
      ${at(92, 164, bubble(at(0, 0, controller(ink.blue, ink.orange), { scale: 0.42 }), ink.white, true), { scale: 1.05 })}
      ${at(300, 168, bubble(heart()), { scale: 0.9 })}`,
  },
  /** Can be stretched. */
  wallpaper: {
    width: 390,
    height: 844,
    drawing: `<defs><linearGradient id="dusk" x2="0" y2="1"><stop stop-color="${ink.night}"/><stop offset=".6" stop-color="${ink.blue}"/><stop offset="1" stop-color="#7FA6E2"/></linearGradient></defs>
      <path fill="url(#dusk)" d="M0 0H390V844H0Z"/>${nightSky}${at(398, 200, nightSky, { flip: true })}
      <path fill="${ink.deepBlue}" opacity=".55" d="M0 690Q110 600 210 668T390 640V844H0Z"/>
      <path fill="${ink.night}" opacity=".6" d="M0 762Q90 700 190 744T390 716V844H0Z"/>`,
  },
} satisfies Record<string, Scene>

function note(y: number, color: string) {
  return `<rect x="-36" y="${y}" width="72" height="30" rx="8" fill="#fff"/>${disc(-22, y + 15, 8, color)}
    <rect x="-8" y="${y + 7}" width="36" height="6" rx="3" fill="${ink.blue}"/><rect x="-8" y="${y + 17}" width="24" height="5" rx="2.5" fill="#B8C9E6"/>`
}

/** Looks the same at any rotation. */
function burst() {
  const ray = (index: number) => `<path fill="${index % 2 ? '#FFE7B0' : '#FFD071'}" d="M0 0L-17 -92Q0 -100 17 -92Z"/>`
  const around = Array.from({ length: 12 }, (_, index) => at(0, 0, ray(index), { turn: index * 30 }))
  return `${around.join('')}<circle r="60" fill="#FFF0CF"/>`
}

function paper() {
  const line = (y: number, width: number, color: string) =>
    `<rect x="-34" y="${y}" width="${width}" height="7" rx="3.5" fill="${color}"/>`
  return `<path fill="${ink.white}" d="M-48 -54Q-48 -64 -38 -64H22L48 -38V54Q48 64 38 64H-38Q-48 64 -48 54Z"/><path fill="#B8C9E6" d="M22 -64L48 -38H30Q22 -38 22 -46Z"/>
    ${line(-42, 40, ink.blue)}${[-22, -6, 10, 26, 42].map((y, index) => line(y, index % 2 ? 54 : 68, '#B8C9E6')).join('')}`
}

/** On a phone's screen. */
function profile() {
  const face = `<clipPath id="face"><circle cx="0" cy="-32" r="17"/></clipPath>${disc(0, -32, 20, ink.white)}${disc(0, -32, 17, '#FFE9CF')}
    <g clip-path="url(#face)">${at(-17.5, -50, owl({ coat: coats.orange, mood: 'joy' }), { scale: 0.175 })}</g>`
  const bar = (x: number, y: number, width: number, height: number, color: string) =>
    `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" fill="${color}"/>`
  const post = (x: number, y: number, color: string, content: string, scale = 0.5) =>
    `<rect x="${x}" y="${y}" width="34" height="26" rx="5" fill="${color}"/>${at(x + 17, y + 13, content, { scale })}`
  return `<clipPath id="screen"><rect x="-42" y="-80" width="84" height="160" rx="11"/></clipPath>
    <g clip-path="url(#screen)"><path fill="${ink.white}" d="M-42 -80H42V80H-42Z"/><path fill="${ink.lightBlue}" d="M-42 -80H42V-38H-42Z"/></g>
    <rect x="-14" y="-76" width="28" height="7" rx="3.5" fill="${ink.night}"/>${face}
    ${bar(-18, -8, 36, 5, ink.night)}${bar(-12, 0, 24, 3.5, '#B8C9E6')}
    ${bar(-36, 9, 34, 9, ink.blue)}${bar(2, 9, 34, 9, ink.paleBlue)}
    ${post(-36, 23, '#E7DEFC', controller(ink.violet, ink.white), 0.2)}${post(2, 23, '#FFE1E1', heart())}
    ${post(-36, 51, '#FFE9CF', star())}${post(2, 51, ink.paleBlue, controller(), 0.2)}`
}
