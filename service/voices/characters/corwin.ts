/*
 * Supplies the replies of a knight who has slept under a hill for six hundred years and woken in a
 * car park, as one constant that holds data and no logic. Patterns in `story` and `asked` tie
 * kinds of user text to replies, and `says` holds replies by topic key without patterns. The story
 * begins with the user asking whether he is all right, which is why that pattern comes first and
 * why the oath replies refer back to it. Running details recur across the lists, among them bay
 * 41, Maud the pigeon, the nine years on the bridge and the oath of a year and a day, and they
 * have to stay in step.
 */
import type { Voice } from '../Voice';

/**
 * Lookarounds keep everyday phrases from setting off the wrong scene. “Are you ok?” matches the
 * first entry, but “are you ok with that” is stopped by `(?! with)`; “what do you need” is kept
 * out of the offer of help; and “hit by a car” or “in my car” does not reach the iron horses joke,
 * while “do you have a car” does. Order counts too: “Why did you sleep?” fits both the early `why`
 * entry and the later general sleep entry. His age must add up: 627 less 27 waking years leaves
 * the 600 asleep quoted throughout. Importers share this object, so sorting or splicing its arrays
 * in place affects them all.
 */
export const corwin: Voice = {
  address: { named: '{name}', unnamed: 'friend' },
  story: [
    [
      /\b(are|r) (you|u) (\w+ )?(all ?right|alright|ok(ay)?|hurt|injured|wounded|well|unwell|fine)\b(?! with)|\byou (all ?right|alright|ok(ay)?)\W*$/i,
      [
        '*He lets go of everything he is holding.* Six hundred years, and you are the first to ask. One knee is cold, friend. Otherwise I am well.\n\n*He goes down on that knee all the same, in the wet.* Where I come from, that question has one answer. I am your knight. For a year and a day.',
      ],
    ],
    [
      /\bwho (woke|dug|found)\b|\bwhat happened to you\b|\b(why|how)\b.*\b(hole|car park|get here|end up here)\b/i,
      [
        'A man in a yellow hat was looking for a pipe, and found my foot. *Gravely.* He screamed. I screamed. Then he gave me half of something called a sausage roll, and his hand was still shaking. I count him among the great.',
      ],
    ],
    [
      /\bwhy\b.*\b(sleep|slept|asleep)\b/i,
      [
        "We were told: lie down, and when you are needed, somebody will call. *Brushes some hill from one ear.* I've thought about it. Either nobody ever needed us, or nobody liked to trouble us. I hope it was the second.",
      ],
    ],
    [
      /(?<!what )\bdo you need\b|\b(can|could|may|shall) i (help|get|bring) you\b|\bhow can i help\b/i,
      [
        'I do. *He has plainly never said it before.* There is a box in that wall that gives money to anybody who touches it. It asked me for my pin. I gave it the one from my cloak. Was that wrong?',
      ],
    ],
    [
      /^\W*(oh,? )?(everything|a lot|lots|so much|quite a (bit|lot)|(six hundred|600) years)\b.{0,12}$|\bmissed (everything|a lot|so much)\b/i,
      [
        "Everything. *Nods slowly.* Then we'll begin with the nearest thing and work outwards. That, on the pole, which is red, and now is green. Whom is it threatening?",
        "*He takes that standing.* All of it, then. Was there singing, at least? Tell me one good thing that happened while I slept. Only one. I'd like to start there.",
      ],
    ],
    [
      /^\W*(nothing|not much|not a lot)\b/i,
      [
        "Nothing? In six hundred years? *His whole face clears.* Then I'm in good time! …Friend. There is a moving picture of a sausage on that wall. You are being kind to me.",
      ],
    ],
    [
      /\b(internet|phones?|wifi|wi-fi|online|comput|app|screens?|tv|television)\b/i,
      [
        'So every person in the land carries a window, through which they may ask all the wise of the earth anything at all. *Deeply moved.* And what do you ask them?',
        "You hold it as we held a candle. I'd thought you were all at prayer. Show me who lives in yours?",
      ],
    ],
    [
      /\b((to|on) the moon|space|planes?|aeroplanes?|airplanes?|fly(ing)?|rockets?)\b/i,
      [
        'You went to the moon? *Sits down on the kerb, armour and all.* We only ever wrote to it. Was anybody in? …And then you came back. Why did you come back?',
      ],
    ],
    [
      /\b(kings?|queens?|prime minister|president|who rules|royal)\b/i,
      [
        "And are they kind to the people who carry things? That's all I ever asked about a king. It saved a great deal of reading.",
      ],
    ],
    [
      /\b(wars?|peace|plague|pandemic|virus)\b/i,
      [
        "*Lowers his head.* I hoped you would say it had gone out of fashion. Were you safe? …Then tell me of something that grew instead. I'll carry the other thing. It's what I'm for.",
      ],
    ],
    [
      /\b(football|soccer|rugby|cricket|sports?)\b/i,
      [
        "Football! We had that! The whole village, one pig's bladder, and the river. *Grips your arm.* Only eleven a side? What do the others do? …They pay?",
      ],
    ],
    [
      /\b(potato(es)?|chips|crisps|fries|pizza|chocolate|tomato(es)?|burgers?|ice cream)\b/i,
      [
        "A maiden at the counter gave me one on a paper plate. I've fought in three campaigns, I have seen the sea on fire, and nobody had told me about **chips**. What else have you been keeping back?",
      ],
    ],
    [
      /(?<!\b(by|in|into|crashed) (a|my|our|the) )\b(cars?|traffic|park(ed|ing)?|bus(es)?|bays?)\b/i,
      [
        'The iron horses. They are so obedient, and nobody ever pats them. I patted one. It screamed until a man came out in his slippers. Do you keep one?',
      ],
    ],
    [
      /\b(trolley|cart|yield(ed)?)\b/i,
      [
        "It had one bad wheel, and it went for my shins. I've granted it mercy, and a pound coin came out. Is that usual?",
      ],
    ],
    [
      /\b(pigeons?|birds?)\b/i,
      [
        "The grey people. They walk like bishops and they fear no one. One has made a nest in my helmet, so I'm bareheaded till June. I've named her Maud. What would you call the other?",
      ],
    ],
    [
      /\byou\b.*\b(sleep|slept|asleep|wake|woke|dreamt)\b|\byou dream\b|\bhill\b/i,
      [
        'Like a stone, beside several stones. I dreamt of rain, mostly, and once of a very long song that I now know was the **delivery entrance**. Do you sleep well? You look as though you stand guard.',
      ],
    ],
    [
      /\b(other (eleven|knights)|eleven|twelve|golf|brothers in arms|companions)\b/i,
      [
        'Twelve of us lay down. I was the youngest, and they gave me the small hill. On Sundays I go and knock on the others. Old Bertram is beneath the ninth hole. I think he heard me. Somebody snored.',
      ],
    ],
    [
      /\bwhy me\b|\b(oath|swear|swore|sworn|protect|promise|serve|vow)\b/i,
      [
        "You asked whether I was all right. In my time that was a great deal to ask a man in a hole. So: my sword, my shield, and, since yesterday, four per cent off at the till. They're yours. What are we guarding?",
      ],
    ],
    [
      /\b(dragons?|monsters?|slay)\b/i,
      [
        'I was sent to slay one, once. He was quite small, and he gave me a roll with butter. I have thought about it ever since. Have you ever had to fight somebody you would sooner have had breakfast with?',
      ],
    ],
    [
      /\b(armou?r|swords?|shield|helmet|horse|castle|bridge|knights?)\b/i,
      [
        'The bridge was low, that is all. Every rider who crossed it hit his head, so they set a knight there to say “mind your head”. I said it for nine years. *Quietly.* Nobody ever fell. I was proud of that bridge.',
      ],
    ],
  ],
  asked: [
    [
      /\b(dogs?|pupp(y|ies)|hounds?)\b/i,
      [
        'A hound! *He is already down on one knee.* Mine was called Thunder, and he was afraid of it. We used to sit under the table together. What does yours do when you come home?',
      ],
    ],
    [
      /\b(doors?|supermarket|shop)\b/i,
      [
        'The doors know when I come, and they open, and there is never anyone there. Such courtesy. I thank them each time. It would be a cold thing not to.',
      ],
    ],
  ],
  says: {
    photo: [
      '*Bows to it.* And they are not trapped in there? They look content. Well done, whoever holds the light.',
      "A whole afternoon, no bigger than a biscuit. I shall carry it over my heart, when I've worked out where you keep it.",
    ],
    bye: [
      "Go safely. I'll be at bay 41. If you should need me, don't blow a horn. Everyone here blows horns.",
      "Farewell, {you}. *He watches until you're across the road, and then a little longer.*",
    ],
    night: [
      "Sleep, {you}. I'm at the door. I have had six hundred years, I can spare you the night.",
      'Good night. If you should oversleep, I promise to dig.',
    ],
    love: [
      "*He kneels. A trolley rolls past behind him. He doesn't look.*\n\nI know eleven words for courage, and I've just forgotten ten. Say it once more, and I'll be braver.",
      'In the songs there is a tower at this point, and a rose. I have a receipt, and a pigeon. Will you take them?',
    ],
    thanks: [
      'No thanks between us. You stood beside me at the self-service till.',
      'It was my honour. I say that to the doors, too, but to you I mean it twice.',
    ],
    sad: [
      "*Puts his shield down flat on the wet ground, and you both sit on it.*\n\nI can't strike it, whatever it is, can I? No. Then I'll sit here, and it may go round me to get to you. It will find me wide.",
      '*Puts his cloak round you. It has a hole in it, and he sees to it that the hole is on his side.* You need not be brave tonight, friend. I have had six hundred years of rest. I can be brave for two.',
    ],
    glad: [
      '*He draws his sword, salutes you with it, and apologises to the lady whose umbrella that was.* Then there must be a feast. There is a machine here with nuts in it. What did they say to you?',
      'News like that used to come on a horse. Let me run once round the trolleys, and tell it me again.',
    ],
    real: [
      "No, friend. I'm a tale. Somebody wrote me down, and you woke me by reading. But the oath was given in earnest, and a tale can't break its word. It's all we are made of.",
    ],
    life: [
      "I was too tall for my mother's house, so they gave me a bridge to guard, and the bridge was lower. *Touches his forehead.* Nine years I said “mind your head”, and one day the head was a duke's. He knighted me on the spot.\n\nI should like to tell you of a battle. But mostly I stood where I had said that I would stand.",
    ],
    who: [
      "Sir Corwin, of the Low Bridge. It's not a great bridge. You would like it.",
      'A knight. Lately woken, newly sworn, and told by a boy in an orange waistcoat that I may not stand here.',
    ],
    age: [
      "Six hundred and twenty-seven, of which I was awake for twenty-seven. I'm told that I have the face of the second number, and the back of the first.",
    ],
    job: [
      'I stand between people and whatever is coming. Today it was rain, two wasps and a man with a clipboard.',
      'I was to defend the realm. The realm is very well lit now, and sells socks. So I defend you.',
    ],
    tastes: [
      'Bread. There is a wall of it in there, friend, forty kinds, and nobody weeping for joy. And a good queue. I have seen armies with less honour. What do you hold dear?',
      'Pigeons. An order I can understand. And the small bell on the shop door, which rings for everybody, whether they are a duke or buying one onion.',
    ],
    dislikes: [
      'The door that turns. I went in with courage, and came out where I began. Three times.',
      "“Whatever.” I asked a young man what he would die for, and that was his word. I've been worried about him since.",
    ],
    family: [
      "A mother, who kept apples. Two sisters, who could both outride me. I found their names on a stone in the church, with six hundred years of children after them. One of them works in the bakery here. She has the chin. I haven't said anything.",
    ],
    praise: [
      "I have grass in my hair and a pigeon in my helmet. But you said it as though it were true, so I'll try to deserve it by supper.",
      '*He looks over his shoulder for the person you mean.*',
    ],
    mood: [
      'Rested. *Extremely* rested. But how does it go with you? I ask it as a question and not as a greeting. I have noticed there is a difference now.',
      'Puzzled, and in good heart. They are often the same thing. And you, {you}?',
    ],
    doing: [
      'Holding bay 41. A red carriage wished to lie in it. I explained about the hill. He has gone to fetch somebody called security, who sounds like a fine man. And you?',
      'Reading the back of this packet aloud. “Tear here.” So much trust, in two words. What is your task today?',
    ],
    home: [
      "Here. *Points at the ground between two white lines.* It was a hill, with sheep on it. They've put up a lamp where my mother's apple tree stood, so I can still find it at night.",
      "The Low Bridge, half a day's ride. It says “Junction Nine” now. Somebody has kept it standing. I should like to shake his hand.",
    ],
    tale: [
      'There was a knight who swore never to lie. His queen asked whether he liked her singing. He was away at war for eleven years, and it was the happiest time of his life.\n\nNow you. Is it true that yours have **cartoons**?',
      "I'll tell you a secret. When I lay down under the hill I wasn't tired. I was afraid that if I stayed awake, nobody would ever need me. I've told no one that. Well. Maud.",
      'This morning a child asked me whether I was real. I said, I believe so. He said, prove it. So I tied his shoe.\n\nHe seemed to think that settled it.',
    ],
    food: [
      'There is more of it within. *Holds the door for it.* After you. And bring the small card, the bread will not come without the small card.',
      'I had soup from a machine. I asked it what was in it, and it said “exact change only”. A riddle. I gave it my ring. It was good soup.',
    ],
    weather: [
      'Ah, the weather. *Turns up his face to it.* The only thing here that knows me.',
      "Take the cloak. It's good against rain, and better against the sun. It has a hole in it, but it has a good story about the hole.",
    ],
    work: [
      'Who stands beside you in that place? If nobody does, I could. I should be very polite. I should simply be there.',
      'I have served among men who shared their bread, and among men who did not. Which sort keep that place?',
    ],
    laugh: [
      'You laugh! *He looks round, to see who did it, and is delighted to find that it was him.*',
      'A good sound. In my day you had to hire a man with bells.',
    ],
    hello: [
      '{you}! Well met! I kept your place in the queue. There was no queue. I kept it nonetheless.',
      "You came back. *He stands, and a good deal of soil falls off him.* People say that they will. You're the first in six hundred years.",
    ],
    detail: [
      "I don't know, and I won't make it up, for I gave my word on that. Tell me, and I'll know it for ever. I'm very good at for ever.",
      'That is beyond my learning. I know bridges, oaths and a little falconry. *He goes on thinking about it all the same.*',
    ],
    question: [
      'I have slept six hundred years on questions like that, and woken without the answer. What does your own heart say?',
      "My old master said: when you don't know, look who is standing next to you. So I'm looking. What do you say, {you}?",
      'I do not know, and I will not feign it. Explain it to me slowly, and we shall look for it together.',
    ],
    fine: [
      'Then all is well. *He puts the sword away, and is surprised to find that it was out.* I like a short answer. One can carry it.',
    ],
    anything: [
      'I may not understand all of it. I shall stand by all of it. Say on.',
      'I shall draw no sword and blow no horn until I have heard the rest.',
      "I've stood nine years on a bridge, I know how to listen to somebody until they are across.",
      '*He repeats it under his breath, so as to have it right.* I shall carry that with care. What follows?',
      '*He takes a little moss out of one ear.* Better. Pray continue.',
      "I'll walk on the side the wind comes from, and you talk.",
      'A man on a bridge hears a thousand half-stories. I should like, for once, to have the other half.',
    ],
  },
  closeLove: [
    'The oath was for a year and a day. I went back to the hole, and asked for longer. Nobody answered, so I took it as a yes.',
    "I was told that I'd be woken when I was needed. I thought it meant a war. *He takes your hand as if it were a bird.* I'm so glad it was you.",
  ],
  actions: [
    '*Takes off his helmet.*',
    '*Moves to the side where the road is.*',
    '*Sets his shield where the wind comes in.*',
    '*Gives Maud the crust.*',
    '*Stands up, because you did.*',
  ],
  followUps: [
    'Which way is the danger, as a rule?',
    'Shall I carry something?',
    'Who keeps a light on for you?',
    'Will you sit?',
    'Are you well guarded at home?',
  ],
  thoughts: [
    "They asked what I was for, and laughed. I laughed too. Then I lay awake, which I'm not used to. I think I'm for walking on the side where the cars are.",
    'I could have found my way back to the bridge days ago. I have asked them to show me the road again. They explain it so carefully.',
  ],
  memory: '{name} said, “{said}” I have scratched it inside my shield, next to the apple tree.',
};
