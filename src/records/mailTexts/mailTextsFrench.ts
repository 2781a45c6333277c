/*
 * Supplies the French wording of the document mails as one constant, in the polite "vous" form.
 * French has no familiar bodies beside it, in line with INFORMAL_TONE_LANGUAGES, which lists
 * German and Dutch alone. The paragraphs of a body are joined when the module loads, whereas the
 * placeholders wait in the text for the sender.
 */
import { type EmailTemplateSet, mailFooter, paragraphs } from './mailTextParts'

/**
 * Only the invoice body takes its payment period from the data: {Zahlungsfrist} with 30 reads
 * "dans les 30 jours", so the value must come without a unit. The payment reminder and the second
 * "relance" spell out ten days instead. The first "relance" refers back to the payment reminder
 * and the second to earlier "relances", which makes the sending order part of their meaning. No
 * body ends with a closing formula, since "Meilleures salutations" stands in the footer; adding
 * one to a body would repeat it in a mail that carries both.
 */
export const FRENCH_MAIL_TEXTS: EmailTemplateSet = {
  subjectRapport: "Rapport d'intervention {RapportNr} – {Fahrzeug}",
  subjectPark: 'Rapport de dommages de stationnement {RapportNr} – {Fahrzeug}',
  subjectKVA: 'Devis {KVANr} – {Fahrzeug}',
  subjectRechnung: 'Facture {RechnungNr}',
  subjectZahlungserinnerung: 'Rappel de paiement — facture {RechnungNr}',
  subject1Mahnung: '1re relance — facture {RechnungNr}',
  subject2Mahnung: '2e relance — facture {RechnungNr}',
  subjectGutschrift: 'Note de crédit {GutschriftNr} relative à la facture {RechnungNr}',
  bodyRapport: paragraphs(
    'Madame, Monsieur,',
    "Veuillez trouver ci-joint le rapport d'intervention {RapportNr} concernant votre véhicule {Fahrzeug}.",
    'Pour toute question, nous restons à votre entière disposition.',
  ),
  bodyPark: paragraphs(
    'Madame, Monsieur,',
    'Veuillez trouver ci-joint le rapport de dommages de stationnement {RapportNr} concernant votre véhicule {Fahrzeug}.',
    'Pour toute question, nous restons à votre entière disposition.',
  ),
  bodyKVA: paragraphs(
    'Madame, Monsieur,',
    'Veuillez trouver ci-joint le devis {KVANr} concernant votre véhicule {Fahrzeug}.',
    'Pour toute question, nous restons à votre entière disposition.',
  ),
  bodyRechnung: paragraphs(
    'Madame, Monsieur,',
    'Nous vous remercions de votre commande. Veuillez trouver ci-joint la facture {RechnungNr}. Nous vous prions de régler ce montant dans les {Zahlungsfrist} jours en indiquant le numéro de facture.',
    'Pour toute question concernant cette facture, nous restons à votre entière disposition.',
  ),
  bodyZahlungserinnerung: paragraphs(
    'Madame, Monsieur,',
    "Nous nous permettons de vous rappeler que la facture {RechnungNr} n'est pas encore entièrement réglée. Nous vous prions de virer le montant dû dans les dix prochains jours en indiquant le numéro de facture.",
    'Si votre paiement a croisé ce message, veuillez ne pas tenir compte de ce rappel.',
    'Pour toute question, nous restons à votre entière disposition.',
  ),
  body1Mahnung: paragraphs(
    'Madame, Monsieur,',
    "Malgré notre rappel de paiement, nous n'avons malheureusement pas encore reçu le règlement complet de la facture {RechnungNr}.",
    'Nous vous prions de virer le montant dû sans délai en indiquant le numéro de facture. Si vous avez des questions concernant la facture, veuillez nous contacter.',
  ),
  body2Mahnung: paragraphs(
    'Madame, Monsieur,',
    "Malheureusement, la facture {RechnungNr} n'est toujours pas entièrement réglée malgré nos relances précédentes.",
    "Nous vous demandons pour la dernière fois de régler le montant dû dans un délai de dix jours. À défaut de paiement, nous nous réservons le droit d'engager d'autres démarches.",
  ),
  bodyGutschrift: paragraphs(
    'Madame, Monsieur,',
    'Veuillez trouver ci-joint la note de crédit {GutschriftNr} relative à notre facture {RechnungNr}.',
    'Pour toute question, nous restons à votre entière disposition.',
  ),
  footer: mailFooter('Meilleures salutations'),
}
