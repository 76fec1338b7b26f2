/*
 * Holds the privacy policy as a list of plain blocks, with the brand's name, site and e-mail
 * address written into it. There is no markup here: a block says by the field it sets what kind of
 * text it is, and whoever shows the list decides how that looks. The whole text is put together
 * once, when the module is first loaded.
 */
import { brand } from '@/platform/brand'

/** One block of the text; exactly one of these is set. */
export interface Block {
  /**
   * The title of the whole text; the sections below it use subheading.
   */
  heading?: string
  subheading?: string
  /**
   * One paragraph. Where it needs an apostrophe it uses the curly one, which doesn't end a
   * single-quoted string.
   */
  text?: string
  /**
   * The entries carry no bullets or numbers of their own.
   */
  list?: string[]
  /**
   * Goes along with list and means nothing without it. Left out, as in the list of occasions for
   * collecting, the entries are in no special order; the list of purposes sets it.
   */
  isNumbered?: boolean
  /** Opens the site of whoever runs the app. */
  link?: string
}

/**
 * The brand's own policy text is renamed to keeping, because this module exports a policy itself
 * and the two names would collide.
 */
const { name, policy: keeping, support } = brand

/**
 * The blocks stand in reading order, and a subheading belongs to the blocks after it up to the
 * next one, so they have to be moved together. The paragraph on retention is the one that a brand
 * can replace as a whole: if it brings its own text, that is used, and otherwise the general
 * sentence stands in. The site appears twice, once inside a sentence and once as a link block.
 */
export const policy: Block[] = [
  { heading: 'Privacy Policy' },
  {
    text: `This policy tells how ${name} collects, uses, keeps and discloses what it learns from the users of this app and of its web site, ${support.site}.`,
  },
  { heading: 'Personal information that we collect' },
  { text: 'We collect personal information from users in a number of ways, among them when they:' },
  {
    list: [
      'open the app or visit our site',
      'send an admission enquiry',
      'sign in with the account that the school has given them',
      'complete or change their profile',
      'pay fees or order from the school',
      'write to the school, answer a survey or ask for help',
    ],
  },
  { text: 'More about us and about our services stands on our web site:' },
  { link: support.site },
  {
    text: 'Users may be asked, as appropriate, for their name, e-mail address, postal address and phone number, and for those details of their child that the school needs to look after it.',
  },
  {
    text: 'The public pages of the school can be read anonymously. We collect personal information only when users give it to us of their own will; they can always refuse, except that this may keep them from some services.',
  },
  { subheading: 'Non-personal identification information' },
  {
    text: 'We may collect information that identifies nobody whenever users use the app or our site: the type of the device or browser, the operating system, the version of the app and similar technical details.',
  },
  { subheading: 'Web browser cookies' },
  {
    text: 'Our site and the app in a browser may store small files on the device to remember a user’s settings and sign-in. Users may set their browser to refuse them or to tell when they are sent; some parts may then not work properly.',
  },
  { subheading: 'How we use collected information' },
  { text: `${name} collects and uses personal information for these purposes:` },
  {
    isNumbered: true,
    list: [
      'To run the school’s day: attendance, diary, transport, meals and pick-up.',
      'To keep parents and staff informed about the children in their care.',
      'To answer enquiries, questions and requests for help.',
      'To process payments and to send receipts for them.',
      'To make the app and our services better.',
      'To keep accounts safe and to find misuse.',
      'To send notices that the school or the law asks for.',
    ],
  },
  {
    text: 'We use e-mail addresses to answer questions and to send information about a user’s account, fees and orders.',
  },
  {
    text: 'Those who ask to be kept informed may receive e-mails with news of the school. Each of them tells how to end this.',
  },
  {
    text: 'We or the school may call the phone number that a user has given about an enquiry, a child or a payment. We sell, trade or rent personal information to nobody.',
  },
  { subheading: 'Data retention and deletion' },
  {
    text:
      keeping ||
      'We keep personal information for as long as the account is used and the law asks for it. Users may ask the school at any time to correct or to delete what is kept about them or their child.',
  },
  { subheading: 'Changes to this privacy policy' },
  {
    text: 'We may update this policy at any time. We encourage users to look at this page now and then to stay informed about how we protect what we collect.',
  },
  { subheading: 'Your acceptance of these terms' },
  {
    text: 'By using the app you accept this policy. If you do not agree to it, please do not use the app. Using it after a change of this policy means that you accept the change.',
  },
  { subheading: 'Contacting us' },
  { text: `If you have any questions about this policy, please write to us at ${support.email}.` },
]
