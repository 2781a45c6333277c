import { expect, test } from 'vitest'
import type { JobPayload } from '../../data/records/estimate'
import { de } from '../../locales/de'
import { SAMPLE_CUSTOMER, sampleHailJob } from '../samples/sampleJobs'
import { SAMPLE_SETTINGS, samplePhotos } from '../samples/sampleRecords'
import { type JobReportInput, renderJobReport } from './renderJobReport'

const texts = { ...de, locale: 'de' } as const

function printJob(entries: JobPayload = {}, input: Partial<JobReportInput> = {}, fields = {}) {
  const html = renderJobReport(sampleHailJob(3, SAMPLE_SETTINGS, entries, fields), {
    customer: SAMPLE_CUSTOMER,
    rateCustomer: undefined,
    settings: SAMPLE_SETTINGS,
    ownSettings: SAMPLE_SETTINGS,
    texts,
    withDiscount: true,
    ...input,
  })
  return new DOMParser().parseFromString(html, 'text/html')
}

test('whatever was typed stands there as it is', () => {
  const typed = `<img src=x onerror=alert(1)>&"' $& {number}`
  const page = printJob(
    {
      notiz: typed,
      vehicle: { make: typed, customFieldLabel: typed, customFieldValue: typed },
      previousDocumentNumber: typed,
      customPanels: [{ id: 'a', customLabel: typed, dentSizes: { small: 3 } }],
    },
    { customer: { company: typed }, photos: [{ ...samplePhotos(1)[0], id: '1', caption: typed }] },
    { status: 'Storniert', cancellationReason: typed },
  )
  expect(page.querySelectorAll('img')).toHaveLength(2)
  expect(page.body.textContent?.split(typed)).toHaveLength(11)
})

test('a cancelled job says so, a copy too, and each report of a discounted job names its reader', () => {
  const cancelled = { status: 'Storniert', cancelledAt: '2026-08-01T10:00:00Z' }
  const page = printJob({ discountUsed: 10 }, { isCopy: true, withDiscount: false }, cancelled)
  expect(page.title).toBe('Kostenvoranschlag - Versicherung')
  expect(page.querySelector('h1')?.textContent).toContain('STORNIERT')
  expect(page.querySelector('.report-title')?.textContent).toContain('01.08.2026')
  expect(page.querySelector('.watermark')?.textContent).toBe('KOPIE')
  expect(printJob().title).toBe('Kostenvoranschlag')
})
