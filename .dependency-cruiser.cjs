const order = ['platform', 'i18n', 'api', 'ui', 'entities', 'features', 'dormant', 'app'];
const orderOfUi = [
  ...['theme', 'icons', 'text', 'display', 'taps', 'controls', 'kept-forms', 'layout'],
  ...['toasts', 'tooltips', 'dialogs', 'sheets', 'lists', 'chat', 'forms'],
];

/** @type {import('dependency-cruiser').IConfiguration} */
module.exports = {
  forbidden: [
    {
      name: 'no-circles',
      comment: 'Make one file of the two, or move what both need to a third one.',
      severity: 'error',
      from: {},
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } },
    },
    {
      name: 'features-through-their-index',
      comment:
        'Import from features/<name>/index.ts, or move the shared part to entities, ui or api.',
      severity: 'error',
      from: { path: '^src/(features/[^/]+/|[^/]+/)', pathNot: '^src/(testing|dormant)/' },
      to: {
        path: '^src/features/',
        pathNot: ['^src/$1', '/index\\.ts$', '/(routes|gallery)\\.tsx?$'],
      },
    },
    ...order.map((folder, index) => ({
      name: `${folder}-imports-only-from-${order.slice(0, index + 1).join('-')}`,
      comment: `A folder imports only from those before it: ${order.join(', ')}.`,
      severity: 'error',
      from: { path: `^src/${folder}/` },
      to: { path: '^src/', pathNot: `^src/(${order.slice(0, index + 1).join('|')}|testing)/` },
    })),
    ...orderOfUi.map((folder, index) => ({
      name: `ui-${folder}-imports-only-from-folders-before-it`,
      comment: `A folder of ui imports only from those before it: ${orderOfUi.join(', ')}. Galleries and tests may import more.`,
      severity: 'error',
      from: { path: `^src/ui/${folder}/`, pathNot: '([gG]allery|\\.test)\\.tsx?$' },
      to: { path: '^src/ui/', pathNot: `^src/ui/(${orderOfUi.slice(0, index + 1).join('|')})/` },
    })),
    {
      name: 'ui-reads-no-records',
      comment:
        'Components of ui get their data as props. If a component shows a record by its id, move it to entities. Only the theme reads the settings of a person.',
      severity: 'error',
      from: { path: '^src/ui/', pathNot: '^src/ui/theme/' },
      to: {
        path: '^src/api/',
        pathNot: '/(contract|client/(ApiError|serviceTime)|images/isServicePicture)\\.ts$',
      },
    },
    {
      name: 'screens-know-no-publisher-sdk',
      comment:
        'Calls of the SDK must end with the session of the person. Use a function of api/session, such as openPublisherPage, or add one there.',
      severity: 'error',
      from: {
        path: '^src/(ui|entities|features|dormant|app)/',
        // An update doesn't belong to a person.
        pathNot: ['\\.test\\.tsx?$', '^src/features/device/fetchAppUpdateInfo\\.ts$'],
      },
      to: { path: '^src/platform/publisher-sdk/TesselSDKService\\.ts$' },
    },
    {
      name: 'only-tables-know-dormant-screens',
      comment:
        'Nobody can reach these screens. If the living app needs a part of them, move it out of dormant.',
      severity: 'error',
      from: {
        path: '^src/app/',
        pathNot: '(/(routes|lazyScreens|gallery/sections)|\\.test)\\.tsx?$',
      },
      to: { path: '^src/dormant/' },
    },
    {
      name: 'only-tests-use-testing',
      comment: 'Only tests may use testing.',
      severity: 'error',
      from: { path: '^(src|service|e2e)/', pathNot: '(\\.test\\.tsx?$|^src/testing/)' },
      to: { path: '^src/testing/' },
    },
    {
      name: 'service-knows-only-contracts',
      comment: 'The service and the client share only the contract.ts files.',
      severity: 'error',
      from: { path: '^service/' },
      to: { path: '^(src|e2e)/', pathNot: '^src/api/.*contract\\.ts$' },
    },
    {
      name: 'client-knows-no-service',
      comment: 'The client may only send requests to the service. Tests may also import it.',
      severity: 'error',
      from: { path: '^src/', pathNot: '(\\.test\\.tsx?$|^src/testing/)' },
      to: { path: '^(service|e2e)/' },
    },
    {
      name: 'contracts-import-only-contracts',
      comment: 'The service imports the contracts, so they must not import the rest of the client.',
      severity: 'error',
      from: { path: '^src/api/.*contract\\.ts$' },
      // The type of the languages.
      to: { pathNot: '^src/(api/.*contract|i18n/languages)\\.ts$' },
    },
    {
      name: 'scenarios-use-the-app-from-outside',
      comment:
        'Scenarios use the app as a person does, and control the service through /_control. They may import only types.',
      severity: 'error',
      from: { path: '^e2e/' },
      to: { path: '^(src|service)/', dependencyTypesNot: ['type-only'] },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: { extensions: ['.ts', '.tsx', '.web.ts', '.web.tsx', '.js', '.json'] },
  },
};
