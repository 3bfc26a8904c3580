/**
 * Writes the icon registries: `npx tsx scripts/icons.mts`.
 * The two icon packages are too large for the bundle, so only the paths named here are copied.
 */
import { execFileSync } from 'node:child_process'
import { writeFileSync } from 'node:fs'
import mdi from '@mdi/js'
import * as brands from 'simple-icons'
import svgpath from 'svgpath'
import { clappingHands, clappingHandsFilled } from './clapping-hands'

type Picture = { d: string; fill?: string }

const general = (name: keyof typeof mdi extends `mdi${infer Name}` ? Name : never, fill?: string): Picture => ({
  d: mdi[`mdi${name}`],
  fill,
})

const marks = { ...brands }

const brand = (name: keyof typeof brands extends `si${infer Name}` ? Name : never): Picture => {
  const { path, hex } = marks[`si${name}`]
  return { d: path, fill: `#${hex}` }
}

const BLUE = '#3C68AE'
const GREY = '#999999'

/** Scaled and rotated about the grid's centre, then moved down. */
const placed = ({ d, fill }: Picture, { scale = 1, turn = 0, down = 0 }): Picture => ({
  d: svgpath(d)
    .translate(-12, -12)
    .scale(scale)
    .rotate(turn)
    .translate(12, 12 + down)
    .toString(),
  fill,
})

const SQUARE = 'M5 2H19A3 3 0 0 1 22 5V19A3 3 0 0 1 19 22H5A3 3 0 0 1 2 19V5A3 3 0 0 1 5 2Z'
const DISC = 'M12 1A11 11 0 0 1 12 23A11 11 0 0 1 12 1Z'
/** With round caps. */
const PLUS = 'M11 1A1 1 0 0 1 13 1V11H23A1 1 0 0 1 23 13H13V23A1 1 0 0 1 11 23V13H1A1 1 0 0 1 1 11H11Z'
const CARD = 'M4 4H20A2 2 0 0 1 22 6V18A2 2 0 0 1 20 20H4A2 2 0 0 1 2 18V6A2 2 0 0 1 4 4Z'

/** The picture as a hole in a plate. */
const cutFrom = (plate: string, picture: Picture, scale = 0.62): Picture => {
  const inner = placed(picture, { scale })
  return { d: plate + inner.d, fill: inner.fill }
}

/** The letters of a logo that has them as holes in its plate. */
const withoutPlate = ({ d, fill }: Picture): Picture => {
  const absolute = svgpath(d).abs().toString()
  return { d: absolute.slice(absolute.indexOf('M', 1)), fill }
}

/** Chevrons fill little of their grid: enlarge them. */
const chevron = (to: 'Left' | 'Right' | 'Up' | 'Down', fill?: string) =>
  placed(general(`Chevron${to}`, fill), { scale: 1.4 })

/** One or several people under a crown. */
const crowned = (people: Picture, scale = 1): Picture => ({
  d: placed(general('Crown'), { scale: 0.53, down: -8.2 }).d + placed(people, { scale, down: 3 }).d,
})

const amazon: Picture = {
  d:
    'M11.6 3.6A5 5 0 1 0 14.6 12.6V13.4H17.2V3.9H14.6V4.6A5 5 0 0 0 11.6 3.6ZM12 6A2.6 2.6 0 1 1 12 11.2A2.6 2.6 0 1 1 12 6Z' +
    'M3 15.4C8.2 19.6 14.8 19.7 19 17.1L18.2 15.9L22.2 15.4L20.9 19.3L20 18.3C15 21.9 7.2 21.5 2 16.6Z',
  fill: '#FF9900',
}

const medium: Picture = {
  d: 'M6.8 5.5A6.7 6.7 0 1 1 6.8 18.9A6.7 6.7 0 1 1 6.8 5.5ZM17.5 5.9C19.4 5.9 20.9 8.7 20.9 12.2S19.4 18.5 17.5 18.5 14.1 15.7 14.1 12.2 15.6 5.9 17.5 5.9ZM22.8 6.6C23.5 6.6 24 9.1 24 12.2S23.5 17.8 22.8 17.8 21.6 15.3 21.6 12.2 22.1 6.6 22.8 6.6Z',
}

