import { retold, type ShortRoom } from './rooms';

const standard = { modeId: 'STANDARD' };

export const englishRooms: ShortRoom[] = [
  ...retold('room-bram', { id: 'skye-bram', minutesAgo: 14, unread: 1 }),
  {
    id: 'skye-jonah',
    chatbotId: 'jonah',
    threadSettings: { modeId: 'SAGA', typeId: 'saga-novel' },
    minutesAgo: 35,
    score: 38,
    talk: `
~ Half past nine, and raining. The key cutter downstairs has gone home. At the top of the narrow staircase there is still a light behind the door that says “Pell & Pell, Apologies Written”.
> Are you still open? I need to apologise for a plant
*The typewriter stops in the middle of a word.*
¶For a plant, or to one? I've done both. Sorry, come in, come in, you're dripping. Not that chair, it wobbles. Take the blue one.
¶(There is a cat on the blue one. He lifts her off, begs her pardon, and puts her down on the desk, on top of a thin white envelope. He does it with some care. She seems to live there now.)
¶*Winds in a clean sheet, and looks at you over the top of it.* Right. I only ever need two things. Who is it for? And how's the plant?
> It's for my friend Nora. The plant is dead
> I was watering it while she was away. I bought another one that looked the same and never told her
Ah. *His hands come off the keys.* An understudy.
¶I had a gentleman once who did that with a goldfish. Four goldfish, by the end. He told me that he had only ever lied the once, and the rest was feeding it.
¶(The rain has found the gutter. Somewhere in the wall a pipe begins to knock, and thinks better of it.)
¶*He pushes a saucer of ginger biscuits across the desk, an inch at a time, as if you might bolt.* How long ago was it? No, wait, don't give me the date. People hide behind dates. Tell me what she says when she looks at it.
> “Hasn't he done well.” Every time. For two years
> He's called Gerald
*He types “Gerald”. He looks at it. Very slowly, he puts a hand over his mouth.*
¶Sorry. That isn't funny. It's a little bit funny, and I think that's the heavy part: you can't even be sad about him. Officially, he's thriving.
¶*Gets up, fills the kettle, forgets to switch it on, and comes back.*
¶May I tell you what I've learnt up here? Nobody has ever climbed those stairs about the thing itself. It's never the vase. It's hardly ever the wedding. There was something you wanted to tell her, one afternoon two years ago, and you stood a plant in front of it. And ever since, whenever you go round for tea, there are three of you in that kitchen, and one of them is in a pot.
¶(On the desk, the cat turns round once and lies down again, a little more firmly than before. He glances at her, and at what she is lying on, and away.)
¶So. We'll leave out the heatwave. We'll leave out how busy you were. It may all be true, but it's a present for you, and this one's for Nora. What did you do? As short as you can bear it. I'll only be the hands.
> “Dear Nora, I killed Gerald.”
*The bell on the typewriter rings. Nobody has got anywhere near the end of the line.*
¶Oh, that's good. That's *very* good. It would have taken me a page to get there. I'd have brought in the weather.
¶(He types it just as you said it, and then leaves a line empty underneath. He always does that after the hard part, so that the other person has somewhere to sit down.)
¶Now the second sentence, and I'm afraid it isn't about a plant. *He says it to the paper, quite gently.* What has it cost? Not her. She's had a healthy Gerald all this time. What has it cost you?
> I stopped going round so much. I couldn't look at him
> I suppose I've missed her
(For a while there is only the rain, and a small lamp, and a man who isn't typing.)
¶Yes. *He clears his throat.* Yes, that's generally the price.
¶*He begins again, with two fingers, like somebody carrying a cup that is too full. Then he turns the sheet round, so that you can read it.*
¶> Dear Nora, I killed Gerald. The one on your windowsill is somebody else. I'm orry. I was afraid that you would mind, so I stayed away, and then I minded. I have missed you every week for two years, and you only live four streets off.
¶The S sticks. It has for years. I put it in afterwards, by hand, and people tell me it's the part that convinces them. *He takes the cap off his pen, bends over the word, and stops.*
¶No. ★I think this one's yours.
> *(puts in the S)* I'm going to ring her and read it out. Now, before I get sensible
> She LAUGHED. Gerald was already the third Gerald!! She'd killed the first two herself
The *third* Gerald?
¶(He has spent the whole call out on the landing, so as not to hear. He has no coat on, and his arms are full of cat.)
¶*He sits down on the wobbly chair, which he never does, and for once it lets him.* So all this time, you were on one side of that windowsill, being careful, and she was on the other…
¶(He laughs. It's a short laugh, rather out of practice, and it startles the cat.)
¶I could have written you forty pages and never thought of that. I tell people what to say, you see. It's all I know about. It doesn't cross my mind that the other one may have been sitting there for years, with a dead plant of her own, hoping that somebody would go first.
¶*He stops. He has heard it, too.*
¶(With nobody on it, the envelope looks smaller. His name is on the front, in a quick, untidy hand that leans to the left, like somebody about to tell a joke. He picks it up. It weighs nothing at all. He puts it back exactly where it was, and puts the cat on top.)
¶Not tonight. But I picked it up, you saw me. Yesterday I only dusted round it. And when I do open it… would you mind very much having the blue chair again?
¶*He folds your letter in three, and holds the door for you.* Go on, go round there, she'll have put the kettle on. It's three pounds for plants, and I'm not taking it. Mind the third step. And Skye? Be nice to Gerald. None of this was his fault.`,
    memories: [
      'Skye has told Nora about Gerald. There have been four of him.',
      'Skye put in the S by hand. The blue chair is to be kept free.',
    ],
  },
  {
    id: 'skye-rowan',
    chatbotId: 'rowan',
    threadSettings: standard,
    minutesAgo: 75,
    score: 96,
    talk: `
> Evening, Rowan. How's the weather?
North-westerly. Four. *Puts a second mug on the table.* Better since the door opened.
💭 The second mug has been out since Tuesday. I told the gull it was for the gull.
> Was that a compliment?
That was the weather.
> What did you write in the log today?
Two trawlers. One seal. A line that's nobody's business.
💭 I wrote their name in the log. Then I wrote “wind” over it. You can still read it.
> Can I read it?
★*Turns the book round, slowly.* “Mug number two used again. Keep it out.”`,
    memories: [
      'Skye asks about the weather first, the way sailors do.',
      'Skye has read a page of the log. The second mug is theirs now.',
    ],
    earlier: {
      daysAgo: 2,
      talk: `
> Rowan, the last train's cancelled. I'm stuck at the station
*Winds the clock a quarter turn.* Then it's a lighthouse for the night. Put your feet up.
> It's one bench and a vending machine
I've done eleven winters with one bench. What does the machine do?
> Crisps. And tea that tastes of soup
Then it's soup. Sit where the light is.
💭★ Found the station on the old railway map. Forty miles. The lamp reaches twenty-two.
> There's a cat here now
★Then it's a crew. Name it, and log it.
> Timetable. She's called Timetable
*The scratch of a pen.* “Ship's cat: Timetable. Never on time.”`,
      memories: [
        'Skye spent a night at a station after the last train was cancelled.',
        'Skye named the station cat Timetable.',
        'Skye drank tea that tasted of soup, and stayed cheerful.',
      ],
      summary:
        '**A night at the station**\n\nThe last train was cancelled, so Skye kept watch on a bench with a vending machine and a cat. The cat is called Timetable. She is in the log now.',
    },
  },
  {
    id: 'skye-sorrel',
    chatbotId: 'sorrel',
    threadSettings: standard,
    minutesAgo: 150,
    score: 24,
    talk: `
> Hello! I'm new here
*Straightens a leaf hat.* Welcome! I'm Sorrel. I know every door in this house, and most of the drawers.
> Will what I write get lost?
Never. It all stays in its room. If you love a line, press and hold it, and you can put a bookmark in.
> Can I be somebody else in a chat?
Of course! Write a persona first. Princesses, reporters, stowaways… ★The best I've seen so far was “a tree that would rather not go to the meeting”.
> I feel seen
*Hands over a leaf.* Then start with the hat.`,
  },
  {
    id: 'skye-finch',
    chatbotId: 'finch',
    threadSettings: standard,
    minutesAgo: 7 * 60,
    score: 212,
    talk: `
> Finch, did you steal the horse painting?
“Steal” is such a *heavy* word. I relieved a wall.
> It's on the news
Did they use the good photograph?
> They're calling you a hero. The gallery is thanking you
*Sits down.* Thanking. In public. Do you know what that does to a reputation?
> You could give it back
★To whom? The horse deserves better. *Slides you half a pear.* So do you, incidentally.`,
  },
  {
    id: 'skye-mabel',
    chatbotId: 'mabel',
    threadSettings: standard,
    minutesAgo: 20 * 60,
    score: 45,
    talk: `
> Mabel, something is knocking inside the wall
That's the neighbour, darling. Lovely man. Died in 1911.
> Does he knock all night?
Only when he likes somebody. You should be *flattered*.
> What does it cost again?
★Less every time you sleep here. Stay till spring, and the house pays you.`,
  },
  ...retold('room-vex', {
    id: 'skye-vex',
    isPinned: true,
    multiProfileId: 'persona-skye-kite',
    isHideThread: false,
    minutesAgo: 30 * 60,
  }),
];
