import { TopTabs } from '@/components/buttons/TopTabs'

interface Props {
  text1: string
  text2: string
  text3: string
  isTabSelect?: boolean
  isTabSecond?: boolean
  isTabthird?: boolean
  onSelectTab(tab: number): void
}

/** Three tabs of which the screen says which is on show. */
export const AppThreeTab = ({ isTabSelect, isTabSecond, isTabthird, ...bar }: Props) => (
  <TopTabs three chosen={[isTabSelect, isTabSecond, isTabthird].findIndex(Boolean) + 1} {...bar} />
)
