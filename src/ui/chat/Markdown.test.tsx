import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { Markdown } from './Markdown';

test.each([
  ['你好吗？', 'sans-serif'],
  ['잘 지내요?', 'Pretendard'],
])('%s is set in one font, %s', (text, font) => {
  render(
    <Markdown variant="p14" strongVariant="h14" color="#000000" softColor="#555555">
      {text}
    </Markdown>,
  );
  expect(StyleSheet.flatten(screen.getByText(text).props.style).fontFamily).toBe(font);
});
