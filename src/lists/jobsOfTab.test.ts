/*
 * Checks how work shared between workshops is recognised, once for choosing the tab and once for
 * the filters. Both read the assignments from a store, so each test sets them first and the stores
 * are reset afterwards.
 */
import { afterEach, expect, test } from 'vitest'
import { useSubAssignments } from '../jobs/subWork/subAssignmentList'
import type { EstimateRecord } from '../records/types/estimate'
import { useSettings } from '../storage/stores/settings'
import { filterJobs } from './filterJobs'
import { getTabRule } from './jobsOfTab'
import { useListChoices } from './listChoices'

afterEach(() => {
  useSettings.setState(useSettings.getInitialState(), true)
  useSubAssignments.setState(useSubAssignments.getInitialState(), true)
})

const report = (id: string, fields: Partial<EstimateRecord> = {}): EstimateRecord => ({
  id,
  estimatePayload: { documentType: 'arbeitsrapport' },
  ...fields,
})

/**
 * One job of the workshop itself and three ways to share: given to another, received from one, and
 * sent in by one. 'given' shows nothing of it in its own record; only the assignment tells.
 */
const JOBS = [
  report('own'),
  report('given'),
  report('received', {
    estimatePayload: { documentType: 'sub_arbeitsrapport' },
    subJobOrigin: { senderCompany: 'Garage Frei' },
  }),
  report('sent in', { originatedBySub: { subCompany: 'Dellen Meier' } }),
]

const assign = () =>
  useSubAssignments.setState({
    liveAssignments: new Map([
      [
        'given',
        {
          id: 'a',
          workStatus: 'In Arbeit',
          subcontractorSnapshot: { companyName: 'Dellen Meier' },
        },
      ],
    ]),
  })

test('shared work of both sides has a tab of its own, and none is lost without it', () => {
  assign()
  // Without the setting all four stand among the work reports, even the one of type
  // 'sub_arbeitsrapport'.
  expect(JOBS.map(getTabRule())).toEqual(JOBS.map(() => 'arbeitsrapport'))
  useSettings.setState({ subcontractorEnabled: true })
  // The rule has to be fetched again, since it keeps the settings of the moment at which it was
  // made.
  expect(JOBS.map(getTabRule())).toEqual(['arbeitsrapport', 'subarbeit', 'subarbeit', 'subarbeit'])
})

test('it is found by company and by state', () => {
  assign()
  const { filters } = useListChoices.getState()
  const find = (choice: Partial<typeof filters>) =>
    filterJobs(JOBS, { ...filters, ...choice }).map(({ id }) => id)
  // The company comes from the assignment for 'given' and from the job's own record for 'sent in'.
  expect(find({ filterSubCompany: 'Dellen Meier' })).toEqual(['given', 'sent in'])
  expect(find({ filterSubState: 'inArbeit' })).toEqual(['given'])
  // Without an assignment there is no work status, and 'sent in' counts as open.
  expect(find({ filterSubState: 'offen' })).toEqual(['sent in'])
})
