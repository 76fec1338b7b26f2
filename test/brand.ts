import type { Brand } from '@/platform/brand'
import sample from '../brands/sample.json'

// A build carries its brand in the app's settings, which tests lack.
export const brand: Brand = sample
