/*
 * Describes the kind of value for the fields of an assignment and builds from that one function
 * that fits a stored record to them. The nested snapshots, the assignee and the addresses have
 * descriptions of their own, which the outer one applies on its way down.
 */
import type { AbtretungRecord } from '../types/assignment'
import type { RecordStamps } from '../types/stamp'
import { anyRecord, each, number, record, text } from './shape'

type Part<Name extends keyof AbtretungRecord> = NonNullable<AbtretungRecord[Name]>
type Address = NonNullable<Part<'assignee'>['address']>

/**
 * Shared by the customer's billing address and the assignee, so a change here reaches both.
 */
const address = record<Address>(each(text, 'street postalCode city state'))

/**
 * The stamps get no field kinds: what they contain is not fitted here.
 */
const assignment = record<AbtretungRecord>({
  ...each(
    text,
    'id createdAt updatedAt lastEditedByDeviceId assignmentNumber estimateId status',
    'insuranceCompany insuranceAddress insuranceEmail policyNumber claimNumber',
    'damageDate repairDate documentDate reportNumber currency region',
    'signatureType signatureData signerName signedAt consentText abtretungPara1 abtretungPara2',
    'emailSentAt emailSentTo',
  ),
  ...each(number, 'version repairAmount selbstbehalt'),
  customerSnapshot: record<Part<'customerSnapshot'>>({
    ...each(text, 'salutation firstName surname company country email'),
    billingAddress: address,
  }),
  vehicleSnapshot: record<Part<'vehicleSnapshot'>>(
    each(text, 'make model year color licensePlate chassisNr'),
  ),
  assignee: record<Part<'assignee'>>({ name: text, address }),
  stamps: anyRecord<RecordStamps>(),
})

/** Assignments come from other devices, backups and older releases. */
export const fitAssignmentShape = (value: object) => assignment(value) as AbtretungRecord
