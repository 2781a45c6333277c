/*
 * Turns a saved job into the complete HTML text of its report. One context is made first, holding
 * the priced job, the settings and the texts, and every piece reads from it, so header, rows,
 * notes and totals cannot disagree. The main page comes first, followed by a page of extras where
 * there are any, and the photos.
 */
import { getDispatchModel } from '../../engine/profiles'
import { isEuEngineRegion } from '../../engine/regions/regions'
import type { Maybe } from '../../engine/types'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PhotoRecord } from '../../records/types/photo'
import { joinNameParts } from '../../utils/joinTexts'
import { CompanyFooter } from '../page/CompanyFooter'
import { FactList } from '../page/FactList'
import { Page } from '../page/Page'
import { renderDocument } from '../page/renderDocument'
import { Totals } from '../page/Totals'
import { Watermark } from '../page/Watermark'
import { describeJob } from './describeJob'
import { ExtrasPage } from './ExtrasPage'
import { listExtraSections } from './extraSections'
import type { JobReportContext } from './jobReportModel'
import type { JobReportOptions } from './jobReportOptions'
import { PhotoPages } from './PhotoPages'
import type { ReportPricing } from './priceReport'
import { getReportTitle, ReportHeader } from './ReportHeader'
import { ReportNotes } from './ReportNotes'
import { ReportTable } from './ReportTable'
import { getReportContext } from './reportContext'
import { getCaseFacts, getCustomerFacts, getRecipientFacts, getVehicleFacts } from './reportFacts'

/**
 * The fields beyond ReportPricing are split off in renderJobReport; what remains goes to
 * getReportContext as the pricing input.
 */
export type JobReportInput = ReportPricing & {
  photos?: Maybe<readonly PhotoRecord[]>
  isCopy?: boolean
  options?: JobReportOptions
}

/** The page of a job by whatever tariff: estimate, work report or work order. */
export function renderJobReport(
  job: EstimateRecord,
  { photos, isCopy, options = {}, ...pricing }: JobReportInput,
): string {
  // Must come before the title, the extras and the footer, which all read the payload or settings
  // as the context returns them, not as the caller passed them.
  const context = getReportContext(job, pricing, options)
  const { payload, customer, settings, texts } = context
  const { t } = texts
  // Only null or undefined falls back to the derived title; an empty override is kept as it is.
  const title = options.titleOverride ?? getReportTitle(payload, t, context)
  // Listed ahead of the markup so that a job without extras gets no page for them.
  const extras = listExtraSections(context)
  return renderDocument({
    title,
    language: texts.locale,
    kind: 'report',
    footer: (
      <CompanyFooter
        settings={settings}
        texts={texts}
        customerCountry={customer?.country}
        vatLabel={getVatNumberLabel(context)}
      />
    ),
    pages: (
      <>
        {isCopy && <Watermark text={t.pdfKopieWatermark} />}
        <ReportPage context={context} title={title} />
        {extras.length > 0 && <ExtrasPage context={context} sections={extras} />}
        <PhotoPages
          photos={photos}
          title={t.photoTitle}
          reportNumber={payload.reportNumber}
          company={settings.company}
          vehicle={joinNameParts(payload.vehicle?.make, payload.vehicle?.model)}
        />
      </>
    ),
  })
}

/** The lists of the EU name the number as the law there does. */
function getVatNumberLabel({ payload, settings, texts }: JobReportContext) {
  // Both conditions count: a bvat or upex profile used outside the EU regions gives undefined, and
  // so does another tariff within them. The footer then receives no label of its own.
  const isEuList = ['bvat', 'upex'].includes(getDispatchModel(payload.profileId))
  return isEuList && isEuEngineRegion(settings.region) ? texts.t['field.ustIdNr'] : undefined
}

/**
 * Calls describeJob once and shares the model, so the pricing in the header, the rows, the notes
 * and the totals come from one calculation.
 */
function ReportPage({ context, title }: { context: JobReportContext; title: string }) {
  const { currency, options, texts } = context
  const { t } = texts
  const model = describeJob(context)
  // A subcontractor takes the place of the customer in the first list, heading included. The facts
  // of the case follow in either event.
  const recipient = options.subRecipient
  return (
    <Page>
      <ReportHeader context={context} title={title} pricing={model.pricing} />
      <div className="columns">
        <FactList
          title={recipient ? t.subcontractor : t.kunde}
          facts={[
            ...(recipient ? getRecipientFacts(recipient, context) : getCustomerFacts(context)),
            ...getCaseFacts(context),
          ]}
        />
        <FactList title={t.vehicleDetails} facts={getVehicleFacts(context)} />
      </div>
      <ReportTable model={model} currency={currency}>
        <div className="columns">
          <ReportNotes context={context} model={model} />
          <Totals rows={model.totals} currency={currency} />
        </div>
      </ReportTable>
    </Page>
  )
}
