/*
 * Makes the school's photo albums and videos from short tables of titles and day offsets.
 * `openAlbums` turns each row into an album, fills it through `photosOf` and sets its audience
 * from the classes passed in. Ids, covers and pictures all follow from a row's position, so moving
 * a row changes them.
 */
import { type Audience, audienceOf } from './audience'
import type { SchoolClass } from './people'
import { day } from './time'

interface Photo {
  id: number
  image: string
  date: number
  /**
   * False only for the fourth photo of a long album.
   */
  isShown: boolean
}

export interface Album {
  id: number
  title: string
  description: string
  cover: string
  addedBy: string
  date: number
  /** 1 is for the classes of `audience`, 2 for the daycare's `categoryIds`. */
  type: 1 | 2
  audience: Audience
  categoryIds: number[]
  photos: Photo[]
}

export interface Video {
  id: number
  title: string
  link: string
  addedBy: string
  date: number
  audience: Audience
}

/**
 * Newest first, with offsets in days from today. The sixteen titles in the middle run from -190 to
 * -370 in steps of twelve days with 3 to 6 photos each, which keeps the fair at -400 the oldest.
 * `only` is a class name or "daycare".
 */
const albums: [title: string, description: string, offset: number, photos: number, only?: string][] = [
  ['Sports Day Practice', 'Relay, sack race and the first march past.', -1, 14],
  ['Museum Trip', 'Class III meets the dinosaurs.', -9, 8, 'III'],
  ['Diwali at School', 'Lamps, rangoli and a lot of laddoos.', -38, 40],
  ['Garden Club', 'From the first seed to the first tomato.', -57, 6],
  ['First Day of Nursery', 'Some tears, many smiles.', -170, 11],
  ['Daycare Picnic', 'Sandwiches under the banyan tree.', -175, 5, 'daycare'],
  ['Yoga in the Sun', 'Twelve greetings before the first lesson.', -180, 4],
  ...'Science Fair,Annual Day,Holi Colours,Book Week,Republic Day,Kite Festival,Clay Workshop,Zoo Visit,Football Finals,Fancy Dress,Teachers’ Day,Monsoon Walk,Dance Evening,Chess Cup,Tree Planting,Farewell'
    .split(',')
    .map((title, index): [string, string, number, number] => [title, '', -190 - index * 12, 3 + (index % 4)]),
  ['Founders’ Fair', 'Three days of stalls, games and music.', -400, 120],
]

/** A long album runs over several days, with photos on both sides of midnight and one that parents don't see. */
function photosOf(index: number, offset: number, count: number): Photo[] {
  // Up to 15 photos lie a minute apart from 15:00. A longer album starts at 00:20 and counts
  // backwards: with 120 minutes between photos the second gets minute -20, which is 23:40 the
  // evening before. Ids leave room for 100 photos an album, so one with more, such as the fair
  // with 120, has to stay last or its ids run into the next album's.
  const isLong = count > 15
  const minutesApart = count > 99 ? 20 : 120
  return Array.from({ length: count }, (_, place) => ({
    id: 10_000 + index * 100 + place,
    image: `/files/scene/${10 + index * 30 + place}.png`,
    date: isLong ? day(offset, 0, place ? 100 - place * minutesApart : 20) : day(offset, 15, place),
    isShown: !isLong || place !== 3,
  }))
}

export const openAlbums = (classes: SchoolClass[]): Album[] =>
  albums.map(([title, description, offset, count, only], index) => ({
    id: 601 + index,
    title,
    description,
    cover: `/files/scene/${index + 4}.png`,
    addedBy: 'Kavita Joshi',
    date: day(offset, 15),
    type: only === 'daycare' ? 2 : 1,
    audience: only ? audienceOf(classes, only) : audienceOf(classes),
    categoryIds: only === 'daycare' ? [1, 2, 3, 4, 5] : [],
    photos: photosOf(index, offset, count),
  }))

export const sampleFilm = 'https://www.youtube.com/watch?v=aqz-KE-bpKQ'

/**
 * Titles are split at commas, so none may contain one. Each video is nine days older than the one
 * before, from 2 to 101 days ago, and all share one film and the whole school as audience.
 */
export const openVideos = (classes: SchoolClass[]): Video[] =>
  'Morning assembly,How we recycle paper,The relay final,Our choir,A day in Nursery,The robot club,Fire drill,Puppet show,Rangoli in a minute,Karate belts,Quiz final,Campus tour'
    .split(',')
    .map((title, index) => ({
      id: 951 + index,
      title,
      link: sampleFilm,
      addedBy: 'Kavita Joshi',
      date: day(-2 - index * 9, 12, 15),
      audience: audienceOf(classes),
    }))
