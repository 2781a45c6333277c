/*
 * Shows a button and, once that is clicked or "?" is pressed, a dialog that lists keys with their
 * meanings. Both ways set the same open state, and the dialog is mounted only while it is true, so
 * the list is built on opening.
 */
import { useEffect, useState } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import type { TextTable } from '../locales/types'
import { Button } from './Button'
import { Dialog } from './Dialog'
import { isLayerOpen } from './isLayerOpen'
import { Kbd } from './Kbd'

/** The keys, and what they do. */
export type KeyMeaning = readonly [keys: readonly string[], text: string]

/**
 * The texts of the list are the React keys of its rows and must differ from each other, as must
 * the keys within one entry.
 */
type Props = { listKeys: (t: TextTable) => readonly KeyMeaning[] }

/** The keys of a screen, for whoever asks with "?". */
export function KeysHelp({ listKeys }: Props) {
  const { t } = useI18n()
  const [isOpen, setOpen] = useState(false)
  useQuestionKey(() => setOpen(true))
  return (
    <>
      <Button
        variant="ghost"
        size="sm"
        className="coarse:hidden justify-self-start max-lg:hidden"
        onClick={() => setOpen(true)}
      >
        {t.keysTitle} <Kbd>?</Kbd>
      </Button>
      {isOpen && (
        <Dialog title={t.keysTitle} size="sm" closeOnBackdrop onClose={() => setOpen(false)}>
          <dl className="grid grid-cols-[auto_1fr] items-center gap-x-4 gap-y-2">
            {listKeys(t).map(([keys, text]) => (
              <div key={text} className="contents">
                <dt className="flex gap-1">
                  {keys.map((key) => (
                    <Kbd key={key}>{key}</Kbd>
                  ))}
                </dt>
                <dd>{text}</dd>
              </div>
            ))}
          </dl>
        </Dialog>
      )}
    </>
  )
}

/** No number holds a question mark, so the key is free in such a field as well. */
const TEXTS = ':is(input, textarea):not([inputmode=numeric], [inputmode=decimal])'

/**
 * The effect has no dependency list, so the listener is replaced after each render and calls the
 * latest `act`.
 */
function useQuestionKey(act: () => void) {
  useEffect(() => {
    function hear(event: KeyboardEvent) {
      const isText = event.target instanceof Element && event.target.matches(TEXTS)
      // In a text field "?" stays a character to type. In a numeric or decimal field the key gets
      // past this check, and `preventDefault` keeps the character out of the field.
      if (event.key !== '?' || isText || isLayerOpen()) return
      event.preventDefault()
      act()
    }
    window.addEventListener('keydown', hear)
    return () => window.removeEventListener('keydown', hear)
  })
}
