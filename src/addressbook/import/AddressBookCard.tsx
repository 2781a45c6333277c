/*
 * Lays out the three services for the whole address book, one below the other: backup, import and
 * deletion. Each keeps its own state, and none gets an onDone here, so they stay in place after
 * their work.
 */
import type { ReactNode } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { Section } from '../../ui/Section'
import { ContactsImportSection } from './ContactsImportSection'
import { CustomersBackupSection } from './CustomersBackupSection'
import { DeleteAllContactsSection } from './DeleteAllContactsSection'

/** What is done with all contacts at once. */
export function AddressBookCard() {
  const { t } = useI18n()
  return (
    <div className="grid gap-5">
      <p>{t.adressbuchSectionDescription}</p>
      <Block title={t.customersBackupTitle}>
        <CustomersBackupSection />
      </Block>
      <Block title={t.contactsImportTitle}>
        <ContactsImportSection />
      </Block>
      <div className="border-rule -mx-4 -mb-4 border-t">
        <Section title={t.deleteAllContactsTitle}>
          <DeleteAllContactsSection />
        </Section>
      </div>
    </div>
  )
}

/**
 * Heading and content for the two harmless services; deletion stands in a Section of its own,
 * below a rule.
 */
function Block({ title, children }: { title: string; children: ReactNode }) {
  return (
    <section className="grid gap-2">
      <h3 className="font-semibold">{title}</h3>
      {children}
    </section>
  )
}
