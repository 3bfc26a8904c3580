import { Screen } from 'app/components/screen'
import type { ScreenProps } from 'app/navigators/routes'
import { useState } from 'react'
import { SettingsHeader } from '../settings-screen/settings-header'
import { CategoryList } from './category-list'
import { FeedbackForm } from './feedback-form'

/** Feedback in two steps: category, then text. */
export const SubmitFeedbackScreen = ({ navigation }: ScreenProps<'submitFeedbackScreen'>) => {
  const [category, setCategory] = useState<string | null>(null)
  return (
    <Screen keyboardDismissOnTapOutside>
      <SettingsHeader headerTx="submitFeedbackScreen.title" />
      {category === null ? (
        <CategoryList onChoose={setCategory} />
      ) : (
        <FeedbackForm category={category} navigation={navigation} />
      )}
    </Screen>
  )
}
