/*
 * Shows the dents of the open job panel by panel, with the removal work of each panel and the flat
 * services below. The dents live in the open-job store; the table itself keeps only which dent is
 * unfolded and whether the picker is open. Adding and duplicating change the store first and then
 * call goTo, which unfolds the new row and moves the focus there. Removing keeps the job from
 * before, so that the toast can bring the dent back.
 */
import { Plus } from 'lucide-react'
import { useCallback, useRef, useState } from 'react'
import { flushSync } from 'react-dom'
import { useShallow } from 'zustand/react/shallow'
import type { DentTableSettings } from '../../../engine/parking/dentTableSettings'
import { trimmedText } from '../../../engine/values'
import { getFullLabel } from '../../../locales/getFullLabel'
import { useI18n } from '../../../locales/LocaleProvider'
import { changeEstimate, changeOpenJob, recallJob, useOpenJob } from '../../../state/openJob'
import { Button } from '../../../ui/Button'
import { showToast } from '../../../ui/toasts'
import { shortRandomId } from '../../../utils/shortRandomId'
import { createDentTableDent } from '../../shared/createDentTableDent'
import { gridCell } from '../../shared/gridKeys'
import { DamagedCar } from '../DamagedCar'
import { goOnToNextValue } from '../goOnToNextValue'
import { PanelPickerModal } from '../PanelPickerModal'
import { DentRow } from './DentRow'
import { DentServices } from './DentServices'
import { useDentSettings } from './dentSettings'
import {
  addDent,
  type Dent,
  duplicateDent,
  listDentPanels,
  listPanelDents,
  removeDent,
  restoreDent,
} from './dentTableChanges'
import { PanelRr } from './PanelRr'

/** Parking damage that is priced dent by dent, from a table of sizes. */
export function DentTable() {
  const { t } = useI18n()
  const settings = useDentSettings()
  // Names are compared one by one, so a new size or price in a dent does not render the whole
  // table through this subscription.
  const names = useOpenJob(useShallow((job) => listDentPanels(job.currentEstimate)))
  const [isPicking, setPicking] = useState(false)
  // A single id, so unfolding one dent folds up the one before.
  const [idInUse, setIdInUse] = useState<string>()
  const list = useRef<HTMLDivElement>(null)

  /** The new dent unfolds, and the keyboard goes on in it. */
  const goTo = useCallback((id: string | undefined) => {
    // Renders at once, so that the fields of the row are in the document when the microtask looks
    // for them. With an ordinary state update they might not be there yet.
    flushSync(() => {
      setIdInUse(id)
      setPicking(false)
    })
    // The dialog gives the focus back first.
    queueMicrotask(() => {
      // Without an id nothing matches, and the optional calls below do nothing.
      const place = list.current?.querySelector(`[data-dent="${id}"]`)
      place?.scrollIntoView({ block: 'nearest' })
      // The line above has scrolled as little as needed already; a second scroll by the focus
      // would move the page again.
      place?.querySelector<HTMLElement>('[data-column]')?.focus({ preventScroll: true })
    })
  }, [])
  const add = (panelName: string, isCustom: boolean) => {
    const dent = createDentTableDent(panelName, settings, isCustom)
    changeEstimate((job) => addDent(job, dent))
    goTo(dent.id)
  }
  // Reads the store at the click and goes to the first dent of the panel. A panel without dents
  // gives undefined, which leaves every row folded.
  const open = (panelName: string) =>
    goTo(listPanelDents(useOpenJob.getState().currentEstimate, panelName)[0]?.id)
  const duplicate = useCallback(
    (dent: Dent) => {
      // Made here and not inside the change, so that goTo knows which row is the copy.
      const id = shortRandomId()
      changeEstimate((job) => duplicateDent(job, dent, id))
      goTo(id)
    },
    [goTo],
  )
  // Works from the current id and so needs no dependencies, which keeps the callback stable for
  // the memoized rows. With a open, a click on a folds it up, and a click on b opens b instead.
  const toggle = useCallback(
    (id: string | undefined) => setIdInUse((now) => (now === id ? undefined : id)),
    [],
  )

  return (
    <>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: the keys belong to the fields inside */}
      <div ref={list} onKeyDown={goOnToNextValue}>
        <DamagedCar panelNames={names} onAdd={add} onOpen={open}>
          {names.map((name) => (
            <DentPanel
              key={name}
              name={name}
              {...{ settings, idInUse }}
              isOnlyOne={names.length === 1}
              onAdd={add}
              onToggle={toggle}
              onDuplicate={duplicate}
            />
          ))}
          <div className="border-rule border-t px-4 py-2">
            <Button
              {...gridCell(0)}
              data-add-damage
              variant="ghost"
              icon={Plus}
              className="-ml-3"
              onClick={() => setPicking(true)}
            >
              {t.parkAddDamage}
            </Button>
          </div>
        </DamagedCar>
      </div>
      <DentServices settings={settings} />
      {isPicking && (
        <PanelPickerModal usedPanels={names} onSelect={add} onClose={() => setPicking(false)} />
      )}
    </>
  )
}

