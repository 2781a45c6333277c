/*
 * Holds the German help texts on the address book: entering customers and their terms, keeping
 * insurances with their branches, and importing contacts from other programs. It is pure data; the
 * blocks have the shapes that `HelpArticle` draws, and `writeSection` returns them unchanged.
 * Names of buttons and fields stand as keys in curly brackets and are looked up only when a text
 * is rendered, so a label that is reworded elsewhere needs no change here. The statements about
 * behaviour are ordinary sentences, though, and must be kept in step with the program by hand.
 */
import { writeSection } from '../articleTexts'

/**
 * `writeSection` works at compile time: a name in curly brackets that is no label, icon or other
 * known token is an error, except between backticks, as in the column titles for the CSV file. It
 * also keeps the exact shape, so a translation typed after this object needs the same articles,
 * blocks and rows. Within one `facts` table the first texts must differ, as they become React
 * keys: `{ansatzAusbeulLabel}` occurs twice, but once with `{new:4.27}` and once with two figures
 * behind it. The same goes for the entries of a `list` or of `steps`.
 */
export const addressbook = writeSection({
  title: '{addressBook}',
  articles: {
    'addressbook-customers': {
      title: 'Kunden erfassen und Bedingungen festhalten',
      search:
        'kunde neuer kunde kunden anlegen erfassen adresse adressbuch kontakt firmenkunde privatkunde ansprechperson kontaktperson rechnungsadresse e-mail rechnungs-e-mail werkstatt-e-mail mehrere adressen per du duzen sie anrede ansatz stundensatz stundenansatz sonderpreis rabatt eigener tarif vorbereitung nicht berechnen de-/montage parkschaden ust-idnr mwst-nummer reverse charge ausland garage autohaus partner',
      content: [
        {
          text: 'Öffnen Sie oben das Adressbuch {icon:addressBook}, wählen Sie **{companyCustomers}** oder **{privateCustomers}** und klicken Sie auf {icon:new}. Sie erfassen jeden Kunden nur einmal. Danach steht er in jedem neuen Auftrag zur Wahl.',
        },
        { heading: 'Privat oder Firma' },
        {
          facts: [
            ['{privateCustomer}', 'Vor- und Nachname, Adresse, E-Mail und Telefon.'],
            [
              '{companyCustomer}',
              'Firma, Ansprechperson, Adresse, USt-IdNr., Rabatt und Zahlungsfrist. Dazu kommen die Bedingungen, die weiter unten stehen.',
            ],
          ],
        },
        { heading: 'Drei E-Mail-Adressen' },
        {
          facts: [
            ['{mainEmail}', 'Für Rapporte und alles Übrige.'],
            ['{billingEmail}', 'Rechnungen gehen zuerst an diese Adresse.'],
            [
              '{werkstattEmail}',
              'Für die Werkstatt, wenn sie eine andere Adresse hat als das Büro.',
            ],
          ],
        },
        {
          text: 'Jede gespeicherte Adresse erscheint vor dem Versand als Kästchen zum Ankreuzen. Das gilt für alle Dokumente, auch für Quittungen, Mietverträge und Abnahmeprotokolle.',
        },
        { heading: '{perDu} {new:4.27}' },
        {
          text: 'Mit dem Haken **{perDu}** schreibt Zelvano E-Mails an diesen Kunden in der Du-Form. Vor jedem Versand können Sie in der Vorschau wechseln. Rapporte und Rechnungen bleiben beim Sie. Mehr dazu steht unter _{section:pdf-email} › {article:pdf-email-send}_.',
        },
        { heading: 'Bedingungen für Firmen' },
        {
          facts: [
            [
              '{showContactPersonOnInvoiceLabel} {new:4.27}',
              'Der Haken ist gesetzt. Ohne ihn stehen auf der Rechnung nur Firma und Adresse. Das gilt auch für bestehende Rechnungen, sobald Sie sie wieder drucken oder senden.',
            ],
            [
              '{hagelVorbereitungBelongsToCustomerLabel}',
              'Für Kunden, die ihre Wagen selbst vorbereiten. Neue Hagelaufträge beginnen dann ohne Vorbereitung. Im blauen Feld unten im Auftrag können Sie sie trotzdem eintragen. Parkschäden und gespeicherte Rapporte ändern sich nicht.',
            ],
            [
              '{ansatzAusbeulLabel} {new:4.27}',
              'Der vereinbarte Ansatz gilt auf jeder Hagel-Tariftabelle, auch auf der deutschen, der österreichischen und der belgischen. Bleibt das Feld leer, gilt der Ansatz Ihres Betriebs. Was im blauen Feld steht, geht immer vor. Gespeicherte Rapporte behalten ihren Ansatz, bis Sie den Kunden dort neu wählen und speichern.',
            ],
            [
              '{ansatzAusbeulLabel} {figure:vffs}, {figure:zurich}',
              'Ein eigener Ansatz für eine der Schweizer Tabellen, zum Beispiel aus einer Partnerschaft mit einer Versicherung. Bleibt das Feld leer, gilt der Ansatz des Kunden. Auch hier geht das blaue Feld vor.',
            ],
            [
              '{ansatzParkschadenLabel}',
              'Für Parkschäden. Bleibt das Feld leer, gilt der Parkschaden-Ansatz aus den Einstellungen.',
            ],
            [
              '{ansatzDemontageLabel} {new:4.27}',
              'Für die De-/Montage in Hagelrapporten. Bleibt das Feld leer, gilt der De-/Montage-Ansatz Ihres Betriebs. Ist auch dieser leer, gilt der Ausbeul-Ansatz. Gespeicherte Rapporte ändern sich nicht.',
            ],
          ],
        },
        { heading: 'Firmen in einem anderen EU-Land' },
        {
          text: 'Tragen Sie das Land und die USt-IdNr. der Firma ein. Dann weist die Rechnung 0 % Steuer aus und nennt den Grund. Mehr dazu steht unter _{section:payments} › {article:invoices-reverse-charge}_.',
        },
        { heading: 'Privatkunden im Auftrag erfassen' },
        {
          text: 'Steht ein Kunde noch nicht im Adressbuch, klicken Sie im Auftrag auf **{newPrivateCustomer}**. Mit dem Haken **{saveToContacts}** kommt er auch ins Adressbuch. Ohne Haken steht er nur in diesem Auftrag.',
        },
        {
          tip: 'Sie können einen Auftrag auch beim Kunden beginnen. Klicken Sie im Adressbuch in seiner Zeile auf {icon:preview} und dann auf **{newHagelAuftrag}** oder **{newParkschadenAuftrag}**.',
        },
      ],
    },
    'addressbook-insurances': {
      title: 'Versicherungen und ihre Filialen',
      search:
        'versicherung versicherungen versicherer erfassen filiale filialen standort standorte hauptsitz agentur schadenabteilung direkt-versicherung axa zürich mobiliar baloise vaudoise allianz helvetia generali groupe mutuel smile adresse ändern',
      content: [
        {
          text: 'Versicherungen haben im Adressbuch einen eigenen Reiter: **{versicherungen}**. So bleiben sie von den Kunden getrennt. Nötig ist nur der Firmenname. Adresse, Telefon, E-Mail, Webseite, Kontaktperson und Notiz können Sie ergänzen.',
        },
        {
          text: 'Steht auf einem Auftrag eine Versicherung, können Sie ihn über **{direktVersicherung}** mit ihr abrechnen.',
        },
        { heading: 'Filialen' },
        {
          facts: [
            [
              'Je Filiale',
              'Bezeichnung, Strasse, PLZ, Ort, E-Mail und Telefon. Mit **{insuranceAddOffice}** erfassen Sie so viele, wie Sie brauchen.',
            ],
            [
              'Ohne Filialen',
              'Es gilt der Hauptsitz. Das Adressbuch sagt dann: «{insuranceNoOffices}»',
            ],
            [
              'Beim Senden',
              'Im Fenster **{direktVersicherung}** wählen Sie, an welchen Standort die Dokumente gehen.',
            ],
          ],
        },
        { heading: 'Was schon erfasst ist' },
        {
          text: 'Neue Betriebe in der Schweiz beginnen mit zehn Versicherungen: AXA, Zürich, Mobiliar, Baloise, Vaudoise, Allianz Suisse, Helvetia, Generali, Groupe Mutuel und Smile Direct. Sie können sie ändern, ergänzen und löschen.',
        },
        {
          note: 'Stellen Sie später ein Backup wieder her, ersetzen Ihre Versicherungen daraus die mitgelieferten. Doppelte entstehen dabei nicht.',
        },
      ],
    },
    'addressbook-contacts-import': {
      title: 'Kontakte aus einem anderen Programm übernehmen',
      search:
        'kunden importieren kontakte importieren import übernehmen csv datei bexio google kontakte outlook excel liste umzug anderes programm wechsel adressen einlesen gruppen kategorien labels doppelte per du anredeform alle kontakte löschen adressbuch leeren sichern wiederherstellen',
      content: [
        {
          text: 'Speichern Sie die Kontakte im anderen Programm als CSV-Datei und lesen Sie diese hier ein. Das geht unter _{settings} › {settings.nav.speicher} › {adressbuchSectionTitle}_ oder im Adressbuch über {icon:menu}.',
        },
        {
          facts: [
            ['bexio', 'Exportieren Sie dort Ihre Kontakte als CSV-Datei.'],
            [
              '{contactsImportFormatGoogle}',
              'Wählen Sie «Exportieren» und als Format «Google CSV».',
            ],
            [
              'Microsoft Outlook',
              'Nehmen Sie die Funktion «Importieren/Exportieren» und exportieren Sie die Kontakte in eine CSV-Datei.',
            ],
          ],
        },
        {
          text: 'Aus welchem Programm die Datei kommt, erkennt Zelvano selbst. Eine eigene Liste aus Excel speichern Sie als CSV mit diesen Titeln über den Spalten: `Firma`, `Vorname`, `Nachname`, `E-Mail-Adresse`, `Mobiltelefon`, `Telefon geschäftlich`, `Strasse geschäftlich`, `PLZ geschäftlich`, `Ort geschäftlich`, `Notizen`.',
        },
        { heading: 'So geht es' },
        {
          steps: [
            'Klicken Sie auf **{contactsImportButton}** und wählen Sie die Datei. Eine Vorschau zeigt, wie viele Kontakte erkannt wurden.',
            'Wählen Sie die Gruppen, die Sie übernehmen wollen. Das sind die Kategorien aus bexio und Outlook oder die Labels aus Google.',
            'Klicken Sie auf **{contactsImportConfirmButton}**. Eine Meldung sagt, wie viele Kontakte dazugekommen sind. Firmen stehen jetzt unter **{companyCustomers}**, Personen unter **{privateCustomers}**.',
          ],
        },
        { heading: 'Was mit bestehenden Kontakten geschieht' },
        {
          list: [
            'Wer schon im Adressbuch steht, wird übersprungen und bleibt unverändert. Zelvano erkennt ihn an Name und Firma, ohne Namen an der E-Mail-Adresse.',
            'Lesen Sie dieselbe Datei noch einmal ein, entstehen keine doppelten Einträge.',
            'Zeilen ohne Namen und ohne Firma werden übersprungen.',
            'Steht in bexio die Anredeform «Du», setzt Zelvano beim Kunden den Haken **{perDu}**. {new:4.27}',
          ],
        },
        {
          warning:
            'Ein übernommenes **{perDu}** gilt sofort: Die nächste E-Mail duzt den Kunden. Gehen Sie die Haken nach dem Import einmal durch. Vor jedem Versand zeigt die Vorschau die Anrede, und Sie wechseln sie mit einem Klick.',
        },
        {
          tip: 'Auf derselben Karte sichern Sie das ganze Adressbuch und stellen es wieder her: **{customersBackupTitle}**.',
        },
        {
          note: 'Zuunterst auf der Karte steht **{deleteAllContactsTitle}**. Dazu geben Sie zuerst [{deleteAllContactsPhrase}] ein und bestätigen dann noch einmal. Bestehende Rapporte und Rechnungen behalten ihre Kontaktdaten.',
        },
      ],
    },
  },
})
