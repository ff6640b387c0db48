import { callStandIn } from './publisher-sdk/standIn';

/** Browsers have no such page, so a dialog takes its place. */
export const openSystemSettings = () => callStandIn<unknown>('openSettings');
