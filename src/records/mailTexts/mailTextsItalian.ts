/*
 * Supplies the Italian wording of the document mails as one constant, in a single polite tone.
 * Subjects are plain strings, bodies are joined from paragraphs with a blank line between them,
 * and the footer puts "Cordiali saluti" above the signature block. Values such as the invoice
 * number are not known here and remain as placeholders for the sender.
 */
import { type EmailTemplateSet, mailFooter, paragraphs } from './mailTextParts'

/**
 * The reader is addressed in the polite singular with capitals, as in "Suo", "La" and
 * "ricordarLe", and new sentences need the same form. "1º sollecito" is the second payment mail,
 * not the first: it follows the "Sollecito di pagamento" and mentions it. In the invoice body
 * "giorni" is written after {Zahlungsfrist}, so 30 gives "entro 30 giorni". The payment reminder
 * and the "2º sollecito" have ten days written out, while the "1º sollecito" asks for payment at
 * once.
 */
export const ITALIAN_MAIL_TEXTS: EmailTemplateSet = {
  subjectRapport: 'Rapporto di lavoro {RapportNr} – {Fahrzeug}',
  subjectPark: 'Rapporto danni da parcheggio {RapportNr} – {Fahrzeug}',
  subjectKVA: 'Preventivo {KVANr} – {Fahrzeug}',
  subjectRechnung: 'Fattura {RechnungNr}',
  subjectZahlungserinnerung: 'Sollecito di pagamento — fattura {RechnungNr}',
  subject1Mahnung: '1º sollecito — fattura {RechnungNr}',
  subject2Mahnung: '2º sollecito — fattura {RechnungNr}',
  subjectGutschrift: 'Nota di credito {GutschriftNr} relativa alla fattura {RechnungNr}',
  bodyRapport: paragraphs(
    'Gentili Signore e Signori,',
    'In allegato trova il rapporto di lavoro {RapportNr} relativo al Suo veicolo {Fahrzeug}.',
    'Per qualsiasi domanda restiamo volentieri a Sua disposizione.',
  ),
  bodyPark: paragraphs(
    'Gentili Signore e Signori,',
    'In allegato trova il rapporto danni da parcheggio {RapportNr} relativo al Suo veicolo {Fahrzeug}.',
    'Per qualsiasi domanda restiamo volentieri a Sua disposizione.',
  ),
  bodyKVA: paragraphs(
    'Gentili Signore e Signori,',
    'In allegato trova il preventivo {KVANr} relativo al Suo veicolo {Fahrzeug}.',
    'Per qualsiasi domanda restiamo volentieri a Sua disposizione.',
  ),
  bodyRechnung: paragraphs(
    'Gentili Signore e Signori,',
    "La ringraziamo per il Suo incarico. In allegato trova la fattura {RechnungNr}. La preghiamo di pagare l'importo entro {Zahlungsfrist} giorni indicando il numero della fattura.",
    'Per qualsiasi domanda su questa fattura restiamo volentieri a Sua disposizione.',
  ),
  bodyZahlungserinnerung: paragraphs(
    'Gentili Signore e Signori,',
    "Desideriamo ricordarLe cortesemente che la fattura {RechnungNr} risulta ancora aperta. La preghiamo di versare l'importo dovuto entro i prossimi dieci giorni indicando il numero della fattura.",
    'Se il Suo pagamento si è incrociato con questo messaggio, La preghiamo di considerare nullo il presente sollecito.',
    'Per qualsiasi domanda restiamo volentieri a Sua disposizione.',
  ),
  body1Mahnung: paragraphs(
    'Gentili Signore e Signori,',
    'Nonostante il nostro sollecito di pagamento, purtroppo non abbiamo ancora ricevuto il pagamento completo della fattura {RechnungNr}.',
    "La preghiamo di versare immediatamente l'importo dovuto indicando il numero della fattura. In caso di domande sulla fattura, La preghiamo di contattarci.",
  ),
  body2Mahnung: paragraphs(
    'Gentili Signore e Signori,',
    'Purtroppo la fattura {RechnungNr} non risulta ancora interamente pagata nonostante i nostri solleciti precedenti.',
    "La invitiamo per l'ultima volta a saldare l'importo dovuto entro dieci giorni. In caso di mancato pagamento ci riserviamo di intraprendere ulteriori passi.",
  ),
  bodyGutschrift: paragraphs(
    'Gentili Signore e Signori,',
    'In allegato trova la nota di credito {GutschriftNr} relativa alla nostra fattura {RechnungNr}.',
    'Per qualsiasi domanda restiamo volentieri a Sua disposizione.',
  ),
  footer: mailFooter('Cordiali saluti'),
}
