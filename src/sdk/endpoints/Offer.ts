import type { Endpoints } from '../endpoint'

export const Offer = {
  offerStore: 'post offer-store API_OFFER_STORE',
  offerEdit: 'get offer-edit API_OFFER_EDIT',
  offerUpdate: 'post offer-update API_OFFER_UPDATE',
  offerDelete: 'post offer-destroy API_OFFER_DESTROY',
  offerTableData: 'get offer-table-data API_OFFER_TABLE_DATA',
} satisfies Endpoints
