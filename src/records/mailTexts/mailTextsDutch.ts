/*
 * Supplies the Dutch wording of the document mails in two tones. The formal set is complete, with
 * subjects, bodies and footer, while the familiar set replaces the bodies alone. Both are plain
 * constants, put together once when the module loads: paragraphs sets a blank line between its
 * arguments, and mailFooter adds the signature block below the closing formula. Tokens in braces
 * stay in the strings as they are until the sender fills them.
 */
import { type EmailBodies, type EmailTemplateSet, mailFooter, paragraphs } from './mailTextParts'

/**
 * Addresses the reader as "u" and opens each body with a fixed greeting. The placeholder names are
 * German in every language and must not be translated; the compiler checks the keys of this object
 * but not the words inside the strings. {Zahlungsfrist} has to be a bare number, because "dagen"
 * follows it: 30 gives "binnen 30 dagen". The ten days in the payment reminder and in the second
 * "aanmaning" are fixed words and do not follow that value.
 */
export const DUTCH_MAIL_TEXTS: EmailTemplateSet = {
  subjectRapport: 'Werkrapport {RapportNr} – {Fahrzeug}',
  subjectPark: 'Parkeerschaderapport {RapportNr} – {Fahrzeug}',
  subjectKVA: 'Offerte {KVANr} – {Fahrzeug}',
  subjectRechnung: 'Factuur {RechnungNr}',
  subjectZahlungserinnerung: 'Betalingsherinnering — factuur {RechnungNr}',
  subject1Mahnung: '1e aanmaning — factuur {RechnungNr}',
  subject2Mahnung: '2e aanmaning — factuur {RechnungNr}',
  subjectGutschrift: 'Creditfactuur {GutschriftNr} bij factuur {RechnungNr}',
  bodyRapport: paragraphs(
    'Geachte heer/mevrouw,',
    'In de bijlage vindt u het werkrapport {RapportNr} voor uw voertuig {Fahrzeug}.',
    'Als u vragen hebt, staan wij u graag te woord.',
  ),
  bodyPark: paragraphs(
    'Geachte heer/mevrouw,',
    'In de bijlage vindt u het parkeerschaderapport {RapportNr} voor uw voertuig {Fahrzeug}.',
    'Als u vragen hebt, staan wij u graag te woord.',
  ),
  bodyKVA: paragraphs(
    'Geachte heer/mevrouw,',
    'In de bijlage vindt u de offerte {KVANr} voor uw voertuig {Fahrzeug}.',
    'Als u vragen hebt, staan wij u graag te woord.',
  ),
  bodyRechnung: paragraphs(
    'Geachte heer/mevrouw,',
    'Bedankt voor uw opdracht. In de bijlage vindt u factuur {RechnungNr}. Wij verzoeken u het bedrag binnen {Zahlungsfrist} dagen over te maken onder vermelding van het factuurnummer.',
    'Als u vragen hebt over deze factuur, staan wij u graag te woord.',
  ),
  bodyZahlungserinnerung: paragraphs(
    'Geachte heer/mevrouw,',
    'Wij willen u er vriendelijk aan herinneren dat factuur {RechnungNr} nog openstaat. Wij verzoeken u het openstaande bedrag binnen de komende tien dagen over te maken onder vermelding van het factuurnummer.',
    'Heeft uw betaling deze herinnering gekruist, dan kunt u dit bericht als niet verzonden beschouwen.',
    'Als u vragen hebt, staan wij u graag te woord.',
  ),
  body1Mahnung: paragraphs(
    'Geachte heer/mevrouw,',
    'Ondanks onze betalingsherinnering hebben wij voor factuur {RechnungNr} helaas nog geen volledige betaling ontvangen.',
    'Wij verzoeken u het openstaande bedrag per omgaande over te maken onder vermelding van het factuurnummer. Hebt u vragen over de factuur, neem dan contact met ons op.',
  ),
  body2Mahnung: paragraphs(
    'Geachte heer/mevrouw,',
    'Helaas is factuur {RechnungNr} ondanks onze eerdere aanmaningen nog steeds niet volledig betaald.',
    'Wij verzoeken u hierbij voor de laatste keer het openstaande bedrag binnen tien dagen te voldoen. Blijft de betaling uit, dan behouden wij ons verdere stappen voor.',
  ),
  bodyGutschrift: paragraphs(
    'Geachte heer/mevrouw,',
    'In de bijlage vindt u creditfactuur {GutschriftNr} bij onze factuur {RechnungNr}.',
    'Als u vragen hebt, staan wij u graag te woord.',
  ),
  footer: mailFooter('Met vriendelijke groet'),
}

/**
 * Says "je" where the formal set says "u". Each body begins with {Anrede} as a paragraph of its
 * own, which stands for the whole greeting line, so no name or comma is added after it here. The
 * type demands all eight bodies but has no room for subjects or a footer. The facts have to stay
 * in step with the formal bodies: {Zahlungsfrist} in the invoice, ten days in the payment reminder
 * and in the last demand.
 */
export const DUTCH_FAMILIAR_BODIES: EmailBodies = {
  bodyRapport: paragraphs(
    '{Anrede}',
    'In de bijlage vind je het werkrapport {RapportNr} voor je voertuig {Fahrzeug}.',
    'Heb je vragen, laat het ons dan gerust weten.',
  ),
  bodyPark: paragraphs(
    '{Anrede}',
    'In de bijlage vind je het parkeerschaderapport {RapportNr} voor je voertuig {Fahrzeug}.',
    'Heb je vragen, laat het ons dan gerust weten.',
  ),
  bodyKVA: paragraphs(
    '{Anrede}',
    'In de bijlage vind je de offerte {KVANr} voor je voertuig {Fahrzeug}.',
    'Heb je vragen, laat het ons dan gerust weten.',
  ),
  bodyRechnung: paragraphs(
    '{Anrede}',
    'Bedankt voor je opdracht. In de bijlage vind je factuur {RechnungNr}. Wil je het bedrag binnen {Zahlungsfrist} dagen overmaken en daarbij het factuurnummer vermelden?',
    'Heb je vragen, laat het ons dan gerust weten.',
  ),
  bodyZahlungserinnerung: paragraphs(
    '{Anrede}',
    'Een kleine herinnering: factuur {RechnungNr} staat nog open. Kun je het bedrag binnen de komende tien dagen overmaken en daarbij het factuurnummer vermelden?',
    'Heeft je betaling dit bericht gekruist, dan kun je deze herinnering natuurlijk negeren.',
  ),
  body1Mahnung: paragraphs(
    '{Anrede}',
    'Ondanks onze herinnering hebben we voor factuur {RechnungNr} nog geen volledige betaling ontvangen.',
    'Maak het openstaande bedrag zo snel mogelijk over en vermeld daarbij het factuurnummer. Is er iets onduidelijk, neem dan contact met ons op.',
  ),
  body2Mahnung: paragraphs(
    '{Anrede}',
    'Factuur {RechnungNr} staat ondanks onze eerdere aanmaningen nog steeds open.',
    'We vragen je voor de laatste keer het openstaande bedrag binnen tien dagen te betalen. Anders moeten we verdere stappen ondernemen.',
  ),
  bodyGutschrift: paragraphs(
    '{Anrede}',
    'In de bijlage vind je creditfactuur {GutschriftNr} bij onze factuur {RechnungNr}.',
    'Heb je vragen, laat het ons dan gerust weten.',
  ),
}
