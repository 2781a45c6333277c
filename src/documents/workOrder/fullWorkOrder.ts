/*
 * Renders a work order as a full job report with figures, by handing the job to renderJobReport
 * with options that suit a subcontractor. hasFullLayout tells whether a job can have such a
 * report. renderFullWorkOrder doesn't ask it, so the caller has to do so first.
 */
import { isParkingPayload } from '../../engine/documentTypes'
import { getDispatchModel } from '../../engine/profiles'
import { isPauschalRecord } from '../../engine/regions/regionDefaults'
import type { EstimateRecord } from '../../records/types/estimate'
import type { JobReportOptions } from '../report/jobReportOptions'
import type { ReportPricing } from '../report/priceReport'
import { renderJobReport } from '../report/renderJobReport'
import type { WorkOrderInput } from './renderWorkOrder'

/** The layouts with the figures of the job: as the customer gets them, or by the subcontractor's rate. */
export type FullLayout = 'vollrapport' | 'aw_detail'

/** Only the tariffs that price each panel by work units have such figures. */
export function hasFullLayout({ estimatePayload = {} }: EstimateRecord) {
  // 'bvat_2025' and 'upex_2026' are ruled out by the model that their profile leads to. Flat rates
  // and parking damage are ruled out by the payload, whatever its profile.
  const isOfEuList = ['bvat', 'upex'].includes(getDispatchModel(estimatePayload.profileId))
  return !(isOfEuList || isPauschalRecord(estimatePayload) || isParkingPayload(estimatePayload))
}

/**
 * Both layouts use the number of the order and suppress the same extras. 'aw_detail' also puts the
 * rate of the subcontractor in place of the hourly rate, where a missing one counts as 0, and
 * makes him the recipient. Only paymentModel is read, as parking jobs have no full layout. The
 * technician is replaced only if a contact person is known.
 */
function listOptions(layout: FullLayout, input: WorkOrderInput): JobReportOptions {
  const { assignment, number, texts } = input
  const { subcontractorSnapshot: sub = {}, paymentModel } = assignment
  const { workOrderTitle, woModeAwDetail } = texts.t
  return {
    reportNumberOverride: number,
    suppressPanelTech: true,
    suppressFremdleistungen: true,
    suppressNebenkosten: true,
    suppressDemontagePauschal: true,
    ...(layout === 'aw_detail' && {
      titleOverride: `${workOrderTitle} — ${woModeAwDetail}`,
      hourlyRateOverride: paymentModel?.awRate ?? 0,
      suppressTeilePreise: true,
      subRecipient: sub,
      ...(sub.contactPerson && { technikerOverride: sub.contactPerson }),
    }),
  }
}

/**
 * The pricing is spread first, so that the discount, photos and options set here win. Only
 * 'vollrapport', the layout with the customer's figures, shows the discount.
 */
export const renderFullWorkOrder = (
  layout: FullLayout,
  input: WorkOrderInput,
  pricing: ReportPricing,
) =>
  renderJobReport(input.job, {
    ...pricing,
    withDiscount: layout === 'vollrapport',
    photos: input.photos,
    options: listOptions(layout, input),
  })
