import type { EstimateRecord } from '../src/data/records/estimate'
import { estimateRepo } from '../src/data/repository/estimateRepo'
import { storeSettings } from '../src/data/state/settings'
import { sampleHailJob } from '../src/documents/samples/sampleJobs'
import { exportJobTransfer } from '../src/jobFiles/handOver/exportJobTransfer'
import { getBillingContext } from '../src/jobs/pricing/billingContext'
import { priceStoredJob } from '../src/jobs/pricing/priceStoredJob'
import { bytesToBase64 } from '../src/utils/base64'

function takePhoto(text: string) {
  const canvas = document.createElement('canvas')
  const context = canvas.getContext('2d')
  context?.fillText(text, 10, 50)
  return canvas.toDataURL('image/jpeg')
}

async function storeJob(photoCount: number) {
  const settings = {
    region: 'CH',
    company: 'Beulen AG',
    subSenderId: 'sender',
    hourlyRate: 190,
  } as const
  storeSettings((now) => ({ ...now, ...settings }))
  const job: EstimateRecord = {
    ...sampleHailJob(6, settings, { status: 'Entwurf' }),
    id: 'sent',
    status: 'Entwurf',
    reportNumber: 'KOST-7',
    customerName: 'Garage Seefeld',
    customerSnapshot: { id: 'x', company: 'Garage Seefeld', email: 'info@seefeld.example' },
  }
  const { total = 0 } = priceStoredJob(job, job.estimatePayload ?? {}, getBillingContext())
  await estimateRepo.save({ ...job, totalCHF: total })
  const photos = Array.from({ length: photoCount }, (_, sortOrder) => ({
    id: `photo-${sortOrder}`,
    estimateId: 'sent',
    sortOrder,
    compressedDataUrl: takePhoto(`${sortOrder}`),
  }))
  await estimateRepo.bulkSavePhotos(photos)
}

async function send(transferId: string, mode: 'full' | 'shared', encryptionKey?: string) {
  const message = 'Fotos vom Dach fehlen noch, liefere ich morgen nach.\nGruss, Reto'
  const exportedAt = new Date().toISOString()
  const file = await exportJobTransfer('sent', {
    transferId,
    mode,
    encryptionKey,
    exportedAt,
    message,
  })
  return bytesToBase64(new Uint8Array((await file?.arrayBuffer()) ?? []))
}

const jobFiles = { storeJob, send }

declare global {
  interface Window {
    jobFiles: typeof jobFiles
  }
}

window.jobFiles = jobFiles