const sets: Record<string, Record<string, Picture>> = {
  iconAccounts: {
    android: brand('Android'),
    apple: general('Apple'),
    battlenet: brand('Battledotnet'),
    discord: brand('Discord'),
    google: brand('Google'),
    mail: general('Email'),
    phone: general('Phone'),
    playstation: brand('Playstation'),
    steam: brand('Steam'),
    twitch: brand('Twitch'),
    xbox: general('MicrosoftXbox', '#107C10'),
  },
  iconAlerts: { alert: general('Bell'), mute: general('BellOff') },
  iconAppStore: {
    appStore: brand('Appstore'),
    appStoreCircle: cutFrom(DISC, brand('Appstore')),
    playStore: brand('Googleplay'),
  },
  iconApplause: {
    applaud: { d: clappingHands },
    applaudFill: { d: clappingHandsFilled },
    flame: general('Fire', '#FF8B00'),
    rocket: general('RocketLaunch', BLUE),
    unicorn: general('UnicornVariant', '#9146FF'),
  },
  iconBrands: {
    amazon,
    angelList: brand('Wellfound'),
    instagram: brand('Instagram'),
    instagramSquare: cutFrom(SQUARE, brand('Instagram')),
    linkedIn: placed(withoutPlate(general('Linkedin', '#0A66C2')), { scale: 1.45 }),
    linkedInSquare: general('Linkedin', '#0A66C2'),
    medium,
    redditHead: brand('Reddit'),
    redditSquare: cutFrom(SQUARE, general('Reddit', '#FF4500'), 0.78),
    trello: brand('Trello'),
    twitter: general('Twitter', '#1D9BF0'),
    twitterSquare: cutFrom(SQUARE, general('Twitter', '#1D9BF0'), 0.72),
    uber: brand('Uber'),
    vimeo: brand('Vimeo'),
    vimeoSquare: cutFrom(SQUARE, brand('Vimeo')),
    youtube: brand('Youtube'),
    youtubeSquare: cutFrom(SQUARE, brand('Youtube'), 0.7),
  },
  iconCall: { phone: general('Phone'), phoneArrow: general('PhoneForward'), phoneX: general('PhoneRemove') },
  iconComments: {
    commentEnabled: general('CommentPlusOutline'),
    commentEnabledLarge: general('CommentPlusOutline'),
    commentFill: general('Comment'),
    commentFillLarge: general('Comment'),
    commentMute: general('CommentOff'),
    commentOutline: general('CommentOutline'),
    commentOutlineLarge: general('CommentOutline'),
    commentOutlineMute: general('CommentOffOutline'),
  },
  iconDMs: { speechEmpty: general('ForumOutline'), speechFill: general('Forum') },
  iconFeedback: {
    heySpeech: general('MessageAlertOutline'),
    thumbsDown: general('ThumbDown'),
    thumbsUp: general('ThumbUp'),
  },
  iconHeadphones: { headphones: general('Headphones') },
  iconMedia: {
    fullScreen: general('Fullscreen'),
    media: general('Image'),
    mediaLrg: general('ImageOutline'),
    multiMedia: general('ImageMultiple'),
    pauseMedia: general('Pause'),
    playMedia: general('Play'),
    post: general('TextBoxEditOutline'),
    addImage: general('ImagePlus'),
    smallCollapse: general('ArrowCollapse'),
    mediumCollapse: general('ArrowCollapse'),
    largeCollapse: general('ArrowCollapse'),
    smallExpand: general('ArrowExpand'),
    largeExpand: general('ArrowExpand'),
    smallRewind: general('Rewind15'),
    mediumRewind: general('Rewind15'),
    largeRewind: general('Rewind15'),
    smallForward: general('FastForward15'),
    mediumForward: general('FastForward15'),
    largeForawrd: general('FastForward15'),
  },
  iconMic: { mic: general('Microphone'), micMuted: general('MicrophoneOff') },
  iconMisc: {
    bars: general('Menu'),
    blueRing: general('CircleOutline', BLUE),
    bookmarkFill: general('Bookmark'),
    bookmarkOutline: general('BookmarkOutline'),
    check: general('CheckCircle'),
    checkLine: general('Check'),
    checkOutline: general('CircleOutline'), // the unselected state of `check`
    controller: general('ControllerClassicOutline'),
    copy: general('ContentCopy'),
    dollarSign: general('CurrencyUsd'),
    downCarrot: chevron('Down'),
    upCarrot: chevron('Up'),
    edit: general('SquareEditOutline'),
    editPencil: general('PencilOutline'),
    ellipsis: general('DotsHorizontal'),
    exclamation: general('AlertCircle'),
    filter: general('TuneVariant'),
    gamepadSolid: general('ControllerClassic'),
    grayCarrot: chevron('Right', GREY),
    grayCarrotLeft: chevron('Left', GREY),
    info: general('InformationOutline'),
    kingFriend: crowned(general('Account'), 0.92),
    kingsShadow: crowned(general('AccountGroup')),
    leader: general('Crown', '#F7B500'),
    link: general('LinkVariant'),
    locationDrop: general('MapMarker'),
    lock: general('Lock'),
    lockCircle: cutFrom(DISC, general('Lock'), 0.6),
    lonePlus: general('Plus'),
    loneX: general('Close'),
    minus: general('Minus'),
    paste: general('ContentPaste'),
    pencil: general('Pencil'),
    pin: general('Pin'),
    plus: general('PlusCircle'),
    plusOutline: general('PlusCircleOutline'),
    poll: general('Poll'),
    priceTag: general('Tag'),
    publishRules: general('ClipboardArrowUpOutline'),
    readRules: general('BookOpenPageVariantOutline'),
    redirect: general('OpenInNew'),
    reward: general('Gift'),
    rewardTilt10: placed(general('Gift'), { turn: 10 }),
    ribbon: general('Medal'),
    rightCarrot: chevron('Right'),
    rules: general('ClipboardListOutline'),
    send: general('Send'),
    settings: general('Cog'),
    share: general('ShareVariant'),
    shieldCheck: general('ShieldCheck'),
    sort: general('SwapVertical'),
    sortDown: general('SortAscending'),
    sortDownSolid: placed(general('MenuDown'), { scale: 1.5 }),
    sortUp: general('SortDescending'),
    sortUpSolid: placed(general('MenuUp'), { scale: 1.5 }),
    thinX: general('WindowClose'),
    time: general('ClockOutline'),
    trash: general('TrashCanOutline'),
    trophy: general('Trophy'),
    verified: general('CheckDecagram', BLUE),
    viewProfile: general('CardAccountDetailsOutline'),
    visibility: general('Eye'),
    x: placed({ d: PLUS, fill: GREY }, { turn: 45 }),
  },
  iconPayment: {
    amazonPay: cutFrom(CARD, amazon, 0.66),
    americanExpress: brand('Americanexpress'),
    applePay: brand('Applepay'),
    googlePay: brand('Googlepay'),
    mastercard: brand('Mastercard'),
    paypal: brand('Paypal'),
    stripe: brand('Stripe'),
    visa: brand('Visa'),
  },
  iconPeople: {
    addFriend: general('AccountPlus'),
    friendPending: general('AccountClock'),
    people: general('AccountMultiple'),
    profileSlashed: general('AccountOff'),
    profile: general('Account'),
    purchaseFriend: general('AccountCash'),
    removeFriend: general('AccountRemove'),
    removeFriends: general('AccountMultipleRemove'),
    userCheck: general('AccountCheck'),
    userMinus: general('AccountMinus'),
  },
  iconTabs: {
    calendar: general('CalendarMonth'),
    discover: general('Magnify'),
    home: general('HomeVariant'),
    lfg: general('AccountSearch'),
    lfgv2: general('ControllerClassic'),
  },
  iconVisibility: { world0: general('Web'), world1: general('Earth') },
  iconVolume: {
    audioHigh: general('VolumeHigh'),
    audioLow: general('VolumeLow'),
    audioMid: general('VolumeMedium'),
    audioMuted: general('VolumeVariantOff'),
    audioOff: general('VolumeOff'),
  },
}

