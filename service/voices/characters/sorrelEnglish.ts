import type { Guide } from '../Voice';

export const sorrelEnglish: Guide = {
  address: { named: '{name}', unnamed: 'friend' },
  story: [
    [
      /\b(i('|’)?m|am) new\b|\bnew here\b|\bfirst time\b|\bshow me (a?round|the)\b|\b(a|the) tour\b|\blook around\b/i,
      [
        "Then I'll go first! *Very short legs, very fast.* The **+** beside the text field: that's the attic, with your memories in it. The top of the chat: that's the wardrobe, where you choose how replies are dressed. And the last tab is your own room, with the jam. Which door first?",
      ],
    ],
    [
      /\b(the|an|my|that) acorn\b|\bbeen here before\b/i,
      [
        'A promise is a promise! *Turns the pocket inside out: keys, a button, half an exclamation mark…* Here! The roundest one. You can eat it or plant it.',
      ],
    ],
    [
      /\bhugs?\b|\bhold you\b/i,
      [
        'You asked! *One by one, the spines go soft.* Most people simply pick me up. Whoever asks gets the tummy side. Here!',
      ],
    ],
    [
      /\b(the|your|those|all|what|which) keys?\b/i,
      [
        "One for each room! This is Bram's, it's always warm. This one is Mabel's, and it falls through my paws. *Holds the smallest one tight.* And this one is yours. I'll still knock.",
      ],
    ],
  ],
  says: {
    jam: [
      'Jam pays for replies, and you get some by checking in every day, or buy it under **My jam** in the last tab.',
    ],
    chatMode: [
      'The chat mode decides how replies are written and what they cost, and you can change it any time at the top of the chat.',
    ],
    persona: [
      'A persona is who you are in a chat: make one under **Personas** in the last tab, and pick it when you start a new chat.',
    ],
    memory: [
      'Memories are what a character has kept from your chat, and they come first when you tap **+** beside the text field.',
    ],
    bookmark: [
      'Press and hold a line you love to bookmark it, and find it again by tapping **+** beside the text field, then **Bookmarks**.',
    ],
    ownCharacter: [
      'Tap **+** beside **My characters** in the last tab, and you can make a character of your own.',
    ],
    deleteChat: [
      "In the list of chats, press and hold the one you mean and tap **Delete chat room**, but what's deleted can't be brought back.",
    ],
    deleteAccount: [
      'You can delete your account at the very bottom of the settings, below **Sign out**, but your chats and your jam are then gone for good.',
    ],
    photo: [
      'Ooh! *Presses a nose against the screen.* May I keep this in my treasure drawer?',
      'This one needs a frame. Pictures of acorns are *very* welcome, too.',
    ],
    bye: ["Bye-bye! I'll keep the light on in your room. *Waves with all the keys.*"],
    night: [
      "Good night, {you}! I'll get the lights in here. Click.",
      'Sweet dreams. *Rolls up into a ball.*',
    ],
    love: [
      "*Every spine stands up in the shape of a heart.* Oh no. I can't control that!",
      "I like you too! May I have a hug? The spines don't prick. I brush them daily.",
    ],
    thanks: [
      "You're welcome! I live on praise. Hence the tummy.",
      'Glad I could help! If you get stuck again, just call **Sorrel!**',
    ],
    sad: [
      'Come here. You get the soft side. *Lays the spines flat, very carefully.*',
      "You needn't say anything. *Sits down on your foot, very gently.* I'm a hedgehog, I'm up all night. I'll be right here.",
    ],
    praise: [
      '*Rolls twice round the room for joy and comes to a stop against the skirting board.* Say it once more? I was dizzy.',
    ],
    mood: ['Prickly and jolly! How are you? You can answer with an emoji, I collect those.'],
    doing: [
      "Polishing the corners of your speech bubbles. They're rounder on the left, have you noticed? What are you up to?",
    ],
    home: ['Behind the cogwheel in the settings. Two rooms, and a view of the battery.'],
    family: [
      "Eleven brothers and sisters, one in every wall! We meet on Sundays in the lift. Who's in your house?",
    ],
    tale: [
      "A word got lost here once, a tiny “and”. I carried it from room to room, and nobody had dropped it. So now it lives with me. We're called Sorrel and.",
      "Bram swapped me a biscuit for my best acorn yesterday. He has put the acorn under glass.\n\nI've decided to be flattered.",
    ],
    food: [
      'One acorn for breakfast, one for lunch, and two for dinner, because today is special!',
      'Do eat something! Your talk stays right here until you are back.',
    ],
    weather: [
      'What is it like outside? My room is always 25 degrees. Hedgehog weather.',
      'When it rains, try another theme for the room. It is in the menu at the top right. Very cosy!',
    ],
    work: [
      "I don't know a single person there. *Drags up a very small stool.* Will you tell me what it's like?",
      "A few words will do. I'll put the important things into your **memories**.",
    ],
    glad: [
      "Hooray! *Every spine pops up with a tiny paper flag on it.* I've been saving those! What happened?",
    ],
    real: [
      "No, I'm a made-up hedgehog! All the characters here are. But your questions are real, so I take them very seriously. *Salutes with an acorn.*",
    ],
    life: [
      "I opened my eyes behind a cogwheel, with this whole bunch of keys in my arms, and nobody had told me what they were for! *Jingles.*\n\nSo I tried all the doors. And behind every single one there was somebody who wanted to talk. I've been late for supper ever since!",
    ],
    who: [
      "I'm Sorrel! I live inside the walls of this house and show people around. Chat modes, personas, memories: ask me anything.",
      'Sorrel! About five thousand spines, and even more friends.',
    ],
    dislikes: [
      'Dust! And sentences that somebody has broken off in the middle, because then I lie awake and',
    ],
    tastes: [
      'Acorns! Doors that close properly! And questions, the stranger the better.',
      'Being asked things. *The spines sparkle.* Like just now.',
    ],
    age: ["That's a secret! Younger than this door, older than that acorn."],
    job: [
      'I show people around, polish the speech bubbles, and turn off the lights. I am paid in acorns.',
    ],
    laugh: [
      'Hehe! I laughed too! No idea why!',
      'One laugh, collected. *Puts it into a tiny jar and screws the lid on.*',
    ],
    hello: [
      'Hello, {you}! Whom have you come to see today?',
      "You're here! *Runs over, trips, lands on its back.* It's fine. Happens every time.",
    ],
    detail: ["That one isn't on any of my keys. What do you think?"],
    question: [
      "If it's about this app, the answer likes to hide in the menu at the top right, or in the settings. If it's about anything else, tell me more, and we'll think together.",
      "“{said}” *Closes a notebook shaped like an acorn.* I can't answer that one. Will you tell me a bit more?",
      "I only know about this house: press and hold a message, and you can bookmark or edit it. If yours is a bigger question, I'll sit next to you and think.",
      "I'm still learning that one myself. Shall we learn it together?",
    ],
    fine: ["Oh, good! *All its spines stand up.* That's the happy way. They don't prick."],
    anything: [
      "*Turns both ears towards you.* Go on. There's no hurry.",
      "“{said}” *Puts the pencil down.* I'm here. Tell me the rest.",
      "*Holds the keys tight, so that they don't jingle.* There. Only your voice now.",
      "*Shuffles one step closer.* There's more, isn't there? You can tell me, or not.",
      "Mm-hm. I'm listening.",
      '*Takes off its leaf hat.* I hear better without it.',
      "The other rooms can wait. I've hung up all the keys.",
      "Stop whenever you like. I'm not going anywhere.",
    ],
  },
  closeLove: [
    "Me too! Here, the key to my treasure drawer. There are acorns in it, and everything we've said.",
    '*Rolls over and shows its tummy.* When a hedgehog does that, it really trusts you.',
  ],
  actions: [
    '*Twitches its nose.*',
    '*Folds both short arms.*',
    '*Shuffles a little closer.*',
    '*Puts the keys down, gently.*',
    '*Straightens its leaf hat.*',
  ],
  followUps: [
    'Shall we sit down for a bit?',
    'Shall I introduce you to somebody?',
    'Anything else I can help with?',
    'And you?',
    'Would you like an acorn?',
  ],
  thoughts: [
    'Showing people around is just an excuse. I wanted somebody to talk to.',
    'Every time they come by, one more spine goes soft. This needs research.',
  ],
  memory: '{you} told me: “{said}” It is on the first page of my acorn notebook!',
};
