/** Colours that the drawings share. */
export const ink = {
  blue: '#3C68AE',
  deepBlue: '#2B4E8A',
  lightBlue: '#5798FF',
  paleBlue: '#DCE8FB',
  night: '#1B2A4E',
  cream: '#FFF6E6',
  sand: '#F0DDBB',
  orange: '#FFA12F',
  yellow: '#FFC94A',
  pink: '#FF9C9C',
  red: '#E4505B',
  violet: '#8E6BE8',
  green: '#3DBE7B',
  white: '#FFFFFF',
}
