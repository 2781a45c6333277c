/*
 * Supplies the German help texts for insurance work as one data object, handed to writeSection
 * when the module loads and exported as the result. One article follows the path from assignment
 * of the claim through the split into two invoices to sending the documents, and the other covers
 * the customer's signature on a device. An article pairs a title and a string of search words with
 * a content array, whose blocks follow the order in which a reader needs the steps. Wording in
 * braces is a placeholder, so a sentence has to stay grammatical around a label that is defined
 * elsewhere.
 */
import { writeSection } from '../articleTexts'

/**
 * The two VAT facts must stay in step with the rental paragraphs, since both describe one split.
 * Take 1000 net, 81 tax and a deductible of 200, with no goodwill: for a private customer the
 * insurer pays 1081 - 200 = 881 and the customer 200; for a company with full deduction the
 * insurer pays 1000 - 200 = 800 and the customer 200 + 81 = 281. Both cases add up to 1081. Rental
 * follows the same idea: a company's insurer pays it without tax, and that tax becomes a separate
 * line on the customer's invoice. Each facts entry is a pair, label first, explanation second.
 */
export const insurance = writeSection({
  title: 'Versicherung',
  articles: {
    'insurance-abtretung': {
      title: 'Direkt mit der Versicherung abrechnen',
      search:
        'versicherung direkt abrechnen direktversicherung abtretung abtretungserklärung forderung abtreten unterschrift selbstbehalt split-rechnung geteilte rechnung zwei rechnungen schadennummer policennummer deckblatt vorsteuer vorsteuerabzug firma privat kulanz ersatzwagen mietwagen versicherung zahlt rabatt entfernen standort filiale zurücksetzen kasko hagelversicherung',
      content: [
        {
          text: 'Zelvano teilt den Betrag auf zwei Rechnungen auf: Die Versicherung bekommt ihren Teil, der Kunde den Selbstbehalt. Damit sie Ihnen das Geld direkt überweist, tritt der Kunde Ihnen vorher seine Forderung ab.',
        },
        { heading: '{abtretungserklaerung}' },
        {
          text: 'Wählen Sie im Menü {icon:menu} des Auftrags {icon:sign} **{abtretungserklaerungErstellen}**. Prüfen Sie Versicherung und Schadennummer, dann unterschreibt der Kunde auf dem Bildschirm. Danach öffnet das Zeichen {icon:sign} in der Zeile die Erklärung wieder.',
        },
        { heading: '{direktVersicherung}' },
        {
          text: 'Den Eintrag {icon:insurance} **{direktVersicherung}** gibt es bei Arbeitsrapporten, in denen eine Versicherung eingetragen ist. Er steht im Menü {icon:menu}, bei fertiger Arbeit in der Zeile. Oben im Fenster sehen Sie Netto, Mehrwertsteuer und Total.',
        },
        {
          steps: [
            '**{versicherungsfall}**: Geben Sie den **{selbstbehalt}** ein und ob Sie etwas davon aus Kulanz übernehmen. Wählen Sie, ob der Kunde privat ist oder eine Firma, die die ganze Mehrwertsteuer zurückfordert.',
            '**{abtretungserklaerung}**: Fehlt sie noch, klicken Sie auf **{erstellen}** und lassen den Kunden unterschreiben.',
            '**{splitRechnung}**: Die Beträge rechnen mit, während Sie tippen. Stimmen sie, klicken Sie auf **{splitRechnungErstellen}**. Ohne Selbstbehalt gibt es nur die Rechnung an die Versicherung.',
            '**{dokumenteVersenden}**: Links senden Sie der Versicherung Deckblatt, Rapport, Abtretung und Rechnung, rechts dem Kunden seine Rechnung und Kopien. Alles lässt sich vorher ansehen {icon:preview}. Unter jedem Knopf steht danach, was wann hinausging.',
          ],
        },
        {
          facts: [
            [
              '{insuranceVatModePrivate}',
              'Die Versicherung zahlt den Betrag mit Steuer, ohne den Selbstbehalt. Der Kunde zahlt den Selbstbehalt.',
            ],
            [
              '{insuranceVatModeCompanyFullDeduction}',
              'Die Versicherung zahlt den Betrag ohne Steuer und ohne den Selbstbehalt. Der Kunde zahlt den Selbstbehalt und die ganze Steuer.',
            ],
          ],
        },
        {
          warning:
            'Hat der Rapport einen Rabatt, fragt Zelvano vor dem Verrechnen nach und entfernt ihn. Die Versicherung zahlt den vollen Preis. Brauchen Sie den Rabatt später wieder, müssen Sie ihn neu eintragen.',
        },
        {
          text: 'Die Marke {mark:direct} bleibt beim Auftrag. Ein Klick darauf zeigt, was schon getan ist und wann. Solange dazu keine gültige Rechnung besteht, entfernt **{zuruecksetzen}** den ganzen Ablauf samt Selbstbehalt.',
        },
        { heading: 'Was auf den Dokumenten steht' },
        {
          list: [
            'Im Adressfeld beider Rechnungen steht der Kunde, darunter als Bezug die Schaden- und die Policennummer. {new:4.25.28}',
            'Das **{deckblatt}** trägt die volle Adresse der Versicherung. Hat sie mehrere, wählen Sie unter **{insuranceOfficeSelectLabel}** die richtige.',
            'Die QR-Rechnung für die Versicherung nennt keinen Zahler, denn der Kunde zahlt sie nicht.',
          ],
        },
        { heading: 'Wenn der Kunde einen Ersatzwagen hatte' },
        {
          text: 'Die Miete kommt auf dieselben Rechnungen. {new:4.27} Unter **{insuranceRentalPayerLabel}** wählen Sie {insuranceRentalPayerInsurance}, {insuranceRentalPayerCustomer} oder {insuranceRentalPayerNone}. Der Vorschlag folgt der Zahlungsart im Mietvertrag. Dafür braucht es drei Dinge:',
        },
        {
          list: [
            'Der Mietvertrag hat ein Enddatum, oder die Rückgabe ist erfasst. Dann zählen die Tage bis dahin.',
            'Er ist gültig, nicht kostenlos und noch nicht verrechnet.',
            'Währung und Steuersatz sind dieselben wie beim Auftrag, und der Auftrag ist nicht von der Steuer befreit.',
          ],
        },
        {
          text: 'Bei einem Privatkunden steht die ganze Miete auf einer der beiden Rechnungen. Bei einer Firma zahlt die Versicherung die Miete ohne Steuer. Die Steuer darauf steht als eigene Zeile auf der Rechnung des Kunden. Deshalb zeigt auch seine Kopie der Versicherungsrechnung die Miete ohne Steuer.',
        },
        {
          warning:
            'Solange die Miete verrechnet ist, sind Mietdauer, Tagessatz und Fahrzeug im Mietvertrag gesperrt. Prüfen Sie sie vorher, sonst müssen Sie die Rechnung stornieren. Alles andere lässt sich weiter ändern.',
        },
        { note: 'Verträge, die hier nicht passen, verrechnen Sie mit einer eigenen Rechnung.' },
        { heading: 'Was mit der Unterschrift geschieht' },
        {
          text: 'Die Unterschrift steht im PDF und im Verlauf und ändert sich nicht mehr. Ändern Sie die Erklärung, unterschreibt der Kunde noch einmal. Ist sie versendet, bleibt sie gesperrt.',
        },
        {
          tip: 'Das unterschriebene PDF liegt auch im Ordner des Auftrags. Sein Name beginnt mit `Abtretungserklärung_`, dann folgt die Nummer. Wo der Arbeitsordner liegt, sagt _{settings} › {settings.nav.speicher}_.',
        },
      ],
    },
    'insurance-customer-approval': {
      title: 'Den Kunden die Reparatur auf dem Gerät bestätigen lassen',
      search:
        'unterschrift kunde unterschreibt kundenbestätigung kunde bestätigt auftrag erteilen reparaturauftrag freigabe genehmigung genehmigen einverstanden kostenvoranschlag unterschreiben tablet vor ort name in druckbuchstaben geändert nach bestätigung erneut bestätigen kunde sagt das habe ich nie bestellt',
      content: [
        {
          text: 'Der Kunde unterschreibt vor Ort auf dem Tablet oder Handy, dass der Kostenvoranschlag stimmt und Sie reparieren dürfen.',
        },
        {
          steps: [
            'Wählen Sie im Menü {icon:menu} des Auftrags {icon:approve} **{customerApprovalSign}**.',
            'Geben Sie dem Kunden das Gerät. Er sieht sein Auto, den Betrag und den Satz, den er bestätigt.',
            'Er schreibt seinen Namen in Druckbuchstaben und unterschreibt darunter.',
            'Tippen Sie auf **{customerApprovalConfirm}**. Das PDF erscheint, und Sie können es gleich herunterladen oder per E-Mail senden.',
          ],
        },
        {
          text: 'In der Zeile steht danach das Zeichen {icon:insurance}. Zeigen Sie darauf, und Sie sehen, wer wann bestätigt hat. Ein Klick öffnet das PDF.',
        },
        {
          text: 'Wird der Auftrag später geändert, kommt die Marke {mark:changedAfterApproval} dazu. Das PDF nennt dann die bestätigte und die aktuelle Version. Die Unterschrift gilt weiter nur für die bestätigte. Mit **{customerApprovalReSign}** unterschreibt der Kunde den neuen Stand.',
        },
        {
          tip: 'Senden Sie den Rapport per E-Mail, haken Sie in der Vorschau die Bestätigung als weiteren Anhang an.',
        },
        {
          note: 'Das unterschriebene PDF liegt als `Kundenbestätigung.pdf` im Ordner des Auftrags. Es bleibt, wie es ist, auch wenn Sie den Rapport später ändern.',
        },
      ],
    },
  },
})
