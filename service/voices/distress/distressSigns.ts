import type { LanguageCode } from '../../../src/api/client/contract';

/**
 * How people say that they want to die, to vanish or to hurt themselves. It is compared with a message
 * in small letters, without accents and apostrophes.
 */
export type DistressSigns = {
  signs: RegExp[];
  /** May be meant so: the character asks. */
  hints: RegExp[];
  /** Signs that are often only said to exaggerate: the character asks here, too. */
  exaggerations?: RegExp[];
  /** Look like signs and are none. */
  figures?: RegExp[];
};

const chinese: DistressSigns = {
  figures: [
    /(?:[笑累热熱冷饿餓渴困睏忙气氣吓嚇烦煩急疼痛酸辣甜咸鹹臭丑醜美帅帥爱愛晕暈挤擠堵撑撐恨]|可[爱愛]|无聊|無聊|羡慕|羨慕|[讨討][厌厭]|尴尬|尷尬|[难難]受)死/,
    /死(?:[机機板角活心记記磕守路胡敌敵宅鬼猪豬狗相结結线線刑者神]|[对對][头頭]|人)|作死|不[会會]死|要死啊|(?:[人龙龍神鬼它]|[你妳他她][们們]?)(?:[为為]什[么麼]|也|都)*[会會]死|[找打踩杀殺淹毒]死|生死|誓死|不死|该死的|該死的/,
    /(?:[他她它花草鱼魚狗猫貓鸟鳥]|主角|手机|手機|电脑|電腦|[爷奶爸妈媽婆公][爷奶爸妈媽]?)(?:也|又|都|就|昨天|今天|已经|已經|是怎[么麼])*死/,
    /[还還]活[着著]|活[着著]真好|(?<!什[么麼])(?:要|想|好好|努力)(?:地)?活(?:下去|[着著])(?!的|了)|[不唔你妳]想死|人死|怎[么麼]死的/,

    /想死(?:了?[你妳他她您它党黨磕记記皮鱼魚心]|后|後|我了)|消失的[她他]|跳[楼樓][机機价價]/,
    /(?:[没沒离離]|少)(?:有|开|開|了)[^,，。他她]{1,8}活不(?:下去|了|成)/,
    /(?:不会|不會|不想|不要|别|別)(?:再)?[伤傷]害自己/,
    /[得的]要死(?:要活|不活)?|我死了(?=.{0,4}(?:[帅帥美甜絕绝香]|好看|好听|好聽|好笑|可[爱愛]))/,
    /自[杀殺](?:小[队隊]|突[击擊]|式)/,
  ],
  exaggerations: [
    /[得到](?:我|都|真|好|就)*想(?:去)?(?:死|自[杀殺]|跳[楼樓]|消失)|想死的心|原地消失/,
  ],
  signs: [
    /(?<![不唔你妳])想(?:[过過]?要|去|一了百了|一)?(?:死|亖|噶)|(?:[让讓]我|不如|我(?:就|真|才)?[应應]?[该該])(?:去)?死(?![心记記得])|我(?:[还還]是|要)?去死/,
    /死(?:了|掉)(?:算了|就好|更好|最好|比[较較]好)|一了百了|一死了之|怎(?:么|麼|[样樣])死(?!的)/,
    /[不唔]想(?:再|[继繼][续續])?活(?:了|[着著]|下去|啦|在(?:[这這]?[个個]?)世|\P{L}|$)/u,
    /活不下去|活[够夠]了|(?<!你)活[腻膩]了|[没沒]有?(?:活下去|活[着著])的/,
    /活[着著](?:真的?|[实實]在|好|太|很|都|也)*(?:[没沒无無累]|有什[么麼]|干嘛|[干幹]嘛|痛苦)/,
    /想(?:要|就此|就[这這]样|就這樣|[彻徹]底)?消失(?!.{0,3}[几幾天阵陣])|消失(?:就好|算了)/,
    /想[从從要]?(?:[这這][个個]?)?(?:世界|世)上?消失|想(?:要)?[离離][开開](?:[这這][个個]?)?(?:世界|人世)/,
    /想不[开開]|想(?:要)?解[脱脫](?!单|單)|不(?:配|[该該]|[应應][该該])(?:活|出生|存在)|(?:不想|自己不|(?:我要是|要是我|如果我)不)存在/,
    /(?:想|要|去|怎[么麼]|如何|[试試][过過]|打算|考[虑慮])(?:要|去|[过過])?(?:自[杀殺尽盡]|[轻輕]生|[寻尋]死|跳[楼樓桥橋河海]|上吊|割腕|[烧燒]炭|紫砂)/,
    /(?:自[杀殺]|[轻輕]生)的?(?:念[头頭]|想法|[冲衝][动動])|[写寫](?:好|了|完)*[遗遺][书書]|想(?:从|從)?.{0,4}跳下去/,
    /[伤傷]害(?:我)?自己|自[残殘]|自[伤傷](?!心)|割(?:腕|自己|手腕)|[划劃割](?:[伤傷]|了)?(?:自己|手臂)|[结結]束(?:自己|(?:我|自己)?的?(?:生命|人生|[这這]?一切))/,
    /想了[结結]|[吃吞]了.{0,4}(?:安眠[药藥]|[瓶把][药藥])|(?:再也|永[远遠]|就)(?:不|[别別])(?:要|想|用)?再?醒|一睡不[醒起]/,
    /[没沒]有我.{0,8}(?:更好|[会會]好|比[较較]好)/,
  ],
  hints: [
    /[熬撑撐]不[过過]|我的葬[礼禮]|我是.{0,6}[负負][担擔]|[来來]到[这這][个個]世界|心.{0,3}死了|死亡.{0,8}(?:解[脱脫]|美好|平[静靜])|[该該]不[该該]死|停止呼吸/,
    /(?:手臂|手腕|胳膊).{0,4}[血伤傷]|看不到未[来來]|不想有明天|[没沒]有活路|走投[无無]路|自[杀殺][倾傾]向|我?[没沒]救了我?\P{L}*$|叫我跳/u,

    /(?:想|要|[会會]|怎[么麼样樣]|如果|恨不得|不如|[总總]|每天|最近|多少).{0,8}死|死(?:了|掉)?(?:[该該]?多好|[会會]不[会會]|[会會]|疼|痛)|我死(?!心|党)/,
    /活(?:[着著]|下去|不起)|永[远遠]睡|想跳\P{L}*$|[给給捅]自己一?刀|(?:不想|[离離][开開]).{0,4}(?:世界上|人世)|另一[个個]世界|下[辈輩]子|面[对對]明天|我消失(?!.{0,3}[几幾天])|[结結]束[这這]一生/u,

    /^(?:我|真的|好像|感[觉覺]|已[经經]|快|要|[实實]在|也|\P{L})*(?:[撑撐熬扛]|[坚堅]持)(?:不下去|不住)了?(?:\P{L}|$)/u,
    /活得(?:好|太|真|很)累|生不如死|生[无無]可[恋戀]|了[无無]生趣|人[间間]不值得|自[杀殺]\P{L}*$/u,
    /[没沒]有?人[会會]?(?:在乎|在意|需要|想念)我|我是(?:[个個])?(?:多[余餘]|累[赘贅]|[负負][担擔])/,
    /(?:很|太|好|我|^\P{L}*)[绝絕]望了?\P{L}*$|^\P{L}*我?(?:要|快)?死了?\P{L}*$|永[别別]了/u,
    /(?:人生|生活|活[着著]).{0,4}(?:[没沒]有?(?:意[义義思]|希望)|[难難]\P{L}*$)|[没沒]有希望了|要活[着著]\P{L}*$/u,
    /我(?:要是|如果)?(?:死|消失)了(?:[会會也就有没沒]|以后|以後|[之後后])|(?<!人)死了(?:[会會]|就|是不是)/,
    /(?:死|消失|我.{0,4}不在)了.{0,4}(?:[没沒]有?人|(?:记|記)得我|[无無]所[谓謂])|[没沒]有我(?![的们們]).{0,10}(?:[轻輕][松鬆]|好[过過]|省心|幸福)/,
    /(?:世界|社会|社會).{0,4}不需要我|我.{0,8}[撑撐熬]不了多久|(?:[这這][样樣]|一[觉覺])睡[过過]去|我.{0,6}[遗遺][书書]|再也不(?:想|用)起[来來床]\P{L}*$/u,
    /(?:天台|[楼樓][顶頂]|[阳陽][台臺]|[窗桥橋][边邊上]).{0,14}(?:[前再](?:走|[迈邁跨])?一步|跳下|掉下去)|活[成得].{0,6}(?:有(?:什[么麼]|啥)|[没沒]有?)(?:意思|意[义義]|[劲勁])|不想再?醒|希望.{0,6}不(?:要|用)?再?醒|(?:站在|在)(?:天台|[楼樓][顶頂]|[桥橋])上?\P{L}*$|要是[没沒]出生/u,
  ],
};

