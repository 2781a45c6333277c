import { useI18n } from '../locales/LocaleProvider'

const GOALS = {
  vehicle: { text: 'vehicleDetails', selector: '[data-vehicle] input' },
  damage: { text: 'skipToDamage', selector: '[data-column]' },
  total: { text: 'skipToTotal', selector: '[data-save]' },
} as const

/** Saves the keyboard a hundred steps, and shows only where it stands. */
export function SkipLink({ to }: { to: keyof typeof GOALS }) {
  const { t } = useI18n()
  const { text, selector } = GOALS[to]
  return (
    <button
      type="button"
      data-skip
      onClick={() => document.querySelector<HTMLElement>(`main ${selector}`)?.focus()}
      className="bg-sheet text-accent shadow-float h-control absolute z-30 rounded-md px-3 font-semibold not-focus:sr-only"
    >
      {t[text]}
    </button>
  )
}
