import type { OpenJob } from '../../app/state/openJob'
import { currentTexts } from '../../data/state/currentTexts'
import { useMasterLists } from '../../data/state/masterLists'
import { getJobSettings, getOwnSettings } from '../jobSettings'
import { getPricingContext, type PricingContext } from './pricingContext'

/** On what the price of a job in the editor depends at this moment. */
export const getCurrentPricing = (job: OpenJob): PricingContext =>
  getPricingContext(job, {
    customers: useMasterLists.getState().customers,
    settings: getJobSettings(job),
    ownSettings: getOwnSettings(job),
    texts: currentTexts(),
  })
