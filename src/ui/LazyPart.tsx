import { type ComponentType, lazy, useState } from 'react'

type Part = { Loaded?: ComponentType; Awaited: ComponentType }

const loaders: (() => Promise<unknown>)[] = []

/** A screen or dialog whose code the first screen doesn't wait for. */
export function lazyPart(load: () => Promise<ComponentType>) {
  const loadPart = async () => {
    part.Loaded = await load()
    return { default: part.Loaded }
  }
  const part: Part = { Awaited: lazy(loadPart) }
  loaders.push(loadPart)
  return part
}

/** Once the first screen stands. What can't be loaded now is tried again when it is used. */
export async function loadLazyParts() {
  // Some parts bring parts of their own.
  while (loaders.length > 0) {
    await Promise.allSettled(loaders.splice(0).map((load) => load()))
  }
}

/** Stands at once if its code is there. React shows a spinner for a third of a second if it isn't. */
export function LazyPart({ part }: { part: Part }) {
  const [Shown] = useState(() => part.Loaded ?? part.Awaited)
  return <Shown />
}
