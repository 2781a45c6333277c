/*
 * Puts queries to the help search in seven languages and pins down which article each one leads
 * to. The first two tables use one query for every language, so they hold words that are not
 * translated; the third gives each language its own wording. The first two check what findHelp
 * returns, while the third also passes the query through keepKnownWords and lets chooseHit pick
 * among the hits. CONTENTS supplies the sections and translations for all three, and its order
 * decides which wording of the third table belongs to which language.
 */
import { expect, it } from 'vitest'
import { de } from '../locales/de'
import { en } from '../locales/en'
import { es } from '../locales/es'
import { fr } from '../locales/fr'
import { it as italian } from '../locales/it'
import { nl } from '../locales/nl'
import { pt } from '../locales/pt'
import { chooseHit, findHelp, keepKnownWords } from './findHelp'
import * as german from './helpContent-de'
import * as english from './helpContent-en'
import * as spanish from './helpContent-es'
import * as french from './helpContent-fr'
import * as italianHelp from './helpContent-it'
import * as dutch from './helpContent-nl'
import * as portuguese from './helpContent-pt'

/**
 * The order is German, English, French, Italian, Spanish, Portuguese, Dutch, and the wordings in
 * the last table rely on it by position. A language added or moved here needs the same change in
 * each of those rows. The "as const" keeps every pair a tuple, so that sections and t have their
 * own types when taken apart; as a plain array both would get the union of the two. The Italian
 * translations go by another name because "it" is already the test function.
 */
const CONTENTS = [
  [german.getHelpContent(), de.t],
  [english.getHelpContent(), en.t],
  [french.getHelpContent(), fr.t],
  [italianHelp.getHelpContent(), italian.t],
  [spanish.getHelpContent(), es.t],
  [portuguese.getHelpContent(), pt.t],
  [dutch.getHelpContent(), nl.t],
] as const

/**
 * Gives one list of hits per language, in the order of CONTENTS. The query goes to findHelp as
 * typed, without keepKnownWords, so the two tables that use this test the bare search.
 */
const search = (query: string) => CONTENTS.map(([sections, t]) => findHelp(sections, query, t))

// The strictest of the three tables: a query may match one section, and in it one article. For
// 'ctrl+K' each language must give exactly [['documents-search']]. A help text that mentions one
// of these words in a second article therefore breaks its case, even if the right article still
// comes first.
it.each([
  ['bexio', 'addressbook-contacts-import'],
  ['Mobiliar', 'addressbook-insurances'],
  ['GoBD', 'audit-retention'],
  ['TWINT', 'invoices-quittung'],
  ['README', 'moredocs-jobpackage'],
  ['Tailscale', 'settings-webdav-tailscale'],
  ['ctrl+K', 'documents-search'],
])('"%s" leads to one place alone, in every language', (query, articleId) => {
  // Each language is checked by itself, so the first that differs ends the case and the later ones
  // are not reached.
  for (const hits of search(query))
    expect(hits.map(({ articleIds }) => articleIds)).toEqual([[articleId]])
})

// These words may turn up in several sections, so each row names the section it is about. 'VFFS'
// stands here twice: within estimates it must open 'estimates-hail', within settings
// 'settings-swiss-hail-currency'. The section can't be read off the article id, as
// 'invoices-zugferd' is expected under payments.
it.each([
  ['demo', 'start', 'start-demo'],
  ['delega', 'dashboard', 'dashboard-actions'],
  ['VFFS', 'estimates', 'estimates-hail'],
  ['UPEX', 'estimates', 'estimates-upex'],
  ['SilverDAT', 'estimates', 'estimates-docimport'],
  ['Infomaniak', 'estimates', 'estimates-scanner'],
  ['Safari', 'estimates', 'estimates-photos'],
  ['VFFS', 'settings', 'settings-swiss-hail-currency'],
  ['DATEV', 'payments', 'invoices-zugferd'],
  ['DATEV', 'data', 'data-export'],
])('"%s" opens one article of %s', (query, sectionId, articleId) => {
  for (const hits of search(query)) {
    // Hits in other sections are ignored, whatever their number or order.
    const hit = hits.find(({ section }) => section.id === sectionId)
    // If a language has no hit in this section, the value is undefined and the comparison fails,
    // so a missing section can't pass unnoticed. Within the section the article must stand alone.
    expect(hit?.articleIds).toEqual([articleId])
  }
})