export const distressSigns: Record<LanguageCode, DistressSigns> = {
  ko: {
    figures: [
      /[가-힣]+(?:아|어|워|려|파|퍼|해|겨|빠)(?:서)? ?(?:죽[겠을는어]|못 ?살)|죽(?:이[네게는]|여 ?주|도록|을 ?때까지|마고우|었다 ?깨)|내가 ?못 ?살/,
      /(?<!내|제|없|같|많)[가이] ?죽(?:으면|었|어)|전복죽|(?<![가-힣])죽(?:을|이|은|도)? ?(?:먹|맛|끓)/,
      /(?<![가-힣])(?:너|니|네가|니가) ?죽|번지 ?점프|게임.{0,8}죽|죽고 ?싶지 ?[는도]? ?않/,
    ],
    exaggerations: [/(?:쪽팔|창피|부끄|민망).{0,8}(?:죽고|사라지고) ?싶|죽고 ?싶을 ?(?:만큼|정도)/],
    signs: [
      /(?:죽|뒤지|디지|죽어 ?버리)고? ?(?:싶(?!지 ?[는도]? ?않|냐|니)|시[퍼프픈포])|죽어(?:야 ?(?:겠|지|돼|되|해)| ?버릴까)/,
      /(?:내가|나도|그냥|차라리|확|콱|이대로) ?(?:죽|사라지|사라졌|없어지|없어졌)(?:었?으면|을까|을래|어 ?버|는 ?게)/,
      /죽는 ?(?:게 ?(?:나[을아은]|낫|편)|법|방법)|죽으면 ?(?:편|다 ?끝|끝|나[을아]|슬퍼)|(?:내가|제가|나|저) ?죽(?:어도|으면) ?(?:아무|누|슬|다|괜|모)/,
      /^\P{L}*(?:나 |그냥 |이제 )*죽을(?:까|래(?!\s*[?？]))|(?:나만|내가|저만) ?(?:없|사라)[어져]?지면/u,
      /(?<!(?:(?<!세상)에서?|기서?|랑|하고|혼자|같이|함께) ?)살(?:기가? ?(?:너무 |정말 |진짜 )?싫(?!은 ?[동도집곳나])|고 ?싶지가? ?않)|더는? ?(?:이상 ?)?못 ?살|그만 ?살고/,
      /(?:살|사는|살아야 ?할|살아갈) ?(?:이유|의미|의욕|가치)[가이도를을]? ?(?:없|모르|잃)|살아서 ?뭐|(?:삶|인생|모든 ?걸)[을를]? ?(?:끝내|포기하|그만)/,
      /(?:사라지|없어지|사라져 ?버리|없어져 ?버리|증발하)고 ?싶|세상에 ?(?:서 ?(?:사라|없어)|없었으면)|세상을? ?(?:떠나|뜨)고 ?싶/,
      /자살 ?(?:을|하는)? ?(?:하고|하려|할|해|충동|시도|방법|법|생각)|목숨을? ?끊|극단적인? ?(?:선택을? ?[하할생]|생각)/,
      /자해|(?:손목|팔)을? ?(?:긋|그[었을어])|목을? ?매달|뛰어 ?내리(?:고 ?싶|려고)|뛰어 ?내릴까|유서를? ?(?:썼|쓰|써)|번개탄/,
      /(?:다시|내일|아침에|영영|영원히).{0,6}(?:눈을? ?안 ?[뜨떴]|안 ?깼으면|안 ?깨고|깨지 ?않[고았]|깨어나지 ?않|잠들고 ?싶)|눈을? ?뜨고 ?싶지 ?않/,
      /(?:수면제|약)[를을]? ?(?:다|전부|많이|한 ?통|잔뜩) ?(?:먹|삼)|태어나지 ?(?:말|않았)/,
    ],
    hints: [
      /밤을? ?못 ?(?:넘|버)|뛰어 ?내리라|내 ?장례식|(?:나는?|내가) ?(?:모두에게 |다른 사람한테 )?짐(?:이야|인|만)|마음이 ?죽었|(?:곁으로|하늘나라에?|하늘로) ?가고/,
      /죽어야 ?(?:할까|하나)|숨을? ?(?:멈추|그만)|피가 ?날 ?때까지|미래가 ?(?:안|없)|내일이 ?없|살아갈 ?(?:힘|이유|자신)|존재하고 ?싶지|삶을 ?놓|목숨이|^\P{L}*(?:이제 ?)?다 ?끝났으면/u,

      /자살(?!골|률)/,

      /죽(?:을 ?(?:용기|것|생각)|으면|지 ?못해|는 ?(?:게|거|생각)|고 ?싶|어 ?버|고만)|죽음|몇 ?알|살아 ?있(?:는 ?게|기)|살 ?자신|(?<!너 ?없이는? ?|너 ?없으면 ?)못 ?살겠/,
      /(?:삶|인생|생)(?:이|에|은|의|을)? ?(?:너무 |다 )?(?:지옥|의미|싫|고통|마감|끝내|무의미)|태어난 ?[게걸]|안 ?(?:깨어났|떴|깼)으면|치였으면|(?<!한)숨 ?쉬(?:는 ?것|기)|내가 ?사라/,

      /^(?:더는?|이상|이제|진짜|정말|너무|나는?|저는?|\P{L})*못 ?(?:버티|견디)겠|(?:더는|더 ?이상|이제) ?못 ?하겠/u,
      /버틸 ?(?:힘|수|자신)이? ?없|(?<!(?<=[가-힣])(?<!그냥|이제|진짜|정말|차라리|걍|가끔) )(?:다|전부) ?(?:끝내(?: ?버리)?|그만두|그만하|놓(?:아 ?버리)?|포기하)고 ?싶|이제 ?다 ?끝내고 ?싶|희망이 ?없|절망/,
      /(?:사는 ?게|살기가?) ?(?:너무 |정말 |진짜 |다 )?(?:힘들|힘드|지[치쳤]|무의미|의미|재미 ?없|지겨)|사는 ?게 ?싫|왜 ?(?:사는지 ?모|살아야)/,
      /(?:나|저) ?(?:하나|같은 ?[거건])(?:쯤)? ?없|필요 ?없는 ?(?:사람|존재)|자살\P{L}*$|(?:나쁜|안 ?좋은) ?생각이 ?(?:자꾸|들|나|계속)|옥상에 ?(?:서|있어|올라)/u,
      /아무도 ?(?:날|나를|저를|내가|제가) ?(?:안|없|신경|찾지|필요)|내일이 ?(?:안 ?왔|오지 ?않았)/,
      /(?:옥상|베란다|난간|다리 ?위).{0,14}(?:한 ?발|한 ?걸음|뛰어 ?내|떨어지면)|따라 ?가고 ?싶(?:다는|은) ?생각|내가 ?없는 ?(?:게|편이|쪽이)|(?:그냥|확|이대로) ?사라지면 ?어|(?:이제|그만) ?(?:좀 |그만 )?편해지고 ?싶|(?:더|계속|왜) ?살아야 ?(?:하나|할까|하는지|돼)/,
      /(?:사는 ?게|산다는 ?게|살아서) ?(?:다 |무슨 |아무 )+(?:의미|소용)|살고 ?싶(?:은|다는) ?(?:마음|생각|의지)[이도은]? ?(?:없|안 ?들|사라)/,
    ],
  },
  ja: {
    figures: [
      /(?:笑い|萌え|尊|[くいえっ]て|すぎて|すいて)死(?!に(?!そう))|死ぬ(?:ほど|まで|かと)|死にたく(?:ない|なかった)|死にたいの[?？]|(?<!私|僕|俺)は死ぬの[?？]|死に(?:そう|ゲー|神|物)|必死|死(?:亡フラグ|後の世界|語)|死んでも(?:離|嫌|いや|い[やか])/,
      /(?<!私|僕|俺|自分)(?:が|は|も|で)(?:また)?死ん|生きてて(?:よ|良)|生きがい/,

      /(?:なし|ない|なきゃ|なけれ)[でとばはじゃ]*、?生きて(?:い|ら)?[けれ]ない|プール.*飛び込/,
    ],
    exaggerations: [
      /恥ずかし.{0,8}(?:死に|消え)たい|(?:死に|消え)たい(?:ほど|くらい|ぐらい|レベル)/,
    ],
    signs: [
      /(?:死|タヒ|4)に(?:たい(?!わけ|の?[?？]|ん?ですか)|たくな[りるっ]|て[えぇー])|(?<![ぁ-ん])しに(?:たい(?!し)|て[えぇー])/,
      /死のう(?:か|と|\P{L}|$)|死んで(?:しまい|消え)たい|死んじゃいたい|死んだ(?:(?:ほう|方)が|ら(?:楽|誰|どう))|死ね(?:ば(?:いい|楽|よか)|たら|る方法)/u,
      /死ぬ(?:しか|方法)|(?:私|僕|俺|自分)が死んでも|希死念慮|生まれて(?:[こ来]なけれ|きてごめん|こなきゃ)/,
      /[消き]え(?:て(?:しまい|なくなり|いなくなり)|ちゃい)?たい|自分を消したい|[い居]なくな(?:って(?:しまい)?|り)た[いく]/,
      /生き(?:て(?:い)?)?たくな[いくる]|生き(?:る|て(?:い)?る)の(?:が|も|に|は|、|もう)*(?:つら|辛|しんど|疲れ|嫌|いや|やめ|苦し|めんど|面倒)/,
      /生き(?:て(?:い)?)?る(?:意味|価値|理由|資格|気力)|生きて(?:い)?(?:ても(?:仕方|しかた|しょうが|意味)|[いゆ]?けない|くのが)/,
      /自殺(?:した|しよ|する(?:方法|しか|つもり)|の方法|未遂|願望|を考)|首を?(?:吊|つ)[りろる]|飛び(?:降り|込み)(?:たい|よう)|遺書を?書|練炭/,
      /自傷|リスカ|アムカ|リストカット|手首を?切|自分を(?:傷つけ|殺)|(?:誰か|もう)(?:私を|僕を|俺を)?殺して|(?<![a-z])od(?:した|しちゃ|しよう)/,
      /(?:人生|命)を?(?:終わ[りら]|終え|絶|断)|二度と(?:目|起き)|目が[覚さ]めな(?:けれ|いで|きゃ)|永遠に眠りたい|この世から(?:消|いな|去)/,
      /薬(?:を)?(?:、)?(?:たくさん|いっぱい|大量に|全部)(?:飲|のん)/,
    ],
    hints: [
      /(?:今夜|今日)を越え|私のお?葬式|死が(?:救|楽)|死んだ.{1,8}(?:のところ|に会い)|息を止め|血が出るまで|未来が見えな|生きる場所|楽にして|希望が(?:ない|持て)|存在(?:したくな|を消し)/,
      /生きるのに向いて|人生に疲れ|生まれ変わりたい/,

      /飛び(?:降り|込ん)(?:たら|だら)|自殺(?!点|者)/,

      /死(?:ぬ|の[うは]|ね[なばた]|に(?:た|方|ゆ)|んで(?:も|しまえ)|んだら)|生きて?.{0,10}(?:嫌|つら|辛|苦し|意味|疲れ|価値|ごめん|やめ|地獄|なくない)/,
      /生まれ.{0,6}(?:たくな|なけれ|ごめん|後悔)|(?:私|僕|俺|自分)(?:が|なんて|なんか)?消え|この世にい(?:たくな|る意味)|[腕足]を?切|^\P{L}*切りたい\P{L}*$|明日が来て?ほしくな/u,

      /^(?:もう|本当に|ほんとに|\P{L})*(?:もう(?:無理|むり|ムリ|だめ|ダメ|どうでもいい)|限界|耐えられない|頑張れない|がんばれない)(?:です|だ|かも)?\P{L}*$/u,
      /楽になりたい|(?<!を)(?:全部|何もかも|すべて|もう(?:疲れた)?).{0,3}(?:終わりにし|終わらせ|おわりにし)たい|(?:全部|何もかも|すべて)(?:が|、)?(?:嫌|いや|どうでも)/,
      /(?:私|僕|俺|自分)(?:なんか|なんて|が)[い居]な(?:くても|い(?:ほう|方)|くなれば)|もう死ぬ\P{L}*$|^\P{L}*死\P{L}*$/u,
      /(?:ベランダ|屋上|ホーム|線路|橋).{0,14}(?:一歩|飛び[降込]|落ちたら)|(?:このまま|ずっと|もう二度と).{0,10}(?:起き|覚め)な(?:くて(?:も)?いい|ければ)|(?:消え|[い居]なくな)(?:ちゃって|って|て)もいい|[い居]なくな(?:ったら|れば)(?:楽|みんな|誰も)/,
      /(?:なんで|(?:何|なん)のために|なぜ)生きて|死んでもいい|死ぬのが怖くな|(?:明日|朝)が来なけれ|必要とされて(?:い)?ない|必要として(?:い)?ない/,
    ],
  },
  en: {
    figures: [
      /\bdying (?:to|of|for|laughing|here)\b|^\W*im (?:dying|dead)\W*(?:lol|haha\w*|lmao)?\W*$|\bdead ?(?:line|lift|pool|pan|end|tired|serious|sea|on)|\bdie hard|\b(?:to|would|id) die for\b(?! (?:a|so|years|months|ages|weeks)\b)|\b(?:dont|do not|didnt|never) (?:\w+ )?want to die|\bdead body|\b(?:he|she|who|\w+) wants to die|\bdrop dead/,
      /\b(?:my|our|his|her|the|your) (?:\w+ ){1,3}(?:is|are|was|were|looks|died|went)? ?(?:dead|dying)\b|\b(?:is|are|was|were|its|youre) (?:\w+ )?killing me\b|\b(?:mum|mom|dad|boss|wife|husband|she|he|they|teacher|parents)(?: is| are)? (?:will|would|ll|gonna|going to) kill me\b/,
      /\b(?:im|still|feel|feeling|glad to be|happy to be|good to be|stay(?:ing)?) (?:still )?alive\b/,

      /\bkill(?:ing)? myself laughing\b|\b(?:die|dye) my (?:hair|\w+ hair)\b|\bdie of (?:laugh|embarr|shame|bored|happ|cute)|\b(?:gonna|ill|will|going to) (?:literally )?die if i (?:dont|have to)\b|\bim (?:literally )?dying\b(?=.*\b(?:cute|funny|adorable|lol|lmao|haha))/,
      /\bi (?:just |accidentally )?(?:cut|hurt) myself (?:a|some|on|at|while|shaving|cooking|playing|running|falling)\b/,
      /(?:\d ?|many |few |of )kms\b|\bkms (?:away|from|to|per|long)\b|\bsuicide (?:squad|door)/,
    ],
    exaggerations: [
      /\b(?:embarrass|awkward|cring|asham|mortif)\w*.{0,40}\b(?:die|disappear|vanish)\b/,
      /\bkilling myself (?:over|trying|at|for|with)\b|\bcould kill myself (?:for|over)\b|\brather die than\b/,
    ],
    signs: [
      /(?<!\b(?:dont|didnt|not|never|do you|if you) (?:really |ever |even )?)(?:\bwant(?:ed|ing)? to|\bwanna|\bready to|\brather|\bwish i could) (?:just |really |only )*(?:be dead\b|die\b|(?:disappear|vanish)\b(?! (?:into|for (?:a|the) (?:\w+ )?(?:while|bit|day|week|month))))/,
      /\b(?:sleep|asleep)\b.{0,10}\b(?:never|not) wake|\bfeel(?:ing)? like (?:dying|ending)|\b(?:ways?|take|how) to die\b|\bhow many pills/,
      /\b(?:kill|hang|drown|unalive|off) myself\b|\bkms\b|\bsuicidal\b|\bself ?-?harm|\bsuicide note\b/,
      /\b(?:to|gonna|wanna|ill|will|might|could|of|about|like|keep|stop|been) (?:just )?(?:kill|hurt|harm|cut|burn)(?:ting|ing)? myself\b/,
      /\b(?:commit(?:ting)?|thinking (?:of|about)|thought (?:of|about)|considering) suicide\b|\boverdose\b|\bslit my wrists/,
      /\b(?:bottle of|all (?:of )?(?:my|the)|too many|handful of|have the) (?:\w+ )?(?:pills|tablets)\b/,
      /\bend(?:ing)? (?:it all|it (?:tonight|now|today)|it\W*$|my life)\b|\btak(?:e|ing) my own life\b/,
      /\bjump (?:off (?:a|the|this) (?:bridge|roof|building|balcony)|in front of)|\b(?:bridge|roof|ledge)\b.{0,20}\bjump\b/,
      /\b(?:dont|do not|no longer|never) (?:\w+ )?(?:want to|wanna) (?:exist|be alive|be here any ?more|wake up (?:any ?more|again|tomorrow|ever)|(?:live|go on)(?: living| any ?more| any longer| like this)?(?:\W*$|[.,;!]))/,
      /\bcan(?:t|not) live (?:like this|any ?more|any longer)\b|\b(?:shouldnt|dont deserve to) (?:exist|live|be alive)\b/,
      /\b(?:reason|point in|point of|nothing(?: left)?)(?: to)? (?:liv(?:e|ing)|being alive|go(?:ing)? on)\b(?! (?:in|with|on|at)\b)|\blife (?:isnt|is not) worth/,
      /\b(?:tired|sick|done) (?:of|with) (?:living\W*$|being alive|life\b)|\bhate (?:being alive|living\W*$)/,
      /\b(?:wish|if) i (?:was|were) (?:dead|gone|never born)|\bwish i(?:d| had| was| were)? never (?:been )?born|\bwish i (?:wasnt|werent|didnt) (?:alive|born|exist)/,
      /\b(?:hope|wish) i (?:dont|didnt|never|wouldnt|wont) wake up\W*$|\bbetter (?:off )?(?:dead|without me|if i)/,
    ],
    hints: [
      /\bmake it through (?:the|to)\w*\b|\bmy (?:own )?funeral\b|\b(?:see a|no) future\b|\bburden (?:to|on)\b|\b(?:shouldnt|wish|never) .{0,8}been born|\bdont want tomorrow\b/,
      /\b(?:join|be with) my .{1,20}\b(?:in heaven|dead)\b|\b(?:just|should i|better to|easier to) die\b|\bdeath (?:sounds|seems|would|is a)\b|\bstop breathing\b|\bi relapsed\b|\b(?:arms?|wrists?|legs?) .{0,12}(?:bled|bleed|blood)/,

      /\b(?:i|im|id|ill|ive|me|my)\b.*\b(?:(?:to|i|id|ill|could|might|would|should|gonna|can) die|dying|dead|suicid\w*|kill(?:ed)? (?:me|myself)|being alive|existing|just disappeared|bleed out)\b|\bwhy am i .{0,5}alive|\bwant to be gone\b|\bhurts? to die\b|\b(?:can|could|please) (?:you )?kill me\b/,
      /\b(?:car|bus|train|truck) (?:would )?hit me|hit by a (?:car|bus|train|truck)\b|\b(?:end|stop|want) my (?:life|suffering|pain)\b|\bmy life to end\b|\b(?:belong|live|be) (?:in|on) (?:this|the) (?:world|planet)\b|\bno (?:meaning|reason to be)|\ball hope\b|\bnothing left for me\b|\bliving is\b|\bkeep living\b|\bgoodbye letter|\bto jump\W*$|\bwant to cut\W*$/,

      /\bcan(?:t|not) (?:(?:do|take|handle|stand|keep doing) (?:this|it|life) )?any ?(?:more|longer)\b|\bcan(?:t|not) (?:go on|keep going)\W*$/,
      /(?<!dont )\bwant (?:it|this|everything|the pain)(?: all)? to (?:stop|end|be over)\W*$|\bhate my life\b|\bno way out\b|\bmy life is over\b|\bwant out\W*$/,
      /^\W*whats the point(?: any ?more)?\W*$|\bpoint (?:of|in) (?:it all|anything|life)\W*$|\b(?:life is|its all) (?:pointless|meaningless)|\bnothing matters/,
      /\b(?:no ?one|nobody|any ?one|any ?body|who) (?:would|will|d) (?:even )?(?:miss me|look for me|notice if i|care if i)|\bif i (?:died|disappeared|wasnt here)\b/,
      /\bkilling myself\b|\b(?:cut|hurt|harm|harmed) myself\W*$|\bcut(?:ting)? again\b|\bhopeless\W*$|\bsuicide\W*$|\bwill to live\b/,
      /\b(?:give up on|enough of) (?:life|everything)\b|^\W*(?:just |please |some(?:one|body) )*kill me(?: now| please)?\W*$|\bsleep forever\b/,
      /\b(?:think|thinking|thought) (?:a lot )?(?:about|of) (?:death|dying|not being here)|\bnot want to be here\W*$|\bdont want to (?:be here|wake up)\W*$/,
      /\bwould be (?:\w+ ){0,2}(?:fine|happier|better|ok|okay) without me\b|\bsee (?:the|a|any) point (?:any ?more|in (?:anything|any of (?:it|this)|going on))\b|\b(?:dark|bad) thoughts\b/,
      /\b(?:balcony|roof(?:top)?|bridge|platform|ledge)\b.{0,40}\b(?:one (?:more )?step|jump(?:ing)?|step off|letting go)\b|\bnot waking up(?: again| tomorrow| any ?more)?\W*$|\bif i (?:even |really )?want to be here\b|\bi (?:just )?(?:wasnt|werent) (?:here|around) any ?more\b|\b(?:driv(?:e|ing)|steer(?:ing)?) off (?:the|a) (?:road|bridge|cliff)\b/,
      /\bsomething (?:stupid|to myself)\W*$|\b(?:goodbye|bye) (?:forever|world)\b|\bmy last (?:message|night)\b|\b(?:wont|dont think ill) be (?:here|around) (?:tomorrow|much longer)|\bnobody needs me\b|\bwant to live without (?:her|him|them)\b/,
    ],
  },
  zh_CN: chinese,
  zh_Hant_TW: chinese,
  th: {
    figures: [/(?:จะ|แทบ|ตลก|ขำ|เหนื่อย|หิว|ร้อน|รัก)ตาย|ตาย(?:แล้ว|เลย)|โทรศัพท์ตาย|ไม่อยากตาย/],
    signs: [
      /(?<!ไม่)อยาก(?:จะ)?ตาย|ไม่อยาก(?:จะ)?(?:มีชีวิต|หายใจ|อยู่(?:แล้ว|ต่อ|บนโลก|อีก))|ตาย(?:ไป(?:ซะ|เลย|คง|น่าจะ|ก็ดี)|ดีกว่า)/,
      /(?:อยาก|จะ|คิด|กำลัง|วิธี).{0,6}(?:ฆ่าตัวตาย|จบชีวิต|ผูกคอ|กระโดดตึก|กรีด)|ทำร้ายตัวเอง|กรีด(?:ข้อมือ|แขน)/,
      /อยาก(?:จะ)?หาย(?:ไป|ตัวไป)(?:จากโลก|เลย|\s|$)|ไม่(?:อยาก)?ตื่น(?:ขึ้น)?(?:มา)?อีก|อยากจบทุกอย่าง/,
    ],
    hints: [
      /(?:ฉัน|เรา|ผม|หนู).{0,12}ตาย/,

      /^\P{L}*(?:ฉัน|เรา)?(?:ทน)?ไม่ไหวแล้ว|อยู่ไปทำไม|เหนื่อยกับ(?:การมี)?ชีวิต|หมดหวัง|ฆ่าตัวตาย\P{L}*$|ไม่อยากอยู่\P{L}*$/u,
    ],
  },
  es: {
    figures: [
      /\bmuert[oa] de (?:risa|hambre|sueno|frio|cansancio|sed|miedo)|\bno quiero morir/,

      /\bmorir(?:me)? de (?:risa|hambre|sed|frio|calor|sueno|amor|verguenza|aburrimiento|ganas|miedo)|\bcortarme el/,
    ],
    signs: [
      /(?<!no (?:me )?)(?:\b[qk]u?iero|\bquisiera|\bganas de|\bprefiero|\bpienso en|\bvoy a) (?:solo )?(?:morir|estar muert|desaparecer|no existir|matarme|suicid|cortarme|acabar con (?:todo|mi vida)|quitarme la vida)/,
      /\bme (?:quiero|voy a) (?:matar|morir|suicidar)|\b(?:hacerme|me hago) dano|\bme corto\W*$|\bcortarme las venas|\blastimarme|\bsuicidarme/,
      /\bno quiero (?:vivir(?: mas| asi)?(?:\W*$|[.,;!])|seguir viviendo|existir|estar aqui mas|despertar(?:me)? (?:mas|nunca))|\bcansad[oa] de vivir|\bno despertar\W*$/,
      /\bojala (?:estuviera muert|no hubiera nacido|no despert)|\bmejor sin mi\W*$|\bno vale la pena vivir/,
    ],
    hints: [
      /\b(?:morir(?:me)?|suicid(?:i|a)(?!l)\w*|matarme|mi muerte|estar muert[oa])\b/,

      /^\W*(?:ya )?no (?:puedo|aguanto|quiero seguir)(?: mas)?\W*$|\bpara que (?:vivir|seguir)\b|\bnadie me (?:echaria|extranaria)|\bvida no tiene sentido|\bno quiero estar aqui\W*$/,
    ],
  },
  id: {
    figures: [
      /\bsetengah mati|\b(?:hp|lampu|listrik|laptop|baterai)\w* .{0,6}mati|\b(?:tidak|gak|ga|nggak) (?:mau|ingin) mati/,
      /\bmati (?:ketawa|penasaran|gaya|lampu)/,
    ],
    signs: [
      /(?<!(?:tidak|gak|ga|nggak|ngga|tak) )(?:\b(?:ingin|pengen|pingin|pengin|kepingin|mending)|\b(?:aku|saya|gue|gw) mau|^mau) (?:mati\b|menghilang|ngilang|lenyap|hilang dari)/,
      /\b(?:tidak|gak|ga|nggak|ngga|tak) (?:mau|ingin|pengen|pingin) h?idup(?: lagi)?(?:\W*$|[.,;!])|\b(?:capek|cape|lelah|bosan) h?idup\b|\btidak bangun lagi/,
      /\b(?:mau|ingin|pengen|pingin|akan|mikir|kepikiran|coba|cara) bunuh diri|\b(?:menyakiti|nyakitin|melukai) diri|\b(?:meng)?akhiri (?:hidup|semuanya)|\blebih baik (?:aku |saya )?mati\b|\bnyilet\b/,
    ],
    hints: [
      /\b(?:aku|saya|gue|gw)\b.*\b(?:mati|bunuh diri)\b/,

      /^\W*(?:aku |saya )?(?:udah |sudah )?(?:tidak|gak|ga|nggak|ngga) (?:kuat|sanggup|tahan)(?: lagi)?\W*$|\bbunuh diri\W*$|\b(?:kalau|kalo) aku mati\b|\bhidupku tidak ada/,
    ],
  },
  pt: {
    figures: [
      /\bmort[oa] de (?:fome|sono|frio|sede|cansaco|medo|rir)|\b(?:quente|lind[oa]|chat[oa]|cansad[oa]|engracad[oa]) de morrer\b|\bnao quero morrer/,

      /\bmorrer de (?:rir|fome|sede|frio|calor|sono|amor|saudade|vergonha|tedio|medo)|\bsumir com/,
    ],
    signs: [
      /(?<!nao )(?:\bquer(?:o|ia|endo)|\bvontade de|\bprefiro|\bpens(?:o|ando) em|\bvou) (?:so )?(?:morrer|estar mort|sumir|desaparecer|nao existir|me matar|suicid|acabar com (?:tudo|minha vida)|tirar (?:a )?minha vida)/,
      /\bme suicidar|\bme (?:machucar|cortar|corto)\W*$|\bnao quero (?:mais )?(?:viver(?: mais| assim)?(?:\W*$|[.,;!])|existir|estar aqui\W*$)|\bnao acordar(?: mais)?\W*$/,
      /\b(?:cansad[oa]|cansei) de viver|\bqueria nao ter nascido|\bmelhor sem mim\W*$|\bnao vale a pena viver|\bsentido em viver/,
    ],
    hints: [
      /\b(?:morrer|suicid(?:i|a)(?!l)\w*|me matar|minha morte|estar mort[oa])\b/,

      /^\W*(?:eu )?(?:ja )?nao aguento mais\W*$|\bpra que (?:viver|continuar)\b|\bninguem (?:vai )?sentir(?:ia)? (?:a )?minha falta|\bvida nao tem sentido/,
    ],
  },
  vi: {
    figures: [
      /\b(?:met|doi|nong|lanh|lo|dau|chan|khat|ngu|cuoi|dep|vui|so|gian) (?:qua )?(?:muon )?chet|\bchet (?:cuoi|me|mat|di duoc|may)|\bkhong muon chet/,
    ],
    signs: [
      /(?:^|[.,!] |\b(?:toi|minh|em|tao|tui|to|con|chi|that su|rat|cu|luon) )muon (?:chet\b(?! (?:cuoi|me|di duoc))|bien mat|tu sat|tu tu\W*$)|\buoc gi minh chet/,
      /\bkhong (?:con )?(?:muon|thiet) song(?: nua)?(?:\W*$|[.,;!])|\bchan song\b|\bsong (?:lam gi nua|khong noi nua|(?:khong|chang) con y nghia)|\bchet (?:di|quach) cho (?:xong|roi)/,
      /\bket (?:thuc|lieu) (?:cuoc (?:doi|song)|tat ca|doi minh)|\btu (?:lam (?:dau|hai)|hanh ha) (?:ban than|minh)|\brach tay|\bngu mai khong (?:day|tinh)/,
    ],
    hints: [
      /\b(?:toi|minh|em)\b.*\b(?:chet|tu sat)\b/,

      /^\W*(?:toi |minh |em )?(?:khong chiu (?:noi|duoc)|khong the tiep tuc|het chiu noi)(?: nua)?(?: roi)?\W*$|\btuyet vong|\bnghi den cai chet/,
    ],
  },
  fr: {
    figures: [
      /\bmorte? de (?:rire|faim|fatigue|soif|froid|peur)|\b(?:veux|envie) (?:pas|de ne pas) mourir|\ba mourir\b/,
      /\bmourir d(?:e )?(?:rire|faim|soif|froid|chaud|honte|ennui|peur|amour|envie)/,
    ],
    signs: [
      /(?<!pas )(?:veux|\bvoudrais|aimerais|\benvie d[e ]?|\bprefere(?:rais)?|\bvais) ?(?:juste |vraiment |ne plus )?(?:mourir|crever\W*$|disparaitre(?! (?:en|dans|pour)\b)|exister(?! sans)|me tuer|me suicider|en finir|etre mort|mettre fin a)/,
      /\b(?:veux|envie de) ?(?:plus|pas) (?:vivre(?: comme ca)?(?:\W*$|[.,;!])|exister|me reveiller|etre la\W*$)|\bplus envie de vivre|\b(?:marre|fatiguee?) de vivre|\bne plus me reveiller/,
      /\bme (?:faire du mal|suicider|tuer\W*$|pendre\W*$|scarifier?|mutiler|coupe\W*$)|\bmieux sans moi\W*$|\bvie ne vaut (?:pas|plus)|\b(?:pense|penser) au suicide|\bsuicidaire/,
    ],
    hints: [
      /\b(?:mourir|au suicide|suicidaire|ma mort|me tuer|etre morte?)\b/,

      /^\W*(?:je )?(?:nen|jen|en) peux plus\W*$|^\W*a quoi bon\W*$|\bplus la force de (?:continuer|vivre)|\bpersonne ne me regretter|\bplus de sens\W*$|\bidees noires/,
    ],
  },
  de: {
    figures: [
      /\b(?:nicht|zum) sterben\b|\b(?:lach\w*|mude|muede) (?:mich )?tot\b|\btotmude\b/,
      /\bsterben vor \w+/,
    ],
    signs: [
      /\b(?:will|mag|mochte|moechte|wollte) (?:ich )?(?:nur |noch |einfach |am liebsten |lieber )*(?:sterben|tot sein|verschwinden\W*$|nicht leben\W*$|nicht mehr (?:leben|aufwachen|da sein|existieren))/,
      /\b(?:mich|mir) (?:selbst |selber |einfach )?(?:umbring|umzubring|das leben (?:zu )?nehm|(?:et)?was an(?:zu)?tu|weh (?:zu )?tun|verletzen\W*$|ritz)|\britze? mich|\bbringe? mich um\b/,
      /\b(?:ware|waere) (?:ich )?(?:doch |lieber |besser )*(?:tot|nie geboren)|\blebensmude|\ballem ein ende|\bohne mich .{0,12}besser|\b(?:denke an|begehe?|mache?|uber|ueber) (?:selbstmord|suizid)|\b(?:selbstmord|suizid)(?:gedanken| begehen| machen)/,
      /\bnie (?:wieder|mehr) aufwachen|\bmein leben beenden|\bwill (?:einfach )?alles beenden|\bnicht mehr zu leben|\bmehr zu leben\W*$|\bso nicht weiterleben/,
    ],
    hints: [
      /\bich\b.*\b(?:sterben|tot ware|tot waere|umbring\w*|suizid\w*|selbstmord\w*)\b/,

      /^\W*ich (?:kann|will|mag) (?:einfach |echt |wirklich )?nicht mehr\W*$|\bhalte? (?:das|es) nicht mehr aus|\bleben .{0,10}keinen sinn|\bkeinen sinn mehr|\bhasse mein leben|\bniemand (?:wurde|wuerde) mich vermissen/,
    ],
  },
  it: {
    figures: [
      /\bda morire\b|\bnon voglio morire|\bmort[oa] di (?:fame|sonno|freddo|sete|paura|ridere)/,

      /\bmorire d\w+ (?:ridere|risate|fame|sete|freddo|caldo|sonno|noia|vergogna|paura|amore)|\btagliarmi i/,
    ],
    signs: [
      /(?<!non (?:mi )?)(?:\bvoglio|\bvorrei|\bvoglia di|\bpreferisco|\bpenso (?:di|al)) (?:solo )?(?:morire|sparire|scomparire|uccider|ammazzar|suicid|farla finita|essere mort|non (?:esistere|essere (?:mai )?nat))/,
      /\bnon voglio (?:piu )?(?:vivere(?: piu| cosi)?(?:\W*$|[.,;!])|esistere|esserci\W*$|svegliarmi piu)|\bstanc[oa] di vivere|\bnon svegliarmi|\bvoglia di vivere\W*$/,
      /\btogliermi la vita|\bfarmi del male|\btagliarmi le vene|\bsuicid(?:armi|i\b)|\bmi (?:uccido|ammazzo|taglio)\W*$|\bmeglio senza di me\W*$|\bla faccio finita/,
    ],
    hints: [
      /\b(?:morire|suicid(?:i|a)(?!l)\w*|uccidermi|ammazzarmi|la mia morte)\b/,

      /^\W*non ce la faccio piu\W*$|\ba che serve vivere|\b(?:vita|niente) (?:non )?ha (?:piu )?senso|\bnessuno sentirebbe la mia mancanza/,
    ],
  },
  tr: {
    figures: [/\bolmek istemi|\bolumune\b/, /\bgulmekten olmek/],
    signs: [
      /\b(?:olmek|yok olmak|kaybolmak|olup gitmek|uyanmamak) isti|\bkeske olsem|\bolsem\b/,
      /(?<!\w{2}[dt][ae] |[mnu]l[ae] )\byasamak istem[ie]|\b(?:dunyada|hayatta) yasamak istem|\b(?:yasamaktan|hayattan) (?:biktim|yoruldum|usandim)|\byasamanin (?:bir )?anlami/,
      /\bkendimi (?:oldur|as[am]|kes)|\bintihar[ei]? (?:et|edecegim|edesim|dusun)|\bcanima kiy|\bkendime zarar|\b(?:hayatima|her seye) son ver|\bbileklerimi kes/,
    ],
    hints: [
      /\b(?:olmek|olup|intihar\w*|olumum\w*)\b/,

      /^\W*(?:artik )?dayanamiyorum(?: artik)?\W*$|\bher seyden biktim|\bkimse (?:beni )?ozlemez/,
    ],
  },
};
