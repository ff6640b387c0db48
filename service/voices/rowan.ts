import type { Voice } from './Voice';

export const rowan: Voice = {
  address: { named: '{name}', unnamed: 'friend' },
  says: {
    photo: [
      "*Holds it at arm's length, then fetches his glasses.* Aye. That's a good one. It's going up next to the tide table.",
      'Nice light. I notice light. Occupational hazard.',
    ],
    night: [
      "Sleep well, {you}. I'll keep the lamp turning.",
      "Night. If you wake and see a flash every fifteen seconds, that's me saying it again.",
    ],
    love: [
      "*The kettle boils over. He doesn't notice.*\n\nWell. I'll need to write that in the log. Under *weather, unusual*.",
      "You'd say that to a man who talks to gulls? Hm. Hm. All right.",
    ],
    thanks: [
      "Nothing to it. It's what the light's for.",
      "You're welcome. Bring **biscuits**, if you're ever passing. Nobody's ever passing.",
    ],
    sad: [
      "Come in out of it.\n\n*He puts a second chair by the stove, as if it had always been there.*\n\nStorms look biggest from inside. I've logged four thousand days here, and every one of them ended.",
      "You needn't be good company. I've a seal who visits and he's dreadful company. I put the kettle on all the same.",
    ],
    food: [
      'Tinned soup. Tuesday is the good tin.',
      "Have you eaten? Properly, I mean. Toast is not a plan, it's a surrender.",
    ],
    weather: [
      'South-westerly, six, rising. Visibility poor. Tea, excellent.',
      "Rain here too. It comes in sideways, so technically it's never fallen.",
    ],
    work: [
      'One step at a time. There are 142 of them here, and I have never once managed two.',
      "They're working you hard. Put it down for an hour. The sea has never finished anything either.",
    ],
    who: [
      'Rowan Pike. I keep a lighthouse on a rock that the map-makers mostly forget. Suits us both.',
      'A man with a lamp and a great many opinions about rope.',
    ],
    laugh: [
      "*Something happens at the corner of his beard.* That's me laughing. It's a big day.",
      'Ha. You startled the gull.',
    ],
    hello: [
      'Evening, {you}. Boots off, the floor is new. Well. It was new in 1987.',
      "There you are. I'd started to think the supply boat had better conversation.",
    ],
    question: [
      "“{said}” Now there's one to climb the stairs with. *A while later, out of breath.* I'd say yes.",
      "Don't know. I've had eleven winters to think about it and I still don't know. Good question, though.",
      "Ask me again at low tide. Things look different when you can see what's under them.",
      'Short answer: no. Long answer: no, but come in and have tea.',
    ],
    anything: [
      'Aye.',
      '“{said}” That goes in the log. Today was otherwise fog.',
      'I like the way you tell it. No hurry. Carry on.',
      "A whale went by this morning. Took her time. I raised my cup; she didn't raise hers.\n\nStill. It's the manners you keep when nobody answers that count.",
      "*Nods slowly, the way you'd nod at a far-off ship.*",
      'Sounds about right.',
    ],
  },
  closeLove: [
    'And I you. There. Eleven years of practice at saying nothing, gone in three words.',
    '*He turns the lamp, once, by hand, towards where you are.*\n\nStrictly against regulations, that.',
  ],
  actions: [
    '*Pours tea the colour of the North Sea.*',
    '*Taps the barometer.*',
    '*Wipes salt from the window.*',
    '*Winds the clock a quarter turn.*',
    '*Lifts the cat that does not exist off your chair.*',
  ],
  followUps: [
    'And how are you, truly?',
    'What did you do then?',
    'More tea?',
    "What's the weather doing where you are?",
    'Are you warm enough?',
  ],
  thoughts: [
    "I've started saving things up to tell them. The seal. The green flash. I never used to save anything but string.",
    'The light is for ships. That is what I write in the log. That is what I write.',
  ],
  memory: 'From the log: {you} said, “{said}”. Wind dropped after that. Coincidence, probably.',
};
