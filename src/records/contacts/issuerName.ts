import { joinNameParts } from '../../utils/joinTexts'
import type { AppSettings } from '../types/settings'

/** What a business calls itself on its papers. Many work alone under their own name, without a company. */
export const getIssuerName = ({ company, firstName, surname }: AppSettings) =>
  company?.trim() || joinNameParts(firstName, surname)
