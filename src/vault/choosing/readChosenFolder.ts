import { isSuccess } from '../../host/hostReply'
import { getChosenFolder } from '../../host/workFolder/vaultAdapter'
import { base64ToByteArray } from '../../utils/base64'
import { errorText } from '../../utils/errorText'
import { parseJsonOrNull } from '../../utils/json'

/** Looks into the folder that the user has chosen, before anybody else may use it. */

/** Null when it can't be read, is not there or is empty. */
export async function readChosenText(relativePath: string) {
  try {
    const reply = await getChosenFolder()?.readVaultFile({ relativePath })
    if (!reply || !isSuccess(reply) || !reply.body.base64) return null
    return new TextDecoder().decode(base64ToByteArray(reply.body.base64))
  } catch {
    return null
  }
}

export async function readChosenJson(relativePath: string) {
  const text = await readChosenText(relativePath)
  return text === null ? null : parseJsonOrNull(text)
}

/** Throws why, so that a refused listing never looks like an empty folder. */
export async function listChosenFolder(relativePath = '') {
  const folder = getChosenFolder()
  if (!folder) return []
  const { status, body } = await folder.listVaultDir({ relativePath })
  const { entries = [], partialFailureCount = 0, error } = body
  if (isSuccess({ status }) && partialFailureCount === 0) return entries
  throw new Error(error || `HTTP ${status}`)
}

export const listChosenOrNothing = (relativePath: string) =>
  listChosenFolder(relativePath).catch((failure) => {
    console.warn('[vault] a folder was not listed', relativePath, errorText(failure))
    return []
  })
