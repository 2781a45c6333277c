import { type ReactNode, Suspense } from 'react'
import { PartSpinner } from './PartSpinner'

/** Around a dialog whose code is loaded when it is first opened. Meanwhile the screen goes on working. */
export function LazyModalBoundary({ children }: { children: ReactNode }) {
  return <Suspense fallback={<LoadingOverlay />}>{children}</Suspense>
}

function LoadingOverlay() {
  return (
    <div className="text-accent pointer-events-none fixed inset-0 z-60 grid place-items-center">
      <PartSpinner isDialog className="size-9" />
    </div>
  )
}
