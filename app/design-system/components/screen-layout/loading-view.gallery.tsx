import { Sample } from 'gallery/sample'
import { useState } from 'react'
import { Button } from '../atoms/button'
import { Text } from '../atoms/text'
import { LoadingView } from './loading-view'

const Toggled = () => {
  const [loading, setLoading] = useState(false)
  const load = () => {
    setLoading(true)
    setTimeout(() => setLoading(false), 1500)
  }
  return (
    <LoadingView loading={loading} centerAll flex={1}>
      <Button text="Load again" preset="round_small" onPress={load} />
    </LoadingView>
  )
}

export default () => (
  <>
    <Sample name="Loading; on a surface of its own" height={260}>
      <LoadingView loading flex={1} />
      <LoadingView
        loading
        flex={1}
        color="white"
        size={40}
        loadingOverlayContainerStyle={{ backgroundColor: '#3C68AE' }}
      />
    </Sample>
    <Sample name="Failed; with words of its own" height={200}>
      <LoadingView error flex={1}>
        <Text text="Covered" />
      </LoadingView>
      <LoadingView error errorTx="eventTeamCreation.errorLoadingTeam" flex={1} />
    </Sample>
    <Sample name="A page that failed" height={300}>
      <LoadingView error errorTx="eventTeamCreation.errorLoadingTeam" onRetry={() => {}} flex={1} />
    </Sample>
    <Sample name="Fades out when it is done" height={160}>
      <Toggled />
    </Sample>
  </>
)
