/** The longest texts, in UTF-16 units: the app's fields end there, and the server refuses more. */
export const LONGEST = {
  username: 16,
  /** Each of a person's own names. */
  name: 50,
  bio: 110,
  communityName: 30,
  communityBio: 1300,
  ruleTitle: 33,
  ruleDescription: 1300,
  /** What a featured member is known for. */
  spotlightTitle: 100,
  /** A streamer's, on Twitch. */
  channelName: 25,
  lobbyName: 120,
  teamName: 60,
  groupName: 30,
  post: 1000,
  /** Where mentions can't be made. */
  plainComment: 300,
  /** Messages, comments, and whatever has no limit of its own. */
  text: 5000,
}

/** People whom one text mentions: each of them hears of it. */
export const MOST_MENTIONS = 10

/** Phone numbers that are looked up at once. */
export const MOST_CONTACTS = 3000

/** By one person, for one thing. */
export const MOST_APPLAUSE = 500
