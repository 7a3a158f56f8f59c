import { useState } from "react";
import type { AddressData } from "../../address/AddressData";
import { getSelectedAddress } from "../../address/getSelectedAddress";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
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

/** What the customer wants to order, and how the server sees it. */
export function useOrderPreview({ offerCode, tradeInOrderNumber }: Omit<CheckoutScreenProps, "navigator">) {
  const dispatch = useAppDispatch();
  const checkout = useAppSelector((state) => state.checkout);
  const paymentId = useAppSelector(({ paymentCard }) => paymentCard.selectedPaymentCardId) ?? undefined;
  const addresses = useAppSelector(({ address }) => address.addresses);
  const [selectedAddressId, setSelectedAddressId] = useState<AddressData["id"]>();
  const selectedAddress = getSelectedAddress(addresses, selectedAddressId);

  const getOrderInfo = (overrides?: CheckoutOrderInfo): CheckoutOrderInfo => ({
    shippingMethod: checkout.shippingMethod,
    offerCode,
    tradeInRef: tradeInOrderNumber,
    shippingPreferences: ShippingPreferencesUtil.createRequestBody(checkout.shippingPreferences),
    donation: checkout.invoice?.donation,
    useCredits: checkout.useZarnCredit,
    shippingAddress: selectedAddress.id,
    paymentMethod: checkout.paymentMethod,
    paymentId,
    ...overrides,
  });
  const orderPreview = (overrides?: CheckoutOrderInfo, options: PreviewOptions = {}) => {
    const { dismissMessages, getPaymentCards, isReloading } = options;
    const info = getOrderInfo(overrides);
    dispatch(CheckoutActions.orderPreview(info, dismissMessages, getPaymentCards, isReloading));
  };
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
