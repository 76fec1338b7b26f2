/*
 * Shows two fixed sample totals, one for SMS and one for email; nothing is loaded or counted.
 */
import type { StaffScreen } from '@/app/routes'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Enquiry } from '@/components/home/Enquiry'
import { Sketch } from '../parts/Sketch'

export const StatsEmail = ({ navigation }: StaffScreen<'StatsEmail'>) => (
  <Sketch header={<SimpleHeader isBack title="Stats" onBack={navigation.goBack} />}>
    <Enquiry elevation text1="Total SMS" text2="1020" />
    <Enquiry elevation text1="Total Email" text2="1020" />
  </Sketch>
)
