import { PagedList } from '@/components/blocks/PagedList'
import { onlyPage } from '@/components/blocks/pages'
import { usePagedList } from '@/components/blocks/usePagedList'
import { Services } from '@/services'
import { nameFormater } from '@/shared/text'
import { type Pack, PackCard } from './PackCard'

const load = () => onlyPage(Services.getDaycarePackageParent<Pack[]>())

/** The packages that the daycare offers. It loads them by itself, and fills whatever room it is given. */
export function DayCarePack() {
  const packs = usePagedList<Pack>(load, { id: null })
  return (
    <PagedList
      list={packs}
      columns={2}
      renderRow={pack => <PackCard pack={{ ...pack, name: nameFormater(pack.name) }} />}
    />
  )
}
