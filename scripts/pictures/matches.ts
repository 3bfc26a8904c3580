import type { Scene } from './scenes'

/** One figure in three parts that the app tints, and lays over each other. */
const part = (drawing: string): Scene => ({ width: 84, height: 200, drawing: `<g fill="#fff">${drawing}</g>` })

export const matches = {
  accuracyHead: part(
    '<path d="M42 2C52 2 59 9.500 59 19.500C59 30 52 39 42 39C32 39 25 30 25 19.500C25 9.500 32 2 42 2Z"/><path d="M35.500 37H48.500V45H35.500Z"/>',
  ),
  accuracyTorso: part(
    '<path d="M31 47H53C66 47 73 53 75 65L82 104C83 110 75 112 73 106L63.500 74L61 108H23L20.500 74L11 106C9 112 1 110 2 104L9 65C11 53 18 47 31 47Z"/>',
  ),
  accuracyLegs: part(
    '<path d="M23 111H61L63 150L59.500 192C59 199.500 47 199.500 46.500 192L43.500 140H40.500L37.500 192C37 199.500 25 199.500 24.500 192L21 150Z"/>',
  ),
  golfCourse: {
    width: 390,
    height: 130,
    drawing: `<defs>
      <linearGradient id="air" x2="0" y2="1"><stop stop-color="#7FB6DC"/><stop offset="1" stop-color="#D9EBF0"/></linearGradient>
      <linearGradient id="grass" x2="1" y2="0.4"><stop stop-color="#3F8B4C"/><stop offset="1" stop-color="#7DBB5B"/></linearGradient></defs>
      <path fill="url(#air)" d="M0 0H390V130H0Z"/>
      <g fill="#fff" opacity="0.8"><path d="M232 22C236 14 248 14 252 20C260 16 268 22 266 28H226C224 25 227 21 232 22Z"/><path d="M66 14C70 8 80 8 83 13C90 10 96 15 94 20H60C58 17 61 13 66 14Z"/></g>
      <path fill="#5B9A72" d="M0 62C60 40 110 58 160 52C220 44 260 30 390 54V130H0Z"/>
      <g fill="#2F6B45"><path d="M20 66C20 48 30 40 36 40C42 40 52 48 52 66Z"/><path d="M44 68C44 54 52 48 57 48C62 48 70 54 70 68Z"/><path d="M350 62C350 44 360 34 367 34C374 34 384 44 384 62Z"/><path d="M328 64C328 52 336 46 341 46C346 46 354 52 354 64Z"/></g>
      <path fill="url(#grass)" d="M0 76C80 58 150 74 220 64C290 54 340 60 390 68V130H0Z"/>
      <path fill="#A5D46F" d="M236 92C236 82 262 76 300 76C338 76 364 82 364 92C364 102 338 108 300 108C262 108 236 102 236 92Z"/>
      <path fill="#EFDDAB" d="M150 104C150 97 168 93 188 94C206 95 216 99 214 106C212 113 196 114 180 114C162 114 150 111 150 104Z"/>
      <path fill="#24543A" d="M302 94C302 92 306 91 309 91C312 91 316 92 316 94C316 96 312 97 309 97C306 97 302 96 302 94Z"/>
      <path fill="#fff" d="M308 36H310V94H308Z"/><path fill="#E5484D" d="M310 36L334 45L310 54Z"/>
      <path fill="#fff" d="M284 94A4 4 0 1 0 284 93.900Z"/>`,
  },
  /** In grey, for courses without a picture. */
  missingCourseImage: {
    width: 360,
    height: 180,
    drawing: `<path fill="#5F6B66" d="M0 0h360v180H0z"/>
      <path fill="none" stroke="#77857F" stroke-width="64" stroke-linecap="round" d="M20 150Q170 20 310 76"/>
      <ellipse cx="306" cy="78" rx="42" ry="26" fill="#8C9A93"/><ellipse cx="206" cy="112" rx="26" ry="11" fill="#A4ADA6"/>
      <path stroke="#D5DBD7" stroke-width="3" d="M306 78V36"/><path fill="#D5DBD7" d="M307 36l22 8-22 8z"/>`,
  },
} satisfies Record<string, Scene>
