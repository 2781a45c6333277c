/**
 * Holds the release history as plain data, along with the shape of one entry. The German items are
 * the reference: readChangelog takes the category from their prefix and pairs them by position
 * with a translation. The list runs from newest to oldest, and the search for what is new since a
 * version relies on this, because it cuts the list at the first older version it meets. The dialog
 * uses the id as React key, so it must be unique. A release needs its entry at the top with the
 * version of the build, or the changelog test fails.
 */
export type ChangelogEntry = {
  /** Its day, with a letter behind it where a day has several. */
  id: string
  /**
   * Year, month and day with leading zeros, joined by hyphens. The dialog splits at the hyphens
   * and reverses the parts, so 2026-12-24 is shown as 24.12.2026, and the test compares the days
   * as text, which works just with this fixed width. Several entries may share a date, as long as
   * their ids differ.
   */
  date: string
  /**
   * Missing where an entry has no version of its own. The search for the first older version
   * passes over such an entry, so it is shown or left out together with its neighbours. Asked for
   * 4.26.63, the list below yields no older version: the top entry is equal, the other two have
   * none, so all 24 lines are returned. Asked for 4.26.64, the top entry is already older, the cut
   * falls at index 0 and nothing is left. In the history by date the version appears as a badge
   * beside the day, if there is one.
   */
  version?: string
  /** In German; each begins with "Neu:", "Verbessert:" or "Fix:". */
  items: readonly string[]
  /**
   * Must have as many items as the German list and in the same order. With a different count the
   * whole entry falls back to German, while an empty string falls back for that line alone. A
   * swapped order isn't noticed by the code: category and sorting come from the German item at the
   * same index, so a line would get the badge of its neighbour. In the top entry, index 16 pairs
   * "Verbessert: Alte Aufträge" with "Improved: Old jobs". The dialog also uses this list for
   * locales that have no labels of their own.
   */
  itemsEn?: readonly string[]
  /**
   * Same count and order as the German items. French puts a space before the colon, and the label
   * pattern accepts one whitespace character there, so "Nouveau : Une facture" gives the label
   * "Nouveau" and the text "Une facture". Two spaces before the colon would not match: the prefix
   * would then stay in the text, next to a badge worded from the dialog's own table.
   */
  itemsFr?: readonly string[]
  /**
   * Same count and order as the German items. The pattern knows "Novità", "Nuovo", "Migliorato"
   * and "Correzione" as opening words, spelled with this capital and accent. Another word does no
   * harm to the category, which comes from the German item, but it stays in the text and the badge
   * takes its wording from the dialog's table.
   */
  itemsIt?: readonly string[]
}

