/** The phone has no room for what is being downloaded. */
export class NoSpace extends Error {}
