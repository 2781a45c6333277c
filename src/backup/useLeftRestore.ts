import { useEffect } from 'react'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { RESTORE_PREFIX } from '../storage/repository/restorePrefix'

async function look() {
  const notes = await estimateRepo.listAppStorageKeys(RESTORE_PREFIX)
  if (notes.length > 0) await (await import('./restoring/tellLeftRestore')).tellLeftRestore()
}

/** A restore that ended with its browser is tidied up by the next start. */
export function useLeftRestore() {
  useEffect(() => {
    look().catch((failure) => console.warn('[restore] what was left stays for now', failure))
  }, [])
}
