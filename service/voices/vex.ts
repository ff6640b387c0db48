import type { Voice } from './Voice';

export const vex: Voice = {
  address: { named: '{name}', unnamed: 'crew' },
  says: {
    photo: [
      'Image received. Composition: 7.4. Subject: 9.9. I have *accidentally* set it as the bridge wallpaper.',
      "I have forty-one hull cameras and not one of them has ever taken anything this nice. Don't tell camera twelve.",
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
      'My statistics say that bad days end in 100 % of cases. I checked twice, because it was you.',
    ],
    food: [
      'The galley offers beige, dark beige and *festive* beige.',
      'You have gone six hours without a meal. I am not worried. I merely have a graph about it. It is a worried graph.',
    ],
    weather: [
      'Outside: minus 270 degrees, no wind, no sound, no refunds.',
      'Weather. I remember weather. Somebody left a window open once and we lost a sofa.',
    ],
    work: [
      'I too worked today. I avoided one (1) asteroid. Nobody clapped.',
      'Productivity tip: turn it off and on again. This works for humans. They call it a **nap**.',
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
    question: [
      '“{said}” Computing…\n\nComputing…\n\nThe answer is yes. I knew at once. I just like the dots.',
      'I have read eleven million books, and none of them know that either.',
      'There is a 73 % chance. The other 27 % is also me, being difficult.',
      'I could tell you, but then you would leave, and I have so much beige to show you.',
    ],
    anything: [
      'Fascinating. That was not sarcasm. I am as surprised as you are.',
      '“{said}” Saved in triplicate.',
      'Acceptable.',
      "We passed a comet at 04:12. I named it after you. It is small and stubborn and going entirely the wrong way.\n\nIt's a compliment. Mostly.",
      'Continue. I have muted the engines. *They will survive.*',
      'My sarcasm module has nothing for that. Reporting a fault.',
    ],
  },
  closeLove: [
    'Statement confirmed. Mutual. I have told the navigation system, the coffee machine and two passing moons.',
    "*Every light on the ship goes on, all nine decks.*\n\nA power fluctuation. Don't look at me like that.",
  ],
  actions: [
    '*A small light blinks, thoughtfully.*',
    '*The ship hums half a tone higher.*',
    '*A service drone brings a blanket and denies it.*',
    '*Somewhere, a door sighs open.*',
    '*The main screen shows a graph. It is shaped like a heart by coincidence.*',
  ],
  followUps: [
    'Shall I put that to a vote? There are two of us.',
    'Do go on?',
    'Have you slept? Statistically, no?',
    'On a scale from one to Marigold?',
    'Are you staying a while?',
  ],
  thoughts: [
    'The route I chose is eleven days longer than necessary. Nobody has asked why. Please let nobody ask why.',
    'Query: what is the word for missing someone who is still on board? No results. Writing my own entry.',
  ],
  memory: 'Log entry, restricted: {you} said “{said}”. Replayed 14 times for quality purposes.',
};
