import { type ReactNode, useState } from 'react'
import { RegionContext } from '../region'
import { Select } from '../Select'
import { Tabs } from '../Tabs'
import { Toasts } from '../Toasts'
import { ButtonSamples } from './ButtonSamples'
import { DialogSamples } from './DialogSamples'
import { FeedbackSamples } from './FeedbackSamples'
import { FieldSamples } from './FieldSamples'
import { TableSamples } from './TableSamples'

type Pages = { [name: string]: { label: string; content: ReactNode } }

const PAGES: Pages = {
  buttons: { label: 'Knöpfe', content: <ButtonSamples /> },
  fields: { label: 'Felder', content: <FieldSamples /> },
  table: { label: 'Tabelle', content: <TableSamples /> },
  dialogs: { label: 'Dialoge', content: <DialogSamples /> },
  feedback: { label: 'Meldungen', content: <FeedbackSamples /> },
}

/** Every part in all its states. The address keeps the page: `gallery.html#fields`. */
export function Gallery({ more }: { more: Pages }) {
  const pages = { ...PAGES, ...more }
  const [page, setPage] = useState(() => {
    const name = location.hash.slice(1)
    return Object.hasOwn(pages, name) ? name : 'buttons'
  })
  const [region, setRegion] = useState('CH')
  const open = (next: string) => {
    location.hash = next
    setPage(next)
  }
  return (
    <RegionContext value={region}>
      <header className="bg-sheet flex items-center justify-between gap-4 px-4 pt-2">
        <h1 className="text-lg font-semibold">Bausteine</h1>
        <Select
          label="Region"
          hideLabel
          value={region}
          onChange={setRegion}
          options={['CH', 'DE', 'AU'].map((value) => ({ value, label: value }))}
        />
      </header>
      <main>
        <Tabs
          label="Seiten"
          flush
          value={page}
          onChange={open}
          items={Object.entries(pages).map(([value, { label }]) => ({ value, label }))}
        >
          {pages[page]?.content}
        </Tabs>
      </main>
      <Toasts />
    </RegionContext>
  )
}