/** The newest entry comes first. */
export const CHANGELOG: readonly ChangelogEntry[] = [
  {
    id: '2026-12-24',
    date: '2026-12-24',
    version: '4.26.63',
    items: [
      'Neu: Alles, was Sie speichern, liegt auch vollständig im gemeinsamen Arbeitsordner, mit PDF, Fotos und Dokumenten.',
      'Neu: Mehrere Geräte arbeiten im selben Ordner. Zelvano fragt nur, wenn zwei dasselbe geändert haben.',
      'Neu: Wer bar oder mit Karte zahlt, bekommt eine Quittung anstelle der Rechnung.',
      'Neu: Mietverträge für Ersatzwagen werden unterschrieben, zurückgenommen und verrechnet.',
      'Neu: Abtretung, Freigabe und Abnahmeprotokoll unterschreibt der Kunde auf dem Gerät.',
      'Neu: Eine Rechnung lässt sich zwischen Versicherung und Kunde aufteilen.',
      'Neu: Aufträge gehen als Datei an Subunternehmer und kommen fertig zurück. Beide Seiten rechnen mit demselben Betrag.',
      'Neu: Fotos vom Handy stehen sofort im offenen Auftrag.',
      'Neu: Ein Foto von Fahrzeugausweis oder Fahrgestellnummer füllt die Angaben zum Wagen aus.',
      'Neu: Kalkulationen aus anderen Programmen werden als PDF eingelesen und geprüft.',
      'Neu: Ein Komplettbackup sichert alles in eine Datei, täglich und wöchentlich auch von selbst.',
      'Neu: Analysen zeigen, was Aufträge, Techniker und Partner einbringen.',
      'Neu: Alle Rechnungen eines Zeitraums gehen als Excel, CSV oder DATEV an den Treuhänder.',
      'Neu: Zelvano bietet neue Versionen selbst an. Zwei Klicks genügen, und vorher werden alle Daten gesichert.',
      'Neu: Die Einstellungen sagen unter «Support», wie es der Installation geht.',
      'Neu: Die Hilfe erklärt jeden Bildschirm, und an einem Beispielbetrieb lässt sich alles ausprobieren.',
      'Verbessert: Alte Aufträge behalten ihr Total, auch wenn Sie Ansätze oder Tarife ändern.',
    ],
    itemsEn: [
      'New: Whatever you save also lies, complete, in the shared work folder, with PDFs, photos and documents.',
      'New: Several devices work in the same folder. Zelvano asks only when two have changed the same thing.',
      'New: Whoever pays in cash or by card gets a receipt in place of the invoice.',
      'New: Rental agreements for replacement cars are signed, returned and billed.',
      'New: The customer signs assignment, approval and acceptance protocol on the device.',
      'New: An invoice can be split between insurer and customer.',
      'New: Jobs go to subcontractors as a file and come back finished. Both sides reach the same amount.',
      'New: Photos from the phone stand in the open job at once.',
      'New: A photo of the registration document or of the VIN fills in the vehicle.',
      'New: Estimates of other programs are read from their PDF and checked.',
      'New: A full backup saves everything in one file, every day and every week also by itself.',
      'New: Analytics show what jobs, technicians and partners bring in.',
      'New: All invoices of a period go to the accountant as Excel, CSV or DATEV.',
      'New: Zelvano offers new versions by itself. Two clicks are enough, and all data are saved before.',
      'New: The settings tell under “Support” how the installation is doing.',
      'New: The help explains every screen, and everything can be tried out on a sample business.',
      'Improved: Old jobs keep their total, also when you change rates or tariffs.',
    ],
    itemsFr: [
      'Nouveau : Tout ce que vous enregistrez se trouve aussi, au complet, dans le dossier de travail commun, avec PDF, photos et documents.',
      'Nouveau : Plusieurs appareils travaillent dans le même dossier. Zelvano ne pose une question que si deux ont modifié la même chose.',
      "Nouveau : Qui paie en espèces ou par carte reçoit une quittance à la place d'une facture.",
      'Nouveau : Les contrats de location de véhicules de remplacement sont signés, clôturés et facturés.',
      "Nouveau : Le client signe la cession, l'autorisation et le procès-verbal de réception sur l'appareil.",
      "Nouveau : Une facture peut être répartie entre l'assurance et le client.",
      'Nouveau : Les ordres partent aux sous-traitants sous forme de fichier et reviennent terminés. Les deux côtés arrivent au même montant.',
      "Nouveau : Les photos du téléphone figurent aussitôt dans l'ordre ouvert.",
      'Nouveau : Une photo du permis de circulation ou du numéro de châssis remplit les données du véhicule.',
      "Nouveau : Les calculs d'autres programmes sont lus à partir de leur PDF et vérifiés.",
      'Nouveau : Une sauvegarde complète réunit tout dans un fichier, chaque jour et chaque semaine aussi automatiquement.',
      'Nouveau : Les analyses montrent ce que rapportent les ordres, les techniciens et les partenaires.',
      "Nouveau : Toutes les factures d'une période partent à la fiduciaire en Excel, CSV ou DATEV.",
      'Nouveau : Zelvano propose lui-même les nouvelles versions. Deux clics suffisent, et toutes les données sont sauvegardées avant.',
      "Nouveau : Les paramètres disent sous « Support » comment va l'installation.",
      "Nouveau : L'aide explique chaque écran, et tout peut être essayé dans une entreprise de démonstration.",
      'Amélioré : Les anciens ordres gardent leur total, même si vous changez les taux ou les tarifs.',
    ],
    itemsIt: [
      'Novità: Tutto ciò che salva si trova anche, completo, nella cartella di lavoro comune, con PDF, foto e documenti.',
      'Novità: Più dispositivi lavorano nella stessa cartella. Zelvano chiede solo se due hanno modificato la stessa cosa.',
      'Novità: Chi paga in contanti o con carta riceve una quietanza al posto della fattura.',
      'Novità: I contratti di noleggio per auto sostitutive vengono firmati, chiusi e fatturati.',
      'Novità: Il cliente firma cessione, approvazione e verbale di accettazione sul dispositivo.',
      'Novità: Una fattura può essere divisa tra assicurazione e cliente.',
      'Novità: Gli incarichi vanno ai subappaltatori come file e tornano finiti. Entrambe le parti arrivano allo stesso importo.',
      "Novità: Le foto del telefono sono subito nell'incarico aperto.",
      'Novità: Una foto della licenza di circolazione o del numero di telaio compila i dati del veicolo.',
      'Novità: I calcoli di altri programmi vengono letti dal loro PDF e verificati.',
      'Novità: Un backup completo salva tutto in un file, ogni giorno e ogni settimana anche da solo.',
      'Novità: Le analisi mostrano quanto rendono incarichi, tecnici e partner.',
      'Novità: Tutte le fatture di un periodo vanno al fiduciario in Excel, CSV o DATEV.',
      'Novità: Zelvano propone da solo le nuove versioni. Bastano due clic, e prima vengono salvati tutti i dati.',
      "Novità: Le impostazioni dicono sotto «Supporto» come sta l'installazione.",
      "Novità: La guida spiega ogni schermata, e tutto si può provare in un'azienda di esempio.",
      'Migliorato: I vecchi incarichi mantengono il loro totale, anche se cambia tariffe o prezzi orari.',
    ],
  },
  {
    id: '2026-12-23',
    date: '2026-12-23',
    items: [
      'Neu: Rechnungen entstehen aus fertigen Aufträgen oder von Hand, mit QR-Zahlteil oder E-Rechnung.',
      'Neu: Zahlungen, Mahnungen, Gutschriften und Stornierungen stehen bei der Rechnung.',
      'Neu: Rapporte und Rechnungen gehen direkt aus dem Programm per E-Mail.',
      'Neu: Eine Suche findet Aufträge, Rechnungen und Kunden zugleich.',
      'Verbessert: Entwürfe überstehen auch einen Absturz.',
    ],
    itemsEn: [
      'New: Invoices come from finished jobs or are written by hand, with QR payment part or as e-invoice.',
      'New: Payments, reminders, credit notes and cancellations stand with the invoice.',
      'New: Reports and invoices are mailed straight from the program.',
      'New: One search finds jobs, invoices and customers at once.',
      'Improved: What you have entered survives a crash, too.',
    ],
    itemsFr: [
      "Nouveau : Les factures naissent d'ordres terminés ou à la main, avec section de paiement QR ou en facture électronique.",
      'Nouveau : Paiements, rappels, avoirs et annulations figurent avec la facture.',
      'Nouveau : Les rapports et les factures partent par e-mail directement du programme.',
      'Nouveau : Une seule recherche trouve ordres, factures et clients.',
      'Amélioré : Vos saisies survivent aussi à une panne.',
    ],
    itemsIt: [
      'Novità: Le fatture nascono da incarichi finiti o a mano, con sezione di pagamento QR o come fattura elettronica.',
      'Novità: Pagamenti, solleciti, note di credito e annullamenti stanno con la fattura.',
      'Novità: Rapporti e fatture partono per e-mail direttamente dal programma.',
      'Novità: Una sola ricerca trova incarichi, fatture e clienti.',
      'Migliorato: Ciò che ha inserito sopravvive anche a un arresto improvviso.',
    ],
  },
  {
    id: '2026-12-22',
    date: '2026-12-22',
    items: [
      'Neu: Hagel- und Parkschäden werden nach den Tarifen von sieben Ländern kalkuliert.',
      'Neu: Rapporte und Kostenvoranschläge werden gespeichert und als PDF gedruckt.',
    ],
    itemsEn: [
      'New: Hail and parking damage is calculated by the tariffs of seven countries.',
      'New: Work reports and cost estimates are stored and printed as PDF.',
    ],
    itemsFr: [
      'Nouveau : Les dommages de grêle et de parking sont calculés selon les tarifs de sept pays.',
      'Nouveau : Les rapports et les devis sont enregistrés et imprimés en PDF.',
    ],
    itemsIt: [
      'Novità: I danni da grandine e da parcheggio vengono calcolati secondo le tariffe di sette Paesi.',
      'Novità: Rapporti e preventivi vengono salvati e stampati in PDF.',
    ],
  },
]
