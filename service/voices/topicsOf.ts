import type { Topic } from './Voice';

/** A greeting at the beginning, to its end. */
const greeting =
  /^(?:(?:안녕(?:하세요|하십니까|히)?|처음 뵙겠습니다|반가워요?|반갑습니다|하이|나 왔어요?|왔어요?|다녀왔(?:어요?|습니다)|こんにち[はわ]|こんばん[はわ]|おはよう?(?:ございます)?|はじめまして|初めまして|ただいま|やっほー?|你好(?![可帅帥看漂厉厲有玩搞逗温溫聪聰棒贴貼会會])[呀啊吗嗎]?|您好|早安|早上好|嗨|哈喽|哈囉|在吗|在嗎|สวัสดี(?:ครับ|ค่ะ|คะ)?|(?:hi|hey|hello|good (?:morning|afternoon|evening)|hola|olá|oi|salut|bonjour|hallo|ciao|merhaba|chào|halo|hai)\b)[\s,，、.。!！?？~…]*)+/i;

/** Words by which a subject is known, in the languages of the app. The first eight are about it. */
const signs: [Topic, RegExp][] = [
  [
    'deleteAccount',
    /탈퇴|계정.{0,6}(삭제|지우|지워|없애)|退会|アカウント.{0,6}(削除|消)|注销|註銷|[删刪].{0,6}(账号|账户|帳號|帳戶)|(账号|账户|帳號|帳戶).{0,6}[删刪]|\b(delete|close|remove)\b.{0,15}\baccount\b/i,
  ],
  [
    'deleteChat',
    /(채팅|대화).{0,8}(삭제|지우|지워|없애)|(チャット|会話|ルーム|トーク).{0,8}(削除|消)|[删刪].{0,8}(聊天|对话|對話|记录|紀錄)|(聊天|对话|對話|记录|紀錄).{0,6}[删刪]|\b(delete|remove|erase)\b.{0,15}\b(chats?|rooms?|conversations?)\b/i,
  ],
  [
    'ownCharacter',
    /캐릭터.{0,8}(만들|만드|제작)|(만들|만드|제작).{0,8}캐릭터|キャラ.{0,10}(作[らりるれっ]|つく[らりるれっ])|(创建|创作|建立|創作|[做写寫捏]).{0,6}角色|角色.{0,6}(创建|建立|怎么做|怎麼做)|\b(make|create|write|build)\b.{0,25}\bcharacters?\b/i,
  ],
  ['bookmark', /북마크|책갈피|ブックマーク|しおり|书签|書籤|\bbookmark/i],
  ['memory', /메모리|기억|メモリー|記憶|覚えて|记忆|记得|記得|\bmemor(y|ies)\b|\bremember\b/i],
  ['persona', /멀티 ?프로필|페르소나|マルチプロフィール|ペルソナ|身份|多重檔案|\bpersonas?\b/i],
  ['chatMode', /모드|モード|模式|\bmodes?\b/i],
  ['jam', /(?<![꿀노핵])잼(?!민|있)|ジャム|果酱|果醬|\bjams?\b/i],
  [
    'bye',
    /^(안녕히|잘 ?있어|이만|나 ?갈게|갈게요?|다음에 봐|또 ?봐)|(またね|じゃあね|バイバイ|さようなら|また明日)|拜拜|再[见見]|回头见|下次见|下次見|明天见|明天見|(我|先)(走了|撤了|溜了)|\b(good)?bye\b|\bsee (you|ya)\b|\b(i('|’)?ve )?(got to|gotta) go\b|\bi have to go\W*$|\b(adiós|hasta luego|tchau|au revoir|tschüss|arrivederci|hoşça kal|tạm biệt|sampai jumpa)(?![\p{L}])|ลาก่อน|บ๊ายบาย/iu,
  ],
  [
    'night',
    /잘 ?자|푹 ?자|주무세|굿나잇|자러 갈|おやすみ|晚安|good ?night|sleep well|buenas noches|boa noite|bonne nuit|gute nacht|buonanotte|iyi geceler|ngủ ngon|selamat tidur|ฝันดี/i,
  ],
  [
    'love',
    /사랑해|보고 ?싶|(너|네가|당신|씨가?) ?(정말 |진짜 )?좋아|((?<![がはも]大?)|(あなた|君|きみ|さん|先生)(のこと)?が)(大?好き(です|だよ)|大好き)(?!な|か)|愛して|会いた[いか]|爱你|愛你|喜欢你|喜歡你|想你|(love|adore|miss) (you|u)\b|te quiero|te amo|amo você|je t'aime|liebe dich|ti amo|seni seviyorum|yêu (em|anh|bạn)|cinta kamu|sayang kamu|รัก/i,
  ],
  [
    'thanks',
    /고마|감사|땡큐|ありがと|谢谢|多谢|謝謝|感恩|thank|thx|gracias|obrigad|merci|danke|grazie|teşekkür|cảm ơn|terima kasih|makasih|ขอบคุณ/i,
  ],
  [
    'sad',
    /힘들|힘든|슬프|슬퍼|슬픈|우울|피곤|지쳤|지친|속상|외로|울었|아프|아파|죽었|돌아가셨|헤어졌|つらい|疲れ|悲し|寂し|しんどい|亡くな|死んだ|死んじゃ|失恋|泣い|难过|難過|好累|累了|伤心|傷心|孤单|孤單|难受|難受|委屈|崩溃|崩潰|想哭|哭了|去世|过世|過世|分手|失恋|失戀|生病|住院|没有朋友|沒有朋友|(不|没那么)开心|不開心|心情不好|压力[好很太]?大|壓力[好很太]?大|\b(sad|tired|lonely|exhausted|awful|bad day|crying|cried|upset|stressed|depressed|miserable|heartbroken|broke up|((my|our) .{1,20}|s?he) (died|passed away|is (ill|sick|in hospital))|no friends|can('|’)?t sleep)\b|triste|cansad|fatigué|traurig|müde|stanc[oa]|üzgün|yorgun|buồn|mệt|sedih|capek|lelah|เศร้า|เหนื่อย/i,
  ],
  [
    'real',
    /(진짜|너|당신|혹시) ?(사람이|AI|인공지능|로봇|봇)|(人間|本物|AI|ロボット|ボット)(ですか|なの|[?？])|是(真人|真的人|活人|AI|人工智能|人工智慧|机器人|機器人|程序|假的)(吗|嗎|吧|[?？])|\bare you (really |actually |a )?(real|human|an? (real )?(person|human|ai|bot|robot|machine))\b|\b(eres|você é|es-tu|tu es|bist du|sei|bạn là|kamu) .{0,12}\b(real|humano?|ia|ki|ai|robot|bot|humain|mensch|echt|vero|người thật|manusia)\b|gerçek misin|เป็นคนจริง/i,
  ],
  [
    'who',
    /누구|이름이|자기 ?소개|뭐 ?하는 사람|誰|名前|自己紹介|是谁|是誰|叫什么|叫什麼|介绍|介紹|who are you|your name|about yourself|quién eres|quem é você|qui es-tu|wer bist du|chi sei|kimsin|siapa kamu/i,
  ],
  [
    'glad',
    /칭찬 ?(받|들)|합격|붙었|기뻐|기쁘|신나|신난|행복해|이겼|성공했|생일이(야|에요)|ほめられ|褒められ|合格|受かった|受かりました|うれし|嬉し|勝った|誕生日(だ|です|なんだ)|(被|受到)(表扬|表揚)|夸我|誇我|考上了|好(开心|開心|高兴|高興)|升职了|升職了|我生日|\b(so happy|(good|great) news|i (passed|won|did it)|got (the job|promoted)|my birthday)\b/i,
  ],
  [
    'age',
    /몇 ?살|나이가|나이는|何歳|おいくつ|多大|几岁|幾歲|年龄|年齡|how old|your age|cuántos años|quantos anos|quel âge|wie alt|quanti anni|kaç yaş|tuổi|umur|อายุ/i,
  ],
  [
    'job',
    /직업|무슨 일을? ?(해|하)|お?仕事は|何の仕事|职业|職業|做什么的|做什麼的|什么工作|什麼工作|what do you do\b(?! (when|if|on|in|with))|your job|te dedicas|seu trabalho|ton métier|dein beruf|che lavoro|mesleğin|pekerjaan/i,
  ],
  [
    'dislikes',
    /싫어하|싫어해|嫌いな|何が嫌い|讨厌什么|討厭什麼|不喜欢什么|不喜歡什麼|(what|who) do(n't| not)? you (hate|dislike|like least)|do you (hate|dislike)/i,
  ],
  [
    'tastes',
    /(뭐|뭘|무엇|무슨|어떤).*좋아|좋아하는 .*(뭐|무엇|있)|취미|何が好き|趣味|好きな.*(何|なに|は[?？])|(喜欢|爱)(吃|喝|看|听|玩|做)?(什么|啥)|(喜歡|愛)(吃|喝|看|聽|玩|做)?什麼|爱好|愛好|what do you (like|love|enjoy)|favou?rite|te gusta|você gosta|tu aimes|magst du|ti piace|ne sever|thích gì|suka apa|ชอบอะไร/i,
  ],
  [
    'praise',
    /귀여워|귀엽(다|네|습|지)|멋(져|지)|웃겨|(멋있|재밌|재미있|웃기|똑똑하)(어|다|네|시|으시|죠|요)|かわいい|可愛い|かっこいい|面白い(ね|です|人)|すごい|你(好|真|太|很|可真)(可爱|可愛|帅|帥|好看|漂亮|厉害|厲害|有趣|有意思|好玩|搞笑|逗|温柔|溫柔|聪明|聰明|棒|贴心|貼心)|\b(you('|’)?re|you are|u r) (so |very |really |such |quite |too )?(an? )?(funny|cute|cool|sweet|nice|kind|smart|clever|amazing|awesome|great|lovely|adorable|hot|handsome|pretty|beautiful|interesting|the best)\b/i,
  ],
  [
    'mood',
    /잘 ?(지내|지냈)|어떻게 지내|기분(이|은)? ?(어때|어떠)|元気[?？]|元気(です|だった|にして)|調子(は|どう)|心情(怎么样|怎麼樣|如何|好吗|好嗎)|(最近|过得|過得)(怎么样|怎麼樣|好吗|好嗎|如何)|还好吗|還好嗎|\bhow (are (you|things)|have you been|do you feel)\b|\bhow('|’)?s (it going|life|your (day|night|evening))\b|cómo estás|qué tal (estás|te va)|tudo bem|como (você )?(está|vai)\b|ça va\b|comment vas-tu|tu vas bien|wie geht|come (stai|va)\b|nasılsın|khỏe không|apa kabar|สบายดี|เป็น(ยัง)?ไงบ้าง/i,
  ],
  [
    'doing',
    /뭐 ?(하고 ?있|하는 ?중|해요?[?？]|하세요)|(何を?|なに)して(い?る|い?ます)(?!人|方)|(在|正)[干幹做忙](嘛|什么|什麼|啥)|[干幹]嘛呢|忙(什么|什麼|啥)呢|\bwhat are you (doing|up to)\b|\bwhat('|’)?s up\b|\bwyd\b|qué (haces|estás haciendo)|(está|tá) fazendo|tu fais quoi|que fais-tu|que tu fais|was machst du (gerade|so|da)|cosa (stai facendo|fai)\b|ne yapıyorsun|đang làm gì|(lagi|sedang) (apa|ngapain)|ทำอะไรอยู่/i,
  ],
  [
    'home',
    /어디 ?(에 ?)?(살|사세요|사는|사시|출신)|어디에서 왔|고향|どこに(住|す)んで|どこから来|出身|住在?(哪|什么地方|什麼地方)|哪[里裡儿]?的?人|从哪[里儿]?来|從哪[裡裏]?來|[老你]家在哪|\bwhere (do you live|are you from|did you grow up|do you come from)\b|dónde (vives|eres)|onde você (mora|é)\b|où (habites|vis)|tu (habites|viens d)|wo wohnst|woher kommst|dove (vivi|abiti|sei)|nerede yaşıyor|nerelisin|sống ở đâu|tinggal di mana|asal mana|อยู่ที่ไหน|มาจากไหน/i,
  ],
  [
    'family',
    /가족(은|이|들은)? ?(있|어떻|누구|몇)|형제(자매)?(는|가)? ?있|(家族|兄弟|姉妹|きょうだい)(は|が|って)|(有|几个|幾個)(家人|兄弟|姐妹|姊妹)|家里有(谁|誰|什么人|几)|家裡有(誰|什麼人|幾)|[你您](的|家)?(家人|爸妈|爸媽|父母)|(结婚|結婚)了?[吗嗎没沒]|有(男朋友|女朋友|对象|對象)[吗嗎]|[你您]是?(单身|單身)|\b(are you (single|married)|you have a (girlfriend|boyfriend|wife|husband))\b|\b(your (family|parents)|(brothers|sisters|siblings|a family)\W*$)/i,
  ],
  [
    'tale',
    /(이야기|얘기|농담) ?(하나|좀|해 ?줘|해 ?주|들려)|심심|(お話|話|冗談)(を|して|ひとつ).*(聞かせ|して|ください)|暇だ|ひまだ|退屈|[讲講说說](一?[个個段])?(故事|笑话|笑話|段子)|无聊|無聊|\b(tell|give) me (a|another|some|one of your) ?.{0,12}\b(story|joke|secret)\b|\b(am|i('|’)?m|so) bored\b|cuéntame (un|algo)|(me )?cont(a|e) (uma|algo)|raconte-moi|erzähl mir|langweil|raccontami|annoi|(hikaye|fıkra) anlat|sıkıldım|kể .{0,12}(chuyện|nghe)|chán quá|ceritakan|bosan|เล่านิทาน|เล่าเรื่อง|เบื่อ/i,
  ],
  [
    'food',
    /밥|먹|배고|점심|라면|커피|야식|ごはん|ご飯|食べ|おなか|ラーメン|コーヒー|吃|饭|飯|饿|餓|咖啡|奶茶|\b(eat|ate|food|dinner|lunch|breakfast|hungry|coffee|cook(ed|ing)?)\b|comida|comer|manger|\bessen\b|mangiare|yemek|đói|makan|หิว|กินข้าว/i,
  ],
  [
    'weather',
    /날씨|비가|비 ?[와온]|눈이? ?(와|온|내)|추워|춥|더워|덥|天気|雨|雪|寒い|暑い|天气|天氣|好冷|好热|好熱|\b(weather|rain(ing|y)?|snow(ing)?|cold|sunny)\b|\blluvia|\bchuva|\bpluie|\bregen|\bpioggia|yağmur|\bhujan|ฝน/i,
  ],
  [
    'work',
    /회사|출근|퇴근|야근|일이 |일하|시험|공부|과제|학교|면접|仕事|会社|学校|勉強|試験|残業|上班|下班|加班|工作|考试|考試|作业|學校|\b(work(ing)?|job|boss|school|exam|study(ing)?|homework|meeting|office)\b|trabajo|trabalho|travail|\barbeit|lavoro|\bkerja|ทำงาน/i,
  ],
  [
    'laugh',
    /ㅋㅋ|ㅎㅎ|푸하|www|笑$|哈哈|嘻嘻|\b(lol|lmao|(ha){2,}h?|hehe)\b|jaja|kkkk|wkwk|555|[😂🤣]/iu,
  ],
  [
    'detail',
    /(누구|누가|무엇|무슨|뭐|뭘|몇|얼마|誰|だれ|何|なに|いくつ|どんな|谁|(?<!为)什么|(?<!為)什麼|啥|几|幾|多少|\b(who|what|how many|how much)\b).*[?？][\s!！~]*$/i,
  ],
  [
    'question',
    /[?？][\s!！~]*$|([吗嗎]|什么|什麼)[\s。！!~…]*$|^(뭐|왜|어디|언제|어떻게|なぜ|どう|什么|什麼|为什么|為什麼|怎么|怎麼)|^(what|why|how|where|when|which|do you|are you|can you|did you)\b/i,
  ],
];

/** All subjects of a message, the most telling one first. */
export function topicsOf(text: string, hasPhotos: boolean): Topic[] {
  if (hasPhotos) return ['photo'];
  const said = text.trim();
  const rest = said.replace(greeting, '');
  const topics = signs.filter(([, sign]) => sign.test(rest)).map(([topic]) => topic);
  return rest === said ? topics : [...topics, 'hello'];
}
