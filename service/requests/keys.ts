/** The pair invented for this service. It opens nothing else; clients in development use it too. */
export const developmentKeys = {
  accessKeyId: 'VANTLEDEVELOPMENT000',
  secretAccessKey: 'vantle/development/only/opens/nothing000',
  graphqlApiKey: 'dev-vantledevelopmentonly00000',
};
