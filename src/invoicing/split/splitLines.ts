/*
 * Builds the lines of the two bills of a split. describeRepair prepares what both have in common
 * and returns small builders; linesOfInsurer and linesOfCustomer take these and choose the
 * amounts. The amounts come from the computed split and not from a new calculation, so that each
 * list adds up to what its payer owes.
 */
import { formatDate } from '../../engine/format'
import type { InsuranceSplitResult } from '../../engine/insuranceSplit'
import { round2 } from '../../engine/money'
import type { BilledInsurer } from '../../jobs/insurance/billedInsurer'
import { getJobDay } from '../../records/jobs/jobDates'
import {
  buildRentalSnapshotFields,
  formatRentalPeriodLabel,
  formatRentalVehicleLabel,
} from '../../records/rentals/billRental'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceCustomerSnapshot, InvoiceLine } from '../../records/types/invoice'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { joinNameParts } from '../../utils/joinTexts'

export type SplitBill = {
  job: EstimateRecord
  insurer: BilledInsurer
  split: InsuranceSplitResult
  currency: string
  isCompany: boolean
  /** The car that is billed with it, and by whom it is paid. */
  car?: { rental: RentalAgreementRecord; billedTo: 'insurance' | 'customer' } | undefined
}

/**
 * For lines that are not the repair. The place of the report number then holds a marker, such as
 * DEDUCTION, instead of a number.
 */
const line = (jobId: string, reportNumber: string, amount: number): InvoiceLine => ({
  jobId,
  date: '',
  vehicle: '',
  reportNumber,
  amount,
})

/** What both halves say of the repair and of the car. */
export function describeRepair({ job, split, isCompany, car }: SplitBill) {
  // The default covers a missing plate, the fallback in the snapshot one that is null.
  const { licensePlate = '', make, model } = job.estimatePayload?.vehicle ?? {}
  const vehicleStr = joinNameParts(make, model)
  // A job without a day of its own gets today's date.
  const dateStr = formatDate(getJobDay(job) ?? new Date())
  const reportNumber = job.reportNumber ?? ''
  // Without VAT there is none that only the customer could pay.
  const hasFullVat = isCompany && split.repairVatRate > 0
  const snapshot: InvoiceCustomerSnapshot = {
    grossTotal: split.repairGrossTotal,
    reportNumber,
    vehicleStr,
    licensePlate: licensePlate ?? '',
    dateStr,
    vatMode: hasFullVat ? 'full_vat' : 'simplified',
    repairVatRate: split.repairVatRate,
    ...(hasFullVat && {
      repairNetTotal: split.repairNetTotal,
      repairVatAmount: split.repairVatAmount,
    }),
  }
  const repairLine = (amount: number): InvoiceLine => ({
    jobId: job.id,
    date: dateStr,
    vehicle: vehicleStr,
    reportNumber,
    amount,
  })
  // A list, so that it can be spread: it is empty without a car or when this half bills nothing of
  // it, and no line of 0 appears.
  const carLine = (amount: number): InvoiceLine[] =>
    car && amount > 0
      ? [
          {
            ...line(job.id, 'RENTAL', amount),
            date: formatRentalPeriodLabel(car.rental),
            vehicle: formatRentalVehicleLabel(car.rental),
          },
        ]
      : []
  /** On the half that bills some of it. */
  const describeCar = (billed: number, vat: number): Partial<InvoiceCustomerSnapshot> =>
    car && billed > 0
      ? {
          ...buildRentalSnapshotFields(car.rental),
          rentalBilledTo: car.billedTo,
          ...(car.rental.netTotal !== undefined && { rentalNetTotal: car.rental.netTotal }),
          rentalVatAmount: vat,
          rentalBilledAmount: billed,
        }
      : {}
  return { snapshot, repairLine, carLine, describeCar, hasFullVat }
}

type Repair = ReturnType<typeof describeRepair>

/**
 * With a repair of 1000 net, a car of 300 net and a deductible of 200 this makes 1000 + 300 - 200
 * = 1100. A deductible of 0 gets no line.
 */
export function linesOfInsurer({ job, split }: SplitBill, { repairLine, carLine }: Repair) {
  return [
    repairLine(split.repairNetTotal),
    ...carLine(split.rentalIncludedInInsurance),
    ...(split.deductible > 0 ? [line(job.id, 'DEDUCTION', -split.deductible)] : []),
  ]
}

/** What the workshop gives away stands on no bill, so that the lines make what the customer owes. */
export function linesOfCustomer(
  { job, split, car }: SplitBill,
  { repairLine, carLine, hasFullVat }: Repair,
) {
  const { rentalIncludedTotal, insuranceAmount, insuranceRepairAmount } = split
  // Then the repair costs the customer nothing. Its line and the insurer's cover would just cancel
  // each other out, so the car stands alone.
  const paysCarAlone = car?.billedTo === 'customer' && !hasFullVat && split.sbForCustomer === 0
  if (paysCarAlone) return carLine(rentalIncludedTotal)
  // The cover has to include the car if the insurer pays for it. With 1081 for the repair, 50
  // given away and a car of 324.30, the lines are 1031 + 324.30 - 1100 = 255.30, which leaves the
  // customer the VAT of the car as well. If the customer pays the car, just the insurer's part of
  // the repair is taken off.
  const paidByInsurer = car?.billedTo === 'insurance' ? insuranceAmount : insuranceRepairAmount
  return [
    repairLine(round2(split.repairGrossTotal - split.workshopAbsorptionAmount)),
    ...carLine(rentalIncludedTotal),
    line(job.id, 'INSURANCE_COVER', -paidByInsurer),
  ]
}
