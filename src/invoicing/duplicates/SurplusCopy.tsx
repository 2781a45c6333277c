import { useI18n } from '../../locales/LocaleProvider'
import { Badge } from '../../ui/Badge'
import { DuplicateButton } from './DuplicateButton'

const removeCopy = async (id: string) =>
  (await import('../takingBack/deleteInvoices')).deleteInvoices([id])

/** Of two invoices for one job, one is deleted: nobody should pay twice. */
export function SurplusCopy({ id, isKept }: { id: string; isKept: boolean }) {
  const { t } = useI18n()
  const title = t.duplicateDeleteCopyTooltip
  const remove = () => removeCopy(id)
  return isKept ? (
    <>
      <DuplicateButton variant="ghost" title={title} onPress={remove}>
        {t.duplicateDeleteInsteadLink}
      </DuplicateButton>
      <Badge tone="green">{t.duplicateKeepsBadge}</Badge>
    </>
  ) : (
    <>
      <Badge>{t.duplicateRecommendedTag}</Badge>
      <DuplicateButton title={title} onPress={remove}>
        {t.duplicateDeleteCopy}
      </DuplicateButton>
    </>
  )
}
