import { useI18n } from '../../locales/LocaleProvider'
import { personFullName } from '../../records/contacts/personFullName'
import { useOpenJob } from '../../state/openJob'
import { useSettings } from '../../storage/stores/settings'
import { Fields } from '../../ui/Fields'
import { FoldingCard } from '../../ui/FoldingCard'
import { changeDemontageTechnicians, changeTechnicians } from './changeTechnicians'
import { TechnicianField } from './TechnicianField'

export function TechnicianCard() {
  const { t } = useI18n()
  const settings = useSettings()
  const ownName = personFullName(settings)
  const techniker = useOpenJob((job) => job.currentEstimate.techniker)
  const demontageTechniker = useOpenJob((job) => job.currentEstimate.demontageTechniker)
  return (
    <FoldingCard title={t.techniker} detail={techniker || ownName}>
      <Fields columns={1}>
        <TechnicianField
          hideLabel
          label={t.techniker}
          value={techniker}
          onChange={changeTechnicians}
          defaultName={ownName}
          team={settings.technicians}
        />
        <TechnicianField
          label={t.demontageTechniker}
          value={demontageTechniker}
          onChange={changeDemontageTechnicians}
          defaultName={settings.defaultDemontageTechniker ?? ''}
          team={settings.demontageTechnicians}
        />
      </Fields>
    </FoldingCard>
  )
}
