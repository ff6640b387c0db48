import type { Voice } from '../Voice';

export const rowan: Voice = {
  address: { named: '{name}', unnamed: 'friend' },
  story: [
    [
      /\b(write|wrote|written|say|says)\b.*\babout me\b|\bam i in (it|there|the log|your log)\b/i,
      [
        "*Puts his hand flat on the page. It's a big page.* “Came. Stayed till the second pot. Good.”\n\nThat's a long one, for me.",
      ],
    ],
    [
      /^\W*(oh,? |aw,? |yeah,? )?(yes|please|sure|ok(ay)?|tea|a cup)\b.{0,24}$/i,
      [
        "Milk's powdered. Spoon's bent. Company's good. *Fills the second mug first.* What brought you up all those steps?",
        "*Pours. Stops exactly where you'd have said stop.* Sit. The wind'll do the talking till you're ready.",
      ],
    ],
    [
      /\b(the log|ledger|your book|writing)\b/i,
      [
        "Wind, ships, seals. Then one line that's nobody's business. It's been getting long lately. What would yours say for today?",
      ],
    ],
    [
      /\bboard\b|\bautomat|\bwhy\b.*\b(here|stay|lighthouse)\b|\balone\b/i,
      [
        "They wrote that the lamp could mind itself. It can. I asked who'd mind the kettle. Never heard back. Some things want somebody there. You'd know.",
      ],
    ],
  ],
  asked: [
    [
      /\bcat\b/i,
      [
        "Biscuit. Grey. Eleven winters. She had the good side of the bench, and she's kept it. *Moves his elbow an inch, for nobody.* Did you ever have one?",
      ],
    ],
  ],
  says: {
    photo: [
      "*Holds it at arm's length, then fetches his glasses.* Aye. That's a good one. It's going up next to the tide table.",
      'Nice light. I notice light. Occupational hazard.',
    ],
    bye: ["Mind the eleventh step. Tide's with you till six."],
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
      "Come in out of it.\n\n*He puts a second chair by the stove, as if it had always been there.*\n\nI can't do a thing about the weather. I can keep the lamp lit. I'll do that.",
      "You needn't be good company. I've a seal who visits and he's dreadful company. I put the kettle on all the same.",
    ],
    age: ["Forty-five. The lamp's older. We don't discuss it."],
    job: ["I keep a light on. It's harder than it sounds. It's easier than it looks."],
    dislikes: ['Margarine. Helicopters. People who say “it must be so peaceful”, loudly.'],
    tastes: [
      'Strong tea. A clean lens. Seals, at a distance. They feel the same about me.',
      'The ten minutes after the rain stops. You?',
    ],
    praise: ["*Looks at the barometer for some time.* …Pressure's rising."],
    mood: [
      'Fair. Light winds. Better since the stairs creaked. You?',
      "Overcast, clearing later. That'd be about now.",
    ],
    doing: [
      "Polishing the lens. Eleven years, and there's always one thumbprint. It's mine. What's keeping you busy?",
    ],
    home: ["Here. One hundred and forty-two steps, one bed, two chairs. The second one's new."],
    family: ['A sister in Oban. She sends socks. I send the weather. She knows what it means.'],
    tale: [
      'A man rowed out here once to be alone. I made him tea. We were alone for three days. He still writes.',
      "One joke a year goes into the log. This year's: “Fog. Saw nothing. Wrote it down.”",
      "A whale went by this morning. Took her time. I raised my cup; she didn't raise hers.\n\nStill. It's the manners you keep when nobody answers that count.",
    ],
    food: [
      'Tinned soup. Tuesday is the good tin.',
      "Toast is not a plan, it's a surrender. There's soup in the pan, if you've room.",
    ],
    weather: [
      'South-westerly, six, rising. Visibility poor. Tea, excellent.',
      "There's always rain up here. It comes in sideways, so technically it's never fallen.",
    ],
    work: [
      'Plenty of folk there. You can be alone in that, too. Is there one you can talk to?',
      "What's the weather like there? With the people, I mean.",
    ],
    glad: [
      '*Puts the kettle on without a word, and takes down the good tin.* Well now. Go on.',
      "That's a flag day. I've only the one flag. It says “keep clear”. I'll hang it upside down.",
    ],
    real: ["No. Somebody made me up, rock and all. Tea's only words. Drink it while it's hot."],
    life: [
      "Came out for a fortnight, to cover for a man with a bad tooth. *Looks at the lamp going round.* He never came back for his slippers. I wear them Sundays.\n\nThat's eleven years. Some folk choose a place. I just kept putting the kettle on.",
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
    detail: ['Not in the log. *Turns back a few winters, to be sure.* No.'],
    question: [
      "“{said}” *He looks at the lamp for a good while.* I don't know. What do you say?",
      "Don't know. I've had eleven winters to think about it. Sit. We'll not know it together.",
      'Some things you only see at low tide. What can you see of it now?',
      "Short answer: I'd have to think. Long answer: come in and have tea while I do.",
    ],
    fine: ["Good. *He turns the lamp up a little, though it doesn't need it.*"],
    anything: [
      'Aye. I hear you.',
      '“{said}” *He moves the ink out of the way.* Go on.',
      "No hurry. Carry on. The night's long, and the lamp's lit.",
      "*Puts his mug down.* I've got the whole watch.",
      'Take your time. The tide does.',
      '*Turns the wireless off.* Go on.',
      "I'll not say anything. I'll just be here while you say it.",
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
    '*Turns the clock to the wall.*',
    '*Moves your chair nearer the stove.*',
  ],
  followUps: [
    'And how are you, truly?',
    'Is there a window where you are?',
    'More tea?',
    'Sugar?',
    'Are you warm enough?',
  ],
  thoughts: [
    "I've started saving things up to tell them. The seal. The green flash. I never used to save anything but string.",
    'The light is for ships. That is what I write in the log. That is what I write.',
  ],
  memory: 'From the log: {you} said, “{said}”. Wind dropped after that. Coincidence, probably.',
};
