import type { Page } from '@playwright/test'

/** The editor of a hail job, as the one who fills it in sees it. */
export function hailEditor(page: Page) {
  const total = () => page.getByText('Gesamttotal', { exact: true }).last().locator('..')
  return {
    start: () => page.getByRole('button', { name: 'Hagel Auftrag' }).click(),
    countDents: (panel: string, size: 'klein' | 'mittel' | 'gross', count: number) =>
      page.getByRole('textbox', { name: `${panel}, ${size}` }).fill(String(count)),
    total,
    save: () => page.getByRole('button', { name: 'Speichern' }).click(),
  }
}
