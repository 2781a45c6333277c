import { createTarget } from '../../state/createTarget'

/** Set until the files of a demo business lie in the folder. */
export const FILES_PENDING_KEY = 'xqb_pdr_demo_pdf_eager_gen_pending'

export type DemoFilesProgress = {
  phase: 'estimates' | 'invoices'
  processed: number
  total: number
}

/** As long as the user watches. The files follow all the same. */
export const demoFilesProgress = createTarget<DemoFilesProgress>()
