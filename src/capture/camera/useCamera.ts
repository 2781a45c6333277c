import { useEffect, useState } from 'react'
import {
  type Camera,
  type CameraFailure,
  classifyCameraFailure,
  openCamera,
  stopStream,
} from './openCamera'

type Run = { camera?: Camera; failure?: CameraFailure }

/** Runs as long as the component stands, and not a moment longer: its light would stay on. */
export function useCamera() {
  const [wanted, setWanted] = useState<{ deviceId?: string | undefined }>({})
  const [run, setRun] = useState<Run>({})
  useEffect(() => {
    let isWanted = true
    let stream: MediaStream | undefined
    const end = (failure: CameraFailure) => isWanted && setRun({ failure })
    async function start() {
      try {
        const camera = await openCamera(wanted.deviceId)
        stream = camera.stream
        if (!isWanted) return stopStream(stream)
        // Pulled out, or taken by another program.
        stream.getVideoTracks()[0]?.addEventListener('ended', () => end('start_failed'))
        setRun({ camera })
      } catch (failure) {
        console.warn('[camera]', failure)
        end(classifyCameraFailure(failure))
      }
    }
    setRun({})
    void start()
    return () => {
      isWanted = false
      stopStream(stream)
    }
  }, [wanted])
  return { ...run, start: (deviceId?: string) => setWanted({ deviceId }) }
}
