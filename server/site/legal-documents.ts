import { Hono } from 'hono'
import { entryOf } from '../entry-of'
import { type AppEnv, found } from '../routes/create-router'
import { makePdf, type Paragraph } from './pdf'

type Section = [heading: string, text: string]

const documents: Record<string, { title: string; sections: Section[] } | undefined> = {
  'terms-of-service.pdf': {
    title: 'Terms of Service',
    sections: [
      [
        'What Tolva is',
        'Tolva is a place to find people to play online games with, to talk while you play, and to share what came of it. By joining you agree to these terms.',
      ],
      [
        'Your account',
        'You must be at least 13 years old. Your account is yours alone: keep your phone number up to date and do not let others sign in with it. You are responsible for what is done with your account.',
      ],
      [
        'How we treat each other',
        'Do not harass, threaten or deceive anybody. Do not share what is hateful, sexual, illegal or not yours. Cheating in events, and advertising without our consent, are not allowed.',
      ],
      [
        'What you share',
        'What you post stays yours. You allow us to store it and to show it to the people you share it with, for as long as it is in Tolva. You can delete it at any time.',
      ],
      [
        'Communities and events',
        'Communities have leaders and rules of their own. Leaders may warn, mute or ban members. Rewards of an event are handed out as its page says.',
      ],
      [
        'When things go wrong',
        'We may suspend or close accounts that break these terms. We do our best to keep Tolva running, but cannot promise that it always will.',
      ],
      ['Changes', 'When these terms change, Tolva asks you to read and accept the new ones before you go on.'],
    ],
  },
  'privacy-policy.pdf': {
    title: 'Privacy Policy',
    sections: [
      [
        'What we know about you',
        'Your phone number, your username, and what you add to your profile. The games and accounts that you connect, with the match results they report. The messages, posts and clips that you share.',
      ],
      [
        'What your device tells us',
        'Its model, system and language, and where a fault happened. When you look for friends among your contacts, their names and phone numbers are sent to our server, which forgets them within a day.',
      ],
      [
        'What we use it for',
        'To sign you in, to match you with others, to bring you messages, to keep Tolva safe, and to find and mend faults. We do not sell it.',
      ],
      [
        'Who sees it',
        'Other people see your profile, your status and what you share with them. In the settings you can make your profile private and hide your game statistics. Voice is not recorded.',
      ],
      [
        'How long we keep it',
        'For as long as you have an account. When you delete your account, we delete what belongs to it within 30 days.',
      ],
      [
        'Your rights',
        'You may see, correct, take along and delete your data. Write to support, and a person will answer.',
      ],
    ],
  },
}

/** The public web site's legal documents. */
export const legalDocuments = new Hono<AppEnv>().get('/legal/:file', (c) => {
  const { title, sections } = found(entryOf(documents, c.req.param('file')))
  const paragraphs = sections.flatMap(([heading, text]): Paragraph[] => [
    { style: 'heading', text: heading },
    { style: 'text', text },
  ])
  return c.body(makePdf([{ style: 'title', text: title }, ...paragraphs]), 200, { 'content-type': 'application/pdf' })
})
