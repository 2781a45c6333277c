import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { wait } from '../utils/wait'
import { Toasts } from './Toasts'
import { endStillness, keepStill, showToast } from './toasts'

afterEach(cleanup)

test('what is told before the messages have their place on the page is not lost', async () => {
  showToast({ text: 'wird gespeichert', isPassing: true })
  showToast({ text: 'Speicher voll', tone: 'error' })
  render(<Toasts />)
  // Screen readers get it once more.
  expect(await screen.findAllByText('Speicher voll')).not.toHaveLength(0)
  expect(screen.queryAllByText('wird gespeichert')).toHaveLength(0)
})

test('a double click takes something back once', async () => {
  render(<Toasts />)
  const onClick = vi.fn()
  showToast({ text: 'archiviert', action: { label: 'Rückgängig', onClick } })
  const button = await screen.findByText('Rückgängig')
  fireEvent.click(button)
  fireEvent.click(button)
  expect(onClick).toHaveBeenCalledTimes(1)
})

test('no message comes while somebody signs, nor before the pen has rested', async () => {
  render(<Toasts />)
  const isTold = () => screen.queryAllByText('gesichert').length > 0
  await act(() => wait(10))
  keepStill()
  showToast({ text: 'gesichert' })
  endStillness(30)
  keepStill()
  await act(() => wait(60))
  expect(isTold()).toBe(false)
  endStillness(0)
  await waitFor(() => expect(isTold()).toBe(true))
})
