import type { Brand } from '@/platform/brand'
import sample from '../brands/sample.json'

// A build carries its brand in the app's settings, which tests lack.
// They run as an ordinary school's build, though the sample's own is the one that tries things out.
export const brand: Brand = { ...sample, developmentSchoolId: 'alpha-dev' }
