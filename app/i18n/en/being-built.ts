export const beingBuilt = {
  title: 'Hard hats on!',
  page: 'We are still building this page. It will be worth the wait.',
  peopleTitle: 'Your people',
  people: 'Your friends, groups and communities will gather here. We are still building their place.',
}
