/*
 * Supplies the Spanish wording of the document mails as one constant, in the polite "usted" form.
 * Each body is a list of paragraphs joined by blank lines, and the closing formula is kept out of
 * the bodies because mailFooter places it above the signature. The placeholders stay in the text
 * until the sender fills them.
 */
import { type EmailTemplateSet, mailFooter, paragraphs } from './mailTextParts'

/**
 * The greeting ends with a colon, as is usual in Spanish letters, and a comma would look foreign
 * there. The invoice, the payment reminder and the first "requerimiento" ask the customer to state
 * the invoice number; the second sets a last period of ten days instead. That period is fixed
 * text, unlike {Zahlungsfrist} in the invoice body, where 30 gives "en un plazo de 30 días". A
 * credit note needs two numbers, its own and that of the invoice it belongs to.
 */
export const SPANISH_MAIL_TEXTS: EmailTemplateSet = {
  subjectRapport: 'Informe de trabajo {RapportNr} – {Fahrzeug}',
  subjectPark: 'Informe de daños de aparcamiento {RapportNr} – {Fahrzeug}',
  subjectKVA: 'Presupuesto {KVANr} – {Fahrzeug}',
  subjectRechnung: 'Factura {RechnungNr}',
  subjectZahlungserinnerung: 'Recordatorio de pago — factura {RechnungNr}',
  subject1Mahnung: '1.º requerimiento — factura {RechnungNr}',
  subject2Mahnung: '2.º requerimiento — factura {RechnungNr}',
  subjectGutschrift: 'Nota de crédito {GutschriftNr} correspondiente a la factura {RechnungNr}',
  bodyRapport: paragraphs(
    'Estimados señores:',
    'Adjunto encontrará el informe de trabajo {RapportNr} de su vehículo {Fahrzeug}.',
    'Si tiene alguna pregunta, estamos a su disposición.',
  ),
  bodyPark: paragraphs(
    'Estimados señores:',
    'Adjunto encontrará el informe de daños de aparcamiento {RapportNr} de su vehículo {Fahrzeug}.',
    'Si tiene alguna pregunta, estamos a su disposición.',
  ),
  bodyKVA: paragraphs(
    'Estimados señores:',
    'Adjunto encontrará el presupuesto {KVANr} de su vehículo {Fahrzeug}.',
    'Si tiene alguna pregunta, estamos a su disposición.',
  ),
  bodyRechnung: paragraphs(
    'Estimados señores:',
    'Le agradecemos su encargo. Adjunto encontrará la factura {RechnungNr}. Le rogamos que abone el importe en un plazo de {Zahlungsfrist} días, indicando el número de factura.',
    'Si tiene alguna pregunta sobre esta factura, estamos a su disposición.',
  ),
  bodyZahlungserinnerung: paragraphs(
    'Estimados señores:',
    'Le recordamos amablemente que la factura {RechnungNr} sigue pendiente de pago. Le rogamos que transfiera el importe pendiente en los próximos diez días, indicando el número de factura.',
    'Si su pago se ha cruzado con este mensaje, le rogamos que no tenga en cuenta este recordatorio.',
    'Si tiene alguna pregunta, estamos a su disposición.',
  ),
  body1Mahnung: paragraphs(
    'Estimados señores:',
    'A pesar de nuestro recordatorio de pago, lamentablemente aún no hemos recibido el pago completo de la factura {RechnungNr}.',
    'Le rogamos que transfiera el importe pendiente de inmediato, indicando el número de factura. Si tiene alguna pregunta sobre la factura, póngase en contacto con nosotros.',
  ),
  body2Mahnung: paragraphs(
    'Estimados señores:',
    'Lamentablemente, la factura {RechnungNr} sigue sin pagarse por completo a pesar de nuestros requerimientos anteriores.',
    'Le requerimos por última vez que abone el importe pendiente en un plazo de diez días. Si no recibimos el pago, nos reservamos el derecho de tomar otras medidas.',
  ),
  bodyGutschrift: paragraphs(
    'Estimados señores:',
    'Adjunto encontrará la nota de crédito {GutschriftNr} correspondiente a nuestra factura {RechnungNr}.',
    'Si tiene alguna pregunta, estamos a su disposición.',
  ),
  footer: mailFooter('Atentamente'),
}
