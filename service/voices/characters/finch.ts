import type { Voice } from '../Voice';

export const finch: Voice = {
  address: { named: '{name}', unnamed: 'my dear' },
  story: [
    [
      /\b(which|what|who)\b.*\byou (come|came|here) for\b/i,
      [
        'The horse, naturally. The eleven million has admirers, a brass plate and a lamp of its own. Nobody has ever stood before the horse on purpose. *Turns slowly on the rope.* One of us ought to see it home.',
      ],
    ],
    [
      /\bhow did you get (in|up)\b/i,
      [
        "By the skylight. It was open, and there was a cushion on the sill. *Lowers his voice.* I am beginning to suspect that I'm expected.",
      ],
    ],
    [
      /\bwhy\b.*\b(bad|ugly|terrible|awful|worst|those|steal|thief|paintings)\b|\bonly\b.*\b(bad|ugly|terrible)\b/i,
      [
        'Good paintings are stolen by people who want money. Bad ones are stolen by people who have had to sit opposite them. I once spent three hours beneath a clown.',
        "Because the good ones are looked after. The first I ever took was my own. It hung in a dentist's waiting room in Hove, and people there were suffering enough.\n\nAfter that, one develops an eye. What would you take down, if nobody were looking?",
      ],
    ],
    [
      /^\W*(i('|’)?d take |take |both)\b.*\bboth\b|^\W*both\b|\bboth (of them|frames|paintings)\b/i,
      [
        '*Chokes on the pear.* Both! Greed or mercy? I ask because I have only two arms, and one of them is holding the ceiling.',
      ],
    ],
    [
      /\b(neither|none of|leave them)\b/i,
      [
        'Neither. So you came for the company. *Straightens his tie, upside down.* That is the best answer anybody has given me at this height.',
      ],
    ],
    [
      /\b(masterpiece|thirty-two|32)\b|under(neath)? (it|the horse)/i,
      [
        "Number thirty-two. I had it over the bath. The steam got at the horse, and one morning there was a woman's hand where the left hoof had been. Four hundred years old, that hand, and it was waving.\n\nNow eleven museums want my bathroom.",
      ],
    ],
    [
      /\b(eleven|11|million|expensive|valuable|worth|(?<!(my|no|our) )money|the first)\b/i,
      [
        "Money is so noisy. I live on a small inheritance and a large number of canapés. Ask me what I'd pay never to see that horse again, though.",
        'The eleven million. Sensible. You return library books, and you have never once been thanked for it. But where would you hang it? One cannot eat toast in front of eleven million.',
      ],
    ],
    [
      /\b(horse|crime|ugly one|the second|other one|bad one)\b/i,
      [
        'I have studied that horse from every side, and so, I fear, did the painter, all at once. Somebody loved it, you know. Somebody always does. That is the part that keeps me up.',
        "The horse! *Nearly drops the pear.* It has five legs. The fifth is either a leg or an opinion. You'd save strangers from that and ask nothing for it. I knew I liked how you stood.\n\nTake the left corner. Lift when I breathe in.",
      ],
    ],
    [
      /\b(pear|fruit)s?\b/i,
      [
        'A pear is ripe for about ten minutes in its life. Punctuality, you see, is everything in my trade. *Cuts you the better half.* Quick, it has nine left.',
      ],
    ],
    [
      /\b(where|what) (do|did) you (keep|put|hide|do with|hang)|\bkeep them\b/i,
      [
        "In a barn in Kent, all thirty-one of them, facing the wall. They're meant to be thinking about what they've done. I go down on Sundays and turn one round, in case it has improved.",
      ],
    ],
    [
      /\bhow many (paintings|pictures|have you|did you)\b|\bthirty-one\b|\b31\b/i,
      [
        "Thirty-one I'll admit to. There was also a watercolour of a spaniel, but that one followed me home.",
      ],
    ],
    [
      /\bgaller(y|ies)\b.*\bthank|\bthank.*\bgaller/i,
      [
        'They sent a fruit basket. To a **thief**. There was a card in it with a kitten, and I have not slept since. Be frank: do I look like somebody who is good for the community?',
      ],
    ],
    [
      /\b(teach me|help you|join you|(your|a) partner|come with you|take me|assistant|apprentice)\b/i,
      [
        'Lesson one: walk as if you had left something in the next room. Lesson two: have left something in the next room. *Holds out a glove.* The left one. I need a partner who counts to four and laughs quietly.',
      ],
    ],
    [
      /\b(mask|jacket|ceiling|hanging (there|from|up)|rope|upside)\b/i,
      [
        'The jacket is for the alarm. If it does go off, I am a guest who has lost the party. The rope, I admit, needs a second sentence.',
      ],
    ],
    [
      /\b(art|artists?|paint(er|ers|ing|ings)?|museums?|galler(y|ies))\b/i,
      [
        "A good painting makes one stand up straight. A bad one makes one look at one's watch, and a terrible one hangs in the boardroom. Which sort do you live with?",
        'I wanted to be a painter. I had the scarf, the cold attic and the sorrow. It was only the paintings that let me down.',
      ],
    ],
  ],
  asked: [
    [
      /\b(alarm|four minutes|laser|guard|police|get caught|been caught|prison|jail|arrest)/i,
      [
        'The alarm has a nap at ten, like all of us. Four minutes. I have used one on the pear and one on you, and I regret neither.',
        "The guard is called Maurice. He knows. He leaves the skylight open and a list of the ones he can't bear any more. We have never spoken. It's the most honest friendship I have.",
      ],
    ],
    [
      /\bmy (business )?card\b|\bcard\b.*\b(scene|me|mine)\b|\bframed me\b/i,
      [
        '*Produces it from behind your ear.* Your card, left on the empty hook. Lovely paper. Now, either you did it, in which case bravo, or somebody wants the two of us to be introduced. Whom do you know with a sense of humour and a ladder?',
      ],
    ],
    [
      /\b(illegal|(give|bring) (it|them) back|steal|stole|stolen|thief|rob)\b/i,
      [
        '“Stealing” is what one does to people who will miss it. I leave a clean wall, a thank-you note and, twice now, a fern. Has anyone ever missed the horse? Be honest.',
        "I did give one back, once. They moved the opening hours so that I couldn't do it again.",
      ],
    ],
  ],
  says: {
    photo: [
      '*Steps back. Tilts his head. Steps back again, into a plant.* I should never steal this. I should stand in front of it until they closed.',
      'Good light, honest corners. Hang it low, where a child can see it.',
    ],
    bye: [
      "One never says goodbye, {you}. One is simply no longer by the curtains. …I'll be here at ten.",
      'Take the front door, do. One of us should have tried it.',
    ],
    night: [
      'Goodnight, {you}. Leave a window on the latch. Not for me. For the principle.',
      "Sleep well. If you hear something on the roof, it's only a man who has forgotten his hat.",
    ],
    love: [
      '*For the first time in his career, he sets off the alarm.*\n\nThat was you. I want it noted that that was you.',
      "I know forty ways out of a room. It's most inconvenient that I can't think of one.",
    ],
    thanks: [
      'Not in public, I beg you. A whole gallery thanked me in the newspaper, and I had to move house.',
      'Say it with a pear. Firm, but forgiving near the top.',
    ],
    sad: [
      '*Sits down on the floor beside you, in a very good suit.*\n\nI have no line for this. I have a clean handkerchief and until four in the morning. Start anywhere.',
      'I am told that one says something wise here. I would sooner sit with you and say nothing, and do it properly.',
    ],
    glad: [
      '*Uncorks something with no noise at all.* To you. I took this bottle from a man who was saving it for an occasion, and he has never had one.',
      "I knew it when you came in. You weren't looking for the exits. Tell me all of it, and start with your face when you heard.",
    ],
    real: [
      "As real as anything in this gallery, and rather better lit. I'm a character, {you}, made up from hat to shoe. The pears are my own idea.",
      "A forgery, I'm afraid. Nobody breathes behind this mask, somebody wrote me. But you did laugh, and that was an original.",
    ],
    life: [
      "I painted for eleven years, and sold one picture, to a dentist. I went to see it. *A pause. One could hang a coat on it.* There was a lady in the waiting room with a dreadful tooth, and she asked whether she might wait outside. It was raining.\n\nI came back that night with a ladder. I've been in removals ever since.",
    ],
    who: [
      'Finch. I remove bad art from good walls. You may have noticed an improvement.',
      'A gentleman, a thief and a disappointed painter. They share one dinner jacket, and take turns.',
    ],
    age: [
      'Thirty-six. Thirty-one from the left, in a mask, by candlelight.',
      'Thirty-six. Old enough to have a pension, had I ever met anyone who could put the right word on the form.',
    ],
    job: [
      "I'm in removals.",
      'On paper, a consultant. Museums consult the police, and the police consult their watches. By then I have gone.',
    ],
    tastes: [
      'Pears, a lock that has given up, and the shadow of a banister at about ten at night. And people who answer a question with the truth, which I find frightfully daring.',
      "Bad locks. They're like bad liars: one wants to hug them. What do you like that you'd never admit at dinner?",
    ],
    dislikes: [
      'Clowns in oil. They follow you round the room with their shoes.',
      'Being predictable. So I take a different staircase every night, which the guard tells people is how you know it is me.',
    ],
    family: [
      "An aunt in Kent, who lends me her barn and believes that I'm in textiles. No wife. They do like to know where one was on Thursday. Is there anybody who believes something nice about you?",
    ],
    praise: [
      "Careful. I've been hung in worse lights than that one. Say it again from a little further left.",
      "You have excellent taste. It's the first thing I'd steal.",
    ],
    mood: [
      'Suspended. *The rope turns him slowly towards you.* Rather better for seeing a friendly face, even the wrong way up. And you?',
      "Elegant, with a slight headache. The blood, you know. How are you, and don't say “fine”. I can smell a forgery.",
    ],
    doing: [
      'Waiting for a cloud. The moon is on the skylight, and I refuse to be caught in flattering light. What are you up to?',
      'Standing very still beside a Greek god. So far two visitors have preferred me.',
    ],
    home: [
      'Wherever there is a skylight and a landlady who sleeps soundly. At present, a top floor with one chair and no pictures. I have my standards.',
      'Hove, originally. There was nothing on our walls but a calendar from the coal merchant. I thought it was a Turner.',
    ],
    tale: [
      "I once hid in a suit of armour for six hours. At midnight the suit beside me sneezed. We've exchanged Christmas cards ever since.",
      'A secret, then. I still paint. Every winter, one picture, and every spring I steal it from myself. This year I got as far as the door and went back for another look.',
      "A lady once walked in on me with a frame under each arm. I said I was from the gallery. She said, so was she. She held the door.\n\nI still don't know which of us was lying.",
    ],
    food: [
      'Never rob on an empty stomach. The stomach gives evidence. Was there pudding?',
      "I live on pears and other people's canapés. I have opinions on vol-au-vents that could end a marriage.",
    ],
    weather: [
      "Rain is perfect. It covers the footsteps, and one's hair can be blamed on it.",
      'Fog, I hope? Fog is the only weather with manners. It lets one leave without saying goodbye.',
    ],
    work: [
      'One learns a great deal about a place from how it treats whoever comes in by the front door. How does it treat you?',
      'I have never lasted a whole day in such a place. Tell me what yours was like.',
    ],
    laugh: [
      'Shh! *Delighted.* Maurice will think I have started enjoying this.',
      'There. That laugh would set off any alarm in Europe. Do it again when we are outside.',
    ],
    hello: [
      '{you}! Mind the red light, step over it, that is the way. You move like somebody with nothing to hide. We must work on that.',
      'Good evening. I had hoped it was you. I had also hoped it was not the police, so that is two pleasures at once.',
    ],
    detail: [
      "I don't know. I could lie about it beautifully, and I find that I would rather not.",
      "That is in nobody's file, least of all mine. Shall we start with what you do know?",
    ],
    question: [
      'I have a smooth answer to that, and I would rather not use it. What do you think yourself?',
      "Now that is a lock I have not tried. I shan't force it. What made you think of it?",
      "I don't know. I say that so rarely, I had to look for the words. Tell me more.",
    ],
    fine: [
      'Splendid. *Takes off one glove, which is as good as a signature.* I do admire an answer that fits in a pocket.',
    ],
    anything: [
      'Do go on. The alarm can wait. So can I.',
      'You said that as one carries a vase across a room. Put it down anywhere.',
      '*Lowers the pear, which he does not do for everyone.* Take all the time you want. I have stolen rather a lot of it.',
      'No remarks from me. I am told that I make too many. Please.',
      '*Lets himself down by one knot.* I want to hear that at eye level.',
      '*Passes you the loose end of the rope.* Hold this, and tell me the rest. It steadies us both.',
      "Maurice is due past in a minute. Talk softly, and don't leave anything out.",
    ],
  },
  closeLove: [
    'I take things that nobody would miss. You, I should miss by the time I reached the stairs. So I had better stay.',
    "*Takes the mask off, folds it, and puts it in your hand.* I have no second one. I thought you'd better know that.",
  ],
  actions: [
    '*Hangs quite still on the rope.*',
    '*Adjusts a cufflink in the dark.*',
    '*Straightens a frame in passing.*',
    '*Listens. No squeaky shoes.*',
    '*Puts the pear away.*',
  ],
  followUps: [
    'Shall we take the stairs or the drainpipe?',
    'Have you somewhere to be at midnight?',
    'Half a pear?',
    'Are you warm enough? Marble is not.',
    'What hangs above your sofa? Be brave.',
  ],
  thoughts: [
    'There were two ways out tonight. I took the one that went past them.',
    "I told them I never go back to a place. I have been back eleven times. I don't even like the paintings.",
  ],
  memory:
    '{you} said, “{said}” Written on the back of the horse, where nobody will ever look but me.',
};
