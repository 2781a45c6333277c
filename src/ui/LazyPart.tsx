import { type ComponentType, lazy, useState } from 'react'
import { loadPatiently } from '../utils/loadPatiently'

type Part = { Loaded?: ComponentType; Awaited: ComponentType }

const loaders: (() => Promise<unknown>)[] = []

/** A screen or dialog whose code the first screen doesn't wait for. */
export function lazyPart(load: () => Promise<ComponentType>) {
  const loadPart = async () => {
    part.Loaded = await load()
    return { default: part.Loaded }
  }
  const part: Part & { load: () => Promise<unknown> } = {
    Awaited: lazy(() => loadPatiently(loadPart)),
    load: loadPart,
  }
  loaders.push(loadPart)
  return part
}

/**
 * Once the first screen stands; what can't be loaded now is tried again when it is used. One at a
 * time, so that whoever works already feels nothing of it.
 */
export async function loadLazyParts() {
  // Some parts bring parts of their own, which come last.
  for (const load of loaders) await load().catch(() => {})
}

/** Stands at once if its code is there. React shows a spinner for a third of a second if it isn't. */
export function LazyPart({ part }: { part: Part }) {
  const [Shown] = useState(() => part.Loaded ?? part.Awaited)
  return <Shown />
}
