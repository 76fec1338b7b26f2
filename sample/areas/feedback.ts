/*
 * Carries feedback from a family to the school and one reply back. Both sides work on the same
 * `school.feedback` list: the family sees it through `ownOf`, which narrows it to the child, and
 * the staff see all of it. A reply is stored on the entry itself, and its presence is what marks
 * the entry as answered.
 */
import { done, type FamilyAsk, found, nextId, type Rows, refuse, remove, required } from '../ask'
import { type Feedback, feedbackCategories } from '../school/feedback'
import { saveFile } from '../school/profiles'
import { now } from '../school/time'

const rowOf = ({ id, text, category, at }: Feedback) => ({
  feedback_id: id,
  comment: text,
  category_name: category,
  created_at: at,
})

/**
 * Serves both the family and the staff. Without a reply its three fields become empty texts, so
 * the shape stays the same before and after an answer.
 */
const detailOf = (feedback: Feedback) => ({
  ...rowOf(feedback),
  user_id: feedback.student.id,
  parent_user_id: feedback.student.id,
  avatar: feedback.student.image,
  document_name: feedback.files,
  replied_on: feedback.reply?.at ?? '',
  reply_message: feedback.reply?.text ?? '',
  replied_image: feedback.reply?.by.image ?? '',
})

/**
 * Family lookups by id run on this narrowed list, so the id of another child's feedback isn't
 * found.
 */
const ownOf = ({ school, child }: FamilyAsk) =>
  school.feedback.filter(({ student }) => student.id === child.id)

export const familyFeedback: Rows<FamilyAsk> = {
  'get student/feedback/list': ask =>
    ask.page(
      ownOf(ask).map(feedback => ({
        ...rowOf(feedback),
        admin_name: feedback.reply?.by.name ?? 'Alpha School',
        avatar: feedback.reply?.by.image ?? '/files/logo.png',
      })),
    ),
  'get student/feedback/detail': ask => detailOf(found(ownOf(ask), ask.params.id)),
  'post student/feedback/add': ({ school, child, params, files }) => {
    // Added at the front because the tables keep the list's order and don't sort. The entry is
    // complete before `unshift` runs, so a failed check of the comment or category leaves the list
    // unchanged.
    school.feedback.unshift({
      id: nextId(school.feedback),
      student: child,
      text: required(params, 'comment').comment,
      category: params.category_id ? found(feedbackCategories, params.category_id).name : '',
      files: files.map(saveFile),
      at: now(),
    })
    return done('Thank you for your feedback.')
  },
  'get feedback-settings-get': () => ({ use_category: '1' }),
  'get feedback-category-dropdown': () => feedbackCategories,
}

export const staffFeedback: Rows = {
  'get feedback-table-data': ({ school, page }) =>
    page(
      school.feedback.map(feedback => ({
        ...rowOf(feedback),
        sender_name: feedback.student.name,
        avatar: feedback.student.image,
        class: feedback.student.class.name,
        section: feedback.student.section.name,
        replied_by: feedback.reply?.by.name ?? '',
      })),
    ),
  'get feedback-detail': ({ school, params }) => [detailOf(found(school.feedback, params.id))],
  'post feedback-reply': ({ school, account, params }) => {
    const feedback = found(school.feedback, params.id)
    // An entry takes one reply. Without this test a second one would overwrite the first, with its
    // author and time.
    if (feedback.reply) refuse('This feedback has been answered already.')
    // The whole staff record is kept as the author, since the tables read both its name and its
    // image later.
    const by = found(school.staff, String(account.user.user_id))
    feedback.reply = { text: required(params, 'reply_msg').reply_msg, by, at: now() }
    return done('Your reply has been sent.')
  },
  'post feedback-destroy': ({ school, params }) => {
    remove(school.feedback, params.id)
    return done('The feedback has been deleted.')
  },
}
