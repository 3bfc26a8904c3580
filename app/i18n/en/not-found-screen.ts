export const notFoundScreen = {
  title: 'Oops!',
  subtitle: 'Nothing to show here.\nGo back or discover something new!',
}
