type Declared = ReactNavigation.RootParamList;

/** The parameters of every screen, by route name; each feature declares its own. */
export type ScreenParams = { [Name in keyof Declared]: Declared[Name] };
