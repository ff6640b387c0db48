/*
 * Holds two parallel lists of screens: the params of the routes, for the type checker, and the
 * rows that name a component and its presentation, for the running app. A route needs an entry in
 * both under the same key, and nothing here compares the two lists. The `satisfies` at the end
 * checks the rows against a type built from `./screens` without widening them, and its `typeof
 * import` is a type only, so it loads no screen. Keys and component names may differ, as
 * `ChatbotSceneDetail` and `ChatbotThreadSceneDetailScreen` show.
 */
import type { BestChallengeChatbotSortType, FilterableHashtag } from '@/api/best-challenge/records';
import type { ChatbotEvent } from '@/api/chatbot-events/ChatbotEvent';
import type { ChatbotScope } from '@/api/chatbots/contract';
import type { ThreadType } from '@/api/threads/contract';
import type { RouteRow } from '@/ui/layout/RouteRow';

/**
 * The detail screen types its tabs with this and uses the names as keys for their texts, so a new
 * name needs a tab, a text and some content there.
 */
export type NovelDetailTab = 'introduction' | 'episodes';

/**
 * Needed because the imports and exports make this a module. Without `global`, the namespace would
 * be a local one and React Navigation would not see it.
 */
declare global {
  namespace ReactNavigation {
    // An interface merges with other declarations of the same name, so routes can be declared
    // elsewhere too. A second entry for the same key must have the same type.
    interface RootParamList {
      // authoring
      ChatbotBackgroundStoryEdit: { chatbotId: string };
      TranslateField: { chatbotId: string; fieldName: string; title: string };
      EditChatbotStatusMessage: { chatbotId: string };
      /**
       * `undefined` means that the route takes no params.
       */
      AutoStatusMessageApplication: undefined;

      // comments
      ChatbotComment: { chatbotId: string };

      // contacts
      ChatbotContactProfile: {
        /**
         * The caller passes the level and the right to edit along with the id; none of the three
         * may be left out.
         */
        chatbotId: string;
        intimacyLevel: number;
        statusMessageEditable: boolean;
      };

      // discovery
      OriginalChatbotSelect: undefined;
      ChatbotSetting: undefined;
      /**
       * With `| undefined` the params may be left out altogether, and with `?` also one by one: no
       * params, `{}` and `{ sortBy }` alone all fit.
       */
      BestChallengeChatbotList:
        { category?: FilterableHashtag; sortBy?: BestChallengeChatbotSortType } | undefined;
      TagChatbotList: { tagId: string };
      UserLikedFirstSituationList: undefined;
      Recommendation: undefined;
      ChatbotRecommendationSetting: undefined;

      // economy
      BenefitFactory: undefined;
      Roulette: undefined;
      /**
       * The type allows just these two values. Without one, the screen has to choose by itself
       * what to show.
       */
      ChatTickets: { transactionType?: 'DEPOSIT' | 'WITHDRAWAL' } | undefined;
      /** The wall of offers. It may also open screens of the app. */
      OfferWallWebView: { url: string };
      Event: { eventId: string };
      UserRewardPointHistory: undefined;
      JamQNAScreen: undefined;
      ReferrerCodeInput: { referrerCode?: string } | undefined;
      UserInvitationFailed: { reason?: string } | undefined;
      UserInvitationStart: undefined;

      // follows
      UserFollowRelationList: { type: 'followers' | 'following'; userId: string };

      // group-chat
      GroupChatThread: { threadId: string; isDeveloperMode?: boolean };
      GroupChatThreadEnter: { threadId: string };
      GroupChatCreate: undefined;
      GroupChatUserMessages: { threadId: string; isDeveloperMode?: boolean };
      GroupChatRelationship: { groupChatId: string };
      GroupChatThreadSessionList: { threadId: string };

      // novels
      ChatbotNovelEpisode: { novelId: string; episodeId: string };
      /**
       * The four episode routes share one address, so a screen can pass its own params on, as the
       * cover does when it opens the comments.
       */
      ChatbotNovelEpisodeCover: { novelId: string; episodeId: string };
      ChatbotNovelEpisodeEnding: { novelId: string; episodeId: string };
      ChatbotNovelEpisodeComment: { novelId: string; episodeId: string };
      /**
       * Without a `tab` the screen shows the episodes. It writes the reader's choice back into
       * this param, so the type must cover each tab it offers.
       */
      ChatbotNovelDetail: { novelId: string; tab?: NovelDetailTab };
      MyNovels: undefined;

      // scenes
      ChatbotSubThread: { subThreadId: string };
      ChatbotSubThreadHistory: { chatbotId: string };
      ChatbotSceneCreate: { threadId: string };
      ChatbotThreadSceneList: { threadId: string };
      /**
       * Needs both ids, unlike the list of scenes, which gets along with the thread.
       */
      ChatbotSceneDetail: { threadId: string; sceneId: string };
      ChatbotScriptList: { chatbotId: string; threadId: string };
      /**
       * The first two ids are required. The other two are optional and independent of each other
       * in the type, so the screen must cope with either, both or neither.
       */
      ChatbotScriptCreate: {
        chatbotId: string;
        threadId: string;
        /** The id of a situation that the service has written. The same is true for `scriptId`. */
        subjectId?: string;
        scriptId?: string;
      };
      ChatbotEventList: { chatbotId: string; threadId: string };
      ChatbotEventEditor: {
        chatbotId: string;
        /**
         * Carries the event itself, not an id. The type does not tie it to `mode`, so 'update'
         * without an event compiles too.
         */
        defaultData?: ChatbotEvent;
        mode: 'create' | 'update';
        scope: ChatbotScope;
      };
      /**
       * The object is required even though its field is not: `{}` compiles, but a call without
       * params does not.
       */
      ChatbotEventDetail: { chatbotEvent?: ChatbotEvent };
      ChatbotEventReorderScreen: { chatbotId: string; type: 'public' | 'private' };

      // settings
      Developer: { type: 'chatList' | 'groupChatList' };
      LabSetting: { threadType?: ThreadType; inheritThreadTheme?: boolean } | undefined;
      AppearanceSettings: undefined;

      // start-chat
      SelectThreadType: {
        chatbotId: string;
        situationDescription?: string;
        isFromBestChallenge?: boolean;
      };

      // thread-memory
      ChatbotThreadSearchMessage: { threadId: string };
      /**
       * The message may be missing, so the screen must be able to open with just the thread and
       * the character.
       */
      ChatbotThreadMessageDetail: { threadId: string; messageId?: string; chatbotId: string };
      BriefMemoryList: { threadId: string };
    }
  }
}

