import { useLayoutEffect, useRef, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Card } from '../../ui/Card'
import { LazyPart } from '../../ui/LazyPart'
import type { SettingsCard } from '../settingsCard'

const MARKED_MS = 1_800

/** Scrolls to itself and stands out for a moment when somebody was led to it. */
export function CardView({ card, isWanted }: { card: SettingsCard; isWanted: boolean }) {
  const { t } = useI18n()
  const place = useRef<HTMLElement>(null)
  const isMarked = useMark(place, isWanted)
  return (
    <Card
      ref={place}
      data-settings-section={card.section}
      title={t[card.title]}
      className={isMarked ? 'scroll-mt-3 ring-3 ring-amber-400' : 'scroll-mt-3'}
    >
      {card.effect && (
        <p className="text-ink-soft -mt-1 mb-3 text-xs">{t[`settings.effect.${card.effect}`]}</p>
      )}
      <LazyPart part={card.part} />
    </Card>
  )
}

function useMark(place: { current: HTMLElement | null }, isWanted: boolean) {
  const [isMarked, setMarked] = useState(false)
  useLayoutEffect(() => {
    if (!isWanted) return
    setMarked(true)
    // The cards above take their height first.
    const frame = requestAnimationFrame(() => {
      place.current?.scrollIntoView({ behavior: 'smooth', block: 'start' })
      // A finger's keyboard would cover what was looked for.
      if (!matchMedia('(pointer: coarse)').matches) {
        const field = place.current?.querySelector<HTMLElement>('input, select, textarea, button')
        field?.focus({ preventScroll: true })
      }
    })
    const timer = setTimeout(() => setMarked(false), MARKED_MS)
    return () => {
      cancelAnimationFrame(frame)
      clearTimeout(timer)
      setMarked(false)
    }
  }, [place, isWanted])
  return isMarked
}
