import { Suspense } from 'react'
import type { EditorKind } from '../jobs/editorKind'
import { LazyPart, lazyPart } from '../ui/LazyPart'
import { PartSpinner } from '../ui/PartSpinner'
import { useEditorKind } from './useEditorKind'

const EDITORS: { readonly [kind in EditorKind]: ReturnType<typeof lazyPart> } = {
  hail: lazyPart(async () => (await import('./hail/HailEstimateEditor')).HailEstimateEditor),
  parking: lazyPart(
    async () => (await import('./parking/ParkingDamageEditor')).ParkingDamageEditor,
  ),
  bvat: lazyPart(async () => (await import('./euro/BvatEstimateEditor')).BvatEstimateEditor),
  upex: lazyPart(async () => (await import('./euro/UpexEstimateEditor')).UpexEstimateEditor),
  manual: lazyPart(async () => (await import('./manualHail/ManualHailEditor')).ManualHailEditor),
}

const AWAITED = (
  <div className="text-ink-soft my-16">
    <PartSpinner className="size-9" />
  </div>
)

/** The editor that fits the job's kind and tariff. */
export function EstimateEditorSwitch() {
  const kind = useEditorKind()
  return (
    <Suspense fallback={AWAITED}>
      <LazyPart key={kind} part={EDITORS[kind]} />
    </Suspense>
  )
}
