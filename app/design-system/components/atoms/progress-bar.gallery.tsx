import { palette } from 'app/theme/design-system'
import { Sample } from 'gallery/sample'
import { CircularProgressBar } from './circular-progress-bar'
import { ProgressBar } from './progress-bar'

export default () => (
  <>
    <Sample name="Empty; one section; several; more than all of it; round" style={{ gap: 16 }}>
      <ProgressBar />
      <ProgressBar sections={[{ value: 40 }]} />
      <ProgressBar
        sections={[
          { value: 20, gradient: palette.primaryGradient },
          { value: 30, color: palette.notifyOrange },
        ]}
      />
      <ProgressBar sections={[{ value: 70 }, { value: 120, color: palette.onlineGreen }]} />
      <ProgressBar
        sections={[{ value: 60, color: palette.toggleGreen }]}
        containerStyle={{ height: 12, borderRadius: 6 }}
      />
    </Sample>
    <Sample name="Rings" row style={{ gap: 16 }}>
      {[0, 0.35, 1].map((progress) => (
        <CircularProgressBar key={progress} progress={progress} size={100} strokeWidth={10} strokePadding={4} />
      ))}
    </Sample>
  </>
)
