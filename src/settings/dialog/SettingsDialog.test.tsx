/*
 * Renders the dialog with a single card around a next-number field and checks who gets the keys
 * and what Escape undoes. Values put in with storeSettings count as saved, those from editSettings
 * as typed. The target is opened before rendering, because the dialog reads on its first render
 * where to lead and which moment to go back to.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { editSettings, storeSettings, useSettings } from '../../storage/stores/settings'
import { lazyPart } from '../../ui/LazyPart'
import { showToast } from '../../ui/toasts'
import { CounterField } from '../documents/CounterField'
import { setSettings } from '../fields/SettingFields'
import { settingsTarget } from '../openSettings'
import type { SettingsCard } from '../settingsCard'
import { SettingsDialog } from './SettingsDialog'

vi.mock('../../ui/toasts', () => ({ showToast: vi.fn() }))

// A dialog left over from one test would give the next one two fields of the same label.
afterEach(cleanup)

function NextInvoice() {
  const digits = useSettings((settings) => settings.invoiceNextNumberStr ?? '001')
  return (
    <CounterField
      label="Nächste Nr."
      digits={digits}
      onChange={(invoiceNextNumberStr) => setSettings({ invoiceNextNumberStr })}
    />
  )
}

/**
 * Loaded and Awaited are the component itself, so the field stands there on the first render.
 */
const card: SettingsCard = {
  tab: 'betrieb',
  section: 'numbering',
  title: 'numberingSettings',
  settings: [],
  part: { Loaded: NextInvoice, Awaited: NextInvoice, load: async () => NextInvoice },
}

test('Escape takes back what was typed, stored things stay, and the toast brings the typing back', async () => {
  storeSettings((now) => ({ ...now, vatRate: 8.1, invoiceNextNumberStr: '7' }))
  settingsTarget.open({})
  const { unmount } = render(<SettingsDialog cards={[card]} />)
  editSettings((now) => ({ ...now, vatRate: 7 }))
  storeSettings((now) => ({ ...now, technicians: ['Anna'] }))
  const field = screen.getByLabelText('Nächste Nr.')
  field.focus()
  // The field is still being typed in when Escape comes. The dialog settles it first, so 25
  // belongs to the typing that the toast can bring back.
  fireEvent.change(field, { target: { value: '25' } })
  fireEvent.keyDown(field, { key: 'Escape' })
  expect(settingsTarget.get()).toBeNull()
  const before = { vatRate: 8.1, invoiceNextNumberStr: '7', technicians: ['Anna'] }
  expect(useSettings.getState()).toMatchObject(before)
  unmount()

  const undo = vi.mocked(showToast).mock.lastCall?.[0].action
  undo?.onClick()
  expect(useSettings.getState()).toMatchObject({ vatRate: 7, invoiceNextNumberStr: '25' })
  // The toast reopened the target with the first moment, so this dialog too goes back to 8.1 and
  // '7', not to what was brought back.
  render(<SettingsDialog cards={[card]} />)
  fireEvent.keyDown(screen.getByLabelText('Nächste Nr.'), { key: 'Escape' })
  expect(useSettings.getState()).toMatchObject(before)
})

test('what is looked for next is not typed into the field that was found before', async () => {
  settingsTarget.open({ tab: 'betrieb', section: 'numbering' })
  render(<SettingsDialog cards={[card]} />)
  await vi.waitFor(() => expect(document.activeElement).toBe(screen.getByLabelText('Nächste Nr.')))
  const search = screen.getByRole('combobox')
  search.focus()
  for (const value of ['Nummer', 'Xylophon']) fireEvent.change(search, { target: { value } })
  // Cards are led to in an animation frame, so the check has to wait for one to notice a stolen
  // cursor.
  await new Promise((resolve) => requestAnimationFrame(resolve))
  expect(document.activeElement).toBe(search)
})

test('what is typed for a field whose card is on its way waits for it, and is not looked for', async () => {
  const part = lazyPart(async () => {
    await new Promise((resolve) => setTimeout(resolve, 100))
    return NextInvoice
  })
  storeSettings((now) => ({ ...now, invoiceNextNumberStr: '7' }))
  settingsTarget.open({ tab: 'betrieb', section: 'numbering' })
  render(<SettingsDialog cards={[{ ...card, part }]} />)
  // With no field there yet, the keys go to whatever has the focus. They end up replacing the
  // stored '7', hence '25' and not '725'.
  for (const key of ['2', '5']) fireEvent.keyDown(document.activeElement ?? document.body, { key })
  await vi.waitFor(() => expect(screen.getByLabelText('Nächste Nr.')).toHaveProperty('value', '25'))
})
