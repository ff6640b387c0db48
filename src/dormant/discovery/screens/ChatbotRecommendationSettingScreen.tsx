/*
 * Shows a form for the recommendation settings and stores them all in one request. What the form
 * displays is merged on each render from defaults, the stored settings and the person's unsaved
 * changes, in that order of strength. Every control reports through change, which only touches the
 * unsaved part, and nothing is sent before the bottom button is pressed. The two hashtag sheets
 * are asked as promises and their answers go the same way. If the stored settings fail to load, a
 * retry notice takes the place of the form, except when the error counts as retired.
 */
import { Fragment, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import {
  type ForYouSetting,
  useChatbotRecommendationSetting,
  useUpdateChatbotRecommendationSettingMutation,
} from '@/api/chatbots/recommendations';
import { isRetired } from '@/api/client/ApiError';
import { useIdentification } from '@/api/session/useIdentification';
import { useTranslations } from '@/i18n/useTranslations';
import { ChoiceGroup } from '@/ui/controls/ChoiceGroup';
import { Radio } from '@/ui/controls/Radio';
import { SwitchRow } from '@/ui/controls/SwitchRow';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { BottomButton } from '@/ui/layout/BottomButton';
import { Divider } from '@/ui/layout/Divider';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useCloseScreen } from '@/ui/layout/useCloseScreen';
import { LoadFailure } from '@/ui/lists/LoadFailure';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';
import { useToast } from '@/ui/toasts/useToast';

import { LanguagePreference } from '../components/LanguagePreference';
import { NewestPreference } from '../components/NewestPreference';
import { TagPreference } from '../components/TagPreference';
import { TagSearchModal } from '../components/TagSearchModal';
import { TagSelectModal } from '../components/TagSelectModal';

/**
 * The weakest layer of the merge: it gives each field a value while nothing is stored or loaded,
 * so the controls below never receive undefined from a missing layer. A null gender selects the
 * first radio button.
 */
const everybody: ForYouSetting = {
  tagIds: [],
  dislikeTagIds: [],
  gender: null,
  languageCodes: null,
  enableHarmfulContent: false,
  newestPreferenceWeight: 0,
};

/**
 * The constant assertion keeps each name as a literal, which lets it serve as a typed key of
 * translations. The entry with the null gender also decides where the thin separator is drawn,
 * namely right after it.
 */
const genders = [
  { gender: null, name: 'browse.entire' },
  { gender: 'MALE', name: 'male' },
  { gender: 'FEMALE', name: 'female' },
] as const;

