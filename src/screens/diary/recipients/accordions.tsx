import { type Look, Tree, type TreeProps } from './Tree'

const looks = {
  classes: {
    everybody: 'Select All Classes/Sections and Students',
    wholeBranch: 'Select All Students',
    beforeSection: 'Section: ',
  },
  categories: {
    everybody: 'Select All Categories and Students',
    wholeBranch: 'Selct All Students',
    isSeen: status => status === 'Seen',
  },
  classesSeen: { isSeen: status => status !== 'Unseen' },
} satisfies Record<string, Look>

/** Classes, their sections, and students to tick. */
export const ClassRecipientAccordion = (props: TreeProps) => <Tree {...props} look={looks.classes} />

/** Daycare categories with students to tick; without the means to tick them, with who has seen the entry. */
export const DaycareRecipientAccordion = (props: TreeProps) => <Tree {...props} look={looks.categories} />

/** Classes, their sections, and who of them has seen the entry. */
export const ClassSeenAccordion = (props: TreeProps) => <Tree {...props} look={looks.classesSeen} />
