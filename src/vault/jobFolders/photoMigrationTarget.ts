import { createTarget } from '../../state/createTarget'

export type PhotoMigrationProgress = {
  estimatesProcessed: number
  estimatesTotal: number
  photosMigrated: number
  photosFailed: number
  currentLabel: string
}

/** On screen from the first photo on that has to move, until somebody works on meanwhile. */
export const photoMigrationTarget = createTarget<PhotoMigrationProgress>()
