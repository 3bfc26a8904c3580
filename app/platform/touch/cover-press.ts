/** Only browsers open things at once, right under the finger. */
export const coverPress = () => {}