const shown = ({ d, fill }: Picture) => {
  const fields = [`d: '${svgpath(d).round(2).toString()}'`]
  if (fill && fill !== '#000000') fields.push(`fill: '${fill}'`)
  return `{ ${fields.join(', ')} }`
}

/** Additional icons of the legacy components. */
const olderSet: Record<string, Picture> = {
  account: general('AccountCheck'),
  alertCircle: general('AlertCircleOutline'),
  alertTriangle: general('Alert'),
  arrowLeft: general('ArrowLeft'),
  arrowUpCircle: general('ArrowUpCircle'),
  bellCancel: general('BellCancel'),
  block: general('Cancel'),
  book: general('BookOpenPageVariant'),
  camera: cutFrom(DISC, general('Camera')),
  cancel: general('CloseCircleOutline'),
  check: general('CheckCircle'),
  clip: general('FilmstripBox', '#9146FF'),
  close: general('CloseCircle'),
  coaching: general('School'),
  connect: general('TransitConnectionHorizontal', BLUE),
  crosspost: general('Repeat'),
  dot: general('Circle'),
  flag: general('Flag'),
  globalOff: general('EarthOff'),
  gold: general('Gold', '#F7B500'),
  grabber: general('DragHorizontalVariant'),
  group: general('AccountGroup'),
  headphonesOff: general('HeadphonesOff'),
  leaveCall: general('PhoneHangup', '#F23451'),
  newMessage: general('MessagePlusOutline'),
  pencil: cutFrom(DISC, general('Pencil')),
  remove: general('MinusCircleOutline'),
  stopwatch: general('Timer'),
  store: general('Store'),
  talking: general('AccountVoice'),
}

const source = (name: string, pictures: Record<string, Picture>) =>
  `export const ${name} = {\n${Object.entries(pictures)
    .map(([key, picture]) => `  ${key}: ${shown(picture)},`)
    .join('\n')}\n} satisfies IconSet\n`

const write = (target: string, types: string, groups: Record<string, Record<string, Picture>>) => {
  const body = Object.entries(groups).map(([name, pictures]) => source(name, pictures))
  writeFileSync(
    target,
    `// Written by scripts/icons.mts\nimport type { IconSet } from '${types}'\n\n${body.join('\n')}`,
  )
  execFileSync('npx', ['biome', 'check', '--write', target], { stdio: 'inherit' })
}

write('app/design-system/components/atoms/icon/icon-sets.ts', './icon.types', sets)
write('app/components/legacy/icon/pictures.ts', 'app/design-system/components/atoms/icon', { pictures: olderSet })
