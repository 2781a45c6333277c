import { Suspense } from 'react'
import { LazyPart, lazyPart } from '../../ui/LazyPart'
import { updateNoticeTarget } from './updateNoticeTarget'

const TOAST = lazyPart(async () => (await import('./UpdateToast')).UpdateToast)

/** Comes once there is an update: until then the window needs none of its code. */
export function UpdateNotice() {
  return updateNoticeTarget.use() ? (
    <Suspense fallback={null}>
      <LazyPart part={TOAST} />
    </Suspense>
  ) : null
}
