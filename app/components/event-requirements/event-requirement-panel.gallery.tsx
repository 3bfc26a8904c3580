import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { Button } from 'app/design-system/components/atoms/button'
import { Sample } from 'gallery/sample'
import { EventRequirementPanel } from './event-requirement-panel'
import { PanelFooter } from './panel-footer'

const LONG = 'A name that is much longer than a phone is wide, and then some more of it'

export default () => (
  <>
    <Sample name="Open, pending, met, out of reach">
      {['unfulfilled', 'pending', 'fulfilled', 'unfulfillable'].map((status) => (
        <EventRequirementPanel
          key={status}
          status={status}
          titleText="Connect VALORANT"
          subTitleText="So that your matches count"
          act={() => {}}
        />
      ))}
    </Sample>
    <Sample name="With somebody it is about; long names">
      <EventRequirementPanel
        status="unfulfilled"
        titleText={LONG}
        hasChevron={false}
        footerComponent={
          <PanelFooter avatar={<UserAvatar size={32} username="nightowl" />} name={LONG}>
            <Button tx="common.follow" preset="cta_small" />
          </PanelFooter>
        }
      />
    </Sample>
  </>
)
