type Script = { chatbotId: string; scriptId: string };

export const chatbotScriptQueryKeys = {
  detail: (script: Script) => ['chatbotScript', script],
  /** Without `sortBy`, the key reaches the lists in every order. */
  lists: (by: { chatbotId: string; sortBy?: string }) => ['chatbotScripts', by],
};
