import type { Maybe } from '../../engine/types'
import { trimmedText } from '../../engine/values'
import type { TextTable } from '../../locales/types'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { tidyFilledTemplateText } from '../../utils/templateVariables'
import type { CustomerRecord } from '../types/customer'
import type { MailTone } from './emailTemplates'

type Texts = Pick<TextTable, Extract<keyof TextTable, `emailAnrede${string}`>>

/** Braces in a name would be taken for a placeholder later. */
const nameOf = (text: unknown) => trimmedText(text).replace(/[{}]/g, '')

/** An empty name leaves signs behind: "{Vorname}, hoi!" must not begin with a comma. */
function tidySalutation(text: string): string {
  const tidy = tidyFilledTemplateText(text)
    .trim()
    .replace(/^[,;:.!?–—\-·|/]+/, '')
    .trim()
  return tidy === text ? text : tidySalutation(tidy)
}

const fillCustomDuSalutation = (template: string, firstName: string) =>
  tidySalutation(
    template
      .replace(/\{(vorname|firstname)\}/gi, () => firstName)
      .replace(/[{}]/g, '')
      .replace(/\s+/g, ' '),
  )

function informalSalutation(customer: Maybe<CustomerRecord>, texts: Texts, custom: string) {
  const [firstName = ''] = nameOf(customer?.firstName).split(/\s+/)
  const usual = firstName
    ? fillPlaceholders(texts.emailAnredeInformal, { Vorname: firstName })
    : texts.emailAnredeInformalNoName
  if (!custom) return usual
  return fillCustomDuSalutation(custom, firstName) || texts.emailAnredeInformalNoName
}

function formalSalutation(customer: Maybe<CustomerRecord>, texts: Texts) {
  const surname = nameOf(customer?.surname)
  const isPerson = customer?.customerType !== 'company' && surname !== ''
  const greetings = { mr: texts.emailAnredeFormalMr, mrs: texts.emailAnredeFormalMrs }
  const greeting = isPerson && customer?.salutation && greetings[customer.salutation]
  if (!greeting) return texts.emailAnredeFormalCompany
  return fillPlaceholders(greeting, { Nachname: surname })
}

/** The line that a mail begins with, in the texts of its language. */
export const buildEmailSalutation = (
  customer: Maybe<CustomerRecord>,
  tone: MailTone,
  texts: Texts,
  { emailAnredeDu }: { emailAnredeDu?: string } = {},
) =>
  tone === 'informal'
    ? informalSalutation(customer, texts, trimmedText(emailAnredeDu))
    : formalSalutation(customer, texts)
