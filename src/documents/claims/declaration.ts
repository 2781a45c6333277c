import type { TextTable } from '../../locales/types'
import type { AbtretungRecord } from '../../records/types/assignment'
import type { AppSettings } from '../../records/types/settings'
import { collapseWhitespace } from '../../utils/texts'

/** What the customer declares when he assigns his claim, and to whom. */
export type Declaration = Required<
  Pick<AbtretungRecord, 'abtretungPara1' | 'abtretungPara2' | 'assignee'>
>

/** Each text is one paragraph, however it was typed. */
export function getDeclaration(settings: AppSettings, t: TextTable): Declaration {
  const { abtretungPara1, abtretungPara2, company, street, postalCode, city, state } = settings
  return {
    abtretungPara1: collapseWhitespace(abtretungPara1 ?? '') || t.abtretungConsentPara1,
    abtretungPara2: collapseWhitespace(abtretungPara2 ?? '') || t.abtretungConsentPara2,
    assignee: { name: company, address: { street, postalCode, city, ...(state && { state }) } },
  }
}
