import { Check } from 'lucide-react'
import { type ComponentProps, type ReactNode, useEffect, useRef } from 'react'
import { shownMail } from '../../delivery/compose/openMails'
import { Button } from '../../ui/Button'
import { cx } from '../../ui/cx'
import { Section } from '../../ui/Section'
import { useIsPhone } from '../../ui/useMediaQuery'

type Props = {
  number: number
  title: string
  isDone: boolean
  /** What was done, in a few words. */
  detail?: ReactNode
  className?: string
  children: ReactNode
}

/** On the phone a step that is done is one line. */
export function CaseStep({ number, title, isDone, detail, className, children }: Props) {
  const heading = (
    <span className="flex items-center gap-2">
      <span
        className={cx(
          'flex size-5 shrink-0 items-center justify-center rounded-full text-xs font-semibold',
          isDone ? 'bg-emerald-100 text-emerald-900' : 'bg-desk text-ink-soft',
        )}
      >
        {isDone ? <Check aria-hidden className="size-3.5" /> : number}
      </span>
      {title}
    </span>
  )
  const isFolded = useIsPhone() && isDone
  if (isFolded) {
    return (
      <div className="border-rule -mx-4 border-y">
        <Section title={heading} detail={detail}>
          {children}
        </Section>
      </div>
    )
  }
  return (
    <section className={className}>
      <h3 className="mb-2 font-semibold">{heading}</h3>
      {children}
    </section>
  )
}

type NextProps = Omit<ComponentProps<typeof Button>, 'variant'> & { isNext: boolean }

/** Not while a question lies over it, nor out of a field. */
function takeFocus(button: HTMLElement) {
  const top = [...document.querySelectorAll('[role=dialog]')].at(-1)
  // A finger needs no focus, and the page would scroll away from what was opened.
  const isTouched = matchMedia('(pointer: coarse)').matches
  const isTyping = document.activeElement?.matches('[role=dialog] input')
  if (top?.contains(button) && !isTouched && !isTyping) button.focus({ preventScroll: true })
}

/** The next step has colour and focus, also when the button of the one before is gone. */
export function StepButton({ isNext, ...button }: NextProps) {
  const place = useRef<HTMLDivElement>(null)
  const isMailOpen = shownMail.use() !== null
  useEffect(() => {
    const own = place.current?.querySelector('button')
    if (isNext && own && !isMailOpen) takeFocus(own)
  }, [isNext, isMailOpen])
  return (
    <div ref={place} className="max-sm:*:w-full">
      <Button {...button} variant={isNext ? 'primary' : 'secondary'} />
    </div>
  )
}
