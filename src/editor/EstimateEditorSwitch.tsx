import { Suspense } from 'react'
import type { EditorKind } from '../jobs/editorKind'
import { LazyPart, lazyPart } from '../ui/LazyPart'
import { Spinner } from '../ui/Spinner'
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

/** The editor that fits the job's kind and tariff. */
export function EstimateEditorSwitch() {
  const kind = useEditorKind()
  return (
    <Suspense fallback={<Spinner className="text-ink-soft mx-auto my-16 size-9" />}>
      <LazyPart key={kind} part={EDITORS[kind]} />
    </Suspense>
  )
}
