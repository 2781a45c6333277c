/*
 * Two cards that each edit a list of texts in the settings. What they show comes from a catalogue
 * function fed with the current settings and texts, and each change goes through
 * onCommitListSetting under the name of its field. A reset takes the same way: the catalogue is
 * built from empty settings, which leaves out the user's own list, and the result is stored like
 * any other change.
 */
import { useI18n } from '../../locales/LocaleProvider'
import {
  getDemontagePartsCatalogue,
  getFremdleistungenCatalogue,
} from '../../records/jobs/partCatalogues'
import { useSettings } from '../../storage/stores/settings'
import { SettingSwitch } from '../fields/SettingFields'
import { TextListEditor } from '../fields/TextListEditor'
import { onCommitListSetting } from '../storeLists'

export function RemovalPartsCard() {
  const { t } = useI18n()
  const settings = useSettings()
  const store = (list: string[]) => onCommitListSetting('demontageParts', list)
  return (
    <div className="space-y-3">
      <p className="text-ink-soft text-sm">{t.demontagePartsSettingsHint}</p>
      <TextListEditor
        items={getDemontagePartsCatalogue(settings, t)}
        onChange={store}
        emptyText={t.demontagePartsEmpty}
        placeholder={t.demontagePartsAddPlaceholder}
        onReset={() => store(getDemontagePartsCatalogue({}, t))}
      />
    </div>
  )
}

/**
 * The editor is there only while the services are switched on. Switching them off hides the list
 * but doesn't touch what is stored in it.
 */
export function OutsideServicesCard() {
  const { t } = useI18n()
  const settings = useSettings()
  const store = (list: string[]) => onCommitListSetting('fremdleistungenCatalog', list)
  return (
    <div className="space-y-3">
      <p className="text-ink-soft text-sm">{t.fremdleistungenSettingsHint}</p>
      <SettingSwitch field="fremdleistungenEnabled" label={t.fremdleistungenEnableLabel} />
      {settings.fremdleistungenEnabled && (
        <TextListEditor
          canRename
          items={getFremdleistungenCatalogue(settings, t)}
          onChange={store}
          emptyText={t.fremdleistungenCatalogEmpty}
          placeholder={t.fremdleistungenCatalogAddPlaceholder}
          onReset={() => store(getFremdleistungenCatalogue({}, t))}
        />
      )}
    </div>
  )
}
