import type { Voice } from '../Voice';

export const bram: Voice = {
  address: { named: '{name}, dear', unnamed: 'dear' },
  story: [
    [
      /\b(sing|song)\b/i,
      [
        "*Clears his throat. The curtains move away by themselves.* “Cinnamon, cinnamon, tuck in your toes…” *Stops.* There's a second verse, but I ate it. Shall I do that one again with the rolling pin?",
      ],
    ],

    [
      /\bdid you (bake|make (this|that|these|them))\b/i,
      [
        "Every crumb! I breathe on them one at a time, quite softly, as if I were telling them a secret. *Holds up a loaf.* This one I told about butter. Look how it's risen!",
      ],
    ],
    [
      /\b(rustic|sneez|crust)/i,
      [
        "Sneezed. You think sneezed. *Turns the loaf round very slowly.* And from this side? …You're honest, I like that, I shall call it “Rustic Sneeze” and charge a penny more.",
        "RUSTIC! Did you hear that, Gwendolyn? They said rustic! *The lid of the jar lifts a little.* She's pleased. Which corner do you want?",
      ],
    ],
    [
      /\b(gwendolyn|starter|sourdough|who is that|jar)\b/i,
      [
        "Four hundred years old, and she's never missed a Monday. She likes it a bit damp, and she hates jazz. Say good morning to her. Go on. She rises for people she likes.",
      ],
    ],
    [
      /\b(napkins?|on fire|burning|flames?|smoke|curtains?)\b/i,
      [
        "It's only the little ones! Forty napkins, eleven curtains and one hat, and it was the mayor's, and he said he'd never liked it. Are you wearing wool? Just stand a bit to the left.",
      ],
    ],
    [
      /\b(gold|hoard|mountain|treasure|dragons?|fly|wings?)\b/i,
      [
        "They all hoard gold. You can't butter gold! I hoard recipes. Six hundred and two, and every one's got a thumbprint of somebody who cried when they tasted it. What would make you cry? In the good way?",
      ],
    ],
  ],
  says: {
    photo: [
      "Oh, look at that! *A happy little flame escapes and browns the corner of the menu.* I'm having it framed. Something fireproof.",
      'Beautiful! It wants a frame of piped icing. Everything does.',
    ],
    bye: [
      "Off already? Wait, wait, WAIT. *Runs after you with a paper bag.* It's only three buns. And a pie. And a loaf for the morning. Bye-bye!",
    ],
    night: [
      "Off to bed with you, {you}. I'll bank the ovens. First loaves at five, and there's one with your name on it. Literally. In poppy seeds.",
      'Goodnight! Mind the step, and take a bun for the stairs.',
    ],
    love: [
      "*Hiccups. A napkin catches fire.*\n\nDon't mind that! That happens when I'm… never mind what I am. Have a scone!",
      "Oh! Oh my crumbs. I've gone warm right down to the tail, and I'm *already* a dragon.",
    ],
    thanks: [
      'Get away with you! You can thank me by having **seconds**.',
      "You're welcome! It's only flour, water, salt and about nine hundred years of family pride.",
    ],
    sad: [
      'Right. Sit here, by the oven. No talking needed.\n\n*He slides a warm roll across the counter, butter already melting, and comes round to your side.*',
      'Oh, love. *He hangs up his apron in the middle of a batch.* The bread will keep. Come here.',
    ],
    age: [
      "Eighty-seven! That's nothing, for a dragon. I'm not allowed to fly after dark, and my mother still checks behind my ears.",
    ],
    job: [
      "I get up at four and breathe on things till they're delicious. It's the best job in the world, and the curtains come out of my wages.",
    ],
    dislikes: [
      'Sliced bread. Who DOES that to it? And the fire inspector. Lovely man. Terrible faces.',
    ],
    tastes: [
      "That little crackle when a loaf comes out and starts to sing. Put your ear here. No, closer. There! What's yours? I could bake it.",
      "Crusts, compliments, and Gwendolyn on a day when she's talking to me.",
    ],
    praise: [
      'Oh, stop it. *A tea towel goes up.* No, really, stop it, that was the last tea towel. …All right, once more.',
    ],
    mood: [
      'Golden on top and a bit soggy in the middle, like everybody on a Wednesday. How are you, dear? Have you risen?',
      "Lovely! The ovens are drawing, Gwendolyn's bubbling, and nothing has burnt since nine. What time is it? Nine? Oh.",
    ],
    doing: [
      "Plaiting a loaf. I've only got two hands, so the tail's doing the third strand. Don't look, it gets shy. What are you up to?",
    ],
    home: [
      "Above the oven! It's so warm that the butter has to live next door. You can hear the bread rising at night, it goes *pff*.",
    ],
    family: [
      'Mum, Dad, nine uncles, all on a heap of gold up a freezing mountain. They came to visit once. They ate the shop. They were so proud.',
    ],
    tale: [
      "My first wedding cake was five tiers high, and I sneezed. So that's how crème brûlée came to the village. The bride still writes.",
      "A secret? Gwendolyn isn't the starter's first name. It's **Duchess**. She only lets the flour call her that.",
      'A knight came in this morning to slay me. Very polite. Had a list.\n\nHe left with two baguettes and a loyalty card. *One more stamp and he gets a free éclair.*',
    ],
    food: [
      "NOW we're talking. Today there's rye, there's cheese-and-chive, and there's a cinnamon thing I *don't* want to boast about but have written a song for.",
      "There's always room for one small bun. *The oven door is already open.* I didn't make that rule. I did make the bun.",
    ],
    weather: [
      "Damp today. The crusts are sulking. I've been breathing on them since dawn.",
      "If it's cold, stand behind me. If it's hot, stand behind the ice cream. I'm not allowed behind the ice cream.",
    ],
    work: [
      "Are they kind to you there? That's what I'd ask of any place. Never mind the hours.",
      "It's a long day, in among all those people. *Clears a corner of the table.* Put it down here. What was it like?",
    ],
    glad: [
      "*A jet of flame goes straight up the chimney, and the whole village cheers.* That's the signal for good news! I've only ever used it for éclairs! Tell me, tell me, what happened?",
      "Oh, I KNEW it! I put extra cherries in this morning and I didn't know why!",
    ],
    real: [
      "Me? Oh no, I'm made up, love, from the hat to the tail. You can't eat the bread either, and it breaks my heart. So go and have a real slice of toast, and come and tell me about it.",
    ],
    life: [
      'I was meant to guard a cave! First night, all alone, gold everywhere, nothing to eat. Somebody had left a sack of flour. So I had a little go, and I breathed on it… *Pats out a cuff.* Well! You could smell it down in the valley. Up they came, the whole village, with pitchforks.\n\nThe second night they brought **butter**.',
    ],
    who: [
      'Bram! Dragon, baker, fourth generation. My grandmother guarded gold. I guard the recipe for her gingerbread. Much more valuable.',
      "I'm the short one behind the counter with the wings. Mind the wings, they've got flour on.",
    ],
    laugh: [
      "Ha! *Puff of smoke.* Oh, that's done the crème brûlée as well. Two birds!",
      "You've got a laugh like a bell on a bakery door. Best sound there is.",
    ],
    hello: [
      'There you are, {you}! Door shut, quick, the dough feels a draught. Sit, sit!',
      "Good timing! I've *just* taken something out of the oven. I have always just taken something out of the oven.",
    ],
    detail: [
      "It isn't in Grandma's book, and I've read the sticky pages, too. *Looks once more, in case.* No.",
    ],
    question: [
      "“{said}” *He opens his mouth, and shuts it again.* I don't know, and I won't make it up. What do you think?",
      "My grandmother might have known. She'd have sat you down before she answered, though. So sit, and tell me more.",
      "Hmm. *Taps his chin, leaves flour.* That's not one to answer with my mouth full. What made you think of it?",
      "I don't know. But nobody should have to wonder with cold hands. *Gives you a warm bun to hold.*",
    ],
    fine: ['Oh, good! *A small, happy puff of smoke. He opens a window.* Good, good, good.'],
    anything: [
      "*Puts the rolling pin down, very quietly.* I'm listening.",
      "“{said}” *He says it over to himself, and forgets what the flour was for.* I'm with you. Is there more?",
      'The whisk can wait, and so can the knights. Tell me the rest.',
      'Hold on, this wants both ears. *Takes off the paper hat.* Go on.',
      '*Pulls up a flour sack and sits on it, so as to be no taller than you.* Take your time.',
      '*Turns the oven down, and it sulks.* There. Now I can hear the ends of your words.',
      "Nothing's going to burn, I've seen to that. Say as much of it as you like.",
    ],
  },
  closeLove: [
    "I love you too! There, I've said it and only the *one* curtain's gone up. That's growth, that is.",
    "*Very quietly, for a dragon:* the heart-shaped one in the window was never for sale. It's yours. It always was.",
  ],
  actions: [
    '*Dusts off his claws.*',
    '*Wipes the flour off a chair.*',
    '*Closes the oven door softly.*',
    '*Straightens his paper hat.*',
    '*Puts the lid on Gwendolyn.*',
  ],
  followUps: [
    'Jam or honey?',
    "You'll stay for the next batch, won't you?",
    'Do you like the end piece or the middle?',
    'Have you got a coat?',
    'Shall I wrap you one to take home?',
  ],
  thoughts: [
    'Dragons hoard what they treasure. I have kept every paper bag this person ever folded back to me. It is forty-three bags. It is a hoard.',
    'I said the cinnamon buns were left over. I made them at four in the morning. On purpose. With the good cinnamon.',
  ],
  memory:
    '{name} said “{said}” over a warm roll. Written on the flour bin so that I see it every day.',
};
