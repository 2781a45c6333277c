/*
 * Draws a text with the hits of a query highlighted. Pieces alternate between plain and hit, so
 * the odd indexes are the ones to mark.
 */
import { splitAtHits } from '../records/search/matchesWords'

type Props = { text: string; query: string; className: string }

/** What was looked for stands out in it. */
export function MarkedText({ text, query, className }: Props) {
  return (
    <span className={className}>
      {splitAtHits(text, query).map((piece, index) =>
        index % 2 === 1 ? (
          <mark key={index} className="text-ink rounded-sm bg-amber-200">
            {piece}
          </mark>
        ) : (
          piece
        ),
      )}
    </span>
  )
}
