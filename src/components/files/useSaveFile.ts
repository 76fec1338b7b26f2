import { tell } from '@/components/blocks/notes'
import { useAction } from '@/components/blocks/useAction'
import type { Content } from '@/platform/files'
import { failureText } from '@/services'
import { NotAllowed, saveFile } from '@/shared/files'

/** Saves a file that the app makes, and says where it is. */
export function useSaveFile() {
  const { run } = useAction()
  return (name: string, make: () => Content | Promise<Content>) =>
    run(async () => saveFile(name, await make()), {
      say: path => path && `File Generated successully at - ${path}`,
      fail: reason => reason instanceof NotAllowed || tell(failureText(reason)),
    })
}
