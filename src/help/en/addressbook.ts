/*
 * Holds the English help text for the address book: customers and their terms, insurers with their
 * branches, and the import of contacts from a CSV file. It is plain data with no logic of its own:
 * an article pairs a title and a string of search words with an ordered content array, in which
 * each block is an object with one key naming its kind, such as text, facts, steps or warning. The
 * whole literal passes through translateSection, with the German section given as a type argument.
 * Because that section is imported as a type, the import is erased on compilation and loads no
 * German text.
 */
import { translateSection } from '../articleTexts'
import type { addressbook as german } from '../de/addressbook'

/**
 * The empty first call takes only the type argument; the literal goes to the function it returns.
 * The article keys are ids also used in DUTCH_WORDS, so a rename has to reach both, as well as any
 * {article:...} link. Headings are siblings of the blocks below them, so order alone ties text to
 * a heading. Facts rows are [label, description] pairs. Braces hold tokens, not prose: translate
 * around them and keep their spelling. The backticked CSV titles are literal column names, so they
 * stay as written. "Ten insurers" counts the names listed after it; change both together.
 */
export const addressbook = translateSection<typeof german>()({
  title: '{addressBook}',
  articles: {
    'addressbook-customers': {
      title: 'Adding customers and their terms',
      search:
        'customer new customer customers add create address address book contact company customer private customer contact person billing address e-mail billing e-mail workshop e-mail several addresses informal first name terms tone salutation rate hourly rate special price discount own tariff no preparation r&r remove refit parking damage vat number tax id reverse charge abroad garage dealer partner',
      content: [
        {
          text: 'Open the address book {icon:addressBook} at the top, choose **{companyCustomers}** or **{privateCustomers}** and click {icon:new}. You add each customer only once. From then on, every new job offers them.',
        },
        { heading: 'Private or company' },
        {
          facts: [
            ['{privateCustomer}', 'First and last name, address, e-mail and phone.'],
            [
              '{companyCustomer}',
              'Company, contact person, address, VAT number, discount and payment term. The terms further down come with it.',
            ],
          ],
        },
        { heading: 'Three e-mail addresses' },
        {
          facts: [
            ['{mainEmail}', 'For reports and everything else.'],
            ['{billingEmail}', 'Invoices go to this address first.'],
            ['{werkstattEmail}', 'For the workshop, if its address differs from the office.'],
          ],
        },
        {
          text: 'Every address you store appears as a tick box before you send. This holds for all documents, including receipts, rental agreements and acceptance protocols.',
        },
        { heading: '{perDu} {new:4.27}' },
        {
          text: 'With **{perDu}** ticked, Zelvano writes e-mails to this customer in an informal tone. You can switch in the preview before each e-mail. Reports and invoices stay formal. There is more under _{section:pdf-email} › {article:pdf-email-send}_.',
        },
        { heading: 'Terms for companies' },
        {
          facts: [
            [
              '{showContactPersonOnInvoiceLabel} {new:4.27}',
              'This is ticked. Without it, the invoice shows only the company and its address. That also applies to existing invoices as soon as you print or send them again.',
            ],
            [
              '{hagelVorbereitungBelongsToCustomerLabel}',
              'For customers who prepare their cars themselves. New hail jobs then start without preparation. You can still enter it in the blue field at the bottom of the job. Parking damage and saved reports do not change.',
            ],
            [
              '{ansatzAusbeulLabel} {new:4.27}',
              'The agreed rate applies to every hail pricing table, including the German, the Austrian and the Belgian one. If the field is empty, the rate of your business applies. What stands in the blue field always comes first. Saved reports keep their rate until you choose the customer again there and save.',
            ],
            [
              '{ansatzAusbeulLabel} {figure:vffs}, {figure:zurich}',
              "A rate of its own for one of the Swiss tables, for example from a partnership with an insurer. If the field is empty, the customer's rate applies. Here too, the blue field comes first.",
            ],
            [
              '{ansatzParkschadenLabel}',
              'For parking damage. If the field is empty, the parking damage rate from the settings applies.',
            ],
            [
              '{ansatzDemontageLabel} {new:4.27}',
              'For removing and refitting parts in hail reports. If the field is empty, the R&R rate of your business applies. If that is empty too, the PDR rate applies. Saved reports do not change.',
            ],
          ],
        },
        { heading: 'Companies in another EU country' },
        {
          text: 'Enter the country and the VAT number of the company. The invoice then charges 0 % tax and says why. There is more under _{section:payments} › {article:invoices-reverse-charge}_.',
        },
        { heading: 'Adding private customers from a job' },
        {
          text: 'If a customer is not in the address book yet, click **{newPrivateCustomer}** in the job. Tick **{saveToContacts}** to add them to the address book too. Without the tick they stay in this job only.',
        },
        {
          tip: 'You can also start a job from the customer. In the address book, click {icon:preview} in their row and then **{newHagelAuftrag}** or **{newParkschadenAuftrag}**.',
        },
      ],
    },
    'addressbook-insurances': {
      title: 'Insurers and their branches',
      search:
        'insurance insurer insurers insurance company add branch branches office location locations head office agency claims department direct insurance billing axa zurich mobiliar baloise vaudoise allianz helvetia generali groupe mutuel smile change address',
      content: [
        {
          text: 'Insurers have a tab of their own in the address book: **{versicherungen}**. This keeps them apart from the customers. Only the company name is required. You can add address, phone, e-mail, website, contact person and a note.',
        },
        {
          text: 'Once a job names an insurer, you can bill the insurer through **{direktVersicherung}**.',
        },
        { heading: 'Branches' },
        {
          facts: [
            [
              'For each branch',
              'Name, street, postcode, town, e-mail and phone. Add as many as you need with **{insuranceAddOffice}**.',
            ],
            [
              'Without branches',
              'The head office counts. The address book then says: "{insuranceNoOffices}"',
            ],
            [
              'When sending',
              'In the **{direktVersicherung}** window you choose which location the documents go to.',
            ],
          ],
        },
        { heading: 'What is already there' },
        {
          text: 'New businesses in Switzerland start with ten insurers: AXA, Zürich, Mobiliar, Baloise, Vaudoise, Allianz Suisse, Helvetia, Generali, Groupe Mutuel and Smile Direct. You can change, add to and delete them.',
        },
        {
          note: 'If you restore a backup later, your insurers from it replace the ones supplied. This creates no duplicates.',
        },
      ],
    },
    'addressbook-contacts-import': {
      title: 'Bringing contacts over from another program',
      search:
        'import customers import contacts csv file bexio google contacts outlook excel list move switch other program bring over addresses read in groups categories labels duplicates informal first name terms delete all contacts empty address book back up restore',
      content: [
        {
          text: 'Save the contacts in the other program as a CSV file and read it in here. You can do this under _{settings} › {settings.nav.speicher} › {adressbuchSectionTitle}_ or in the address book through {icon:menu}.',
        },
        {
          facts: [
            ['bexio', 'Export your contacts there as a CSV file.'],
            ['{contactsImportFormatGoogle}', 'Choose "Export" and the format "Google CSV".'],
            ['Microsoft Outlook', 'Use "Import/Export" and export the contacts to a CSV file.'],
          ],
        },
        {
          text: 'Zelvano recognises by itself which program the file comes from. Save a list of your own from Excel as CSV with these titles above the columns: `Company`, `First Name`, `Last Name`, `E-mail Address`, `Mobile Phone`, `Business Phone`, `Business Street`, `Business Postal Code`, `Business City`, `Notes`.',
        },
        { heading: 'How to do it' },
        {
          steps: [
            'Click **{contactsImportButton}** and choose the file. A preview shows how many contacts were recognised.',
            'Choose the groups you want to bring over. These are the categories of bexio and Outlook or the labels of Google.',
            'Click **{contactsImportConfirmButton}**. A message tells you how many contacts were added. Companies are now under **{companyCustomers}**, persons under **{privateCustomers}**.',
          ],
        },
        { heading: 'What happens to existing contacts' },
        {
          list: [
            'Whoever is in the address book already is skipped and stays unchanged. Zelvano recognises them by name and company, or by the e-mail address if there is no name.',
            'Reading the same file in again creates no duplicates.',
            'Rows with neither a name nor a company are skipped.',
            'If a bexio contact is on first-name terms ("Du"), Zelvano ticks **{perDu}** for the customer. {new:4.27}',
          ],
        },
        {
          warning:
            'An imported **{perDu}** applies at once: the next e-mail to that customer is informal. Go through the ticks once after the import. Before each e-mail the preview shows the tone, and you switch it with one click.',
        },
        {
          tip: 'On the same card you can back up and restore the whole address book: **{customersBackupTitle}**.',
        },
        {
          note: 'At the bottom of the card you find **{deleteAllContactsTitle}**. For this you first type [{deleteAllContactsPhrase}] and then confirm once more. Existing reports and invoices keep their contact data.',
        },
      ],
    },
  },
})
