/*
 * Runs changes of status against a database in memory: finishing, accepting, cancelling, and
 * taking them back. An undo is started as a user would, through the action of the last toast, and
 * its result is then waited for. Several tests change the stored job in between, to show what an
 * undo restores, what it leaves alone and when it is refused.
 */
import 'fake-indexeddb/auto'
import { afterEach, expect, test, vi } from 'vitest'
import { showConfirm } from '../../dialogs/confirm'
import type { EstimateRecord } from '../../records/types/estimate'
import { changeEstimate, useOpenJob } from '../../state/openJob'
import { auditService } from '../../storage/audit/auditService'
import { db } from '../../storage/database'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { showToast } from '../../ui/toasts'
import { todayIso } from '../../utils/days'
import { editJob } from '../editJob'
import { openRecordInEditor } from '../openRecord'
import { saveCurrentEstimate } from '../saveCurrentEstimate'
import { changeWorkStatus } from '../subWork/changeProgress'
import { cancelEstimate } from './cancelJob'
import { updateEstimateStatus } from './changeStatus'
import { acceptJob, finishJob } from './statusActions'

// Replaced so that a test can read the text of a toast and press its action. It isn't reset
// between tests, which is why they look at the last call alone.
vi.mock('../../ui/toasts', () => ({ showToast: vi.fn() }))

// Gives undefined, and so no consent, unless a test has set an answer.
vi.mock('../../dialogs/confirm', () => ({ showConfirm: vi.fn() }))

freshDatabaseForEachTest()
// The open job and the answers live outside the database. Left over, they would put the job of one
// test into the editor of the next, and spoil the counts of questions asked.
afterEach(() => {
  vi.mocked(showConfirm).mockReset()
  useOpenJob.setState(useOpenJob.getInitialState(), true)
})

test('a finished job is kept as it was done, and can be taken back with what was changed since', async () => {
  const payload = { documentType: 'arbeitsrapport', listDisplayDate: '2026-01-05' } as const
  await estimateRepo.save({
    id: 'a',
    reportNumber: 'ARB-1',
    status: 'In Arbeit',
    currentVersion: 1,
    customerSnapshot: { company: 'Garage Huber' },
    rego: 'ZH 1',
    estimatePayload: { ...payload, status: 'In Arbeit' },
  })
  // An action may open, run or unfold; the check narrows the type to one with `run`.
  if (!('run' in finishJob)) throw new Error('it takes its time')
  await finishJob.run('a')
  // Whoever has hit the row beside it notices.
  expect(vi.mocked(showToast).mock.lastCall?.[0].text).toBe('ARB-1 Erledigt\nGarage Huber · ZH 1')
  expect(await estimateRepo.get('a')).toMatchObject({
    status: 'Erledigt',
    currentVersion: 1,
    estimatePayload: { status: 'Erledigt', listDisplayDate: todayIso() },
  })
  expect(await auditService.getVersionsForEntity('estimate', 'a')).toMatchObject([
    { trigger: 'status_change', metadata: { snapshotReason: 'erledigt' } },
  ])

  // A change between the finishing and the undo. It has to survive, while the status and the day
  // go back.
  await estimateRepo.change('a', (job) => ({ ...job, kvaNr: '7' }))
  vi.mocked(showToast).mock.lastCall?.[0].action?.onClick()
  // The click isn't awaited, so the stored job is asked again until it fits.
  await vi.waitFor(async () =>
    expect(await estimateRepo.get('a')).toMatchObject({
      status: 'In Arbeit',
      kvaNr: '7',
      estimatePayload: { status: 'In Arbeit', listDisplayDate: '2026-01-05' },
    }),
  )
})

test.each([
  ['brings back the day that was planned', undefined, '2999-11-20'],
  ['leaves the day that was typed since', '2999-11-25', '2999-11-25'],
])('taking back that a job is done %s', async (_, typed, expected) => {
  const documentType = 'arbeitsrapport'
  // A planned day so far off that it can't be today by chance.
  const estimatePayload = { documentType, repairDate: '2999-11-20' } as const
  await estimateRepo.save({ id: 'a', status: 'In Arbeit', estimatePayload })
  await updateEstimateStatus('a', 'Erledigt')
  const done = await estimateRepo.get('a')
  // Finishing has put today in the place of the planned day.
  expect(done?.estimatePayload?.repairDate).toBe(todayIso())
  // In the first case today is written once more: the record is changed, but the day is still the
  // one that finishing had set, so 2999-11-20 returns. In the second, 2999-11-25 differs from it
  // and stays.
  const repairDate = typed ?? todayIso()
  await estimateRepo.change('a', (job) => ({
    ...job,
    estimatePayload: { ...job.estimatePayload, repairDate },
  }))
  vi.mocked(showToast).mock.lastCall?.[0].action?.onClick()
  await vi.waitFor(async () =>
    expect(await estimateRepo.get('a')).toMatchObject({
      status: 'In Arbeit',
      estimatePayload: { repairDate: expected },
    }),
  )
})

