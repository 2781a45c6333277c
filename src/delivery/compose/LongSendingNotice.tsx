/*
 * Shows a warning and a button to leave once a mail has been on its way for two minutes. The outer
 * component mounts the inner one only while something is being sent, so each sending starts with a
 * fresh timer and a hidden notice.
 */
import { useEffect, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { useAndroidBackButton } from '../../utils/useAndroidBackButton'
import { useIsSending } from './useIsSending'

const LONG_MS = 120_000

type Props = { onLeave: () => void }

/** Large files over a slow line: the user may go on meanwhile, and is told the result. */
export function LongSendingNotice(props: Props) {
  return useIsSending() && <LateNotice {...props} />
}

function LateNotice({ onLeave }: Props) {
  const { t } = useI18n()
  const [isLong, setLong] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), LONG_MS)
    // A sending that ends before the two minutes unmounts this, and the timer must not fire
    // afterwards.
    return () => clearTimeout(timer)
  }, [])
  useAndroidBackButton(onLeave, isLong)
  return (
    isLong && (
      <Notice tone="warning" className="mb-3">
        <p className="mb-2">{t.emailSendStuckNote}</p>
        <Button stopsWork onClick={onLeave}>
          {t.emailSendStuckClose}
        </Button>
      </Notice>
    )
  )
}
