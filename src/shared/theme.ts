/*
 * Builds the style objects that screens share, out of small helpers for text, fills, cards, rows
 * and circles. Entries with fixed colours are made once, when the module loads. Those that use the
 * school's colour run their helper again at each access, so they follow a later change but also
 * return a new object each time. A value copied out of such a getter keeps the colour it was read
 * with.
 */
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native'
import { Colors, inkOf, inkOn } from './colors'
import { Fonts } from './fonts'
import { frame, h, moderateScale, textH, w } from './frame'

/**
 * Returns its argument as it is. The parameter type does the work: it checks the literal and keeps
 * a value such as 'row' from widening to a plain string.
 */
const view = (style: ViewStyle) => style
const image = (style: ImageStyle) => style
/**
 * `size` is converted by textH, so 2 comes to about 16 points and not to 2. `rest` is spread last
 * and can replace the size, face or colour.
 */
const text = (size: number, fontFamily: string, color: string, rest?: TextStyle): TextStyle => ({
  fontSize: textH(size),
  fontFamily,
  color,
  ...rest,
})
// The school's colour is known only when the first screen is drawn: what uses it is a getter.
const tinted = (size: number, fontFamily: string, rest?: TextStyle) => text(size, fontFamily, inkOf(), rest)
/**
 * Reads the school's colour at the moment of the call, so call it inside a getter; a plain
 * property would freeze the ink at load.
 */
const onTheme = (size: number, rest?: TextStyle) =>
  text(size, Fonts.Medium, inkOn(Colors.themeColor), { textAlign: 'center', ...rest })
/**
 * Centres its content on the school's colour. `rest` comes last, so an entry can add to the
 * defaults or replace them. Like `onTheme`, it belongs inside a getter.
 */
const filled = (rest: ViewStyle) =>
  view({ backgroundColor: Colors.themeColor, alignItems: 'center', justifyContent: 'center', ...rest })

/**
 * iOS draws from the shadow values, Android from `elevation`, so change them together. Entries
 * spread this beside `card` or `filled`, which supply the background that casts the shadow.
 */
const shadow = view({
  shadowColor: Colors.borderColorEight,
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.25,
  shadowRadius: 3.84,
  elevation: 5,
})
/**
 * Some entries are this very object and not a copy: Search.v1 and Profile.v1 are the same one, so
 * changing a style at run time would reach both. The same goes for `apart` and `centred`.
 */
const row = view({ flexDirection: 'row', alignItems: 'center' })
const apart = view({ ...row, justifyContent: 'space-between' })
const centred = view({ alignItems: 'center', justifyContent: 'center' })
const card = (radius: number) => view({ backgroundColor: Colors.white, borderRadius: radius })
/**
 * `width` takes a share such as '100%' or a number of points; `alignSelf` matters once the line is
 * narrower than its parent.
 */
const divider = (width: ViewStyle['width']) =>
  view({ width, height: 1, alignSelf: 'center', backgroundColor: Colors.BorderColorFirst })
/**
 * Half the side as radius makes a circle. It has no `view` around it, so the result fits pictures
 * as well as views. Pass a side already converted, such as h(5.5).
 */
const round = (side: number) => ({ width: side, height: side, borderRadius: side / 2 })

