import type { Endpoints } from '../endpoint'

export const AboutusSection = {
  aboutusSectionStore: 'post aboutus-section-store API_ABOUTUS_SECTION_STORE',
  aboutusSectionEdit: 'get aboutus-section-edit API_ABOUTUS_SECTION_EDIT',
  aboutusSectionUpdate: 'post aboutus-section-update API_ABOUTUS_SECTION_UPDATE',
  aboutusSectionDestroy: 'post aboutus-section-destroy API_ABOUTUS_SECTION_DESTROY',
  aboutusSectionTableData: 'get aboutus-section-table-data API_ABOUTUS_SECTION_TABLE_DATA',
} satisfies Endpoints
