import { LONGEST } from 'app/api/records/limits'
import { isValidEmail } from 'app/utils/patterns'
import { Hono } from 'hono'
import { html } from 'hono/html'
import type { AppEnv } from '../routes/create-router'
import { readBody, text, textUpTo } from '../routes/read-body'
import { page } from './page'

const TITLE = 'Start a community'
const nothing = { name: '', about: '', email: '' }

const form = ({ name, about, email } = nothing, problem = '') =>
  page(
    TITLE,
    html`<p>Tell us who you are and what you play. We will set up a community with you as its owner.</p>
      <form method="post">
        <label>
          What should it be called?
          <input name="name" required maxlength="${LONGEST.communityName}" value="${name}" />
        </label>
        <label>
          What do you play, and who is it for?
          <textarea name="about" required maxlength="${LONGEST.post}">${about}</textarea>
        </label>
        <label>
          Your email address
          <input name="email" type="email" autocomplete="email" required value="${email}" />
        </label>
        ${problem && html`<p role="alert">${problem}</p>`}
        <button>Send</button>
      </form>`,
  )

/** The form that the app opens for starting a community. Submissions are printed in the terminal. */
export const newCommunity = new Hono<AppEnv>()
  .get('/new-community', (c) =>
    c.html(c.req.query('sent') ? page(TITLE, html`<p>Thank you! We will write to you within a few days.</p>`) : form()),
  )
  .post('/new-community', async (c) => {
    const typed = await readBody(c, { name: textUpTo(LONGEST.communityName), about: text, email: text })
    if (!isValidEmail(typed.email)) return c.html(form(typed, 'We can’t write to this address. Is it complete?'), 400)
    c.var.world.log(`${typed.email} would like to start “${typed.name}”: ${typed.about}`)
    return c.redirect('/new-community?sent=true', 303)
  })
