import { getAppStorage, setAppStorage } from '../repository/appStorage'
import { readLocalStorage, setLocalStorageSafe } from '../safeLocalStorage'

/** They stand in both stores once the lists of device and work folder are one. */
const CUSTOMERS = 'xqb_pdr_customers_merge_v1'
const INSURERS = 'xqb_pdr_insurance_merge_v1'

async function isMarked(marker: string) {
  const value = await getAppStorage(marker)
  return value === '1' || value === true || readLocalStorage(marker) === '1'
}

/** Should neither store take the marker, the merge runs again and finds nothing to do. */
async function mark(marker: string) {
  setLocalStorageSafe(marker, '1')
  await setAppStorage(marker, '1').catch(() => undefined)
}

export const isCustomersMergeDone = () => isMarked(CUSTOMERS)
export const markCustomersMergeDone = () => mark(CUSTOMERS)
export const isInsuranceMergeDone = () => isMarked(INSURERS)
export const markInsuranceMergeDone = () => mark(INSURERS)