/** Lets the person choose which first scenes are recommended to them. */
export function ChatbotRecommendationSettingScreen() {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const toast = useToast();
  const close = useCloseScreen();
  const { isAdult } = useIdentification();
  const select = useAsyncModal(TagSelectModal);
  const search = useAsyncModal(TagSearchModal);
  const { data: saved, isLoading, error, refetch } = useChatbotRecommendationSetting();
  const { mutateAsync: save } = useUpdateChatbotRecommendationSettingMutation();
  // The person's own changes stay, even if the stored settings arrive later.
  const [changes, setChanges] = useState<Partial<ForYouSetting>>({});
  // Later spreads win, and a null counts as a value. With a stored gender of 'MALE' and a change
  // to null, the result is null, so a person can go back to everybody. An undefined saved adds
  // nothing, which leaves the defaults and the changes.
  const {
    tagIds,
    dislikeTagIds,
    gender: chosenGender,
    languageCodes,
    enableHarmfulContent,
    newestPreferenceWeight,
  } = { ...everybody, ...saved, ...changes };
  // Each call builds on the changes of the render in which the function was made. Fields that have
  // to change together belong in one call, because a second call from the same render would start
  // from the same old object.
  const change = (fields: Partial<ForYouSetting>) => setChanges({ ...changes, ...fields });

  const preferredTitle = translations['app.forYouSetting.hashtagModal.title'];
  const excludedTitle = translations['app.forYouSetting.excludeHashtag.title'];

  // Excluded hashtags are passed as disabled, so they can't be newly picked as preferred ones. No
  // max is given, so the number of picks is not limited.
  async function choosePreferred() {
    const answer = await askOrNull(
      select.show({
        title: preferredTitle,
        initialSelectedTagIds: tagIds,
        disabledTagIds: dislikeTagIds,
      }),
    );
    // Only a null answer leaves the tags as they were. An answer with an empty selection is still
    // an object, so it passes this check and clears the list.
    if (answer) change({ tagIds: answer.selectedOptions });
  }

  // Asks through the search sheet instead of the list, starting from the tags that are excluded
  // now. As above, a null answer changes nothing.
  async function chooseExcluded() {
    const answer = await askOrNull(
      search.show({ title: excludedTitle, initialSelectedTagIds: dislikeTagIds }),
    );
    if (answer) change({ dislikeTagIds: answer.selectedOptions });
  }

  // Switching off is open to everybody, while switching on needs isAdult to be true. Otherwise
  // only a toast appears, and because the switch draws its value from enableHarmfulContent, it
  // stays off. An isAdult that is not known yet is treated like false.
  function allowHarmful(isAllowed: boolean) {
    if (isAdult || !isAllowed) change({ enableHarmfulContent: isAllowed });
    else toast.show({ message: translations['app.forYouSetting.r18characters.toast'] });
  }

  // Sends the whole merged settings and not just the changed fields, so untouched fields go back
  // with their stored or default values. The screen closes only after the request succeeds: if
  // save rejects, close is not reached and the changes remain in the form.
  async function saveAndClose() {
    await save({
      tagIds,
      dislikeTagIds,
      gender: chosenGender,
      languageCodes,
      enableHarmfulContent,
      newestPreferenceWeight,
    });
    close();
  }

  const header = (
    <ScreenHeader
      title={translations['app.forYouSetting.title']}
      leftComponent={<BackButton arrowDirection="down" />}
    />
  );
  // The stored settings could not be loaded, and saving would replace them.
  if (saved === undefined && error && !isRetired(error)) {
    // This return needs saved to be undefined, so an error that occurs while older settings are
    // still at hand keeps the form on screen. It comes after all hooks, whose order must be the
    // same on every render.
    return (
      <AppearanceSafeArea>
        {header}
        <LoadFailure retry={refetch} />
      </AppearanceSafeArea>
    );
  }
  return (
    <AppearanceSafeArea>
      {header}
      <ScrollView contentContainerStyle={styles.page}>
        <ThemedText
          variant="p12"
          color={tokens['text-grayscale-secondary']}
          style={styles.description}
        >
          {translations['app.forYouSetting.preferenceSettingDescription']}
        </ThemedText>
        <View style={styles.section}>
          <ThemedText variant="h14">{translations.gender}</ThemedText>
          <ChoiceGroup label={translations.gender} style={styles.genders}>
            {genders.map(({ gender, name }) => (
              <Fragment key={name}>
                <Radio checked={gender === chosenGender} onChange={() => change({ gender })}>
                  {translations[name]}
                </Radio>
                {gender === null && (
                  <View
                    style={[styles.line, { backgroundColor: tokens['base-grayscale-semiLight'] }]}
                  />
                )}
              </Fragment>
            ))}
          </ChoiceGroup>
        </View>
        <LanguagePreference
          languageCodes={languageCodes}
          onChange={(chosen) => change({ languageCodes: chosen })}
        />
        <NewestPreference
          weight={newestPreferenceWeight}
          onChange={(weight) => change({ newestPreferenceWeight: weight })}
        />
        <TagPreference
          label={preferredTitle}
          tagIds={tagIds}
          onChoose={choosePreferred}
          onChange={(kept) => change({ tagIds: kept })}
        />
        <TagPreference
          label={excludedTitle}
          text={translations['app.forYouSetting.excludeHashtag.desc']}
          tagIds={dislikeTagIds}
          onChoose={chooseExcluded}
          onChange={(kept) => change({ dislikeTagIds: kept })}
        />
        <Divider />
        <SwitchRow
          title={translations['app.forYouSetting.r18characters.title']}
          text={translations['app.forYouSetting.r18characters.description']}
          value={enableHarmfulContent}
          onChange={allowHarmful}
        />
      </ScrollView>
      {/* All settings are saved together. So this waits until the stored ones are loaded. */}
      <BottomButton disabled={isLoading} onPress={saveAndClose}>
        {translations['chatbotstoryform.savebtnlabel']}
      </BottomButton>
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { gap: 32, paddingHorizontal: 32, paddingBottom: 24 },
  description: { textAlign: 'center' },
  section: { gap: 12 },
  genders: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24, rowGap: 12 },
  line: { alignSelf: 'center', width: 1, height: 20 },
});
