/** @jest-environment node */
import { listen } from '../testing/listen'
import { setMuted } from './mutes'
import { notify } from './notifications'
import { type Person, people } from './people'
import { sessions } from './sessions'
import { World } from './world'

test('open apps aren’t notified of comments on a muted post', () => {
  const world = new World('http://localhost', 'bare')
  const ana = people(world).get('user-ana') as Person
  sessions(world).set('phone', ana)
  const heard = listen(world, 'phone')
  const comment = () =>
    notify(world, ana.id, 'user-ben', {
      notification_type: 'comment_created',
      title: 'ben commented on your post',
      data: { object_type: 'user-media', object_id: 'post', from_user_id: 'user-ben' },
    })
  comment()
  setMuted(world, ana, 'user-media', 'post', true)
  comment()
  expect(heard).toHaveLength(1)
})
