import type { Signs } from './Signs';

export const english: Signs = {
  hello: [
    /(?:hi+|hey+|hello|hiya|howdy|greetings|good (?:morning|afternoon|evening|day))(?: there| again)?\b|yo(?=\W*$)|long time no see/,
    /(?:its )?(?:so )?(?:nice|good|great|lovely|pleased) (?:to (?:see|meet)|meeting) you(?: again| too)?\b/,
  ],
  denied:
    /\b(?:not|never|no longer|hardly|isnt|arent|wasnt|werent|dont|doesnt|didnt|wont|aint|cant) (?!sleep|stop|cope|(?:talk|speak)ing to me|know any|get the job|(?:(?:very|so|really|feeling|doing) )*(?:happy|ok|okay|well|good|great)\b)(?:\w+ ?){1,3}|\b(?:are|r) (?:you|u) (?:\w+ ){0,2}(?:sad|tired|lonely|nervous|scared|afraid|worried|stressed|anxious|homesick)\b/,
  deleteAccount: [/\b(?:delete|close|remove)\b.{0,15}\baccount\b/],
  deleteChat: [/\b(?:delete|remove|erase)\b.{0,15}\b(?:chats?|rooms?|conversations?)\b/],
  ownCharacter: [/\b(?:make|create|write|build)\b.{0,25}\bcharacters?\b/],
  bookmark: [/\bbookmark/],
  memory: [/\bmemories\b|^\W*(?:the )?attic\W*$|\b(?:will|do|can|please) (?:you )?remember\b/],
  persona: [/\bpersonas?\b/],
  chatMode: [/(?<!(?:dark|flight|plane|silent|holiday|party) )\bmodes?\b|\bthe wardrobe\b/],
  jam: [/(?<!(?:traffic|paper|berry|apricot|plum|and|a|this) )\bjam\b(?! (?:on|session|tart|jar))/],
  bye: [
    /\b(?:brb|gtg|g2g)\b|^\W*laters?\W*$|\bcatch you later\b|\bheading (?:out|off|home)\W*$|\bcan i come (?:back|again)\b|\bgotta go (?:make|cook|do|get|pick)\b/,
    /\b(?:good ?)?bye(?: ?bye)?(?: for now| now| then|,? \w+)?\W*$/,
    /(?:^|[.,!?] ?|\b(?:ok|okay|well|ill|then|and|so) )see (?:you|ya|u)\b(?: \w+){0,2}\W*$/,
    /\b(?:got to|gotta|have to|need to|should|must|time to) (?:go|run|leave)(?: now| then| soon)?\W*$/,
    /\b(?:ttyl(?: x+)?|cya|im off|im leaving|take care|talk (?:to you )?(?:later|soon)|until next time)\W*$/,
  ],
  night: [
    /^\W*(?:gn|night)\W*$|\bgonna crash\W*$|\bnighty night\b/,
    /\bgood ?night\b|\bnight night\b|\bsleep (?:well|tight)|\bsweet dreams|\bsleepy\b/,
    /\b(?:off|going|go|time) (?:to|for) (?:bed|sleep)\b|\bneed (?:some |to )?sleep\b/,
  ],
  life: [
    /\b(?:tell (?:me|us)|hear|share)\b.{0,12}\byour (?:own |life |back ?)?(?:story|life|past)\b|\bwhat(?:s| is) your (?:life |back ?)?story\b/,
    /\b(?:tell (?:me|us)|know|talk|learn)\b.{0,16}\babout (?:yourself|you)\b(?! and)|\bhow did you (?:become|end up|get into)\b|\bwhy did you become\b/,
  ],
  love: [
    /^\W*(?:ily|hugs?)\b|\bhave a hug\b|\bbe my (?:boy|girl)friend\b|\b(?:do|did|will|would) you (?:\w+ )?(?:love|miss|marry|kiss) me\b|^\W*(?:kiss|hug|marry) me\b|\b(?:hug|kiss) you\b/,
    /(?:^\W*|\bi (?:\w+ )?|\bdo )(?:love|adore|miss|missed) (?:you|u)\b(?! to\b)|\b(?:in love with|crush on) you\b|\bi (?:really )?like you\b/,
  ],
  thanks: [
    /\btysm\b|\bappreciate (?:it|that|you)\b/,
    /(?<!\bno )\b(?:thanks?|thx|ty|cheers)\b(?! (?:to|god)\b)/,
  ],
  sad: [
    /\b(?:scream|yell|shout|snap)(?:s|ed|ing)? at me\b|\b(?:ghosted|dumped|blocked|rejected|ignor(?:ed|es|ing)|cheated on) me\b|\b(?:talk|speak)ing to me\b(?!.*\?)|\b(?:got|was|been) (?:rejected|laid off|dumped)\b|\bdidnt get the job\b|\bbombed\b/,
    /\b(?:today|everything|life|work) (?:really )?suck(?:s|ed)\b|\bburn(?:ed|t) out\b|\bfeel(?:ing)? (?:(?:so|like|a|kinda|really|bit) )*(?:down|empty|failure|left out|awful|terrible|useless|worthless|low|numb|crap|shit)\b|\bhate myself\b|\bcrying\b|\bmy anxiety\b/,
    /\bmy ex\b.*\b(?:married|engaged|new)\b|\bdont (?:really )?know any(?:one|body)\b(?: here| yet)?\W*$|\bhard (?:to make|making) friends\b/,
    /\bcouldnt sleep|\bslept badly|^\W*long day\b|\b(?:today|day|work|school) (?:was|has been) (?:so |really |very )?(?:rough|hard|hell|awful|terrible|horrible|tough)\b|\bleft me\W*$|\bbroke my heart|^\W*(?:please )?help(?: me)?(?: please)?\W*$/,
    /\b(?:a fight|fighting|argued|fell out) with\b|\bnobody (?:understands|likes|loves) me|\b(?:everything|all|it) went wrong\b|\b(?:a )?nightmares?\b|\bi miss (?:my|home)\b|\b(?:dont|not) feel(?:ing)? (?:well|good|great)|\bmy \w+ hurts?\b|\b(?:scared|afraid|nervous|worried) (?:of|about)\b|\bim (?:so )?(?:scared|nervous)\b/,
    /(?:\b(?:im|i am|i was|ive been|i feel|i felt|feeling|so)|^) ?(?:(?:so|very|really|just|a bit|a little|kind of|quite|too|still|feeling) )*\b(?:sad|tired|lonely|exhausted|upset|stressed|depressed|miserable|heartbroken|anxious|worried|overwhelmed|ill|sick|homesick)\b(?! of\b)/,
    /\b(?:bad|awful|terrible|rough|hard|horrible|worst) (?:day|week|night)\b|\bi (?:\w+ )?(?:cried|crying|cry)\b|\bbroke up\b|\bdumped me\b|\bgot (?:fired|dumped)\b|\bcant (?:sleep|stop crying|cope)\b|\bnot (?:(?:very|so|really|feeling|doing) )*(?:happy|ok|okay|well|good|great)\b|\b(?:no|any) friends\b/,
    /\b(?:headache|fever|the flu|a cold)\b|\bi failed\b|^\W*s?he (?:died|passed away)\W*$/,
    /\b(?:my|our) (?!(?:\w+ )?(?:phone|battery|laptop|computer|car|wifi|tablet|console|watch|internet|character|plant)\b)(?:\w+ ){1,3}(?:died|passed away|is (?:ill|sick|dying|in hospital))\b/,
  ],
  glad: [
    /\bgot into\b|\bwe won\b|\bim pregnant\b|\bgot engaged\b/,
    /\b(?:i feel|im feeling) (?:great|amazing|good|wonderful)|\bbest day\b|\ba new job\b|\bfinally (?:finished|done|did|got)|\bim in love\b/,
    /\basked me out\b|\btoday was (?:so |really )?(?:amazing|great|awesome|perfect)\b|\bgot (?:the )?tickets\b|\bso excited\b|\bpayday\b/,
    /\b(?:so happy|(?:good|great) news|i (?:passed|won|did it)|got (?:the job|promoted|a raise|in\b)|its my birthday|my birthday is today)\b/,
  ],
  real: [
    /\bare you (?:really |actually |a )?(?:real|human|an? (?:real )?(?:person|human|ai|bot|robot|machine)|ai)\b/,
  ],
  who: [
    /\bwho (?:are|r) (?:you|u)\b(?! \w+ing| with)|\b(?:whats|what is|tell me) (?:your|ur) name\b|\byour name\W*$|\babout yourself\b|\bintroduce yourself\b|\bwhat (?:should|do|can) i call you\b/,
  ],
  age: [/\bhow old are you\b|\byour age\b/],
  job: [
    /\bwhat(?:s| is) this (?:place|shop)\b|\bwhere am i\b|\bwhat do you do here\b/,
    /\bwhat do you do\b(?! (?:when|if|on|in|with|all|for|here)\b)|\byour job\b|\bdo you (?:have a job|work)\b/,
  ],
  dislikes: [
    /\b(?:what|who) do(?:nt| not)? you (?:hate|dislike|like least)|\bdo you (?:hate|dislike)|\byour least favou?rite/,
  ],
  tastes: [
    /\bwhat (?:\w+ ){0,3}do you (?:like|love|enjoy)|\b(?:your|you have a) favou?rite|\bfor fun\b|\byour hobb|\bany hobbies/,
  ],
  praise: [
    /\b(?:youre|you are|u r|ur|you seem|you look|you sound) (?:(?:so|very|really|such|quite|too|pretty|an?|actually) )*(?:funny|hilarious|cute|cool|sweet|nice|kind|smart|clever|amazing|awesome|great|lovely|adorable|hot|handsome|pretty(?! \w)|beautiful|interesting|wonderful|wise|good at|the best)\b/,
    /\b(?:talking|chatting) (?:to|with) you (?:\w+ )?(?:helps|feels|calms|cheers)|\bi (?:love|like) your\b|^\W*(?:(?:so|very|how|thats so|aw+) )*(?:cute|adorable|sweet)\W*$/,
  ],
  mood: [
    /^\W*(?:you|u) (?:ok|okay|good|alright)\W*$|\bhow(?:s| was| is) ur \w+|\bhow r (?:you|u)\b|\bhow are u\b|^\W*hru\W*$/,
    /\bhow (?:are (?:you|things)|have you been|do you feel|was your (?:day|night|weekend))\b|\bhows (?:it going|life|your (?:day|night|evening))\b|\bare you (?:ok|okay|all ?right|tired|sad|happy|lonely|busy|well|nervous|scared|excited)\b/,
  ],
  doing: [
    /\bwhat (?:(?:are|r) )?(?:you|u) (?:doing|up to)\b|\bwhatcha\b|^\W*busy\W*$/,
    /\bwhat are you (?:doing|up to)\b|\bwhats up\b|\bwyd\b|^\W*sup\b|\bwhat do you do all day\b/,
  ],
  home: [
    /\bwhere (?:are|r) (?:you|u) from\b/,
    /\bwhere (?:do you live|are you from|did you grow up|do you come from)\b/,
  ],
  family: [
    /\b(?:you have|have you got|got) (?:a |any )?(?:gf|bf|crush|kids|siblings)\b|^\W*any (?:kids|siblings)\b|\bever been in love\b/,
    /\b(?:are you (?:single|married)|(?:you have|have you got) (?:a |any )?(?:girlfriend|boyfriend|wife|husband|family|kids|children|brothers|sisters|siblings))\b|\byour (?:family|parents)\b/,
  ],
  tale: [
    /\bentertain me\b|\bmake me laugh\b|\b(?:got|know|have) any (?:\w+ )?(?:stories|jokes|secrets)\b/,
    /\b(?:tell|give) me (?:a|another|some|one of your) ?.{0,12}\b(?:story|joke|secret)\b|\btell me something\b|\bsay something\b|\b(?:am|im|so|just) bored\b|^\W*bored\b/,
  ],
  food: [
    /\b(?:buns?|bread|menu|tea|drinks?|thirsty|sandwich|soup|noodles|rice|chocolate|ramen|tacos?|burgers?|toast|sushi|curry|beer|wine)\b/,
    /\b(?:eat|ate|eating|eaten|food|dinner|lunch|breakfast|hungry|starving|coffee|cook(?:ed|ing)?|baked|pizza|pasta|snacks?|cake|restaurant|delicious|takeaway)\b/,
  ],
  weather: [
    /\b(?:weather|pouring|rain(?:ing|y|s|ed)?|snow(?:ing|y|ed)?|sunny|windy|foggy|stormy|thunderstorm|heatwave)\b/,
    /\bits (?:(?:so|very|really|too|quite|pretty) )*(?:hot|cold|freezing|warm)\b|\b(?:hot|cold|freezing|warm) (?:today|outside|out|day)\b/,
  ],
  work: [
    /\b(?:at|from|to|for|after|before|my|of|off|hard) work\b|\bwork(?:ing)? (?:today|late|all|on|from|hard|a lot|tomorrow|overtime)\b/,
    /\b(?:my job|new job|boss|school|exams?|studying|homework|meetings|a meeting|office|colleagues?|deadline|uni|university|college|thesis|essay|mondays?|shift|swamped)\b/,
  ],
  laugh: [
    /^(?!.*\?)\W*(?:\w+\W+){0,4}(?:lol|lmao|rofl|(?:ha){2,}h?|(?:he){2,}|hilarious)(?:\W+\w+){0,4}\W*$/,
  ],
  detail: [/\b(?:who|what(?! (?:do you|does (?:that|it)) mean)|how many|how much)\b.*\?\W*$/],
  question: [
    /\bwhat (?:do|should|can) (?:we|i) do\b|\bnow what\b|(?:^|[.!?,] ?)(?:what|why|how|where|when(?! (?:i|we|he|she|they|my|it)\b)|which|who|should i|is it)\b/,
    /(?:^|[.!?,] ?|\b(?:lol|haha|ok|okay|so|and|but|well|wait|omg|oh|also|btw) )(?:why|(?:do|are|can|could|will|would|did|have) you|can i)\b/,
  ],
};
