import { hasHostFileSystem } from '../../host/detect'

/**
 * Papers are printed by scripts that few starts run. In the cache of the browser a click finds them
 * also without reception, and after the server has got a newer release.
 */
export async function fetchScripts() {
  // There they are files of this machine.
  if (hasHostFileSystem() || import.meta.env.DEV) return
  const loaded = new Set(performance.getEntriesByType('resource').map(({ name }) => name))
  const scripts: string[] = await (await fetch('/scripts.json')).json()
  for (const script of scripts) {
    const { href } = new URL(script, location.origin)
    if (!loaded.has(href)) await (await fetch(href, { priority: 'low' })).blob()
  }
}
