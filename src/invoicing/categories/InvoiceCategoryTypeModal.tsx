/*
 * Dialog that changes the category and damage type of the invoice held by `categoryTarget`.
 * Opening the target shows it, closing the target hides it. Edits stay in local state until they
 * are saved through `markInvoice`.
 */
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import type { InvoiceRecord } from '../../records/types/invoice'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { CategoryFields } from './CategoryFields'
import { type Marks, markInvoice } from './categories'
import { categoryTarget } from './categoryTarget'

export function InvoiceCategoryTypeModal() {
  const invoice = categoryTarget.use()
  // The key gives another invoice a fresh form; else the marks of the one before would stay in it.
  return invoice && <Category key={invoice.id} invoice={invoice} />
}

function Category({ invoice }: { invoice: InvoiceRecord }) {
  const { t } = useI18n()
  // The text field needs a string, so a missing category becomes an empty one.
  const { invoiceCategory = '', manualDamageType } = invoice
  const [marks, setMarks] = useState<Marks>({ invoiceCategory, manualDamageType })
  const save = async () => {
    // Closes after the write: if that fails, the dialog stays open with what was typed.
    await markInvoice(invoice.id, marks)
    categoryTarget.close()
  }
  return (
    <Dialog
      size="sm"
      title={t.invoiceCategoryTypeChangeTitle}
      onClose={categoryTarget.close}
      onSubmit={save}
      footer={
        <>
          <Button onClick={categoryTarget.close}>{t.cancel}</Button>
          <Button variant="primary" type="submit">
            {t.save}
          </Button>
        </>
      }
    >
      <div className="grid gap-3">
        <p>
          {t.rechnung} <strong>{invoice.invoiceNumber}</strong>
        </p>
        <CategoryFields
          marks={marks}
          onChange={(changes) => setMarks((before) => ({ ...before, ...changes }))}
        />
      </div>
    </Dialog>
  )
}
