import { anywhere } from './phrases';
import { simplified } from './simplified';

const phrases = [
  '응|네|예|좋아요?|그래서요?|그다음은요?|계속(해 줘|해 주세요|해요?)?|더 (들려 줘|들려 주세요|들을래요?)',
  'うん|はい|ええ|お願い(します)?|聞きたい(です)?|(聞かせて|続けて)(ください)?|続きは?|それで|それから',
  '嗯|好[的啊呀吧]?|要|想听?|当然|继续[讲说]?吧?|接着[讲说]?吧?|[讲说]吧|(然后|后来)呢?|还有呢',
  'yes|yeah|sure|ok(ay)?|please|of course|i do|go on|continue|tell me( more)?',
  'and then( what)?|then what|what happened( next| then)?',
  'sí|claro|por favor|sigue|continúa|y luego|y después',
  'sim|quero|pode|e depois|e aí',
  'oui|volontiers|vas-y|et après|et ensuite',
  'ja|gern|bitte|weiter|erzähl weiter|und dann',
  'certo|volentieri|vai avanti|e poi',
  'evet|olur|anlat|devam et|sonra( ne oldu)?',
  'có|vâng|kể tiếp đi|tiếp đi|rồi sao nữa',
  'iya|ya|mau|boleh|lanjut(kan)?|terus',
  'ได้|ใช่|เอาสิ|อืม|อยากฟัง|ต่อเลย|เล่าต่อ|แล้วไงต่อ',
];

const onlyPhrases = new RegExp(`^\\P{L}*(${anywhere(phrases)}\\P{L}*)+$`, 'iu');

/** Whether a message does nothing but ask for the rest of a story. */
export const asksForMore = (message: string): boolean => onlyPhrases.test(simplified(message));
