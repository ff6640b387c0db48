import { type QueryClient, useQueryClient } from '@tanstack/react-query';

import { deviceWorld } from './road/deviceWorld';
import { MessageRoad } from './road/MessageRoad';

const roads = new WeakMap<QueryClient, MessageRoad>();

function roadOf(client: QueryClient): MessageRoad {
  const road = roads.get(client) ?? new MessageRoad(client, deviceWorld);
  roads.set(client, road);
  return road;
}

/** One road for all rooms: what was sent from a room goes on after the person has left it. */
export const useMessageRoad = () => roadOf(useQueryClient());

export function endMessageRoad(client: QueryClient) {
  roads.get(client)?.end();
  roads.delete(client);
}
