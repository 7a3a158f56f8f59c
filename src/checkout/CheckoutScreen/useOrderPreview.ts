import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { AddressData } from "../../address/AddressData";
import { getSelectedAddress } from "../../address/getSelectedAddress";
import { useAppDispatch, useAppSelector, useAppStore } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { toAmount } from "../../utils/toAmount";
import { CheckoutActions } from "../CheckoutActions";
import type { CheckoutOrderInfo } from "../CheckoutData";
import { ShippingPreferencesUtil } from "../ShippingPreferencesUtil";
import type { CheckoutScreenProps } from "./CheckoutScreenProps";

interface PreviewOptions {
  getPaymentCards?: boolean;
  /** The content stays visible. */
  isReloading?: boolean;
  dismissMessages?: boolean;
}

/** An address as it is now: who edits it changes where the order goes. */
const stateOf = ({ id, addressKey, addressVersion }: AddressData) => [id, addressKey, addressVersion].join();

/** What the customer wants to order, and how the server sees it. */
export function useOrderPreview(props: Omit<CheckoutScreenProps, "navigator">) {
  const { offerCode, tradeInOrderNumber } = props;
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const checkout = useAppSelector((state) => state.checkout);
  const addresses = useAppSelector(({ address }) => address.addresses);
  const [selectedAddressId, setSelectedAddressId] = useState(props.selectedAddressId);
  const selectedAddress = getSelectedAddress(addresses, selectedAddressId);
  /** Where the order would go that the server was asked about last. */
  const asked = useRef<string>(undefined);

  /** From the store as it is now: what an earlier order wished for, a donation perhaps, is gone from there. */
  const getOrderInfo = (overrides?: CheckoutOrderInfo): CheckoutOrderInfo => {
    const { checkout: latest, paymentCard } = store.getState();
    return {
      shippingMethod: latest.shippingMethod,
      offerCode,
      tradeInRef: tradeInOrderNumber,
      shippingPreferences: ShippingPreferencesUtil.createRequestBody(latest.shippingPreferences),
      donation: toAmount(latest.invoice?.donation),
      useCredits: latest.useZarnCredit,
      shippingAddress: selectedAddress.id,
      paymentMethod: latest.paymentMethod,
      paymentId: paymentCard.selectedPaymentCardId ?? undefined,
      ...overrides,
    };
  };
  const orderPreview = (overrides?: CheckoutOrderInfo, options: PreviewOptions = {}) => {
    const { dismissMessages, getPaymentCards, isReloading } = options;
    const info = getOrderInfo(overrides);
    const { shippingAddress: id } = info;
    asked.current = stateOf(store.getState().address.addresses.find((one) => one.id === id) ?? { id });
    dispatch(CheckoutActions.orderPreview(info, dismissMessages, getPaymentCards, isReloading));
  };
  /** In the chooser an address can also be deleted or edited, and no other confirmed. */
  const compare = useEffectEvent((address: string) => {
    if (asked.current !== undefined && asked.current !== address) orderPreview({}, { isReloading: true });
  });
  const address = stateOf(selectedAddress);
  const isShown = checkout.screenState === ScreenState.SUCCESS;
  useEffect(() => {
    if (isShown) compare(address);
  }, [isShown, address]);
  return {
    checkout,
    selectedAddress,
    getOrderInfo,
    orderPreview,
    /** What follows an address depends on it, so everything is loaded again. */
    selectAddress: (id: AddressData["id"]) => {
      setSelectedAddressId(id);
      orderPreview({ shippingAddress: id });
    },
  };
}

export type OrderPreview = ReturnType<typeof useOrderPreview>;
