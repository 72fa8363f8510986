/** A track loops the sound of its cover's name, which gives it any length. */
export interface TrackSeed {
  name: string;
  artist: string;
  /** The name of the loop and of the cover. */
  art: string;
  seconds: number;
  /** In credits; 0 is free. */
  price: number;
  about: string;
  isExplicit?: boolean;
  /** How its audio behaves, for what a player has to cope with. */
  fault?: 'missing' | 'slow';
}

export const TRACKS: TrackSeed[] = [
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

export const ALBUMS: AlbumSeed[] = [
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
    about: 'High water at four, low water at ten.',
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
