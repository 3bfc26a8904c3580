import { showFailure } from 'app/dialogs/show-failure'
import type { Game } from 'app/models/game-store/game'
import { useEffect, useRef, useState } from 'react'

/** Loads each game's default communities and events once. Returns whether a request is pending. */
export function useDefaultJoins(games: Game[]) {
  const asked = useRef(new Set<string>())
  const [underWay, setUnderWay] = useState(0)
  const ids = games.map(({ id }) => id).join()

  useEffect(() => {
    const load = async (added: Game[]) => {
      for (const { id } of added) asked.current.add(id)
      setUnderWay((count) => count + 1)
      const results = await Promise.all(added.map((game) => game.getGameDefaultJoins()))
      setUnderWay((count) => count - 1)
      showFailure(results.find(({ kind }) => kind !== 'ok'))
    }
    const added = games.filter(({ id }) => !asked.current.has(id))
    if (added.length) void load(added)
  }, [ids])
  return underWay > 0
}
