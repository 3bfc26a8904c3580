import { SUPPORT_EMAIL } from 'app/config/build-config'

export const errors = {
  invalidEmail: 'Invalid email address.',
  LOGIN_CODE_NOT_FOUND: 'QR Code expired.',
  LOGIN_CODE_ALREADY_SCANNED: 'QR Code already scanned.',
  LOGIN_CODE_ACCOUNT_CLAIMED:
    'Another Tolva user is logged in with this account. If you feel like your account may be compromised, please contact support immediately.',
  LOGIN_CODE_DIFFERENT_ACCOUNT: 'Game account already connected to Tolva ID.',
  INVALID_PHONE_NUMBER: 'Please enter a valid phone number.',
  INVALID_PHONE_CODE: 'Incorrect Code. Please try again.',
  INVALID_CODE: 'Incorrect Code. Please try again.',
  USERNAME_INNAPPROPRIATE: 'Username innappropriate. Please try again.',
  USERNAME_TAKEN: 'Sorry that username is taken. Please try again.',
  USERNAME_LENGTH_ERROR: 'Username must contain between 3 to 16 characters. Please try again.',
  USERNAME_INVALID_CHARACTERS: 'Username can only include letters, numbers, hyphens(-), and underscores(_)',
  TEAM_NAME_RESERVED: 'Team name is already taken or invalid. Please try again.',
  USERNAME_RESERVED: `This username is currently reserved, if you’d like to claim this username please contact us at ${SUPPORT_EMAIL}`,
  noOne: 'Not a single {{point}} was found',
  TooManyRequests: 'Too many requests sent. Try again momentarily.',
  BadRequest: 'Bad request. Please try again.',
  NotAuthorized: 'Not authorized. Please try again.',
  COUNTRY_NOT_SUPPORTED: `Country not supported. If you’d like to have this changed please contact us at ${SUPPORT_EMAIL}`,
  EVENT_JOIN_CLOSED: 'Joining event has been closed.',
  LOGIN_CODE_NO_LINKED_ACCOUNTS_2K:
    'Please connect your 2K account in-game (Profile Menu > Settings > 2K Account) and try again.',
  default: 'Something went wrong. Please try again.',
  maxFileSizeTitle: 'Your file is overpowered',
  maxFileSizeMessage: 'Max file size is 200.00 MB.',
}
