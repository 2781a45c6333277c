/** Enough for a report; the job shrinks it to its own measure. */
const MAX_EDGE = 1920
const QUALITY = 0.92

const nameFor = (time: Date) => `kamera-${time.toISOString().replace(/[:.]/g, '-')}.jpg`

/** What the camera sees now; nothing while it shows no picture. */
export async function takeFrame(video: HTMLVideoElement): Promise<File | undefined> {
  const { videoWidth, videoHeight } = video
  if (!videoWidth || !videoHeight) return undefined
  const scale = Math.min(1, MAX_EDGE / Math.max(videoWidth, videoHeight))
  const canvas = document.createElement('canvas')
  canvas.width = Math.round(videoWidth * scale)
  canvas.height = Math.round(videoHeight * scale)
  canvas.getContext('2d')?.drawImage(video, 0, 0, canvas.width, canvas.height)
  const name = nameFor(new Date())
  const blob = await new Promise<Blob | null>((resolve) =>
    canvas.toBlob(resolve, 'image/jpeg', QUALITY),
  )
  return blob ? new File([blob], name, { type: 'image/jpeg' }) : undefined
}
