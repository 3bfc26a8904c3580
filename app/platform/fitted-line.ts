import { SMALLEST, type UseFittedLine } from './fitted-line.types'

const fitted = { adjustsFontSizeToFit: true, minimumFontScale: SMALLEST }

export const useFittedLine: UseFittedLine = () => fitted