/**
 * A draft with a number made from its id: '1' becomes KOST-1, which the tests look for later as
 * the previous number.
 */
const estimate = (id: string): EstimateRecord => ({
  id,
  reportNumber: `KOST-${id}`,
  status: 'Entwurf',
  totalCHF: 250,
  estimatePayload: { documentType: 'kostenvoranschlag', jobType: 'HAGEL', status: 'Entwurf' },
})

test('two estimates accepted at once become reports with two numbers, one accepted twice gets one', async () => {
  await estimateRepo.save(estimate('1'))
  await estimateRepo.save(estimate('2'))
  const accept = (id: string) => updateEstimateStatus(id, 'Akzeptiert')
  // All three start before any has ended. The third wants the same estimate as the first, and
  // finds a report by the time its turn comes.
  const results = await Promise.allSettled([accept('1'), accept('2'), accept('1')])
  expect(results.map(({ status }) => status)).toEqual(['fulfilled', 'fulfilled', 'rejected'])
  const jobs = await Promise.all(['1', '2'].map((id) => estimateRepo.get(id)))
  // A set drops duplicates, so a size of 2 means two different numbers.
  expect(new Set(jobs.map((job) => job?.reportNumber)).size).toBe(2)
  expect(jobs[0]).toMatchObject({
    status: 'Neu',
    totalCHF: 250,
    previousDocumentNumber: 'KOST-1',
    estimatePayload: { documentType: 'arbeitsrapport', status: 'Neu', documentDate: todayIso() },
  })
})

test('a double click on the next step takes none after it', async () => {
  await estimateRepo.save(estimate('1'))
  if (!('run' in acceptJob)) throw new Error('it takes its time')
  await acceptJob.run('1')
  // The second click finds the report at 'Neu'. It must not count as a wish for the step that
  // follows.
  await acceptJob.run('1')
  expect(await estimateRepo.get('1')).toMatchObject({ status: 'Neu' })
})

test('an acceptance is taken back under the number that the customer has, unless the report was changed', async () => {
  // Accepting overwrites the creation time, the previous number and the document date. With values
  // of their own here, the comparison below shows that they really come back.
  const first = {
    ...estimate('1'),
    createdAt: '2026-01-05T10:00:00.000Z',
    previousDocumentNumber: 'X',
  }
  await estimateRepo.save({
    ...first,
    estimatePayload: { ...first.estimatePayload, documentDate: '2026-01-05' },
  })
  // Read back from the database, since saving adds fields of its own. Three of them change with
  // every write and are compared loosely below.
  const before = await estimateRepo.get('1')
  const takeBack = () => vi.mocked(showToast).mock.lastCall?.[0].action?.onClick()
  await updateEstimateStatus('1', 'Akzeptiert')
  takeBack()
  await vi.waitFor(async () =>
    expect(await estimateRepo.get('1')).toEqual({
      ...before,
      stamps: expect.anything(),
      version: expect.any(Number),
      updatedAt: expect.any(String),
    }),
  )

  await updateEstimateStatus('1', 'Akzeptiert')
  // Sending the report by mail writes the record and moves `updatedAt`, so the undo no longer
  // finds the report it was offered for.
  await estimateRepo.change('1', (job) => ({ ...job, emailSentAt: '2026-01-06' }))
  const mailed = await estimateRepo.get('1')
  takeBack()
  await vi.waitFor(() =>
    expect(showToast).toHaveBeenLastCalledWith(expect.objectContaining({ tone: 'error' })),
  )
  // The refused undo has left nothing behind, not even a new `updatedAt`.
  expect(await estimateRepo.get('1')).toEqual(mailed)
})

