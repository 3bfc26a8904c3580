export const penaltyInfo = {
  learnMore:
    'Each community sets their own rules and are enforced by their chosen moderators and admins. Penalties are given for violation of these rules.',
  yourContentRemoved: 'Your content has been removed',
  toLearnMore: 'To learn more, see our community guidelines.',
}
