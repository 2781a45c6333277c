import { useEffect } from 'react'
import { flushSync } from 'react-dom'
import { offerBackPress } from '../../host/android/backButton'
import { isAndroid } from '../../host/detect'
import { findRow, focusRow } from '../../lists/focusRow'
import { type ActiveView, useNavigation } from '../../state/navigation'
import { useOpenJob } from '../../state/openJob'
import { useAndroidBackButton } from '../../utils/useAndroidBackButton'

type Place = ReturnType<typeof useNavigation.getState>

/** Back leads from the editor to a list, from there to the figures that led to it, or to the start. */
const DEPTHS: Record<ActiveView, number> = { dashboard: 0, analytics: 1, documents: 2, main: 3 }

type Step = {
  place: Place
  scrollTop: number
  /** Where the job that was opened there stood in the window. */
  rowTop?: number | undefined
}

/**
 * The places that led to the one on screen, each deeper than the one before, and those that were
 * just left by Back: whoever saves a job is in the list again, not a step further from the start.
 * The browser has an entry for each, marked with its number.
 */
let way: Step[] = []
let here = 0
/** The browser goes back on behalf of the application, and tells a moment later. */
let isCatchingUp = false

/** Rows are as high as they look only once they were painted, those above it too. */
function keepRowAt(top: number | undefined, frames = 3) {
  const row = findOpenedRow()
  const wasInSight = top !== undefined && top >= 0 && top < innerHeight
  if (!row || !wasInSight || frames === 0) return
  scrollBy(0, row.getBoundingClientRect().top - top)
  requestAnimationFrame(() => keepRowAt(top, frames - 1))
}

/** Back leads to the list as it was left, on the phone too, before it leaves the application. */
export function useWayBack() {
  useAndroidBackButton(() => (here > 0 ? history.back() : false), isAndroid())
  useEffect(() => {
    way = [{ place: useNavigation.getState(), scrollTop: 0 }]
    here = 0
    history.scrollRestoration = 'manual'
    history.replaceState(here, '')
    const stopFollowing = useNavigation.subscribe(follow)
    window.addEventListener('popstate', arrive)
    return () => {
      stopFollowing()
      window.removeEventListener('popstate', arrive)
    }
  }, [])
}

const findOpenedRow = () => findRow(useOpenJob.getState().currentEstimateId)

function rememberScroll() {
  const step = way[here]
  if (!step) return
  step.scrollTop = scrollY
  step.rowTop = findOpenedRow()?.getBoundingClientRect().top
}

function follow(place: Place, before: Place) {
  if (place.activeView !== before.activeView) rememberScroll()
  const depth = DEPTHS[place.activeView]
  const passed = way.slice(0, here + 1)
  const replaced = passed.findIndex((step) => DEPTHS[step.place.activeView] >= depth)
  const step = { place, scrollTop: 0 }
  if (replaced < 0) {
    way = [...passed, step]
    here += 1
    if (!isCatchingUp) history.pushState(here, '')
    return
  }
  const surplus = here - replaced
  way[replaced] = step
  here = replaced
  if (surplus > 0 && !isCatchingUp) catchUp(-surplus)
}

function catchUp(steps: number) {
  isCatchingUp = true
  history.go(steps)
}

function arrive({ state }: PopStateEvent) {
  const reached = Number(state ?? 0)
  if (isCatchingUp) {
    isCatchingUp = false
    // Something was opened meanwhile.
    if (reached < here) history.pushState(here, '')
    return
  }
  const step = way[reached]
  if (!step) return
  if (!isAndroid() && offerBackPress()) {
    catchUp(here - reached)
    return
  }
  rememberScroll()
  const { place, scrollTop, rowTop } = step
  here = reached
  flushSync(() => useNavigation.setState({ ...place, highlightDocumentId: null }))
  window.scrollTo({ top: scrollTop, behavior: 'instant' })
  keepRowAt(rowTop)
  focusRow(useOpenJob.getState().currentEstimateId)
}
