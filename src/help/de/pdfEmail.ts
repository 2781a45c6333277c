/*
 * Supplies the German help texts on sending e-mail, on which PDF documents exist and on printing
 * them, as one object passed to writeSection. Each article pairs a title and a search string with
 * an ordered list of content blocks, and each block has a single key, such as text, steps or
 * facts, that tells what kind of passage it is. The strings are not finished prose: markers in
 * braces stand where interface labels, icons, figures or version tags belong. Order carries
 * meaning, since sentences refer to what stands before or below them.
 */
import { writeSection } from '../articleTexts'

/**
 * The quoted article keys are identifiers and not display text, so translating or renaming one can
 * break whatever refers to it. The search strings hold words a reader might type that the prose
 * never uses, such as "hoi", so they must not be trimmed to match the article. The opening text of
 * the e-mail article promises four steps, which has to agree with the four entries under the
 * mailbox heading. In backticks, {Vorname} is a placeholder the reader types into a template,
 * unlike the bare markers around it, so the backticks must stay. Each facts entry is a pair: label
 * first, then explanation.
 */
export const pdfEmail = writeSection({
  title: 'PDF, Drucken und E-Mail',
  articles: {
    'pdf-email-send': {
      title: 'E-Mails einrichten und senden',
      search:
        'e-mail email mail senden verschicken einrichten postfach smtp auto-setup server port passwort app-passwort gmail gmx outlook hotmail microsoft 365 yahoo icloud t-online bluewin swisscom sunrise hispeed verbindung testen zertifikat selbstsigniert abgebrochen fehler geht nicht raus funktioniert nicht kommt nicht an anhang zu gross antwort-adresse absender empfänger betreff vorlage anrede du sie per du duzen siezen hoi',
      content: [
        {
          text: 'Am besten sendet Zelvano aus Ihrem eigenen Postfach. Das richten Sie einmal ein, in vier Schritten.',
        },
        {
          facts: [
            [
              '{smtpSectionTitle} (empfohlen)',
              'Der Kunde sieht Ihre Geschäftsadresse als Absender. Mit **{imapCopyToSent}** liegt eine Kopie in Ihrem Postfach.',
            ],
            [
              'Versanddienst',
              'Er braucht keine Einrichtung. Der Absender ist dann nicht Ihr Postfach, aber Antworten der Kunden kommen zu Ihrer Firmenadresse. Steht er nicht bereit, fragt Zelvano beim Senden nach Ihrem Postfach.',
            ],
          ],
        },
        {
          note: 'Auf dem Tablet wählen Sie unter **{androidEmailModeTitle}** auch, ob Zelvano selbst sendet oder Ihre Mail-App öffnet.',
        },
        { heading: 'Das Postfach einrichten' },
        {
          steps: [
            'Öffnen Sie _{settings} › {settings.nav.email}_ und schalten Sie **{smtpEnabled}** ein.',
            'Tippen Sie Ihre Geschäftsadresse als **{smtpUser}**. Bei bekannten Anbietern trägt sich der Server selbst ein; **{smtpProviderAutoSetup}** holt diese Angaben zurück, wenn Sie sie geändert haben.',
            'Geben Sie das **{smtpPass}** ein. Die meisten Anbieter verlangen dafür ein eigenes App-Passwort.',
            'Klicken Sie auf **{smtpTestConnection}**. Klappt es nicht gleich, versucht Zelvano die anderen üblichen Einstellungen und fragt, ob es sie behalten soll. Steht «{smtpTestSuccess}» da, klicken Sie auf **{save}**.',
          ],
        },
        {
          note: 'Von selbst erkannt werden {figure:mailProviders}. Bei allen anderen tragen Sie den Server ein, den Ihr Anbieter nennt.',
        },
        {
          tip: 'Ein App-Passwort erstellen Sie beim Anbieter; es gilt nur für Zelvano. Nötig ist es bei {figure:mailProvidersWithHint}. Bei {figure:mailProvidersToOpen} erlauben Sie zudem im Webmail den Zugriff anderer Programme. Sobald Zelvano den Anbieter erkennt, zeigt es, wo das geht.',
        },
        {
          note: '**{smtpReplyToLabel}**: Sollen die Kunden an eine andere Adresse antworten, tragen Sie diese hier ein. Bleibt das Feld leer, antworten sie dem Absender. {new:4.27}',
        },
        { heading: 'Wenn das Zertifikat abgelehnt wird' },
        {
          text: 'Zelvano prüft, ob es wirklich mit Ihrem Mailserver spricht. Das scheitert fast nur bei einem Server im eigenen Haus, der sein Zertifikat selbst ausgestellt hat oder den Sie über seine IP-Adresse ansprechen. Der Verbindungstest sagt es dann.',
        },
        {
          tip: '**{smtpTlsInsecureLabel}** hilft, aber nur bei Ihrem eigenen Server. Sonst könnte ein Fremder Ihr Passwort mitlesen.',
        },
        { heading: 'Wenn die Verbindung beim Senden abbricht' },
        {
          text: 'Ihre Einstellungen stimmen dann meistens. Schuld sind ein Virenscanner, der E-Mails prüft, die Firewall des Routers, ein VPN oder eine kurze Störung.',
        },
        {
          steps: [
            'Senden Sie die E-Mail noch einmal.',
            'Klappt es nicht, teilen Sie die Anhänge auf zwei E-Mails auf.',
            'Hilft auch das nicht, prüfen Sie Virenscanner und Firewall oder nehmen Sie ein anderes Netz, zum Beispiel den Hotspot des Handys. Geht die E-Mail hinaus, meldet es Zelvano.',
          ],
        },
        {
          note: 'Die letzte Zeile der Fehlermeldung, «{emailErrorTechnicalDetail}», ist für den Support.',
        },
        { heading: 'Eine E-Mail senden' },
        {
          text: 'Vor jedem Senden öffnet sich die **{emailPreviewTitle}**. Dort ändern Sie Empfänger, Betreff und Text und haken an, welche PDFs mitgehen. Hat der Kunde mehrere Adressen, haken Sie die richtigen an; sie kommen ins Feld **{emailPreviewTo}**. Rechnungen gehen an die **{billingEmail}**, wenn es eine gibt.',
        },
        {
          text: '**{emailPreviewSend}** schickt die E-Mail ab. Die Rechnung steht danach auf **{statusRechnungZugestellt}**, und der **{historie}** nennt Tag und Empfänger.',
        },
        {
          tip: 'Sind die Anhänge sehr gross, warnt die Vorschau. Nehmen Sie dann einige weg oder senden Sie zwei E-Mails.',
        },
        { heading: 'Du oder Sie {new:4.27}' },
        {
          text: 'Haken Sie im {addressBook} beim Kunden **{perDu}** an, dann schlägt Zelvano seine E-Mails in der Du-Form vor. Unter dem Text der Vorschau wechseln Sie jederzeit zwischen **{emailToneFormal}** und **{emailToneInformal}**. Haben Sie den Text schon geändert, fragt Zelvano, bevor es ihn ersetzt. Es bietet auch an, sich Ihre Wahl beim Kunden zu merken.',
        },
        {
          text: 'Die Texte beider Formen stehen in _{settings} › {settings.nav.email} › {emailVorlagenSection}_; **{emailToneEditLabel}** wechselt zwischen ihnen. Die Du-Form gibt es nur auf Deutsch und Niederländisch und nicht in Australien. In den anderen Sprachen fehlt die Auswahl.',
        },
        {
          text: 'Unter **{emailPerDuLabel}** schreiben Sie die **{emailAnredeDuLabel}**. `{Vorname}` wird zum Vornamen und fällt weg, wenn keiner erfasst ist; beides zeigt die Vorschau darunter. Schalten Sie dort die Du-Form aus, schreibt Ihr Betrieb allen per Sie.',
        },
        {
          warning:
            'Die Dokumente selbst bleiben immer per Sie. Ein PDF wird abgelegt, weitergeleitet und von anderen gelesen.',
        },
      ],
    },
    'pdf-types': {
      title: 'Welche Dokumente es als PDF gibt',
      search:
        'pdf dokumente arten kostenvoranschlag arbeitsrapport parkschadenrapport rechnung stornorechnung gutschrift quittung abtretungserklärung kundenbestätigung abnahmeprotokoll mietvertrag deckblatt arbeitsauftrag sub-abrechnung qr-rechnung qr-code zahlteil einzahlungsschein iban fehlt version für versicherung ohne rabatt',
      content: [
        {
          text: 'Jedes Dokument entsteht als fertiges PDF. Welche es gibt, hängt vom Stand des Auftrags und von Ihrem Land ab.',
        },
        {
          facts: [
            ['{kostenvoranschlag}', 'Was die Reparatur kosten wird.'],
            [
              '{arbeitsrapport}',
              'Die Arbeit an einem Hagelschaden. Er ist die Grundlage für die Rechnung und für die Forderung an die Versicherung.',
            ],
            ['{parkschadenrapport}', 'Dasselbe für Parkschäden, mit der gewählten Berechnung.'],
            [
              '{rechnung}',
              'Auch als berichtigte Rechnung, {gutschrift} oder {stornorechnungLabel}.',
            ],
            [
              '{quittung}',
              'Bestätigt eine Zahlung ohne Rechnung, für Kunden, die bar oder sofort bezahlen.',
            ],
            [
              '{abtretungserklaerung}',
              'Der Kunde tritt seine Forderung an die Versicherung der Werkstatt ab. Unterschrieben.',
            ],
            [
              '{customerApprovalTitle}',
              'Der Kunde stimmt dem Preis zu und erteilt den Auftrag. Unterschrieben.',
            ],
            [
              '{abnahmePdfTitle}',
              'Die Übergabe des fertigen Autos, mit Vorbehalten, falls es welche gibt. Unterschrieben.',
            ],
            ['{mietvertrag}', 'Für den Ersatzwagen, in Ländern mit Mietverträgen.'],
            ['{deckblatt}', 'Der Brief an die Versicherung, wenn sie direkt bezahlt.'],
            ['{workOrderTitle}', 'Was ein Subunternehmer zu tun hat.'],
            ['{subBillingTitle}', 'Was er für jeden Auftrag bekommt.'],
          ],
        },
        {
          text: 'Nur in der Schweiz hängt an der Rechnung der QR-Zahlteil mit IBAN und Betrag, für Kunden in der Schweiz und in Liechtenstein. Er braucht **{qrSlipEnabledLabel}** in _{settings} › {settings.nav.finanzen}_, eine IBAN aus der Schweiz oder Liechtenstein und Ihre ganze Adresse mit PLZ und Ort. Mit einer anderen IBAN kommt die Rechnung ohne ihn.',
        },
        {
          tip: 'Hat ein Auftrag einen Rabatt, gibt es zwei Fassungen: für den Kunden mit Rabatt, für die Versicherung ohne. Beim Herunterladen, Drucken und Senden wählen Sie, welche.',
        },
      ],
    },
    'pdf-print': {
      title: 'Ein Dokument drucken',
      search:
        'drucken drucker ausdrucken papier druckfenster seiten exemplare kopie drucken druckt nicht pdf geht nicht zu gross zu viele fotos strg+p rapport rechnung',
      content: [
        {
          text: 'Jedes PDF lässt sich direkt drucken, ohne dass Sie es zuerst herunterladen.',
        },
        {
          steps: [
            'Öffnen Sie das Menü {icon:menu} in der Zeile des Dokuments.',
            'Wählen Sie {icon:print} **{drucken}**. Zelvano erstellt das PDF und öffnet damit das Druckfenster.',
            'Wählen Sie wie gewohnt Drucker, Seiten und Anzahl. Das Dokument kommt aus dem Drucker.',
          ],
        },
        { heading: 'Rapporte mit Rabatt und Kopien' },
        {
          text: 'Hat ein Rapport einen Rabatt, wählen Sie zuerst die Fassung für **{variantKunde}** oder **{variantVersicherung}**. Soll das Blatt nicht als das Dokument selbst gelten, nehmen Sie im Menü **{kopieAction}** den Eintrag **{druckenAlsKopie}**. Dann steht «{pdfKopieWatermark}» darauf.',
        },
        { heading: 'Aus der Vorschau' },
        {
          text: 'Auch jede Vorschau hat unten den Knopf {icon:print} **{drucken}**, bei Rechnungen ebenso wie bei der Abtretungserklärung, der Kundenbestätigung und den Papieren für die Versicherung.',
        },
        {
          tip: 'Geschieht nichts oder lässt sich das PDF nicht erstellen, ist das Dokument meistens zu gross, oder der PDF-Dienst war kurz nicht erreichbar. Versuchen Sie es noch einmal oder nehmen Sie einige Fotos heraus.',
        },
      ],
    },
  },
})
