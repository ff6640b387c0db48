import { signatureOf } from './signature';

/** From the published test suite of AWS Signature Version 4. */
const scope = { date: '20150830', region: 'us-east-1', service: 'service' };
const secret = 'wJalrXUtnFEMI/K7MDENG+bPxRfiCYEXAMPLEKEY';
const common = { host: 'example.amazonaws.com', 'x-amz-date': '20150830T123600Z' };

test.each([
  ['GET', '', {}, '', '5fa00fa31553b73ebf1942676e86291e8372ff2a2260956d9b8aae1d763fbf31'],
  [
    'GET',
    'Param2=value2&Param1=value1',
    {},
    '',
    'b97d918cfa904a5beff61c982a1b6f458b799221646efd99d3219ec94cdf2500',
  ],
  ['POST', '', {}, '', '5da7c1a2acd57cee7505fc6676e4e544621c30862966e37dddb68e92efbe5d6b'],
  [
    'POST',
    '',
    { 'content-type': 'application/x-www-form-urlencoded' },
    'Param1=value1',
    'ff11897932ad3f4e8b18135d722051e5ac45fc38421b1da7b9d196a0fe09473a',
  ],
])('%s ?%s %j %s', (method, query, extra, body, expected) => {
  const headers: Record<string, string> = { ...common, ...extra };
  const request = { method, path: '/', query: new URLSearchParams(query), headers, body };
  expect(signatureOf(request, Object.keys(headers).sort(), scope, secret)).toBe(expected);
});
