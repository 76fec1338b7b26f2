import type { Endpoints } from '../endpoint'

export const OnBoarding = {
  onBoardingSetupSchool: 'post setup-school API_URN_ONBOARDING_SETUP_SCHOOL',
  onBoardingVarnoke: 'post onboarding-varnoke API_URN_ONBOARDING_VARNOKE',
  onBoardingSetupFranchiseSchool: 'post setup-franchise-school API_URN_ONBOARDING_SETUP_FRANCHISE_SCHOOL',
} satisfies Endpoints
