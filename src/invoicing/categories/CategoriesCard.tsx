/*
 * Lets the user add, recolour, rename and delete the categories kept in the settings. The list is
 * drawn from the settings store, and a change goes back through it, so the rows follow without a
 * state of their own for the list. Colour, addition and removal touch the settings alone. Renaming
 * goes through `renameCategory`, which also rewrites the invoices that carry the name.
 */
import { Plus, Trash2 } from 'lucide-react'
import { type KeyboardEvent, useState } from 'react'
import { showConfirm } from '../../dialogs/confirm'
import { useI18n } from '../../locales/LocaleProvider'
import {
  addInvoiceCategory,
  removeInvoiceCategory,
  setInvoiceCategoryColor,
} from '../../records/invoices/invoiceCategories'
import type { InvoiceCategories } from '../../records/types/settings'
import { editSettings, useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { IconButton } from '../../ui/IconButton'
import { TextField } from '../../ui/TextField'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { MAX_CATEGORY_LENGTH } from './CategoryFields'
import { ColorChoice } from './ColorChoice'
import { renameCategory } from './categories'

/**
 * Gets `undefined` as long as no category was ever stored.
 */
type Change = (categories: InvoiceCategories | undefined) => InvoiceCategories

/**
 * The update works on the settings at the time of the change, not on those the card was last drawn
 * with.
 */
const change = (categories: Change) =>
  editSettings((settings) => ({
    ...settings,
    invoiceCategories: categories(settings.invoiceCategories),
  }))

/** What invoices by hand are sorted by. */
export function CategoriesCard() {
  const { t } = useI18n()
  const categories = useSettings((settings) => settings.invoiceCategories)
  return (
    <div className="grid gap-2">
      <p className="text-ink-soft text-xs">{t.invoiceCategoryManageHint}</p>
      <ul className="grid gap-2 empty:hidden">
        {categories?.list.map((name) => (
          <Category key={name} name={name} color={categories.colors?.[name]} />
        ))}
      </ul>
      <NewCategory />
    </div>
  )
}

/**
 * The parent keys each row by its name, so a category that was renamed gets a new row with fresh
 * state.
 */
function Category({ name, color }: { name: string; color: string | undefined }) {
  const { t } = useI18n()
  const [text, setText] = useState(name)
  /** The card shows the new name once it holds; else the old one stays. */
  const rename = async () => {
    // A field that was left unchanged asks nothing. An emptied one does get to `renameCategory`,
    // which returns at once for a blank name, and the next line brings the old text back.
    if (text.trim() !== name) await renameCategory(name, text)
    setText(name)
  }
  const remove = async () => {
    const message = fillPlaceholders(t.invoiceCategoryDeleteConfirm, { name })
    const title = t.invoiceCategoryManageTitle
    // Only the entry in the settings goes. Invoices marked with the name are not written and keep
    // it.
    if (await showConfirm({ title, message, variant: 'danger' })) {
      change((categories) => removeInvoiceCategory(categories, name))
    }
  }
  return (
    <li className="flex items-center gap-2">
      <ColorChoice
        name={name}
        color={color}
        onChange={(next) => change((categories) => setInvoiceCategoryColor(categories, name, next))}
      />
      <TextField
        hideLabel
        className="grow"
        label={t.invoiceCategoryLabel}
        value={text}
        maxLength={MAX_CATEGORY_LENGTH}
        onChange={setText}
        onBlur={rename}
      />
      <IconButton icon={Trash2} label={`${t.loeschen}: ${name}`} onClick={remove} />
    </li>
  )
}

function NewCategory() {
  const { t } = useI18n()
  const [name, setName] = useState('')
  const add = () => {
    change((categories) => addInvoiceCategory(categories, name))
    setName('')
  }
  function onKeyDown(event: KeyboardEvent) {
    if (event.key !== 'Enter') return
    // Keeps Enter from submitting a form around the card.
    event.preventDefault()
    add()
  }
  return (
    <div className="flex items-center gap-2">
      <TextField
        hideLabel
        className="grow"
        label={t.invoiceCategoryAddPlaceholder}
        placeholder={t.invoiceCategoryAddPlaceholder}
        value={name}
        maxLength={MAX_CATEGORY_LENGTH}
        onChange={setName}
        onKeyDown={onKeyDown}
      />
      <Button icon={Plus} disabled={!name.trim()} onClick={add}>
        {t.invoiceCategoryAdd}
      </Button>
    </div>
  )
}
