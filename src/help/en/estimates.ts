/*
 * Holds the English help articles on entering a job, pricing hail and parking damage by the
 * various methods, and filling in data from photos, PDFs or the keyboard. Like any plain object it
 * does no calculation: the price rules are prose, with many amounts left as `{figure:...}` tokens
 * and others written out in the sentence. `estimates-forms` acts as the entry point and leads to
 * the Australian and parking articles through `{article:...}` tokens, and `estimates-hail` leads
 * to `keyboard-grid` the same way. The German section serves purely as the type argument for
 * `translateSection`, so it adds no import at runtime.
 */
import { translateSection } from '../articleTexts'
import type { estimates as german } from '../de/estimates'

/**
 * Article keys double as link targets, so renaming `keyboard-grid` or `estimates-park` also means
 * changing the `{article:...}` tokens that name them. Counts written in prose must follow the data
 * beside them: `panelMap` has 14 panels, the parking `facts` six ways, the Australian ones five
 * methods. Figures written out do not follow a changed token either. The divider warning rests on
 * simple division: 60 AW are 6 hours at 10 to the hour but 5 at 12, so the wrong edition charges
 * 20 % more, or about 17 % less the other way round, which the text rounds to about 20.
 */
export const estimates = translateSection<typeof german>()({
  title: 'Jobs and prices',
  articles: {
    'estimates-forms': {
      title: 'Entering a job',
      search:
        'job create new add enter report estimate quote choose customer vehicle number plate insurance claim number technician repair date hourly rate change rate pricing table switch which table country region save window form columns interrupted draft where is my job',
      content: [
        {
          text: 'Click **{newHagelAuftrag}** or **{newParkschadenAuftrag}** at the top, fill in the window and click **{save}**. The job gets its number when you save it for the first time.',
        },
        {
          threeColumns: {
            left: 'What it is about',
            leftItems: 'Customer, vehicle, technicians, documents, photos',
            center: '{damageInput}',
            centerItems: 'Dents and surcharges by panel, parts, remove & refit, note',
            right: 'Price, in the blue field',
            rightItems: 'Rates, discount, subtotal, {gesamttotal}',
            caption:
              'This is how the window is laid out. On a phone the fields stand one below the other.',
          },
        },
        { heading: 'The details on the left' },
        {
          facts: [
            [
              '{kunde}',
              'Companies and private customers share one address book. Look them up there with **{selectFromAddressBook}**.',
            ],
            ['{newPrivateCustomer}', 'Lets you type a new customer right into the job.'],
            [
              '{insurance}, {schadenNr}',
              'Both are part of the vehicle details. You need them later for the assignment of claims and for **{direktVersicherung}**.',
            ],
            [
              '{techniker}',
              'Who repairs the dents. You can name several. The list is kept in the settings under **{settings.nav.team}**.',
            ],
            [
              '{demontageTechniker}',
              'Who removes and refits parts. There is a list of its own for this. It starts with the customer. The name appears on the report.',
            ],
            [
              '{reparaturdatumLabel}',
              'It is set as soon as the job changes to **{statusInArbeit}**. You can change or clear it. It appears on the report and in a column of its own on the invoice. Estimates do not have this field.',
            ],
          ],
        },
        { heading: 'What an hour costs' },
        {
          text: 'The **{ansatzAusbeulLabel}** is in the blue field below the damage. It comes from _{settings} › {settings.nav.betrieb} › {allgemeineAngaben}_. For single company customers you set another one in the address book.',
        },
        {
          text: 'For removing and refitting parts you can set a separate rate in the same places. {new:4.27} If it is empty, the PDR rate applies. As soon as the job contains such work in AW, this rate appears in the blue field too. There you change it for this one job. The report then names both.',
        },
        { note: 'Saved reports keep their rates, even if you change the settings.' },
        { heading: 'Which pricing table applies' },
        {
          text: 'You choose the table for each hail job at the top left under **{pricingTable}**. Which ones are offered there is set in the settings under **{settings.nav.hagelschaden}**. {new:4.26}',
        },
        {
          facts: [
            [
              '{region.switzerland}',
              'All five tables. New jobs start with {figure:vffs}. The others are {figure:zurich}, {awListProfileName}, {austrianProfileLabel} and {upexProfileName}.',
            ],
            ['{region.germany}', 'The same tables. New jobs start with **{awListProfileName}**.'],
            [
              '{region.austria}',
              'The same tables. New jobs start with **{austrianProfileLabel}**.',
            ],
            ['{region.belgium}', 'The same tables. New jobs start with **{upexProfileName}**.'],
            ['{region.netherlands}', 'As in Germany.'],
            ['{region.italy}', 'As in Germany.'],
            ['{region.australia}', 'No table, but five methods: "{article:estimates-au-hail}".'],
            [
              '{settings.nav.parkschaden}',
              'Possible in every country and without a pricing table: "{article:estimates-park}".',
            ],
          ],
        },
        { heading: 'If you are interrupted' },
        {
          text: 'If you leave a job without saving, it waits at the top right under **{goOnWithJob}**. One click takes you back to what you entered, even after a restart.',
        },
        {
          tip: 'With {icon:preview} beside the grand total you see the document before you save or send it.',
        },
        {
          tip: 'The fastest way to start another job for the same customer is the address book: "{article:addressbook-customers}".',
        },
      ],
    },
    'estimates-hail': {
      title: 'Hail damage by Swiss table (VFFS, Zürich)',
      search:
        'hail hail damage vffs zurich swiss table count dents small medium large size class grid panel surcharge alu aluminium high-strength steel glue pulling push for paint p2p new part bumper custom panel flat rate without table damaged parts spare parts mouldings trim prices remove refit r&r outside services third-party painter ancillary costs preparation consumables discount order reorder',
      content: [
        {
          text: 'For each panel, enter how many small, medium and large dents it has. Zelvano reads the work units (AW) from the table and works out the price again with every entry.',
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
            caption: 'The 14 fixed panels, seen from above.',
          },
        },
        {
          text: 'The rows can stand in the order in which you walk around the car. Click {icon:reorder}, drag the panels to their places and finish with **{hailReorderDone}**. **{hailResetPanelOrder}** brings the usual order back.',
        },
        { heading: 'Size classes' },
        {
          facts: [
            ['{austrianKlein}', '0–25 mm with {figure:vffs}, 0–20 mm with {figure:zurich}.'],
            ['{austrianMittel}', '25–50 mm with {figure:vffs}, 20–35 mm with {figure:zurich}.'],
            [
              '{austrianGross}',
              'Over 50 mm with {figure:vffs}, over 35 mm with {figure:zurich}. A large dent counts {figure:swissLargeDent} times as much as a medium one.',
            ],
          ],
        },
        { heading: '{zuschlage}' },
        {
          facts: [
            [
              '{aluHf}',
              'Aluminium or high-strength steel: +{figure:swissMetal}. The same panel on the other side of the car switches along.',
            ],
            [
              '{glueTech}',
              'Glue pulling: +{figure:swissGlue}. It is already on for quarter panels and roof rails.',
            ],
            [
              '{vordruckenLong}',
              'The paint shop does the rest: −{figure:swissPush}. You change this deduction in the settings under **{settings.nav.hagelschaden}**.',
            ],
            [
              '{neuTeilShort}',
              'The panel is replaced. You can then no longer enter its dents, and they cost nothing.',
            ],
          ],
        },
        {
          note: 'On a phone, the surcharges appear when you tap the name of the panel.',
        },
        { heading: '{demontageSectionTitle} {new:4.27}' },
        {
          text: 'Open **{demontageSectionTitle}** and click the parts that are taken off. Enter AW or an amount for each part. Surcharges do not count here, and the report lists this work on its own.',
        },
        {
          text: 'Parts without AW or an amount are taken off by the customer. The report names them, the invoice does not. You keep the list of parts in the settings under **{settings.nav.hagelschaden}**.',
        },
        { heading: 'Panels of your own {new:4.26}' },
        {
          text: 'If a panel is missing, for example the bumper, click {icon:new} **{hailAddCustomPanel}** below the table and give it a name. It counts in the total. On the report it carries the sign °.',
        },
        { heading: 'Flat rate, without a table' },
        {
          steps: [
            'Under **{pricingTable}**, choose **{pauschalProfileLabel}**. The rows with the panels disappear.',
            'Enter the work as AW or as an amount. Outside Switzerland and Austria there is only the amount.',
            'If you charge preparation, enter it in the blue field. It starts at 0 and appears on the report only if you fill it in.',
            'If needed, adjust consumables, rate and discount there as well.',
            'Add damaged parts, third-party services and ancillary costs. This works in every country. The grand total at the bottom now shows the whole price.',
          ],
        },
        { heading: '{beschaedigteTeile} {new:4.27}' },
        {
          text: 'Click the parts, or write them down. With **{teileModePriced}** you charge for them, on the German and the Belgian table too. One price holds for both sides of the car. If both are chosen, it counts twice.',
        },
        {
          text: 'The sum appears as the line **{teileTotalRowLabel}** in the blue field and on the document. The single parts are on a page of their own at the end of the PDF. Your note appears on the report too.',
        },
        { heading: '{fremdleistungen} {new:4.27}' },
        {
          text: 'Work by other businesses, such as the paint shop, is entered with its price under **{fremdleistungen}**. You first switch on this section and **{nebenkosten}** under _{settings} › {settings.nav.hagelschaden} › {fremdleistungenSettingsTitle}_. The pick list is there too. In the PDF they follow after the parts.',
        },
        { heading: 'The price in the blue field' },
        {
          facts: [
            ['{ansatzAusbeulLabel}', 'What an hour costs. 10 AW are one hour.'],
            [
              '{verbrauchsmat}',
              '{figure:swissMaterial} of the work, at most {figure:swissMaterialMax}. You can enter another amount.',
            ],
            [
              '{preparation} {new:4.26}',
              '{figure:swissPreparation} AW, or {figure:swissPreparationPushed} AW once a panel has **{vordruckenLong}**. Your own value comes first. Empty the field, and the rule applies again.',
            ],
            ['{teileTotalRowLabel}', 'The sum of the parts with a price.'],
            ['{fremdleistungen}', 'The sum of the work by other businesses.'],
            ['{nebenkosten}', 'For example test drive, cleaning and disposal.'],
            [
              '{rabatt}',
              'It applies to the work. Parts, third-party services and ancillary costs get it only if you tick the box there.',
            ],
            [
              '{vorRabatt}, {nachRabatt}',
              'These two lines appear only with a discount. The title of the PDF then says **{variantKunde}** or **{variantVersicherung}**.',
            ],
          ],
        },
        {
          note: 'The invoice names parts and third-party services only if **{invoiceRowFiguresLabel}** is on in the settings.',
        },
        {
          note: 'A job with prices for parts or with third-party services cannot be assigned to a subcontractor. Prices of parts never count towards their pay.',
        },
        { tip: 'It is faster without the mouse: "{article:keyboard-grid}".' },
      ],
    },
    'estimates-techniker-zuweisung': {
      title: 'Sharing panels among several technicians',
      search:
        'technician technicians assign assignment share split initials who did what two people working together several technicians share pay wage question mark team analytics panel',
      content: [
        {
          text: 'If several technicians work on the same car, click the initials at the end of each row. This tells Zelvano who repaired which panel. It works on the Swiss tables and on the Austrian one.',
        },
        {
          steps: [
            'On the left under **{techniker}**, type the names with commas between them, or choose them from the list. From two names on, each row with dents ends with a dash.',
            'Click the dash. It turns into the initials of the first technician. On a phone, you see it when you tap the name of the panel.',
            'Keep clicking until the right initials are there. After the last one the dash comes back. Below the table you now see how many AW each one has.',
          ],
        },
        {
          text: 'You can assign preparation and consumables in the same way, on the Austrian table too.',
        },
        {
          facts: [
            ['Dash', 'Nobody is assigned. The work counts for all in equal shares.'],
            [
              '?AB in yellow',
              'This name is no longer on the job. Until it is back, the work counts for all in equal shares.',
            ],
            ['{neuTeil}', 'It loses its assignment and its initials, because nobody repairs it.'],
            ['{hagelTechTallyLabel}', 'This line below the table adds up the AW by technician.'],
          ],
        },
        {
          tip: 'One of you did only two panels and the other the rest? Assign the two first. Then click {icon:technician} above the column and **{hagelTechRest}**.',
        },
        { heading: 'What comes of it' },
        {
          text: 'The work report prints the initials after the panels, and one line for each technician with their share. You can switch these lines off: _{settings} › {settings.nav.team} › {settingsPrintTechSplitLabel}_. The team analytics follow the assignment too.',
        },
        {
          note: 'When a subcontractor reports a job as done, their assignment comes along. When you give them a job, yours does not. Work orders, estimates and receipts print no initials.',
        },
      ],
    },
    'estimates-bvat': {
      title: 'Hail damage by the German AW list and by Austria 2025',
      search:
        'german aw list germany austria 2025 austrian table work units divider 10 12 horizontal vertical diameter mm flat rate setup time finish transfer cavity over reach glue material adjust aw change by hand pencil asterisk manually preparation hours consumables wrong price 20 percent',
      content: [
        {
          text: 'For each panel, enter how many dents have which diameter. The German list has eight classes, the Austrian one three. You choose the table at the top left under **{pricingTable}**.',
        },
        { heading: 'German AW list: the sizes' },
        {
          text: 'The columns run from 10 to 80 mm. If the dents differ in size, their average counts. Surcharges: {aluminium} +{figure:germanMetal}, {glueTech} +{figure:germanGlue}, {vordrucken} −{figure:germanPush}.',
        },
        { heading: 'Horizontal and vertical' },
        {
          text: '**Horizontal** panels ({hood}, {roof}, {trunkUpper}) have a higher table than **vertical** ones. Zelvano chooses it by itself. Beside the panel you see **{orientation.short.h}** or **{orientation.short.v}**.',
        },
        { heading: 'Two editions: 10 and 12' },
        {
          text: 'The list exists with 10 and with 12 AW to the hour. The edition is shown above the panels at **{divider.label}**. New jobs start with 10.',
        },
        {
          warning:
            'With the wrong edition you charge about 20 % too much or too little. Before the first job, ask the insurer which one applies, and check the divider before you save.',
        },
        { heading: '{flatRate.heading}' },
        {
          facts: [
            ['{flatRate.setup}', 'On.'],
            [
              '{flatRate.finish}',
              'Counts by itself for each panel with dents, up to a limit. The line appears with the first dent.',
            ],
            ['{flatRate.overreach}', 'Off. Switch it on for vehicles of 1.60 m and more.'],
            ['{flatRate.cavity}', 'Off. It adds material too. The roof is not part of it.'],
            ['{flatRate.transfer}', 'On.'],
            [
              '{flatRate.glueMaterial}',
              'Counts by itself, depending on how many panels are glue pulled.',
            ],
          ],
        },
        { text: 'If you work at a flat rate without a table, all of these are dropped.' },
        { heading: 'Adjusting AW by hand {new:4.26}' },
        {
          steps: [
            'Click the AW of the panel. The pencil {icon:edit} appears when you move the mouse over it. This works only for panels with dents.',
            'Type your value and press [Enter].',
            'The figure is now orange and has an asterisk. On the report it has the footnote **{awManuallyAdjusted}**.',
            'Back to the value of the table? Click the figure once more and then {icon:restore}.',
          ],
        },
        { heading: 'Austria 2025' },
        {
          text: 'This table counts hours instead of AW. Its classes are 0–20, 21–30 and 31–45 mm. It has values of its own for aluminium, about 23 % higher.',
        },
        {
          text: 'Zelvano counts **{vorrichten}** by itself: {figure:austrianPreparation} hours for each repaired panel, at most {figure:austrianPreparationMax} hour. You can enter another value in the blue field.',
        },
        {
          note: 'On the Austrian table, **{glueTech}** counts like aluminium. **{vordruckenLong}** does not change the price there.',
        },
      ],
    },
    'estimates-upex': {
      title: 'Hail damage by the Belgian table UPEX',
      search:
        'upex belgium belgian table ae work units diameter ø10 ø20 ø30 example how is it calculated surcharge add up ptp push to paint voilage wavy waviness expert old reports enter again override value',
      content: [
        {
          text: 'For each panel, enter how many dents measure about 10, 20, 30 mm or more. Zelvano follows the UPEX table {figure:upexVersion} and counts in work units (AE). 10 AE are one hour. {new:4.26}',
        },
        { heading: 'The four sizes' },
        {
          facts: [
            ['{upexBand10Label}', 'Up to 10 mm.'],
            ['{upexBand20Label}', 'About 20 mm.'],
            ['{upexBand30Label}', 'About 30 mm.'],
            ['{upexBandOver30Label}', 'Over 30 mm, up to 50 mm.'],
          ],
        },
        {
          warning:
            'The table knows no dents over 50 mm. Without an agreement nobody pays for them. Settle their price with the expert first.',
        },
        { heading: 'How the value of a panel comes about' },
        {
          text: 'First, **all** dents together count in the column for 10 mm. Then each larger class adds what its column says for **its own** count. An example:',
        },
        {
          facts: [
            [
              'Dents',
              '{figure:upexDents10} up to 10 mm, {figure:upexDents20} of about 20 mm, {figure:upexDents30} of about 30 mm and {figure:upexDentsOver30} above',
            ],
            ['All {figure:upexDents} dents', '{figure:upexBase} AE'],
            ['{figure:upexDents20} of about 20 mm', '+ {figure:upexAdd20} AE'],
            ['{figure:upexDents30} of about 30 mm', '+ {figure:upexAdd30} AE'],
            ['{figure:upexDentsOver30} over 30 mm', '+ {figure:upexAddOver30} AE'],
            ['Together', '**{figure:upexResult} AE**'],
          ],
        },
        {
          note: 'If a count is not in the table, the nearest row applies. If it lies exactly in between, the higher one applies.',
        },
        { heading: 'Surcharges' },
        {
          text: 'Aluminium costs +{figure:upexMetal}, glue pulling +{figure:upexGlue}. Both together are +{figure:upexMetalAndGlue}, because they are added.',
        },
        { heading: 'Push to paint and wavy panels' },
        {
          text: 'If the paint shop does the rest, switch on **{upexPtpShort}**: −{figure:upexPush}. If the panel is only wavy, use **{upexVoilageShort}**: −{figure:upexWavy}. Both are off and not part of the table. They are an offer of your business.',
        },
        { heading: 'Overriding a value' },
        {
          text: 'Click the AE of the panel {icon:edit} and type your value. The report then names both: the value of the table and the one you charge.',
        },
        {
          note: 'Removing and refitting is added up without a limit. This table charges no preparation.',
        },
        { heading: 'Older reports' },
        {
          warning:
            'Older Belgian reports keep their amount, but their dents are not sorted into the four sizes. Enter the dents again before you send such a report. Otherwise the breakdown is wrong.',
        },
      ],
    },
    'estimates-au-hail': {
      title: 'Billing hail damage in Australia',
      search:
        'australia hail gst triage tier tiers price per panel price per vehicle hours method billing method without table remove refit r&r',
      content: [
        {
          text: 'Choose one of five methods above the panels and enter a price or hours. There is no pricing table for this. The methods appear only if your business is in Australia.',
        },
        {
          facts: [
            [
              '{hailGroupManualPrice}, {hailScopePerPanel}',
              'An amount for each panel. This is how new jobs start.',
            ],
            ['{hailGroupManualPrice}, {hailScopePerVehicle}', 'One amount for the whole car.'],
            [
              '{hailGroupHoursUnits}, {hailScopePerPanel}',
              'Hours for each panel, times your rate.',
            ],
            [
              '{hailGroupHoursUnits}, {hailScopePerVehicle}',
              'Hours for the whole car, times your rate.',
            ],
            [
              '{hailModeTriageCategories}',
              'A fixed price by the number of dents. The defaults are {figure:triagePrices}. You change the tiers in the settings under **{settings.nav.hagelschaden}**.',
            ],
          ],
        },
        {
          text: 'If you bill **per panel**, you can also enter parts to remove and refit below. Give each line a name and a price or hours. On the report they form a section of their own.',
        },
        {
          tip: 'You can switch the method at any time. What you entered for another one stays and is back as soon as you switch back.',
        },
        { note: 'GST and discount are added at the end.' },
      ],
    },
    'estimates-park': {
      title: 'Entering parking damage',
      search:
        'parking damage single dent ding door ding scratch price per panel flat price aw calculation hourly calculation units smart smart-aw smart-aud dent table size depth features edge surcharge travel courtesy car spare part polishing material painting wholesale rate parking rate two dents twice',
      content: [
        {
          text: 'Click **{newParkschadenAuftrag}**, choose at the top how you calculate, and click the damaged panel on the car. There you enter the dents and their price.',
        },
        { heading: 'Six ways to calculate' },
        {
          facts: [
            ['{parkModeEinzelpreise}', 'An amount for each damage.'],
            ['{parkModePauschalpreis}', 'One amount for the whole car.'],
            [
              '{parkModeAWBerechnung}',
              'AW for each damage, times your rate. In Austria it is called **{parkModeStundenBerechnung}**, in Australia **{parkModeUnitsBerechnung}**.',
            ],
            [
              '{parkGroupDeutschland}: {parkGroupDeAwOption}',
              'For each dent you choose its size, from {figure:parkSmallest} to {figure:parkLargest} mm, and its features. The AW come from the German list. {figure:parkPreparation} AW of preparation are added for each panel, at most {figure:parkPreparationMax} AW. If a panel is painted anyway, switch on **{parkBvatPaintRequired}**. This lowers the price by {figure:parkPaint}.',
            ],
            [
              '{parkGroupSmartAwOption}',
              'Like the one before, but with values that you set yourself. It knows four more features: {smartMerkmalRand}, {smartMerkmalKerbe}, {smartMerkmalZugang} and {smartMerkmalInduktion}. From the second dent on a panel there is a discount. If a perfect result is not possible, the price goes down as well.',
            ],
            [
              '{parkModeDentTable}',
              'An amount for each dent, from a table by size. In Australia this is the default, elsewhere you switch it on.',
            ],
          ],
        },
        {
          text: 'Which ways a job offers and which values they have is set in the settings under **{settings.nav.parkschaden}**.',
        },
        { heading: 'With an amount for each dent: {parkModeDentTable}' },
        {
          text: 'Choose the size in centimetres and the depth. Further surcharges count in percent or as an amount. Parts to remove and refit are entered for each panel. **{parkDentTableServicesHeading}** holds fixed amounts, including credits, for example for an estimate that was paid for.',
        },
        {
          text: 'If an item to remove and refit is missing, create it with **{parkDentTableAddCustomRr}**. {new:4.26} It is stored, and from then on all jobs offer it.',
        },
        { heading: 'Describing a damage' },
        {
          text: 'Click what the dent is like: its size and material, and under **{parkMehrOptionen}** also its position, condition, difficulty and method. This appears **as text** on the report and costs nothing. With **{parkGroupDeutschland}: {parkGroupDeAwOption}** and **{parkGroupSmartAwOption}**, buttons that already count as a feature are left out.',
        },
        {
          warning:
            'In these two ways a feature counts **for each dent**. **{bvatMerkmalKante}** on two dents costs {figure:parkEdge} AW twice. If only one of them lies on the edge, enter them separately. Otherwise you charge too much.',
        },
        { heading: '{parkSurchargesAndDiscounts}' },
        {
          facts: [
            ['{surchargAnfahrt}', 'Your way to the customer.'],
            ['{surchargeMaterial}', 'With **{parkModeAWBerechnung}** also in percent of the work.'],
            ['{surchargeVorbereitung}', 'With **{parkModeAWBerechnung}** also in AW.'],
            ['{surchargeDeMontage}', 'Taking parts off and fitting them again.'],
            ['{surchargeSchleifPolier}', 'Sanding and polishing.'],
            ['{surchargeErsatzteil}', 'What you fit.'],
            ['{surchargeErsatzwagen}', 'With the number of days.'],
            [
              '{surchargeBenutzerdefiniert}',
              'Anything else, with a name and an amount of its own.',
            ],
          ],
        },
        {
          note: 'With **{parkGroupDeutschland}: {parkGroupDeAwOption}** and **{parkGroupSmartAwOption}**, material, preparation and sanding are hidden. Their values stay and count again as soon as you choose another way.',
        },
        { heading: 'The rate for parking damage' },
        {
          text: 'Parking damage can have an hourly rate of its own. You set it under _{settings} › {settings.nav.betrieb} › {allgemeineAngaben}_, and for single company customers in the address book.',
        },
        { note: 'If none is set, Zelvano counts {figure:parkRate} per hour.' },
      ],
    },
    'estimates-photos': {
      title: 'Photos and documents of a job',
      search:
        'photo photos from phone picture pictures image add camera iphone android qr code transfer safari connection not private rotate order sort caption title photos missing lost how many photos pdf too large zip archive document pdf attach letter report category hotspot wifi',
      content: [
        {
          text: 'In the job, click **{cameraCapture}** or **{chooseFiles}** under **{photoTitle}**. The photos are then in the PDF of the report too.',
        },
        {
          facts: [
            ['Take or choose', 'You can choose several pictures at once.'],
            [
              '{photoCaption}',
              'Write it below the photo. It also appears on the photo page in the PDF.',
            ],
            [
              '{photoRotate}',
              '{icon:rotate} turns the photo by 90 degrees, in the PDF and in later attachments too.',
            ],
            [
              'Order',
              'Drag a photo by {icon:drag} at its top left to its place. The PDF follows this order.',
            ],
          ],
        },
        { heading: 'How many photos go into the PDF {new:4.26}' },
        {
          text: 'A job holds {figure:photos} photos. The first {figure:printedPhotos} always go into the PDF. More follow as long as it does not get too large.',
        },
        {
          text: 'If Zelvano cannot load photos from the work folder, it asks before downloading, printing and sending, and says how many are missing. {new:4.27} With **{cancel}**, no document is made and nothing goes out. When you open a job, Zelvano looks for lost photos by itself. By hand you do it in the list of jobs: {icon:menu} › **{fotosPruefen}**.',
        },
        { heading: 'Photos outside the PDF' },
        {
          text: 'What has no room in the PDF comes along as the file `photos-extra.zip` when you download. When you send a report, it is already ticked. You can untick it.',
        },
        {
          text: 'Instead of this file you can attach an archive of all photos to a report or an estimate. {new:4.27} It is not ticked. You can attach **only one of the two**.',
        },
        { heading: 'Photos straight from the phone' },
        {
          steps: [
            'On the computer or tablet, click **{photoCompanionButton}** and read the QR code with the camera of the phone.',
            'A small photo page opens on the phone. Take the photos there.',
            'The photos appear in the job at once.',
          ],
        },
        {
          text: 'The photos only pass through your own Wi-Fi, without a cloud and without an extra app. If you do not need the button, switch it off in the settings under **{settings.nav.anwendung}**.',
        },
        {
          tip: 'The first time, Safari warns that the connection is not private. Tap "Show Details", then "visit this website" and "Visit Website" once more. If no connection is made, your router keeps the devices apart. In that case connect the computer or tablet to the hotspot of the phone.',
        },
        { heading: 'Attaching PDF documents' },
        {
          steps: [
            'Under **{documentsTitle}**, click **{documentsAdd}** and choose the PDF.',
            'Give it a name with {icon:edit}. Click the coloured field until the category is right: {documentsCategoryInsurance}, {documentsCategoryCustomer}, {documentsCategoryInternal} or {documentsCategoryOther}.',
            'Save the job. The PDF is now in the folder of the job under `Dokumente`.',
          ],
        },
        { note: 'Zelvano makes the photos smaller and removes the place where they were taken.' },
      ],
    },
    'estimates-docimport': {
      title: 'Taking a calculation over from a PDF',
      search:
        'import read in pdf document calculation silverdat dat dent protocol expert report take over retype hail scanner time units hours paintwork painting spare parts check red undo tailgate other size classes',
      content: [
        {
          text: 'In the hail job, click {icon:importDocument} **{docImportButton}** and choose the PDF. Zelvano reads dents and amounts from it, so you do not have to type them. The file is read on your device, nothing is sent.',
        },
        {
          text: 'The button is off until you switch it on under _{settings} › {settings.nav.hagelschaden} › {docImportSettingsTitle}_. It appears in Switzerland, in jobs by {figure:vffs} or {figure:zurich}, on the computer and on Android.',
        },
        { heading: 'Documents that Zelvano understands' },
        {
          facts: [
            ['{docImportKindDellenprotokoll}', 'The number of dents for each panel.'],
            [
              '{docImportKindSilverdat}',
              'Also vehicle, remove & refit, ancillary costs, spare parts and paintwork. The time may be given in hours or in time units.',
            ],
          ],
        },
        { heading: 'How to do it' },
        {
          steps: [
            'Choose the PDF, or drag it into the window of the job.',
            'Look at the checks at the top. Green means that the figures of the document add up. If one is red, nothing is taken over.',
            'Go through the rows. Where the job says something other than the document, the value of the job is chosen. Click the other one if that should count.',
            'Click **{docImportApply}**. The job now shows the new figures. Until you save, **{docImportUndoBannerAction}** takes everything back.',
          ],
        },
        { heading: 'Where the amounts go' },
        {
          facts: [
            [
              'Labour',
              'To the section **{demontageSectionTitle}**, as a fixed amount, just as it is printed.',
            ],
            ['{nebenkosten}', 'To the section **{nebenkosten}**.'],
            [
              '{docImportMoneyLackierung}',
              'To the section **{fremdleistungen}**, one row for each job and one for the paint material. Together they make up the paintwork of the document.',
            ],
            ['{docImportMoneyParts}', 'To the section **{beschaedigteTeile}**, with prices.'],
            ['Hourly rate', 'The job takes it over, unless you remove the tick.'],
          ],
        },
        {
          warning:
            'With imported amounts you can no longer assign the job to a subcontractor. The window lists them beforehand. You can leave out the paintwork alone.',
        },
        {
          text: 'Zelvano rounds each row, the document only its total. The window shows the few cents of difference. They are never added anywhere.',
        },
        { heading: 'Special rows' },
        {
          facts: [
            [
              'Time with an asterisk',
              'It was typed by hand in the document. You can take it over as fixed AW. A later, corrected import replaces it, but never a value that you typed yourself.',
            ],
            ['Light alloy 25 %', 'Aluminium is switched on for the panel.'],
            [
              'Tailgate',
              'The document has only one row for it. You choose whether the dents count for the upper part, the lower part or both. This gives different AW.',
            ],
            ['Remarks', 'Zelvano shows them but does not write them into the job.'],
            [
              'Other AW for mixed sizes',
              'The value of the document counts. Both are shown until you change the row.',
            ],
          ],
        },
        {
          tip: 'You received a corrected PDF? Simply import it again. It replaces the rows of the first import, and your own stay.',
        },
        {
          warning:
            'If the document uses other size classes than the job, nothing is taken over. First choose the right pricing table on the left.',
        },
        {
          note: 'Two programs can weight mixed sizes differently. The window then names the difference in AW. The number of dents is right all the same.',
        },
      ],
    },
    'estimates-scanner': {
      title: 'Scanning the registration document and the VIN',
      search:
        'scan scanner registration document vehicle registration photo number plate fill in automatically ai provider key api infomaniak mistral privacy data protection holder owner cover red bar black out vin chassis number model year product id credit scan does not work error',
      content: [
        {
          text: 'Click {icon:scanDocument} at the vehicle details, take a photo of the registration document and apply the values that Zelvano suggests. The photo is read by an AI provider that you choose.',
        },
        {
          text: 'The scanner is off. Under _{settings} › {settings.nav.anwendung} › {settingsScanSection}_ you switch it on, confirm the privacy checklist and store your own key of the provider. Only then does the button appear.',
        },
        {
          facts: [
            ['{scanRegionCH}', 'The data stay in Switzerland. You also need a product ID here.'],
            ['{scanRegionEU}', 'The data stay in the EU.'],
            [
              '{scanRegionUS}',
              'The data leave Switzerland and the EU. You confirm this separately.',
            ],
          ],
        },
        {
          note: 'Use a business account with a data processing agreement. The provider charges each request through your key.',
        },
        { heading: 'How to scan' },
        {
          steps: [
            'Click {icon:scanDocument} and take a photo of the document, or choose a picture. At the top right you see **{scanDocOriginCh}** or **{scanDocOriginEu}**, preset for your country. This decides where the red bar lies and how the document is read.',
            'If the picture lies on its side, set it upright with the two arrows. The red bar then jumps to the name and address of the holder. The whole picture is read. With **{scanCrop}** you limit it to a blue frame.',
            'Move the red bar so that it covers name and address completely. In the picture that is sent, this place is painted over. The device remembers the position, **{scanRedactResetButton}** forgets it. If the bar is hatched, it comes from an earlier picture or from one on its side. Then look especially closely.',
            'Click **{scanDocument}**. With this you confirm that the holder is covered.',
            'Compare the values with the picture and click **{scanApply}**. The vehicle details are now filled in.',
          ],
        },
        {
          text: 'Suggested are make, model, plate, chassis number, colour, first registration and the insurer, if the document names one. Zelvano looks for the insurer in your address book. In Switzerland it also chooses the matching pricing table.',
        },
        { heading: 'Privacy' },
        {
          warning:
            'Zelvano takes over **no data of the holder** and does not store the picture. It goes straight from the device to the provider you chose. Tell the person concerned. If they do not agree, type the data by hand. That is always possible.',
        },
        {
          warning:
            'In Switzerland **Infomaniak** is the default. What this provider says about caching, retention, training and its data centres in Geneva is shown with its date when you switch the scanner on. Read the terms of another provider before you change. Otherwise you do not know what happens to the pictures.',
        },
        { heading: 'If it does not work' },
        {
          facts: [
            [
              'No vehicle data',
              'Check the section and **{scanDocOriginCh}** or **{scanDocOriginEu}**. Or try **{scanRetryFullImage}**.',
            ],
            [
              'Text instead of data, or cut off',
              'Zelvano tries a second time by itself, with stricter instructions. If that does not help, click **{settingsScanTest}** in the settings or choose another provider.',
            ],
            ['Product ID or model not found', 'Check the product ID in the settings.'],
            [
              'Credit or too many requests',
              'Look at your account with the provider, or wait a moment.',
            ],
            [
              '{scanDiagTitle}',
              'This grey line contains neither vehicle nor holder. You may copy it and send it to support.',
            ],
          ],
        },
        { heading: 'Only the VIN' },
        {
          text: 'With {icon:scanVin} you photograph the chassis number on the windscreen, the door pillar or the dashboard. {new:4.25} Only the section with the number is sent. From its 17 characters Zelvano reads the make and the approximate model year without internet. This also works if you type the number.',
        },
        {
          note: 'The model year is a guide and not the first registration. Both scans exist only on the computer and on Android tablets.',
        },
      ],
    },
    'keyboard-grid': {
      title: 'Entering dents by keyboard',
      search:
        'keyboard keys arrow keys enter tab shortcut shortcuts faster entry without mouse next row jump overwrite number space bar escape ctrl s save',
      content: [
        {
          text: 'Type a number and press [Enter]: you are at the next panel. This way you enter a whole car without touching the mouse.',
        },
        {
          facts: [
            ['[←] [→]', 'One column to the left or right.'],
            ['[↑] [↓]', 'One panel up or down.'],
            ['[Enter]', 'Like [↓]: on to the next panel.'],
            ['[Tab]', 'On to the next field of the row.'],
            [
              'Typing a number',
              'It counts at once, and the price is worked out again. You do not have to confirm anything.',
            ],
            ['[{keySpace}]', '{keysSwitch}.'],
            ['[Esc]', '{keysTakeBack}.'],
            ['[Ctrl] [S]', 'Save the job.'],
          ],
        },
        {
          tip: 'When you arrive in a field, its content is selected. Just start typing, and the new number replaces the old one.',
        },
        {
          note: 'The arrow keys work in the Swiss and the Austrian table, in the German AW list, in the Belgian table and, in Australia, with a price or hours per panel. There [↑], [↓] and [Enter] lead from panel to panel.',
        },
      ],
    },
  },
})
