import { Platform } from 'react-native';

/**
 * Settings of the build. Expo writes the values of EXPO_PUBLIC_ variables into the bundle, so each
 * must be read by its full name. What they mean stands in .env.example; an empty one is not set.
 */
const flavour = process.env.EXPO_PUBLIC_FLAVOUR === 'production' ? 'production' : 'development';
const developerBuild = process.env.EXPO_PUBLIC_DEVELOPER_BUILD || String(flavour !== 'production');

export const isProduction = () => flavour === 'production';
export const isDevelopment = () => developerBuild === 'true';

/** In a browser the service has the same address as the page. */
const page =
  Platform.OS === 'web' && typeof window !== 'undefined' && window.location?.host
    ? { scheme: window.location.protocol.replace(':', ''), host: window.location.host }
    : undefined;

const developmentService = page ?? { scheme: 'http', host: 'localhost:8080' };
const developmentAddress = `${developmentService.scheme}://${developmentService.host}`;

/** The keys of the service on this machine. They give access to nothing else. */
const developmentKeys = {
  accessKeyId: 'VANTLEDEVELOPMENT000',
  secretAccessKey: 'vantle/development/only/opens/nothing000',
  graphqlApiKey: 'dev-vantledevelopmentonly00000',
  publishableKey: 'pk_vantledevelopmentonlyopensnothin',
};

function setting(value: string | undefined, name: string, development: string): string {
  if (value) return value;
  if (isProduction()) throw new Error(`The production build needs the setting ${name}.`);
  return development;
}

export const API_SCHEME =
  process.env.EXPO_PUBLIC_API_SCHEME || (isProduction() ? 'https' : developmentService.scheme);

export const DEFAULT_API_HOST = setting(
  process.env.EXPO_PUBLIC_API_HOST,
  'EXPO_PUBLIC_API_HOST',
  developmentService.host,
);

export const SIGNING_CREDENTIALS = {
  accessKeyId: setting(
    process.env.EXPO_PUBLIC_ACCESS_KEY_ID,
    'EXPO_PUBLIC_ACCESS_KEY_ID',
    developmentKeys.accessKeyId,
  ),
  secretAccessKey: setting(
    process.env.EXPO_PUBLIC_SECRET_ACCESS_KEY,
    'EXPO_PUBLIC_SECRET_ACCESS_KEY',
    developmentKeys.secretAccessKey,
  ),
};

export const GRAPHQL_ENDPOINT = setting(
  process.env.EXPO_PUBLIC_GRAPHQL_ENDPOINT,
  'EXPO_PUBLIC_GRAPHQL_ENDPOINT',
  `${developmentAddress}/graphql`,
);

export const GRAPHQL_API_KEY = setting(
  process.env.EXPO_PUBLIC_GRAPHQL_API_KEY,
  'EXPO_PUBLIC_GRAPHQL_API_KEY',
  developmentKeys.graphqlApiKey,
);

const cdnHost = setting(
  process.env.EXPO_PUBLIC_CDN_HOST,
  'EXPO_PUBLIC_CDN_HOST',
  developmentService.host,
);

export const CDN_BASE_URL = `${API_SCHEME}://${cdnHost}/static/`;
export const CDN_IMAGE_URL = `${CDN_BASE_URL}images/`;
export const CDN_ANIMATION_URL = `${CDN_BASE_URL}animations/`;
export const CDN_ICON_URL = `${CDN_BASE_URL}icons/`;

/** The address for the stand-in of the publisher's SDK, which only development builds have. */
export const SDK_STAND_IN_URL = `${developmentAddress}/_sdk`;

export const SDK_START_SETTINGS = {
  gameId: 'sorrelwick',
  publishableKey: setting(
    process.env.EXPO_PUBLIC_TESSEL_PUBLISHABLE_KEY,
    'EXPO_PUBLIC_TESSEL_PUBLISHABLE_KEY',
    developmentKeys.publishableKey,
  ),
  endpoint: setting(
    process.env.EXPO_PUBLIC_TESSEL_ENDPOINT,
    'EXPO_PUBLIC_TESSEL_ENDPOINT',
    SDK_STAND_IN_URL,
  ),
};

