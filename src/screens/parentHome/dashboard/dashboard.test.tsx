import { goBack, open, press, screen, service } from '@test/app'

test('ways to pay and discounts that have failed to come are there when the parent comes back', async () => {
  service.fail('paymentGatewayList')
  service.fail('showFeeSettingAdmin')
  await open('Home', { as: 'parent' })
  expect(screen.queryAllByText(/^Pay Now|^Discount/)).toHaveLength(0)
  await press('View')
  service.mend()
  await goBack()
  expect(screen.getAllByText('Pay Now')).not.toHaveLength(0)
  expect(screen.getByText(/^Discount/)).toBeOnTheScreen()
})
