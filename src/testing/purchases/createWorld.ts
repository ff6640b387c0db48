import type { IAPProduct, IapOrder } from '@/api/purchases/contract';
import { PurchaseRoad, type PurchaseScreen } from '@/api/purchases/PurchaseRoad';

export const second = 1_000;

export const jam: IAPProduct = {
  id: 'jam',
  productId: 'jam',
  amount: 100,
  promotionAmount: 300,
  price: 6,
  isLimited: false,
  isOnPromotion: false,
};
export const pending: IapOrder = { status: 'PENDING', tesselOrderInfo: { orderToken: 'token' } };

type Deposit = { id: string; pointAmount: number };
type Answer<Value> = { after?: number; value?: Value; error?: string };

/**
 * This error of the SDK means that nothing was paid. After any other error, the payment may have
 * been made.
 */
export const cancelled = 'cancelled';

/** A service, an SDK and a screen whose answers the test decides. */
export function createWorld() {
  const world = {
    person: 'demo',
    order: { value: pending } as Answer<IapOrder>,
    /** If this is undefined, the SDK never answers. */
    payment: { value: { success: true } } as Answer<unknown> | undefined,
    deposits: [{ id: 'old', pointAmount: 100 }] as Deposit[],
    depositsAnswer: {} as Answer<never>,
    /** The jam of the payment. `after` is in seconds after the payment began. */
    credit: undefined as { after: number; pointAmount: number } | undefined,
    payments: 0,
    refreshes: 0,
    covers: 0,
    told: [] as string[],
    agrees: async () => true,
    signIn: async () => true,
    readsWhy: true,
    /** The service sends the balance, as after each change and each loss of the connection. */
    tellBalance: () => listeners.forEach((listen) => listen()),
    earn(pointAmount: number) {
      world.deposits.unshift({ id: `new-${world.deposits.length}`, pointAmount });
      world.tellBalance();
    },
    endSession() {
      world.person = '';
      ends.splice(0).forEach((end) => end());
    },
  };
  const ends: (() => void)[] = [];
  const listeners = new Set<() => void>();

  async function answering<Value>({ after: seconds = 0, value, error }: Answer<Value>) {
    await new Promise((resolve) => setTimeout(resolve, seconds * second));
    if (error) throw new Error(error);
    return value as Value;
  }

  const road = new PurchaseRoad({
    whoIsThere: () => world.person,
    atSessionEnd: (end) => ends.push(end),
    signIn: () => world.signIn(),
    order: () => answering(world.order),
    pay() {
      world.payments += 1;
      const { credit } = world;
      if (credit) setTimeout(() => world.earn(credit.pointAmount), credit.after * second);
      return world.payment ? answering(world.payment) : new Promise(() => {});
    },
    async newestDeposits() {
      await answering(world.depositsAnswer);
      return [...world.deposits];
    },
    isRefusal: (error) => (error as Error).message === cancelled,
    onBalanceTold(_uid, run) {
      listeners.add(run);
      return () => listeners.delete(run);
    },
    refresh: () => (world.refreshes += 1),
  });
  const screen: PurchaseScreen = {
    confirmFirstPurchase: () => world.agrees(),
    async coverWhile(work) {
      world.covers += 1;
      try {
        return await work();
      } finally {
        world.covers -= 1;
      }
    },
    tell(end) {
      world.told.push(end);
      return end !== 'limitUsedUp' || world.readsWhy;
    },
  };
  const press = (product = jam) => road.buy(product, screen);
  return Object.assign(world, { press });
}

export type World = ReturnType<typeof createWorld>;
