import { joinNameParts, joinSearchDetails } from '../utils/joinTexts'

type Props = {
  customerName?: string
  make?: string
  model?: string
  year?: string
  licensePlate?: string
}

/** Whose car it is about. */
export function SignedCar({ customerName, make, model, year, licensePlate }: Props) {
  return (
    <div>
      <p className="font-semibold">
        {joinSearchDetails([joinNameParts(make, model), licensePlate, year]) || '—'}
      </p>
      <p className="text-ink-soft">{customerName || '—'}</p>
    </div>
  )
}
