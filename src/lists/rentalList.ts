import { useEffect } from 'react'
import { create } from 'zustand'
import type { RentalAgreementRecord } from '../records/types/rental'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { listenToWrites } from '../storage/writtenRows'
import { loadEstimatesList } from './loadEstimatesList'
import { createSignedListReader } from './signedRows'

interface RentalList {
  /** Newest first, without their signatures. Missing until they were read. */
  rentals: readonly RentalAgreementRecord[] | undefined
  /** Older ones are still being read. */
  isIncomplete: boolean
  hasFailed: boolean
  /** They have an agreement that stands. */
  lentJobIds: ReadonlySet<string>
}

export const useRentalList = create<RentalList>(() => ({
  rentals: undefined,
  isIncomplete: false,
  hasFailed: false,
  lentJobIds: new Set(),
}))

/** Follows every write. At the start the jobs come first, unless somebody asks for the agreements. */
export function useLiveRentalList() {
  useEffect(() => {
    void loadEstimatesList().then(() => loadRentalList())
    return listenToWrites('rentalAgreements', loadRentalList)
  }, [])
}

export const loadRentalList = createSignedListReader({
  name: 'rentals',
  iterate: estimateRepo.iterateRentalsChunked,
  read: estimateRepo.getRental,
  listed: () => useRentalList.getState().rentals,
  show: showRentals,
  fail: () => useRentalList.setState({ hasFailed: true }),
})

function showRentals(rentals: readonly RentalAgreementRecord[], isIncomplete: boolean) {
  const standing = rentals.filter(({ status }) => status !== 'cancelled')
  useRentalList.setState({
    rentals,
    isIncomplete,
    hasFailed: false,
    lentJobIds: new Set(standing.map(({ rapportId = '' }) => rapportId)),
  })
}

/** The newest one that stands, else the newest of all. */
export function findRentalOfJob(jobId: string) {
  const ofJob = (useRentalList.getState().rentals ?? []).filter((one) => one.rapportId === jobId)
  return ofJob.find(({ status }) => status !== 'cancelled') ?? ofJob[0]
}
