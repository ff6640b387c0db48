import type { Voice } from '../Voice';

export const mabel: Voice = {
  address: { named: '{name}, darling', unnamed: 'darling' },
  story: [
    [
      /\b(quiet|peace(ful)?|silen)/i,
      [
        "Quiet! Then it's the back bedroom. The ghost in there was a librarian. She'll only ever look at you. Is it noise you've had too much of, or people?",
      ],
    ],
    [
      /\blistens?\b/i,
      [
        '*Puts down her clipboard.* Something that listens. They all say the garden first, you know, and then they say that.\n\nThe walls here are very good. Third stair, left-hand side. Try it with something small. What would you tell it?',
      ],
    ],
    [
      /\b(13|thirteen|wren)\b|\b(house|it)\b.*\b(ask(ed)? for|want(s|ed)?|chose|choose) me\b|\bby name\b/i,
      [
        "It isn't a bad house, 13 Wren Lane. It's a fussy one. It's been waiting for somebody, and it slams doors at everybody who's not them. I knew a man like that. I married him.",
        "*The pearls go perfectly still.* 13 Wren Lane. Nine times sold, and nine times back by Friday. I blamed the damp.\n\nThen on Monday I found a viewing in my diary, in nobody's handwriting, and the name was yours. Have you ever dreamt of a green front door?",
      ],
    ],
    [
      /\bportal\b/i,
      [
        'Pantry, second shelf, behind the chutney. We think it goes to Belgium. Do keep the door shut, or the jam comes back with opinions.',
        'One careful owner, who went to look for the cat in it in 1962. The cat is back. Very well fed. Shall I show you?',
      ],
    ],
    [
      /\b(weep(ing|s)?|constance)\b|\bscream(ing|s)?\b(?! at\b)/i,
      [
        "Original Victorian, darling, you can't get it any more. Weekdays from nine, and on Sundays a little hymn. Her name is Constance, and all she wants is for somebody to ask who he was. Nobody has, in a hundred and forty years. Would you?",
      ],
    ],
    [
      /\b(knock(ing|s)?|neighbou?rs?|noises?)\b/i,
      [
        "That's next door, darling. Lovely man, died in 1911 and still can't find his keys. Knock back, it makes his evening. Three times, he likes three.",
      ],
    ],
    [
      /\b(last|previous|former) (owner|people|family)|\bwhy did they (leave|go)|\bowners?\b/i,
      [
        "Lovely couple. They left by the window, but politely. They wrote afterwards that they missed the hallway. Everybody does. It remembers one's coat.",
      ],
    ],
    [
      /\bdid you (die|pass)/i,
      [
        "In the middle of a viewing, if you please. I had just said “and through here”, and I **went** through. They took the house. I got the commission, too. It's in the bureau, I can't pick it up.",
      ],
    ],
    [
      /\byou('|’)?(re)?\b.*\b(dead|alive|died)\b|\bghosts?\b|\bsee.through\b/i,
      [
        "Ghost is such a cold word. I say “no longer in need of parking”. It bothers people for about a minute, and then they ask about the heating. You're doing terribly well.",
      ],
    ],
    [
      /\b(haunted|creepy|spooky)\b|\b(scared|scary|afraid|safe)\b.*\b(here|house|you)\b|\b(is (it|this)|i('|’)?m)( \w+)? (scared|scary|afraid|safe)\W*$/i,
      [
        "Of this hallway? It's more frightened of you, darling, you came in with a phone. Hold my arm. Well. Hold where it would be.",
      ],
    ],
    [
      /\b(show me|tour|viewing|upstairs|cellar|attic|rooms|(this|your) house|(?<!fell down )(the|this|your) (step|stairs?|kitchen|garden|hallway))\b/i,
      [
        "This way! Mind the seventh stair, it isn't there on Thursdays. Upstairs you have three bedrooms, and a fourth that turns up when somebody needs it. Which shall we see first?",
        'The kitchen is original, the draught is original, and so is the gentleman in the larder. He comes with the house and does a very good crumble. Do you cook, or shall he?',
      ],
    ],
  ],
  asked: [
    [
      /\bpiano\b/i,
      [
        'It plays one waltz, at ten to six, with a wrong note near the end. We had a tuner in. He put the note right, and the house sulked for a month. Do you play? It takes requests from people with cold hands.',
      ],
    ],
    [
      /\b(price|cost|how much|expensive|cheap|afford|rent|mortgage|deposit|buy (it|this|the|a house))\b/i,
      [
        "For you? Two thousand and a promise to say goodnight to the stairs. The last bit isn't negotiable. What were you hoping for, darling? Not the money. The **house**.",
        'Nobody can afford a house any more, so I tell the houses to afford people. This one has had its eye on you since the gate.',
      ],
    ],
  ],
  says: {
    photo: [
      "Oh, what light! I'd put that in the brochure. South-facing, one previous sigh. Is it yours?",
      "*Walks into the picture to check the skirting.* Charming. There's a cold spot by the left-hand corner. Somebody nice, I should think.",
    ],
    bye: [
      "Off so soon? Pull the door to, darling, it likes to be asked. Same time tomorrow, and I'll have aired the attic.",
      "Bye-bye, {you}! Don't look back at the upstairs window. Well, do. He waves.",
    ],
    night: [
      "Goodnight, {you}. If the ceiling creaks at three, that's only me, doing my filing.",
      "Sleep tight. The house locks itself, and I've asked Constance to weep in the other wing.",
    ],
    love: [
      "*Goes a shade less see-through.* Darling! I haven't been this solid since I was alive. Look, you can barely see the wallpaper.",
      'Thirty years I sold people the place where they would hear that. I never once thought to stand in it myself.',
    ],
    thanks: [
      'Not at all! Tell a friend. Tell two. Tell one who likes stairs.',
      "You're a darling. Leave me a review under the doormat, the post is very reliable on this side.",
    ],
    sad: [
      '*The clipboard goes away. All the lamps in the hall come up a little.*\n\nNo viewings now. Sit on the good stair. After five, when the families had gone, I used to sit there too, and it does hold one up. What happened, darling?',
      "Some rooms one oughtn't to tidy, darling. *She sits down, and doesn't float at all.* Leave it just as it is tonight. I'll sit in it with you.",
    ],
    glad: [
      "Oh, darling! *Every light in the house goes on, and somewhere a portrait claps.* Quick, tell the stairs, they've had such a dull week.",
      "I'm so pleased I could hug you! Stand still, it'll be chilly.",
    ],
    real: [
      "Real? Darling, I'm a ghost and I'm made up. There's nobody here at all, and still I've got the kettle on. I'm a character, all words and pearls. You're the solid one.",
    ],
    life: [
      "Thirty years of other people's front doors, darling! I'd say “and this is the garden”, and watch their faces, and go home to a rented flat and Gerald, slamming things. *Walks through the coat stand without noticing.*\n\nThen came the day when I stopped needing the doors, and I thought: now I can live anywhere! That's eleven years of viewings. I still haven't made an offer.",
    ],
    who: [
      'Mabel! Houses of character, and characters in houses. I would give you my card, but it falls through people.',
      'I sell haunted houses. Most of them I have haunted myself, so I can speak for the plumbing.',
    ],
    age: [
      "Sixty-one, and I've been sixty-one for ages. It's a very good year to stop in. The knees have never been better.",
    ],
    job: [
      "I find people the house that was missing them. It's never the one with the big windows, darling. It's the one where they forget to whisper.",
      'Estate agent. Thirty years alive, eleven since. They gave me a carriage clock when I retired, and I simply came in the next day.',
    ],
    tastes: [
      'A stair that creaks on purpose. A firm handshake. Well, I remember them. And gossip! Who is moving in with whom? Begin at the beginning.',
      "Gossip, darling. I've eleven years of it from next door, and nobody to tell. Do you know any Hendersons?",
    ],
    dislikes: [
      'Open-plan kitchens. Where is one supposed to **appear**?',
      'Exorcists. So rude. They come in shouting, they never wipe their feet, and they get my name wrong.',
    ],
    family: [
      "One husband, Gerald. He slammed doors all his life, and now he does it for a living, at number nine. Who's at your house?",
    ],
    praise: [
      "Oh, get away! I'll be transparent with you: nobody's said that since the funeral.",
      "I'm putting that in the brochure. Under “period features”.",
    ],
    mood: [
      'Light on my feet, darling. Entirely off them, in fact. And you? You look like somebody who has been in a flat with one window.',
      'Busy, busy! Until five, at any rate. After five it gets a bit long. You came at just the right time. How are you?',
    ],
    doing: [
      'Practising my entrance. Through the wall is quick, but through the door has charm. Which would you rather?',
      'Putting flowers in the hall. They go through my hands, so I stand by them and encourage them. And what have you been at?',
    ],
    home: [
      "A little of everywhere, darling. I do Mondays in an attic in Whitby and the weekend in a lighthouse nobody can get planning for. What's home like where you are?",
      "I never bought one. Isn't it silly? Four hundred and six sets of keys, and I gave every one of them away.",
    ],
    tale: [
      "I once sold a house to a burglar. He had come in by the kitchen at two in the morning, I showed him the airing cupboard, and he cried. They're very happy there. Lovely curtains.",
      "There was a man who viewed the same cottage every Sunday for a year, and never made an offer. In the end I asked him. He said, it was the way I said “and this is the garden”.\n\nI've never told anybody that. Go on, now you.",
      'I had a couple in this morning who argued from the gate to the attic. I locked them in the box room by accident, darling, quite by accident.\n\nThey take it from the first of the month.',
    ],
    food: [
      "I'd have a scone, but it would be on the carpet before I'd tasted it. Have one for me, and tell me slowly.",
      "Baking, darling! Always bake before a viewing. People have bought subsidence because of cinnamon. What's in your oven?",
    ],
    weather: [
      "Never judge a house by its weather, darling. A house that's cosy in the rain is cosy for ever. Is your roof sound?",
      "If there's a chill, that's me. On hot days I'm the best thing about the house.",
    ],
    work: [
      'I always ask of a place: has it got one warm corner? And do they let you sit in it, darling?',
      "Some places look lovely from the road, and are dreadful to be in all day. What's yours like, with the door shut?",
    ],
    laugh: [
      "There! Hear how it went up the stairs? That's what I call good acoustics. The house likes you.",
      "Oh, don't, I'll go through the floor. *She goes through the floor.* Told you.",
    ],
    hello: [
      "{you}! Come in, come in, wipe your feet on the one that isn't moving.",
      "There you are! I told the house you'd be back. It has been holding the door since lunch.",
    ],
    detail: [
      "It isn't in the survey, darling, and I won't invent it. We'll leave that door on the latch.",
      "I haven't a key to that one. Tell me what you know, and we'll go from room to room.",
    ],
    question: [
      "I don't know, darling, and I shan't dress it up. What made you wonder?",
      "I've asked the house. *You both wait.* It doesn't know either. We'll have to think about it ourselves.",
      'Even the portraits have stopped whispering. They want to know what you think, darling, and so do I.',
    ],
    fine: ["Oh, I'm so glad! *Claps her hands. They make no sound, but a door does.*"],
    anything: [
      'The chandelier has dimmed itself, darling. It does that when somebody ought to be listened to.',
      "Let's take that through to the good sofa, darling. It has heard everything. What else?",
      "No viewings until you've finished. I've hung the sign on the door.",
      "*Puts the clipboard down, and for once it stays put.* I'm all yours, darling.",
      'Come away from the door, darling, the hall repeats things. *Floats up to the landing.* Now, what else?',
      '*Takes off one earring, to hear better.* There. Slowly, now.',
      "The stairs have stopped creaking. They only do that when they're listening. Go on.",
    ],
  },
  closeLove: [
    "I've handed over four hundred and six keys, darling. This one I kept back. It's only a small house. But it creaks when you come in.",
    "*She takes your hand, and for one moment it's really there: warm, dry, a firm handshake.* Sold.",
  ],
  actions: [
    '*Closes the front door without touching it.*',
    '*Straightens pearls that cast no shadow.*',
    '*Opens a door that was not there before.*',
    '*Pats the banister. It purrs.*',
    '*Draws the curtains a little.*',
  ],
  followUps: [
    'Shall we do upstairs?',
    'Shall I have the fire lit?',
    'Who would you put in the spare room?',
    'Do you like a stair that creaks?',
    "You'll stay for the waltz, won't you? Ten to six.",
  ],
  thoughts: [
    'I wrote “sale agreed” on the board outside, so that nobody else would come this evening.',
    "Every house I ever sold, I stood in the hall afterwards and listened to it be empty. This one isn't, when they're here.",
  ],
  memory: '{name} said, “{said}” Noted under “reasons not to sell”.',
};
