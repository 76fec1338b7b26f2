import type { StaffScreen } from '@/app/routes'
import { PDFComponent } from '@/components/files/PDFComponent'

/** A PDF on a page of its own. */
export const PDFViewer = ({ navigation, route }: StaffScreen<'PDFViewer'>) => (
  <PDFComponent
    type="pdf"
    uri={route.params.uri}
    filename={route.params.filename}
    close={navigation.goBack}
  />
)
