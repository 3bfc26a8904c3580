/** Maximum text lengths in UTF-16 units: the app's fields accept no more, and the server rejects longer texts. */
export const LONGEST = {
  username: 16,
  /** For first and last name, each. */
  name: 50,
  bio: 110,
  communityName: 30,
  communityBio: 1300,
  ruleTitle: 33,
  ruleDescription: 1300,
  /** What a featured member is known for. */
  spotlightTitle: 100,
  /** The name of a Twitch channel. */
  channelName: 25,
  lobbyName: 120,
  teamName: 60,
  groupName: 30,
  post: 1000,
  /** For comments where mentions are turned off. Only the app checks it. */
  plainComment: 300,
  /** Messages, comments, and whatever has no limit of its own. */
  text: 5000,
}

/** Users mentioned in one text: each of them is notified. */
export const MOST_MENTIONS = 10

/** Phone numbers per look-up. */
export const MOST_CONTACTS = 3000

/** From one user for one object. */
export const MOST_APPLAUSE = 500