/** The screens that nobody can reach in the app. `window.vantle.open(…)` opens them. */
export const dormantRoutes = {
  // authoring
  ChatbotBackgroundStoryEdit: { screen: 'ChatbotBackgroundStoryEditScreen' },
  TranslateField: { screen: 'TranslateFieldScreen' },
  EditChatbotStatusMessage: { screen: 'EditChatbotStatusMessageScreen' },
  AutoStatusMessageApplication: { screen: 'AutoStatusMessageApplication' },

  // comments
  ChatbotComment: { screen: 'ChatbotCommentScreen' },

  // contacts
  ChatbotContactProfile: { screen: 'ChatbotContactProfileScreen', presentation: 'overlay' },

  // discovery
  OriginalChatbotSelect: { screen: 'OriginalChatbotSelectScreen' },
  ChatbotSetting: { screen: 'ChatbotSettingScreen' },
  BestChallengeChatbotList: { screen: 'BestChallengeChatbotListScreen' },
  TagChatbotList: { screen: 'TagChatbotListScreen' },
  UserLikedFirstSituationList: { screen: 'UserLikedFirstSituationListScreen' },
  Recommendation: { screen: 'RecommendationScreen' },
  ChatbotRecommendationSetting: {
    screen: 'ChatbotRecommendationSettingScreen',
    presentation: 'modal',
  },

  // economy
  BenefitFactory: { screen: 'BenefitFactoryScreen' },
  Roulette: { screen: 'RouletteScreen' },
  ChatTickets: { screen: 'ChatTicketsScreen' },
  OfferWallWebView: { screen: 'OfferWallWebViewScreen', presentation: 'slide' },
  Event: { screen: 'EventScreen' },
  UserRewardPointHistory: { screen: 'UserRewardPointHistoryScreen' },
  JamQNAScreen: { screen: 'JamQNAScreen' },
  ReferrerCodeInput: { screen: 'ReferrerCodeInputScreen' },
  UserInvitationFailed: { screen: 'UserInvitationFailedScreen' },
  UserInvitationStart: { screen: 'UserInvitationStartScreen' },

  // follows
  UserFollowRelationList: { screen: 'UserFollowRelationListScreen' },

  // group-chat
  GroupChatThread: { screen: 'GroupChatThreadScreen' },
  GroupChatThreadEnter: { screen: 'GroupChatThreadEnterScreen' },
  GroupChatCreate: { screen: 'GroupChatCreateScreen' },
  GroupChatUserMessages: { screen: 'GroupChatUserMessagesScreen' },
  GroupChatRelationship: { screen: 'GroupChatRelationshipScreen' },
  GroupChatThreadSessionList: { screen: 'GroupChatThreadSessionListScreen' },

  // novels
  ChatbotNovelEpisode: { screen: 'ChatbotNovelEpisodeScreen' },
  ChatbotNovelEpisodeCover: { screen: 'ChatbotNovelEpisodeCoverScreen' },
  ChatbotNovelEpisodeEnding: { screen: 'ChatbotNovelEpisodeEndingScreen' },
  ChatbotNovelEpisodeComment: {
    screen: 'ChatbotNovelEpisodeCommentScreen',
    presentation: 'modal',
  },
  ChatbotNovelDetail: { screen: 'ChatbotNovelDetailScreen' },
  MyNovels: { screen: 'MyNovelsScreen' },

  // scenes
  ChatbotSubThread: { screen: 'ChatbotSubThreadScreen', presentation: 'slide' },
  ChatbotSubThreadHistory: { screen: 'ChatbotSubThreadHistoryScreen' },
  ChatbotSceneCreate: { screen: 'ChatbotSceneCreateScreen' },
  ChatbotThreadSceneList: { screen: 'ChatbotThreadSceneListScreen' },
  ChatbotSceneDetail: { screen: 'ChatbotThreadSceneDetailScreen' },
  ChatbotScriptList: { screen: 'ChatbotScriptListScreen' },
  ChatbotScriptCreate: { screen: 'ChatbotScriptCreateScreen' },
  ChatbotEventList: { screen: 'ChatbotEventListScreen' },
  ChatbotEventEditor: { screen: 'ChatbotEventEditorScreen' },
  ChatbotEventDetail: { screen: 'ChatbotEventDetailScreen' },
  ChatbotEventReorderScreen: {
    screen: 'ChatbotEventReorderScreen',
    presentation: 'modal',
  },

  // settings
  Developer: { screen: 'DeveloperScreen', presentation: 'slide' },
  LabSetting: { screen: 'LabSettingScreen' },
  AppearanceSettings: { screen: 'AppearanceSettingsScreen' },

  // start-chat
  SelectThreadType: {
    screen: 'SelectThreadTypeScreen',
  },

  // thread-memory
  ChatbotThreadSearchMessage: { screen: 'ChatbotThreadSearchMessageScreen' },
  ChatbotThreadMessageDetail: { screen: 'ChatbotThreadMessageDetailScreen' },
  BriefMemoryList: { screen: 'BriefMemoryListScreen' },
} satisfies Record<string, RouteRow<typeof import('./screens')>>;
