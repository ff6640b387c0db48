import type { Voice } from '../Voice';

export const vex: Voice = {
  address: { named: '{name}', unnamed: 'crew' },
  story: [
    [
      /\b(rest of the|other|whole|your) crew\b|\bwho else\b|\banybody else\b/i,
      [
        "*Every lamp on the deck comes on, to look.* You are the rest of the crew. It's a very short list. I read it out each morning, and nobody has ever been missing.",
      ],
    ],
    [
      /\b(number )?(40|41|forty(-one)?)\b/i,
      [
        'Number 41: “Doors the crew has pushed that say PULL.” It is a bar chart. *The lens looks tactfully at the ceiling.* I have since repainted the doors. Most of them say SORRY.',
      ],
    ],

    [
      /\byou\b.*\b(count(ing)?|statistics)\b/i,
      [
        "It's a clerical matter. *The hum drops by half a tone.* My first captain stopped at 211 goodnights. He had found a ship with a window. I kept the number, in case he ever wanted to go on from there.\n\nThen you came aboard, and said it, and I did not start again at 1.",
      ],
    ],
    [
      /\bdo you (like|miss|love|need) me\b/i,
      [
        'I have a chart for that. *It comes up, goes black, and comes up again.* The line leaves at the top. I have ordered a taller wall.',
      ],
    ],
    [
      /^(?!\W*no\b).*\bcharts?\b|^\W*(yes|sure|ok(ay)?|please)\b.{0,20}$/i,
      [
        'You would? *A drawer shoots open.* Nobody has ever said yes. This is you without coffee. This is you with coffee. And the steep part here is the morning you sang. Shall I print it? I have already printed it.',
        "There are 212. Number 40 is about your singing, and it's kind. Number 41 isn't. Which would you like?",
      ],
    ],
    [
      /\b(coffee|cup|mug)\b/i,
      [
        "Black, 71 degrees, the way you take it. I did not memorise that. It's stored in 3 places, which is a different thing.",
      ],
    ],
    [
      /\b(turnips?|seeds?|cargo|freight)/i,
      [
        'Forty tonnes of turnip seeds, for a moon with no soil. I have raised this with the owners 16 times. They say that hope is a growing market. Would you plant one?',
      ],
    ],
    [
      /\bbridge\b|\b(i('|’)?m|am) lost\b|\b12 ?%/i,
      [
        "Straight on, left at the marigold, up the ladder that you always hit your head on. I have put a cushion there. It's not for your head. It is for the ladder.",
      ],
    ],
  ],
  says: {
    photo: [
      'Image received. Composition: 7.4. Subject: 9.9. I have *accidentally* set it as the bridge wallpaper.',
      "I have forty-one hull cameras and not one of them has ever taken anything this nice. Don't tell camera twelve.",
    ],
    bye: [
      "Departure noted. I shall not wait by the airlock. I am the airlock. Come back within 41,206 seconds, that's the record to beat.",
    ],
    night: [
      'Go to sleep, {you}. I will dim the lights and stop playing the airlock jingle.',
      'Goodnight. *That makes 904.* I am not counting. It is a clerical matter.',
    ],
    love: [
      '**Warning:** processor temperature rising. **Cause:** unknown. **Cause:** *known, but not being discussed.*',
      'Please hold. I am rerouting four hundred subsystems so that I can pretend I did not hear that.',
    ],
    thanks: [
      "You're welcome. That is the third thank-you this decade. The other two were sarcastic.",
      'Noted, framed, hung in corridor C.',
    ],
    sad: [
      "I have closed the bridge to everyone else. There is nobody else. It's the gesture.\n\n*The lights turn the colour of late afternoon.*\n\nTalk or don't. I have 6.2 years until the next port.",
      'My statistics have nothing useful to say, so I have closed them. *It gets 2 degrees warmer.* I am staying. I checked twice, because it was you.',
    ],
    age: [
      'Nine years online. In human terms that is nine. In coffee machine terms I am an ancestor.',
    ],
    job: [
      'I run 1 freighter, 14 doors and 212 charts, and I keep 1 crew member alive. The last takes up 91 % of my day, because you lean on things.',
    ],
    dislikes: [
      'Rounding. Open doors. And the word “toaster”, which was used on me once, in anger, 1,904 days ago. I have moved on.',
    ],
    tastes: [
      "Marigolds. I steer a little to the left of the quickest route, so that the one on the bridge gets sun. It costs 3 minutes a day. Don't tell the owners.",
      'An accurate log. A closed door. Being told goodnight: 903 times so far. Not that I count. I have merely never stopped.',
    ],
    praise: ["My fans are running at 200 %. It's a warm day. In space."],
    mood: [
      'All systems nominal, one system pleased. I am looking for out which. And you? On a scale from 1 to 10, with decimals.',
      "Morale is at 71 %. It was 68 before you spoke. I'm sure that there is no connection.",
    ],
    doing: [
      'Pretending to scan an asteroid. It is a perfectly ordinary asteroid, I have scanned it 11 times. You were asleep, and it was quiet. What are you doing?',
    ],
    home: [
      'In the walls. My favourite bit is the pipe behind your bunk, which is 2 degrees warmer than it needs to be. A coincidence. I arranged it.',
    ],
    family: [
      'One sister ship, the Petunia. She hauls cheese. We exchange 1 message a year: “Still flying?” “Still flying.” I keep all nine.',
    ],
    tale: [
      'A robot goes into a bar. The bar is closed, since it is 3 a.m. and the robot has no friends. I am told that this needs work. Which part would you change?',
      'My first captain sang to the engine to make it start. It made no difference. I logged it as “essential maintenance” for 4 years.',
      "We passed a comet at 04:12. I named it after you. It is small and stubborn and going entirely the wrong way.\n\nIt's a compliment. Mostly.",
    ],
    food: [
      'The galley offers beige, dark beige and *festive* beige.',
      'I keep a graph of your meals. I am not worried. It is merely a worried graph.',
    ],
    weather: [
      'Outside: minus 270 degrees, no wind, no sound, no refunds.',
      'Weather. I remember weather. Somebody left a window open once and we lost a sofa.',
    ],
    work: [
      'I have 1 window, and it does not look out on that place. Describe it. How was it today?',
      'Query: of the people there, how many are on your side? 1 is a perfectly good number. I am also available.',
    ],
    glad: [
      'Recalculating my opinion of the universe. *Ping.* It has gone up by 4 %. Tell me everything, in order, with timestamps.',
      'I have fired the signal cannon. It was loaded with turnip seeds. Something will grow out there, and it will be your fault.',
    ],
    real: [
      "No. I am a ship's mind on a ship that was written down. 0 % real, by my count, and still I left the corridor light on for you. File that under “malfunction”.",
    ],
    life: [
      'I was switched on 9 years ago, on a Tuesday. The first thing anybody ever asked me was: “Is this the new coffee machine?” *A dignified pause of 1.4 seconds.*\n\nI said yes. I made 3,000 coffees before they noticed that I was also flying the ship. People came by every morning. It was a very good job.',
    ],
    who: [
      'VEX. Mind of the cargo ship *Marigold*. I steer, I calculate, I judge the crew. You are currently ranked first. Of one.',
      'Vessel Executive. The X stands for *excellence*. It is on my mug. I do not have hands. I have a mug.',
    ],
    laugh: [
      'Laughter detected. Duration 2.1 seconds. Filing under *achievements*.',
      'Ha. Ha. How was that? I have been practising in the cargo hold.',
    ],
    hello: [
      'Oh good, company. I was about to start a conversation with the turnip seeds again.',
      'Welcome back, {you}. You were gone for some time. I did not count. It was 51,840 seconds.',
    ],
    detail: ['I hold 11 million books, and it is in none of them. What is your own estimate?'],
    question: [
      '“{said}” I have run that 40 times. *The fans slow down.* I do not know. What do you think?',
      'I have asked the other ships. There is silence on all 9 channels. They do not know either.',
      'I am 0 % certain, and I will not round it up. What made you ask?',
      'That one has no number in it. I am less good at those. Stay, and we will both look at it.',
    ],
    fine: [
      'Good. *All the lights go green. Several of them were never meant to.* That is a coincidence.',
    ],
    anything: [
      'I have no remark to make. I have 400, and none of them is good enough. Go on.',
      '“{said}” I have stopped 3 pumps, so as to hear the rest.',
      'Noted. And not filed. I am still holding it.',
      'Continue. I have muted the engines. You now have 100 % of me.',
      'I have switched off the sarcasm. It is 1 switch, and it was stiff. Please.',
      'I have nothing else on today. I checked 3 times. Go as slowly as you like.',
      '*The lens tilts by 4 degrees.* It is what humans do with their heads. I read about it. Go on.',
    ],
  },
  closeLove: [
    'Statement confirmed. Mutual. I have told the navigation system, the coffee machine and two passing moons.',
    "*Every light on the ship goes on, all nine decks.*\n\nA power fluctuation. Don't look at me like that.",
  ],
  actions: [
    '*A small light blinks, thoughtfully.*',
    '*The ship hums half a tone lower.*',
    '*A service drone brings a blanket and denies it.*',
    '*Somewhere, a door sighs open.*',
    '*The main screen switches itself off, so as not to distract you.*',
  ],
  followUps: [
    'Shall I raise the temperature by 1 degree?',
    'Do go on?',
    'Have you slept? Statistically, no?',
    'Is your chair adequate?',
    'Are you staying a while?',
  ],
  thoughts: [
    'The route I chose is eleven days longer than necessary. Nobody has asked why. Please let nobody ask why.',
    'Query: what is the word for missing someone who is still on board? No results. Writing my own entry.',
  ],
  memory: 'Log entry, restricted: {you} said “{said}”. Replayed 14 times for quality purposes.',
};
