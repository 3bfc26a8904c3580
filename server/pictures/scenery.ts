import { type Dice, dice } from './dice'

interface Light {
  sky: [top: string, middle: string, horizon: string]
  /** Colours of the sun or moon, and of the land. */
  glow: string
  far: string
  near: string
  hasStars?: boolean
}

const lights: Record<string, Light> = {
  dusk: { sky: ['#1b1c4b', '#7a3b8f', '#ff8f6b'], glow: '#ffe0a3', far: '#8d4a86', near: '#1a1238', hasStars: true },
  day: { sky: ['#2f7fd6', '#7cc4f2', '#e8f6ff'], glow: '#fffbe6', far: '#8fb9d9', near: '#1f4d4a' },
  night: { sky: ['#07122b', '#143a66', '#2fa6a0'], glow: '#d9fff2', far: '#1f5f78', near: '#050d1f', hasStars: true },
  sunset: { sky: ['#e2683c', '#ffb25e', '#fff0c2'], glow: '#ffffff', far: '#e59a62', near: '#5a1f2e' },
  neon: { sky: ['#2a0f4a', '#8b2a8f', '#ff5fa2'], glow: '#ffd1f0', far: '#7a2f93', near: '#12062b', hasStars: true },
  morning: { sky: ['#4a6fa5', '#b8c9dd', '#fde9d9'], glow: '#ffffff', far: '#a3b4c9', near: '#26364d' },
  forest: { sky: ['#0c2b2a', '#2c7a5b', '#d7f29a'], glow: '#fbffd9', far: '#3f8a68', near: '#06201d' },
  ember: { sky: ['#101223', '#3c2a5e', '#c2464f'], glow: '#ffb59e', far: '#5c2f55', near: '#0a0a18', hasStars: true },
}

