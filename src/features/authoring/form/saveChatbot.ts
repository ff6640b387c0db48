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

/** Everything that saving needs from the form, the phone and the service. */
export type SaveSteps = {
  /** Returns the current values of the form. */
  form: () => OpenForm;
  /** Changes the form. Resolves when the phone has stored the change. */
  change: (changes: Partial<OpenForm>) => Promise<void>;
  /** Returns the changed fields. The phone notes them as sent. */
  send: () => Promise<Partial<OpenForm>>;
  upload: (image: PickedImage) => Promise<string>;
  create: (fields: BodyOf<'POST /chatbots'>) => Promise<Chatbot>;
  update: (fields: ChatbotUpdate & { chatbotId: string }) => Promise<unknown>;
  find: (chatbotId: string) => Promise<Chatbot>;
  findOwn: () => Promise<Chatbot[]>;
  /** Called when the service has the new character. Some fields may still be missing. */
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

/** The fields of a character in a request. */
function chatbotFieldsOf({ picked, creation, ...values }: OpenForm) {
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

/** The form gets each address at once, so that the next try does not upload the picture again. */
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

/** Finds a character that an earlier try has made, if its answer or its other fields got lost. */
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
 * Makes exactly one character, even if it is called again after failures, or after a restart of the
 * app. The service needs two requests for a new character: the first one gives it an id, the second
 * one has all its fields.
 */
export async function createFromForm(steps: SaveSteps): Promise<void> {
  await uploadPictures(steps);
  await steps.send();
  const earlierId = await findCreated(steps);
  const chatbotId = earlierId ?? (await create(steps));
  const { commentEnabled, greetingMessage, initSituation, ...fields } = chatbotFieldsOf(
    steps.form(),
  );
  // An earlier try may have sent texts that are empty now.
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
    // The person has deleted the half-made character meanwhile, but still wants this one.
    await steps.change({ creation: {} });
    await createFromForm(steps);
  }
}

/**
 * Sends only the fields that the person has changed, since others may have been changed elsewhere.
 * The character sheet counts as one field, so changes in it are merged into the newest sheet.
 * Returns the request.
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
