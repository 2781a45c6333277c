import type { LucideIcon } from 'lucide-react'
import { createLazyPort } from '../host/lazyPort'
import { createTarget } from './createTarget'

type PreviewAction = {
  icon: LucideIcon
  label: string
  run: () => Promise<unknown>
  /** Ctrl+P starts it. */
  isPrint?: boolean
  /** It leads on to another dialog. */
  closesPreview?: boolean
}

/** One of the forms of a document. */
export type PreviewVariant = {
  /** Tells it from the others. */
  label: string
  /** The page as it would be printed, or a finished PDF. */
  load: () => Promise<string | Blob>
  /** What can be done with it, the next step last. */
  actions: readonly PreviewAction[]
}

/** A document that is looked at before it leaves the house. */
export type DocumentPreview = {
  title: string
  /** What has changed since, or why nothing can be changed. */
  notice?: string | undefined
  variants: readonly PreviewVariant[]
  /** The variant that is shown first. */
  start?: number
}

export const previewTarget = createTarget<DocumentPreview>()

/** What draws it. While it is missing nobody waits for it. */
export const previewScreen = createLazyPort<unknown>(undefined)

/**
 * From a dialog to the paper that came of it. The dialog closes last: before, a press meant for the
 * paper would reach what lies behind both.
 */
export async function leadToPreview(show: () => unknown, close: () => void) {
  try {
    await previewScreen.use()
    await show()
  } finally {
    close()
  }
}
