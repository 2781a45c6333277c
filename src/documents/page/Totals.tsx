/*
 * Draws the sums of a paper as a table. A row brings either an amount, which Money writes, or a
 * text, which gets the room of a trailing currency symbol so that it lines up with the figures.
 * Labels are the React keys, so they must differ within one table.
 */
import type { CurrencyFormat } from '../../engine/types'
import { Money, SymbolRoom } from './Money'

export type TotalsRow = {
  label: string
  tone?: 'subtotal' | 'discount' | 'detail' | 'grand'
} & ({ amount: number; isBare?: boolean } | { text: string })

type TotalsProps = { rows: readonly TotalsRow[]; currency: CurrencyFormat }

export const Totals = ({ rows, currency }: TotalsProps) => (
  <table className="totals">
    <tbody>
      {rows.map((row) => (
        <tr key={row.label} className={row.tone}>
          <th scope="row">{row.label}</th>
          <td>
            {'text' in row ? (
              <>
                {row.text}
                <SymbolRoom currency={currency} />
              </>
            ) : (
              <Money {...row} currency={currency} />
            )}
          </td>
        </tr>
      ))}
    </tbody>
  </table>
)
