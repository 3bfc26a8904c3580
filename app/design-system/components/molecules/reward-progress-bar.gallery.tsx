import { palette } from 'app/theme/design-system'
import { Sample } from 'gallery/sample'
import { View } from 'react-native'
import { RewardProgressBar } from './reward-progress-bar'
import { ViewProgressDropDown } from './view-progress-drop-down'

const { notifyOrange, tolvaBlue, toggleGreen, onlineGreen, primaryGradient } = palette

const Team = ({ mine, others, isDone = false }: { mine: number; others: number; isDone?: boolean }) => (
  <RewardProgressBar
    showCounts
    totalCount={10}
    sections={[
      { count: mine, color: isDone ? toggleGreen : notifyOrange, titleTx: 'eventResults.myContribution' },
      { count: others, color: isDone ? onlineGreen : tolvaBlue, title: 'Team', displayCount: mine + others },
    ]}
  />
)

export default () => (
  <>
    <Sample name="A share and the rest; more than the total">
      <Team mine={3} others={4} />
      <Team mine={3} others={9} isDone />
    </Sample>
    <Sample name="A second text, a gradient, a long title; no sections">
      <RewardProgressBar
        showCounts
        totalCount={7}
        sections={[
          {
            count: 4,
            color: tolvaBlue,
            gradient: primaryGradient,
            title: 'Current Streak',
            subText: '(Completed Today)',
          },
          { count: 1, color: tolvaBlue, title: 'Matches won with at least three friends on the same evening' },
        ]}
      />
      <RewardProgressBar sections={[]} showCounts />
    </Sample>
    <Sample name="Behind a press">
      {[undefined, 3].map((count) => (
        <ViewProgressDropDown key={String(count)} count={count}>
          <View style={{ flex: 1 }}>
            <Team mine={3} others={4} />
          </View>
        </ViewProgressDropDown>
      ))}
    </Sample>
  </>
)
