/*
 * Supplies the Portuguese wording of the document mails as one constant, in a single formal tone.
 * The wording follows Brazilian usage, as "entre em contato conosco" shows. Bodies and footer are
 * put together when the module loads, and the German placeholder names remain in them for the
 * sender to fill.
 */
import { type EmailTemplateSet, mailFooter, paragraphs } from './mailTextParts'

/**
 * A misspelt or absent key fails the type check, but a misspelt placeholder inside a string does
 * not, so the names in braces need care when a text is edited. {Zahlungsfrist} occurs in the
 * invoice body alone and is followed by "dias": 30 gives "no prazo de 30 dias". The second
 * "cobrança" calls itself the last request and looks back on earlier ones, so it fits only after
 * the payment reminder and the first "cobrança".
 */
export const PORTUGUESE_MAIL_TEXTS: EmailTemplateSet = {
  subjectRapport: 'Relatório de serviço {RapportNr} – {Fahrzeug}',
  subjectPark: 'Relatório de dano de estacionamento {RapportNr} – {Fahrzeug}',
  subjectKVA: 'Orçamento {KVANr} – {Fahrzeug}',
  subjectRechnung: 'Fatura {RechnungNr}',
  subjectZahlungserinnerung: 'Lembrete de pagamento — fatura {RechnungNr}',
  subject1Mahnung: '1ª cobrança — fatura {RechnungNr}',
  subject2Mahnung: '2ª cobrança — fatura {RechnungNr}',
  subjectGutschrift: 'Nota de crédito {GutschriftNr} referente à fatura {RechnungNr}',
  bodyRapport: paragraphs(
    'Prezados senhores,',
    'Segue em anexo o relatório de serviço {RapportNr} do seu veículo {Fahrzeug}.',
    'Em caso de dúvidas, estamos à sua disposição.',
  ),
  bodyPark: paragraphs(
    'Prezados senhores,',
    'Segue em anexo o relatório de dano de estacionamento {RapportNr} do seu veículo {Fahrzeug}.',
    'Em caso de dúvidas, estamos à sua disposição.',
  ),
  bodyKVA: paragraphs(
    'Prezados senhores,',
    'Segue em anexo o orçamento {KVANr} do seu veículo {Fahrzeug}.',
    'Em caso de dúvidas, estamos à sua disposição.',
  ),
  bodyRechnung: paragraphs(
    'Prezados senhores,',
    'Agradecemos o seu pedido. Segue em anexo a fatura {RechnungNr}. Solicitamos o pagamento no prazo de {Zahlungsfrist} dias, informando o número da fatura.',
    'Em caso de dúvidas sobre esta fatura, estamos à sua disposição.',
  ),
  bodyZahlungserinnerung: paragraphs(
    'Prezados senhores,',
    'Gostaríamos de lembrar que a fatura {RechnungNr} ainda está em aberto. Solicitamos que o valor pendente seja transferido nos próximos dez dias, informando o número da fatura.',
    'Caso o seu pagamento tenha se cruzado com esta mensagem, por favor desconsidere este lembrete.',
    'Em caso de dúvidas, estamos à sua disposição.',
  ),
  body1Mahnung: paragraphs(
    'Prezados senhores,',
    'Apesar do nosso lembrete de pagamento, infelizmente ainda não recebemos o pagamento integral da fatura {RechnungNr}.',
    'Solicitamos que o valor pendente seja transferido imediatamente, informando o número da fatura. Em caso de dúvidas sobre a fatura, entre em contato conosco.',
  ),
  body2Mahnung: paragraphs(
    'Prezados senhores,',
    'Infelizmente, a fatura {RechnungNr} ainda não foi paga integralmente, apesar das nossas cobranças anteriores.',
    'Solicitamos pela última vez que o valor pendente seja pago no prazo de dez dias. Na falta de pagamento, reservamo-nos o direito de tomar outras medidas.',
  ),
  bodyGutschrift: paragraphs(
    'Prezados senhores,',
    'Segue em anexo a nota de crédito {GutschriftNr} referente à nossa fatura {RechnungNr}.',
    'Em caso de dúvidas, estamos à sua disposição.',
  ),
  footer: mailFooter('Atenciosamente'),
}