/** The styles that families of screens share. Read them while drawing. */
export const Styles = {
  Login: {
    // `alignSelf` centres the button in its parent, while the alignment from `filled` centres what
    // is inside. At 90% width, 5% stays free on either side.
    get loginButton() {
      return filled({ height: 56, width: '90%', alignSelf: 'center', borderRadius: h(1.5) })
    },
    // The ink depends on the button's colour: on the yellow #FFD600 it is black.
    get loginButtonText() {
      return onTheme(2, { letterSpacing: 1 })
    },
    footerTexts: text(1.72, Fonts.Regular, Colors.TextColorFirst, { textAlign: 'center' }),
    get forgotText() {
      return tinted(1.72, Fonts.Medium, { textAlign: 'right' })
    },
  },

  Search: {
    mainView: view({ flex: 1, backgroundColor: Colors.backColor }),
    section1: view({ ...card(h(1.5)), ...shadow, marginHorizontal: h(2), marginVertical: h(1) }),
    section11: view({ ...row, minHeight: h(7), paddingHorizontal: h(2) }),
    section2Text: text(2, Fonts.Medium, Colors.blackColor, { flex: 1 }),
    roundView: view({ ...round(h(5.5)), ...centred, backgroundColor: Colors.BackGroundColorFirst }),
    icon: image({ width: h(2.5), height: h(2.5) }),
    input: text(1.97, Fonts.Regular, Colors.blackColor, { flex: 1, height: moderateScale(50) }),
    // The circle's side and radius come from `round`; `filled` adds only colour and centring.
    get searchButton() {
      return filled(round(h(4.5)))
    },
    noteText: text(1.48, Fonts.Regular, Colors.TextColorFirst),
    lineView: divider('100%'),
    v1: row,
    v2: apart,
  },

  Diary: {
    mainView: view({
      ...card(h(1.5)),
      ...shadow,
      marginHorizontal: h(2),
      marginVertical: h(1),
      padding: h(2),
    }),
    header: apart,
    // A text style, despite its name: it sets font size, face and ink.
    get headTextView() {
      return tinted(2, Fonts.Medium)
    },
    iconView: view({ ...round(h(5)), ...centred, backgroundColor: Colors.BackGroundColorFirst }),
    filterView: view({ ...apart, marginHorizontal: h(2), marginVertical: h(1) }),
    filterViewStyle: view({ ...row, ...card(h(1.5)), height: h(6), paddingHorizontal: h(2) }),
    filterTitle: text(2, Fonts.Medium, Colors.blackColor),
    filterText: text(1.72, Fonts.Regular, Colors.TextColorFirst),
    borderRadiousView: view({ borderRadius: h(1.5), overflow: 'hidden' }),
    nameText: text(1.97, Fonts.Medium, Colors.blackColor),
    adminText: text(1.48, Fonts.Regular, Colors.TextColorFirst),
    timeView: view({ marginLeft: 'auto', alignItems: 'flex-end' }),
    timeText: text(1.48, Fonts.Regular, Colors.TextColorFirst),
    messageView: view({ marginTop: h(1) }),
    messageText: text(1.72, Fonts.Medium, Colors.blackColor),
    descText: text(1.72, Fonts.Regular, Colors.TextColorFirst, { lineHeight: textH(2.4) }),
    clipView: view({ ...row, marginTop: h(1) }),
    attachmentView: view({ ...apart, marginTop: h(1) }),
    AttachmentText: text(1.72, Fonts.Medium, Colors.blackColor),
    docView: view({
      ...row,
      padding: h(1),
      borderRadius: h(1),
      backgroundColor: Colors.BackGroundColorFirst,
    }),
    docNameText: text(1.48, Fonts.Regular, Colors.blackColor, { flex: 1 }),
    // No width is set, so in a row the button is as wide as its content plus h(2) on either side.
    get downLoadButton() {
      return filled({ height: h(4), paddingHorizontal: h(2), borderRadius: h(1) })
    },
    get DownloadText() {
      return onTheme(1.48)
    },
    diaryActivityView: view({ ...row, marginVertical: h(0.5) }),
    diaryActvityText: text(1.72, Fonts.Regular, Colors.blackColor),
    lineView: view({ ...divider('100%'), marginVertical: h(1) }),
  },

  Home: {
    mainView: view({ flex: 1, backgroundColor: Colors.backColor }),
    head: view({ ...apart, marginHorizontal: h(2), marginTop: h(2.5) }),
    title: text(2.46, Fonts.Bold, Colors.blackColor),
    seeallText: text(1.97, Fonts.Regular, Colors.TextColorFirst),
  },

  Profile: {
    profileImageView: centred,
    profileImage: image({ ...round(h(14.78)), backgroundColor: Colors.BackGroundColorFirst }),
    // Sits over the lower right corner of its parent. Its side is a third of the profile
    // picture's: 14.78 / 3 is about 4.93.
    get cameraButton() {
      return filled({ ...round(h(4.93)), position: 'absolute', right: 0, bottom: 0 })
    },
    userImage: image({ ...round(h(5.17)), backgroundColor: Colors.backColor }),
    userNameView: view({ ...centred, marginTop: h(1.5) }),
    userNameText: text(2, Fonts.Bold, Colors.blackColor),
    v2: view({ backgroundColor: 'rgba(63, 40, 141, 0.1)', borderRadius: 10 }),
    // The border takes the school's colour itself, while the text takes what `inkOf` makes of it,
    // so the two can differ.
    get studentText() {
      return tinted(1.48, Fonts.Regular, {
        borderWidth: 1,
        borderColor: Colors.themeColor,
        borderRadius: 10,
        paddingHorizontal: h(1),
        paddingVertical: h(0.3),
      })
    },
    classText: text(1.97, Fonts.Medium, Colors.TextColorFirst),
    // Same size and face as `classText`, so the two line up side by side and differ only in ink.
    get classText2() {
      return tinted(1.97, Fonts.Medium)
    },
    addNewaccountText: text(1.72, Fonts.Medium, Colors.white),
    get switchAccountText() {
      return tinted(1.72, Fonts.Medium)
    },
    accountButton: view({ ...row, minHeight: h(7), paddingHorizontal: h(2) }),
    accountButtonText: text(1.97, Fonts.Medium, Colors.blackColor),
    accountButtonText2: text(1.48, Fonts.Regular, Colors.TextColorFirst),
    headerView: apart,
    heading: view({ marginHorizontal: h(2), marginTop: h(2.5), marginBottom: h(1) }),
    get headText() {
      return tinted(2.96, Fonts.Bold)
    },
    headText2: text(2.46, Fonts.Bold, Colors.blackColor),
    section1: view({ marginHorizontal: h(2) }),
    section2: card(h(2)),
    section5: view({ ...card(20), ...shadow, height: h(11.06) }),
    icon: view({
      ...centred,
      width: h(7),
      height: h(7),
      borderRadius: 12,
      backgroundColor: Colors.BackGroundColorFirst,
    }),
    section2Text: { fontFamily: Fonts.Medium, fontSize: moderateScale(17), color: Colors.blackColor },
    // Height and width equal those of `btn2`, so a filled and an outlined button match; change
    // them together.
    get btn() {
      return filled({ height: h(6.89), width: w(80.92), borderRadius: 10 })
    },
    // Only the border has the school's colour. Without a background, whatever lies behind shows
    // through.
    get btn2() {
      return view({
        ...centred,
        height: h(6.89),
        width: w(80.92),
        borderRadius: 12,
        borderWidth: 1,
        borderColor: Colors.themeColor,
      })
    },
    textInputStyle: text(1.97, Fonts.Regular, Colors.blackColor, {
      height: h(6),
      width: w(78.26),
      alignSelf: 'center',
      borderBottomWidth: 1,
      borderColor: Colors.lineColor,
    }),
    v1: row,
    v3: divider(w(71.26)),
    v4: apart,
    v5: view({ flex: 1, marginHorizontal: h(1.5) }),
    v6: view({ ...row, minHeight: h(7), paddingHorizontal: h(2) }),
    v7: divider(w(78.26)),
    v8: centred,
    // The ends are fully round as long as h(4) is at most 40 points, since the radius of 20 must
    // reach half the height.
    get v9() {
      return filled({ height: h(4), borderRadius: 20, paddingHorizontal: h(2) })
    },
    v10: view({ ...row, justifyContent: 'center' }),
    lineView: divider('100%'),
  },

  Portfolio: {
    mainView: view({ width: frame.width, height: frame.height, backgroundColor: Colors.backColor }),
    xView: view({ flex: 1 }),
    dynamicView: view({ paddingHorizontal: h(2), paddingBottom: h(14) }),
    wrapper: view({ height: h(30) }),
    slickImage: image({ width: frame.width, height: '100%' }),
    // Size and margin equal those of `dotStyle`, so the row of dots doesn't shift when another one
    // becomes active.
    get activeDotStyle() {
      return view({ ...round(h(1.48)), margin: 3, backgroundColor: Colors.themeColor })
    },
    dotStyle: view({ ...round(h(1.48)), margin: 3, borderWidth: 1, borderColor: '#DFDFDF' }),
    schoolnameView: view({ ...apart, paddingVertical: h(2) }),
    schoolnameText: text(1.97, Fonts.Medium, Colors.blackColor),
    addressText: text(1.48, Fonts.Regular, Colors.TextColorFirst),
    // Equal sides with a radius of 12 give a rounded square, not a circle.
    get callButton() {
      return filled({ ...shadow, width: h(5.91), height: h(5.91), borderRadius: 12 })
    },
    aboutView: view({ marginTop: h(1) }),
    aboutText: text(1.8, Fonts.Regular, Colors.blackColor, { lineHeight: textH(2.96), textAlign: 'justify' }),
    // Floats over the page, h(2) above its parent's bottom edge. At its minimum height it reaches
    // up to h(12), and the h(14) of bottom padding in `dynamicView` keeps the last content clear
    // of it. If the bar grows, that padding must grow too.
    get bottomButtonView() {
      return filled({
        flexDirection: 'row',
        position: 'absolute',
        bottom: h(2),
        alignSelf: 'center',
        width: '85%',
        minHeight: h(10),
        borderRadius: h(3),
      })
    },
    admissionButton: view({ ...centred, flex: 1, height: 56 }),
    // The 56 points match the height of `admissionButton`, which has no width of its own but
    // stretches by `flex`.
    get loginButton() {
      return filled({ width: w(42.67), height: 56, borderRadius: 12 })
    },
    get buttonText() {
      return onTheme(1.72)
    },
    get loginbuttonText() {
      return onTheme(1.72)
    },
  },

  Routine: {
    mainView: view({ ...card(h(2)), marginHorizontal: h(2), marginVertical: h(1) }),
    subView: view({ padding: h(2) }),
  },
}
