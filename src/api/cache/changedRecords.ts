import type { QueryClient } from '@tanstack/react-query';

import { atSessionEnd } from '../session/endSession';
import { type ChangedRecord, RecordChanges } from './RecordChanges';

/**
 * The changes of all records of one kind, of which `howToChange` tells how one is shown and sent. All
 * that the service tells of them comes by here, so that it does not hide a change.
 */
export function changedRecords<Fields extends object, Address extends { id: string }>(
  howToChange: (client: QueryClient, address: Address) => ChangedRecord<Fields>,
) {
  const known = new Map<QueryClient, Map<string, RecordChanges<Fields>>>();

  function recordsOf(client: QueryClient) {
    const records = known.get(client) ?? new Map<string, RecordChanges<Fields>>();
    if (!known.has(client)) {
      known.set(client, records);
      atSessionEnd(() => {
        known.delete(client);
        records.forEach((changes) => changes.forget());
      });
    }
    return records;
  }

  /** A record as it was told, with what was changed in it since. `askedAt` is the time of the question. */
  const receive = <Told extends Fields & { id: string }>(
    client: QueryClient,
    told: Told,
    askedAt?: number,
  ): Told => known.get(client)?.get(told.id)?.receive(told, askedAt) ?? told;

  return {
    /** The changes of one record. */
    of(client: QueryClient, address: Address): RecordChanges<Fields> {
      const records = recordsOf(client);
      const changes = records.get(address.id) ?? new RecordChanges(howToChange(client, address));
      records.set(address.id, changes);
      return changes;
    },
    receive,
    /** The answer to a request for one record, with what was changed in it since. */
    async newest<Told extends Fields & { id: string }>(
      client: QueryClient,
      request: Promise<Told>,
    ) {
      const askedAt = Date.now();
      return receive(client, await request, askedAt);
    },
    /** The same for a request for several. */
    async newestList<Told extends Fields & { id: string }>(
      client: QueryClient,
      request: Promise<readonly Told[]>,
    ) {
      const askedAt = Date.now();
      return (await request).map((told) => receive(client, told, askedAt));
    },
  };
}
