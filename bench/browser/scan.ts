import { beginFrames } from '../../src/capture/scan/frames'
import { buildScanImage, loadScanPhoto } from '../../src/capture/scan/scanPhoto'
import { compressImage } from '../../src/host/photos/imageTools'

const RUNS = 15

/** As large as a phone makes them, and as hard to encode. */
async function paintPhoto() {
  const canvas = new OffscreenCanvas(4032, 3024)
  const context = canvas.getContext('2d')
  for (let line = 0; line < 20_000; line++) {
    if (!context) break
    context.fillStyle = `hsl(${line % 360} 60% ${line % 90}%)`
    context.fillRect((line * 7919) % 4032, (line * 6007) % 3024, 60, 40)
  }
  const blob = await canvas.convertToBlob({ type: 'image/jpeg', quality: 0.9 })
  return new File([blob], 'photo.jpg', { type: 'image/jpeg' })
}

async function timed(action: () => unknown) {
  const start = performance.now()
  await action()
  return performance.now() - start
}

async function comparePhotos() {
  const file = await paintPhoto()
  const photo = await loadScanPhoto(file)
  const frames = beginFrames({ mode: 'fahrzeugausweis', region: 'CH', memory: {} }, photo)
  const times = { scan: [] as number[], job: [] as number[] }
  for (let run = 0; run < RUNS; run++) {
    times.scan.push(await timed(() => buildScanImage(photo, frames)))
    times.job.push(await timed(() => compressImage(file)))
  }
  return times
}

const works = { comparePhotos }
export type Works = typeof works
Object.assign(globalThis, { works })