/** The publisher's number of the game server: 1 in production, 9 elsewhere. */
export const SDK_SERVER_ID = isProduction() ? '1' : '9';

export const LANGUAGE_FLAG_STORAGE_URL = setting(
  process.env.EXPO_PUBLIC_LANGUAGE_FLAG_STORAGE_URL,
  'EXPO_PUBLIC_LANGUAGE_FLAG_STORAGE_URL',
  `${developmentAddress}/flags/o/`,
);

export const LANGUAGE_FLAG_DOWNLOAD_TOKEN = setting(
  process.env.EXPO_PUBLIC_LANGUAGE_FLAG_DOWNLOAD_TOKEN,
  'EXPO_PUBLIC_LANGUAGE_FLAG_DOWNLOAD_TOKEN',
  '00000000-0000-4000-8000-000000000000',
);

export const CREATOR_TIPS_PAGE_URL = setting(
  process.env.EXPO_PUBLIC_CREATOR_TIPS_PAGE_URL,
  'EXPO_PUBLIC_CREATOR_TIPS_PAGE_URL',
  `${developmentAddress}/pages/creator-tips`,
);

/** Explains to creators which kinds of origin a character can have. */
export const CHARACTER_ORIGIN_PAGE_URL = setting(
  process.env.EXPO_PUBLIC_CHARACTER_ORIGIN_PAGE_URL,
  'EXPO_PUBLIC_CHARACTER_ORIGIN_PAGE_URL',
  `${developmentAddress}/articles/character-origin.html`,
);

/** The publisher's documents that a person agrees to before the first sign-in. */
export const AGREEMENT_SITE_URL = setting(
  process.env.EXPO_PUBLIC_AGREEMENT_SITE_URL,
  'EXPO_PUBLIC_AGREEMENT_SITE_URL',
  developmentAddress,
);

/** Where authors write their novels. */
export const NOVEL_SITE_URL = setting(
  process.env.EXPO_PUBLIC_NOVEL_SITE_URL,
  'EXPO_PUBLIC_NOVEL_SITE_URL',
  developmentAddress,
);

/** Where people write to customer service by mail. */
export const SUPPORT_ADDRESS = setting(
  process.env.EXPO_PUBLIC_SUPPORT_ADDRESS,
  'EXPO_PUBLIC_SUPPORT_ADDRESS',
  'support@example.com',
);

/** Of hosts with commas between them. Only in development a page may come over http. */
const originsOf = (hosts = ''): readonly string[] => {
  const listed = hosts.split(',').flatMap((host) => (host.trim() ? `https://${host.trim()}` : []));
  return isProduction() ? listed : [...listed, developmentAddress];
};

/** Whose pages may open screens of the app. */
export const SERVICE_PAGE_ORIGINS = originsOf(process.env.EXPO_PUBLIC_SERVICE_PAGE_HOSTS);

/** The same for the wall of offers, with all subdomains. */
export const OFFER_WALL_ORIGINS = originsOf(process.env.EXPO_PUBLIC_OFFER_WALL_HOSTS);

/** Where the pictures lie that people upload. */
export const PICTURE_STORE_ORIGINS = originsOf(process.env.EXPO_PUBLIC_PICTURE_STORE_HOSTS);

/** Where people fulfil missions for jam. Without it, nothing leads there. */
export const OFFER_WALL_URL =
  process.env.EXPO_PUBLIC_OFFER_WALL_URL ||
  (isProduction() ? undefined : `${developmentAddress}/pages/messages`);

/** Where photos go that are sent in a chat. No screen offers them, so no build needs these. */
export const CLOUDINARY_CLOUD_NAME = process.env.EXPO_PUBLIC_CLOUDINARY_CLOUD_NAME || '';
export const CLOUDINARY_UPLOAD_PRESET = process.env.EXPO_PUBLIC_CLOUDINARY_UPLOAD_PRESET || '';
