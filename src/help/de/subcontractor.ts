/*
 * Supplies the German help texts on subcontracting, handing them to `writeSection` at load time
 * and exporting what it returns. The articles cover both ends of the same exchange: the business
 * that assigns a report and pays for it, and the one that receives the job file, does the work and
 * invoices. Terms, encryption key, corrections and payment all travel along that exchange, so a
 * rule stated in one article often returns in another from the opposite side. Changing such a rule
 * means checking the counterpart text as well.
 */
import { writeSection } from '../articleTexts'

/**
 * "Sie" changes meaning between articles: in `sub-auftraggeber` it is the assigning business, in
 * `sub-sub` the subcontractor, and `sub-correction` switches under its headings. Check the side
 * before moving a sentence. `sub-billing` and `sub-vonsub-vergutung` link to other articles here
 * by id, so those keys must stay in step with the `{article:…}` references. Figures in the prose
 * are literal: ten AW make one hour, so 15 AW are paid as 1.5 hours, and a customer discount of 25
 * % leaves a material share of 100 − 25 = 75 %. An empty share field is described as 100 %, not
 * zero.
 */
export const subcontractor = writeSection({
  title: 'Subunternehmer',
  articles: {
    'sub-auftraggeber': {
      title: 'Einen Auftrag an einen Subunternehmer vergeben',
      search:
        'subunternehmer sub vergeben zuweisen auftrag weitergeben fremdfirma partner auftragsdatei zvx senden termin vergütung verbrauchsmaterial vorbereitung kundenkontakt berechtigungen rapport bearbeiten delegation ohne rapport nur kunde buchhaltung markierung verbucht antwort importieren zu viel arbeit hilfe holen film video',
      content: [
        {
          text: 'Sie weisen den Rapport einem Subunternehmer zu und senden ihm die Auftragsdatei. Kunde und Rechnung bleiben bei Ihnen.',
        },
        {
          warning:
            'Die Funktion ist am Anfang aus. Schalten Sie in _{settings} › {settings.nav.team}_ den **{subcontractorEnabledLabel}** ein und erfassen Sie den Subunternehmer im Adressbuch. Vorher fehlt alles, was hier steht.',
        },
        {
          steps: [
            'Öffnen Sie den Arbeitsrapport und wählen Sie weiter unten bei **{assignSubcontractor}** den Betrieb.',
            'Prüfen Sie, was er bekommt. Der Vorschlag für Hagel und Parkschaden stammt aus seinem Kontakt; ein Klick auf die blaue Zeile daneben ändert ihn für diesen Auftrag. Dann klicken Sie auf **{assignButton}**.',
            'Klicken Sie auf **{subSendShort}**: Er bekommt die Datei per E-Mail. Herunterladen lässt sie sich unter **{subManage}** bei **{subExportFileSection}**. Der Rapport bekommt eine eigene Nummer wie {figure:subReportNumber} und steht ab jetzt im Tab **{subArbeit}**.',
            'Kommt seine Antwort, öffnen Sie die Datei oben im Fenster mit {icon:importDocument} **{subJobImportShort}**. Ihr Rapport zeigt danach seine Arbeit, und es fehlt nur noch die Bezahlung.',
          ],
        },
        { text: 'Den ganzen Ablauf zeigt ein {link:video:kurzer Film}.' },
        { heading: 'Was Sie für jeden Auftrag festlegen' },
        {
          text: 'Diese Angaben stehen beim Zuweisen hinter der blauen Zeile und danach unter **{subEditTerms}**.',
        },
        {
          facts: [
            ['{subAppointmentLabel}', 'Er steht in der E-Mail an den Subunternehmer.'],
            [
              '{subInclConsumables}',
              'Nehmen Sie den Haken weg, wenn Sie es stellen. Rechnet er nach Stunden ab, kommt es bei den Schweizer Tabellen zum Lohn dazu. Bei den Kalkulationen für Deutschland und Österreich ist es nicht dabei.',
            ],
            [
              '{subInclVorbereitung}',
              'Nehmen Sie den Haken weg, wenn Sie das Auto selbst vorbereiten.',
            ],
            [
              '{subPermNoCustomerContact}',
              'Dann schickt er dem Kunden nichts. Sie informieren ihn.',
            ],
            [
              '{delegationAttachTitle}',
              'Nur bei einem Auftrag ohne Rapport, siehe unten. Hat der spätere Rapport Rabatt, bekommt der Kunde seine Fassung, die für die Versicherung oder beide. Der Vorschlag stammt aus dem Kontakt des Kunden. {new:4.27}',
            ],
            ['{subCanEditRapport}', 'Sonst kann er den Rapport nur ansehen und fertig melden.'],
            ['{subCanCreateRapports}', 'Er darf auch ohne Datei Rapporte für Sie schreiben.'],
          ],
        },
        {
          warning:
            'Neue Rapporte darf er schreiben, solange die zuletzt gesendete Datei es erlaubt. Eine neue Datei ohne dieses Recht nimmt es ihm wieder. Alle Rechte setzen voraus, dass bei seinem Kontakt **{hasZelvano}** angehakt ist. Wer Zelvano nicht nutzt, bekommt nur PDFs.',
        },
        { heading: 'Einen Kunden ohne Rapport weitergeben' },
        {
          text: 'Hat noch niemand das Auto gesehen, klicken Sie im Tab **{subArbeit}** auf **{subNewCustomerAction}**. Sie senden nur den Kunden und die Vergütung; der Subunternehmer erfasst den Schaden vor Ort. Bis sein Rapport kommt, steht der Auftrag auf der Startseite unter **{subOpenDelegationsTitle}**. Danach trägt er die Marke {mark:subOpen}. {new:4.27}',
        },
        { heading: 'Aufträge für Ihre Buchhaltung markieren' },
        {
          text: 'Führen Sie Ihre Bücher anderswo, schalten Sie in _{settings} › {settings.nav.team}_ **{subBookedMarkerSettingLabel}** ein und geben ihr einen Namen. Im Tab **{subArbeit}** setzen Sie sie dann im Menü {icon:menu} des Auftrags, und der Filter findet sie. Sie ist nur für Sie: Niemand bekommt sie, und Status, Rechnung und Abrechnung bleiben gleich.',
        },
      ],
    },
    'sub-vonsub-vergutung': {
      title: 'Prüfen, was ein Subunternehmer für seinen Rapport bekommt',
      search:
        'vergütung prüfen subunternehmer verlangt zu viel betrag stimmt nicht konditionen pauschale anpassen abweichung differenz neue konditionen senden satz ändern vergütungsbasis neu berechnen gekürzt kürzung von sub rapport vom sub',
      content: [
        {
          text: 'Klicken Sie im Tab **{subArbeit}** auf die Marke {mark:subOpen} des Rapports. Das Fenster zeigt den Betrag und wie er entsteht.',
        },
        {
          text: 'Dort stehen die vereinbarten Konditionen in Worten, bei einer Pauschale mit ihrem Betrag. Eine Pauschale bleibt gleich, was auch immer Arbeitswerte, Netto und Rabatt sind. {new:4.27}',
        },
        { heading: 'Nur diesen Rapport anders bezahlen' },
        {
          text: 'Klicken Sie auf **{vonSubOverrideEdit}**. Das gilt nur in Ihrem Betrieb: Der Subunternehmer rechnet weiter mit seinen Konditionen. Das Fenster zeigt deshalb beide Beträge und den Unterschied. Ist der Rapport bezahlt, lässt sich nichts mehr anpassen.',
        },
        {
          warning:
            'Eine Rechnung, die der Subunternehmer schon gestellt hat, bleibt auf dem alten Betrag. Sprechen Sie die Anpassung mit ihm ab, bevor Sie zahlen.',
        },
        { heading: 'Neue Konditionen für die Zukunft' },
        {
          text: 'Ändern Sie die Vergütung bei seinem Kontakt im Adressbuch und speichern Sie. Öffnen Sie ihn dann mit {icon:preview} und klicken Sie auf **{subSendTermsAction}**. Sie gilt ab seinem nächsten Rapport. Bestehende Rapporte und offene Aufträge behalten die alte.',
        },
        { heading: 'Nachdem Sie einen Rapport gekürzt haben' },
        {
          text: 'Beim Speichern passt Zelvano die Vergütung an. Stimmt sie bei einem älteren Rapport nicht, hilft im Fenster unter **{subcontractors}** der Knopf **{vonSubRefreshExtras}**. Was bezahlt ist, bleibt.',
        },
        {
          tip: 'Senden Sie nach jeder Änderung eine Korrektur: «{article:sub-correction}». Ob sie angekommen ist, zeigt erst die nächste Datei des Subunternehmers.',
        },
      ],
    },
    'sub-sub': {
      title: 'Einen Auftrag von einem Auftraggeber ausführen',
      search:
        'auftraggeber auftrag erhalten bekommen zvx datei öffnen importieren doppelklick als subunternehmer arbeiten fertig melden fertigmeldung rapport an kunden senden rechnung an auftraggeber abweichung änderung begründen notiz mehrere betriebe falscher betrieb doppelter auftraggeber zusammenführen',
      content: [
        {
          text: 'Öffnen Sie die Datei, die Ihnen der Auftraggeber schickt. Daraus wird ein vollständiger Auftrag. Sie endet auf `.zvx` und kommt meist per E-Mail.',
        },
        {
          steps: [
            'Klicken Sie oben im Fenster auf {icon:importDocument} **{subJobImportShort}** und wählen Sie die Datei. Unter Windows genügt ein Doppelklick darauf, oder Sie ziehen sie ins Fenster. Dann klicken Sie auf **{subJobImportConfirm}**.',
            'Bearbeiten Sie den Auftrag, wenn der Auftraggeber es erlaubt.',
            'Klicken Sie in der Zeile auf {icon:partner} **{subAuftragModalTitle}** und dann auf **{subSendRapportToCustomer}**. Steuer und Währung sind die des Auftraggebers.',
            'Klicken Sie auf **{subSendInvoiceNoDeviation}**. Damit ist die Arbeit auch fertig gemeldet, und beim Schritt steht ein Haken.',
          ],
        },
        {
          note: 'Sehen Sie **{subJobImportShort}** nicht, klicken Sie auf {icon:backup} und wählen **{jobTransferImportMenu}**. Er öffnet dieselben Dateien.',
        },
        {
          text: 'Die letzten zwei Schritte hängen nicht voneinander ab. Was erledigt ist, trägt einen Haken und die Zeit.',
        },
        {
          text: 'Haben Sie am Rapport etwas geändert, fragt Zelvano vor der Antwort kurz, was anders ist. Der Knopf heisst dann **{subSendDeviationAndInvoice}**. Ändern Sie einen Rapport erst nach der Rechnung, ersetzt **{subReplaceInvoiceAndSend}** sie durch eine neue.',
        },
        {
          text: 'Führen Sie auf einem Computer mehrere Betriebe, bietet das Fenster an, die Datei in einem anderen zu öffnen. Dorthin gehört sie meist, wenn sie sich nicht entschlüsseln lässt oder der passende Auftrag fehlt.',
        },
        {
          tip: 'Zelvano erkennt den Auftraggeber bei jeder Datei wieder, auch nach einem Umzug. Steht er trotzdem zweimal im Adressbuch, erscheint dort ein Hinweis, mit dem Sie beide zusammenführen.',
        },
      ],
    },
    'sub-konditionen': {
      title: 'Welche Vergütung für Ihren nächsten Rapport gilt',
      search:
        'konditionen update vergütung geändert neue konditionen vom auftraggeber auftraggeber zahlt weniger erhaltene aufträge auftrag ohne rapport delegation erhalten offener auftrag entfernen kreuz falscher satz alte konditionen zvx',
      content: [
        {
          text: 'Für Ihren nächsten Rapport gelten die üblichen Konditionen, die der Auftraggeber zuletzt gesendet hat, ausser ein offener Auftrag von ihm sagt etwas anderes. Was er für ein einzelnes Auto abmacht, gilt nur für dieses.',
        },
        {
          text: 'Neue Konditionen kommen als Datei ohne Auftrag. Öffnen Sie sie wie jede andere und klicken Sie auf **{subTermsUpdateImportConfirm}**. Sie gelten nur für neue Rapporte. {new:4.27}',
        },
        { heading: 'Aufträge, die ohne Rapport kommen' },
        {
          text: 'Sie stehen mit ihren Konditionen auf der Startseite unter **{subReceivedDelegationsTitle}**. Von dort beginnen Sie gleich den Rapport für Hagel oder Parkschaden. Solange ein neuer Rapport noch keinen Kunden nennt, bestimmt der älteste offene Auftrag die Vergütung. Danach zählt der Auftrag für diesen Kunden.',
        },
        {
          warning:
            'Entfernen Sie mit dem Kreuz jeden Auftrag, der abgesagt ist oder den Sie nie ausführen. Sonst bestimmt er weiter die Vergütung, auch wenn längst neue Konditionen da sind.',
        },
      ],
    },
    'sub-originated': {
      title: 'Selbst einen Rapport für einen Auftraggeber schreiben',
      search:
        'im namen des auftraggebers rapport erstellen neuer rapport für auftraggeber ohne datei sub-rapport sub- nummer präfix ansätze des auftraggebers erfassen parkschaden prozent vereinbarter betrag keine vergütung rechnung geht nicht kunden des auftraggebers ausblenden zusammenführen netto brutto rapport kunde erhält zvx',
      content: [
        {
          text: 'Wählen Sie in einem neuen Auftrag den Auftraggeber, dann rechnet Zelvano mit seinem Land, seinem Steuersatz und seinen Ansätzen. Eine Datei von ihm brauchen Sie nicht.',
        },
        {
          warning:
            'Das geht nur, wenn er es erlaubt: mit **{subCanCreateRapports}** oder mit einem Auftrag ohne Rapport. Sonst ist er in der Auswahl grau. Bitten Sie ihn dann um eine neue Datei mit diesem Recht.',
        },
        {
          steps: [
            'Beginnen Sie einen neuen Auftrag und wählen Sie links unter **{auftraggeber}** den Betrieb. Kennt Zelvano seine Ansätze noch nicht, geben Sie sie ein; das geschieht nur einmal.',
            'Erfassen Sie Kunde und Schaden und speichern Sie. Der Rapport bekommt eine Nummer wie {figure:subReportNumber}: ein Kürzel für Sie beide und eine laufende Zahl.',
            'Setzen Sie den Rapport auf **{statusErledigt}**, sobald die Arbeit getan ist.',
            'Klicken Sie in der Zeile auf {icon:partner} **{subAuftragModalTitle}** und dann auf **{subSendOriginatedRapportAndInvoice}**. Die Rechnung geht mit der Datei des Rapports hinaus, und die Zeile zeigt {mark:billed}.',
          ],
        },
        {
          text: 'Beim Parkschaden stehen **{parkModePauschalpreis}** und **{parkModeEinzelpreise}** zur Wahl. Die Vergütung dafür legt der Auftraggeber eigens fest; üblich sind {figure:parkingShare}.',
        },
        {
          warning:
            'Ergeben seine Konditionen keinen Betrag, fragt das Fenster nach **{subAgreedAmount}**. Ohne ihn gibt es keine Rechnung. Tragen Sie nur ein, was Sie mit ihm abgemacht haben. {new:4.26.40}',
        },
        {
          tip: 'Ihre Rechnung geht an den Auftraggeber. Mit dem Kunden rechnet er selbst ab.',
        },
        { heading: 'Kunden des Auftraggebers' },
        {
          text: 'Öffnen Sie seinen Eintrag im Adressbuch mit {icon:preview}: Dort stehen die Kunden, die er Ihnen gesendet hat. Sie können sie bearbeiten {icon:edit}. **{aufCustHide}** nimmt einen aus der Auswahl, bis der Auftraggeber ihn wieder sendet. Doppelte führen Sie endgültig zusammen. {new:4.27}',
        },
        { heading: 'Welchen Rapport der Kunde erhält' },
        {
          text: 'Hat ein Rapport Rabatt, gibt es zwei Fassungen: netto für den Kunden und brutto für die Versicherung. Unter **{subAttachSectionTitle}** legen Sie beim Kunden fest, welche er per E-Mail bekommt. {new:4.27}',
        },
      ],
    },
    'sub-billing': {
      title: 'Wie die Vergütung entsteht und wie Sie sie bezahlen',
      search:
        'vergütungsmodell ansatz stundenansatz aw prozent anteil pauschale fester betrag verbrauchsmaterial anteil vorbereitung ausnehmen abrechnung subunternehmer bezahlen als bezahlt markieren zahlung zurücksetzen kleinmaterial de-/montage zuschläge sub-rechnung details rabatt 25 % 75 %',
      content: [
        {
          text: 'Es gibt drei Arten, einen Subunternehmer zu bezahlen. Sie wählen sie bei seinem Kontakt und ändern sie bei Bedarf für einen einzelnen Auftrag.',
        },
        {
          facts: [
            [
              '{subPayModelAwRate}',
              'Ein Stundenansatz für die geleisteten Arbeitswerte, zehn AW sind eine Stunde. Verbrauchsmaterial und feste Zuschläge kommen dazu.',
            ],
            [
              '{subPayModelPercentage}',
              'Ein Anteil am Netto nach Rabatt, ohne Steuer. Während Sie tippen, sehen Sie, was jeder bekommt.',
            ],
            ['{subPayModelFixed}', 'Ein fester Betrag für den Auftrag.'],
          ],
        },
        { heading: 'Hagel und Parkschaden getrennt' },
        {
          text: 'Jeder Kontakt hat eine **{subHagelPaymentModel}** und eine **{subParkPaymentModel}**. Aufträge mit beidem folgen der Vergütung für Hagel.',
        },
        { heading: 'Verbrauchsmaterial und Vorbereitung ausnehmen' },
        {
          text: 'Stellen Sie das Material oder bereiten Sie das Auto selbst vor, nehmen Sie den Haken weg. Der Betrag sinkt, und Rechnung und Abrechnung vermerken es. Bei einer Pauschale ändert sich nichts. Ist ein Auftrag gesendet, stehen seine Konditionen fest; andere gelten erst im nächsten.',
        },
        { heading: 'Nur einen Teil des Materials bezahlen' },
        {
          text: 'Beim **{subPayModelAwRate}** legen Sie mit **{subConsumablesShareLabel}** fest, wie viel vom Verbrauchsmaterial der Subunternehmer bekommt. Zahlt der Kunde mit 25 % Rabatt, sind 75 % gerecht. Ein leeres Feld heisst 100 %. Sie finden das Feld beim Kontakt, in der Zuweisung, im Auftrag ohne Rapport und unter **{vonSubOverrideEdit}**.',
        },
        {
          warning:
            'Dieser Anteil zählt nur, wenn beide Betriebe die neue Version haben. Eine ältere rechnet mit dem ganzen Material. Vergleichen Sie dann den Betrag, bevor Sie zahlen.',
        },
        { heading: 'Die Abrechnung' },
        {
          text: 'Ist die Arbeit fertig, steht im Fenster des Auftrags das Dokument **{subBillingDocument}**. Es nennt Datum, Fahrzeug, Rapportnummer, Berechnung und Betrag. Beim **{subPayModelAwRate}** sind Ausbeulen, Kleinmaterial, De-/Montage und Zuschläge einzeln aufgeführt. Der Subunternehmer kann dieselbe Abrechnung bei sich öffnen. Mit **{invoiceRowFiguresSubLabel}** in _{settings} › {settings.nav.dokumente}_ steht die Berechnung auch auf seiner Rechnung.',
        },
        { heading: 'Bezahlen' },
        {
          text: 'Die Zahlung ist zuerst **{subPayOffen}**, dann **{subPayAbrechnungErstellt}** und am Schluss **{subPayBezahlt}**. **{subPayTeilbezahlt}** steht da, wenn ein Rapport nach der Zahlung mehr ergibt; **{subMarkPaid}** gleicht den Rest aus. Jeder Wechsel steht im **{historie}**. Sie haben drei Möglichkeiten:',
        },
        {
          facts: [
            [
              '{icon:mail} {subBillingDocument}',
              'Er bekommt die Abrechnung per E-Mail. Ihr Betrag gilt ab jetzt, auch wenn sich der Auftrag noch ändert.',
            ],
            ['{subMarkPaid}', 'Nach der Überweisung. Der Betrag ist damit fest.'],
            ['{zuruecksetzen}', 'Nimmt eine Zahlung zurück, die Sie aus Versehen markiert haben.'],
          ],
        },
        {
          text: 'Einen Rapport, den der Subunternehmer selbst geschrieben hat, bezahlen Sie im Fenster dieses Rapports: «{article:sub-vonsub-vergutung}».',
        },
      ],
    },
    'sub-encryption': {
      title: 'Auftragsdateien verschlüsseln',
      search:
        'verschlüsselung verschlüsseln schlüssel schlüsseldatei pdrkey zvx datenschutz sicher datei lässt sich nicht öffnen falscher schlüssel schlüssel verloren neuer computer neu installiert erneut übertragen unverschlüsselt ausstehend bestätigt',
      content: [
        {
          text: 'Sie müssen nichts tun: Der Schlüssel entsteht mit dem ersten Auftrag und reist in dessen Datei mit. Beim Import übernimmt ihn der Subunternehmer, ohne etwas einzugeben. Von da an sind alle Dateien in beide Richtungen verschlüsselt.',
        },
        { heading: 'Den Schlüssel als Datei weitergeben' },
        {
          text: 'Öffnen Sie im Adressbuch unter _{subcontractors}_ den Kontakt zum Bearbeiten und klicken Sie auf **{subKeyExport}**. Der Subunternehmer liest die Datei bei seinem Eintrag für Sie unter _{auftraggeber}_ mit **{subKeyImport}** ein.',
        },
        {
          note: 'Diesen Eintrag hat er erst, nachdem er den ersten Auftrag importiert hat.',
        },
        { heading: 'Wenn der Schlüssel verloren ging' },
        {
          text: 'Hat der Subunternehmer einen neuen Computer, öffnen Sie bei einem seiner Aufträge {icon:partner} **{subcontractors}** und dort **{subEncryptionKey}**. Mit **{subKeyRetransmit}** liegt der Schlüssel der nächsten Auftragsdatei wieder bei. {new:4.27}',
        },
        {
          tip: 'Wie weit es ist, steht beim Kontakt: **{subKeyStatusNone}**, **{subKeyStatusPending}** oder **{subKeyStatusConfirmed}**. Erst beim letzten ist sicher, dass er den Schlüssel hat.',
        },
      ],
    },
    'sub-forward': {
      title: 'Einen Rapport an einen anderen Subunternehmer weitergeben',
      search:
        'weitergeben weitergabe anderer subunternehmer keine zeit krank überlastet auftrag abgeben rapport abtreten dritter betrieb weitergegeben archiviert weitergabe zurücknehmen auftraggeber benachrichtigen',
      content: [
        {
          text: 'Schaffen Sie die Arbeit nicht selbst, geben Sie Ihren Rapport samt Fotos weiter. Der andere Betrieb führt den Auftrag aus und rechnet direkt mit dem Auftraggeber ab.',
        },
        {
          text: 'Das geht mit Rapporten, die Sie selbst für einen Auftraggeber geschrieben haben. Nicht weitergeben lassen sich Rapporte, die er Ihnen zugewiesen hat, die schon verrechnet sind oder die Ihnen jemand weitergegeben hat.',
        },
        {
          steps: [
            'Klicken Sie in der Zeile auf {icon:partner} **{subAuftragModalTitle}** und unten auf {icon:handOn} **{subForwardOpenBtn}**.',
            'Wählen Sie den Betrieb aus Ihren Kontakten oder tippen Sie Firma und E-Mail ein. Mit **{subForwardSaveContact}** bleibt er samt Schlüssel für das nächste Mal gespeichert.',
            'Haken Sie **{subForwardNotifyAuftraggeber}** an, wenn der Auftraggeber davon erfahren soll. Dann öffnet sich eine zweite E-Mail an ihn.',
            'Klicken Sie auf **{subForwardSendBtn}** oder **{subForwardDownloadBtn}**. Ihr Rapport ist danach archiviert und trägt die Marke {mark:forwarded}.',
          ],
        },
        {
          text: 'Haben Sie es sich anders überlegt, holen Sie ihn mit **{archiviertAnzeigen}** im Menü {icon:menu} über der Liste hervor. Klicken Sie auf die Marke und dann auf **{subForwardRevokeBtn}**. Sagen Sie es auch dem anderen Betrieb, denn die Datei bleibt bei ihm.',
        },
        {
          text: 'Beim anderen Betrieb behält der Rapport seine Nummer. Es gelten dessen eigene Konditionen mit dem Auftraggeber. Hat er noch keine, fragt Zelvano ihn einmal nach dem vereinbarten Anteil.',
        },
        {
          warning:
            'Ihr Schlüssel zum Auftraggeber geht nicht mit. Die Dateien zwischen den beiden sind deshalb am Anfang unverschlüsselt, bis der Auftraggeber dem neuen Betrieb einen eigenen Auftrag sendet.',
        },
      ],
    },
    'sub-correction': {
      title: 'Einen Rapport des Subunternehmers korrigieren',
      search:
        'korrektur korrigieren rapport vom sub falsch fehler im rapport geändert korrektur senden korrektur-datei korrektur importieren auftraggeber hat geändert ersatzrechnung rechnung angepasst storno betrag geändert',
      content: [
        {
          text: 'Ändern Sie den Rapport, und senden Sie dem Subunternehmer danach die Korrektur. So haben beide Betriebe wieder dieselben Zahlen.',
        },
        { heading: 'Als Auftraggeber' },
        {
          steps: [
            'Klicken Sie nach dem Speichern in der Zeile auf {mark:correctionDue}. Die Marke erinnert Sie, solange er den alten Stand hat.',
            'Klicken Sie im Fenster auf **{subCorrectionSendBtn}**, oder laden Sie die **{subCorrectionDownloadBtn}** herunter. Die Marke verschwindet.',
          ],
        },
        { heading: 'Als Subunternehmer' },
        {
          text: 'Öffnen Sie die Datei wie einen neuen Auftrag. Sie sehen, welchen Rapport sie ändert und was mit Ihrer Rechnung geschieht. Erst **{subCorrectionImportConfirm}** übernimmt sie.',
        },
        {
          text: 'Ist der Rapport schon verrechnet und ändert sich Ihr Betrag, heisst der Knopf **{subCorrectionImportInvoiceConfirm}**. Zelvano storniert die alte Rechnung, erstellt die neue und schlägt die E-Mail an den Auftraggeber vor.',
        },
        {
          warning:
            'Bezahlte und stornierte Rechnungen rührt Zelvano nicht an. Es nennt den Unterschied, und Sie gleichen ihn selbst aus.',
        },
        {
          warning:
            'Haben Sie den Rapport seit dem letzten Senden geändert, ersetzt die Korrektur Ihre Änderungen. Das Fenster warnt davor. Klären Sie vorher mit dem Auftraggeber, was gelten soll.',
        },
      ],
    },
  },
})
