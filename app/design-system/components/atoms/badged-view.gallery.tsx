import { Sample } from 'gallery/sample'
import { BadgedView } from './badged-view'
import { Icon } from './icon'

export default () => (
  <Sample name="0, 7, 100; 0 shown; at most 9; other colours" row style={{ gap: 24, padding: 8 }}>
    <BadgedView count={0}>
      <Icon icon="alert" />
    </BadgedView>
    <BadgedView count={7}>
      <Icon icon="alert" />
    </BadgedView>
    <BadgedView count={100}>
      <Icon icon="alert" />
    </BadgedView>
    <BadgedView displayZero>
      <Icon icon="alert" />
    </BadgedView>
    <BadgedView count={12} maxCount={9}>
      <Icon icon="alert" />
    </BadgedView>
    <BadgedView count={3} backgroundColor="tolvaBlue" offset={{ bottom: 0, right: 0 }}>
      <Icon icon="alert" />
    </BadgedView>
  </Sample>
)
