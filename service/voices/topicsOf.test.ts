import { topicsOf } from './topicsOf';

test.each([
  ['Hi, how are you?', 'mood'],
  ['How was the film?', 'question'],
  ['What are you doing?', 'doing'],
  ['What do you do?', 'job'],
  ['Where do you live?', 'home'],
  ['Tell me a story, I’m bored', 'tale'],
  ['最近怎么样？', 'mood'],
  ['在干嘛呢', 'doing'],
  ['你是做什么的？', 'job'],
  ['你是哪里人？', 'home'],
  ['给我讲个笑话吧', 'tale'],
  ['好无聊啊', 'tale'],
  ['잘 지냈어?', 'mood'],
  ['지금 뭐 해?', 'doing'],
  ['어디 살아요?', 'home'],
  ['재밌는 이야기 해 줘', 'tale'],
  ['元気？', 'mood'],
  ['いま何してる？', 'doing'],
  ['何をしている人？', 'detail'],
  ['どこに住んでいますか？', 'home'],
  ['面白い話を聞かせて', 'tale'],
  ['Wie geht es dir?', 'mood'],
])('“%s” is about: %s', (message, topic) => {
  expect(topicsOf(message, false)[0]).toBe(topic);
});
