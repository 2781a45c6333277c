import type { TextList } from '../records/types/settings'
import { storeSettings } from '../storage/stores/settings'

/** One order for all hail jobs and reports. */
export const onPanelOrderChange = (order: readonly string[]) =>
  storeSettings((now) => ({ ...now, hagelPanelOrder: [...order] }))

/** These lists are stored at once, also from inside the settings dialog. */
export function onCommitListSetting(
  key: 'demontageParts' | 'fremdleistungenCatalog',
  list: TextList['list'],
) {
  return storeSettings((now) => ({ ...now, [key]: { list } }))
}
