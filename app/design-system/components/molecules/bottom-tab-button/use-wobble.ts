import { useOrnament } from 'app/utils/use-endless'

const pose = (scale: number, degrees: number) => ({ transform: [{ scale }, { rotate: `${degrees}deg` }] })

const wobble = {
  '0%': pose(1, 0),
  '62.5%': pose(1, 0),
  '72%': pose(1.2, 0),
  '76.5%': pose(1.2, 20),
  '86%': pose(1.2, -20),
  '90.5%': pose(1.2, 0),
  '100%': pose(1, 0),
}

/** A pulse and a shake every 3.2 seconds while `isOn`. */
export function useWobble(isOn: boolean) {
  const wobbling = useOrnament(wobble, 3200)
  return isOn ? wobbling : undefined
}
