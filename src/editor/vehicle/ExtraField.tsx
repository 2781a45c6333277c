import { Plus } from 'lucide-react'
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { useOpenJob } from '../../state/openJob'
import { Button } from '../../ui/Button'
import { VehicleField } from './VehicleField'

/** A line of the workshop's own, such as a colour code; it takes room only where it is used. */
export function ExtraField() {
  const { t } = useI18n()
  const label = useOpenJob((job) => job.currentEstimate.vehicle?.customFieldLabel)
  const value = useOpenJob((job) => job.currentEstimate.vehicle?.customFieldValue)
  const [isOpen, setOpen] = useState(Boolean(label || value))
  if (!isOpen) {
    return (
      <Button
        variant="ghost"
        size="sm"
        icon={Plus}
        className="-ml-2 justify-self-start"
        onClick={() => setOpen(true)}
      >
        {t.customFieldLabel}
      </Button>
    )
  }
  return (
    <>
      <VehicleField
        name="customFieldLabel"
        label={t.customFieldLabel}
        placeholder={t.customFieldPlaceholder}
        autoFocus={!label && !value}
      />
      <VehicleField name="customFieldValue" label={label || t.customFieldValuePlaceholder} />
    </>
  )
}
