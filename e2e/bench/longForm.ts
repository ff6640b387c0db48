import type { Service } from '../Service';

/** A character of the demo account whose form is as long as it can be. */
export const longForm = 'long-form';

export async function plantLongForm(service: Service) {
  const text = (length: number) => '가나다 라마'.repeat(length).slice(0, length);
  await service.putRecord('chatbots', longForm, {
    ...(await service.record('chatbots', 'okja')),
    id: longForm,
    name: text(15),
    age: text(15),
    job: text(15),
    description: text(80),
    backgroundStory: text(1000),
    initSituation: text(800),
    greetingMessage: text(800),
    instructionInfos: {
      characterName: text(15),
      basicInfo: text(1000),
      characteristic: text(1000),
      speechPattern: text(1000),
      likes: text(50),
      dislikes: text(50),
      additionalInfos: Array.from({ length: 10 }, () => ({ title: text(30), content: text(500) })),
    },
  });
}
