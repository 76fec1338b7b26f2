import { useAction } from '@/components/blocks/useAction'

/** Turns a person's status over. The new one shows at once, and the old one comes back when the service refuses. */
export function useStatusChange() {
  const { run } = useAction()
  return (old: string, show: (status: string) => void, send: (status: string) => Promise<unknown>) =>
    run(
      async () => {
        const status = old === 'Active' ? 'Inactive' : 'Active'
        show(status)
        try {
          await send(status)
        } catch (reason) {
          show(old)
          throw reason
        }
      },
      { fail: { title: 'Failed' } },
    )
}
