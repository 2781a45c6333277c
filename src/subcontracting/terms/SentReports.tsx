/*
 * Shows which of two reports go to a customer and lets the user decide otherwise. The row and the
 * snapshot are resolved to a setting and its source; the source picks the badge and the reset
 * button. No state is held here, so the caller has to store what onChange gives him and pass the
 * new row.
 */
import { useI18n } from '../../locales/LocaleProvider'
import { listSentVariants, resolveSubAttachPrefs } from '../../records/contacts/customerReports'
import type { AuftraggeberCustomerRecord } from '../../records/types/auftraggeber'
import type { CustomerSnapshot } from '../../records/types/estimate'
import { Badge } from '../../ui/Badge'
import { Button } from '../../ui/Button'
import { Checkbox } from '../../ui/Checkbox'

type Row = AuftraggeberCustomerRecord
type Props = {
  /** Without one nothing can be remembered for him. */
  row: Row | undefined
  /** How a job knows him, where it is about one. */
  snapshot?: CustomerSnapshot | undefined
  /**
   * Gets only the changed field, subAttachOverride, and not the whole row.
   */
  onChange: (changes: Row) => void
}

/** What the customer gets: as the principal says, until somebody here decides otherwise. */
export function SentReports({ row, snapshot, onChange }: Props) {
  const { t } = useI18n()
  const resolved = resolveSubAttachPrefs(row, snapshot)
  const { source } = resolved
  // Only an own decision can be reset, which stores an empty override.
  const isOwn = source === 'override'
  const shown = listSentVariants(resolved)
  const { kunde, versicherung } = shown
  // Stores both choices, not just the clicked one: with both ticked, unticking kunde writes kunde
  // false and versicherung true.
  const decide = (changes: Partial<typeof shown>) =>
    onChange({ subAttachOverride: { ...shown, ...changes } })
  return (
    <div className="grid">
      <div className="flex items-center justify-between pb-1">
        <h3 className="font-semibold">{t.subAttachSectionTitle}</h3>
        {(source !== 'default' || !snapshot) && (
          <Badge>{isOwn ? t.subAttachOwnSetting : t.subAttachFromAuftraggeber}</Badge>
        )}
      </div>
      <Checkbox
        label={t.subAttachKundeLabel}
        checked={kunde}
        // One of the two goes out in any case.
        disabled={!row || !versicherung}
        onChange={(isSent) => decide({ kunde: isSent })}
      />
      <Checkbox
        label={t.subAttachVersicherungLabel}
        hint={t.subAttachHint}
        checked={versicherung}
        disabled={!row}
        onChange={(isSent) => decide({ versicherung: isSent })}
      />
      {isOwn && (
        <Button
          variant="ghost"
          size="sm"
          className="justify-self-start"
          onClick={() => onChange({ subAttachOverride: {} })}
        >
          {t.subAttachOverrideReset}
        </Button>
      )}
    </div>
  )
}
