export const operationQueryKeys = {
  chatbotThreadSettings: () => ['chatbotThreadSettings'],
  restrictedTime: () => ['restrictedTime'],
  surveyBanners: () => ['surveyBanners'],
  invitationLimit: () => ['invitationLimit'],
};
