import type { Signs } from './Signs';

/** Spanish, Portuguese, French, German, Italian, Turkish, Vietnamese, Indonesian and Thai. */
export const others: Signs = {
  hello: [
    /(?:hola|buenos dias|buenas tardes|ola|oi|bom dia|boa tarde|salut|bonjour|bonsoir|coucou|hallo|guten (?:tag|morgen|abend)|moin)(?!\p{L})/u,
    /(?:ciao|salve|buongiorno|merhaba|selam|xin chao|chao|halo|hai)(?!\p{L})|สวัสดี(?:ครับ|ค่ะ|คะ)?|หวัดดี/u,
  ],
  denied:
    /\b(?:no|nicht(?! (?:gut|mehr))|pas|non|nao|khong|tidak|gak|nggak)(?: (?:estoy|sono|estou))? (?:\w+ ?){1,2}|\w+ degil\w*|ไม่(?:ได้)?(?:เศร้า|เหนื่อย|รัก)/,
  bye: [
    /\b(?:me (?:voy|tengo que ir)|tenho que ir|je dois y aller|(?:muss|bin) (?:jetzt |dann )?(?:los|weg)|tschau|bis dann|devo andare|di (?:day|nhe)|ve nhe|pamit|duluan)\b.{0,24}$|ไป(?:แล้ว|ก่อน)/,
    /\b(?:adios|hasta (?:luego|manana|pronto)|tchau|ate (?:logo|mais|amanha)|au revoir|a (?:plus|bientot|demain))\W*(?:\w+\W*)?$/,
    /\b(?:tschuss|auf wiedersehen|bis (?:bald|morgen|spater)|arrivederci|a (?:presto|domani)|hosca kal|gorusuruz)\W*(?:\w+\W*)?$/,
    /\b(?:tam biet|hen gap lai|sampai (?:jumpa|nanti)|dadah)\W*(?:\w+\W*)?$|ลาก่อน|บ๊ายบาย|ไปก่อนนะ/,
  ],
  night: [
    /\b(?:voy a dormir|a la cama|vou dormir|geh(?:e|t)? (?:jetzt |dann )?(?:schlafen|ins bett)|me coucher|vado a (?:dormire|letto)|di ngu)\b|ไปนอน/,
    /\b(?:buenas noches|boa noite|bonne nuit|gute nacht|schlaf (?:gut|schon)|buonanotte|iyi geceler|ngu ngon|selamat tidur)\b|ฝันดี|ราตรีสวัสดิ์/,
  ],
  life: [
    /\b(?:cuentame|hablame|saber|fal[ae]|cont[ae]|(?:parlez?|racontez?)[- ]moi|parlami|raccontami|dimmi)\b.{0,20}\b(?:sobre|de|sur|di|su) (?:ti|voce|toi|vous|te)\b/,
    /\b(?:cuentame|cont[ae]|qual e|cual es|raconte|racontez|raccontami)(?:-moi)? (?:a |la )?(?:tu|sua|tua|ton|votre) (?:historia|histoire|storia|vida|vita)\b/,
    /\berzahle? .{0,16}\b(?:von|uber) (?:dir|dich)\b|\berzahle? .{0,8}\bdeine (?:lebens)?geschichte\b|\bkendinden (?:bahset|soz et)\b|\bkendini anlat\b|\bhikayeni anlat/,
    /\bke .{0,16}\b(?:ve|cua) (?:ban|em|anh|chi)\b|\bcerita(?:kan|in)? .{0,12}(?:kisahmu|hidupmu|dirimu|tentang kamu)|(?:เล่า|อยากฟัง|อยากรู้).{0,6}(?:เรื่อง|เกี่ยวกับ).{0,6}(?:เธอ|คุณ|ตัวเอง|นาย)/,
  ],
  love: [
    /\bte (?:quiero|amo|extrano)\b|\bamo voce\b|\bje taime\b|\btu me manques\b|\bliebe dich\b|\bvermisse dich\b|\bti amo\b|\bmi manchi\b/,
    /\bseni (?:seviyorum|ozledim)\b|\b(?:yeu|nho) (?:em|anh|ban)\b|\b(?:cinta|sayang|kangen|suka) kamu\b|รักเธอ|รักคุณ|คิดถึง/,
  ],
  thanks: [
    /\b(?:gracias|obrigad[oa]|merci|danke|grazie|tesekkur|cam on|terima kasih|makasih)\b|ขอบคุณ|ขอบใจ/,
  ],
  sad: [
    /\b(?:agotad|agobiad|estresad|estressad|stressat|gestresst|nervios\b|ansios|einsam|streit\b|kesepian|yalniz|co don\b|chia tay\b|ap luc\b|khoc\b|nangis|dimarahi|litigato|discutido|briguei)/,
    /\b(?:me siento|me sinto|me sens|fuhle? mich|mi sento) (?:\w+ )?(?:mal|fatal|sol[ao]|sozinh[ao]|seule?|allein|schlecht|male)\b|\bnicht gut\W*$|\bich kann (?:\w+ )?nicht mehr\W*(?:$|[,.])|\b(?:dia|giornata|journee) (?:horrible|horrivel|de mierda|ruim|orribile)\b|\b(?:mal dia|sale journee)\b|\b(?:scheiß|beschissener?) tag\b/,
    /\bbi .{0,10}mang\b|เครียด|เหงา|ท้อ(?!ง)|โดน.{0,8}(?:ดุ|ด่า)|ร้องไห้|อกหัก|เสียใจ/,
    /\btriste|\bcansad|\bfatigue|\btraurig|\bmude\b|\bstanc[oa]\b|\buzgun|\byorgun|\bbuon\b(?! cuoi)|\bmet (?:qua|moi)|\bsedih|\bcapek|\blelah|เศร้า|เหนื่อย/,
  ],
  real: [
    /\b(?:eres|voce e|es-tu|tu es|bist du|sei|ban la|kamu) .{0,12}\b(?:real|humano?|ia|ki|ai|robot|bot|humain|mensch|echt|vero|nguoi that|manusia)\b|gercek misin|เป็นคนจริง/,
  ],
  who: [
    /\b(?:quien eres|como te llamas|quem e voce|qual (?:e )?(?:o )?seu nome|qui es[ -]tu|tu es qui|comment tu tappelles|wer bist du|wie heisst du|chi sei|come ti chiami|kimsin|adin ne|siapa (?:kamu|namamu)|ban la ai|ten ban)\b|เธอเป็นใคร|ชื่ออะไร/,
  ],
  age: [
    /\b(?:cuantos anos|quantos anos|quel age|wie alt|quanti anni|kac yas|bao nhieu tuoi|umur(?:mu| kamu)?)\b|อายุ/,
  ],
  job: [
    /\b(?:te dedicas|seu trabalho|ton metier|dein beruf|che lavoro|meslegin|pekerjaanmu|lam nghe gi)\b/,
  ],
  tastes: [
    /\b(?:que te gusta|voce gosta|tu aimes|quaimes-tu|magst du|ti piace|ne sever|thich .{0,10}gi|suka apa)\b|\bdeine hobb|ชอบ.{0,12}(?:อะไร|ไหน)/,
  ],
  praise: [
    /\b(?:eres|voce e|que) (?:\w+ )?(?:mon[oa]|lind|guap|simpatic|divertid|maj[oa]|fof|legal|engracad)|\b(?:tu es|tes) (?:\w+ )?(?:mignon|drole|gentil|adorable)|\bdu bist (?:\w+ )?(?:suß|suss|nett|lustig|lieb|toll|witzig)/,
    /\bsei (?:\w+ )?(?:carin|dolce|simpatic|divertent|gentil)|\b(?:tatlisin|komiksin|harikasin)|\b(?:de thuong|dang yeu)\b|\bkamu (?:lucu|baik|manis)\b|น่ารัก|ใจดี/,
  ],
  mood: [
    /\bcomo estas\b|\bque tal(?: (?:estas|te va))?\W*$|\btudo bem\b|\bcomo (?:voce )?(?:esta|vai)\b|\bca va\b|\bcomment vas-tu\b|\btu vas bien\b|\bwie geht/,
    /\bcome (?:stai|va)\b|\bnasilsin|\bkhoe khong\b|\bapa kabar\b|สบายดี|เป็น(?:ยัง)?ไงบ้าง/,
  ],
  doing: [
    /\bque (?:haces|estas haciendo)|\b(?:esta|ta) fazendo|\btu fais quoi|\bque fais-tu|\bque tu fais|\bwas machst du (?:gerade|so|da)|\bcosa (?:stai facendo|fai)\b/,
    /\bne yapiyorsun|\bdang lam gi|\b(?:lagi|sedang) (?:apa|ngapain)|ทำอะไรอยู่/,
  ],
  home: [
    /\bdonde (?:vives|eres)|\bonde voce (?:mora|e)\b|\bou (?:habites|vis)|\btu (?:habites|viens d)|\bwo wohnst|\bwoher kommst|\bdove (?:vivi|abiti|sei)/,
    /\bnerede yasiyor|\bnerelisin|\bsong o dau|\btinggal di mana|\basal mana|อยู่ที่ไหน|มาจากไหน/,
  ],
  tale: [
    /\bcuentame (?:un|algo)|\b(?:me )?cont[ae] (?:uma|algo)|\braconte-moi|\berzahl (?:\w+ ){0,2}(?:mir|was)\b|\blangweil|\braccontami|\bannoi/,
    /\b(?:hikaye|fikra) anlat|\bsikildim|\bke .{0,12}(?:chuyen|nghe)|\bchan qua|\bceritakan|\bbosan|เล่านิทาน|เล่าเรื่อง|เบื่อ/,
  ],
  food: [
    /\bcomida|\bcomer\b|\bmanger|\bessen\b|\bhunger\b|\bmangiare|\byemek|\bdoi bung|\bmakan|หิว|กินข้าว/,
  ],
  weather: [
    /\blluvia|\bllueve|\bchuva|\bpluie|\bil pleut|\bregen|\bregnet|\bpioggia|\bpiove|\byagmur|\bhujan|\btroi mua|ฝน/,
  ],
  work: [/\btrabajo|\btrabalho|\btravail|\barbeit|\blavoro|\bkerja|ทำงาน/],
  laugh: [
    /^(?!.*[?？]).{0,20}(?:(?:ja){2,}|k{3,}|(?:wk){2,}|ฮ่า|ㅋ{2,}|ㅎ{2,}|[😂🤣😆]|xd+\b).{0,16}$/u,
  ],
  question: [
    /[?？][\s!！~]*$/,
    /^(?:por que|donde|cuando|onde|pourquoi|warum|wieso|wohin|woher|wann|perche|dove|neden|apa|siapa|kenapa|gimana|tai sao|sao)\b|\w (?:khong|chua|gi|the nao)\W*$|ไหม|มั้ย|ไหน\P{L}*$|(?:หรือ|รึ)เปล่า|เหรอ|หรอ|ทำไม|ยังไง|อะไร|ที่ไหน/u,
  ],
};
