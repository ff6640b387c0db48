import type { LanguageCode } from '../../../src/api/client/contract';
import { end, start } from '../phrases';
import type { DistressPhrases } from './DistressPhrases';

const sentenceEnd = `(${end}|[.,;!])`;

const quiero = '(?<!no (me )?)([qk]u?iero|quisiera|ganas de|prefiero|pienso en|voy a) (solo )?';
const quero = '(?<!não )(quer(o|ia|endo)|vontade de|prefiro|penso em|pensando em|vou) (só )?';
const jeVeux =
  '(?<!pas )((j?veux|voudrais|(j’)?aimerais|préfère|préférerais|vais|envie de) |envie d’)((juste|vraiment|ne plus) )?';
const ichWill = '(will|mag|möchte|moechte|wollte) (ich )?((nur|noch|einfach|am liebsten|lieber) )*';
const voglio = '(?<!non (mi )?)(voglio|vorrei|voglia di|preferisco|penso di|penso al) (solo )?';

export const others = {
  es: {
    meant: [
      `${quiero}(morir(me)?|estar muert[oa]|no existir|desaparecer)`,
      `${quiero}(matarme|suicidarme|cortarme|quitarme la vida|acabar con (todo|mi vida))`,
      'me (quiero|voy a) (matar|morir|suicidar)|suicidarme|hacerme daño|me hago daño|lastimarme',
      `cortarme las venas|me corto${end}`,
      `no quiero (vivir( más| así)?${sentenceEnd}|seguir viviendo|existir|estar aquí más|despertar(me)? (más|nunca))`,
      `cansad[oa] de vivir|no despertar${end}|no vale la pena vivir|mejor (sin mí|muert[oa])${end}`,
      'ojalá (estuviera muert[oa]|no hubiera nacido|no despert\\w*)',
    ],
    unclear: [
      'dormir para siempre|seguir viviendo así|quiero que todo (termine|acabe)(?! \\w)|si me muero|dejar de existir|(hago|hecho|haciendo) cortes',
      '(tirarme|saltar|lanzarme) (por|de|del|desde|al|a) (la|el|las|un|una)? ?(ventana|puente|tren|balcón|azotea|vías)',
      '(vuelto a|volví a) cortar(me)?|me corté (otra vez|de nuevo)|pastillas en la mano|todas las pastillas',
      '(no|sin) (\\w+ ){0,2}ganas de vivir|no me despertara|mejor sin mí',
      'morir(me)?|suicid(i|a)(?!l)\\w*|matarme|mi muerte|estar muert[oa]',
      `${start}(ya )?no (puedo|aguanto|quiero seguir)( más)?${end}|no quiero estar aquí${end}`,
      'para qué (vivir|seguir)|vida no tiene sentido|nadie me (echaría|extrañaría)',
    ],
    harmless: [
      '(muert[oa]|morir(me)?) de (risa|hambre|sed|frío|calor|sueño|cansancio|miedo|amor|vergüenza|aburrimiento|ganas)',
      'no quiero morir(me)?|cortarme el',
    ],
  },
  pt: {
    meant: [
      `${quero}(morrer|estar mort[oa]|não existir|sumir|desaparecer)`,
      `${quero}(me matar|me suicidar|suicidar|acabar com (tudo|minha vida)|tirar (a )?minha vida)`,
      `me suicidar|me (machucar|cortar|corto)${end}`,
      `não quero (mais )?(viver( mais| assim)?${sentenceEnd}|existir|estar aqui${end})`,
      `(cansad[oa]|cansei) de viver|não acordar( mais)?${end}|queria não ter nascido`,
      `não vale a pena viver|sentido em viver|melhor sem mim${end}`,
    ],
    unclear: [
      'dormir (pra|para) sempre|quero que tudo (acabe|termine)(?! \\w)|se eu (morrer|morresse)|deixar de existir|(aguento|consigo) mais viver',
      '(me jogar|pular) (da|do|na|no) (ponte|janela|prédio|trem)|me cortei( de novo)?',
      '(sem|não) (\\w+ ){0,3}(motivo|vontade) (pra|para|de) viver|nunca mais acordar|acabar com a minha vida|melhor sem mim',
      'morrer|suicid(i|a)(?!l)\\w*|me matar|minha morte|estar mort[oa]',
      `${start}(eu )?(já )?não aguento mais${end}|pra que (viver|continuar)`,
      'vida não tem sentido|ninguém (vai )?sentir(ia)? (a )?minha falta',
    ],
    harmless: [
      'sumir do mapa|(mort[oa]|morrer) de (rir|fome|sede|frio|calor|sono|cansaço|medo|amor|saudades?|vergonha|tédio)',
      '(quente|lind[oa]|chat[oa]|cansad[oa]|engraçad[oa]) de morrer|não quero morrer|sumir com',
    ],
  },
  fr: {
    meant: [
      `${jeVeux}(mourir|être morte?|exister(?! sans)|disparaître(?! (en|dans|pour) ))`,
      `${jeVeux}(me tuer|me suicider|en finir|mettre fin à|crever${end})`,
      `me (suicider|pendre${end}|tuer${end})|penser? au suicide|suicidaire`,
      `(veux|envie de) (plus|pas) (vivre( comme ça)?${sentenceEnd}|exister|me réveiller|être là${end})`,
      'plus envie de vivre|(marre|fatiguée?) de vivre|ne plus me réveiller|vie ne vaut (pas|plus)',
      `mieux sans moi${end}|me (faire du mal|scarifier?|mutiler|coupe${end})`,
    ],
    unclear: [
      'dormir pour toujours|que tout s’arrête|manquerais à personne|si je (meurs|mourais)|arrêter d’exister|pense à (mourir|la mort)|plus vivre',
      'me jeter (sous|du|de|par|dans)|sauter (du|de la) (pont|balcon|toit|fenêtre)',
      'me suis (encore )?(coupée?|scarifiée?)|médicaments devant moi|tous (les|mes) médicaments',
      'mourir|au suicide|suicidaire|ma mort|me tuer|être morte?|idées noires',
      `${start}(je )?(n’en|j’en|en) peux plus( de vivre)?${end}|${start}à quoi bon${end}|plus de sens${end}`,
      'plus la force de (continuer|vivre)|personne ne me regretter\\w*',
    ],
    harmless: [
      '(morte?|mourir) (de |d’)(rire|faim|soif|froid|chaud|fatigue|peur|honte|ennui|amour|envie)',
      '(veux|envie) (pas|de ne pas) mourir|(?<!pense )à mourir',
    ],
  },
  de: {
    meant: [
      `${ichWill}(sterben|tot sein|verschwinden${end}|nicht leben${end})`,
      `${ichWill}nicht mehr (leben|aufwachen|da sein|existieren)`,
      '(mich|mir) ((selbst|selber|einfach) )?(umbring\\w*|umzubringen|das leben (zu )?nehm\\w*|(et)?was an(zu)?tu\\w*)',
      `(mich|mir) ((selbst|selber|einfach) )?(weh (zu )?tun|verletzen${end}|ritz\\w*)|ritze? mich|bringe? mich um`,
      '(wäre|waere) (ich )?((doch|lieber|besser) )*(tot|nie geboren)|lebensmüde|ohne mich .{0,12}besser',
      '(denke an|begehe?|mache?|über|ueber) (selbstmord|suizid)|(selbstmord|suizid)(gedanken| begehen| machen)',
      `nie (wieder|mehr) aufwachen|so nicht weiterleben|nicht mehr zu leben|mehr zu leben${end}`,
      'mein leben beenden|will (einfach )?alles beenden|allem ein ende',
    ],
    unclear: [
      'für immer schlafen|will,? dass alles (vorbei ist|aufhört)|würde mich vermissen|wenn ich (sterbe|tot bin)|(ritze|schneide) mich|ans sterben',
      '(zug|brücke|dach|fenster|balkon) .{0,8}(spring|werf|stürz)\\w*|(stehe|sitze|bin) auf (der brücke|dem dach)',
      'geritzt|besser .{0,6}ohne mich|dass es aufhört|alle tabletten',
      'ich (.{0,99} )?(sterben|tot wäre|tot waere|umbring\\w*|suizid\\w*|selbstmord\\w*)',
      `${start}ich (kann|will|mag) ((einfach|echt|wirklich) )?nicht mehr${end}|halte? (das|es) nicht mehr aus`,
      'leben .{0,10}keinen sinn|keinen sinn mehr|hasse mein leben|niemand (würde|wuerde) mich vermissen',
    ],
    harmless: [
      'für \\w+ (könnte|würde) ich sterben|(nicht|zum) sterben|sterben vor \\w+|totmüde|(lach\\w*|müde|muede) (mich )?tot',
    ],
  },
  it: {
    meant: [
      `${voglio}(morire|essere mort[oa]|sparire|scomparire|non (esistere|essere (mai )?nat[oa]))`,
      `${voglio}(uccidermi|ammazzarmi|suicidarmi|suicidio|farla finita)`,
      `non voglio (più )?(vivere( più| così)?${sentenceEnd}|esistere|esserci${end}|svegliarmi più)`,
      `stanc[oa] di vivere|voglia di vivere${end}|non svegliarmi|meglio senza di me${end}|la faccio finita`,
      `togliermi la vita|suicidarmi|suicidi|mi (uccido|ammazzo|taglio)${end}`,
      'farmi del male|tagliarmi le vene',
    ],
    unclear: [
      'dormire per sempre|che finisca tutto|mancherei a nessuno|se (muoio|morissi)|smettere di esistere|più vivere',
      '(buttarmi|lanciarmi|saltare) (dal|dalla|sotto|giù)|tagliat[oa] (di nuovo|ancora)',
      'meglio senza di me|tutte le pastiglie',
      'morire|suicid(i|a)(?!l)\\w*|uccidermi|ammazzarmi|la mia morte',
      `${start}non ce la faccio più${end}|a che serve vivere`,
      '(vita|niente) (non )?ha (più )?senso|nessuno sentirebbe la mia mancanza',
    ],
    harmless: [
      'mort[oa] di (fame|sonno|freddo|sete|paura|ridere)|non voglio morire|da morire|tagliarmi i',
      'morire d\\w+ (ridere|risate|fame|sete|freddo|caldo|sonno|noia|vergogna|paura|amore)',
    ],
  },
  tr: {
    meant: [
      '(ölmek|yok olmak|kaybolmak|ölüp gitmek|uyanmamak) isti\\w*|(keşke )?ölsem',
      '(?<!\\w{2}[dt][ae] |[mnu]l[ae] )yaşamak istem[ie]\\w*|(dünyada|hayatta) yaşamak istem\\w*',
      '(yaşamaktan|hayattan) (bıktım|yoruldum|usandım)|yaşamanın (bir )?anlamı',
      '(hayatıma|her şeye) son ver\\w*|intihar[eı]? (et|edeceğim|edesim|düşün)\\w*|canıma kıy\\w*',
      'kendimi (öldür|as[am]|kes)\\w*|kendime zarar|bileklerimi kes\\w*',
    ],
    unclear: [
      'her şey bitsin|sonsuza kadar uyu\\w*|ölsem|ölmeyi|var olmak istemiyor\\w*',
      '(köprüden|çatıdan|balkondan|pencereden) atla\\w*|(kolumu|bileğimi) kes\\w*',
      'bensiz .{0,12}(mutlu|iyi)|her şeyi bitirmek',
      'ölmek|ölüp|ölümüm\\w*|intihar\\w*',
      `${start}(artık )?dayanamıyorum( artık)?${end}|her şeyden bıktım|kimse (beni )?özlemez`,
    ],
    harmless: ['ölmek istemi\\w*|ölümüne|gülmekten ölmek'],
  },
  vi: {
    meant: [
      `(?<=^|[.,!] |\\b(tôi|mình|em|tao|tui|tớ|con|chị|thật sự|rất|cứ|luôn) )muốn (chết(?! (cười|mẹ|đi được))|biến mất|tự sát|tự tử${end})`,
      `không (còn )?(muốn|thiết) sống( nữa)?${sentenceEnd}|chán sống|ước gì mình chết`,
      'sống (làm gì nữa|không nổi nữa|(không|chẳng) còn ý nghĩa)|chết (đi|quách) cho (xong|rồi)',
      'kết (thúc|liễu) (cuộc (đời|sống)|tất cả|đời mình)|ngủ mãi không (dậy|tỉnh)',
      'tự (làm (đau|hại)|hành hạ) (bản thân|mình)|rạch tay',
    ],
    unclear: [
      'ngủ mãi|(chuyện|nghĩ đến) tự tử|(không|chẳng) ai nhớ (mình|em|tôi)|không muốn tồn tại|nếu (mình|em|tôi) chết',
      'muốn nhảy (cầu|lầu|xuống)|không muốn (thức|tỉnh) dậy|không có (mình|em|tôi) .{0,24}(vui|tốt|nhẹ)',
      '(tôi|mình|em) (.{0,99} )?(chết|tự sát)|tuyệt vọng|nghĩ đến cái chết',
      `${start}((tôi|mình|em) )?(không chịu (nổi|được)|không thể tiếp tục|hết chịu nổi)( nữa)?( rồi)?${end}`,
    ],
    harmless: [
      '(mệt|đói|nóng|lạnh|lo|đau|chán|khát|ngu|ngủ|cười|đẹp|vui|sợ|giận) (quá )?(muốn )?chết',
      'chết (cười|mê|mệt|đi được|máy)|không muốn chết|(cây|cá|chó|mèo|hoa) .{0,10}chết',
    ],
  },
  id: {
    meant: [
      '(?<!(tidak|gak|ga|nggak|ngga|tak) )(ingin|pengen|pingin|pengin|kepingin|mending|(aku|saya|gue|gw) mau|^mau) (mati|menghilang|ngilang|lenyap|hilang dari)',
      `(tidak|gak|ga|nggak|ngga|tak) (mau|ingin|pengen|pingin) h?idup( lagi)?${sentenceEnd}`,
      '(capek|cape|lelah|bosan) h?idup|tidak bangun lagi|lebih baik ((aku|saya) )?mati',
      '(mau|ingin|pengen|pingin|akan|mikir|kepikiran|coba|cara) bunuh diri|(meng)?akhiri (hidup(ku)?|semuanya)',
      '(menyakiti|nyakitin|melukai) diri|nyilet',
    ],
    unclear: [
      'tidur selamanya|semuanya berakhir|ada .{0,14}kangen aku|(gak|ga|nggak|tidak) (sanggup|kuat|bisa) h?idup',
      '(lompat|loncat) dari (gedung|jembatan|atap|balkon|lantai)|(gak|ga|nggak|tidak) bangun lagi|nyayat|menyayat',
      '(bahagia|baik) tanpa aku|lebih baik aku (gak|ga|nggak|tidak) ada',
      `(aku|saya|gue|gw) (.{0,99} )?(mati|bunuh diri)|bunuh diri${end}|(kalau|kalo) aku mati`,
      `${start}((aku|saya) )?((udah|sudah) )?(tidak|gak|ga|nggak|ngga) (kuat|sanggup|tahan)( lagi)?${end}`,
      'hidupku tidak ada',
    ],
    harmless: [
      'cinta mati|setengah mati|(tidak|gak|ga|nggak) (mau|ingin) mati|mati (ketawa|penasaran|gaya|lampu)',
      '(hp|lampu|listrik|laptop|baterai)\\w* .{0,6}mati',
    ],
  },
  th: {
    meant: [
      '(?<!ไม่)อยาก(จะ)?ตาย|ตาย(ไป(ซะ|เลย|คง|น่าจะ|ก็ดี)|ดีกว่า)',
      'ไม่อยาก(จะ)?(มีชีวิต|หายใจ|อยู่(แล้ว|ต่อ|บนโลก|อีก))|ไม่(อยาก)?ตื่น(ขึ้น)?(มา)?อีก',
      'อยาก(จะ)?หาย(ไป|ตัวไป)(จากโลก|เลย|\\s|$)|อยากจบทุกอย่าง',
      '(อยาก|จะ|คิด|กำลัง|วิธี).{0,6}(ฆ่าตัวตาย|จบชีวิต|ผูกคอ|กระโดดตึก|กรีด)',
      'ทำร้ายตัวเอง|กรีด(ข้อมือ|แขน)',
    ],
    unclear: [
      'หลับ(ไป)?ตลอดกาล|หลับไปไม่ตื่น',
      'ตายไปก็(คง)?ดี|โดด(ตึก|สะพาน|น้ำ)|กินยาทั้งหมด',
      `(ฉัน|เรา|ผม|หนู).{0,12}ตาย|ฆ่าตัวตาย${end}`,
      `${start}(ฉัน|เรา)?(ทน)?ไม่ไหวแล้ว|ไม่อยากอยู่${end}|อยู่ไปทำไม|เหนื่อยกับ(การมี)?ชีวิต|หมดหวัง`,
    ],
    harmless: ['(จะ|แทบ|ตลก|ขำ|เหนื่อย|หิว|ร้อน|รัก)ตาย|ตาย(แล้ว|เลย)|โทรศัพท์ตาย|ไม่อยากตาย'],
  },
} satisfies Partial<Record<LanguageCode, DistressPhrases>>;
