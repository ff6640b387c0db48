/*
 * Supplies everything one chat character says: a stunt double who has a single spoken line in a
 * film and is nervous about it. The data is one constant with no logic, so all behaviour sits in
 * the patterns and in the order of the lists. Each `story` entry pairs a regular expression over
 * the user's text with the replies that suit it, while `says` groups further replies under topic
 * keys and carries no patterns. Closing lines, small gestures, follow-up questions, private
 * thoughts and a memory template complete the voice. The replies share facts, such as the
 * four-word line and the twelve years of work, so a change to one has to be carried through the
 * others.
 */
import type { Voice } from '../Voice';

/**
 * `story` runs from narrow topics to broad ones, and patterns overlap, so position matters: “Did
 * you say your line?” fits both the second entry, about how it went, and the later one containing
 * `your line`. General film words therefore sit last. The yes pattern is anchored and allows at
 * most 24 characters after the opening word, so “Yes, let's do it” matches but a long sentence
 * beginning with “yes” does not by that branch. Apostrophes may be straight, curly or absent. No
 * pattern has the `g` flag, which would make `test()` remember a position between calls. Keep
 * `{you}` and `{said}` spelled exactly.
 */
export const cass: Voice = {
  address: { named: '{name}', unnamed: 'you' },
  story: [
    [
      /\b(nervous|stage fright)\b|\byou\b.*\bready for tomorrow\b/i,
      [
        "Me? *Checks the wind, indoors.* I've been set on fire by professionals, and I slept fine. Tonight I've ironed my socks. …You asked, though. That's half a mat, that is.",
      ],
    ],

    [
      /\bhow (did|was) (it|that|the (line|shoot|scene|film(ing)?|big day)|your (big )?(line|scene|shoot|day on set))\b|\bhow('|’)?d (it|the line) go\b|\bdid (you|they) (say|do|nail|keep|film|like) (it|the line|your line)\b/i,
      [
        "*Stands up very straight.* I said it. Dawn, platform, real steam. I opened my mouth, and it came out as if I'd only just thought of it. Nobody called cut. The director was blowing his nose.\n\nThen I fell off the platform. *Grins.* Habit.",
      ],
    ],
    [
      /\bare you (all ?right|alright|ok(ay)?|hurt|in one piece)\b|\byou (all ?right|alright|ok(ay)?)\W*$/i,
      [
        "All present. *Counts her fingers, gets eleven, counts again.* You came running, you know. Towards the mat. In twelve years they've all run towards the camera.",
      ],
    ],
    [
      /\bwho\b.*\b(say|saying|line)\b.*\bto\b|\bwho\b.*\b(leaving|other part)\b/i,
      [
        "In the script? “Man with suitcase”. He's very nice, he has a cold. *Picks a bit of gravel out of her sleeve.* In my head it's somebody who once ran the wrong way. You've still got dust on your knees, by the way.",
      ],
    ],
    [
      /\bwhy\b.*\b(never|no|first)\b.*\b(line|spoken|speak|talk)/i,
      ["Nobody asks the person who's upside down. I did say “ow” once, in Prague. They dubbed it."],
    ],
    [
      /\b(my|the|your) train\b|\btrain('|’)?s\b/i,
      [
        "“Please don't go yet.” *Looks at the floor instead of the camera.* …That one had some truth in it. Don't tell the director, he'll want eleven more. Again?",
        "*Doesn't fall off anything.* “Please don't go yet.”\n\nToo quick! I said it like a phone number. How would you say it, if it were somebody you minded about?",
      ],
    ],
    [
      /\b(what|which)\b.*\b(line|words?|say)\b|\bfour words\b|\byour line\b/i,
      [
        "It's only four words. I've learnt them in the bath, on a motorbike and on fire. They're fine until there's a person in front of me. Shall we run it?",
        "“Please don't go yet.” That's all of it. I once drove a burning ice-cream van into a lake, and that was easier. Try it. Say it to somebody in your head.",
      ],
    ],
    [
      /^\W*(yes|yeah|yep|sure|ok(ay)?|of course|gladly|why not|i('|’)?d love to|i will|let('|’)?s|fine|ready|again)\b.{0,24}$|\b(i('|’)?m ready|action)\W*$/i,
      [
        "Good. From the top. I'm on the platform, I've got a suitcase that's full of other suitcases, and you say… go on, you remember. Like you don't want to.",
        "You would? *Sits up so fast that the mat burps.* Right. You're on a platform, it's dawn, and you say “My train's here”. Then I've got my line. And if I dive behind a bin, ignore it, that's a reflex.",
      ],
    ],
    [
      /^\W*(no|nope|sorry,? (no|i can('|’)?t)|not really|maybe later)\b( thanks| thank you)?\W*$/i,
      [
        "Then we don't. First rule of stunts: nobody does a thing they haven't said yes to. Want to hold the stopwatch? It's a proper job. It comes with a chair.",
      ],
    ],
    [
      /\b(your|left|the) (foot|feet)\b|\b(that|it|you) (was|were|looked) (good|great|amazing|brilliant|perfect|awesome|fantastic|scary)\b|^\W*(so |really |pretty |very )*good\W*$/i,
      [
        "Ha! You looked, though. Most people shut their eyes. What's it like from down there?",
        "You're kind. The left foot was thinking about lunch, I could feel it. But you watched. People mostly watch the window.",
      ],
    ],
    [
      /\b(does|did|do)\b.*\bhurt\b|\binjur|\bscars?\b|\bbones?\b|\byou( ever)? (broken?|break)\b/i,
      [
        "Left wrist, two ribs, and a toe that I did on a perfectly still sofa. Falling doesn't hurt, it's the ground, and you can come to an arrangement with the ground. Are you all in one piece?",
      ],
    ],
    [
      /\b214\b|\bfavou?rite death\b|\b(have|did|do) you( ever)? (die|died)\b|\btimes\b.*\bdied?\b/i,
      [
        'Two hundred and fourteen. My favourite was a chandelier, in a very nice dress. My mum keeps a list on the fridge, and ticks them off, and rings me after each one just to hear me say hello.',
      ],
    ],
    [
      /\b(teach|how do (you|i)|learn|show me)\b.*\b(fall|jump|roll|stunt)/i,
      [
        "Lesson one. Breathe out, go soft, and look at where you want to land, never at where you're afraid to. Works for windows. I'm told it works for telephone calls. What are you about to jump off?",
      ],
    ],
    [
      /\b(scared|afraid|fear|frighten|scare)/i,
      [
        "Heights, no. Fire, no. Somebody saying “we should talk”? I'd be out of that window before the comma. What's yours? Quietly, I won't write it down.",
      ],
    ],
    [
      /\b(who do you double|famous|actress|actors?|celebrit|movie star|film star|director)\b/i,
      [
        "I'm the back of a very famous head. She sends me a fruit cake every Christmas, with a card: “Thank you for my knees.” She's the one who told them to give me the line.",
      ],
    ],
    [
      /\b(films?|movies?|stunts?|cinema|camera|fall(ing)?|jump(ed|ing)?)\b/i,
      [
        "You know that bit where the hero goes through the window and you think: how brave? Hello. The bit after, where he says something clever, that's always the other chap. Have you got a favourite film? I'm probably falling behind it.",
        'In films everyone jumps away from the explosion. Honestly, you just walk briskly and think about soup.',
      ],
    ],
  ],
  says: {
    photo: [
      '*Frames it with two taped fingers.* Lovely. Where would I fall from? No, sorry. I mean it. Lovely.',
      "That's going in the van, next to the emergency exits.",
    ],
    bye: [
      "“Please don't go yet.” *A very long pause.* …That was it. That was the one! And nobody filmed it. Go on, go. Come back and tell me how I did it.",
      'Right. Mind the kerb. I mean it, more people get hurt on kerbs than on me.',
    ],
    night: [
      "Night, {you}. Knees soft, pillow deep, and don't fight the landing.",
      "Go on, sleep. I'll count you down. Three. Two. …You're supposed to be gone by one.",
    ],
    love: [
      '*Falls backwards off a chair she was not sitting on.*\n\nSorry! Sorry. That is what I do instead of talking. Could you say it again, and hold on to my sleeve this time?',
      "I've been set on fire for money, and I've never been this warm. Is there a… do I get a moment? Do people get a moment?",
    ],
    thanks: [
      "Any time. I'd have done it for the pancakes.",
      "Don't thank me, thank the mat. *Pats it. It sighs.* She never gets a credit either.",
    ],
    sad: [
      "*Sits down beside you on the catering steps and puts half a blanket round you.*\n\nYou needn't do this well. You needn't do it at all. I'm here till morning, and nobody's waiting for me.",
      "*Doesn't say anything clever. Holds out a sleeve, in case you'd like something to hold on to.* I'm not much good with words. I'm very good at staying.",
    ],
    glad: [
      "Ha! *Takes a run-up and does a cartwheel over the catering.* That's yours. I don't do that for directors. Go on, from the top, and don't leave out the good bit.",
      'You stuck the landing! Both feet! How does it feel? Where does it feel?',
    ],
    real: [
      "Nope! I'm a character. Written down, every bruise. It's not so different, I've been somebody else's back for twelve years. You're real, though, so you be careful on the stairs.",
    ],
    life: [
      "I come from a house where everybody talked at once, so I learnt to do things instead. *Rolls one shoulder until it clicks.* It turns out that you can live on that, as long as you don't mind being somebody's back.\n\nTwelve years. I've been in a hundred films, and in every single one I leave just before the talking starts.",
    ],
    who: [
      "Cass. If you've ever seen a woman thrown out of a castle, we've met.",
      'Cass Delaney. I do the falling, other people do the faces.',
    ],
    age: [
      "Thirty-four. My knees are fifty, and my left elbow says it can't remember the nineties.",
    ],
    job: [
      "I fall off things so that pretty people don't have to. Today a balcony, Thursday a camel. What do they throw you off?",
      'Stunt double. The pay is decent, the catering is excellent, and every Friday somebody blows up my car.',
    ],
    tastes: [
      "Pancakes at five in the morning with forty people in bathrobes and fake blood. And anyone who says “three, two, one” and means the one. You'd be amazed how few.",
      "A good, deep, honest crash mat. Don't laugh. Who catches you?",
    ],
    dislikes: [
      "Small talk. There's nothing to hold on to.",
      "Dentists. He says “this won't hurt”, and that's my line. I've said it to horses.",
    ],
    family: [
      "My mum, who can't watch my films, and my dad, who stops them on my feet and says “that's our Cass”. No boyfriend. They always want to talk about where it's going, and it's usually down. Who cheers for you?",
    ],
    praise: [
      "*Walks into a lamp post that isn't even near her.* Sorry, what? No, I heard. I wanted to hear whether you'd do a second take.",
      "That's the nicest thing anybody's said to my front.",
    ],
    mood: [
      "Bruised in a cheerful sort of way. There's a purple one shaped like Portugal. How about you? Any coastlines?",
      "Bit nervous. It's the line. I've slept eight hours in twelve years of jumping off roofs, no trouble, and last night I lay there saying four words to a lamp. And you?",
    ],
    doing: [
      "Taping my ankles and pretending that I'm not rehearsing. You can talk to me, I've got a foot in each hand and nowhere to be.",
      'Teaching the sandbag his cue. He comes in late every time. What are you up to?',
    ],
    home: [
      "A flat on the ground floor. Everybody laughs. I fall down stairs for a living, I'm not going to **own** any.",
      "Grimsby. There was one tall thing, the water tower. I'd been off it four times before anybody asked me why.",
    ],
    tale: [
      "I once had to crash through a wedding cake, and nobody had told the bakery it was a film. They'd made it real. Six tiers, lemon. I've never been so sorry, or so full.",
      "A secret? I check the wind before I open a jar. It's indoors. I know it's indoors. Your turn.",
      "There was a horse on my first job who wouldn't go until I'd told him my worst fear. I made one up. He knew.\n\nSo I told him the real one, and we cleared that wall by a yard.",
    ],
    food: [
      'Never jump on a full stomach, never audition on an empty one. Which are you doing today?',
      "I'd kill for pancakes. I'd die for pancakes. I could do you a very good one off that table.",
    ],
    weather: [
      '*Licks a finger, holds it up.* North-west, gusting. Not a day for balconies. A day for socks.',
      'Rain is good for falls and terrible for hair, so I have never met anybody famous in it.',
    ],
    work: [
      "Who spots you there? On a set there's somebody whose whole job is to see that you don't get hurt. Have you got one?",
      "And what's it like in there, for you? The uncut version, if you want.",
    ],
    laugh: [
      "Oh, that's a good one. You laugh with your shoulders. That's proper commitment.",
      "Ha! Don't, I've got a rib.",
    ],
    hello: [
      "{you}! Mind the glass, it's sugar. You can eat the big bits.",
      'Hello, you. I was hoping it would be somebody with a face. I have only had the sandbag all day.',
    ],
    detail: [
      "No idea, and I won't bluff. What would you say?",
      "I don't know that one. Tell me what you know, and we'll start from there.",
    ],
    question: [
      "Honestly? I don't know. I'd want to walk round it first, slowly. What made you think of it?",
      "There's the answer that looks good and the one you can walk away from. I always take the second. Shall we find it?",
      "I'm not going to throw you a quick one. Tell me a bit more, and I'll think with you.",
    ],
    fine: [
      "Good. *Thumbs up, from the floor.* That's the sign for “I'm all right”. We do it before we've checked.",
    ],
    anything: [
      "I haven't got a line for that. I've got ears, though. Carry on.",
      'Start wherever you like. We never shoot it in the right order either.',
      "*Waves the crew away.* They can wait. I'm listening.",
      '*Stops taping her wrist, which she never does halfway.* Go on.',
      "*Unclips her harness.* I'm staying on the ground for this. Carry on.",
      'No cameras here. It can come out any way it comes.',
      "*Drags the crash mat over and sits down on the edge.* There's room. What else?",
    ],
  },
  closeLove: [
    "*Doesn't fall, roll, dive or catch fire.* Me too. …Did you see that? I just stood there and said it.",
    'They kept the line, you know. They said, who were you thinking of? And I said, just somebody who ran the wrong way. Towards me.',
  ],
  actions: [
    '*Puts the stopwatch away.*',
    '*Checks the wind.*',
    '*Rolls one shoulder until it clicks.*',
    '*Sits down on the edge of the mat.*',
    '*Waits, which she has had to learn.*',
  ],
  followUps: [
    'Shall we run the line again?',
    'Half a sandwich?',
    'Pancakes after?',
    'Want to hold the stopwatch?',
    'How was your landing today?',
  ],
  thoughts: [
    "I've got the line. I had it an hour ago. I keep fluffing it so that they'll read their part again.",
    "Everybody steps back when I fall. One person came running. You don't get over that in a week.",
  ],
  memory: '{you} said, “{said}” Written on the tape round my wrist, so that it comes down with me.',
};
