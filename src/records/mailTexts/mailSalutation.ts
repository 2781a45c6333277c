/*
 * Builds the greeting line of a mail from the customer, the tone and a text table. The formal
 * branch needs a surname and a title with a greeting of its own; the informal one takes the first
 * name and lets an own template win over the usual text. Both strip braces from names first, and
 * both fall back to a nameless greeting.
 */
import type { Maybe } from '../../engine/types'
import { trimmedText } from '../../engine/values'
import type { TextTable } from '../../locales/types'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { tidyFilledTemplateText } from '../../utils/templateVariables'
import type { CustomerRecord } from '../types/customer'
import type { MailTone } from './emailTemplates'

type Texts = Pick<TextTable, Extract<keyof TextTable, `emailAnrede${string}`>>

type OwnGreeting = { emailAnredeDu?: string; region?: string }

/** Braces in a name would be taken for a placeholder later. */
const nameOf = (text: unknown) => trimmedText(text).replace(/[{}]/g, '')

/** An empty name leaves signs behind: "{Vorname}, hoi!" must not begin with a comma. */
function tidySalutation(text: string): string {
  const tidy = tidyFilledTemplateText(text)
    .trim()
    .replace(/^[,;:.!?–—\-·|/]+/, '')
    .trim()
  // Stripping can bring another sign to the front, so this repeats until a pass changes nothing:
  // ", – hoi" loses its comma first and its dash after that.
  return tidy === text ? text : tidySalutation(tidy)
}

/**
 * The name goes in through a function because "$&" in a replacement string would be expanded.
 * Other placeholders lose their braces but keep their words.
 */
const fillCustomDuSalutation = (template: string, firstName: string) =>
  tidySalutation(
    template
      .replace(/\{(vorname|firstname)\}/gi, () => firstName)
      .replace(/[{}]/g, '')
      .replace(/\s+/g, ' '),
  )

/** «Hoi» is said in Switzerland alone. */
export const greetAsIn = (region: Maybe<string>, greeting: string) =>
  region && region !== 'CH' ? greeting.replace(/^Hoi\b/, 'Hallo') : greeting

function informalSalutation(
  customer: Maybe<CustomerRecord>,
  texts: Texts,
  { emailAnredeDu, region }: OwnGreeting,
) {
  const custom = trimmedText(emailAnredeDu)
  const nameless = greetAsIn(region, texts.emailAnredeInformalNoName)
  // Only the first word is used: "Eva Maria" is greeted as "Eva".
  const [firstName = ''] = nameOf(customer?.firstName).split(/\s+/)
  const usual = firstName
    ? fillPlaceholders(greetAsIn(region, texts.emailAnredeInformal), { Vorname: firstName })
    : nameless
  if (!custom) return usual
  // An own template keeps its "Hoi" in every region; greetAsIn touches only the standard texts.
  return fillCustomDuSalutation(custom, firstName) || nameless
}

function formalSalutation(customer: Maybe<CustomerRecord>, texts: Texts) {
  const surname = nameOf(customer?.surname)
  // A company gets the general greeting even if a title and a surname are stored.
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
  own: OwnGreeting = {},
) =>
  tone === 'informal' ? informalSalutation(customer, texts, own) : formalSalutation(customer, texts)
