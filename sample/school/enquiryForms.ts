/**
 * Describes two enquiry forms as data: sections in order, with fields that name the value they
 * fill, their label, their kind of input and two flags. The flags are text, so "0" is truthy and
 * has to be compared, not tested. `field` makes a field optional and visible by default; to change
 * the visibility, the required flag must be passed too, as `remark` does. `parentFields` writes
 * the same section for either parent.
 */
const field = (field_name: string, label: string, field_type: string, required = '0', visibility = '1') => ({
  field_name,
  label,
  field_type,
  required,
  visibility,
})

// Field types: "1" a choice, "2" a line, "3" a text, "4" a date.
export const guestForm = [
  {
    section_name: 'Student Details',
    section_data: [
      field('enquiry_type_id', 'Enquiry Type', '1'),
      field('student_name', 'Student Name', '2', '1'),
      field('dob', 'Date of Birth', '4', '1'),
      field('sex', 'Gender', '1'),
      field('class_id', 'Class', '1', '1'),
    ],
  },
  {
    section_name: 'Parent Details',
    section_data: [
      field('father_name', 'Father’s Name', '2'),
      field('mother_name', 'Mother’s Name', '2'),
      field('mobile', 'Mobile Number', '2', '1'),
      field('email', 'Email', '2'),
      field('alternate_phone', 'Alternate Phone', '2', '0', '0'),
      field('address', 'Address', '3'),
      field('source_id', 'How did you hear of us?', '1'),
    ],
  },
  { section_name: 'Follow Up', section_data: [field('follow_up_date', 'Next Follow Up', '4')] },
  { section_name: 'Office Use', section_data: [field('remark', 'Remark', '3', '0', '0')] },
]

/**
 * `required` reaches the name and the mobile number, while occupation and email stay optional.
 * "Mother" gives the names `mother_name`, `mother_occupation`, `mother_mobile` and `mother_email`,
 * the same ones that the enquiries carry.
 */
const parentFields = (parent: 'Father' | 'Mother', required: string) => [
  field(`${parent.toLowerCase()}_name`, `${parent}’s Name`, '2', required),
  field(`${parent.toLowerCase()}_occupation`, `${parent}’s Occupation`, '2'),
  field(`${parent.toLowerCase()}_mobile`, `${parent}’s Mobile`, '2', required),
  field(`${parent.toLowerCase()}_email`, `${parent}’s Email`, '2'),
]

/**
 * Father's name and mobile are required, the mother's are not. The general `mobile` is optional
 * here, unlike in `guestForm`, which has no number for a single parent.
 */
export const officeForm = [
  {
    section_name: 'Enquiry Details',
    section_data: [
      field('enquiry_form_no', 'Form Number', '2', '1'),
      field('created_at', 'Enquiry Date', '4'),
      field('source_id', 'Enquiry Source', '1'),
      field('enquiry_type_id', 'Enquiry Type', '1'),
      field('class_id', 'Class', '1', '1'),
    ],
  },
  {
    section_name: 'Student Details',
    section_data: [
      field('student_name', 'Student Name', '2', '1'),
      field('dob', 'Birthday', '4'),
      field('sex', 'Gender', '1'),
      field('mother_tongue', 'Mother Tongue', '1', '1'),
      field('previous_school', 'Previous School', '2', '1', '0'),
      field('distance_from_school', 'Distance from School', '2', '0', ''),
    ],
  },
  { section_name: 'Father’s Details', section_data: parentFields('Father', '1') },
  { section_name: 'Mother’s Details', section_data: parentFields('Mother', '0') },
  {
    section_name: 'Contact',
    section_data: [
      field('mobile', 'Mobile Number', '2'),
      field('email', 'Email', '2'),
      field('address', 'Address', '3'),
    ],
  },
  {
    section_name: 'Follow Up',
    section_data: [field('next_followup', 'Follow Up Date', '4'), field('comments', 'Comments', '3')],
  },
  { section_name: 'Office Use', section_data: [field('remark', 'Remark', '3', '0', '0')] },
]