test('a billed job is not cancelled, whatever reason is given', async () => {
  await db.invoices.add({ id: 'r', invoiceNumber: 'RE-42', invoiceStatus: 'Rechnung erstellt' })
  await estimateRepo.save({ ...estimate('1'), status: 'Erledigt', invoiceId: 'r' })
  await expect(cancelEstimate('1', 'a mistake')).rejects.toThrow('RE-42')
  // The job keeps its `invoiceId`, but a cancelled invoice blocks nothing, so the same call now
  // succeeds.
  await db.invoices.update('r', { invoiceStatus: 'Storniert' })
  await cancelEstimate('1', 'a mistake')
  expect(await estimateRepo.get('1')).toMatchObject({
    status: 'Storniert',
    cancellationReason: 'a mistake',
    estimatePayload: { status: 'Storniert' },
  })
  // A cancelled job is locked, and no later status gets past that.
  await expect(updateEstimateStatus('1', 'Akzeptiert')).rejects.toThrow('gesperrt')
})

test('a billed report stays finished, whoever would set it back', async () => {
  await db.invoices.add({ id: 'r', invoiceNumber: 'RE-42', invoiceStatus: 'Rechnung erstellt' })
  const report = (id: string): EstimateRecord => ({
    ...estimate(id),
    status: 'In Arbeit',
    estimatePayload: { documentType: 'arbeitsrapport', status: 'In Arbeit' },
  })
  await estimateRepo.save(report('1'))
  await updateEstimateStatus('1', 'Erledigt')
  // Kept while the job has no invoice. The link is added after it, so the undo meets a bill that
  // wasn't there when it was offered.
  const takeBack = vi.mocked(showToast).mock.lastCall?.[0].action?.onClick
  await estimateRepo.change('1', (job) => ({ ...job, invoiceId: 'r' }))
  takeBack?.()
  await vi.waitFor(() =>
    expect(showToast).toHaveBeenLastCalledWith({
      text: expect.stringContaining('RE-42'),
      tone: 'error',
    }),
  )
  // Setting the status directly is refused for the same bill as the undo.
  await expect(updateEstimateStatus('1', 'Neu')).rejects.toThrow('RE-42')
  expect((await estimateRepo.get('1'))?.status).toBe('Erledigt')

  // An earlier release has left it behind its bill; what its subcontractor reports still counts.
  await estimateRepo.save({ ...report('2'), invoiceId: 'r' })
  await db.sub_assignments.add({ id: 's', estimateId: '2', workStatus: 'Zugewiesen' })
  // The assignment takes the new work status, while the billed job stays at 'In Arbeit' and raises
  // no error.
  await changeWorkStatus({ id: 's' }, 'Erledigt')
  expect((await estimateRepo.get('2'))?.status).toBe('In Arbeit')
  expect(await db.sub_assignments.get('s')).toMatchObject({ workStatus: 'Erledigt' })
})

test('a note that is typed while the estimate is accepted is saved into the report', async () => {
  vi.stubGlobal('window', { scrollTo: () => undefined })
  await estimateRepo.save(estimate('1'))
  await openRecordInEditor('1')
  // Stands in the editor alone; the stored estimate doesn't have the note when it is accepted.
  changeEstimate((job) => ({ ...job, notiz: 'typed' }))
  await updateEstimateStatus('1', 'Akzeptiert')
  const accepted = await estimateRepo.get('1')
  // A second stored change behind the editor's back, so that saving has to bring together the
  // typed note and two changes of status.
  await updateEstimateStatus('1', 'In Arbeit')
  expect(await saveCurrentEstimate()).toBe('1')
  // Nobody typed over what the two changes wrote, so saving has no conflict to ask about.
  expect(showConfirm).not.toHaveBeenCalled()
  expect(await estimateRepo.get('1')).toMatchObject({
    status: 'In Arbeit',
    reportNumber: accepted?.reportNumber,
    estimatePayload: { documentType: 'arbeitsrapport', notiz: 'typed' },
  })
})

test('a job that the customer has is opened after a question, and stays as he has it', async () => {
  vi.stubGlobal('window', { scrollTo: () => undefined })
  await estimateRepo.save({ ...estimate('1'), emailSentAt: '2026-01-05T10:00:00.000Z' })
  const versions = () => auditService.getVersionsForEntity('estimate', '1')
  if (!('open' in editJob)) throw new Error('it opens the editor')
  // The first attempt is declined, the second agreed to.
  vi.mocked(showConfirm).mockResolvedValueOnce(false).mockResolvedValueOnce(true)
  editJob.open('1')
  await vi.waitFor(() => expect(showConfirm).toHaveBeenCalledOnce())
  // Declining leaves no version behind.
  expect(await versions()).toEqual([])
  editJob.open('1')
  await vi.waitFor(() => expect(useOpenJob.getState().currentEstimateId).toBe('1'))
  // Agreeing has kept one version, marked as an edit after sending, before anything was typed.
  expect(await versions()).toMatchObject([{ metadata: { trigger: 'post_send_edit' } }])
})
