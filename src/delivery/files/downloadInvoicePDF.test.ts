import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { closeNotice, noticeTarget } from '../../dialogs/notice'
import { downloadBlobs } from '../../host/downloads'
import { answerWithPdf } from '../../host/testing/answerWithPdf'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { useSettings } from '../../storage/stores/settings'
import { downloadInvoicePDF } from './downloadInvoicePDF'

vi.mock('../../host/downloads', () => ({ downloadBlobs: vi.fn() }))

freshDatabaseForEachTest()

beforeEach(() => {
  vi.clearAllMocks()
  closeNotice()
  useSettings.setState({ region: 'DE', zugferdEnabled: true, company: 'Dellen GmbH' })
  vi.stubGlobal('fetch', answerWithPdf)
})

test.each([
  ['a private customer gets his invoice without them', { surname: 'Müller' }, 1, /reguläre PDF/],
  ['a company gets none before they are there', { company: 'Autohaus' }, 0, /Land/],
])('where data for the e-invoice are missing, %s', async (_, customerSnapshot, files, notice) => {
  await estimateRepo.saveInvoice({ id: 're', invoiceNumber: 'RE-1', customerSnapshot })
  await downloadInvoicePDF('re')
  expect(vi.mocked(downloadBlobs).mock.lastCall?.[0]).toHaveLength(files)
  expect(noticeTarget.get()?.text).toMatch(notice)
})
