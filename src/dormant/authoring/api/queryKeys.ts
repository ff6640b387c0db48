export const statusMessageTrialQueryKeys = {
  myAutoStatusMessageApplication: () => ['myAutoStatusMessageApplication'],
};
