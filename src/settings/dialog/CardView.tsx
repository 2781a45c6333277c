/*
 * Draws one settings card, either with a title of its own, open, or folded. When the card becomes
 * the wanted one, useMark puts a ring around it and has leadTo scroll there and focus a field. The
 * ref ties both together, so Card has to pass it on to its element.
 */
import { type ComponentProps, memo, useLayoutEffect, useRef, useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { Card } from '../../ui/Card'
import { cx } from '../../ui/cx'
import { LazyPart } from '../../ui/LazyPart'
import { Section } from '../../ui/Section'
import { cardTitle } from '../cardTitle'
import { keepInView } from '../keepInView'
import type { SettingsCard } from '../settingsCard'
import { leadTo } from './leadTo'

const MARKED_MS = 1_800

type Props = { card: SettingsCard; isWanted: boolean; wantedLabel: string | undefined }

/** Scrolls to itself and stands out for a moment when somebody was led to it. */
export const CardView = memo(function CardView({ card, isWanted, wantedLabel }: Props) {
  const { t } = useI18n()
  const title = useSettings((settings) => cardTitle(card, t, settings))
  const place = useRef<HTMLElement>(null)
  const isMarked = useMark(place, isWanted, wantedLabel)
  const frame: ComponentProps<typeof Card> = {
    ref: place,
    // On the phone cards reach the edges.
    className: cx('scroll-mt-3 max-sm:-mx-3', isMarked && 'ring-3 ring-amber-400'),
  }
  if (card.drawsTitle) {
    return (
      <Card {...frame} data-settings-section={card.section} flush>
        <LazyPart part={card.part} />
      </Card>
    )
  }
  const content = (
    <>
      {card.effect && (
        <p className="text-ink-soft -mt-1 mb-3 text-xs">{t[`settings.effect.${card.effect}`]}</p>
      )}
      <LazyPart part={card.part} />
    </>
  )
  if (!card.isFolded) {
    return (
      <Card {...frame} data-settings-section={card.section} title={title}>
        {content}
      </Card>
    )
  }
  // The changing key mounts the Section anew, so defaultOpen is read again whenever isWanted
  // turns. Without it a folded card would stay closed when somebody is led to it later.
  return (
    <Card {...frame} data-settings-section={card.section} flush>
      <Section level={2} title={title} key={String(isWanted)} defaultOpen={isWanted}>
        <div ref={keepInView}>{content}</div>
      </Section>
    </Card>
  )
})

function useMark(
  place: { current: HTMLElement | null },
  isWanted: boolean,
  label: string | undefined,
) {
  const [isMarked, setMarked] = useState(false)
  // Another label within the same card starts this again, with a new scroll and a full 1.8 seconds
  // of ring.
  useLayoutEffect(() => {
    if (!isWanted) return
    setMarked(true)
    // The cards above take their height first.
    const frame = requestAnimationFrame(() => {
      if (place.current) leadTo(place.current, label)
    })
    const timer = setTimeout(() => setMarked(false), MARKED_MS)
    // Runs when the card is no longer wanted, the label changes or the card goes. A late frame
    // would otherwise steal the focus, and with the timer cleared nothing else would take the ring
    // away.
    return () => {
      cancelAnimationFrame(frame)
      clearTimeout(timer)
      setMarked(false)
    }
  }, [place, isWanted, label])
  return isMarked
}
