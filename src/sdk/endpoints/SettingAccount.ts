import type { Endpoints } from '../endpoint'

export const SettingAccount = {
  updateProfile: 'post update-my-profile API_UPDATE_PROFILE',
  changePassword: 'post change-password API_CHANGE_PASSWORD',
  getMyProfile: 'get get-my-profile API_GET_MY_PROFILE',
} satisfies Endpoints
