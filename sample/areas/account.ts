import { done, type Rows } from '../ask'

/** The signed-in account itself. */
export const account: Rows = {
  'get get-user-data': ({ account: { user }, token }) => ({
    user_data: { ...user, authentication_key: token },
    userType: user.userType,
    userId: user.user_id,
  }),
  'post app/update-info': () => done('Device updated.'),
  'get logout': ({ account, token }) => {
    account.tokens.end(token)
    return done('Logged out successfully.')
  },
}
