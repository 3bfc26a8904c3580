import { type Context, Hono } from 'hono'
import { html } from 'hono/html'
import { entryOf } from '../entry-of'
import { isLocal } from '../origin'
import { type AppEnv, found } from '../routes/create-router'
import { providers } from '../world/external-accounts'
import { answerInGame, loginCodes, showLoginCode } from '../world/game-login-codes'

const page = (title: string, content: unknown) => html`<!doctype html>
<html lang="en">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width" />
  <title>${title}</title>
  <style>
    body { max-width: 22em; margin: auto; padding: 3em 1.5em; font: 17px/1.5 system-ui, sans-serif; color: #eee;
      background: #17191f; }
    h1 { font-size: 1.5em; }
    a, button { display: block; box-sizing: border-box; width: 100%; margin: 0.8em 0; padding: 0.8em 1em; border: 0;
      border-radius: 0.5em; font: inherit; text-align: center; text-decoration: none; color: #fff; background: #c13584; }
    .other { background: #333845; }
    code { overflow-wrap: anywhere; }
  </style>
  <h1>${title}</h1>
  ${content}
</html>`

/** The URL back to the app: the page that asked, or the phone app's scheme. Android's URL for games includes a host. */
function getReturn({ req }: Context, path: string, isOfGame = true) {
  const asked = req.query('return_to')
  if (asked && URL.canParse(asked) && isLocal(new URL(asked).origin)) return asked
  return `com.tolva://${isOfGame && /android/i.test(req.header('user-agent') ?? '') ? 'tolva/' : ''}${path}`
}

const encode = (account: string) => Buffer.from(account).toString('base64url')

/** Mothwing's account is somebody else's already, see the world's game accounts. */
const accounts = { riot: ['Larkspur#EUW', 'Mothwing#NA1'], steam: ['Larkspur', 'Mothwing'] }

/** Links back with the `state` that the app sent, by which it recognises its own sign-on. */
function choice(
  { req }: Context,
  title: string,
  names: string[],
  back: string,
  getResult: (account: string) => Record<string, string>,
) {
  const state = req.query('state') ?? ''
  const links = names.map((account) => {
    const result = new URLSearchParams({ ...getResult(account), state })
    return html`<a href="${back}?${result}">Continue as ${account}</a>`
  })
  return page(
    title,
    html`<p>Tolva wants to know your name and your matches.</p>
      ${links}
      <a class="other" href="${back}?error=access_denied">Cancel</a>`,
  )
}

/** Stand in for the pages where users sign in to their game, Twitch and Discord accounts. */
export const signOnPages = new Hono<AppEnv>()
  .get('/connect/:provider', (c) => {
    const { label, accounts } = found(entryOf(providers, c.req.param('provider')))
    const back = getReturn(c, 'oauth', false)
    return c.html(choice(c, `Sign in with ${label}`, accounts, back, (account) => ({ code: encode(account) })))
  })
  .get('/riot/authorize', (c) =>
    c.html(
      choice(c, 'Sign in with Riot', accounts.riot, getReturn(c, 'oauth'), (account) => ({
        access_token: encode(account),
        refresh_token: 'refresh',
        expires_in: '3600',
      })),
    ),
  )
  .get('/openid/steam', (c) =>
    c.html(
      choice(c, 'Sign in through Steam', accounts.steam, getReturn(c, 'callback'), (account) => ({
        steam_id: encode(account),
        linkType: 'gameAuth',
        claim_code: encode(account),
      })),
    ),
  )

  /** The golf game: its publisher's portal, and what its player sees and answers in the game. */
  .get('/golf', (c) => {
    const from = c.req.header('referer')?.match(/^https?:\/\/[^/]+/)?.[0] ?? ''
    return c.redirect(`/golf/${showLoginCode(c.var.world)}${isLocal(from) ? `?app=${from}` : ''}`)
  })
  .get('/golf/:code', (c) => {
    const { account, state } = found(loginCodes(c.var.world).get(c.req.param('code')))
    const app = c.req.query('app') ?? ''
    const link = `${isLocal(app) ? `${app}/` : 'com.tolva://open'}?linkType=connectCode&code=${c.req.param('code')}`
    const answers = html`<form method="post">
      <button name="answer" value="confirm">Confirm in the game</button>
      <button name="answer" value="deny" class="other">Deny</button>
    </form>`
    return c.html(
      page(
        account.gameName ?? '',
        html`<p>${account.gamer_tag}, connect with Tolva: open this link on your phone, or paste it in the app's settings.</p>
          <a href="${link}">Open Tolva</a>
          <p><code>${link}</code></p>
          <p>Your code is ${state}.</p>
          ${answers}`,
      ),
    )
  })
  .post('/golf/:code', async (c) => {
    const { answer } = await c.req.parseBody()
    answerInGame(c.var.world, found(loginCodes(c.var.world).get(c.req.param('code'))), answer === 'confirm')
    return c.redirect(c.req.url, 303)
  })
