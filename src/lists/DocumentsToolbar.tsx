import { Ellipsis, ListFilter, Search } from 'lucide-react'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import { writeEntryCount } from '../locales/writeEntryCount'
import { Button } from '../ui/Button'
import { Dialog } from '../ui/Dialog'
import { IconButton } from '../ui/IconButton'
import { offerFocus } from '../ui/offerFocus'
import { Popover } from '../ui/Popover'
import { TextField } from '../ui/TextField'
import { useIsPhone } from '../ui/useMediaQuery'
import { ChosenFilters } from './ChosenFilters'
import { searchNow, typeSearch, useListChoices } from './listChoices'
import { StatusFilter } from './StatusFilter'
import type { StatusCounts } from './useDocumentList'

type Props = {
  counts: StatusCounts
  total: number
  /** What leaves documents out, beside the search and the status. */
  filters?: ReactNode
  /** How the others are shown. */
  view: ReactNode
  /** Begins to select on the phone. */
  onSelect?: () => void
  /** What begins here. */
  children?: ReactNode
}

/** What the list shows, in one line. */
export function DocumentsToolbar({ counts, total, filters, view, onSelect, children }: Props) {
  const { t } = useI18n()
  return (
    <search className="flex flex-wrap items-center gap-x-4 gap-y-2 px-4 py-2.5">
      <SearchField />
      <StatusFilter counts={counts} />
      <ChosenFilters />
      <div className="-mr-2 flex items-center max-lg:order-1 sm:ml-auto">
        {children}
        {useIsPhone() ? (
          <AllChoices total={total} onSelect={onSelect}>
            {filters}
            {view}
          </AllChoices>
        ) : (
          <>
            {filters && (
              <Popover
                label={t.listFilters}
                trigger={<IconButton icon={ListFilter} label={t.listFilters} />}
              >
                {filters}
              </Popover>
            )}
            <Popover label={t.listView} trigger={<IconButton icon={Ellipsis} label={t.listView} />}>
              {view}
            </Popover>
          </>
        )}
      </div>
      <p role="status" className="sr-only">
        {writeEntryCount(total, t)}
      </p>
    </search>
  )
}

function SearchField() {
  const { t } = useI18n()
  const text = useListChoices((choices) => choices.searchText)
  return (
    <TextField
      ref={useFocusOnArrival()}
      type="search"
      icon={Search}
      label={t.searchPlaceholder}
      hideLabel
      placeholder={t.searchPlaceholder}
      value={text}
      onChange={typeSearch}
      onKeyDown={(event) => event.key === 'Enter' && searchNow()}
      className="min-w-0 flex-1 basis-56 max-lg:basis-[55%] lg:max-w-75"
    />
  )
}

/** Most come to the list to look for a car. Under a finger the keyboard would hide the list. */
function useFocusOnArrival() {
  const field = useRef<HTMLInputElement>(null)
  useEffect(() => {
    if (matchMedia('(pointer: fine)').matches) offerFocus(field.current)
  }, [])
  return field
}

type AllProps = { total: number; onSelect: (() => void) | undefined; children: ReactNode }

/** On the phone they fill the screen. */
function AllChoices({ total, onSelect, children }: AllProps) {
  const { t } = useI18n()
  const [isOpen, setOpen] = useState(false)
  const close = () => setOpen(false)
  return (
    <>
      <IconButton icon={ListFilter} label={t.listFilters} onClick={() => setOpen(true)} />
      {isOpen && (
        <Dialog
          title={t.listFilters}
          onClose={close}
          footer={
            <Button variant="primary" onClick={close}>
              {writeEntryCount(total, t)}
            </Button>
          }
        >
          <div className="flex flex-col gap-3">
            {children}
            {onSelect && (
              <Button
                onClick={() => {
                  onSelect()
                  close()
                }}
              >
                {t.selectJob}
              </Button>
            )}
          </div>
        </Dialog>
      )}
    </>
  )
}
