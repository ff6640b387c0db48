import type { Chatbot, InstructionInfos } from '@/api/chatbots/contract';
import type { ChatbotUpdate } from '@/api/chatbots/requests';
import { isMissing, isRefusal } from '@/api/client/ApiError';
import type { BodyOf } from '@/api/contract';
import type { PickedImage } from '@/features/device';

import {
  type ChatbotFormValues,
  hashtagNamesOf,
  MAX_HASHTAG_COUNT,
  type OpenForm,
  pictureFields,
} from './chatbotFormValues';

/** What saving needs of the form, the device and the service. */
export type SaveSteps = {
  /** The form as it is now. */
  form: () => OpenForm;
  /** Changes the form, and resolves when the device has the change too. */
  change: (changes: Partial<OpenForm>) => Promise<void>;
  /** The changed fields, noted on the device as sent. */
  send: () => Promise<Partial<OpenForm>>;
  upload: (image: PickedImage) => Promise<string>;
  create: (fields: BodyOf<'POST /chatbots'>) => Promise<Chatbot>;
  update: (fields: ChatbotUpdate & { chatbotId: string }) => Promise<unknown>;
  find: (chatbotId: string) => Promise<Chatbot>;
  findOwn: () => Promise<Chatbot[]>;
  /** A new character is there, though not yet with all its fields. */
  onCreated: (chatbotId: string) => void;
};

function sheetOf(values: ChatbotFormValues): Required<InstructionInfos> {
  const { basicInfo, characterName, characteristic, speechPattern } = values;
  const { relationships, additionalInfos, likes, dislikes } = values;
  return {
    basicInfo,
    characterName,
    characteristic,
    speechPattern,
    relationships,
    additionalInfos,
    likes,
    dislikes,
  };
}

/** The fields of a character as the service takes them. */
export function chatbotFieldsOf({ picked, creation, ...values }: OpenForm) {
  const instructionInfos = sheetOf(values);
  const others = Object.entries(values).filter(([name]) => !(name in instructionInfos));
  return {
    ...(Object.fromEntries(others) as Omit<ChatbotFormValues, keyof InstructionInfos>),
    instructionInfos,
    name: values.characterName,
    hashtagNames: hashtagNamesOf(values).slice(0, MAX_HASHTAG_COUNT),
    chattingCode: values.chattingCode ?? '',
  };
}

/** Each address goes into the form at once, so that another try does not send the picture again. */
async function uploadPictures({ form, change, upload }: SaveSteps) {
  for (const field of pictureFields) {
    const { [field]: image, ...others } = form().picked;
    if (image) await change({ [field]: await upload(image), picked: others });
  }
}

async function create({ form, change, create: send, onCreated }: SaveSteps): Promise<string> {
  const { chatbotImageUrl, languageCode, commentEnabled, hashtagNames, instructionInfos } =
    chatbotFieldsOf(form());
  const { characterName, basicInfo, characteristic, speechPattern } = instructionInfos;
  await change({ creation: { askedWithImage: chatbotImageUrl } });
  try {
    const { id } = await send({
      instructionInfos: { characterName, basicInfo, characteristic, speechPattern },
      chatbotImageUrl,
      languageCode,
      commentEnabled,
      hashtagNames,
    });
    await change({ creation: { chatbotId: id, askedWithImage: chatbotImageUrl } });
    onCreated(id);
    return id;
  } catch (error) {
    if (isRefusal(error)) await change({ creation: {} });
    throw error;
  }
}

/** The character that an earlier try has made, though its answer or its other fields were lost. */
async function findCreated({ form, change, findOwn, onCreated }: SaveSteps) {
  const { chatbotId, askedWithImage } = form().creation;
  if (chatbotId || !askedWithImage) return chatbotId;
  const found = (await findOwn()).find((own) => own.chatbotImageUrl === askedWithImage);
  if (!found) return undefined;
  await change({ creation: { chatbotId: found.id, askedWithImage } });
  onCreated(found.id);
  return found.id;
}

/**
 * Makes one character, however often it is called after a failure or a new start of the app. The
 * service takes a new character in two requests: the first gives it an id, the second all its fields.
 */
export async function createFromForm(steps: SaveSteps): Promise<void> {
  await uploadPictures(steps);
  await steps.send();
  const earlierId = await findCreated(steps);
  const chatbotId = earlierId ?? (await create(steps));
  const { commentEnabled, greetingMessage, initSituation, ...fields } = chatbotFieldsOf(
    steps.form(),
  );
  // A try before this one may have brought texts that are empty by now.
  const canBeLeftOut = earlierId === undefined;
  try {
    await steps.update({
      chatbotId,
      ...fields,
      ...((greetingMessage || !canBeLeftOut) && { greetingMessage }),
      ...((initSituation || !canBeLeftOut) && { initSituation }),
    });
  } catch (error) {
    if (!earlierId || !isMissing(error)) throw error;
    // The person has deleted the half-made character meanwhile, and still wants this one.
    await steps.change({ creation: {} });
    await createFromForm(steps);
  }
}

/**
 * Sends the fields that the person has changed, since others may have been changed elsewhere
 * meanwhile. The character sheet travels whole, so its changes are laid over the newest one. Gives the
 * request as it was sent.
 */
export async function updateFromForm(steps: SaveSteps, chatbotId: string): Promise<ChatbotUpdate> {
  await uploadPictures(steps);
  const { picked, creation, ...changes } = await steps.send();
  const names = Object.keys(changes);
  if (names.length === 0) return {};
  const pick = (fields: object) =>
    Object.fromEntries(
      Object.entries(fields).filter(([name]) => names.some((each) => each === name)),
    );

  const { instructionInfos, name, hashtagNames, ...fields } = chatbotFieldsOf(steps.form());
  const request: ChatbotUpdate = {
    ...pick(fields),
    ...(names.includes('characterName') && { name }),
    ...(names.includes('hashtagNameFields') && { hashtagNames }),
  };
  const sheet = pick(instructionInfos);
  if (Object.keys(sheet).length > 0) {
    const newest = await steps.find(chatbotId);
    request.instructionInfos = { ...newest.instructionInfos, ...sheet };
  }
  await steps.update({ chatbotId, ...request });
  return request;
}
