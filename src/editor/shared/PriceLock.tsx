import type { ReactNode } from 'react'
import { useIsPriceLocked } from './useLinkedInvoice'

/** What makes the price. It rests while the invoice of the job does not allow another one. */
export const PriceLock = ({ children }: { children: ReactNode }) => (
  <div inert={useIsPriceLocked()} className="grid min-w-0 content-start gap-4 inert:opacity-60">
    {children}
  </div>
)
