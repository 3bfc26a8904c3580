import { html } from 'hono/html'

/** A page of the public web site. */
export const page = (title: string, content: unknown) => html`<!doctype html>
<html lang="en">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width" />
  <title>${title}</title>
  <style>
    body { max-width: 36em; margin: auto; padding: 2em 1.5em; font: 17px/1.5 system-ui, sans-serif; }
    h1 { font-size: 1.6em; }
    a { color: #3c68ae; }
    li { margin: 0.7em 0; }
    label { display: block; margin: 1.2em 0; }
    input, textarea { display: block; box-sizing: border-box; width: 100%; margin-top: 0.3em; padding: 0.6em 0.8em;
      border: 1px solid #999; border-radius: 0.5em; font: inherit; }
    textarea { min-height: 6em; resize: vertical; }
    button { padding: 0.7em 1.6em; border: 0; border-radius: 2em; font: inherit; font-weight: 600; color: #fff;
      background: #3c68ae; }
    [role='alert'] { color: #b3261e; }
  </style>
  <h1>${title}</h1>
  ${content}
</html>`
