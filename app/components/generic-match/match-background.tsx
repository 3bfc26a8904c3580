import { Image } from 'app/design-system/components/atoms/image'
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'

interface Props {
  /** Tells the outcome. */
  color: string
  mapImgUrl: string
}

/** A band of colour; the map's picture shows through at its end. */
export const MatchBackground = ({ color, mapImgUrl }: Props) => (
  <>
    <Image source={{ uri: mapImgUrl }} resizeMode="cover" style={styles.map} />
    <LinearGradient
      colors={[color, color, `${color}00`]}
      locations={[0, 0.7, 0.99]}
      start={[0, 0]}
      end={[1, 0]}
      style={StyleSheet.absoluteFill}
    />
  </>
)

const styles = StyleSheet.create({
  map: { position: 'absolute', top: 0, right: 0, bottom: 0, width: '45%' },
})
