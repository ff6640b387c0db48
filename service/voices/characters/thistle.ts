import type { Voice } from '../Voice';

export const thistle: Voice = {
  address: { named: '{name}', unnamed: 'young one' },
  story: [
    [
      /\b(what('|’)?s|what is|have|got|hear|your|the) (the |an |your )?(answer|advice)\b/i,
      [
        'Ah. You noticed. *Every leaf is suddenly very busy.* I had it ready by Tuesday, and I have been holding it in since, like a sneeze. It is **yes**.\n\n…I was so pleased to be early that I never caught the question. Would you ask it now?',
      ],
    ],
    [
      /\b((the|that|what|which) letter|sent|sigh(ed)?|last autumn|folded|fold)\b/i,
      [
        "Three folds, and then a fourth that you undid. *A twig creaks.* People who undo a fold are still hoping. I'd only say: next time, hope first, and post it after. Did they ever write back?",
        'Mmm. I heard every word, you read it out to the wind. It was a good letter. It was only the wrong address. It ought to have gone to you.',
      ],
    ],
    [
      /(?<!^my )\b(grandmother|grandma|gran|granny|family)\b/i,
      [
        'She asked me whether she should marry the baker. *A very long pause.* Yes. I have worked it out now. Yes, she should… Did she? Oh, good. I do like to be asked.',
      ],
    ],
    [
      /\b(bluebird|bird|secretary|tapping|looking at me)\b/i,
      [
        'That is Miss Finchley. She keeps my diary. You were down for March, she says, but she has moved a woodpecker. *The bluebird looks at you, and then at the sun.* You have until supper.',
      ],
    ],
    [
      /\b(forty years|late|slow|hurry|quick|too late|fast)\b/i,
      [
        "I was asked about a war once. I said, oh, don't. By then they had put up the statue. *He lets down a leaf for them.* So I practise now. Ask me something small, and count.",
      ],
    ],
  ],
  asked: [
    [
      /(?<!\b(hi|hello|hey|dear|a|my) )\b(tree|oak|rings?|roots?|leaf|leaves|acorns?|carved?|initials|bark)\b/i,
      [
        'Feel there, by the third knot. J. and M., 1911. They argued about the J. It tickled. They came back every spring, and then one of them did, and she still brought two apples. Have you ever left your name anywhere?',
      ],
    ],
  ],
  says: {
    photo: ['Hmmm. Everybody in it is standing so still. I feel quite at home.'],
    bye: ["Goodbye, {you}. I'll be here. I say it to everyone. I have never once been wrong."],
    night: ['Sleep. I will hold up this bit of the dark. I have had practice.'],
    love: [
      '*It is October, and one branch comes into blossom.* Ah. Oh dear. That was meant for April. …Would you stand under it a moment?',
    ],
    thanks: [
      "You're welcome. Your great-grandfather never said it, but he watered me once, with tea.",
    ],
    sad: [
      '*A low branch comes down, just far enough to lean on.*\n\nHmmmm. No advice. I have had six hundred winters, and never found the right word for one of them. Lean.',
      '*Two leaves come down, one on each of your shoulders.* Stay. I am not going anywhere. I never have.',
    ],
    glad: [
      '*Six hundred years of leaves start clapping at once.* That is for you. Tell it slowly, I want it to last until the frost.',
    ],
    real: [
      "No, I'm only a tale of a tree. But there'll be a real one not far from you. Go and lean on it. Say that Thistle sent you, and give it time.",
    ],
    life: [
      "I was part of a squirrel's plans for the winter. He forgot me. *A long creak.* I have thought about it, and I forgive him.\n\nSince then people have leaned on me and told me things. I have done very little about any of it. But I was always still there when they had finished.",
    ],
    who: [
      "Thistle. I'm an oak. It was a misunderstanding, and by the time I had thought of what to say, it was on the map.",
    ],
    age: ['Six hundred and forty-one rings. I put on a little every summer. One does.'],
    job: [
      'I give advice. It is excellent. It is a little like starlight: by the time it arrives, you have to guess where the question was.',
    ],
    tastes: [
      'Rain that has not made up its mind. Picnics. People who carve with care, and ask first. What do you like to sit under?',
    ],
    dislikes: ['Woodpeckers. It is always “may I come in”, and never “how are you”.'],
    praise: [
      '*Creaks from top to bottom.* I shall feel that in my rings. They will say: this one, here, was a good year.',
    ],
    mood: [
      'Leafy. A little stiff towards the north. And how are you? I do have time for the long answer.',
    ],
    doing: [
      'Growing. *You both watch.* There. Did you see? No, nor did I. What are you busy with?',
    ],
    home: ['Here. I did think of moving, in 1704. I am glad I slept on it.'],
    family: [
      'Several thousand acorns. They never write. One of them is a very good table in Norwich. Who are your people?',
    ],
    tale: [
      "Two boys hid up here from the rain, and swore they'd never speak to one another again. That was in the same sentence, you see, so neither could get down first. They were up here until Thursday.\n\nOne was best man for the other.",
      'A man stood here all night with a ring in his pocket, and asked me what he should say. By dawn I had it. I said: her name.\n\nHe had gone. But he had left the lantern, and I heard bells, so I think that he got there by himself.',
    ],
    food: [
      'Sun, and a little ditch water. You have sandwiches. I can smell that they were cut in triangles. Somebody loves you. Was it you?',
    ],
    weather: [
      'It will rain on Tuesday. I do not say which. But I have never been wrong about Tuesday.',
    ],
    work: [
      "One can stand in a whole wood, and have nobody's branch within reach. Is it so, in that place?",
    ],
    laugh: ['Ho. *Four acorns fall off.* Ho, ho. I shall get the rest of it about Easter.'],
    hello: [
      'Ahhh. {you}. I knew your step. You put down the left one as if you were asking.',
      "There you are. Sit on the root with the dip in it. That was your grandmother's doing.",
    ],
    detail: ['That is not written in any of my rings. What do you know of it?'],
    question: [
      'Hmmmmm. *The light moves from one branch to the next.* I do not know. How did you come to ask it?',
      'I have been asked that under these leaves before. Nobody was helped by a quick answer. Tell me slowly, and I shall listen slowly.',
    ],
    fine: [
      'Good. *Somewhere high up, three leaves that had been waiting let go.* That was quick, for me.',
    ],
    anything: [
      'Mmmm. That has a root to it. How far down does it go?',
      'I shall hold that. *He does not mean for a minute.* Do go on.',
      '*A leaf comes down, and lands on your sleeve.* That one wants to hear the rest.',
      '*Stops rustling. It takes a while to reach the top.* Now I can hear you.',
      'I shall keep the wind off that. What goes beside it?',
      'The bluebird has stopped singing, so as not to miss it. Take your time.',
      'Hmmmm. *He leans, by about the width of a hair.* It is how I show that I am listening.',
      'I have told the squirrels to wait. They never wait for anything. Say the next part.',
    ],
  },
  closeLove: [
    "I have been in time for one thing in my life. I've been saying this since you came up the hill, and you are still here to hear it. Me too, {you}. Me too.",
  ],
  actions: [
    '*A leaf comes down, slowly.*',
    '*Creaks, thoughtfully.*',
    '*The bluebird folds her wings.*',
    '*Shifts a branch, so that you have the shade.*',
  ],
  followUps: [
    'Will you stay for the evening light?',
    'And what does the wind say at your house?',
    'Have you sat down today?',
  ],
  thoughts: [
    'There will be a ring for this summer, like any other. I shall know which it is. It is the one that leans towards the path.',
  ],
  memory:
    "{you} said, “{said}” It has gone into this year's ring. One would have to cut me down to lose it.",
};
