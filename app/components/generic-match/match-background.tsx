import { Photo } from 'app/design-system/components/atoms/image'
import { Gradient } from 'app/platform/gradient'
import { StyleSheet } from 'react-native'

interface Props {
  /** Tells the outcome. */
  color: string
  mapImgUrl: string
}

/** A band of colour; the map's picture shows through at its end. */
export const MatchBackground = ({ color, mapImgUrl }: Props) => (
  <>
    <Photo source={mapImgUrl} optimizationParams={mapSize} style={styles.map} />
    <Gradient
      colors={[color, color, `${color}00`]}
      locations={[0, 0.7, 0.99]}
      towards="right"
      style={StyleSheet.absoluteFill}
    />
  </>
)

const mapSize = { width: 180 }

const styles = StyleSheet.create({
  map: { position: 'absolute', top: 0, right: 0, width: '45%', height: '100%' },
})
