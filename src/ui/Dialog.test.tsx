import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { afterEach, expect, test, vi } from 'vitest'
import { Button } from './Button'
import { Dialog } from './Dialog'
import { NumberField } from './NumberField'

afterEach(cleanup)

type Props = { onClose: () => void; onSubmit: () => unknown }

function Sample({ onClose, onSubmit }: Props) {
  const [amount, setAmount] = useState<number | undefined>(5)
  return (
    <Dialog
      title="Zahlung"
      onClose={onClose}
      onSubmit={onSubmit}
      footer={
        <>
          <Button onClick={onClose}>Abbrechen</Button>
          <Button type="submit">Speichern</Button>
        </>
      }
    >
      <NumberField label="Betrag" value={amount} onChange={setAmount} />
    </Dialog>
  )
}

const button = (name: string) => screen.getByRole('button', { name })
/** Enter in a field sends the form without a click. */
const pressEnter = () =>
  fireEvent.submit(screen.getByLabelText('Betrag').closest('form') ?? document)
const pressEscape = () => fireEvent.keyDown(screen.getByRole('dialog'), { key: 'Escape' })

test('while it saves it can neither be sent twice nor closed', async () => {
  let finish = () => {}
  const saving = new Promise<void>((resolve) => {
    finish = resolve
  })
  const onClose = vi.fn()
  const onSubmit = vi.fn(() => saving)
  render(<Sample onClose={onClose} onSubmit={onSubmit} />)

  fireEvent.click(button('Speichern'))
  fireEvent.click(button('Speichern'))
  pressEnter()
  fireEvent.click(button('Abbrechen'))
  fireEvent.click(button('Schliessen'))
  pressEscape()
  expect(onSubmit).toHaveBeenCalledTimes(1)
  expect(onClose).not.toHaveBeenCalled()

  await act(async () => finish())
  pressEscape()
  expect(onClose).toHaveBeenCalledTimes(1)
})

function Opener() {
  const [isOpen, setOpen] = useState(false)
  const [isPaid, setPaid] = useState(false)
  const pay = () => {
    setPaid(true)
    setOpen(false)
  }
  return (
    <section>
      {isPaid ? (
        <Button key="next">Quittung</Button>
      ) : (
        <Button onClick={() => setOpen(true)}>Zahlen</Button>
      )}
      {isOpen && <Sample onClose={() => setOpen(false)} onSubmit={pay} />}
    </section>
  )
}

test('the keyboard goes on where the dialog was opened, or beside a button that is gone', async () => {
  render(<Opener />)
  const open = () => {
    button('Zahlen').focus()
    fireEvent.click(button('Zahlen'))
    screen.getByLabelText('Betrag').focus()
  }
  open()
  pressEscape()
  expect(document.activeElement).toBe(button('Zahlen'))
  open()
  pressEnter()
  expect(document.activeElement).toBe(button('Quittung'))
})

test('in a list the keyboard goes on at the row, where one Enter too many takes no next step', () => {
  render(
    <ul>
      <li data-key="1">
        <Button>RE-1</Button>
        <Opener />
      </li>
    </ul>,
  )
  button('Zahlen').focus()
  fireEvent.click(button('Zahlen'))
  screen.getByLabelText('Betrag').focus()
  pressEnter()
  expect(document.activeElement).toBe(button('RE-1'))
})

test('keys that follow at once go into the dialog, also where no frame was drawn yet', async () => {
  vi.stubGlobal('requestAnimationFrame', () => 0)
  render(<Opener />)
  await act(async () => fireEvent.click(button('Zahlen')))
  expect(document.activeElement).toBe(screen.getByLabelText('Betrag'))
  vi.unstubAllGlobals()
})

function Road() {
  const [shown, show] = useState('')
  return (
    <>
      <Button onClick={() => show('question')}>Beginnen</Button>
      {shown === 'question' && (
        <Dialog title="Frage">
          <Button onClick={() => show('settings')}>Firma</Button>
        </Dialog>
      )}
      {shown === 'settings' && (
        <Dialog title="Einstellungen">
          <Button onClick={() => show('')}>Fertig</Button>
        </Dialog>
      )}
    </>
  )
}

test('a question that leads to another dialog hands on where the keyboard was', async () => {
  render(<Road />)
  for (const name of ['Beginnen', 'Firma', 'Fertig']) {
    await act(async () => button(name).focus())
    await act(async () => fireEvent.click(button(name)))
  }
  expect(document.activeElement).toBe(button('Beginnen'))
})

test('a failure is told, and what was entered can be sent again', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  const onSubmit = vi.fn().mockRejectedValueOnce(new Error('Die Rechnung ist gesperrt.'))
  render(<Sample onClose={vi.fn()} onSubmit={onSubmit} />)
  await act(async () => fireEvent.click(button('Speichern')))
  expect(screen.getByRole('alert').textContent).toBe('Die Rechnung ist gesperrt.')
  await act(async () => fireEvent.click(button('Speichern')))
  expect(screen.queryByRole('alert')).toBeNull()
  expect(onSubmit).toHaveBeenCalledTimes(2)
})

test('a text that is no number is not sent as the old one', () => {
  const onSubmit = vi.fn()
  render(<Sample onClose={vi.fn()} onSubmit={onSubmit} />)
  fireEvent.change(screen.getByLabelText('Betrag'), { target: { value: '12x' } })
  fireEvent.click(button('Speichern'))
  expect(onSubmit).not.toHaveBeenCalled()
  expect(document.activeElement).toBe(screen.getByLabelText('Betrag'))
})

test('Escape closes it also while a field without label says what is wrong', () => {
  const onClose = vi.fn()
  render(
    <Dialog title="Preise" onClose={onClose}>
      <NumberField aria-label="Preis" value={5} onChange={vi.fn()} />
    </Dialog>,
  )
  const field = screen.getByLabelText('Preis')
  fireEvent.change(field, { target: { value: '5x' } })
  fireEvent.blur(field)
  expect(screen.getAllByText('Zahl, zum Beispiel 12.5')).not.toEqual([])
  pressEscape()
  expect(onClose).toHaveBeenCalledTimes(1)
})

function Stack() {
  const [open, setOpen] = useState(['Einstellungen', 'Export', 'Frage'])
  return open.map((title) => (
    <Dialog key={title} title={title} onClose={() => setOpen((now) => now.slice(0, -1))} />
  ))
}

test('Escape closes one dialog after the other, also while nothing has the focus', () => {
  render(<Stack />)
  for (const left of [2, 1, 0]) {
    fireEvent.keyDown(document.body, { key: 'Escape' })
    expect(document.querySelectorAll('[role=dialog]')).toHaveLength(left)
  }
})
