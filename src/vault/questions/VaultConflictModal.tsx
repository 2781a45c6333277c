/*
 * Lays open conflicts before the user and hands back a map from conflict key to the chosen side,
 * or to undefined where the decision is deferred. The map starts from the defaults, is changed by
 * single or bulk choices and goes out through answer on submit. Closing answers undefined instead,
 * and askAll then puts off the whole list. Rows are rendered a page at a time, and a marker below
 * the list enlarges it as the user scrolls.
 */
import { useEffect, useRef, useState } from 'react'
import { ValueButtons } from '../../dialogs/ValueButtons'
import type { ChosenValue } from '../../dialogs/valueQuestion'
import { formatShortDateTime } from '../../engine/format'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextKey } from '../../locales/types'
import type { StampedTable } from '../../records/merging/recordParts'
import { Badge } from '../../ui/Badge'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { type ConflictChoices, conflictQuestion } from './conflictQuestion'
import type { VaultConflict } from './vaultConflict'

const PAGE = 30

/** A key that was meant for the field below must not answer. */
const DEAF_MS = 600

type Request = NonNullable<ReturnType<typeof conflictQuestion.use>>

export function VaultConflictModal() {
  // Nothing is rendered while no question waits. The joined keys serve as the React key, so a list
  // with other keys gets fresh choices, position and opening time.
  const request = conflictQuestion.use()
  // Another question begins anew.
  return request && <Conflicts key={request.question.map(({ key }) => key).join()} {...request} />
}

function Conflicts({ question: conflicts, answer }: Request) {
  const { t } = useI18n()
  // Applying the untouched defaults still decides: answerConflict takes each as a confirmation and
  // leaves the row's values as they stand.
  const [chosen, setChosen] = useState<ConflictChoices>(() =>
    Object.fromEntries(conflicts.map(({ key, defaultChoice }) => [key, defaultChoice])),
  )
  const [next, setNext] = useState(0)
  const [shown, setShown] = useState(PAGE)
  const [openedAt] = useState(() => performance.now())
  // Deferred conflicts hold undefined and fall out: of 5 with 2 deferred, 3 count. At 0 the apply
  // button is disabled.
  const count = conflicts.filter(({ key }) => chosen[key]).length
  // With 3 conflicts, a choice at index 2 sets next to 3 and this turns true. It is the key of the
  // apply button because autoFocus acts only when an element is mounted.
  const isThrough = next >= conflicts.length
  const putOff = () => answer(undefined)

  function choose(index: number, value: ChosenValue) {
    const key = conflicts[index]?.key
    // A choice after 599 ms is dropped, one after 600 ms counts. The bulk buttons do not pass
    // through here.
    if (!key || performance.now() - openedAt < DEAF_MS) return
    // The state set below is not visible within this call, so a lone conflict has to be answered
    // with this object; chosen still holds the old value.
    const now = { ...chosen, [key]: value }
    if (conflicts.length === 1) answer(now)
    setChosen(now)
    setNext(index + 1)
    // The next row must be rendered to be marked as next: a choice at index 29 with 30 shown
    // raises the limit to 31. Math.max keeps a choice further up from shortening the list.
    setShown((count) => Math.max(count, index + 2))
  }
  // Reaches rows that are not rendered yet too, and replaces earlier single choices. Nothing is
  // answered before submit, and next stays where it was.
  const chooseAll = (value: ChosenValue | undefined) =>
    setChosen(Object.fromEntries(conflicts.map(({ key }) => [key, value])))

  return (
    <Dialog
      title={
        <span className="flex items-center gap-2">
          {t.vaultConflictTitle}
          <Badge>{conflicts.length}</Badge>
        </span>
      }
      onClose={putOff}
      onSubmit={() => answer(chosen)}
      footer={
        <>
          <span className="text-ink-soft mr-auto text-xs max-sm:w-full">
            {count > 0
              ? fillPlaceholders(t.vaultConflictPendingCount, { count, total: conflicts.length })
              : t.vaultConflictNoneDecided}
          </span>
          <Button onClick={putOff}>{t.vaultConflictClose}</Button>
          {/* Made anew after the last value, so that Enter then applies them. */}
          <Button
            key={String(isThrough)}
            autoFocus={isThrough}
            type="submit"
            variant="primary"
            disabled={count === 0}
          >
            {t.vaultConflictApply}
          </Button>
        </>
      }
    >
      <p className="text-ink-soft">{t.vaultConflictIntro}</p>
      {conflicts.length > 1 && (
        <div className="mt-3 flex flex-wrap items-center gap-2">
          <span className="text-ink-soft text-xs">{t.vaultConflictBulkLabel}</span>
          <Button size="sm" onClick={() => chooseAll('own')}>
            {t.vaultConflictBulkKeepLocal}
          </Button>
          <Button size="sm" onClick={() => chooseAll('other')}>
            {t.vaultConflictBulkUseVault}
          </Button>
          <Button size="sm" onClick={() => chooseAll(undefined)}>
            {t.vaultConflictBulkDefer}
          </Button>
        </div>
      )}
      <ul className="mt-2">
        {conflicts.slice(0, shown).map((conflict, index) => (
          <Conflict
            key={conflict.key}
            conflict={conflict}
            isFirstOfRecord={!isSameRecord(conflict, conflicts[index - 1])}
            chosen={chosen[conflict.key]}
            isNext={index === next}
            onChoose={(value) => choose(index, value)}
          />
        ))}
      </ul>
      {shown < conflicts.length && (
        <More
          key={shown}
          remaining={conflicts.length - shown}
          onReached={() => setShown((now) => now + PAGE)}
        />
      )}
    </Dialog>
  )
}

