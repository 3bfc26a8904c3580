/** Not needed on phones: only browsers open things instantly, right under the finger. */
export const blockSecondPress = () => {}
