import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'
import { useSettings } from '../../data/state/settings'
import { CounterField } from '../documents/CounterField'
import { setSettings } from '../fields/SettingFields'
import { settingsTarget } from '../openSettings'
import type { SettingsCard } from '../settingsCard'
import { SettingsDialog } from './SettingsDialog'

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

const card: SettingsCard = {
  tab: 'betrieb',
  section: 'numbering',
  title: 'numberingSettings',
  settings: [],
  part: { Loaded: NextInvoice, Awaited: NextInvoice },
}

test('Escape keeps what is being typed, like everything that was typed before', () => {
  settingsTarget.open({})
  render(<SettingsDialog cards={[card]} />)
  const field = screen.getByLabelText('Nächste Nr.')
  field.focus()
  fireEvent.change(field, { target: { value: '25' } })
  fireEvent.keyDown(field, { key: 'Escape' })
  expect(settingsTarget.get()).toBeNull()
  expect(useSettings.getState().invoiceNextNumberStr).toBe('25')
})
