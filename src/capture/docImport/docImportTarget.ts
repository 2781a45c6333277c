import { createTarget } from '../../state/createTarget'

type ImportRequest = {
  /** Each request begins anew, also while the dialog is open. */
  id: number
  /** Read at once; without it the dialog asks for one. */
  file: File | undefined
}

export const docImportTarget = createTarget<ImportRequest>()

let lastId = 0

export const openDocImport = (file?: File) => docImportTarget.open({ id: ++lastId, file })
