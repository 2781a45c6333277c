import { type ComponentType, lazy, Suspense } from 'react'
import type { EditorKind } from '../jobs/editorKind'
import { Spinner } from '../ui/Spinner'
import { useEditorKind } from './useEditorKind'

const EDITORS: { readonly [kind in EditorKind]: ComponentType } = {
  hail: lazy(async () => ({
    default: (await import('./hail/HailEstimateEditor')).HailEstimateEditor,
  })),
  parking: lazy(async () => ({
    default: (await import('./parking/ParkingDamageEditor')).ParkingDamageEditor,
  })),
  bvat: lazy(async () => ({
    default: (await import('./euro/BvatEstimateEditor')).BvatEstimateEditor,
  })),
  upex: lazy(async () => ({
    default: (await import('./euro/UpexEstimateEditor')).UpexEstimateEditor,
  })),
  manual: lazy(async () => ({
    default: (await import('./manualHail/ManualHailEditor')).ManualHailEditor,
  })),
}

/** The editor that fits the job's kind and tariff. */
export function EstimateEditorSwitch() {
  const Editor = EDITORS[useEditorKind()]
  return (
    <Suspense fallback={<Spinner className="text-ink-soft mx-auto my-16 size-9" />}>
      <Editor />
    </Suspense>
  )
}
