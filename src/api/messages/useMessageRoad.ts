import {
  focusManager,
  onlineManager,
  type QueryClient,
  useQueryClient,
} from '@tanstack/react-query';

import { atSessionEnd } from '../session/endSession';
import { deviceDependencies } from './road/deviceDependencies';
import { MessageRoad } from './road/MessageRoad';

const roads = new WeakMap<QueryClient, MessageRoad>();

/** For what has no component at hand. */
export function messageRoadOf(client: QueryClient): MessageRoad {
  const known = roads.get(client);
  if (known) return known;
  const road = new MessageRoad(client, deviceDependencies);
  roads.set(client, road);
  const refreshIf = (isBack: boolean) => {
    if (isBack) road.refresh();
  };
  const watches = [focusManager.subscribe(refreshIf), onlineManager.subscribe(refreshIf)];
  atSessionEnd(() => {
    watches.forEach((stop) => stop());
    road.end();
    roads.delete(client);
  });
  return road;
}

/** Shared by all rooms: a message is still delivered after the person has left its room. */
export const useMessageRoad = () => messageRoadOf(useQueryClient());
