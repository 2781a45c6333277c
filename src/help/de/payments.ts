/*
 * Holds the German help texts on incoming payments, reminders, write-offs, foreign currency,
 * reverse charge and e-invoices, passed as one literal to writeSection when the module loads. The
 * articles build on each other: recording a part payment leaves a remainder, which is then either
 * chased through the reminder levels or closed by a write-off. They share terms through the same
 * label tokens, for example the one for the outstanding amount, so a term keeps one name across
 * the section. Search strings carry everyday words and synonyms that the visible text may not use,
 * which lets a reader's own wording lead to the article.
 */
import { writeSection } from '../articleTexts'

/**
 * The prose states accounting rules that must stay in step with how the app calculates.
 * Outstanding never drops below zero and overpayment is listed apart: with 1000 invoiced and 1100
 * paid, plus another invoice of 500 unpaid, the list shows 500 outstanding and 100 overpaid, not
 * 400. A write-off needs a part payment first, and its reason is separate from its booking, where
 * a partial credit lowers the tax and an expense does not. Tokens may stand in either half of a
 * facts pair, and {new:...} may open or close a text. The {RechnungNr} in backticks is shown
 * literally for use in mail templates.
 */
export const payments = writeSection({
  title: 'Zahlungen und Steuer',
  articles: {
    'invoices-payment': {
      title: 'Einen Zahlungseingang festhalten',
      search:
        'zahlung zahlung zahlungseingang geld eingegangen bezahlt markieren versicherung kürzt versicherung zahlt weniger kürzung gekürzt gekürzte zahlung abzug skonto teilzahlung teilbezahlt anzahlung überzahlt zu viel bezahlt offener betrag restbetrag bankauszug summe offen erhalten überweisung zahlung erfassen weniger bezahlt reduzierte zahlung',
      content: [
        {
          text: 'Ist der ganze Betrag eingegangen, klicken Sie in der Zeile der Rechnung auf **{markPaidShort}**. Hat die Versicherung oder der Kunde weniger bezahlt, halten Sie fest, was wirklich kam.',
        },
        {
          text: 'Wählen Sie dazu im Menü {icon:menu} der Rechnung **{paymentReceivedAction}** {icon:payment}:',
        },
        {
          facts: [
            [
              '{paymentAmountLabel}',
              'Was auf dem Konto ankam. Kommt später noch etwas, geben Sie es als **{paymentFurther}** ein.',
            ],
            ['{paymentDateLabel}', 'Der Tag auf dem Bankauszug.'],
            [
              '{paymentNoteLabel}',
              'Warum es weniger war, zum Beispiel «Versicherung hat Lackierung nicht anerkannt».',
            ],
          ],
        },
        {
          text: 'Was dann noch fehlt, steht schon beim Eingeben als **{invoiceTableOutstanding}** da, und was zu viel kam, als **{paymentOverpayment}**. In der Liste bekommt die Rechnung die Marke {mark:partlyPaid}. Ihr Rest bleibt offen, bis er bezahlt oder abgeschrieben ist.',
        },
        {
          text: '{new:4.27} Darüber steht jede Zahlung einzeln. **{paymentClear}** nimmt eine falsche heraus; war die Rechnung damit bezahlt, ist sie wieder offen. Was Sie dem Kunden zurückzahlen, geben Sie als **{paymentReturned}** ein.',
        },
        { heading: 'Die Summen über der Liste' },
        {
          text: '{new:4.26} Für jede Währung steht da, wie viel Geld noch kommt. Gezählt werden die Rechnungen, die der Filter zeigt.',
        },
        {
          facts: [
            ['{invoiceTableOutstanding}', 'Was die Kunden noch schulden. Nie unter null.'],
            ['{invoiceTableReceived}', 'Alle festgehaltenen Zahlungen.'],
            ['{invoiceTableInvoiced}', 'Die Beträge aller Rechnungen.'],
            ['{invoiceTableDeducted}', '{invoiceTableDeductedTooltip}, falls es welche gibt.'],
            [
              '{overpaidBadge}',
              'Nur, wenn jemand zu viel bezahlt hat: Das zahlen Sie zurück oder verrechnen es. {new:4.27}',
            ],
            ['{waitingPayments}', '{waitingPaymentsTooltip}. {new:4.27}'],
          ],
        },
        {
          note: 'Zu viel Bezahltes steht eigens da. So macht das Geld des einen Kunden nicht kleiner, was ein anderer schuldet.',
        },
        {
          tip: 'Eine Zahlung können Sie jederzeit festhalten, in welchem Status die Rechnung auch steht, solange sie nicht storniert ist. Wird eine bezahlte Rechnung storniert und ersetzt, zählt ihr Geld für die neue an denselben Zahler. Im **{exportCenter}** stehen der bezahlte Betrag, der abgeschriebene Teil und das Datum in eigenen Spalten.',
        },
      ],
    },
    'invoices-dunning': {
      title: 'Wenn ein Kunde nicht zahlt',
      search:
        '1. mahnung mahnung schicken mahnen mahnung mahnwesen zahlungserinnerung 1. mahnung 2. mahnung erste mahnung zweite mahnung mahnstufe kunde zahlt nicht überfällig verzug frist abgelaufen zahlungsfrist mahnintervall mahntext debitoren offene forderungen wer schuldet geld erinnern',
      content: [
        {
          text: 'Ist die Frist vorbei, bietet die Zeile der Rechnung **{remindCustomer}** an. Ein Klick öffnet die passende E-Mail.',
        },
        {
          warning:
            'Zelvano mahnt nie von selbst. Es setzt eine überfällige Rechnung auf **{statusZahlungserinnerung}**, aber es sendet nichts und erhöht keine Stufe. Wenn Sie nichts tun, erfährt der Kunde nichts.',
        },
        { heading: 'Die drei Stufen' },
        {
          facts: [
            ['{statusZahlungserinnerung}', 'Freundlich, sobald die Zahlungsfrist vorbei ist.'],
            ['{status1Mahnung}', 'Die erste förmliche Mahnung.'],
            ['{status2Mahnung}', 'Die letzte, bevor Sie weitere Schritte einleiten.'],
          ],
        },
        { heading: 'So mahnen Sie' },
        {
          steps: [
            'Klicken Sie auf **{remindCustomer}** oder im Menü {icon:menu} auf {icon:mail} **{emailSenden}**. Hat der Kunde den Brief der jetzigen Stufe schon, schlägt Zelvano den nächsten vor; die Rechnung bekommt die Stufe, sobald er gesendet ist. Einen anderen Brief, auch noch einmal den letzten, wählen Sie in der E-Mail unter **{mailReminderLetter}**.',
            'Lesen Sie die E-Mail, ändern Sie, was Sie wollen, und klicken Sie auf **{emailPreviewSend}**. Der **{historie}** der Rechnung zeigt die Mahnung rot.',
          ],
        },
        {
          text: 'Betreff und Text der drei Stufen ändern Sie in _{settings} › {settings.nav.email} › {emailVorlagenSection}_. `{RechnungNr}` wird dort zur Nummer der Rechnung.',
        },
        { heading: 'Wer schuldet wie viel?' },
        {
          text: 'Überfällig ist eine Rechnung, wenn ihre Zahlungsfrist vorbei ist; die Mahnstufe spielt keine Rolle. Die übliche Frist steht in _{settings} › {settings.nav.finanzen}_, die eines einzelnen Kunden im {addressBook}.',
        },
        {
          text: 'Unter **{analytics}** ordnet **{analyticsArAging}** das offene Geld nach Tagen ({figure:agingBands}), und **{analyticsTopOverdueCustomersTitle}** nennt, wo am meisten steckt. Eine Rechnung verschwindet dort erst, wenn Sie ihre Zahlung festhalten.',
        },
        { heading: 'Was der Verlauf festhält' },
        {
          text: '{new:4.27} Erinnerungen und Mahnungen stehen im **{historie}** rot, in der **{timelineStory}** wie unter **{timelineDetails}**. Dort lesen Sie auch **{dunningInfoDueSince}**, **{dunningInfoSentAt}** und **{dunningInfoNextNotice}**.',
        },
        {
          text: 'Den Abstand zur nächsten Stufe, üblich sind {figure:reminderDays} Tage, ändern Sie in _{settings} › {settings.nav.finanzen}_ als **{reminderIntervalDaysLabel}**. Danach bietet die Zeile wieder **{remindCustomer}** an. Bei `0` geschieht das nicht, und die letzte Angabe fehlt.',
        },
        {
          tip: 'Stornieren und gutschreiben können Sie auch eine gemahnte Rechnung. Ob sich ihr Betrag noch ändern lässt, sagt «{article:invoices-regions}».',
        },
      ],
    },
    'invoices-writeoff': {
      title: 'Einen offenen Rest abschreiben',
      search:
        'abschreiben restbetrag rest offen kürzung akzeptieren versicherung kürzt gutachten stundensatz neu für alt kulanz uneinbringlich debitorenverlust verlust ausbuchen erledigt abschreibung rückgängig kunde zahlt nicht mehr konkurs',
      content: [
        {
          text: '{new:4.26} Nehmen Sie eine Kürzung an oder kommt das Geld nicht mehr, schliessen Sie den Rest mit **{writeOffShortfallAction}** ab. Der Eintrag steht im Menü {icon:menu} der Rechnung, sobald ein Teil bezahlt und noch etwas offen ist.',
        },
        { heading: 'Der Grund' },
        {
          facts: [
            [
              '{writeOffReasonAssessment}',
              'Die Versicherung hat nach einem Gutachten gekürzt, und Sie sind einverstanden.',
            ],
            ['{writeOffReasonRateCap}', 'Sie bezahlt nur einen tieferen Stundensatz.'],
            [
              '{writeOffReasonBetterment}',
              'Sie zieht ab, was das Auto durch neue Teile wertvoller wurde.',
            ],
            ['{writeOffReasonGoodwill}', 'Sie kommen dem Kunden entgegen.'],
            ['{writeOffReasonUncollectible}', 'Der Kunde kann oder will nicht zahlen.'],
          ],
        },
        { heading: 'Die Verbuchung' },
        {
          facts: [
            [
              '{writeOffTreatmentCredit}',
              'Es entsteht eine Teilgutschrift. Die Rechnung wird samt Steuer kleiner. Richtig bei einer angenommenen Kürzung.',
            ],
            [
              '{writeOffTreatmentExpense}',
              'Der Rest gilt als Aufwand. Die Steuer bekommen Sie nicht zurück.',
            ],
          ],
        },
        {
          text: 'Danach ist nichts mehr offen, und die Rechnung trägt die Marke {mark:settled}. Zeigen Sie darauf, um die Verbuchung zu sehen. Auch der **{historie}** nennt die Abschreibung.',
        },
        {
          warning:
            'Der Rechnungsbetrag selbst bleibt immer stehen. **{writeOffUndoAction}** im Menü {icon:menu} macht den Rest wieder offen und storniert die Gutschrift, die dafür entstand.',
        },
      ],
    },
    'invoices-currency': {
      title: 'Rechnungen in fremder Währung',
      search:
        'fremdwährung währung euro franken dollar chf eur aud umrechnen kurs wechselkurs umrechnungskurs bankauszug betrag in franken buchhaltung ausland kunde deutschland',
      content: [
        {
          text: 'Jede Rechnung steht in ihrer eigenen Währung in der Liste, und darüber hat jede Währung ihre eigene Summe. Was die Bank in Ihrer Währung gutgeschrieben hat, halten Sie dazu fest.',
        },
        { heading: 'Den Betrag der Bank festhalten' },
        {
          steps: [
            'Öffnen Sie das Menü {icon:menu} der Rechnung in fremder Währung.',
            'Wählen Sie **{manualLocalAmountAction}**. Der Eintrag nennt Ihre eigene Währung.',
            'Tippen Sie den Betrag vom Bankauszug. In der Notiz steht, woher er kommt: «{manualChfNotePlaceholder}».',
            'Klicken Sie auf **{save}**. Der Betrag steht klein unter dem der Rechnung. **{manualChfClear}** nimmt ihn später wieder weg.',
          ],
        },
        {
          tip: 'Das ist nur eine Notiz für die Buchhaltung. Zelvano rechnet nichts um und holt keine Kurse; der Betrag der Rechnung bleibt, wie er ist.',
        },
      ],
    },
    'invoices-reverse-charge': {
      title: 'Wann eine Rechnung ins Ausland keine Steuer enthält',
      search:
        'reverse charge steuerschuldnerschaft mwst ausland ust mehrwertsteuer umsatzsteuer 0 prozent steuerfrei eu kunde firma im ausland ust-idnr uid schweizer kunde aus deutschland deutscher betrieb § 3a ustg export drittland warum keine mwst',
      content: [
        {
          text: 'Bei einer Firma im Ausland schuldet oft der Kunde die Steuer. Zelvano erkennt das von selbst und stellt die Rechnung mit 0 % aus.',
        },
        { heading: 'Firma in einem EU-Land' },
        {
          text: 'Treffen alle drei Punkte zu, steht auf dem PDF der Hinweis auf die Steuerschuldnerschaft des Empfängers (Reverse Charge) und in der Adresse seine Steuernummer. Beides verlangen die Steuerämter beider Länder. Das gilt auch, wenn Ihr Betrieb in der Schweiz ist.',
        },
        {
          facts: [
            [
              'Sie',
              'Sie sind steuerpflichtig, und Ihre Nummer steht in _{settings} › {settings.nav.finanzen}_.',
            ],
            ['Das Land', 'Der Kunde sitzt in der EU, aber nicht in Ihrem Land.'],
            ['Seine Nummer', 'Seine **{kundeUstIdNr}** steht im {addressBook}.'],
          ],
        },
        {
          warning:
            'Ohne diese Nummer gilt der übliche Steuersatz Ihres Landes, auch im Ausland. Für Privatkunden ist das richtig. Ob eine Nummer gültig ist, prüft Zelvano nicht beim Steueramt. Dafür sind Sie verantwortlich.',
        },
        { heading: 'Betrieb in der EU, Firma ausserhalb' },
        {
          text: 'Verrechnet ein deutscher oder österreichischer Betrieb einer Schweizer Firma, ist die Leistung im eigenen Land nicht steuerbar (§ 3a Abs. 2 UStG). Tragen Sie die UID der Firma in dasselbe Feld ein, zum Beispiel `CHE-123.456.789`. Die Rechnung lautet dann auf Euro und 0 %, und der Kunde versteuert sie bei sich.',
        },
        {
          note: 'Das gilt für Rechnungen aus Aufträgen wie für manuelle. Beim Schreiben einer manuellen Rechnung sagt es ein Hinweis, sobald es zutrifft.',
        },
      ],
    },
    'invoices-zugferd': {
      title: 'E-Rechnung (ZUGFeRD)',
      search:
        'zugferd e-rechnung erechnung elektronische rechnung xrechnung factur-x xml en 16931 comfort pflicht deutschland firmenkunde behörde kleinunternehmer § 19 ustg steuernummer einlesen buchhaltungsprogramm datev',
      content: [
        {
          text: 'Eine E-Rechnung ist ein gewöhnliches PDF, das seine Beträge auch so enthält, dass die Buchhaltung des Kunden sie einlesen kann. In Deutschland müssen Firmen solche Rechnungen annehmen; das Senden wird schrittweise Pflicht. Das Format heisst ZUGFeRD.',
        },
        { heading: 'Einschalten' },
        {
          text: 'Schalten Sie in _{settings} › {settings.nav.finanzen}_ **{zugferdEnabledLabel}** ein. Den Schalter gibt es nur in der Region Deutschland. Er ist anfangs aus, in den Demodaten ist er an.',
        },
        {
          text: 'Das Profil ist EN 16931 (COMFORT) für Firmenkunden. XRechnung für Behörden folgt später. Von da an enthalten alle Rechnungen die Daten, die Sie herunterladen oder per E-Mail senden. Im Menü {icon:menu} speichert **{zugferdExportXmlAction}** die Daten allein.',
        },
        {
          text: 'Will ein Kunde keine, nehmen Sie im {addressBook} das Häkchen bei **{customerAcceptsEInvoicesLabel}** weg. Er bekommt dann gewöhnliche PDFs.',
        },
        {
          warning:
            'Fehlt eine Angabe, entsteht keine E-Rechnung, und Zelvano nennt, was fehlt. Nötig sind von Ihnen Firma, USt-IdNr., Strasse, PLZ, Ort und IBAN, vom Kunden Name, Strasse, PLZ, Ort und Land. Ergänzen Sie es, bevor Sie die E-Mail senden: Sonst geht ein gewöhnliches PDF hinaus.',
        },
        { heading: 'Kleinunternehmer und Sonderfälle' },
        {
          text: 'Sind Sie als Kleinunternehmer nicht steuerpflichtig (§ 19 UStG), genügt die Steuernummer anstelle der USt-IdNr. Die Rechnung trägt den Hinweis auf die Befreiung. Mit einer der beiden Nummern nimmt sie der Empfänger an, ohne beide weist er sie ab.',
        },
        {
          text: 'Rechnungen an einen Auftraggeber und die Teilrechnungen der **{direktVersicherung}** sind immer gewöhnliche PDFs, denn bei ihnen sind Zahler und Kunde nicht dieselben. Auch der Eintrag für die Daten fehlt dort.',
        },
        {
          tip: 'Eine Kopie enthält die Daten nie.',
        },
      ],
    },
  },
})
