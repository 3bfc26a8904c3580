import { useNavigation, useRoute } from '@react-navigation/native'
import { Pressable, StyleSheet, Text, View } from 'react-native'

/** "eventDetailsScreen" → "Event Details" */
const titleOf = (route: string) =>
  route
    .replace(/Screen$/, '')
    .replace(/([a-z0-9])([A-Z])/g, '$1 $2')
    .replace(/^./, (first) => first.toUpperCase())

export const BeingBuiltScreen = () => {
  const navigation = useNavigation()
  const { name } = useRoute()
  return (
    <View style={styles.page}>
      <Text style={styles.title}>{titleOf(name)}</Text>
      <Text>This page is being built.</Text>
      {navigation.canGoBack() && (
        <Pressable role="button" onPress={navigation.goBack}>
          <Text>Back</Text>
        </Pressable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, backgroundColor: 'white' },
  title: { fontSize: 20, fontWeight: 'bold' },
})
