import { toast } from '@/platform/dialogs'
import { getCurrentRoute } from '@/session/navigator'

/** Leaves a form that has been sent, and says so: the page behind shows nothing of it. */
export function backSaying(words: string, goBack: () => void) {
  goBack()
  toast(words, 3000)
}

/** Leaves a form that has been saved. A list shows what is new; the quick-add menu has none, so there it is said. */
export function backWithNews(navigation: { goBack(): void }) {
  navigation.goBack()
  const opener: string | undefined = getCurrentRoute()?.name
  if (opener === 'NewTab') toast('Saved', 3000)
}
