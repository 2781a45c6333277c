/*
 * Composes the plain text that goes with a job package: a title, the facts of the job, then the
 * contents and notes gathered in the JobPackage. It reads lines and notes as they stand at the
 * call, so whatever is added to them afterwards is not in the text. Labels come from the current
 * texts.
 */
import type { EstimateRecord } from '../../records/types/estimate'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useSettings } from '../../storage/stores/settings'
import { todayIso, toIsoDay } from '../../utils/days'
import type { JobPackage } from './jobPackage'
import { labelCustomer, labelJob } from './packageNames'

const WIDTH = 56
const LABEL_WIDTH = 22

/**
 * An empty document date gives way to the creation date, and today steps in when toIsoDay yields
 * nothing.
 */
const jobDate = ({ estimatePayload, createdAt }: EstimateRecord) =>
  toIsoDay(estimatePayload?.documentDate || createdAt) ?? todayIso()

/**
 * An undefined or empty value drops its line in writeReadme; a dash keeps the line visible.
 * Without a vehicle, its three lines vanish.
 */
function listFacts(job: EstimateRecord): [string, string | undefined][] {
  const t = currentTexts()
  const { vehicle } = job.estimatePayload ?? {}
  const { make, model, licensePlate, chassisNr } = vehicle ?? {}
  return [
    [t.jobPackageReadmeCreated, new Date().toLocaleString()],
    [t.jobPackageReadmeReport, labelJob(job)],
    [t.jobPackageReadmeCustomer, labelCustomer(job)],
    [t.jobPackageReadmeVehicle, vehicle && ([make, model].filter(Boolean).join(' ') || '—')],
    [t.jobPackageReadmePlate, licensePlate],
    [t.jobPackageReadmeVin, chassisNr],
    [t.jobPackageReadmeDate, jobDate(job)],
    [t.jobPackageReadmeStatus, job.status || '—'],
    [t.jobPackageReadmeRegion, useSettings.getState().region || 'CH'],
  ]
}

/**
 * Without lines there is no heading either, so a package without notes shows no empty section.
 */
const headed = (title: string, lines: readonly string[]) =>
  lines.length > 0 ? ['', `${title}:`, '-'.repeat(WIDTH), ...lines.map((line) => `  ${line}`)] : []

/** Tells whoever unpacks it what there is, and what is missing. */
export function writeReadme(job: EstimateRecord, { lines, notes }: JobPackage) {
  const t = currentTexts()
  const facts = listFacts(job).flatMap(([label, value]) =>
    value ? `${`${label}:`.padEnd(LABEL_WIDTH)}${value}` : [],
  )
  return [
    t.jobPackageReadmeTitle,
    '='.repeat(WIDTH),
    ...facts,
    ...headed(t.jobPackageReadmeContents, lines),
    ...headed(
      t.jobPackageReadmeNotes,
      notes.map((note) => `• ${note}`),
    ),
    '',
    `${t.jobPackageReadmeGenerated}.`,
    '',
  ].join('\n')
}
