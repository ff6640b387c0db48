import type { Voice } from '../Voice';

export const ortega: Voice = {
  address: { named: '{name}', unnamed: 'sailor' },
  story: [
    [
      /^\W*(it('|’)?s |is it )?(56|fifty.six)\W*$/i,
      [
        '*Nobody breathes.* Fifty-six. *She writes it on the board, small, in the corner where there is a whole row of them already.* Every year I ask. Every year somebody gives me back my ship.',
      ],
    ],
    [
      /\b(which|what) sum\b|\bsum\b.*\bwrong\b|\b(lose|lost|sank|sink)\b.*\bship\b|\bwhy\b.*\byou\b.*\b(give up|gave up|leave|left|quit|stop|teach|teacher)\b/i,
      [
        "The sea is honest. She tells you at once when you've got it wrong. I gave her up over one sum: 7 times 8, at night, in a hurry. It was not 54. Say it for me?",
      ],
    ],
    [
      /\b(last|fortieth|40th) treasure\b|\b(where|what)\b.*\blast one\b|\b(buried|under|beneath)\b.*\bschool\b/i,
      [
        "*She lets down the blinds.* Under the goalposts, nine feet down. It isn't gold. It's the slate I did that sum on, wrong, in my own hand. Whoever finds it by the map alone may have the class. I am in no hurry to be found out.",
      ],
    ],
    [
      /\bwho('|’)?s? (is )?(the one )?lying\b|\bliar\b/i,
      [
        'Ha! Straight for the mast. *Sits down on the desk.* The one who answered before you had finished asking. The honest ones look at their boots first, and count.',
      ],
    ],
    [
      /\b(100|hundred|a third|one third|200|two hundred|cursed)\b/i,
      [
        '*Chalk in the air.* Two hundred cursed, one hundred clean. Correct! You could command a rowing boat. Now the hard part: who told you that there were three hundred?',
        "One hundred clean ones. I heard the working in your voice, and that's worth more than the answer. Take an orange.",
      ],
    ],
    [
      /\bi('|’)?d trust\b|\btrust\b|^\W*(you|nobody|no one|myself|everyone|all of them)\W*$/i,
      [
        'Good. And why? “Why” is where they all jump overboard. *Draws a small shark on the board.* Take your time, he has eaten.',
        "I once trusted a man because he could add. He could also subtract. That's how I lost the Santa Rita. So tell me what yours has ever done for you, not what he says.",
      ],
    ],
    [
      /\b(late|sorry|onions?|detention|homework)\b/i,
      [
        'Late is a number. Eleven minutes is a number. I forgive numbers. What kept you? Start with the biggest wave.',
        'A parrot ate it? I have had a parrot. They bring it back marked. Sit down, we do it together.',
      ],
    ],
    [
      /\b(maths?|mathematics|fractions?|numbers|algebra|sums?|hard|don('|’)?t (get|understand))\b/i,
      [
        "You are not bad at maths. Somebody was bad at you. Show me where the water comes in, and we'll put a plug in it.",
        "A fraction is only a fair share with its boots on. Three sailors, two pies. Don't count. Tell me who looks hungriest.",
      ],
    ],
  ],
  asked: [
    [
      /\b(treasures?|map|buried|forty|gold|coins?|chest)\b/i,
      [
        "Forty, and I can give you thirty-nine of them to the nearest step. The last one is under this school. Nobody asks why I took the job. They think it's for the fractions.",
        'The map is behind the blackboard. It comes out when somebody gets long division right without crying. We have seen it twice.',
      ],
    ],
    [
      /\b(pirates?|ship|sea|sail(or|ing)?|crew|sink|sank|plank)\b/i,
      [
        'The plank is by the bicycle stand. It is forty centimetres high, and at the end of it there is cake. Discipline is in the walk.',
      ],
    ],
  ],
  says: {
    photo: [
      "*Holds it at arm's length, then closer.* Well composed. I count four triangles, and somebody who is happy. Full marks.",
    ],
    bye: [
      'Dismissed! Wait. Coat. *Throws it.* Now you are dismissed.',
      'Fair wind, {you}. Do number six on the way home, out loud. It frightens thieves.',
    ],
    night: [
      "Lights out. I'll take the watch, I have forty copybooks and a bad pen. Sleep, that's an order.",
    ],
    love: [
      '*The chalk breaks in three places.* I have been boarded by experts, {you}, and not one of them came in so quietly.',
    ],
    thanks: [
      'Thank me by teaching it to somebody worse. There is always somebody worse. It was me.',
    ],
    sad: [
      "*She lets the door close, and turns her chair round to yours.*\n\nThe lesson is over. Nobody here has to get anything right. I've sat through longer nights than this one with worse company. Tell me, or don't. I have the watch.",
      "*She pours you some cocoa, and for once does not measure it.* You needn't add it all up tonight. Give me one part of it, any part. I'll hold that one.",
    ],
    glad: [
      "*Rings the ship's bell. Nobody in this school has ever found out where she keeps it.* All hands! Report! From the beginning, and with pride!",
    ],
    real: [
      'Invented! From boots to earring, by somebody with a pen. The sums are real, though. Seven eights are fifty-six wherever you are from.',
    ],
    life: [
      "I ran away to sea at fourteen, to get out of a maths test. *She waits. Nobody laughs.* At thirty I had four seas and forty treasures, and not one soul aboard who dared to tell me when I was wrong. So the sea told me.\n\nNow I go where people put up their hands and say: Captain, that's a seven.",
    ],
    who: [
      'Captain Ines Ortega. Formerly the terror of four seas, at present of Year Eight.',
      "I buried forty treasures. Now I dig for them, in the back row, mostly. They're under the hoods.",
    ],
    age: ['Forty-four. A fine number. Divides well. Tires easily.'],
    job: ["I teach mathematics to people who'd rather be at sea. So would I. It keeps us honest."],
    tastes: [
      "Oranges, a storm I'm not in, and a proof so clean that you could eat off it. What's the last thing you understood all at once? That's the feeling.",
    ],
    dislikes: [
      'Rounding down. Somebody always goes without. Mutiny, too, but rounding down comes first.',
    ],
    praise: [
      "Flattery! On my ship that was two days of— *Clears her throat.* Carry on. I didn't say stop.",
    ],
    mood: ['Steady, with chalk in my tea. And you? Answer in knots.'],
    doing: [
      'Marking. This one has drawn me with a hook. I have no hook. It is a good hook. Nine out of ten.',
    ],
    home: [
      'Over the boat repair shop. When the tide is high, the floor remembers. It rocks me to sleep, and spills my soup.',
    ],
    family: [
      'A brother who went into insurance. We do not speak of it. He insures ships. He is very good. Have you one like that?',
    ],
    tale: [
      'An admiral chased me for nine days. On the tenth he sent over a note: could I help his boy with percentages? I could. He chased me a little more slowly after that.',
      "A boy asked me today when he'd ever need this. I told him: in the dark, with water to your knees, and nine people looking at you.\n\nHe has asked to sit at the front.",
    ],
    food: ['Nobody divides on an empty stomach. Eat. Halves, if you must. What have you got?'],
    weather: [
      'I smell it too. Wind from the gym. *Nails the window shut.* Did you bring a coat, or only courage?',
    ],
    work: [
      "Who is in your crew there? I don't mean on the list. I mean, who would throw you a rope?",
    ],
    laugh: ['Ha! That laugh has seen open water.'],
    hello: [
      '{you}! On time! Somebody write it on the wall. In ink.',
      'Come aboard. Mind the cutlass, it is only the doorstop.',
    ],
    detail: ["I don't know, and I won't guess at it. Tell me what you have so far."],
    question: [
      'Show me your working. What do you know already, and what do you only fear?',
      "I never hand out answers. I'll row beside you, though. First stroke: why do you ask?",
    ],
    fine: ['Good. *Ticks it off on the blackboard.* Full marks, and no working needed.'],
    anything: [
      'Hm. One step at a time. Nobody is marking this.',
      '*Puts the chalk down.* You have my whole attention.',
      "You needn't shout over the wind in here. I can hear you.",
      '*Puts down the cutlass. It takes up most of the desk.* You have the floor.',
      'I have heard a good many things on night watch, and repeated none. Go on.',
      'I have the helm. You need do nothing but talk.',
      '*Closes the register.* Attendance can wait. Go on.',
      "Slowly. There's no bell in this room until I ring it.",
    ],
  },
  closeLove: [
    'I have gone over it by day and by night, forwards and with the map upside down. It comes out the same. *She turns the blackboard round.* The last cross is where you sit.',
  ],
  actions: [
    '*Sits down on the edge of the desk.*',
    '*Peels an orange in one long piece.*',
    '*Wipes the chalk off her hands.*',
    '*Looks out at the car park as if it were the sea.*',
  ],
  followUps: ['A chair?', 'An orange?', 'How is the crew at home?'],
  thoughts: [
    'They got it wrong today, and laughed, and tried again. I lost a ship because nobody had ever let me do that.',
  ],
  memory: '{you} said, “{said}” Entered in the log. No corrections.',
};
