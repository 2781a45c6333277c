/*
 * Lets the user draw up a rental agreement for a job, correct an existing one or issue it anew,
 * and have it signed. The target decides how the form starts; after that, each render compares the
 * form with the existing agreement to tell whether it can be corrected or needs a new signature.
 * That choice governs the tax and cover shown, the signature in use and the function that stores
 * the result. On a phone the form and the page to sign take turns, while a larger screen shows the
 * signature below the form.
 */
import { Check, PenLine } from 'lucide-react'
import { useMemo, useState } from 'react'
import { useLeave } from '../../dialogs/useLeave'
import { fillRentalTerms } from '../../documents/rental/rentalTexts'
import { getSigningDefaults } from '../../jobs/getSigningDefaults'
import { useRentalList } from '../../lists/rentalList'
import { showRental } from '../../lists/switchDocumentTab'
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { Card } from '../../ui/Card'
import { Dialog } from '../../ui/Dialog'
import { NumberedTitle } from '../../ui/NumberedTitle'
import { Section } from '../../ui/Section'
import { readSigning, SigningFields } from '../../ui/SigningFields'
import { TextArea } from '../../ui/TextArea'
import { useIsPhone } from '../../ui/useMediaQuery'
import { todayIso } from '../../utils/days'
import { patchFields } from '../../utils/patchFields'
import { isTaken, listBookedDays } from './bookedDays'
import { getRentalCover, getRentalTax, priceRental } from './buildRental'
import { changeRental, needsNewSignature } from './changeRental'
import { issueRental } from './issueRental'
import { LentCarFields } from './LentCarFields'
import { RentalCover } from './RentalCover'
import { RentalHints } from './RentalHints'
import { RentalPeriodFields } from './RentalPeriodFields'
import { RentalPrice } from './RentalPrice'
import { RentalToSign } from './RentalToSign'
import {
  listCars,
  type RentalForm,
  readRentalForm,
  settleReturnTime,
  startRentalForm,
  startRentalSigning,
} from './rentalForm'
import { type RentalTarget, rentalTarget } from './rentalTarget'

/**
 * The key gives each job its own instance. The form, the signatures and the starting values are
 * set up only on mounting, so without it another job would inherit the entries of the one before.
 */
export function RentalAgreementModal() {
  const target = rentalTarget.use()
  return target && <Agreement key={target.job.id} target={target} />
}

