import { X } from 'lucide-react'
import { type SubmitEvent, useState } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import { Button } from '../ui/Button'
import { Field } from '../ui/Field'
import { SuggestField } from '../ui/SuggestField'
import { chooseFilter, useListChoices } from './listChoices'

export function CustomerFilter({ names }: { names: readonly string[] }) {
  const { t } = useI18n()
  const chosen = useListChoices((choices) => choices.filters.filterCustomer)
  if (chosen === 'all') return <CustomerSearch names={names} />
  return (
    <Field label={t.kunde}>
      <Button
        icon={X}
        title={t.alleKunden}
        className="w-full"
        onClick={() => chooseFilter({ filterCustomer: 'all' })}
      >
        {chosen}
      </Button>
    </Field>
  )
}

function CustomerSearch({ names }: { names: readonly string[] }) {
  const { t } = useI18n()
  const [text, setText] = useState('')
  const choose = (filterCustomer: string) => chooseFilter({ filterCustomer })

  /** Enter is enough once no other customer can be meant. */
  function chooseOnly(event: SubmitEvent) {
    event.preventDefault()
    const wanted = text.trim().toLowerCase()
    const [name, ...others] = names.filter((name) => name.toLowerCase().includes(wanted))
    if (wanted && name && others.length === 0) choose(name)
  }

  return (
    <form onSubmit={chooseOnly}>
      <SuggestField
        label={t.kunde}
        placeholder={t.searchEstimates}
        value={text}
        onChange={setText}
        // A word that chose nobody would look like a filter.
        onBlur={() => setText('')}
        suggestions={names.map((label) => ({ key: label, label }))}
        onPick={({ label }) => choose(label)}
      />
      {/* Without one, Enter does not submit. */}
      <button type="submit" hidden />
    </form>
  )
}
