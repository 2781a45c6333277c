import { PartSpinner } from '../../ui/PartSpinner'

/** While a screen's code is on its way. */
export function ScreenSpinner() {
  return (
    <div className="text-ink-soft grid min-h-[50dvh] place-items-center p-4">
      <PartSpinner className="size-6" />
    </div>
  )
}
