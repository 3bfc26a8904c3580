export const aboutTolvaScreen = {
  title: 'About Tolva',
  about: 'About',
  text: 'Tolva is made for people who play online games together. This is an early version.',
}
