import { callStandIn } from './publisher-sdk/standIn';

/** A browser has no such page; a dialog stands for it. */
export const openSystemSettings = () => callStandIn<unknown>('openSettings');
