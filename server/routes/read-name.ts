const rude = /\b(arse|bastard|bollocks|crap|damn|idiots?|morons?|wankers?)\b/i

export const isRude = (name: string) => rude.test(name)

/** Removes superfluous white space. Empty for anything but text. */
export const readName = (given: unknown) => (typeof given === 'string' ? given.trim().replace(/\s+/g, ' ') : '')
