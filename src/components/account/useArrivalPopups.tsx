import { lazy, type ReactNode, Suspense, useEffect, useState } from 'react'
import { useWhileShown } from '@/components/blocks/useWhileShown'
import { alert } from '@/platform/dialogs'
import { store } from '@/store'
import { sameId, type UserRecord } from '@/store/records'
import { AccountKeys, getDataFromStorage } from '@/store/storageKeys'

const BirthDayPopup = lazy(async () => ({ default: (await import('./BirthDayPopup')).BirthDayPopup }))
const ProfileImageUpdatePop = lazy(async () => ({
  default: (await import('./ProfileImageUpdatePop')).ProfileImageUpdatePop,
}))

/**
 * What an account meets once when its first screen opens: a greeting on its birthday, then the question for the
 * details that the school lacks. Administrators meet neither. The screen draws what this gives, and keeps its own
 * questions until it gives nothing: two windows at once are more than some phones show.
 */
export function useArrivalPopups(): ReactNode {
  const [popup, setPopup] = useState<'greeting' | 'question' | 'details'>()
  const whileShown = useWhileShown()
  const { userData: user, isAdmin } = store.getState().UserReducer
  const isStaff = user.userType === 'lv_staff'

  const askForDetails = whileShown(() => {
    setPopup(undefined)
    if (!sameId(user.is_verified, 0) || !sameId(user.kyc_preference, 1)) return
    setPopup('question')
    const what = isStaff ? 'Staff KYC' : 'Parent & Child KYC'
    alert('Attention!', `Kindly complete your ${what}`, [
      { text: 'Ok', onPress: whileShown(() => setPopup('details')) },
    ])
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each sign-in
  useEffect(() => {
    if (isAdmin) return
    isToBeGreeted(user).then(whileShown(isDue => (isDue ? setPopup('greeting') : askForDetails())))
  }, [])

  if (!popup) return null
  return (
    <Suspense fallback={null}>
      {popup === 'greeting' && <BirthDayPopup staff={isStaff} closePopup={askForDetails} />}
      {popup === 'details' && (
        <ProfileImageUpdatePop isStaff={isStaff} closePopup={() => setPopup(undefined)} />
      )}
    </Suspense>
  )
}

async function isToBeGreeted(user: UserRecord) {
  const seconds = Number(user.birthday)
  if (!seconds) return false
  const [birthday, today] = [new Date(seconds * 1000), new Date()]
  const isToday = birthday.getDate() === today.getDate() && birthday.getMonth() === today.getMonth()
  return isToday && !(await getDataFromStorage(AccountKeys.greeted(user.user_id)))
}
