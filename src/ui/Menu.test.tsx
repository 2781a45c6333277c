/*
 * Opens `Menu` through its trigger and works it as a user would: by clicks through a sub-list that
 * unfolds in place, and by the side arrows between two columns. The menu appears, takes the focus
 * and goes away asynchronously, so those steps are awaited.
 */
import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { Button } from './Button'
import { Menu } from './Menu'

afterEach(() => {
  cleanup()
  vi.unstubAllGlobals()
})

test('a sub-list unfolds in place, and its item answers', async () => {
  const send = vi.fn()
  render(
    <Menu
      trigger={<Button>Mehr</Button>}
      items={[
        { label: 'Drucken' },
        { label: 'Weitergeben', items: [{ label: 'Per E-Mail', onClick: send }] },
      ]}
    />,
  )
  fireEvent.click(screen.getByRole('button', { name: 'Mehr' }))
  const opener = await screen.findByRole('menuitem', { name: 'Weitergeben' })
  expect(screen.queryByText('Per E-Mail')).toBeNull()
  fireEvent.click(opener)
  // The click on the opener must leave the menu open, or the item below it could not be clicked
  // next.
  expect(opener.getAttribute('aria-expanded')).toBe('true')
  fireEvent.click(screen.getByRole('menuitem', { name: 'Per E-Mail' }))
  expect(send).toHaveBeenCalledTimes(1)
  await waitFor(() => expect(screen.queryByRole('menu')).toBeNull())
})

test('a long list stands in two columns, which the arrows cross', async () => {
  const noop = () => undefined
  // Each media query matches, so the panel believes it has room for two columns.
  const media = { matches: true, addEventListener: noop, removeEventListener: noop }
  vi.stubGlobal('matchMedia', () => media)
  const group = (name: string) => Array.from({ length: 5 }, (_, index) => ({ label: name + index }))
  // Ten items are one more than the nine that fit a single column. Splitting at the separator
  // gives heights of 5 and 5, so "a" and "b" get a column each.
  const items = [...group('a'), 'separator' as const, ...group('b')]
  render(<Menu trigger={<Button>Mehr</Button>} items={items} />)
  fireEvent.click(screen.getByRole('button', { name: 'Mehr' }))
  const first = await screen.findByRole('menuitem', { name: 'a0' })
  // The first item is focused in a microtask, so the arrow key has to wait for it.
  await waitFor(() => expect(document.activeElement).toBe(first))
  fireEvent.keyDown(first, { key: 'ArrowRight' })
  expect(document.activeElement?.textContent).toBe('b0')
  fireEvent.keyDown(screen.getByText('b0'), { key: 'ArrowLeft' })
  expect(document.activeElement?.textContent).toBe('a0')
})
