import { until } from 'app/utils/testing/until'
import { wait } from 'app/utils/wait'
import { Profiler, useEffect, useState } from 'react'
import { createRoot } from 'react-dom/client'
import { Freeze } from 'react-freeze'

/** `react-native-screens` freezes covered pages with this package, which `patches` fixes. */
test('React stops rendering while several pages are covered', async () => {
  const Pages = () => {
    const [drawings, setDrawings] = useState(1)
    useEffect(() => {
      if (drawings < 3) setDrawings(drawings + 1) // before React is done with the pages
    }, [drawings])
    return ['home', 'friends', 'settings'].map((page) => (
      <Freeze freeze key={page}>
        {page}
      </Freeze>
    ))
  }
  const onRender = jest.fn()
  const root = createRoot(document.createElement('div'))
  root.render(
    <Profiler id="pages" onRender={onRender}>
      <Pages />
    </Profiler>,
  )
  await until(async () => {
    onRender.mockClear()
    await wait(400) // React may delay its work on covered pages by 300 ms
    return !onRender.mock.calls.length
  })
  root.unmount()
})