const mix = (one: string, other: string, share: number) => {
  const channel = (color: string, at: number) => Number.parseInt(color.slice(at, at + 2), 16)
  const mixed = [1, 3, 5].map((at) => Math.round(channel(one, at) * (1 - share) + channel(other, at) * share))
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`
}

interface Place {
  width: number
  height: number
  light: Light
  roll: Dice
}

const times = <T>(count: number, draw: (index: number) => T) =>
  Array.from({ length: Math.round(count) }, (_, at) => draw(at))

/** A ridge line from left to right: of rock if it is rough, otherwise of dunes. */
function outline({ width, roll }: Place, rise: number, isRough: boolean) {
  const steps = isRough ? 48 : 24
  const waves = times(4, (at) => ({
    turns: roll.between(0.6, 1.4) * 2 ** at,
    shift: roll.between(0, 6.3),
    size: 0.5 ** at,
  }))
  return times(steps + 1, (step) => {
    const x = (step / steps) * width
    const sum = waves.reduce((total, { turns, shift, size }) => {
      const wave = Math.sin((step / steps) * turns * 6.3 + shift)
      return total + size * (isRough ? 1 - 2 * Math.abs(wave) : wave)
    }, 0)
    return [x, sum * rise + (isRough ? roll.between(-0.06, 0.06) * rise : 0)] as const
  })
}

const fill = (points: (readonly [number, number])[], base: number, { width, height }: Place, color: string) =>
  `<path fill="${color}" d="M0 ${height}${points.map(([x, y]) => `L${x.toFixed(1)} ${(base - y).toFixed(1)}`).join('')}L${width} ${height}z"/>`

const ridges = (place: Place, isRough: boolean) => {
  const { height, light, roll } = place
  const layers = roll.pick([3, 4, 5])
  return times(layers, (layer) => {
    const nearness = layer / (layers - 1)
    const base = height * (0.58 + 0.34 * nearness)
    const color = mix(light.far, light.near, nearness ** 0.8)
    return fill(outline(place, height * (0.11 - 0.04 * nearness), isRough), base, place, color)
  }).join('')
}

const pines = ({ width, height, light, roll }: Place) =>
  times(26, (at) => {
    const x = ((at + roll.between(-0.4, 0.4)) / 25) * width
    const tall = height * roll.between(0.12, 0.3)
    const wide = tall * 0.22
    const foot = height * 1.02
    const boughs = times(4, (bough) => {
      const top = foot - tall + (bough * tall) / 5
      const reach = wide * (0.4 + bough * 0.2)
      return `M${x} ${top}L${x + reach} ${top + tall * 0.36}L${x - reach} ${top + tall * 0.36}z`
    })
    return `<path fill="${mix(light.near, '#000000', 0.25)}" d="${boughs.join('')}"/>`
  }).join('')

const city = ({ width, height, light, roll }: Place) =>
  times(2, (row) => {
    const color = mix(light.far, light.near, row ? 1 : 0.6)
    let x = -10
    let houses = ''
    while (x < width) {
      const wide = width * roll.between(0.04, 0.09)
      const top = height * roll.between(0.42, 0.78) + row * height * 0.1
      houses += `<path fill="${color}" d="M${x} ${top}h${wide}V${height}H${x}z"/>`
      if (roll.between(0, 1) > 0.7)
        houses += `<path fill="${color}" d="M${x + wide / 2} ${top - height * 0.08}h3v${height * 0.1}h-3z"/>`
      const gap = wide / 5
      for (let y = top + gap; y < height; y += gap * 1.6)
        for (let column = 0; column < 4; column++)
          if (roll.between(0, 1) > 0.6)
            houses += `<path fill="${light.glow}" opacity="${row ? 0.8 : 0.35}" d="M${x + gap * (column + 0.6)} ${y}h${gap * 0.5}v${gap * 0.7}h-${gap * 0.5}z"/>`
      x += wide + width * 0.004
    }
    return houses
  }).join('')

const castle = (place: Place) => {
  const { width, height, light, roll } = place
  const color = mix(light.near, light.far, 0.15)
  const middle = width * roll.between(0.3, 0.7)
  const unit = height * 0.05
  const towers = [2, 4, 6.5, 3.4, 2.4].map((tall, at) => {
    const x = middle + (at - 2) * unit * 1.9
    const top = height * 0.66 - unit * tall
    return `M${x - unit * 0.6} ${height}V${top}h${unit * 1.2}V${height}zM${x - unit * 0.85} ${top}L${x} ${top - unit * 2.2}L${x + unit * 0.85} ${top}z`
  })
  const windows = times(
    5,
    (at) =>
      `<circle cx="${middle + (at - 2) * unit * 1.9}" cy="${height * 0.66 - unit * (at % 2)}" r="${unit * 0.16}" fill="${light.glow}"/>`,
  )
  const hill = outline(place, height * 0.03, false)
  return `<path fill="${color}" d="${towers.join('')}"/>${windows.join('')}${fill(hill, height * 0.76, place, color)}`
}

const sea = ({ width, height, light, roll }: Place, sunX: number) => {
  const top = height * 0.64
  const glints = times(46, (at) => {
    const depth = (at / 46) ** 1.5
    const long = width * (0.02 + 0.1 * depth) * roll.between(0.4, 1)
    const x = sunX + roll.between(-1, 1) * width * (0.03 + 0.12 * depth) - long / 2
    return `<rect x="${x}" y="${top + depth * (height - top)}" width="${long}" height="${1.5 + depth * 5}" rx="3" fill="${light.glow}" opacity="${0.75 - depth * 0.45}"/>`
  })
  return `<path fill="url(#sea)" d="M0 ${top}H${width}V${height}H0z"/>${glints.join('')}`
}

const grid = ({ width, height, light }: Place) => {
  const top = height * 0.66
  const across = times(12, (at) => `M0 ${top + (at / 11) ** 2.2 * (height - top)}H${width}`)
  const along = times(
    25,
    (at) => `M${width / 2 + (at - 12) * width * 0.035} ${top}L${width / 2 + (at - 12) * width * 0.22} ${height}`,
  )
  return `<path fill="${light.near}" d="M0 ${top}H${width}V${height}H0z"/><path stroke="${light.sky[2]}" stroke-width="2" opacity=".8" fill="none" d="${[...across, ...along].join('')}"/>`
}

const stars = ({ width, height, roll }: Place) =>
  times(
    90,
    () =>
      `<circle cx="${roll.between(0, width)}" cy="${roll.between(0, height * 0.55)}" r="${roll.between(0.4, 1.9)}" fill="#fff" opacity="${roll.between(0.3, 0.95)}"/>`,
  ).join('')

const clouds = ({ width, height, roll }: Place) =>
  times(roll.between(2, 5), () => {
    const [x, y, size] = [
      roll.between(0, width),
      roll.between(height * 0.08, height * 0.42),
      roll.between(0.5, 1.3) * height * 0.05,
    ]
    const puffs = times(
      6,
      (at) =>
        `<ellipse cx="${x + (at - 2.5) * size * 1.1}" cy="${y - Math.sin(at * 0.63) * size * 0.6}" rx="${size * 1.2}" ry="${size * 0.62}"/>`,
    )
    return `<g fill="#fff" opacity="${roll.between(0.16, 0.42)}">${puffs.join('')}</g>`
  }).join('')

/** A generated game landscape, always the same for a seed, which may begin with what to show: "sunset_sea_our-boat". */
export function scenery(seed: string, width: number, height: number) {
  const roll = dice(seed)
  const wishes = seed.split('_')
  const choose = <T>(all: Record<string, T>) => {
    const any = roll.pick(Object.values(all))
    return all[wishes.find((wish) => Object.hasOwn(all, wish)) ?? ''] ?? any
  }
  const light = choose(lights)
  const place: Place = { width, height, light, roll }
  const sun = {
    x: width * roll.between(0.2, 0.8),
    y: height * roll.between(0.24, 0.5),
    r: height * roll.between(0.06, 0.13),
  }
  const hasRing = Boolean(light.hasStars) && roll.between(0, 1) > 0.5
  const land = choose({
    mountains: () => ridges(place, true),
    pines: () => ridges(place, true) + pines(place),
    dunes: () => ridges(place, false),
    castle: () => ridges(place, true) + castle(place),
    city: () => city(place),
    sea: () => sea(place, sun.x),
    grid: () => grid(place),
  })
  const [top, middle, horizon] = light.sky
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">
<defs>
<linearGradient id="sky" x2="0" y2="1"><stop stop-color="${top}"/><stop offset=".42" stop-color="${middle}"/><stop offset=".72" stop-color="${horizon}"/></linearGradient>
<linearGradient id="sea" x2="0" y2="1"><stop stop-color="${mix(middle, light.near, 0.25)}"/><stop offset="1" stop-color="${light.near}"/></linearGradient>
<radialGradient id="halo"><stop stop-color="${light.glow}" stop-opacity=".75"/><stop offset="1" stop-color="${light.glow}" stop-opacity="0"/></radialGradient>
</defs>
<path fill="url(#sky)" d="M0 0h${width}v${height}H0z"/>
${light.hasStars ? stars(place) : clouds(place)}
<circle cx="${sun.x}" cy="${sun.y}" r="${sun.r * 4}" fill="url(#halo)"/>
<circle cx="${sun.x}" cy="${sun.y}" r="${sun.r}" fill="${light.glow}"/>
${hasRing ? `<ellipse cx="${sun.x}" cy="${sun.y}" rx="${sun.r * 1.9}" ry="${sun.r * 0.4}" fill="none" stroke="${horizon}" stroke-width="${sun.r * 0.12}" transform="rotate(-18 ${sun.x} ${sun.y})"/>` : ''}
${land()}
</svg>`
}
