import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import type { RouteParams } from 'app/navigators/routes'
import { wait } from 'app/utils/wait'
import { Sample } from 'gallery/sample'
import { SpecialTextInputScreen } from './special-text-input-screen'

const Stack = createNativeStackNavigator<RouteParams>()

const Page = ({ params }: { params: RouteParams['specialTextInputScreen'] }) => (
  <NavigationContainer documentTitle={{ enabled: false }}>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="specialTextInputScreen" component={SpecialTextInputScreen} initialParams={params} />
    </Stack.Navigator>
  </NavigationContainer>
)

export default () => (
  <>
    <Sample name="Refuses after a second" height={300} style={{ marginHorizontal: -16 }}>
      <Page
        params={{
          headerTx: 'settings.settings',
          initialValue: 'Night Owls',
          descriptionTx: 'notFoundScreen.subtitle',
          handleDone: async (_, setLoading, setErrorTx) => {
            setLoading(true)
            await wait(1000)
            setLoading(false)
            setErrorTx('common.somethingWentWrong')
          },
        }}
      />
    </Sample>
    <Sample name="Several lines" height={300} style={{ marginHorizontal: -16 }}>
      <Page params={{ headerTx: 'common.search', placeholderTx: 'common.search', multiline: true, maxLength: 110 }} />
    </Sample>
  </>
)
