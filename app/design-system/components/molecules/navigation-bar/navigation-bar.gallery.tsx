import { Sample } from 'gallery/sample'
import { NavigationBar } from './navigation-bar'

const nothing = () => {}

export default () => (
  <>
    <Sample name="Back and a title; a title too long; unequal sides">
      <NavigationBar leftPreset="back_button" titleText="Settings" />
      <NavigationBar
        leftPreset="back_button"
        titleText="ben, cara, milo, rowan, osk, sana, wren, mossy, juniper, coldbrew, bluebottle, dandelion, dr_pixel and LunaPark"
      />
      <NavigationBar
        leftPreset="back_button"
        titleText="New post"
        rightTx="common.next"
        onRightPress={nothing}
        rightAccessibilityLabel="Next"
      />
    </Sample>
    <Sample name="Home; profile; icons">
      <NavigationBar leftPreset="social_side_bar" titleText="Home" rightPreset="notifications" />
      <NavigationBar leftPreset="user_avatar" titleText="Lena" rightPreset="notifications" backgroundColor="white" />
      <NavigationBar
        leftIcon="loneX"
        onLeftPress={nothing}
        leftAccessibilityLabel="Close"
        titleText="Filters"
        rightIcon="filter"
        onRightPress={nothing}
        rightAccessibilityLabel="Filter"
        rightDisabled
      />
    </Sample>
    <Sample name="Asks before going back">
      <NavigationBar leftPreset="back_button" promptBeforeGoingBack titleText="Edit profile" />
    </Sample>
  </>
)
