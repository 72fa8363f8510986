/** A track loops a sound, which gives it any length. */
export interface TrackSeed {
  name: string;
  artist: string;
  /** The name of the cover, and of the loop unless that has one of its own. */
  art: string;
  sound?: string;
  seconds: number;
  /** In credits; 0 is free. */
  price: number;
  about: string;
  isExplicit?: boolean;
  /** How its audio behaves, for what a player has to cope with. */
  fault?: 'missing' | 'slow';
}

const SINGLES: TrackSeed[] = [
  {
    name: 'Harbour Lights',
    artist: 'nocturneavenue',
    art: '01-harbour-lights',
    seconds: 221,
    price: 15,
    about: 'Written on the last ferry, recorded in one take. Leave it on for the tide at the end.',
    isExplicit: true,
  },
  {
    name: 'Night Road',
    artist: 'nocturneavenue',
    art: '14-night-road',
    seconds: 184,
    price: 10,
    about: 'For the stretch after the last petrol station.',
  },
  {
    name: 'The 1:40 to Nowhere',
    artist: 'nocturneavenue',
    art: '20-night-train',
    seconds: 168,
    price: 10,
    about: 'Every station has its own chord.',
  },
  {
    name: 'Last Train Home',
    artist: 'mirasol',
    art: '09-last-sun',
    seconds: 192,
    price: 20,
    about: 'The first song we wrote for the record, and the last one we finished.',
  },
  {
    name: 'Palms',
    artist: 'mirasol',
    art: '26-palms',
    seconds: 156,
    price: 15,
    about: 'Recorded with the windows open.',
  },
  {
    name: 'In Tune',
    artist: 'mirasol',
    art: '15-in-tune',
    seconds: 143,
    price: 10,
    about: 'An argument between a bass and a tambourine.',
  },
  {
    name: 'Soft Machinery',
    artist: 'lowtides',
    art: '05-low-tides',
    seconds: 200,
    price: 15,
    about: 'Two moons, one tide table.',
  },
  {
    name: 'Whale Song for Beginners',
    artist: 'lowtides',
    art: '32-whale',
    seconds: 174,
    price: 10,
    about: 'Four strings, very far down.',
  },
  {
    name: 'Round Piano',
    artist: 'thefairground',
    art: '36-round-piano',
    seconds: 121,
    price: 5,
    about: 'There is no first key.',
  },
  {
    name: 'The Last Chair',
    artist: 'thefairground',
    art: '38-last-chair',
    seconds: 152,
    price: 10,
    about: 'A tango for whoever stays to stack the others.',
  },
  {
    name: 'Diver',
    artist: 'thefairground',
    art: '37-diver',
    seconds: 96,
    price: 0,
    about: 'Ten metres, one chord.',
  },
  {
    name: 'North',
    artist: 'veranorthern',
    art: '17-north',
    seconds: 187,
    price: 15,
    about: 'Sung in a church without heating.',
  },
  {
    name: 'Nine Nights',
    artist: 'veranorthern',
    art: '43-nine-nights',
    seconds: 198,
    price: 15,
    about: 'One piece for each night that the moon stayed away.',
  },
  {
    name: 'Black Swan',
    artist: 'veranorthern',
    art: '19-black-swan',
    seconds: 133,
    price: 10,
    about: 'A waltz that turns left.',
  },
  {
    name: 'Tiger',
    artist: 'tigerpulse',
    art: '46-tiger',
    seconds: 149,
    price: 10,
    about: 'Play it before you go out, not after.',
    isExplicit: true,
  },
  {
    name: 'Pulse',
    artist: 'tigerpulse',
    art: '12-pulse',
    seconds: 180,
    price: 15,
    about: 'The long version has no end.',
  },
  {
    name: 'Spin',
    artist: 'tigerpulse',
    art: '27-spin',
    seconds: 163,
    price: 10,
    about: 'Balanced on one finger.',
  },
  {
    name: 'Echo',
    artist: 'deeplarder',
    art: '07-echo',
    seconds: 190,
    price: 10,
    about: 'Most of it is the room.',
  },
  {
    name: 'Far Rain',
    artist: 'deeplarder',
    art: '16-far-rain',
    seconds: 158,
    price: 10,
    about: 'You can see it, but it isn’t here yet.',
    fault: 'slow',
  },
  {
    name: 'Daisy',
    artist: 'talaferrin',
    art: '03-daisy',
    seconds: 112,
    price: 0,
    about: 'For a very small garden.',
  },
  {
    name: 'Two Reels',
    artist: 'talaferrin',
    art: '24-two-reels',
    seconds: 127,
    price: 5,
    about: 'The hiss is on purpose.',
  },
  {
    name: 'Two Fish',
    artist: 'koiandkite',
    art: '45-two-fish',
    seconds: 171,
    price: 10,
    about: 'They never meet.',
  },
  {
    name: 'Three Rings',
    artist: 'koiandkite',
    art: '42-three-rings',
    seconds: 145,
    price: 10,
    about: 'Take one away and the others fall apart.',
    fault: 'missing',
  },
  {
    name: 'Tangram',
    artist: 'squarebiscuit',
    art: '08-tangram',
    seconds: 20,
    price: 0,
    about: 'Twenty seconds, seven pieces.',
  },
];

