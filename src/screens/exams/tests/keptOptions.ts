import { type Reply, Services } from '@/services'
import { store } from '@/store'
import { type Choice, sameId } from '@/store/records'
import { readRecord, StorageKeys, setDataInStorage } from '@/store/storageKeys'

function keep(key: string, asked: Promise<Reply<Choice[] | null>>) {
  const { userId } = store.getState().UserReducer
  asked
    .then(({ data }) => {
      const options = data?.map(option => ({ ...option, isSelected: false })) ?? null
      if (store.getState().UserReducer.userId === userId)
        return setDataInStorage(key, JSON.stringify(options))
    })
    // What was kept before stays, and no screen waits for it.
    .catch(() => {})
}

/** Keeps the school's subjects and exam types on the phone. */
export function keepOptions() {
  keep(StorageKeys.SUBJECTS, Services.getSubjectDropdown({ withAll: 1 }))
  keep(StorageKeys.EXAM_TYPES, Services.examTypeDropdownAdmin({}))
}

/** The name of an exam type; empty where the kept types don't hold it. */
export async function examTypeName(id: unknown) {
  const types = await readRecord<(Choice | null)[]>(StorageKeys.EXAM_TYPES)
  const matches = Array.isArray(types) ? types.filter(type => type && sameId(type.id, id)) : []
  return matches[matches.length - 1]?.name ?? ''
}