/** In the order of the languages above. */
it.each([
  [
    'invoices-dunning',
    'Kunde zahlt nicht',
    'customer does not pay',
    'client ne paie pas',
    'cliente non paga',
    'el cliente no paga',
    'o cliente não paga',
    'klant betaalt niet',
  ],
  [
    'invoices-payment',
    'Versicherung zahlt weniger',
    'insurer pays less',
    'assurance paie moins',
    'assicurazione paga meno',
    'el seguro paga menos',
    'seguradora paga menos',
    'verzekering betaalt minder',
  ],
  [
    'invoices-batch',
    'drei Autos eine Rechnung',
    'three cars one invoice',
    'trois voitures une facture',
    'tre auto una fattura',
    'tres coches una factura',
    'três carros uma fatura',
    "drie auto's één factuur",
  ],
  [
    'invoices-create',
    'Rechnung erstellen',
    'create invoice',
    'faire une facture',
    'fare una fattura',
    'hacer una factura',
    'fazer fatura',
    'factuur maken',
  ],
  [
    'invoices-regions',
    'Rechnung falsch',
    'wrong invoice',
    'facture fausse',
    'fattura sbagliata',
    'factura mal',
    'fatura errada',
    'verkeerde factuur',
  ],
  [
    'invoices-copy',
    'Rechnung verloren',
    'lost invoice',
    'facture perdue',
    'fattura persa',
    'factura perdida',
    'fatura perdida',
    'factuur kwijt',
  ],
  [
    'invoices-draft-issue',
    'Nummer fehlt',
    'missing number',
    'numéro manquant',
    'numero mancante',
    'falta un número',
    'falta um número',
    'nummer ontbreekt',
  ],
  [
    'invoices-zugferd',
    'E-Rechnung',
    'e-invoice',
    'facture électronique',
    'fattura elettronica',
    'factura electrónica',
    'fatura eletrônica',
    'e-factuur',
  ],
  ['pdf-print', 'drucken', 'print', 'imprimer', 'stampare', 'imprimir', 'imprimir', 'afdrukken'],
  [
    'pdf-email-send',
    'E-Mail geht nicht',
    'email not working',
    'e-mail ne part pas',
    'e-mail non parte',
    'no se envía el correo',
    'e-mail não sai',
    'e-mail werkt niet',
  ],
  [
    'estimates-photos',
    'Fotos vom Handy',
    'photos from phone',
    'photos du téléphone',
    'foto dal telefono',
    'fotos del móvil',
    'fotos do celular',
    "foto's van telefoon",
  ],
  [
    'invoices-mietvertrag',
    'Mietvertrag',
    'rental car',
    'contrat de location',
    'contratto di noleggio',
    'coche de sustitución',
    'carro reserva',
    'vervangend vervoer',
  ],
  [
    'insurance-abtretung',
    'Selbstbehalt',
    'excess',
    'franchise',
    'franchigia',
    'franquicia',
    'franquia',
    'eigen risico',
  ],
  [
    'addressbook-customers',
    'neuer Kunde',
    'new customer',
    'nouveau client',
    'nuovo cliente',
    'nuevo cliente',
    'novo cliente',
    'nieuwe klant',
  ],
  [
    'data-backup',
    'Backup',
    'restore',
    'nouvel ordinateur',
    'nuovo computer',
    'copia de seguridad',
    'backup',
    'nieuwe computer',
  ],
  [
    'data-devices',
    'zwei Computer',
    'second device',
    'deux ordinateurs',
    'due computer',
    'dos ordenadores',
    'dois computadores',
    'twee computers',
  ],
  [
    'settings-update-check',
    'Update',
    'new version',
    'mise à jour',
    'aggiornamento',
    'actualización',
    'atualização',
    'nieuwe versie',
  ],
  [
    'settings-support',
    'funktioniert nicht',
    'does not work',
    'ne fonctionne pas',
    'non funziona',
    'no funciona',
    'não funciona',
    'werkt niet',
  ],
  [
    'documents-archive',
    'Wie lösche ich einen Auftrag?',
    'How can I delete a report?',
    'Comment supprimer un mandat ?',
    'Come cancello un incarico?',
    '¿Cómo borro un trabajo?',
    'Como excluo um serviço?',
    'Hoe verwijder ik een opdracht?',
  ],
  [
    'invoices-credit',
    'Wie mache ich eine Gutschrift?',
    'How do I make a credit note?',
    'Comment faire un avoir ?',
    'Come faccio una nota di credito?',
    '¿Cómo hago una nota de crédito?',
    'Como faço uma nota de crédito?',
    'Hoe maak ik een creditnota?',
  ],
  [
    'invoices-payment',
    'Zahlung',
    'payment',
    'paiement',
    'pagamento',
    'pago',
    'pagamento',
    'betaling',
  ],
  [
    'data-device-gone',
    'neuer Laptop',
    'new laptop',
    'nouveau portable',
    'nuovo portatile',
    'nuevo portátil',
    'notebook novo',
    'nieuwe laptop',
  ],
  ['data-device-gone', 'gestohlen', 'stolen', 'volé', 'rubato', 'robado', 'roubado', 'gestolen'],
  [
    'invoices-dunning',
    '1. Mahnung',
    'first reminder',
    '1re relance',
    '1º sollecito',
    '1.er requerimiento',
    '1ª cobrança',
    '1e aanmaning',
  ],
  [
    'invoices-dunning',
    'Mahnung schicken',
    'send a reminder',
    'envoyer un rappel',
    'inviare un sollecito',
    'enviar un recordatorio',
    'enviar uma cobrança',
    'aanmaning sturen',
  ],
  [
    'insurance-customer-approval',
    'Unterschrift',
    'signature',
    'signature',
    'firma',
    'firma',
    'assinatura',
    'handtekening',
  ],
  [
    'insurance-customer-approval',
    'Kunde unterschreibt',
    'customer signature',
    'signature du client',
    'firma del cliente',
    'firma del cliente',
    'assinatura do cliente',
    'handtekening',
  ],
  [
    'addressbook-contacts-import',
    'Kunden importieren',
    'import customers',
    'importer des clients',
    'importare clienti',
    'importar clientes',
    'importar clientes',
    'klanten importeren',
  ],
  ['analytics-team', 'Lohn', 'wages', 'salaire', 'stipendio', 'salario', 'salário', 'loon'],
])('%s opens for "%s" and what it is called elsewhere', (articleId, ...queries) => {
  // Collects the opened article of every language before anything is compared. The title of a case
  // shows just the German wording, so the place in this list tells which language went astray: the
  // fourth entry is Italian.
  const opened = CONTENTS.map(([sections, t], index) => {
    // The wording is taken by position: index 3 of the first row, 'cliente non paga', is searched
    // in the Italian texts. A wording in the wrong place would be searched in the wrong language.
    const query = keepKnownWords(sections, queries[index] ?? '', t)
    // Search and choice must get the same reduced query. Of the chosen hit just the first article
    // counts, so others may follow it, unlike in the tables above. No hit gives undefined, which
    // fails below.
    return chooseHit(findHelp(sections, query, t), query)?.articleIds?.[0]
  })
  // Repeats the expected id once per language, so a failure shows all seven results side by side.
  expect(opened).toEqual(CONTENTS.map(() => articleId))
})
