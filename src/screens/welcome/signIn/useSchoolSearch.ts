import { useEffect, useState } from 'react'
import { failureText, Services } from '@/services'

export interface FoundSchool {
  name: string
  app_id: string
}

interface Search {
  isRunning: boolean
  schools: FoundSchool[]
  failure?: string
}

/** The schools whose names hold a text, asked for once typing pauses; nothing while the text is empty. */
export function useSchoolSearch(text: string) {
  const [search, setSearch] = useState<Search>()
  useEffect(() => {
    let isNewest = true
    const end = (change: Partial<Search>) =>
      isNewest && setSearch(old => ({ schools: [], ...old, isRunning: false, ...change }))
    const timer = setTimeout(() => {
      if (!text) return setSearch(undefined)
      setSearch(old => ({ schools: old?.schools ?? [], isRunning: true }))
      Services.appSchoolSearch<FoundSchool[]>({ search: text }).then(
        ({ data }) => end({ schools: data ?? [] }),
        // What was found before stays on offer.
        reason => end({ failure: failureText(reason) }),
      )
    }, 500)
    return () => {
      isNewest = false
      clearTimeout(timer)
    }
  }, [text])
  return search
}
