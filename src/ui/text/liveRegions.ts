/** How soon a screen reader says a new text. Browsers know it by the role, phones must be told. */
export const liveRegions = { alert: 'assertive', status: 'polite' } as const;

export type AnnouncedRole = keyof typeof liveRegions;
