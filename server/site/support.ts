import { Hono } from 'hono'
import { html } from 'hono/html'
import { entryOf } from '../entry-of'
import { type AppEnv, found } from '../routes/create-router'
import { page } from './page'

type Paragraph = string | ReturnType<typeof html>

/** Title and text by the last part of the URL. */
const articles: Record<string, [title: string, ...text: Paragraph[]] | undefined> = {
  'adding-games': [
    'Adding games',
    'Open Settings, then Games, and choose what you play. Games that report match results ask you to connect your account with them.',
  ],
  invitations: [
    'Invitations',
    'Some usernames are kept for people we know. If yours is one of them, prove that it is you by the account or the email address that we invited.',
  ],
  'community-email': [
    'Communities that ask for an email address',
    'Some communities are for members of a school or a company. Enter your address there, and we will send you a code.',
  ],
  'safety-and-security': [
    'Safety and security',
    'You decide who sees your profile: open it, then Privacy & Visibility. Report whatever should not be in Tolva from the menu beside it.',
  ],
  'community-guidelines': [
    'Community guidelines',
    'Be the teammate you would like to have. Who harasses, cheats or deceives others is warned, muted or banned.',
  ],
  // Google Play asks for this page.
  'delete-account': [
    'Deleting your Tolva account',
    'In Tolva, open Settings, then “Manage Account”, and choose “Delete Account”. You can do so in the browser, too, without the app:',
    html`<a href="/open?linkType=manageAccount">Manage Account</a>`,
    'Your profile, friends, posts, clips and comments are deleted at once. What you wrote in chats with others, and your results in events, stay there without your name.',
  ],
  'pga-tour-2k23': [
    'Connecting PGA TOUR 2K23',
    'Link your console or Steam account to your 2K account first. Then connect the game from the settings.',
  ],
}

/** The public web site's support pages. */
export const support = new Hono<AppEnv>()
  .get('/support', (c) => {
    const links = Object.entries(articles).map(
      ([name, article]) => html`<li><a href="/support/${name}">${article?.[0]}</a></li>`,
    )
    return c.html(page('How can we help?', html`<ul>${links}</ul>`))
  })
  .get('/support/:name', (c) => {
    const [title, ...text] = found(entryOf(articles, c.req.param('name')))
    const paragraphs = [...text, html`<a href="/support">All articles</a>`]
    return c.html(
      page(
        title,
        paragraphs.map((one) => html`<p>${one}</p>`),
      ),
    )
  })
