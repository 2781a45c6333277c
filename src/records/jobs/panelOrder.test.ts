/*
 * Checks that a stored panel order of any content is repaired to a full one, and that rows are
 * sorted by it.
 */
import { expect, test } from 'vitest'
import {
  DEFAULT_PANEL_ORDER,
  isDefaultPanelOrder,
  normalizePanelOrder,
  sortByPanelOrder,
} from './panelOrder'

test('a stored order keeps its known panels once and gets the missing ones', () => {
  const order = normalizePanelOrder(['roof', 'spoiler', 7, 'roof', 'hood'])
  // 'spoiler', 7 and the second 'roof' drop out; 'fenderFL' is the first default panel still
  // missing.
  expect(order.slice(0, 3)).toEqual(['roof', 'hood', 'fenderFL'])
  expect([...order].sort()).toEqual([...DEFAULT_PANEL_ORDER].sort())
})

test('panels of the user follow in their own order', () => {
  const rows = ['cust-b', 'hood', 'cust-a', 'roof']
  expect(sortByPanelOrder(rows, (id) => id, ['roof'])).toEqual(['roof', 'hood', 'cust-b', 'cust-a'])
  // An empty order counts as the default, for which the very same array comes back unsorted.
  expect(sortByPanelOrder(rows, (id) => id, [])).toBe(rows)
  expect(isDefaultPanelOrder([...DEFAULT_PANEL_ORDER])).toBe(true)
})
