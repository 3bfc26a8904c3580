export const secondExampleScreen = {
  howTo: 'HOW TO',
}
