import { useState } from 'react'
import type { RegionCode } from '../../engine/types'
import { errorText } from '../../utils/errorText'
import type { Asking } from './agreeToReplace'
import { startDemo } from './startDemo'

/** For a button: whether it is at work, and why it did not get there. */
export function useStartDemo(asking: Asking, failureBefore = '') {
  const [isLoading, setLoading] = useState(false)
  const [failure, setFailure] = useState(failureBefore)

  async function load(region: RegionCode) {
    setFailure('')
    setLoading(true)
    try {
      await startDemo(region, asking)
    } catch (error) {
      console.warn('Demo load failed:', error)
      setFailure(errorText(error))
    } finally {
      setLoading(false)
    }
  }

  return { isLoading, failure, load }
}
