import { goBack, open, press, screen, service } from '@test/app'

test('ways to pay that have failed to come are there when the parent comes back', async () => {
  service.fail('paymentGatewayList')
  await open('Home', { as: 'parent' })
  expect(screen.queryByText('Pay Now')).toBeNull()
  await press('View')
  service.mend()
  await goBack()
  expect(screen.getAllByText('Pay Now')).not.toHaveLength(0)
})
