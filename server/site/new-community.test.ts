/** @jest-environment node */
import { type RunningServer, startServer } from '../app'

const lines: string[] = []
let server: RunningServer
beforeAll(async () => {
  server = await startServer({ log: (line) => lines.push(line) })
})
afterAll(() => server.stop())

const send = async (email: string) => {
  const body = new URLSearchParams({ name: 'Night "Owls"', about: 'Golf & <i>cards</i>', email })
  return (await fetch(`${server.url}/new-community`, { method: 'POST', body })).text()
}

test('a request for a new community is logged; an invalid email address keeps the form’s input', async () => {
  const again = await send('ana@tolva')
  for (const typed of ['Night &quot;Owls&quot;', 'Golf &amp; &lt;i&gt;cards&lt;/i&gt;', 'ana@tolva'])
    expect(again).toContain(typed)
  expect(lines).toEqual([])

  expect(await send('ana@tolva.example')).toContain('Thank you')
  expect(lines).toEqual(['ana@tolva.example would like to start “Night "Owls"”: Golf & <i>cards</i>'])
})
