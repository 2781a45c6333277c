import 'fake-indexeddb/auto'
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { NoticeDialog } from '../dialogs/NoticeDialog'
import { showAlert } from '../dialogs/notice'
import { JobFileDialog } from '../jobFiles/opening/JobFileDialog'
import { receiveJobFile, shownFile } from '../jobFiles/opening/receivedFiles'
import { useJobList, useLiveJobList } from '../lists/loadEstimatesList'
import { generateEncryptionKey } from '../records/contacts/partnerKey'
import type { EstimateRecord } from '../records/types/estimate'
import type { PackedPhoto } from '../storage/jobFiles/packagePhotos'
import { writePackage } from '../storage/jobFiles/writePackage'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { freshDatabaseForEachTest } from '../storage/repository/testDatabase'
import { useMasterLists } from '../storage/stores/masterLists'
import { useSettings } from '../storage/stores/settings'
import { JOB_FILE_KINDS } from './jobFileKinds'

const KEY = 'PDR-AAECAwQFBgcICQoLDA0ODxAREhMUFRYXGBkaGxwdHh8'

function Application() {
  useLiveJobList()
  return (
    <>
      <JobFileDialog kinds={JOB_FILE_KINDS} />
      <NoticeDialog />
    </>
  )
}

freshDatabaseForEachTest()
beforeEach(() => {
  vi.spyOn(console, 'warn').mockReturnValue()
  vi.spyOn(window, 'scrollTo').mockReturnValue()
  useSettings.setState({ region: 'CH', company: 'Dellen GmbH', subSenderId: 'here' }, true)
  render(<Application />)
})
afterEach(() => {
  cleanup()
  shownFile.close()
  shownFile.close()
  useJobList.setState(useJobList.getInitialState(), true)
  useMasterLists.setState(useMasterLists.getInitialState(), true)
})

const PICTURE = Uint8Array.of(255, 216, 255, 224)
const photo = (id: string, content = PICTURE): PackedPhoto => ({ photo: { id }, content })

const MANIFEST = {
  kind: 'transfer',
  formatVersion: 1,
  transferId: 't',
  mode: 'full',
  sender: { senderId: 'there', company: 'Beulen AG' },
  job: {
    originalReportNumber: 'R-7',
    customerName: 'Mueller & Co',
    vehicle: { make: 'VW', model: 'Golf', plate: 'ZH 1' },
    photoCount: 2,
    frozenGrossTotal: 1234.5,
    billsInChf: false,
  },
}

const JOB = {
  customerName: 'Mueller & Co',
  customerSnapshot: { company: 'Mueller & Co', hourlyRate: 300, notiz: 'zahlt spät' },
  estimatePayload: { documentType: 'arbeitsrapport', jobType: 'HAGEL', profileId: 'vffs_2015' },
}

type Changes = {
  manifest?: object
  job?: object
  photos?: PackedPhoto[]
  key?: string
  change?: (bytes: Uint8Array<ArrayBuffer>) => Uint8Array<ArrayBuffer>
}

/** As another program or a broken mail might bring it. */
async function open(filename: string, changes: Changes = {}) {
  const { manifest, job, photos = [photo('a'), photo('b')], key, change } = changes
  const file = await writePackage({
    manifest: { ...MANIFEST, ...manifest },
    record: { path: 'payload/estimate.json', content: { ...JOB, ...job } },
    photos,
    ...(key && { key }),
  })
  const bytes = new Uint8Array(await file.arrayBuffer())
  receiveJobFile({ blob: new Blob([change?.(bytes) ?? bytes]), filename })
}

const findButton = (name: string) => screen.findByRole('button', { name })
const queryButton = (name: string) => screen.queryByRole('button', { name })
const readJob = async (): Promise<EstimateRecord | undefined> => (await estimateRepo.list())[0]

const flipByte = (at: number) => (bytes: Uint8Array<ArrayBuffer>) =>
  bytes.map((byte, index) => (index === at ? byte ^ 1 : byte))

