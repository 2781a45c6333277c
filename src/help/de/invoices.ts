/*
 * Supplies the German help texts for the life of an invoice, again as plain data passed through
 * writeSection at load time. The articles run from creating an invoice out of one order, several
 * orders or none, through status and numbering, to changing, crediting, cancelling and copying it.
 * They share one set of rules: what the customer already has is locked or kept on record, and how
 * far it can still change depends on status and country. Because those rules are repeated in
 * several articles, a change to one statement usually needs the same change in the others.
 */
import { writeSection } from '../articleTexts'

/**
 * Article keys double as link targets: invoices-regions points to invoices-cancel and
 * invoices-credit through {article:...}, so renaming either key means updating that tip too. The
 * invoiceFlow block takes named stages instead of an array, and its labels use the same status
 * placeholders as the facts below it; its dunning stage shows one label where the facts row groups
 * three levels. The numbering rules are easiest to check with numbers: with unsent invoices 41, 42
 * and 43, deleting 43 makes 43 next again, while deleting 42 leaves a gap, and the next invoice
 * offers 42 or 44. In EU countries deleting 42 is refused because 43 exists.
 */
export const invoices = writeSection({
  title: '{rechnungen}',
  articles: {
    'invoices-create': {
      title: 'Einen Auftrag verrechnen',
      search:
        'rechnung erstellen rechnung schreiben auftrag verrechnen fakturieren faktura abrechnen rapport zu rechnung neue rechnung rechnungsadresse betrag netto mwst rabatt währung fertig erledigt grünes häkchen',
      content: [
        {
          text: 'Aus jedem fertigen Auftrag wird mit zwei Klicks eine Rechnung. Sie übernimmt alles vom Auftrag.',
        },
        {
          steps: [
            'Öffnen Sie den Tab **{arbeitsrapporte}** und zeigen Sie auf die Zeile des Auftrags. Auf dem Handy halten Sie sie gedrückt.',
            'Klicken Sie auf {icon:invoice} **{createInvoice}**. Ist der Auftrag noch nicht fertig, steht der Eintrag im Menü {icon:menu}.',
            'Bestätigen Sie mit **{invoiceCreateConfirmConfirm}**. Fehlt etwas auf der Rechnung, nennt es die Frage und führt Sie dorthin.',
            'Die Rechnung erscheint mit ihrer Nummer. **{emailSenden}** bringt sie zum Kunden. Sie finden sie nun im Tab **{rechnungen}**, und der Auftrag steht auf **{statusErledigt}**.',
          ],
        },
        {
          note: '**{invoiceCreateConfirmDontAskAgain}** schaltet die Frage auf diesem Gerät für immer ab.',
        },
        { heading: 'Was die Rechnung vom Auftrag übernimmt' },
        {
          facts: [
            ['{kunde}', 'Name und Adresse. Eine eigene {billingAddress} geht vor.'],
            ['{fahrzeug}', 'Marke und Modell.'],
            [
              '{datum}',
              'Das Reparaturdatum, sonst das Datum des Dokuments, dazu die Rapportnummer.',
            ],
            [
              '{betrag}',
              'Das Total nach Abzug des Rabatts als Nettobetrag. Die Steuer kommt dazu.',
            ],
            [
              'Steuer',
              'Den Satz aus _{settings} › {settings.nav.finanzen}_. Für Kunden im Ausland gelten die richtigen Regeln von selbst.',
            ],
            ['{currency}', 'Die Währung des Auftrags.'],
          ],
        },
        {
          tip: 'Die Rechnung bleibt mit dem Auftrag verbunden. Ändern Sie dort einen Preis, folgt sie nach, solange sie nicht gesperrt ist. Die Marke {mark:billed} in der Zeile des Auftrags führt zu ihr.',
        },
      ],
    },
    'invoices-batch': {
      title: 'Mehrere Aufträge auf eine Rechnung nehmen',
      search:
        'sammelrechnung mehrere aufträge eine rechnung zusammen verrechnen zusammenfassen drei autos monatsrechnung flotte firma gleicher kunde auftraggeber sub-rechnung fertigmeldung gemischte währung mehrere fahrzeuge mehrere autos',
      content: [
        {
          text: 'Haken Sie alle Aufträge eines Kunden an und erstellen Sie daraus eine Sammelrechnung.',
        },
        {
          steps: [
            'Setzen Sie im Tab **{arbeitsrapporte}** links bei mindestens zwei Aufträgen desselben Kunden das Häkchen. Auf dem Handy halten Sie die erste Zeile gedrückt und tippen die anderen an.',
            'Klicken Sie unten in der dunklen Leiste auf {icon:invoice} **{batchInvoiceTooltip}**. Die Zahl sagt, wie viele es sind.',
            'Die Rechnung erscheint: eine Nummer und für jeden Auftrag eine Zeile mit Datum, Fahrzeug, Rapportnummer und Betrag, der neueste zuerst.',
          ],
        },
        { heading: 'Was zusammen auf eine Rechnung darf' },
        {
          facts: [
            ['Derselbe Kunde', 'Sonst entsteht keine Rechnung, und eine Meldung sagt warum.'],
            [
              'Noch nicht verrechnet',
              'Keiner der Aufträge steht schon auf einer Rechnung oder Quittung.',
            ],
            ['Eine Währung', 'Alle Aufträge werden in derselben Währung verrechnet.'],
          ],
        },
        {
          tip: 'Welcher Subunternehmer die Arbeit gemacht hat, spielt keine Rolle. Nur der Kunde muss derselbe sein.',
        },
        { heading: 'Wenn Sie für einen Auftraggeber arbeiten' },
        {
          text: 'Auch Aufträge desselben Auftraggebers kommen so auf eine Rechnung an ihn. Jede Zeile nennt den Betrag, den Sie mit ihm vereinbart haben. Fertigmeldungen, die er noch nicht hat, gehen mit der Rechnung mit, eine Datei für jeden Auftrag. Aufträge verschiedener Auftraggeber lassen sich nicht mischen.',
        },
        {
          warning:
            'Aufträge in verschiedenen Währungen lehnt Zelvano ab und nennt die Währungen. Erstellen Sie für jede eine eigene Rechnung.',
        },
      ],
    },
    'invoices-manual': {
      title: 'Eine Rechnung ohne Auftrag schreiben',
      search:
        'manuelle rechnung freie rechnung rechnung ohne auftrag rechnung von hand werkzeug verkaufen dienstleistung weiterverrechnen position zeile menge einzelpreis kategorie etikett farbe typ hagel parkschaden einleitungstext schlusstext euro franken qr einzahlungsschein bearbeiten',
      content: [
        {
          text: 'Für Werkzeug, Dienstleistungen oder Kosten, die Sie weitergeben, schreiben Sie die Rechnung von Hand. Klicken Sie dazu im Tab **{rechnungen}** oben rechts auf **{manualInvoiceCreate}**.',
        },
        {
          steps: [
            'Tippen Sie den Namen des Kunden. Steht er im Adressbuch, wählen Sie ihn aus; sonst geben Sie seine Adresse ein. Bei Firmen im Ausland gehört die Steuernummer dazu.',
            'Schreiben Sie die Positionen: **{manualInvoiceColBeschreibung}**, **{manualInvoiceColDatum}**, **{manualInvoiceColMenge}** und **{manualInvoiceColPreis}**. Das Total rechnet sich selbst; [Enter] beginnt die nächste Zeile.',
            'Prüfen Sie **{rechnungsdatum}** und **{manualInvoiceCurrency}**. Vorgewählt ist die Währung Ihres Landes; für Kunden im Ausland lässt sie sich wechseln. Sie steht in der Liste, auf dem PDF und in den Dateien für die Buchhaltung.',
            'Soll die Rechnung in der Liste farbig gekennzeichnet sein, klappen Sie **{invoiceCategoryLabel}** auf und geben einen Namen ein. {new:4.27}',
            'Wählen Sie daneben als **{manualInvoiceDamageTypeLabel}** {invoiceDamageTypeHagel} oder {invoiceDamageTypePark}, wenn es um einen Schaden geht. {new:4.27}',
            'Ändern Sie **{manualInvoiceIntroText}** und **{manualInvoiceClosingText}**, falls die üblichen nicht passen. Der Schlusstext steht unter den Totalen. Was Sie leeren, fehlt auf der Rechnung.',
            'Klicken Sie auf **{manualInvoiceSubmit}**. Die Rechnung hat sofort ihre Nummer und steht markiert in der Liste.',
          ],
        },
        { heading: 'Kategorie und Typ' },
        {
          facts: [
            [
              '{invoiceCategoryLabel}',
              'Ein Name, den Sie selbst wählen. Er steht nur in der Liste der Rechnungen, nie auf dem PDF und nie in den Analysen.',
            ],
            [
              'Kategorien verwalten',
              'In _{settings} › {settings.nav.dokumente} › {invoiceCategoryManageTitle}_. Neue Namen gelten auch für die alten Rechnungen. Gelöschte Kategorien bleiben auf ihnen stehen.',
            ],
            [
              '{manualInvoiceDamageTypeLabel}',
              'Der Filter der Liste findet die Rechnung damit wieder.',
            ],
            [
              'Typ auf dem PDF',
              'Er steht nur dort, wenn Sie in _{settings} › {settings.nav.dokumente}_ **{invoiceShowDamageTypeLabel}** einschalten.',
            ],
            [
              'Später ändern',
              'Jederzeit im Menü {icon:menu} mit **{invoiceCategoryTypeChangeTitle}**, auch nach dem Senden oder Bezahlen. Ein neuer Typ steht nur auf neu erzeugten PDFs.',
            ],
          ],
        },
        {
          tip: 'Die Nummer kommt aus derselben lückenlosen Folge wie bei allen Rechnungen, und für die Steuer gelten dieselben Regeln. In der Schweiz hängt der QR-Zahlteil an, wenn eine IBAN aus der Schweiz oder Liechtenstein hinterlegt ist; mit einer anderen IBAN fehlt er.',
        },
        {
          warning:
            'Ändern lässt sich die Rechnung nur, solange sie auf **{statusRechnungErstellt}** steht, im Menü {icon:menu} mit **{bearbeiten}**. Nach dem ersten Senden ist sie gesperrt. Fehler berichtigen Sie dann mit einer Gutschrift oder einer Stornierung.',
        },
      ],
    },
    'invoices-status': {
      title: 'Was der Status einer Rechnung sagt',
      search:
        'status rechnung erstellt zugestellt bezahlt teilbezahlt teilzahlung zahlungserinnerung 1. mahnung 2. mahnung mahnstufe überfällig erledigt abgeschrieben storniert ablauf wo steht die rechnung',
      content: [
        {
          text: 'Der Status sagt, wo die Rechnung steht: noch bei Ihnen, beim Kunden oder bezahlt. Ein Klick darauf wählt einen anderen.',
        },
        {
          invoiceFlow: {
            created: '{statusRechnungErstellt}',
            delivered: '{statusRechnungZugestellt}',
            paid: '{statusRechnungBezahlt}',
            dunning: '{statusZahlungserinnerung}',
            cancelled: '{statusStorniert}',
            caption: 'Der Weg einer Rechnung',
          },
        },
        {
          facts: [
            [
              '{statusRechnungErstellt}',
              'Sie hat ihre Nummer, der Kunde hat sie noch nicht. Nur so lange lässt sie sich überall frei ändern.',
            ],
            [
              '{statusRechnungZugestellt}',
              'Der Kunde hat sie. Das setzt Zelvano selbst, sobald die E-Mail draussen ist. Haben Sie die Rechnung gedruckt, wählen Sie es von Hand.',
            ],
            ['{partiallyPaidBadge}', 'Es kam weniger Geld als verlangt. Der Rest bleibt offen.'],
            ['{statusRechnungBezahlt}', 'Sie haben die Zahlung bestätigt.'],
            [
              '{statusZahlungserinnerung}, {status1Mahnung}, {status2Mahnung}',
              'Die drei Stufen, wenn der Kunde nicht zahlt. Ist die Frist vorbei, stehen Datum und Betrag zudem rot in der Liste.',
            ],
            [
              '{settledBadge}',
              'Der offene Rest ist abgeschrieben. Offen ist nichts mehr, der Fall ist abgeschlossen.',
            ],
            [
              '{statusStorniert}',
              'Sie gilt nicht mehr, und der Grund ist festgehalten. Die Zeile bleibt grau in der Liste.',
            ],
          ],
        },
      ],
    },
    'invoices-draft-issue': {
      title: 'Wie Rechnungsnummern lückenlos bleiben',
      search:
        'rechnungsnummer nummer nummerierung nummernkreis nummernlücke lückenlos fortlaufend fehlende nummer fehlt freie nummer doppelte nummer entwurf ausstellen rechnung löschen zwei geräte offline ohne internet § 14 ustg finanzamt steuerprüfung',
      content: [
        {
          text: 'Jede Rechnung bekommt ihre Nummer beim Erstellen, und keine Nummer geht an zwei Kunden. Zelvano sieht dafür im Arbeitsordner nach und trägt sie dort ein, damit kein anderes Gerät sie vergibt.',
        },
        { heading: 'Entwurf' },
        {
          text: 'Nur wenn das Ausstellen verhindert oder unterbrochen wurde, bleibt ein {mark:draft} ohne Nummer. Klicken Sie in seiner Zeile auf **{issueInvoiceButton}**, dann bekommt er sie.',
        },
        { heading: 'Eine Rechnung löschen' },
        {
          text: 'Eine Rechnung, die nie versendet wurde, dürfen Sie löschen. Ihre Nummer wird frei. War es die letzte, zählt Zelvano zurück, auch auf Ihren anderen Geräten. Lag sie dazwischen, bietet es sie bei der nächsten Rechnung an.',
        },
        {
          text: 'Was beim Kunden war oder bezahlt ist, bleibt mit seiner Nummer gespeichert, auch storniert. Dazu gehört, was versendet, gedruckt, heruntergeladen oder als zugestellt markiert wurde, auch als Kopie.',
        },
        { heading: 'Eine Lücke schliessen' },
        {
          text: 'Ist eine Nummer frei, fragt die nächste Rechnung danach: Nehmen Sie die freie Nummer, das ist empfohlen, oder die nächste. **{gapFillNeverAgain}** beendet die Frage für diese Nummer.',
        },
        {
          text: 'Ältere Lücken bietet Zelvano erst an, wenn Sie in _{settings} › {settings.nav.dokumente}_ **{offerExistingInvoiceGapsLabel}** einschalten. Das ist ausgeschaltet, weil ein Kunde eine solche Nummer schon haben könnte.',
        },
        { heading: 'Ohne Verbindung und mit mehreren Geräten' },
        {
          text: 'Rechnungen entstehen auch ohne Internet. Arbeiten mehrere Geräte zusammen, stellen Sie am besten mit Verbindung aus. Kommt eine Nummer trotzdem zweimal vor, steht das rot über der Liste der Rechnungen. **{duplicateAssignNewNumber}** behebt es; sind beide schon beim Kunden, hilft **{duplicateResolveStorno}**.',
        },
        {
          warning:
            'In Deutschland, Österreich und den anderen EU-Ländern muss die Folge lückenlos sein (in Deutschland § 14 UStG). Gibt es schon neuere Nummern, lässt sich eine Rechnung dort nicht löschen. Zelvano bietet an, sie zu stornieren.',
        },
      ],
    },
    'invoices-regions': {
      title: 'Wie lange sich eine Rechnung ändern lässt',
      search:
        'rechnung ändern rechnung bearbeiten rechnung korrigieren rechnung falsch falscher betrag gesperrt schloss sperre schweiz deutschland österreich australien eu land region kennzeichen falsch stornieren & bearbeiten fehler in rechnung',
      content: [
        {
          text: 'Das hängt vom Land und vom Status ab. Ändern Sie den Betrag im Auftrag und speichern Sie: Zelvano fragt nach und passt die Rechnung an.',
        },
        {
          facts: [
            [
              'Schweiz, Australien',
              '**{statusRechnungErstellt}**: frei änderbar. Ab **{statusRechnungZugestellt}** und in jeder Mahnstufe: änderbar, wenn Sie die Frage bestätigen. Die Fassung, die der Kunde hat, bleibt im **{historie}**.',
            ],
            [
              'Deutschland, Österreich und übrige EU',
              '**{statusRechnungErstellt}**: änderbar, wenn Sie die Frage bestätigen. Ab **{statusRechnungZugestellt}** und in jeder Mahnstufe: nur noch stornieren und neu ausstellen.',
            ],
            [
              'Überall',
              '**{statusRechnungBezahlt}**: gesperrt. Fehler berichtigen Sie mit einer Gutschrift oder einer Stornierung.',
            ],
          ],
        },
        {
          text: 'Das Schloss {icon:lock} beim Status zeigt, dass die Rechnung gesperrt ist. Öffnen Sie ihren Auftrag, bietet er **{stornierenUndBearbeiten}** an: Die Rechnung wird storniert, und beim Speichern entsteht die richtige.',
        },
        {
          tip: 'Hat der Kunde eine falsche Rechnung, hilft «{article:invoices-cancel}». War nur ein Betrag zu hoch, genügt «{article:invoices-credit}».',
        },
        { heading: 'Was bei gesperrter Rechnung noch geht' },
        {
          text: 'Techniker, Notiz, Fahrzeugdaten, Auftragsnummer und Datum lassen sich im Auftrag weiter ändern, Preise und Beträge nicht. Die Rechnung bleibt dabei, wie sie ist, auch wenn Sie sie neu drucken. Steht ein falsches Kennzeichen darauf, hilft nur stornieren und neu ausstellen.',
        },
      ],
    },
    'invoices-credit': {
      title: 'Eine Gutschrift ausstellen',
      search:
        'gutschrift stornorechnung teilgutschrift zu viel verrechnet betrag zu hoch rechnung falsch kunde reklamiert rabatt nachträglich geld zurück rückerstattung korrektur',
      content: [
        {
          text: 'Mit einer Gutschrift nehmen Sie eine Rechnung, die der Kunde schon hat, ganz oder zum Teil zurück. In Deutschland, Österreich und der übrigen EU heisst sie Stornorechnung.',
        },
        {
          text: 'Wählen Sie im Menü {icon:menu} der Rechnung **{gutschriftErstellen}**, in der EU **{stornorechnungErstellen}**. Das geht, sobald sie zugestellt, bezahlt oder gemahnt ist. Ein Grund ist Pflicht.',
        },
        {
          facts: [
            [
              'Ganzer Betrag',
              'Die Rechnung war als Ganzes falsch, oder die Arbeit wurde nicht gemacht.',
            ],
            ['{teilgutschrift}', 'Nur ein Teil war zu viel. Sie geben den Betrag ein.'],
          ],
        },
        {
          text: 'Die Gutschrift ist ein eigenes Dokument mit eigener Nummernfolge. Präfix und nächste Nummer stehen in _{settings} › {settings.nav.dokumente} › {numberingSettings}_. Sie finden die Gutschrift im Tab **{rechnungen}**. Eine ganz gutgeschriebene Rechnung steht dort grau; ohne **{storniertAnzeigen}** ist sie ausgeblendet.',
        },
        {
          tip: 'Ein Entwurf ohne Nummer lässt sich nicht gutschreiben; stellen Sie ihn zuerst aus. Eine Gutschrift hat keinen QR-Zahlteil.',
        },
      ],
    },
    'invoices-cancel': {
      title: 'Eine Rechnung stornieren und ersetzen',
      search:
        'stornieren storno rechnung falsch falscher kunde doppelt verrechnet rechnung zurücknehmen ersatzrechnung neue rechnung ersetzen berichtigen annullieren rechnung löschen geht nicht versendete rechnung korrigieren rechnung schon verschickt schon gesendet',
      content: [
        {
          text: 'Eine Rechnung, die der Kunde schon hat, wird storniert, nicht gelöscht. Löschen dürfen Sie nur, was der Kunde nie hatte; in Deutschland, Österreich und der übrigen EU auch das nicht, wenn es schon neuere Nummern gibt.',
        },
        { heading: 'So gehen Sie vor' },
        {
          steps: [
            'Wählen Sie im Menü {icon:menu} der Rechnung **{cancelInvoiceAction}**.',
            'Schreiben Sie den Grund, zum Beispiel «falscher Kunde» oder «doppelt verrechnet».',
            'Lassen Sie **{ersatzrechnungErstellen}** angehakt, wenn dieselben Aufträge neu verrechnet werden sollen. Die neue Rechnung lässt sich wieder ändern.',
            'Klicken Sie auf **{confirmCancellation}**. Die alte Rechnung steht grau in der Liste, und die neue hat die nächste Nummer.',
          ],
        },
        { heading: 'Was dann gilt' },
        {
          facts: [
            ['Nummer', 'Sie bleibt bei der stornierten Rechnung und wird nicht neu vergeben.'],
            [
              'PDF',
              'Die Rechnung wird vorher so festgehalten, wie sie der Kunde hat. Im **{historie}** laden Sie sie wieder herunter.',
            ],
            ['Auftrag', 'Er ist wieder frei und lässt sich neu verrechnen.'],
            [
              'Ersatzrechnung',
              'Sie hat eine neue Nummer. Beide Rechnungen nennen einander, und schon eingegangenes Geld zählt für die neue.',
            ],
            [
              'Liste',
              'Stornierte Rechnungen stehen grau da. **{storniertAnzeigen}** unter {icon:menu} über der Liste blendet sie aus und ein.',
            ],
            ['{historie}', 'Grund, Zeit und Aufträge bleiben für immer stehen.'],
          ],
        },
        {
          warning:
            'Eine Stornierung lässt sich nicht rückgängig machen. War nur ein Betrag zu hoch, genügt eine **{teilgutschrift}**.',
        },
      ],
    },
    'invoices-copy': {
      title: 'Eine Rechnung noch einmal schicken',
      search:
        'kopie duplikat rechnung verloren nochmals senden noch einmal schicken zweite ausfertigung wasserzeichen aufdruck doppelte zahlung vermeiden kopie drucken kopie e-mail kopie herunterladen rapport kopie',
      content: [
        {
          text: 'Senden Sie eine Kopie. Sie trägt quer den Aufdruck «{pdfKopieWatermark}», damit niemand zweimal zahlt.',
        },
        {
          text: 'Im Menü {icon:menu} der Rechnung unter **{kopieAction}** wählen Sie {drucken}, {emailAlsKopie} oder {download}. Das hilft zum Beispiel, wenn',
        },
        {
          list: [
            'der Kunde die Rechnung verloren hat,',
            'die Versicherung zahlt und der Kunde die Rechnung zur Information bekommt.',
          ],
        },
        {
          tip: 'Eine Kopie ändert weder den Status noch das Sendedatum. Fehler berichtigen Sie mit einer Gutschrift oder einer Stornierung.',
        },
        {
          warning:
            'Senden Sie eine Kopie nicht anstelle der Rechnung. Der Dateiname endet mit «{kopieFilenameSuffix}», der Betreff beginnt mit «{kopieEmailSubjectPrefix}», der **{historie}** führt sie eigens auf, und die Daten einer E-Rechnung fehlen ihr.',
        },
        { heading: 'Kopien von Kostenvoranschlägen und Rapporten {new:4.27}' },
        {
          text: 'Dasselbe Menü **{kopieAction}** gibt es bei Kostenvoranschlägen, Arbeits- und Parkschadenrapporten. Hat der Auftrag einen Rabatt, wählen Sie die Fassung für den Kunden oder die Versicherung.',
        },
        {
          tip: 'Eine Kopie per E-Mail gilt nicht als Zustellung. Das Zeichen {icon:mailSent}, das Sendedatum und die Marke {mark:versionSent} bleiben, wie sie waren.',
        },
      ],
    },
  },
})
