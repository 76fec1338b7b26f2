/*
 * Describes the calls for transfer certificates and for the signatures on them, each as method,
 * path and upper-case name. The certificates have the usual store, edit, update, destroy and table
 * data. Signatures are spread over two families of paths: those that begin with
 * transfer-certificate-signature, and those that begin with tc-teacher-signature, which have their
 * own list and show.
 */
import type { Endpoints } from '../endpoint'

/**
 * Where a signature is deleted, the path itself names whose it is, so these entries can't stand in
 * for one another. The keys here begin with a capital, unlike those of most neighbouring groups,
 * and callers must write them so.
 */
export const TransferCertificate = {
  TransferCertificateStoreAdmin: 'post transfer-certificate-store API_URN_TRANSFER_CERTIFICATE_STORE_ADMIN',
  TransferCertificateTableDataAdmin:
    'get transfer-certificate-table-data API_URN_TRANSFER_CERTIFICATE_TABLE_DATA_ADMIN',
  TransferCertificateEditAdmin: 'get transfer-certificate-edit API_URN_TRANSFER_CERTIFICATE_EDIT_ADMIN',
  TransferCertificateUpdateAdmin:
    'post transfer-certificate-update API_URN_TRANSFER_CERTIFICATE_UPDATE_ADMIN',
  TransferCertificateDeleteAdmin:
    'post transfer-certificate-destroy API_URN_TRANSFER_CERTIFICATE_DESTROY_ADMIN',
  TransferCertificateSignatureStoreAdmin:
    'post transfer-certificate-signature-store API_URN_TRANSFER_CERTIFICATE_SIGNATURE_STORE_ADMIN',
  TransferCertificateSignatureEditAdmin:
    'get transfer-certificate-signature-edit API_URN_TRANSFER_CERTIFICATE_SIGNATURE_EDIT_ADMIN',
  TransferCertificateTeacherSignatureStoreAdmin:
    'post tc-teacher-signature-store API_URN_TC_TEACHER_SIGNATURE_STORE_ADMIN',
  TransferCertificateTeacherSignatureEditAdmin:
    'get tc-teacher-signature-edit API_URN_TC_TEACHER_SIGNATURE_EDIT_ADMIN',
  TransferCertificateTeacherSignatureUpdateAdmin:
    'post tc-teacher-signature-update API_URN_TC_TEACHER_SIGNATURE_UPDATE_ADMIN',
  TransferCertificateTeacherSignatureDestroyAdmin:
    'post tc-teacher-signature-destroy API_URN_TC_TEACHER_SIGNATURE_DESTROY_ADMIN',
  TransferCertificatePrincipalSignatureDestroyAdmin:
    'post transfer-certificate-signature-destroy-principal API_URN_TC_PRINCIPAL_SIGNATURE_DELETE_ADMIN',
  TransferCertificateCheackedSignatureDestroyAdmin:
    'post transfer-certificate-signature-destroy-checked API_URN_TC_CHECKED_SIGNATURE_DELETE_ADMIN',
  TransferCertificatePrincipalSignatureDeleteAdmin:
    'post transfer-certificate-signature-destroy-teacher API_URN_TC_TEACHER_SIGNATURE_DELETE_ADMIN',
  TransferCertificateTeacherSignatureTableDataAdmin:
    'get tc-teacher-signature-table-data API_URN_TC_TEACHER_SIGNATURE_TABLE_DATA_ADMIN',
  TransferCertificateTeacherSignatureShowAdmin:
    'get tc-teacher-signature-show API_URN_TC_TEACHER_SIGNATURE_SHOW_ADMIN',
} satisfies Endpoints
