import { useMemo } from 'react'
import { useShallow } from 'zustand/react/shallow'
import { getAwList } from '../../engine/parking/awList'
import { useJobSettings } from '../../jobs/jobSettings'
import { getParkTables } from '../../jobs/pricing/parkingJobs'
import type { JobPayload } from '../../records/types/estimate'
import { useOpenJob } from '../../state/openJob'
import { pickFields } from '../../utils/pickFields'

const TABLE_FIELDS = [
  'parkPricingMode',
  'parkBvatSettings',
  'parkSmartSettings',
  'parkDentTableSettings',
] as const satisfies readonly (keyof JobPayload)[]

/** The tables of the job's mode, the same ones as long as only damage is entered. */
export function useParkTables() {
  const settings = useJobSettings()
  const isStored = useOpenJob((job) => job.currentEstimateId !== null)
  const fields = useOpenJob(useShallow((job) => pickFields(job.currentEstimate, TABLE_FIELDS)))
  return useMemo(() => getParkTables(fields, { settings, isStored }), [fields, settings, isStored])
}

/** The list of work units by which the job is priced, where its mode has one. */
export function useAwList() {
  const tables = useParkTables()
  return useMemo(() => getAwList(tables), [tables])
}