/**
 * Looks only at the row directly before, so a record gets one heading as long as its conflicts
 * stand side by side. The first row has none before it and gets a heading.
 */
const isSameRecord = (one: VaultConflict, before: VaultConflict | undefined) =>
  one.table === before?.table && one.id === before.id

/** What hangs on a job is asked about with it. */
const KINDS: { readonly [Table in StampedTable]: TextKey } = {
  estimates: 'vaultConflictKindEstimate',
  invoices: 'vaultConflictKindInvoice',
  receipts: 'peerUpdateKindReceipt',
  rentalAgreements: 'mietvertrag',
  assignments: 'vaultConflictKindEstimate',
  insurance_workflows: 'vaultConflictKindEstimate',
  sub_assignments: 'vaultConflictKindEstimate',
  sub_billing_statements: 'vaultConflictKindEstimate',
}

type ConflictProps = {
  conflict: VaultConflict
  isFirstOfRecord: boolean
  chosen: ChosenValue | undefined
  isNext: boolean
  onChoose: (value: ChosenValue) => void
}

/**
 * What remains in choice goes on to ValueButtons, so a prop added to ConflictProps lands there too
 * unless it is taken out here.
 */
function Conflict({ conflict, isFirstOfRecord, ...choice }: ConflictProps) {
  const { t } = useI18n()
  const { table, number, customerName, label, own, other, otherDevice } = conflict
  // A missing stamp is parsed as an empty string and becomes NaN, which is never greater than
  // anything.
  const [ownAt, otherAt] = [conflict.ownAt, conflict.otherAt].map((at) => Date.parse(at ?? ''))
  // Called for both sides with the stamps swapped: with own at 10:00 and other at 12:00, only the
  // other side gets the arrow. Equal stamps, or a missing one, mark neither.
  const describe = (who: string, at: number | undefined, than: number | undefined) => {
    const isNewer = at !== undefined && than !== undefined && at > than
    const when = formatShortDateTime(at)
    return [who, when, isNewer && `↑ ${t.vaultConflictNewerLabel}`].filter(Boolean).join(' · ')
  }
  return (
    <li className={isFirstOfRecord ? 'border-rule border-t py-3 first:border-0' : 'pb-3'}>
      {isFirstOfRecord && (
        <p className="mb-2 flex flex-wrap items-center gap-2">
          <Badge>{t[KINDS[table]]}</Badge>
          <span className="font-semibold">{number}</span>
          <span className="text-ink-soft truncate">{customerName}</span>
        </p>
      )}
      <ValueButtons
        {...choice}
        label={label}
        own={own}
        ownWho={describe(t.vaultConflictKeepLocalBtn, ownAt, otherAt)}
        other={other}
        otherWho={describe(otherDevice ?? t.vaultConflictUseVaultBtn, otherAt, ownAt)}
      />
    </li>
  )
}

/** Calls once it comes into view. */
function More({ remaining, onReached }: { remaining: number; onReached: () => void }) {
  const { t } = useI18n()
  const place = useRef<HTMLParagraphElement>(null)
  const reach = useRef(onReached)
  // Runs after each render, so that the observer below, which is made once per mount, calls the
  // latest onReached.
  useEffect(() => {
    reach.current = onReached
  })
  // A new observer reports at once whether its target is in view. Conflicts gives shown as the
  // key, so a longer list mounts a new marker, and one that is still in view loads the next page
  // too. A marker that stayed mounted would be silent until it had left the view and come back.
  useEffect(() => {
    const observer = new IntersectionObserver(
      ([entry]) => entry?.isIntersecting && reach.current(),
      { rootMargin: '200px' },
    )
    if (place.current) observer.observe(place.current)
    return () => observer.disconnect()
  }, [])
  return (
    <p ref={place} className="text-ink-soft py-3 text-center text-xs">
      {fillPlaceholders(t.vaultConflictLoadingMore, { remaining })}
    </p>
  )
}