export interface AlbumSeed {
  name: string;
  artist: string;
  /** The cover's name. */
  art: string;
  price: number;
  about: string;
  tracks: string[];
}

const RECORDS: AlbumSeed[] = [
  {
    name: 'Palms',
    artist: 'mirasol',
    art: '06-long-wave',
    price: 60,
    about: 'Songs for the last hour of light.',
    tracks: ['Last Train Home', 'Palms', 'In Tune'],
  },
  {
    name: 'Streets After Midnight',
    artist: 'nocturneavenue',
    art: '21-tower-blocks',
    price: 45,
    about: 'Three ways home.',
    tracks: ['Harbour Lights', 'Night Road', 'The 1:40 to Nowhere'],
  },
  {
    name: 'Tide Tables',
    artist: 'lowtides',
    art: '23-lighthouse',
    price: 30,
    about:
      'High water at four, low water at ten. We recorded each song twice a day for a month, always at the same state of the tide, and kept the takes in which you can hear the boats turn round.\n\nSide one comes in, side two goes out.',
    tracks: ['Soft Machinery', 'Whale Song for Beginners'],
  },
  {
    name: 'Dark Months',
    artist: 'veranorthern',
    art: '28-roof-cat',
    price: 50,
    about: 'November to February, in order.',
    tracks: ['North', 'Nine Nights', 'Black Swan'],
  },
];

/** Somebody with more pieces than fit on a page: four on each record, none much longer than a minute. */
const SERIES: [
  record: string,
  art: string,
  about: string,
  tracks: [name: string, sound: string, about: string][],
][] = [
  [
    'First Biscuit',
    '13-halves',
    'Everything here was made in one winter, on a machine that can play four notes at once. If you hear a fifth one, it is the radiator.\n\nThanks to the neighbours, who asked for the louder version.',
    [
      ['Tin Lid', '08-tangram', 'Opens with the lid, ends with the lid.'],
      ['Shortbread Walk', '27-spin', 'Two steps forward, one crumb back.'],
      [
        'Dunk Twice',
        '24-two-reels',
        'The first time is for the biscuit, the second one for the tea. There is a right moment in between, and this piece is exactly as long as that moment.',
      ],
      ['Last One in the Tin', '38-last-chair', 'Nobody wants to be the one who takes it.'],
    ],
  ],
  [
    'Save Point',
    '33-balloon',
    'Music for games that were never finished.',
    [
      ['Press Start', '12-pulse', 'You can’t, there is no button.'],
      ['Second Wind', '16-far-rain', 'For the level after the one you gave up on.'],
      ['Shop Music', '36-round-piano', 'Buy something or leave.'],
      ['Continue?', '07-echo', 'Ten, nine, eight.'],
    ],
  ],
  [
    'Power Cut',
    '39-one-match',
    'Recorded on batteries.',
    [
      ['Candle Mode', '09-last-sun', 'Saves energy.'],
      ['Torch Batteries', '46-tiger', 'They were in the other drawer.'],
      ['Neighbours on the Stairs', '43-nine-nights', 'We had never met before.'],
      ['Fridge Hum in B', '05-low-tides', 'What you miss when it’s gone.'],
    ],
  ],
  [
    'Lift Music',
    '18-upstairs',
    'Four floors, four channels.',
    [
      ['Ground Floor', '15-in-tune', 'Mind the doors.'],
      ['Mezzanine', '26-palms', 'Not quite up, not quite down.'],
      ['Between Floors', '32-whale', 'Help is on its way.'],
      ['Roof Access', '01-harbour-lights', 'Staff only, but it was open.'],
    ],
  ],
  [
    'Small Weather',
    '31-red-umbrella',
    'A forecast for one street.',
    [
      ['Drizzle', '03-daisy', 'Hardly worth an umbrella.'],
      ['Half a Rainbow', '45-two-fish', 'The other half is behind the school.'],
      ['Puddle Jump', '37-diver', 'Deeper than it looked.'],
      ['Sock Forecast', '14-night-road', 'Wet, later dry.'],
    ],
  ],
  [
    'Spare Parts',
    '30-ladder',
    'What was left on the table when the machine worked again.',
    [
      ['Loose Screw', '20-night-train', 'It came from somewhere.'],
      ['Left-Handed Scissors', '19-black-swan', 'Cuts on the other beat.'],
      ['The Wrong Fuse', '17-north', 'Worked for a minute.'],
      ['Odd Button', '08-tangram', 'Kept, just in case.'],
    ],
  ],
];

const biscuit = { artist: 'squarebiscuit' };

export const TRACKS: TrackSeed[] = [
  ...SINGLES,
  ...SERIES.flatMap(([, art, , tracks], record) =>
    tracks.map(([name, sound, about], place) => {
      const seconds = 48 + (((record * 4 + place) * 7) % 29);
      return { ...biscuit, name, art, sound, seconds, price: 5, about };
    }),
  ),
];

export const ALBUMS: AlbumSeed[] = [
  ...RECORDS,
  ...SERIES.map(([name, art, about, tracks]) => ({
    ...biscuit,
    name,
    art,
    price: 15,
    about,
    tracks: tracks.map(([track]) => track),
  })),
];
