/*
 * Supplies the German help section on entering jobs and pricing them, again as pure data handed to
 * `writeSection`. It runs from the general job form through the hail tables, the Australian
 * methods and parking damage to photos, PDF import, scanning and keyboard entry. Calculation rules
 * are explained in prose only; nothing is computed here, and many amounts appear as `{figure:...}`
 * placeholders instead of digits. Articles point to one another through `{article:...}` with the
 * target's id, so the ids serve as link targets as well as object keys.
 */
import { writeSection } from '../articleTexts'

/**
 * Renaming an article key means updating its links: `keyboard-grid`, `estimates-au-hail` and
 * `estimates-park` are referenced from other articles here, while `addressbook-customers` is a
 * link to an id outside this section. Some numbers are typed out and must be kept in step by hand:
 * the `panelMap` caption says 14 for its 14 panel keys, and the parking heading says six for its
 * six `facts` rows. The 20 % divider warning follows from the two editions: 60 AW are 6 hours at
 * 10 per hour but 5 at 12, a factor of 1.2. In the UPEX example, the result placeholder stands for
 * base plus the three additions, so those figures must change together.
 */
export const estimates = writeSection({
  title: 'Aufträge und Preise',
  articles: {
    'estimates-forms': {
      title: 'Einen Auftrag erfassen',
      search:
        'neuer auftrag anlegen neu erfassen erstellen rapport kostenvoranschlag kva offerte angebot kunde wählen fahrzeug kennzeichen versicherung schadennummer techniker reparaturdatum stundensatz stundenansatz ansatz ändern tariftabelle wechseln welche tabelle land region speichern fenster maske spalten unterbrochen entwurf wo ist mein auftrag',
      content: [
        {
          text: 'Klicken Sie oben auf **{newHagelAuftrag}** oder **{newParkschadenAuftrag}**, füllen Sie das Fenster aus und klicken Sie auf **{save}**. Beim ersten Speichern bekommt der Auftrag seine Nummer.',
        },
        {
          threeColumns: {
            left: 'Worum es geht',
            leftItems: 'Kunde, Fahrzeug, Techniker, Dokumente, Fotos',
            center: '{damageInput}',
            centerItems: 'Dellen und Zuschläge je Bauteil, Teile, De-/Montage, Notiz',
            right: 'Preis, im blauen Feld',
            rightItems: 'Ansätze, Rabatt, Summe, {gesamttotal}',
            caption:
              'So ist das Fenster aufgeteilt. Auf dem Handy stehen die Felder untereinander.',
          },
        },
        { heading: 'Die Angaben links' },
        {
          facts: [
            [
              '{kunde}',
              'Firmen und Privatkunden stehen im selben Adressbuch. Mit **{selectFromAddressBook}** suchen Sie ihn dort.',
            ],
            ['{newPrivateCustomer}', 'Damit tippen Sie einen neuen Kunden gleich im Auftrag ein.'],
            [
              '{insurance}, {schadenNr}',
              'Beides steht bei den Fahrzeugdaten. Sie brauchen es später für die Abtretungserklärung und für **{direktVersicherung}**.',
            ],
            [
              '{techniker}',
              'Wer ausbeult. Sie können mehrere nennen. Die Liste dazu steht in den Einstellungen unter **{settings.nav.team}**.',
            ],
            [
              '{demontageTechniker}',
              'Wer Teile abnimmt und wieder montiert. Dafür gibt es dort eine eigene Liste. Sie beginnt mit dem Kunden. Der Name steht auf dem Rapport.',
            ],
            [
              '{reparaturdatumLabel}',
              'Es wird gesetzt, sobald der Auftrag auf **{statusInArbeit}** wechselt. Sie können es ändern oder leeren. Es steht auf dem Rapport und in einer eigenen Spalte der Rechnung. Kostenvoranschläge haben dieses Feld nicht.',
            ],
          ],
        },
        { heading: 'Was eine Stunde kostet' },
        {
          text: 'Der **{ansatzAusbeulLabel}** steht im blauen Feld unter dem Schaden. Er kommt aus _{settings} › {settings.nav.betrieb} › {allgemeineAngaben}_. Für einzelne Firmenkunden legen Sie im Adressbuch einen anderen fest.',
        },
        {
          text: 'Für die De-/Montage können Sie an denselben Orten einen eigenen Ansatz festlegen. {new:4.27} Bleibt er leer, gilt der Ausbeul-Ansatz. Sobald der Auftrag De-/Montage mit AW enthält, steht auch dieser Ansatz im blauen Feld. Dort ändern Sie ihn für diesen einen Auftrag. Der Rapport nennt dann beide.',
        },
        {
          note: 'Gespeicherte Rapporte behalten ihre Ansätze, auch wenn Sie die Einstellungen ändern.',
        },
        { heading: 'Welche Tariftabelle gilt' },
        {
          text: 'Die Tabelle wählen Sie bei jedem Hagelauftrag oben links unter **{pricingTable}**. Welche dort zur Wahl stehen, bestimmen Sie in den Einstellungen unter **{settings.nav.hagelschaden}**. {new:4.26}',
        },
        {
          facts: [
            [
              '{region.switzerland}',
              'Alle fünf Tabellen. Neue Aufträge beginnen mit {figure:vffs}. Dazu kommen {figure:zurich}, {awListProfileName}, {austrianProfileLabel} und {upexProfileName}.',
            ],
            [
              '{region.germany}',
              'Dieselben Tabellen. Neue Aufträge beginnen mit **{awListProfileName}**.',
            ],
            [
              '{region.austria}',
              'Dieselben Tabellen. Neue Aufträge beginnen mit **{austrianProfileLabel}**.',
            ],
            [
              '{region.belgium}',
              'Dieselben Tabellen. Neue Aufträge beginnen mit **{upexProfileName}**.',
            ],
            ['{region.netherlands}', 'Wie in Deutschland.'],
            ['{region.italy}', 'Wie in Deutschland.'],
            [
              '{region.australia}',
              'Keine Tabelle, dafür fünf Methoden: «{article:estimates-au-hail}».',
            ],
            [
              '{settings.nav.parkschaden}',
              'In jedem Land möglich und ohne Tariftabelle: «{article:estimates-park}».',
            ],
          ],
        },
        { heading: 'Wenn Sie unterbrochen werden' },
        {
          text: 'Verlassen Sie einen Auftrag ohne zu speichern, wartet er oben rechts unter **{goOnWithJob}**. Ein Klick führt zurück zu Ihren Angaben, auch nach einem Neustart.',
        },
        {
          tip: 'Mit {icon:preview} neben dem Gesamttotal sehen Sie das Dokument, bevor Sie es speichern oder senden.',
        },
        {
          tip: 'Für denselben Kunden beginnen Sie den nächsten Auftrag am schnellsten im Adressbuch: «{article:addressbook-customers}».',
        },
      ],
    },
    'estimates-hail': {
      title: 'Hagelschaden nach Schweizer Tabelle (VFFS, Zürich)',
      search:
        'hagel hagelschaden vffs zürich schweizer tabelle dellen zählen klein mittel gross grössenklasse raster bauteil zuschlag alu aluminium hochfest kleben klebetechnik vordrücken vd neuteil stossstange eigenes bauteil pauschal ohne tabelle beschädigte teile ersatzteile zierleisten preise de-/montage a+e fremdleistungen lackierer nebenkosten vorbereitung verbrauchsmaterial rabatt reihenfolge anordnen',
      content: [
        {
          text: 'Tragen Sie je Bauteil ein, wie viele kleine, mittlere und grosse Dellen es hat. Zelvano liest die Arbeitswerte (AW) aus der Tabelle und rechnet den Preis bei jeder Eingabe neu.',
        },
        {
          panelMap: {
            hood: '{hood}',
            fenderFL: '{fenderFL}',
            fenderFR: '{fenderFR}',
            doorFL: '{doorFL}',
            doorFR: '{doorFR}',
            doorRL: '{doorRL}',
            doorRR: '{doorRR}',
            roofRailL: '{roofRailL}',
            roofRailR: '{roofRailR}',
            roof: '{roof}',
            quarterL: '{quarterPanelL}',
            quarterR: '{quarterPanelR}',
            trunkUpper: '{trunkUpper}',
            trunkLower: '{trunkLower}',
            caption: 'Die 14 festen Bauteile, von oben gesehen.',
          },
        },
        {
          text: 'Die Zeilen können so stehen, wie Sie um den Wagen gehen. Klicken Sie auf {icon:reorder}, ziehen Sie die Bauteile an ihren Platz und schliessen Sie mit **{hailReorderDone}** ab. **{hailResetPanelOrder}** holt die übliche Reihenfolge zurück.',
        },
        { heading: 'Grössenklassen' },
        {
          facts: [
            ['{austrianKlein}', '0–25 mm bei {figure:vffs}, 0–20 mm bei {figure:zurich}.'],
            ['{austrianMittel}', '25–50 mm bei {figure:vffs}, 20–35 mm bei {figure:zurich}.'],
            [
              '{austrianGross}',
              'Über 50 mm bei {figure:vffs}, über 35 mm bei {figure:zurich}. Eine grosse Delle zählt {figure:swissLargeDent}-mal so viel wie eine mittlere.',
            ],
          ],
        },
        { heading: '{zuschlage}' },
        {
          facts: [
            [
              '{aluHf}',
              'Aluminium oder hochfester Stahl: +{figure:swissMetal}. Das gleiche Bauteil auf der anderen Wagenseite schaltet mit.',
            ],
            [
              '{glueTech}',
              'Klebetechnik: +{figure:swissGlue}. Bei Seitenwänden und Dachrahmen ist sie schon eingeschaltet.',
            ],
            [
              '{vordruckenLong}',
              'Der Lackierer macht den Rest: −{figure:swissPush}. Den Abzug ändern Sie in den Einstellungen unter **{settings.nav.hagelschaden}**.',
            ],
            [
              '{neuTeilShort}',
              'Das Bauteil wird ersetzt. Seine Dellen lassen sich dann nicht mehr eintragen und kosten nichts.',
            ],
          ],
        },
        {
          note: 'Auf dem Handy erscheinen die Zuschläge, sobald Sie auf den Namen des Bauteils tippen.',
        },
        { heading: '{demontageSectionTitle} {new:4.27}' },
        {
          text: 'Klappen Sie **{demontageSectionTitle}** auf und klicken Sie die Teile an, die abgenommen werden. Tragen Sie je Teil AW oder einen Betrag ein. Zuschläge zählen hier nicht, und auf dem Rapport steht die De-/Montage für sich.',
        },
        {
          text: 'Teile ohne AW und ohne Betrag nimmt der Kunde selbst ab. Der Rapport nennt sie, die Rechnung nicht. Die Liste der Teile pflegen Sie in den Einstellungen unter **{settings.nav.hagelschaden}**.',
        },
        { heading: 'Eigene Bauteile {new:4.26}' },
        {
          text: 'Fehlt ein Bauteil, zum Beispiel die Stossstange, klicken Sie unter der Tabelle auf {icon:new} **{hailAddCustomPanel}** und geben ihm einen Namen. Es zählt im Total mit. Auf dem Rapport trägt es das Zeichen °.',
        },
        { heading: 'Pauschal, ohne Tabelle' },
        {
          steps: [
            'Wählen Sie bei **{pricingTable}** den Eintrag **{pauschalProfileLabel}**. Die Zeilen mit den Bauteilen verschwinden.',
            'Tragen Sie die Arbeit als AW oder als Betrag ein. Ausserhalb der Schweiz und Österreichs gibt es nur den Betrag.',
            'Verrechnen Sie Vorbereitung, tragen Sie diese im blauen Feld ein. Sie beginnt bei 0 und steht nur dann auf dem Rapport.',
            'Passen Sie dort bei Bedarf auch Verbrauchsmaterial, Ansatz und Rabatt an.',
            'Ergänzen Sie beschädigte Teile, Fremdleistungen und Nebenkosten. Das geht in jedem Land. Das Gesamttotal unten zeigt jetzt den ganzen Preis.',
          ],
        },
        { heading: '{beschaedigteTeile} {new:4.27}' },
        {
          text: 'Klicken Sie die Teile an, oder schreiben Sie sie auf. Mit **{teileModePriced}** verrechnen Sie sie, auch auf der deutschen und der belgischen Tabelle. Ein Preis gilt für beide Wagenseiten. Sind beide gewählt, zählt er zweimal.',
        },
        {
          text: 'Die Summe steht als Zeile **{teileTotalRowLabel}** im blauen Feld und auf dem Dokument. Die einzelnen Teile stehen am Ende des PDFs auf einer eigenen Seite. Auch Ihre Notiz erscheint auf dem Rapport.',
        },
        { heading: '{fremdleistungen} {new:4.27}' },
        {
          text: 'Arbeiten anderer Betriebe, etwa des Lackierers, erfassen Sie mit Preis unter **{fremdleistungen}**. Diesen Abschnitt und **{nebenkosten}** schalten Sie zuerst unter _{settings} › {settings.nav.hagelschaden} › {fremdleistungenSettingsTitle}_ ein. Dort steht auch die Auswahlliste. Im PDF folgen sie nach den Teilen.',
        },
        { heading: 'Der Preis im blauen Feld' },
        {
          facts: [
            ['{ansatzAusbeulLabel}', 'Was eine Stunde kostet. 10 AW sind eine Stunde.'],
            [
              '{verbrauchsmat}',
              '{figure:swissMaterial} der Arbeit, höchstens {figure:swissMaterialMax}. Sie können einen anderen Betrag eintragen.',
            ],
            [
              '{preparation} {new:4.26}',
              '{figure:swissPreparation} AW, mit **{vordruckenLong}** auf einem Bauteil {figure:swissPreparationPushed} AW. Ihr eigener Wert geht vor. Leeren Sie das Feld, gilt wieder die Regel.',
            ],
            ['{teileTotalRowLabel}', 'Die Summe der Teile mit Preis.'],
            ['{fremdleistungen}', 'Die Summe der Arbeiten anderer Betriebe.'],
            ['{nebenkosten}', 'Zum Beispiel Probefahrt, Reinigung und Entsorgung.'],
            [
              '{rabatt}',
              'Er gilt für die Arbeit. Teile, Fremdleistungen und Nebenkosten bekommen ihn nur, wenn Sie dort den Haken setzen.',
            ],
            [
              '{vorRabatt}, {nachRabatt}',
              'Beide Zeilen gibt es nur mit einem Rabatt. Das PDF trägt dann im Titel **{variantKunde}** oder **{variantVersicherung}**.',
            ],
          ],
        },
        {
          note: 'Die Rechnung nennt Teile und Fremdleistungen nur, wenn in den Einstellungen **{invoiceRowFiguresLabel}** eingeschaltet ist.',
        },
        {
          note: 'Einen Auftrag mit Preisen für Teile oder mit Fremdleistungen können Sie keinem Subunternehmer zuweisen. Preise von Teilen zählen nie zu seiner Vergütung.',
        },
        {
          tip: 'Ohne Maus geht es schneller: «{article:keyboard-grid}».',
        },
      ],
    },
    'estimates-techniker-zuweisung': {
      title: 'Bauteile auf mehrere Techniker verteilen',
      search:
        'techniker zuweisen zuteilen verteilen aufteilen kürzel initialen wer hat was gemacht zu zweit arbeiten mehrere techniker anteil lohn vergütung fragezeichen team auswertung bauteil',
      content: [
        {
          text: 'Arbeiten mehrere Techniker am selben Wagen, klicken Sie am Ende jeder Zeile auf das Kürzel. So weiss Zelvano, wer welches Bauteil repariert hat. Das geht auf den Schweizer Tabellen und auf der österreichischen.',
        },
        {
          steps: [
            'Geben Sie links bei **{techniker}** die Namen ein, mit Komma dazwischen, oder wählen Sie sie aus der Liste. Ab zwei Namen steht am Ende jeder Zeile mit Dellen ein Strich.',
            'Klicken Sie auf den Strich. Er wird zum Kürzel des ersten Technikers. Auf dem Handy sehen Sie ihn, sobald Sie auf den Namen des Bauteils tippen.',
            'Klicken Sie weiter, bis das richtige Kürzel dasteht. Nach dem letzten kommt wieder der Strich. Unter der Tabelle steht jetzt, wie viele AW jeder hat.',
          ],
        },
        {
          text: 'Auch Vorbereitung und Verbrauchsmaterial können Sie so zuweisen. Auf der österreichischen Tabelle sind es Vorrichten und Kleinmaterial.',
        },
        {
          facts: [
            ['Strich', 'Niemand ist zugewiesen. Die Arbeit zählt für alle zu gleichen Teilen.'],
            [
              '?AB in Gelb',
              'Dieser Name steht nicht mehr beim Auftrag. Bis er wieder dasteht, zählt die Arbeit für alle zu gleichen Teilen.',
            ],
            ['{neuTeil}', 'Es verliert Zuweisung und Kürzel, denn niemand repariert es.'],
            [
              '{hagelTechTallyLabel}',
              'Diese Zeile unter der Tabelle zählt die AW je Techniker zusammen.',
            ],
          ],
        },
        {
          tip: 'Hat einer nur zwei Bauteile gemacht und der andere den Rest? Weisen Sie zuerst die zwei zu. Klicken Sie dann über der Spalte auf {icon:technician} und auf **{hagelTechRest}**.',
        },
        { heading: 'Was daraus wird' },
        {
          text: 'Der Arbeitsrapport druckt die Kürzel hinter die Bauteile und für jeden Techniker eine Zeile mit seinem Anteil. Diese Zeilen können Sie abschalten: _{settings} › {settings.nav.team} › {settingsPrintTechSplitLabel}_. Auch die Auswertung des Teams folgt der Zuweisung.',
        },
        {
          note: 'Meldet ein Subunternehmer seine Arbeit fertig, kommt seine Zuweisung mit. Geben Sie ihm einen Auftrag, geht Ihre nicht mit. Arbeitsaufträge, Kostenvoranschläge und Quittungen drucken keine Kürzel.',
        },
      ],
    },
    'estimates-bvat': {
      title: 'Hagelschaden nach deutscher AW-Liste und nach Österreich 2025',
      search:
        'deutsche aw-liste aw liste deutschland österreich 2025 österreichische tabelle arbeitswerte arbeitseinheiten teiler 10er 12er waagerecht senkrecht durchmesser mm pauschale rüstzeit finish verbringung hohlraum übergreifzone klebematerial aw anpassen ändern stift stern manuell vorrichten stunden kleinmaterial preis falsch 20 prozent',
      content: [
        {
          text: 'Tragen Sie je Bauteil ein, wie viele Dellen welchen Durchmesser haben. Auf der deutschen Liste sind es acht Klassen, auf der österreichischen drei. Die Tabelle wählen Sie oben links bei **{pricingTable}**.',
        },
        { heading: 'Deutsche AW-Liste: die Grössen' },
        {
          text: 'Die Spalten gehen von 10 bis 80 mm. Sind die Dellen verschieden gross, zählt ihr Durchschnitt. Zuschläge: {aluminium} +{figure:germanMetal}, {glueTech} +{figure:germanGlue}, {vordrucken} −{figure:germanPush}.',
        },
        { heading: 'Waagerecht und senkrecht' },
        {
          text: 'Für **waagerechte** Bauteile ({hood}, {roof}, {trunkUpper}) gilt eine höhere Tabelle als für **senkrechte**. Zelvano wählt sie selbst. Neben dem Bauteil steht dafür **{orientation.short.h}** oder **{orientation.short.v}**.',
        },
        { heading: 'Zwei Ausgaben: 10er und 12er' },
        {
          text: 'Die Liste gibt es mit 10 und mit 12 AW pro Stunde. Die Ausgabe steht über den Bauteilen bei **{divider.label}**. Neue Aufträge beginnen mit 10.',
        },
        {
          warning:
            'Mit der falschen Ausgabe verrechnen Sie rund 20 % zu viel oder zu wenig. Klären Sie vor dem ersten Auftrag mit der Versicherung, welche gilt, und prüfen Sie den Teiler vor dem Speichern.',
        },
        { heading: '{flatRate.heading}' },
        {
          facts: [
            ['{flatRate.setup}', 'Eingeschaltet.'],
            [
              '{flatRate.finish}',
              'Zählt von selbst je Bauteil mit Dellen, bis zu einer Obergrenze. Die Zeile erscheint mit der ersten Delle.',
            ],
            [
              '{flatRate.overreach}',
              'Ausgeschaltet. Für Fahrzeuge ab 1,60 m Höhe schalten Sie sie ein.',
            ],
            [
              '{flatRate.cavity}',
              'Ausgeschaltet. Sie rechnet auch Material dazu. Das Dach gehört nicht dazu.',
            ],
            ['{flatRate.transfer}', 'Eingeschaltet.'],
            [
              '{flatRate.glueMaterial}',
              'Zählt von selbst, je nachdem wie viele Bauteile geklebt werden.',
            ],
          ],
        },
        {
          text: 'Rechnen Sie pauschal ohne Tabelle, fallen alle diese Pauschalen weg.',
        },
        { heading: 'AW von Hand anpassen {new:4.26}' },
        {
          steps: [
            'Klicken Sie beim Bauteil auf die AW. Der Stift {icon:edit} erscheint, sobald Sie mit der Maus darüberfahren. Das geht nur bei Bauteilen mit Dellen.',
            'Geben Sie Ihren Wert ein und drücken Sie [Enter].',
            'Die Zahl ist jetzt orange und trägt einen Stern. Auf dem Rapport steht dazu die Fussnote **{awManuallyAdjusted}**.',
            'Zurück zum Wert der Tabelle? Klicken Sie noch einmal auf die Zahl und dann auf {icon:restore}.',
          ],
        },
        { heading: 'Österreich 2025' },
        {
          text: 'Diese Tabelle rechnet in Stunden statt in AW. Ihre Klassen sind 0–20, 21–30 und 31–45 mm. Für Aluminium stehen eigene Werte darin, rund 23 % höher.',
        },
        {
          text: 'Das **{vorrichten}** zählt Zelvano selbst: {figure:austrianPreparation} Stunden je repariertes Bauteil, höchstens {figure:austrianPreparationMax} Stunde. Im blauen Feld können Sie einen anderen Wert eintragen.',
        },
        {
          note: '**{glueTech}** zählt auf der österreichischen Tabelle wie Aluminium. **{vordruckenLong}** ändert dort den Preis nicht.',
        },
      ],
    },
    'estimates-upex': {
      title: 'Hagelschaden nach der belgischen Tabelle UPEX',
      search:
        'upex belgien belgische tabelle ae arbeitseinheiten durchmesser ø10 ø20 ø30 beispiel rechnung wie gerechnet zuschlag addieren ptp push to paint voilage welle wellig expert alte rapporte neu erfassen wert überschreiben',
      content: [
        {
          text: 'Tragen Sie je Bauteil ein, wie viele Dellen rund 10, 20, 30 mm oder mehr messen. Zelvano rechnet nach der Tabelle UPEX {figure:upexVersion} mit Arbeitseinheiten (AE). 10 AE sind eine Stunde. {new:4.26}',
        },
        { heading: 'Die vier Grössen' },
        {
          facts: [
            ['{upexBand10Label}', 'Bis 10 mm.'],
            ['{upexBand20Label}', 'Um 20 mm.'],
            ['{upexBand30Label}', 'Um 30 mm.'],
            ['{upexBandOver30Label}', 'Über 30 mm, bis 50 mm.'],
          ],
        },
        {
          warning:
            'Dellen über 50 mm kennt die Tabelle nicht. Ohne Absprache bezahlt sie niemand. Klären Sie ihren Preis zuerst mit dem Experten.',
        },
        { heading: 'So entsteht der Wert eines Bauteils' },
        {
          text: 'Zuerst zählen **alle** Dellen zusammen in der Spalte für 10 mm. Dann kommt für jede grössere Klasse dazu, was ihre Spalte bei **ihrer** Anzahl sagt. Ein Beispiel:',
        },
        {
          facts: [
            [
              'Dellen',
              '{figure:upexDents10} bis 10 mm, {figure:upexDents20} um 20 mm, {figure:upexDents30} um 30 mm und {figure:upexDentsOver30} darüber',
            ],
            ['Alle {figure:upexDents} Dellen', '{figure:upexBase} AE'],
            ['{figure:upexDents20} um 20 mm', '+ {figure:upexAdd20} AE'],
            ['{figure:upexDents30} um 30 mm', '+ {figure:upexAdd30} AE'],
            ['{figure:upexDentsOver30} über 30 mm', '+ {figure:upexAddOver30} AE'],
            ['Zusammen', '**{figure:upexResult} AE**'],
          ],
        },
        {
          note: 'Steht eine Anzahl nicht in der Tabelle, gilt die nächste Zeile. Liegt sie genau in der Mitte, gilt die höhere.',
        },
        { heading: 'Zuschläge' },
        {
          text: 'Aluminium kostet +{figure:upexMetal}, Klebetechnik +{figure:upexGlue}. Beide zusammen sind +{figure:upexMetalAndGlue}, denn sie werden addiert.',
        },
        { heading: 'Vordrücken und wellige Bauteile' },
        {
          text: 'Macht der Lackierer den Rest, schalten Sie **{upexPtpShort}** ein: −{figure:upexPush}. Ist das Bauteil nur wellig, nehmen Sie **{upexVoilageShort}**: −{figure:upexWavy}. Beides ist ausgeschaltet und steht nicht in der Tabelle. Es ist ein Angebot Ihres Betriebs.',
        },
        { heading: 'Einen Wert überschreiben' },
        {
          text: 'Klicken Sie beim Bauteil auf die AE {icon:edit} und geben Sie Ihren Wert ein. Der Rapport nennt dann beide: den Wert der Tabelle und den verrechneten.',
        },
        {
          note: 'Die De-/Montage wird ohne Obergrenze zusammengezählt. Eine Vorbereitung rechnet diese Tabelle nicht.',
        },
        { heading: 'Ältere Rapporte' },
        {
          warning:
            'Ältere belgische Rapporte behalten ihren Betrag, aber ihre Dellen sind nicht nach den vier Grössen erfasst. Geben Sie die Dellen neu ein, bevor Sie einen solchen Rapport senden. Sonst stimmt die Aufstellung nicht.',
        },
      ],
    },
    'estimates-au-hail': {
      title: 'Hagelschaden in Australien abrechnen',
      search:
        'australien hagel hail australia gst triage stufe tier preis pro teil preis pro fahrzeug stunden methode abrechnungsmethode ohne tabelle de-/montage',
      content: [
        {
          text: 'Wählen Sie über den Bauteilen eine von fünf Methoden und tragen Sie Preis oder Stunden ein. Eine Tariftabelle gibt es dafür nicht. Die Methoden erscheinen nur, wenn Ihr Betrieb in Australien ist.',
        },
        {
          facts: [
            [
              '{hailGroupManualPrice}, {hailScopePerPanel}',
              'Ein Betrag für jedes Bauteil. So beginnen neue Aufträge.',
            ],
            ['{hailGroupManualPrice}, {hailScopePerVehicle}', 'Ein Betrag für den ganzen Wagen.'],
            [
              '{hailGroupHoursUnits}, {hailScopePerPanel}',
              'Stunden für jedes Bauteil, mal Ihren Ansatz.',
            ],
            [
              '{hailGroupHoursUnits}, {hailScopePerVehicle}',
              'Stunden für den ganzen Wagen, mal Ihren Ansatz.',
            ],
            [
              '{hailModeTriageCategories}',
              'Ein fester Preis nach Zahl der Dellen. Voreingestellt sind {figure:triagePrices}. Sie ändern die Stufen in den Einstellungen unter **{settings.nav.hagelschaden}**.',
            ],
          ],
        },
        {
          text: 'Rechnen Sie **pro Bauteil**, können Sie darunter auch die De-/Montage erfassen. Geben Sie jeder Position einen Namen und einen Preis oder Stunden. Auf dem Rapport stehen sie als eigener Abschnitt.',
        },
        {
          tip: 'Sie können die Methode jederzeit wechseln. Was Sie für eine andere eingetragen haben, bleibt erhalten und steht beim Zurückwechseln wieder da.',
        },
        { note: 'GST und Rabatt kommen am Schluss dazu.' },
      ],
    },
    'estimates-park': {
      title: 'Parkschaden erfassen',
      search:
        'parkschaden einzelne delle beule türdelle kratzer preis pro teil pauschalpreis aw-berechnung stunden-berechnung units smart smart-aw smart-chf dellentabelle grösse tiefe merkmale kante zuschlag anfahrt ersatzwagen ersatzteil polieren material lackierung volumentarif ansatz parkschaden zwei dellen doppelt',
      content: [
        {
          text: 'Klicken Sie auf **{newParkschadenAuftrag}**, wählen Sie oben, wie Sie rechnen, und klicken Sie am Wagen auf das beschädigte Bauteil. Dort tragen Sie die Dellen und ihren Preis ein.',
        },
        { heading: 'Sechs Arten zu rechnen' },
        {
          facts: [
            ['{parkModeEinzelpreise}', 'Ein Betrag für jeden Schaden.'],
            ['{parkModePauschalpreis}', 'Ein Betrag für den ganzen Wagen.'],
            [
              '{parkModeAWBerechnung}',
              'AW für jeden Schaden, mal Ihren Ansatz. In Österreich heisst sie **{parkModeStundenBerechnung}**, in Australien **{parkModeUnitsBerechnung}**.',
            ],
            [
              '{parkGroupDeutschland}: {parkGroupDeAwOption}',
              'Sie wählen für jede Delle Grösse und Merkmale, von {figure:parkSmallest} bis {figure:parkLargest} mm. Die AW kommen aus der deutschen Liste. Dazu kommen {figure:parkPreparation} AW Vorbereitung je Bauteil, höchstens {figure:parkPreparationMax} AW. Wird ein Bauteil ohnehin lackiert, schalten Sie **{parkBvatPaintRequired}** ein. Das senkt den Preis um {figure:parkPaint}.',
            ],
            [
              '{parkGroupSmartAwOption}',
              'Wie die vorige, aber mit Werten, die Sie selbst festlegen. Sie kennt vier Merkmale mehr: {smartMerkmalRand}, {smartMerkmalKerbe}, {smartMerkmalZugang} und {smartMerkmalInduktion}. Ab der zweiten Delle auf einem Bauteil gibt es einen Rabatt. Ist kein ganz glattes Ergebnis möglich, sinkt der Preis ebenfalls.',
            ],
            [
              '{parkModeDentTable}',
              'Ein Betrag für jede Delle, aus einer Tabelle nach Grösse. In Australien ist das die Vorgabe, anderswo schalten Sie sie ein.',
            ],
          ],
        },
        {
          text: 'Welche Arten im Auftrag zur Wahl stehen und welche Werte sie haben, bestimmen Sie in den Einstellungen unter **{settings.nav.parkschaden}**.',
        },
        { heading: 'Mit Beträgen je Delle: {parkModeDentTable}' },
        {
          text: 'Wählen Sie die Grösse in Zentimetern und die Tiefe. Weitere Zuschläge zählen in Prozent oder als Betrag. Die De-/Montage erfassen Sie je Bauteil. Unter **{parkDentTableServicesHeading}** stehen feste Beträge, auch Gutschriften, zum Beispiel für eine bezahlte Offerte.',
        },
        {
          text: 'Fehlt eine Position der De-/Montage, legen Sie sie mit **{parkDentTableAddCustomRr}** an. {new:4.26} Sie wird gespeichert und steht danach in allen Aufträgen zur Wahl.',
        },
        { heading: 'Einen Schaden beschreiben' },
        {
          text: 'Klicken Sie an, wie die Delle aussieht: Grösse und Material, unter **{parkMehrOptionen}** auch Lage, Zustand, Schwierigkeit und Methode. Das steht **als Text** auf dem Rapport und kostet nichts. Bei **{parkGroupDeutschland}: {parkGroupDeAwOption}** und **{parkGroupSmartAwOption}** fehlen die Knöpfe, die schon als Merkmal zählen.',
        },
        {
          warning:
            'Bei diesen beiden Arten zählt ein Merkmal **für jede Delle**. **{bvatMerkmalKante}** auf zwei Dellen kostet zweimal {figure:parkEdge} AW. Liegt nur eine der beiden in der Kante, erfassen Sie sie einzeln. Sonst verrechnen Sie zu viel.',
        },
        { heading: '{parkSurchargesAndDiscounts}' },
        {
          facts: [
            ['{surchargAnfahrt}', 'Ihr Weg zum Kunden.'],
            ['{surchargeMaterial}', 'Bei **{parkModeAWBerechnung}** auch in Prozent der Arbeit.'],
            ['{surchargeVorbereitung}', 'Bei **{parkModeAWBerechnung}** auch in AW.'],
            ['{surchargeDeMontage}', 'Teile abnehmen und wieder montieren.'],
            ['{surchargeSchleifPolier}', 'Schleifen und Polieren.'],
            ['{surchargeErsatzteil}', 'Was Sie einbauen.'],
            ['{surchargeErsatzwagen}', 'Mit der Zahl der Tage.'],
            ['{surchargeBenutzerdefiniert}', 'Alles andere, mit eigenem Namen und Betrag.'],
          ],
        },
        {
          note: 'Bei **{parkGroupDeutschland}: {parkGroupDeAwOption}** und **{parkGroupSmartAwOption}** sind Material, Vorbereitung und Schleifen ausgeblendet. Ihre Werte bleiben und zählen wieder, sobald Sie die Art wechseln.',
        },
        { heading: 'Der Ansatz für Parkschäden' },
        {
          text: 'Parkschäden können einen eigenen Stundenansatz haben. Sie legen ihn unter _{settings} › {settings.nav.betrieb} › {allgemeineAngaben}_ fest und für einzelne Firmenkunden im Adressbuch.',
        },
        { note: 'Ist keiner eingetragen, rechnet Zelvano mit {figure:parkRate} pro Stunde.' },
      ],
    },
    'estimates-photos': {
      title: 'Fotos und Dokumente zum Auftrag',
      search:
        'foto fotos vom handy bild bilder hinzufügen kamera iphone android qr-code übertragen safari verbindung nicht privat drehen reihenfolge sortieren bildlegende titel fotos fehlen verschwunden wie viele fotos pdf zu gross zip archiv dokument pdf anhängen beilage brief gutachten kategorie hotspot wlan',
      content: [
        {
          text: 'Klicken Sie im Auftrag unter **{photoTitle}** auf **{cameraCapture}** oder **{chooseFiles}**. Die Fotos stehen danach auch im PDF des Rapports.',
        },
        {
          facts: [
            ['Aufnehmen oder wählen', 'Sie können mehrere Bilder auf einmal wählen.'],
            [
              '{photoCaption}',
              'Schreiben Sie sie unter das Foto. Sie steht auch auf der Fotoseite im PDF.',
            ],
            [
              '{photoRotate}',
              '{icon:rotate} dreht das Foto um 90 Grad, auch im PDF und in späteren Anhängen.',
            ],
            [
              'Reihenfolge',
              'Ziehen Sie ein Foto an {icon:drag} oben links an seinen Platz. Das PDF folgt dieser Reihenfolge.',
            ],
          ],
        },
        { heading: 'Wie viele Fotos ins PDF kommen {new:4.26}' },
        {
          text: 'Ein Auftrag fasst {figure:photos} Fotos. Die ersten {figure:printedPhotos} kommen immer ins PDF. Weitere folgen, solange es nicht zu gross wird.',
        },
        {
          text: 'Kann Zelvano Fotos nicht aus dem Arbeitsordner laden, fragt es vor dem Herunterladen, Drucken und Senden nach und sagt, wie viele fehlen. {new:4.27} Mit **{cancel}** entsteht kein Dokument, und nichts geht hinaus. Beim Öffnen eines Auftrags sucht Zelvano verlorene Fotos selbst. Von Hand geht es in der Liste der Aufträge: {icon:menu} › **{fotosPruefen}**.',
        },
        { heading: 'Fotos ausserhalb des PDFs' },
        {
          text: 'Was im PDF keinen Platz hat, kommt beim Herunterladen als Datei `photos-extra.zip` mit. Beim Senden eines Rapports ist sie schon angekreuzt. Sie können sie abwählen.',
        },
        {
          text: 'Statt dieser Datei können Sie einem Rapport oder Kostenvoranschlag auch alle Fotos in einem Archiv beilegen. {new:4.27} Dieses ist nicht angekreuzt. Es geht **nur eines von beiden**.',
        },
        { heading: 'Fotos direkt vom Handy' },
        {
          steps: [
            'Klicken Sie am Computer oder Tablet auf **{photoCompanionButton}** und lesen Sie den QR-Code mit der Kamera des Handys.',
            'Auf dem Handy öffnet sich eine kleine Fotoseite. Nehmen Sie dort die Fotos auf.',
            'Die Fotos erscheinen sofort im Auftrag.',
          ],
        },
        {
          text: 'Die Fotos gehen nur durch Ihr WLAN, ohne Cloud und ohne zusätzliche App. Brauchen Sie den Knopf nicht, schalten Sie ihn in den Einstellungen unter **{settings.nav.anwendung}** aus.',
        },
        {
          tip: 'Beim ersten Mal warnt Safari, die Verbindung sei nicht privat. Tippen Sie auf «Details einblenden», dann auf «Diese Website besuchen» und noch einmal auf «Website besuchen». Kommt keine Verbindung zustande, trennt Ihr Router die Geräte. Verbinden Sie dann den Computer oder das Tablet mit dem Hotspot des Handys.',
        },
        { heading: 'PDF-Dokumente beilegen' },
        {
          steps: [
            'Klicken Sie unter **{documentsTitle}** auf **{documentsAdd}** und wählen Sie das PDF.',
            'Mit {icon:edit} geben Sie ihm einen Namen. Klicken Sie auf das farbige Feld, bis die Kategorie stimmt: {documentsCategoryInsurance}, {documentsCategoryCustomer}, {documentsCategoryInternal} oder {documentsCategoryOther}.',
            'Speichern Sie den Auftrag. Das PDF liegt jetzt im Ordner des Auftrags unter `Dokumente`.',
          ],
        },
        {
          note: 'Zelvano verkleinert die Fotos und entfernt den Aufnahmeort.',
        },
      ],
    },
    'estimates-docimport': {
      title: 'Kalkulation aus einem PDF übernehmen',
      search:
        'import importieren einlesen pdf dokument kalkulation silverdat dat dellenprotokoll gutachten abtippen übernehmen hagelscanner expertenbericht zeiteinheiten ze stunden lackierung ersatzteile prüfung rot rückgängig heckklappe andere grössenklassen',
      content: [
        {
          text: 'Klicken Sie im Hagelauftrag auf {icon:importDocument} **{docImportButton}** und wählen Sie das PDF. Zelvano liest Dellen und Beträge daraus, statt dass Sie sie abtippen. Die Datei wird auf Ihrem Gerät gelesen, nichts wird verschickt.',
        },
        {
          text: 'Der Knopf ist ausgeschaltet, bis Sie ihn unter _{settings} › {settings.nav.hagelschaden} › {docImportSettingsTitle}_ einschalten. Er erscheint in der Schweiz, bei Aufträgen nach {figure:vffs} oder {figure:zurich}, am Computer und auf Android.',
        },
        { heading: 'Diese Dokumente versteht Zelvano' },
        {
          facts: [
            ['{docImportKindDellenprotokoll}', 'Die Zahl der Dellen je Bauteil.'],
            [
              '{docImportKindSilverdat}',
              'Dazu Fahrzeug, De-/Montage, Nebenkosten, Ersatzteile und Lackierung. Die Zeit darf in Stunden oder in Zeiteinheiten stehen.',
            ],
          ],
        },
        { heading: 'So geht es' },
        {
          steps: [
            'Wählen Sie das PDF, oder ziehen Sie es ins Fenster des Auftrags.',
            'Schauen Sie auf die Prüfungen zuoberst. Grün heisst: Die Zahlen des Dokuments gehen auf. Ist eine rot, wird nichts übernommen.',
            'Gehen Sie die Zeilen durch. Sagt der Auftrag etwas anderes als das Dokument, ist der Wert des Auftrags gewählt. Klicken Sie auf den anderen, wenn dieser gelten soll.',
            'Klicken Sie auf **{docImportApply}**. Der Auftrag zeigt jetzt die neuen Zahlen. Bis zum Speichern nimmt **{docImportUndoBannerAction}** alles zurück.',
          ],
        },
        { heading: 'Wohin die Beträge kommen' },
        {
          facts: [
            [
              'Arbeitslohn',
              'In den Abschnitt **{demontageSectionTitle}**, als fester Betrag, wie er gedruckt ist.',
            ],
            ['{nebenkosten}', 'In den Abschnitt **{nebenkosten}**.'],
            [
              '{docImportMoneyLackierung}',
              'In den Abschnitt **{fremdleistungen}**, eine Zeile je Arbeit und eine für das Lackmaterial. Zusammen ergeben sie die Lackierung des Dokuments.',
            ],
            ['{docImportMoneyParts}', 'In den Abschnitt **{beschaedigteTeile}**, mit Preisen.'],
            ['Stundenansatz', 'Der Auftrag übernimmt ihn, ausser Sie entfernen den Haken.'],
          ],
        },
        {
          warning:
            'Mit übernommenen Beträgen können Sie den Auftrag keinem Subunternehmer mehr zuweisen. Das Fenster zählt sie vorher auf. Die Lackierung können Sie einzeln weglassen.',
        },
        {
          text: 'Zelvano rundet jede Zeile, das Dokument nur sein Total. Die paar Rappen Unterschied zeigt das Fenster an. Sie werden nie irgendwo dazugerechnet.',
        },
        { heading: 'Besondere Zeilen' },
        {
          facts: [
            [
              'Zeit mit Stern',
              'Sie wurde im Dokument von Hand eingetragen. Sie können sie als feste AW übernehmen. Ein späterer, korrigierter Import ersetzt sie, aber nie einen Wert, den Sie selbst eingetippt haben.',
            ],
            ['Leichtmetall 25 %', 'Beim Bauteil wird Aluminium eingeschaltet.'],
            [
              'Heckklappe',
              'Das Dokument hat dafür nur eine Zeile. Sie wählen, ob die Dellen oben, unten oder verteilt zählen. Das ergibt verschiedene AW.',
            ],
            ['Bemerkungen', 'Zelvano zeigt sie, schreibt sie aber nicht in den Auftrag.'],
            [
              'Andere AW bei gemischten Grössen',
              'Es gilt der Wert des Dokuments. Beide stehen da, bis Sie die Zeile ändern.',
            ],
          ],
        },
        {
          tip: 'Haben Sie ein korrigiertes PDF bekommen? Lesen Sie es einfach noch einmal ein. Es ersetzt die Zeilen des ersten Imports, und Ihre eigenen bleiben.',
        },
        {
          warning:
            'Rechnet das Dokument mit anderen Grössenklassen als der Auftrag, wird nichts übernommen. Stellen Sie zuerst links die richtige Tariftabelle ein.',
        },
        {
          note: 'Zwei Programme können gemischte Grössen verschieden gewichten. Dann nennt das Fenster den Unterschied in AW. Die Zahl der Dellen stimmt trotzdem.',
        },
      ],
    },
    'estimates-scanner': {
      title: 'Fahrzeugausweis und VIN scannen',
      search:
        'fahrzeugausweis scannen scanner fahrzeugschein zulassung zulassungsbescheinigung foto ausweis kennzeichen automatisch ausfüllen ki anbieter schlüssel api infomaniak mistral datenschutz halter abdecken roter balken schwärzen vin fahrgestellnummer chassisnummer modelljahr produkt-id guthaben scan geht nicht fehler',
      content: [
        {
          text: 'Klicken Sie bei den Fahrzeugdaten auf {icon:scanDocument}, fotografieren Sie den Fahrzeugausweis und übernehmen Sie die Werte, die Zelvano vorschlägt. Gelesen wird das Foto von einem KI-Anbieter, den Sie wählen.',
        },
        {
          text: 'Der Scanner ist ausgeschaltet. Unter _{settings} › {settings.nav.anwendung} › {settingsScanSection}_ schalten Sie ihn ein, bestätigen die Datenschutz-Checkliste und speichern Ihren eigenen Schlüssel des Anbieters. Erst dann erscheint der Knopf.',
        },
        {
          facts: [
            [
              '{scanRegionCH}',
              'Die Daten bleiben in der Schweiz. Hier braucht es auch eine Produkt-ID.',
            ],
            ['{scanRegionEU}', 'Die Daten bleiben in der EU.'],
            [
              '{scanRegionUS}',
              'Die Daten verlassen die Schweiz und die EU. Das bestätigen Sie eigens.',
            ],
          ],
        },
        {
          note: 'Nehmen Sie ein Geschäftskonto mit Vertrag zur Auftragsbearbeitung. Der Anbieter verrechnet jede Anfrage über Ihren Schlüssel.',
        },
        { heading: 'So scannen Sie' },
        {
          steps: [
            'Klicken Sie auf {icon:scanDocument} und nehmen Sie das Dokument auf, oder wählen Sie ein Bild. Oben rechts steht **{scanDocOriginCh}** oder **{scanDocOriginEu}**, voreingestellt nach Ihrem Land. Danach richtet sich, wo der rote Balken liegt und wie gelesen wird.',
            'Liegt das Bild quer, richten Sie es mit den zwei Drehpfeilen auf. Der rote Balken springt dann auf Name und Adresse des Halters. Gelesen wird das ganze Bild. Mit **{scanCrop}** begrenzen Sie es auf einen blauen Rahmen.',
            'Schieben Sie den roten Balken so, dass er Name und Adresse ganz bedeckt. Im gesendeten Bild ist diese Stelle übermalt. Das Gerät merkt sich den Platz, **{scanRedactResetButton}** vergisst ihn. Ist der Balken schraffiert, stammt er von einem früheren oder queren Bild. Dann schauen Sie besonders genau hin.',
            'Klicken Sie auf **{scanDocument}**. Damit bestätigen Sie, dass der Halter abgedeckt ist.',
            'Vergleichen Sie die Werte mit dem Bild und klicken Sie auf **{scanApply}**. Die Fahrzeugdaten sind jetzt ausgefüllt.',
          ],
        },
        {
          text: 'Vorgeschlagen werden Marke, Typ, Kennzeichen, Fahrgestellnummer, Farbe, Erstzulassung und die Versicherung, wenn sie auf dem Ausweis steht. Zelvano sucht sie in Ihrem Adressbuch. In der Schweiz wählt es dazu auch die passende Tariftabelle.',
        },
        { heading: 'Datenschutz' },
        {
          warning:
            'Zelvano übernimmt **keine Halterdaten** und speichert das Bild nicht. Es geht vom Gerät direkt an den gewählten Anbieter. Informieren Sie die betroffene Person. Ist sie nicht einverstanden, geben Sie die Daten von Hand ein. Das geht immer.',
        },
        {
          warning:
            'In der Schweiz ist **Infomaniak** voreingestellt. Was dieser Anbieter zu Speicherung, Aufbewahrung, Training und seinen Rechenzentren in Genf sagt, steht mit Datum beim Einschalten. Lesen Sie die Bedingungen eines anderen Anbieters, bevor Sie wechseln. Sonst wissen Sie nicht, was mit den Bildern geschieht.',
        },
        { heading: 'Wenn es nicht klappt' },
        {
          facts: [
            [
              'Keine Fahrzeugdaten',
              'Prüfen Sie den Ausschnitt und **{scanDocOriginCh}** oder **{scanDocOriginEu}**. Oder versuchen Sie **{scanRetryFullImage}**.',
            ],
            [
              'Text statt Daten, oder abgeschnitten',
              'Zelvano versucht es von selbst ein zweites Mal, mit strengerer Anweisung. Hilft das nicht, klicken Sie in den Einstellungen auf **{settingsScanTest}** oder wählen Sie einen anderen Anbieter.',
            ],
            [
              'Produkt-ID oder Modell nicht gefunden',
              'Prüfen Sie die Produkt-ID in den Einstellungen.',
            ],
            [
              'Guthaben oder zu viele Anfragen',
              'Schauen Sie im Konto beim Anbieter nach, oder warten Sie kurz.',
            ],
            [
              '{scanDiagTitle}',
              'Diese graue Zeile enthält weder Fahrzeug noch Halter. Sie dürfen sie kopieren und dem Support schicken.',
            ],
          ],
        },
        { heading: 'Nur die VIN' },
        {
          text: 'Mit {icon:scanVin} fotografieren Sie die Fahrgestellnummer an der Windschutzscheibe, am Türholm oder auf dem Armaturenbrett. {new:4.25} Gesendet wird nur der Ausschnitt mit der Nummer. Aus ihren 17 Zeichen liest Zelvano ohne Internet die Marke und das ungefähre Modelljahr. Das gelingt auch, wenn Sie die Nummer eintippen.',
        },
        {
          note: 'Das Modelljahr ist ein Anhaltspunkt und nicht die Erstzulassung. Beide Scans gibt es nur am Computer und auf Android-Tablets.',
        },
      ],
    },
    'keyboard-grid': {
      title: 'Dellen mit der Tastatur eingeben',
      search:
        'tastatur tasten pfeiltasten enter tabulator tab shortcut kürzel schneller eingeben ohne maus nächste zeile springen zahl überschreiben leertaste escape strg s speichern',
      content: [
        {
          text: 'Tippen Sie eine Zahl und drücken Sie [Enter]: Sie stehen beim nächsten Bauteil. So geben Sie einen ganzen Wagen ein, ohne die Maus zu berühren.',
        },
        {
          facts: [
            ['[←] [→]', 'Eine Spalte nach links oder rechts.'],
            ['[↑] [↓]', 'Ein Bauteil nach oben oder unten.'],
            ['[Enter]', 'Wie [↓]: weiter zum nächsten Bauteil.'],
            ['[Tab]', 'Weiter zum nächsten Feld der Zeile.'],
            [
              'Eine Zahl tippen',
              'Sie gilt sofort, und der Preis wird neu gerechnet. Bestätigen müssen Sie nichts.',
            ],
            ['[{keySpace}]', '{keysSwitch}.'],
            ['[Esc]', '{keysTakeBack}.'],
            ['[Ctrl] [S]', 'Den Auftrag speichern.'],
          ],
        },
        {
          tip: 'Kommen Sie in ein Feld, ist sein Inhalt markiert. Tippen Sie einfach los, die neue Zahl ersetzt die alte.',
        },
        {
          note: 'Die Pfeiltasten gelten in der Schweizer und der österreichischen Tabelle, in der deutschen AW-Liste, in der belgischen Tabelle und in Australien bei Preis oder Stunden pro Bauteil. Dort führen [↑], [↓] und [Enter] von Bauteil zu Bauteil.',
        },
      ],
    },
  },
})
