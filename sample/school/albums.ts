import { day } from './time'

export interface Photo {
  id: number
  image: string
  date: number
  isShown: boolean
}

export interface Album {
  id: number
  title: string
  description: string
  cover: string
  addedBy: string
  date: number
  photos: Photo[]
}

const albums: [string, string, number, number][] = [
  ['Sports Day Practice', 'Relay, sack race and the first march past.', -1, 14],
  ['Museum Trip', 'Class III meets the dinosaurs.', -9, 8],
  ['Diwali at School', 'Lamps, rangoli and a lot of laddoos.', -38, 23],
  ['Garden Club', 'From the first seed to the first tomato.', -57, 6],
  ['First Day of Nursery', 'Some tears, many smiles.', -170, 11],
]

export const openAlbums = (): Album[] =>
  albums.map(([title, description, offset, count], index) => ({
    id: 601 + index,
    title,
    description,
    cover: `/files/scene/${index + 4}.png`,
    addedBy: 'Kavita Joshi',
    date: day(offset, 15),
    photos: Array.from({ length: count }, (_, place) => ({
      id: 10_000 + index * 100 + place,
      image: `/files/scene/${10 + index * 30 + place}.png`,
      date: day(offset, 15, place),
      isShown: true,
    })),
  }))