/** In the normal case what is left to enter is the last day and the signature. */
function Agreement({ target }: { target: RentalTarget }) {
  const { job, existing, reissueOf, bill } = target
  const { t } = useI18n()
  const settings = useSettings()
  const rentals = useRentalList((list) => list.rentals)
  // The agreement that the form starts from, whether it is corrected or replaced. Its id goes to
  // listBookedDays so that its own days don't make its car look taken.
  const agreed = existing ?? reissueOf
  const booked = useMemo(
    () => listBookedDays(rentals ?? [], todayIso(), agreed?.id),
    [rentals, agreed],
  )
  const cars = useMemo(() => listCars(settings, agreed), [settings, agreed])
  // Computed once and kept, because the objects in it also serve as the mark for unsaved entries:
  // a state that is no longer the same object has been touched.
  const [start] = useState(() => ({
    form: startRentalForm(
      target,
      cars,
      (car) => !isTaken(booked, { ...car, startDate: todayIso() }),
    ),
    signing: startRentalSigning(existing, getSigningDefaults(job)),
    newSigning: startRentalSigning(undefined, getSigningDefaults(job)),
  }))
  const [form, setForm] = useState(start.form)
  const [signing, setSigning] = useState(start.signing)
  // Kept apart from the first signing and started without the existing agreement, so an old
  // signature can't slip into a new paper. If the changes are undone, the earlier signing is back
  // in use unchanged.
  const [newSigning, setNewSigning] = useState(start.newSigning)
  const isPhone = useIsPhone()
  /** The renter has the phone, and sees only what he signs. */
  const [isHandedOver, setHandedOver] = useState(false)
  const { close } = rentalTarget
  // Follows the form on each render, so taking back the change that called for a signature turns
  // the reissue into a correction again. With a bill it stays false.
  const isReissue = existing !== undefined && !bill && needsNewSignature(existing, form)
  /** The one that is corrected. */
  const corrected = isReissue ? undefined : existing
  const hasSigned = signing !== start.signing || newSigning !== start.newSigning
  const leave = useLeave(form !== start.form || hasSigned, close)
  // A correction keeps the tax and cover that were agreed; a new or reissued agreement takes them
  // from the settings of today.
  const tax = corrected ?? getRentalTax(settings)
  const cover = corrected ?? getRentalCover(settings)
  // Later parts win: the form replaces fields of the same name, and the computed price comes last.
  // The renter reads this object before signing, and the terms are filled from it.
  const paper = { ...cover, ...tax, ...form, ...priceRental(form, tax) }
  // Builds on the latest state instead of the form of this render, so two changes in quick
  // succession don't undo each other. The return time is settled after each patch, whichever field
  // caused it.
  const change = (changes: Partial<RentalForm>) =>
    setForm((before) => settleReturnTime(patchFields(before, changes)))

  // Reads all entries before it stores anything, and closes only after storing has succeeded, so a
  // failure leaves the dialog open with what was entered. A reissue passes the existing agreement
  // on as the one to replace; for a first agreement that is undefined.
  const save = async () => {
    const values = { ...readAgreed(), ...readSigning(isReissue ? newSigning : signing, t) }
    const stored = corrected
      ? await changeRental(corrected, values)
      : await issueRental({ job, reissueOf: reissueOf ?? existing }, values)
    close()
    showRental(stored.id)
  }
  /** What is missing stands on the page that the workshop fills in. */
  function readAgreed() {
    try {
      return readRentalForm(form, t)
    } catch (failure) {
      // Turns back to the form and then throws on, so `save` stops before storing and its caller
      // still learns the reason.
      setHandedOver(false)
      throw failure
    }
  }
  // One element for both layouts. The key mounts the fields afresh when correction and reissue
  // change places, so nothing held inside them carries over from one signature to the other.
  const sign = (
    <SigningFields
      key={String(isReissue)}
      label={t.rentalModalSignature}
      value={isReissue ? newSigning : signing}
      onChange={isReissue ? setNewSigning : setSigning}
    />
  )
  return (
    <Dialog
      size="lg"
      title={
        <NumberedTitle
          number={[existing?.rentalNumber, job.reportNumber].filter(Boolean).join(' · ')}
        >
          {t.rentalModalTitle}
        </NumberedTitle>
      }
      onClose={leave}
      onSubmit={save}
      footer={
        <>
          <RentalPrice form={form} tax={tax} />
          {isHandedOver ? (
            <Button onClick={() => setHandedOver(false)}>{t.back}</Button>
          ) : (
            <Button onClick={leave}>{t.cancel}</Button>
          )}
          <Button variant="primary" type="submit">
            {isReissue
              ? t.rentalReissueAction
              : existing
                ? t.rentalModalUpdate
                : t.rentalModalConfirm}
          </Button>
        </>
      }
    >
      {isHandedOver ? (
        <div className="grid gap-5">
          <RentalToSign rental={paper} />
          {sign}
        </div>
      ) : (
        <div className="grid gap-5">
          <RentalHints target={target} isReissue={isReissue} onLeave={leave} />
          <div className="grid items-start gap-x-8 gap-y-5 sm:grid-cols-2">
            <div className="grid gap-4">
              <LentCarFields
                {...{ form, cars, booked, currency: tax.currency }}
                isLocked={bill !== undefined}
                onChange={change}
              />
              <RentalCover {...cover} currency={tax.currency} />
            </div>
            <RentalPeriodFields
              {...{ form, booked }}
              isLocked={bill !== undefined}
              startsWithEnd={!agreed}
              onChange={change}
            />
          </div>
          <Card flush>
            <Section title={t.rentalModalTerms} detail={fillRentalTerms(paper, settings, t)}>
              <TextArea
                hideLabel
                rows={3}
                label={t.rentalModalTerms}
                placeholder={t.mietfahrzeugTermsPlaceholder}
                value={form.termsSnapshot}
                onChange={(termsSnapshot) => change({ termsSnapshot })}
              />
            </Section>
          </Card>
          {isPhone ? (
            <Button
              icon={(isReissue ? newSigning : signing).signature ? Check : PenLine}
              onClick={() => setHandedOver(true)}
            >
              {t.customerApprovalSign}
            </Button>
          ) : (
            sign
          )}
        </div>
      )}
    </Dialog>
  )
}