test.each<[string, string, Changes]>([
  ['is cut off', 'beschädigt', { change: (bytes) => bytes.slice(0, -9) }],
  ['has another byte', 'beschädigt', { change: flipByte(60) }],
  ['is no package', 'beschädigt', { change: () => new TextEncoder().encode('PK? Nein') }],
  ['has a text for entries', 'beschädigt', { job: { estimatePayload: 'a text' } }],
  ['has no id', 'beschädigt', { manifest: { transferId: '' } }],
  ['is of a later release', 'Neuere Programmversion nötig', { manifest: { formatVersion: 2 } }],
  ['is encrypted in a new way', 'neueren Version', { key: KEY, change: flipByte(11) }],
  ['is of another region', 'Andere Region', { manifest: { region: 'DE' } }],
  [
    'is billed in another currency',
    'Andere Abrechnungswährung',
    { manifest: { job: { billsInChf: true } } },
  ],
  ['is from here', 'Ihre eigene Übergabe-Datei', { manifest: { sender: { senderId: 'here' } } }],
])('a file that %s can only be closed, and says why', async (_, text, changes) => {
  await open('x.zvx', changes)
  await screen.findAllByText(new RegExp(text))
  expect(queryButton('Importieren')).toBeNull()
  expect(await readJob()).toBeUndefined()
})

test('a job is taken over with one click, with the customer whose name is only written otherwise', async () => {
  const customer = { id: 'c', company: 'Müller & Co.', hourlyRate: 99 }
  useMasterLists.setState({ customers: [customer] })
  const own = { invoiceId: 'i', isArchived: true, quittungId: 'q', kvaNr: '889' }
  const photos = [photo('a'), photo('b', new TextEncoder().encode('<script>'))]
  await open('a.zvx', { job: own, photos })
  await open('a.zvx')
  await screen.findByText('Die Datei enthält 1 Fotos, angekündigt waren 2.')
  await screen.findByText('Müller & Co. · abweichende Schreibweise')
  fireEvent.click(await findButton('Importieren'))

  // The same file was opened twice: the second one only leads to the job.
  await screen.findByText('Diese Übergabe wurde bereits als ARB-001 importiert.')
  const job = await readJob()
  expect(job).toMatchObject({
    reportNumber: 'ARB-001',
    status: 'Neu',
    kvaNr: '',
    customerName: 'Müller & Co.',
    customerSnapshot: customer,
    estimatePayload: { customerId: 'c' },
  })
  for (const name of ['invoiceId', 'isArchived', 'quittungId']) expect(job).not.toHaveProperty(name)
  expect(await estimateRepo.getPhotosForEstimate(job?.id ?? '')).toHaveLength(1)
})

test('a key is asked for until it fits, and those of partners are tried before', async () => {
  await open('a.zvx', { key: KEY })
  const field = await screen.findByLabelText('Diese Datei ist verschlüsselt')
  const enter = async (value: string) => {
    fireEvent.change(field, { target: { value } })
    fireEvent.click(await findButton('Entschlüsseln'))
  }
  await enter(generateEncryptionKey())
  await screen.findByText('Falscher Schlüssel. Bitte erneut versuchen.')
  await enter(`${KEY.slice(0, 20)}\n ${KEY.slice(20)}`)
  await screen.findByText('Golf', { exact: false })
  fireEvent.click(await findButton('Abbrechen'))
  await waitFor(() => expect(queryButton('Abbrechen')).toBeNull())

  const subcontractors = [{ id: 's', encryptionKey: generateEncryptionKey() }]
  useMasterLists.setState({ subcontractors: [...subcontractors, { id: 'r', encryptionKey: KEY }] })
  await open('b.zvx', { key: KEY })
  await findButton('Importieren')
  shownFile.close()
  await open('c.zvx', { key: KEY, change: flipByte(99) })
  await screen.findByText(/beschädigt/)
})

test('the own file says that it is one, without its key, which the job holds', async () => {
  await estimateRepo.save({
    id: 'a',
    transferredTo: { transferId: 't', mode: 'full', encryptionKey: KEY },
  })
  await open('a.zvx', { key: KEY })
  await screen.findByText(/Ihre eigene Übergabe-Datei/)
})

test('a question that is open when a file arrives is answered first', async () => {
  act(() => showAlert('Der Ordner ist weg'))
  await open('a.zvx')
  await new Promise((resolve) => setTimeout(resolve, 100))
  expect(queryButton('Importieren')).toBeNull()
  fireEvent.click(await findButton('OK'))
  await findButton('Importieren')
})
