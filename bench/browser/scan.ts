/*
 * Times the preparation of a scan image against the compression of a job photo, 15 times each on
 * the same painted picture, and returns both lists.
 */
import { beginFrames } from '../../src/capture/scan/frames'
import { buildScanImage, loadScanPhoto } from '../../src/capture/scan/scanPhoto'
import { compressImage } from '../../src/host/photos/imageTools'
import { paintPhoto } from './paintPhoto'

const RUNS = 15

async function timed(action: () => unknown) {
  const start = performance.now()
  await action()
  return performance.now() - start
}

async function comparePhotos() {
  const file = new File([new Uint8Array(await paintPhoto())], 'photo.jpg')
  const photo = await loadScanPhoto(file)
  // Photo and frames are prepared once before the loop, so the scan times cover building the image
  // but not loading the photo or setting up its frames.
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
