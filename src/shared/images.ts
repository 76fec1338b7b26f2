/** Gives the keys of the table their names and every picture its type. */
const pictures = <Key extends string>(table: Record<Key, number>) => table

/** The pictures that the app carries. One-coloured ones are tinted by the view that shows them. */
export const MyImages = pictures({
  searchIcon: require('../../assets/images/search.png'),
  sliderIcon: require('../../assets/images/slider.png'),
  diaryActive: require('../../assets/images/diaryActive.png'),
  diaryInActive: require('../../assets/images/diaryInActive.png'),
  searchActive: require('../../assets/images/searchActive.png'),
  searchInactive: require('../../assets/images/searchInactive.png'),
  fav: require('../../assets/images/fav.png'),
  bellWhite: require('../../assets/images/bellWhite.png'),
  Congo: require('../../assets/images/congo.png'),
  Plane: require('../../assets/images/Plane.png'),
  House: require('../../assets/images/house.png'),
  Profile: require('../../assets/images/profile.jpg'),
  ProfileFirst: require('../../assets/images/profille.png'),
  ProfileSecond: require('../../assets/images/ProfileSecond.jpg'),
  Rectangle: require('../../assets/images/Rectangle.png'),
  BluePlay: require('../../assets/images/BluePlay.png'),
  /** Shown while an image loads, and when it fails. */
  Placeholder: require('../../assets/images/icn_Image_placeholder.png'),
  userImage: require('../../assets/images/user.png'),
  icn_close: require('../../assets/images/icn_close.png'),
  upload: require('../../assets/images/upload.png'),
  CSV: require('../../assets/images/csv.png'),
  hidden: require('../../assets/images/hidden.png'),
  eye: require('../../assets/images/eye.png'),
  document: require('../../assets/images/document.png'),
  /** The arrows of a closed and of an open row. */
  UPAR: require('../../assets/images/UPAR.png'),
  DownAR: require('../../assets/images/DownAR.png'),
  checked: require('../../assets/images/checked.png'),
  delIcon: require('../../assets/images/delIcon.png'),
  SadEmoji: require('../../assets/images/SadEmoji.png'),
  Clock: require('../../assets/images/clock.png'),
  notebookpen: require('../../assets/images/notebook-pen.png'),
  bellline: require('../../assets/images/bell-line.png'),
  /** A birthday's flags and balloons, and what lies below them. */
  card: require('../../assets/images/card.jpg'),
  Gift1: require('../../assets/images/Gift1.png'),
  Gift2: require('../../assets/images/Gift2.png'),
  liti: require('../../assets/images/liti.png'),
  Learning_image: require('../../assets/images/Learning_image.png'),
  Digital: require('../../assets/images/Digital.png'),
  submitted: require('../../assets/images/submitted.png'),
  chatBackground: require('../../assets/images/chatBackground.png'),
})
