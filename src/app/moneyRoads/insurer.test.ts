import 'fake-indexeddb/auto'
import { testMoneyRoadsOf } from './roads'

testMoneyRoadsOf('insurer')
