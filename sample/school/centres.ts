/** A school app: one centre, or several with one of them the main school. */
interface App {
  id: string
  franchise: number
  name: string
  title: string
  colour: string
  about: string
  /**
   * Needs at least one entry, the main school first: `appDataOf` takes the contact data and
   * `school_id` from `centres[0]`.
   */
  centres: Centre[]
}

interface Centre {
  /**
   * Runs on across the apps: Alpha has 1 to 3, Lotus goes on with 4.
   */
  id: number
  name: string
  state: string
  city: string
  address: string
  phone: string
  email: string
  /**
   * Coordinates are texts here and are handed on unchanged by `contactOf`.
   */
  latitude: string
  longitude: string
}

/**
 * The main school must stay at the top, since its phone, address and position become those of the
 * whole app.
 */
const alphaCentres: Centre[] = [
  {
    id: 1,
    name: 'Alpha School, Koregaon Park (main school)',
    state: 'Maharashtra',
    city: 'Pune',
    address: '12, Lane 5, Koregaon Park, Pune 411001',
    phone: '02041234567',
    email: 'hello@alpha.example.in',
    latitude: '18.5362',
    longitude: '73.8940',
  },
  {
    id: 2,
    name: 'Alpha Preschool, Powai',
    state: 'Maharashtra',
    city: 'Mumbai',
    address: '4, Lake Boulevard, Powai, Mumbai 400076',
    phone: '02249876543',
    email: 'powai@alpha.example.in',
    latitude: '19.1176',
    longitude: '72.9060',
  },
  {
    id: 3,
    name: 'Alpha Daycare, Indiranagar',
    state: 'Karnataka',
    city: 'Bengaluru',
    address: '88, 12th Main, Indiranagar, Bengaluru 560038',
    phone: '08045671234',
    email: 'indiranagar@alpha.example.in',
    latitude: '12.9719',
    longitude: '77.6412',
  },
]

const alpha: App = {
  id: 'alpha',
  franchise: 1,
  name: 'Alpha School',
  title: 'Where curiosity feels at home',
  colour: '#584064',
  about:
    'Alpha School has welcomed children from Nursery to Class X since 1998. Small classes, a large garden, music every day and teachers who stay for years: that is how we help each child to find a way of learning that lasts.\n\nOur daycare looks after the younger ones until six in the evening, with freshly cooked meals and a quiet corner for a nap.',
  centres: alphaCentres,
}

/**
 * The development app is a shallow copy of `alpha` with its own id and name. It shares the same
 * `centres` array and franchise, so a change to a centre shows in both.
 */
export const apps: App[] = [
  alpha,
  { ...alpha, id: 'alpha-dev', name: 'Alpha School (development)' },
  {
    id: 'lotus',
    franchise: 2,
    name: 'Lotus Preschool',
    title: 'Little steps, big days',
    colour: '#B0446C',
    about: 'A small preschool and daycare under old banyan trees.',
    centres: [
      {
        id: 4,
        name: 'Lotus Preschool',
        state: 'Goa',
        city: 'Panaji',
        address: '7, Altinho Hill Road, Panaji 403001',
        phone: '08322345678',
        email: 'hello@lotus.example.in',
        latitude: '15.4909',
        longitude: '73.8278',
      },
    ],
  },
]

const linksOf = (name: string) => {
  // Each run of characters other than a to z becomes one hyphen, digits included: "Alpha
  // Preschool, Powai" gives "alpha-preschool-powai". Lowercasing has to come first, or capitals
  // would be replaced as well.
  const site = name.toLowerCase().replace(/[^a-z]+/g, '-')
  return [
    {
      website: `https://${site}.example.in`,
      youTube: `https://youtube.example.com/${site}`,
      facebook: `https://facebook.example.com/${site}`,
      instagram: `https://instagram.example.com/${site}`,
      twitter: '',
      linkedin: '',
    },
  ]
}

/**
 * Shapes one centre's contact data, and `appDataOf` spreads it into the app's data. There `name`
 * remains the centre's name, while `app_name` holds the app's: "Alpha School, Koregaon Park (main
 * school)" beside "Alpha School". The WhatsApp number is the same for every centre, and the links
 * are derived from the centre's name, so renaming a centre changes them too.
 */
export const contactOf = ({ name, phone, email, address, latitude, longitude }: Centre) => ({
  name,
  app_phone: phone,
  app_email: email,
  app_address: address,
  whatsapp_no: '9822012345',
  map_embeded_link: '',
  latitude,
  longitude,
  socialLink: linksOf(name),
})

/** What the app learns about its school at every start. */
export const appDataOf = ({ id, franchise, name, title, colour, about, centres }: App) => ({
  ...contactOf(centres[0]),
  app_id: id,
  app_status: '1',
  app_name: name,
  app_title: title,
  app_skin_color: colour,
  app_logo: '/files/logo.png',
  app_icon: '/files/logo.png',
  about_us: about,
  guest_screen: '3',
  mobile_slider: [1, 2, 3].map(number => ({ image: `/files/scene/${number}.png` })),
  gallery: [4, 5, 6].map(number => ({ image: `/files/scene/${number}.png` })),
  center_count: centres.length,
  school_id: centres[0].id,
  franchiser_id: franchise,
  android_link: `https://play.example.com/${id}`,
  ios_link: `https://apps.example.com/${id}`,
  server_maintenance_status: '',
  last_updated: '1',
})
