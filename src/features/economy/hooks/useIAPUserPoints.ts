import type { IAPProduct } from '@/api/purchases/contract';
import type { PurchaseEnd } from '@/api/purchases/PurchaseRoad';
import { useListenIAPProducts } from '@/api/purchases/queries';
import { usePurchaseRoad } from '@/api/purchases/usePurchaseRoad';
import { useTranslations } from '@/i18n/useTranslations';
import { AgreeModal } from '@/ui/dialogs/AgreeModal';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useGlobalLoading } from '@/ui/dialogs/globalLoading';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useToast } from '@/ui/toasts/useToast';
import { economyTexts } from '../texts';

const { firstPurchase, limitUsedUp } = economyTexts.shop;

function limitText({ limitType }: IAPProduct): string {
  return limitType === 'weekly' || limitType === 'monthly'
    ? limitUsedUp[limitType]
    : limitUsedUp.once;
}

/** The jam that is for sale, and how it is bought. */
export function useIAPUserPoints() {
  const { data: iapProducts, dataUpdatedAt: loadedAt, error, refetch } = useListenIAPProducts();
  const { translations } = useTranslations();
  const { show } = useAsyncModal(AgreeModal);
  const { coverWhile } = useGlobalLoading();
  const toast = useToast();
  const road = usePurchaseRoad();

  async function confirmFirstPurchase(): Promise<boolean> {
    const question = show({
      title: firstPurchase.title,
      desc: firstPurchase.description,
      buttonTitle: firstPurchase.confirm,
      showCancelButton: true,
      cancelButtonTitle: translations.cancel,
    });
    return (await askOrNull(question)) !== null;
  }

  function tell(product: IAPProduct, end: PurchaseEnd) {
    if (end === 'limitUsedUp') {
      const buttonTitle = translations.confirm;
      return askOrNull(show({ title: limitUsedUp.title, desc: limitText(product), buttonTitle }));
    }
    return end === 'bought'
      ? toast.show({ message: translations['iapscreen.web.purchase.success.title'] })
      : toast.show({ message: translations['app.useIAPUserPoints.checkoutFail'], status: 'error' });
  }

  return {
    iapProducts,
    loadedAt,
    error,
    refetch,
    /** Resolves when the person has read how it ended; to false if nothing was tried. */
    handlePurchase: (product: IAPProduct) =>
      road.buy(product, {
        confirmFirstPurchase,
        coverWhile,
        tell: (end) => tell(product, end),
      }),
  };
}
