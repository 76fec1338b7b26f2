import type { Endpoints } from '../endpoint'

export const Authentication = {
  userLogin: 'post login API_URN_LOGIN',
  userLogout: 'get logout API_URN_LOGOUT',
  guestLogin: 'get guest-login API_URN_GUEST_LOGIN',
  getUserdata: 'get get-user-data API_URN_GET_USER_DATA',
  manageSchool: 'post login-school API_URN_MANAGE_SCHOOL',
  addGuestUser: 'get add-guest API_URN_ADD_GUEST_USER',
  verifyGuestOtp: 'get verify-guest-otp API_URN_VERIFY_GUEST_OTP',
  admissionEnquiryParent: 'post admission-enquiry API_URN_ADMISSION_ENQUIRY',
  verifyPassword: 'post verify-password API_URN_VERIFY_PASSWORD',
  forgotPassword: 'post forgot-password API_URN_FORGOT_PASSWORD',
  forgotPasswordVerifyOtp: 'post forgot-password-verify-otp API_URN_FORGOT_PASSWORD_VERIFY_OTP',
  forgotResetPassword: 'post forgot-reset-password API_URN_FORGOT_RESET_PASSWORD',
  studentKycUpdate: 'post student-kyc-update API_URN_STUDENT_KYC_UPDATE',
  getUsername: 'get get-username API_URN_GET_USERNAME',
} satisfies Endpoints
