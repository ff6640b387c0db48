import type { Chatbot, InstructionInfos } from '../../../src/api/chatbots/contract';

type Filled<Fields extends keyof Chatbot> = { [Name in Fields]-?: NonNullable<Chatbot[Name]> };

type NamedLanguage = 'ko' | 'ja' | 'en' | 'zh_CN' | 'zh_Hant_TW';

/** What is written by hand about a character; `plantCharacters` adds the rest of its record. */
export type Character = Filled<
  | 'id'
  | 'uid'
  | 'gender'
  | 'age'
  | 'job'
  | 'introduction'
  | 'description'
  | 'backgroundStory'
  | 'initSituation'
  | 'greetingMessage'
  | 'statusMessage'
  | 'hashtagNames'
  | 'threadCount'
  | 'chatbotFriendCount'
  | 'createdAt'
> &
  Pick<
    Chatbot,
    | 'badges'
    | 'birthday'
    | 'chattingCode'
    | 'isHidden'
    | 'isOriginal'
    | 'scope'
    | 'statusMessageByLevel'
    | 'voicePreviews'
  > & {
    languageCode: NamedLanguage;
    /** The remaining languages show the English name. */
    names: Record<NamedLanguage, string>;
    sheet: Required<Omit<InstructionInfos, 'characterName' | 'relationships'>>;
    /** A picture of static/scenes/ behind the first scene. */
    scene?: string;
  };
