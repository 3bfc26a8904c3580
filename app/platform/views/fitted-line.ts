import { getSmallest, type UseFittedLine } from './fitted-line.types'

export const useFittedLine: UseFittedLine = () => ({ adjustsFontSizeToFit: true, minimumFontScale: getSmallest() })
