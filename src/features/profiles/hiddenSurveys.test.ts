import { readShortLinks, withShortLink } from './hiddenSurveys';

test('hidden surveys add up, each once, also on top of a damaged list', () => {
  const both = withShortLink(withShortLink('[]', 'spring'), 'summer');
  expect(readShortLinks(withShortLink(both, 'spring'))).toEqual(['spring', 'summer']);
  for (const damaged of ['', 'null', '{"spring":1}', '["spring"']) {
    expect(readShortLinks(withShortLink(damaged, 'summer'))).toEqual(['summer']);
  }
});
