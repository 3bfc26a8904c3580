import { EMBLEM, SCENERY } from './pictures'

const TEXT = `color="#FFFFFF" fontPreset="TINY_MEDIUM"`
const LABEL = `${TEXT} containerStyle={{ width: 60, justifyContent: "flex-start" }}`

/** The card of a round of golf, as markup. */
export const PGADetailsShareCardExample = `
<TolvaView style={{ borderRadius: 10, overflow: "hidden", margin: 16 }}>
  // Behind everything else
  <TolvaImage imageUrl="${SCENERY}" resizeMode="cover" style={{ position: "absolute", zIndex: -10, width: "100%", height: "100%", opacity: .5 }} />
  <TolvaView flex={1} style={{ padding: 14 }}>
    <TolvaView flexDirection="column" style={{ gap: 12 }}>
      // Who played what
      <TolvaView alignItems="center" style={{ gap: 10 }}>
        <TolvaImage imageUrl="${EMBLEM}" size={36} style={{ borderRadius: 8 }} />
        <TolvaView flexDirection="column" alignItems="flex-start">
          <TolvaText text="larkspur" color="#1C1C1E" fontPreset="SUBBODY_BOLD" />
          <TolvaText text="Stroke Play" ${TEXT} />
        </TolvaView>
      </TolvaView>
      // Details of the game
      <TolvaView flexDirection="column">
        <TolvaView><TolvaText text="Course" ${LABEL} /><TolvaText text="Heron Links" ${TEXT} /></TolvaView>
        <TolvaView><TolvaText text="Holes" ${LABEL} /><TolvaText text="18" ${TEXT} /></TolvaView>
      </TolvaView>
    </TolvaView>
    <TolvaView flexGrow={1} />
    <TolvaView flexDirection="column" alignItems="center" justifyContent="center">
      <TolvaText text="-4" color="#FFFFFF" fontPreset="HEADING_BOLD" />
      <TolvaText text="TO PAR" ${TEXT} />
    </TolvaView>
  </TolvaView>
</TolvaView>`