type PanelProps = {
  name: string
  settings: DentTableSettings
  idInUse: string | undefined
  /**
   * The only panel counts as in use even while all its dents are folded up.
   */
  isOnlyOne: boolean
  onAdd: (panelName: string, isCustom: boolean) => void
  onToggle: (id: string | undefined) => void
  onDuplicate: (dent: Dent) => void
}

function DentPanel(props: PanelProps) {
  const { name, settings, idInUse, isOnlyOne, onAdd, onToggle, onDuplicate } = props
  const { t, pdfFullLabels } = useI18n()
  // Keeps the former array while the dents in it are the same objects, so a change in one panel
  // does not reach the others through this subscription.
  const dents = useOpenJob(useShallow((job) => listPanelDents(job.currentEstimate, name)))
  const shownName = getFullLabel(pdfFullLabels, name) || '—'
  // Without the check for undefined, a dent that has no id would equal idInUse while nothing is
  // open, and its panel would count as in use.
  const isInUse = isOnlyOne || dents.some(({ id }) => id !== undefined && id === idInUse)
  // Stays the same until the texts change, so that memo can skip the rows.
  const remove = useCallback(
    (dent: Dent) => removeWithUndo(dent, t.parkDamageRemoved, t.vaultScanUndo),
    [t],
  )
  return (
    <section aria-label={shownName} className="border-rule border-t">
      <header className="flex min-h-11 items-center justify-between gap-3 pr-2 pl-4">
        <h3 className="min-w-0 truncate font-semibold">{shownName}</h3>
        <Button
          variant="ghost"
          size="sm"
          icon={Plus}
          onClick={() => onAdd(name, dents[0]?.isCustomPanel === true)}
        >
          {t.parkDentTableAddDent}
        </Button>
      </header>
      <ul>
        {dents.map((dent, index) => (
          <DentRow
            key={dent.id ?? index}
            name={shownName}
            {...{ dent, settings, onToggle, onDuplicate }}
            isOpen={dent.id !== undefined && dent.id === idInUse}
            onRemove={remove}
          />
        ))}
      </ul>
      <PanelRr panelName={name} {...{ shownName, settings, isInUse }} />
    </section>
  )
}

/** Nobody is asked before; a slip is taken back afterwards, and only that. */
function removeWithUndo(dent: Dent, text: string, undo: string) {
  // Has to be read before the change below, or the dent would be missing from before and could not
  // be restored.
  const { session, currentEstimate: before } = useOpenJob.getState()
  changeEstimate((job) => removeDent(job, dent))
  const onClick = () => {
    // The user may have gone on working or opened another job by now. The session leads back to
    // the job the dent came from, and the dent is put into that job as it is now, so later changes
    // stay. If the job cannot be recalled, nothing happens.
    const job = recallJob(session)
    if (!job) return
    const currentEstimate = restoreDent(job.currentEstimate, dent, before)
    changeOpenJob(job.session, { currentEstimate })
  }
  const name = trimmedText(dent.panelName)
  // The name is given by a function because replace would read signs such as $& in a plain string
  // as a pattern.
  showToast({ text: text.replace('{bauteil}', () => name), action: { label: undo, onClick } })
  // The pressed button disappears with its row and would take the focus along, so the keyboard
  // goes on at the button that adds damage.
  document.querySelector<HTMLElement>('[data-add-damage]')?.focus({ preventScroll: true })
}
