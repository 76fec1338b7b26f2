/*
 * Describes the calls that store, edit, update, delete and list testimonials, each as method, path
 * and upper-case name. The keys begin with testmonial, the paths with testimonial.
 */
import type { Endpoints } from '../endpoint'

export const Testimonial = {
  testmonialStore: 'post testimonial-store API_TESTIMONIAL_STORE',
  testmonialEdit: 'get testimonial-edit API_TESTIMONIAL_EDIT',
  testmonialUpdate: 'post testimonial-update API_TESTIMONIAL_UPDATE',
  testmonialDestroy: 'post testimonial-destroy API_TESTIMONIAL_DESTROY',
  testmonialTableData: 'get testimonial-table-data API_TESTIMONIAL_TABLE_DATA',
} satisfies Endpoints
