import type { ReactNode } from 'react'
import type { JobFilePackage } from '../../storage/jobFiles/readPackage'

/** A job file that could be opened, with the key that did it. */
export type OpenedPackage = JobFilePackage & {
  key?: string | undefined
  /** The key came with the file, in the clear. */
  adoptedKey?: string | undefined
}

/** All that the application knows of one kind of job file. */
export type JobFileKind = {
  isMeant: (manifest: JobFilePackage['manifest']) => boolean
  /** Reads and checks the file. What it gives stands in a `JobFileFrame`; what it throws is told. */
  open: (file: OpenedPackage) => Promise<ReactNode>
}
