import { attachHttpsProtocol, detachProtocol, isValidUrl } from './webAddress';

test.each([
  ['HTTPS://Example.com/A', true, 'https://Example.com/A', 'Example.com/A'],
  ['//example.com', false, 'https://example.com', '//example.com'],
  ['example.com/x?y=1', true, 'https://example.com/x?y=1', 'example.com/x?y=1'],
  ['http.example.com', true, 'https://http.example.com', 'http.example.com'],
  ['https://예시.com', false, 'https://예시.com', '예시.com'],
  ['javascript:alert(1)', false, 'https://javascript:alert(1)', 'javascript:alert(1)'],
])('%s', (text, isValid, withScheme, without) => {
  expect(isValidUrl(text)).toBe(isValid);
  expect(attachHttpsProtocol(text)).toBe(withScheme);
  expect(detachProtocol(text)).toBe(without);
});
