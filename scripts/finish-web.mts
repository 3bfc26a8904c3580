import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, gzip } from 'node:zlib'
import { minify } from 'terser'
import { addContentPolicy } from './content-policy'
import { splitCode } from './split-code'

const BUILD = 'dist-web'
const list = () => readdirSync(BUILD, { recursive: true, encoding: 'utf8' })

/** Preloads the Latin fonts, which the code would request only later. */
const preloads = list()
  .filter((name) => /-latin-wght-normal.*woff2$/.test(name))
  .map((name) => `<link rel="preload" as="font" type="font/woff2" crossorigin href="/${name}">`)

const page = join(BUILD, 'index.html')
const html = splitCode(BUILD, readFileSync(page, 'utf8'))
/** Moved to the head: browsers then fetch them while parsing the page, and run them afterwards. */
const scripts = html.match(/<script src.*?<\/script>/g) ?? []
const body = scripts.reduce((rest, script) => rest.replace(script, ''), html)
writeFileSync(page, addContentPolicy(body.replace('</head>', `${[...preloads, ...scripts].join('')}</head>`)))

/** The bundler shortens the variable names of each module separately. Consistent names compress better. */
for (const name of list().filter((name) => name.endsWith('.js'))) {
  const path = join(BUILD, name)
  const { code } = await minify(readFileSync(path, 'utf8'), { compress: false, mangle: true })
  if (code) writeFileSync(path, code)
}

/** Adds compressed copies of all text files, for servers to send. */
const ways = { br: promisify(brotliCompress), gz: (content: Buffer) => promisify(gzip)(content, { level: 9 }) }
await Promise.all(
  list()
    .filter((name) => /\.(js|css|html|json|svg)$/.test(name))
    .flatMap((name) => {
      const path = join(BUILD, name)
      const content = readFileSync(path)
      return Object.entries(ways).map(async ([ending, compress]) =>
        writeFile(`${path}.${ending}`, await compress(content)),
      )
    }),
)
