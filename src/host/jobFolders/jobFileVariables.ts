import { customerFullName } from '../../records/contacts/customerNames'
import type { EstimateRecord } from '../../records/types/estimate'
import { todayIso } from '../../utils/days'
import { joinNameParts } from '../../utils/joinTexts'
import type { TemplateVariables } from '../../utils/templateVariables'
import { withoutForbiddenSigns } from '../workFolder/pathSegments'
import { buildVehicleId, type FiledCustomer, NO_CUSTOMER_FOLDER_NAME } from './jobFolderPath'

const withoutSigns = (name = '') => withoutForbiddenSigns(name, '')

/** What the template for the names of a job's files is filled with. */
export function jobFileVariables(
  { reportNumber, estimatePayload = {} }: Partial<EstimateRecord>,
  customer: FiledCustomer,
): TemplateVariables {
  const { vehicle = {}, documentDate } = estimatePayload
  const name = customer?.company || customerFullName(customer) || NO_CUSTOMER_FOLDER_NAME
  return {
    Nr: reportNumber || 'Dokument',
    Fahrzeug: joinNameParts(withoutSigns(vehicle.make), withoutSigns(vehicle.model)) || 'Fahrzeug',
    Kennzeichen: buildVehicleId(vehicle),
    Kunde: withoutForbiddenSigns(name).trim(),
    Datum: documentDate || todayIso(),
  }
}
