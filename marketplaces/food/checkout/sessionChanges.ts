import { platform } from "../../../platform";
import type { AddressData } from "../../../src/address/AddressData";
import { Analytics } from "../../../src/analytics/Analytics";
import { isRefusal } from "../../../src/api/isRefusal";
import { WhoamiActions } from "../../../src/marketplace/whoami";
import { appStore } from "../../../src/store/appStore";
import { RequestState } from "../../../src/store/states";
import { hasMembers } from "../../../src/utils/hasMembers";
import { present } from "../../../src/utils/present";
import { FoodAnalytics } from "../FoodAnalytics";
import type {
  FoodCheckoutSessionData,
  FoodSessionItem,
  FoodSessionItemRequest,
} from "../FoodCheckoutSessionData";
import { FoodCheckoutService } from "../FoodServices";
import type { FoodCheckout } from "./FoodCheckout";
import { requestErrorType } from "./FoodCheckoutState";
import {
  mapPaymentMethodToFoodPaymentMethodCode,
  mapPaymentMethodToFoodPrepaidPaymentMethodCode,
} from "./paymentCodes";

type Change = Promise<FoodCheckoutSessionData>;

/** Forgets how the customer wanted to pay. */
export const resetPayment = (checkout: FoodCheckout): void =>
  checkout.set({
    selectedPaymentMethod: undefined,
    paymentCardID: undefined,
    paymentCardCVV: undefined,
    paymentCardMask: undefined,
    ccType: undefined,
  });

/** Tells the basket what is selected, and how much of it credits pay. */
export async function setPaymentMethodRequest(
  checkout: FoodCheckout,
  { walletAmount }: { walletAmount: number },
): Change {
  const { selectedPaymentMethod, paymentCardID, paymentCardMask } = checkout.state;
  Analytics.track("page_checkout", { eventAction: "payment_select", eventLabel: selectedPaymentMethod });
  try {
    return await checkout.request({
      service: () =>
        FoodCheckoutService.setPaymentMethod({
          sessionCode: checkout.visit.sessionCode,
          walletAmount,
          creditCardMask: paymentCardMask,
          paymentMethod: mapPaymentMethodToFoodPaymentMethodCode(selectedPaymentMethod),
          prepaidPaymentMethod: mapPaymentMethodToFoodPrepaidPaymentMethodCode(selectedPaymentMethod),
          paymentTokenCode: paymentCardID,
        }),
      useScreenError: true,
    });
  } catch (error) {
    resetPayment(checkout);
    throw error;
  }
}

/** Always settles: the chooser has nothing to add to a failure. */
export const setRiderTipRequest = (checkout: FoodCheckout, tip: number) =>
  checkout
    .change(() => FoodCheckoutService.setRiderTip(checkout.visit.sessionCode, tip))
    .catch(() => undefined);

/** An empty code takes the coupon off. The field itself tells of a failure. */
export async function setCouponCodeRequest(checkout: FoodCheckout, code: string): Change {
  const session = await checkout.change(
    () => FoodCheckoutService.setCouponCode(checkout.visit.sessionCode, code),
    false,
  );
  if (code && session.couponInfo?.successMessage) checkout.set({ showCouponCodeSuccessAnim: true });
  return session;
}

export const setDeliveryPreferenceRequest = (
  checkout: FoodCheckout,
  preferences: Readonly<Record<string, unknown>>,
): Change =>
  checkout.change(() => FoodCheckoutService.setDeliveryPreference(checkout.visit.sessionCode, preferences));

/** Both notes go together: what isn't given stays as it is. */
export const setNoteRequest = (
  checkout: FoodCheckout,
  edited: { notes?: string; driverNotes?: string },
): Change =>
  checkout.change(() => {
    const { notes = "", driverNotes = "" } = { ...checkout.state.data, ...edited };
    return FoodCheckoutService.setNote({ sessionCode: checkout.visit.sessionCode, notes, driverNotes });
  });

export const itemHasModifiers = ({ state }: FoodCheckout, itemHash: string): boolean => {
  const line = present(state.data?.items).find((one) => one.itemHash === itemHash);
  return Object.keys(line?.modifiers ?? {}).length > 0;
};

export async function updateItemQtyRequest(
  checkout: FoodCheckout,
  itemCode: string,
  itemHash: string,
  qty: number,
  before: FoodSessionItem,
): Change {
  const hasModifiers = itemHasModifiers(checkout, itemHash);
  const session = await checkout.change(() =>
    FoodCheckoutService.setSessionItemQuantity({ sessionCode: checkout.visit.sessionCode, itemHash, qty }),
  );
  FoodAnalytics.trackCart(
    { itemCode, qty: Math.abs(qty - before.qty), isAdded: qty > before.qty, hasModifiers },
    session,
  );
  return session;
}

/** Adds a dish, or puts it in the place of the line that it names. The dish's page tells of a failure. */
export async function addItemToCart(checkout: FoodCheckout, item: FoodSessionItemRequest) {
  const { sessionCode } = checkout.visit;
  const data = await checkout.change(
    () => FoodCheckoutService.addItemToCheckoutSession({ ...item, sessionCode }),
    false,
  );
  return { data: { data } };
}

/** Where the food goes from now on. */
export async function setCustomerInfoRequest(checkout: FoodCheckout, address: AddressData): Promise<void> {
  const { addressCode = "", addressKey } = address;
  try {
    await checkout.request({
      service: () =>
        FoodCheckoutService.setAddress({ sessionCode: checkout.visit.sessionCode, addressCode, addressKey }),
      failureType: requestErrorType.SET_CUSTOMER_FAILED,
      useScreenLoader: true,
      useScreenError: true,
    });
  } catch (error) {
    if (isRefusal(error)) checkout.refusedAddressKey = addressKey;
    else checkout.knownAddressKey = undefined;
    throw error;
  }
  checkout.knownAddressKey = addressKey;
  checkout.set({ address });
  // The rest of the app, and the next checkout, follow what the server delivers to now.
  appStore.dispatch(WhoamiActions.getWhoami());
}

/** Lets the customer choose another address for this basket. */
export function onAddressChange(checkout: FoodCheckout, { track = false } = {}): void {
  if (checkout.state.requestState === RequestState.LOADING) return;
  void checkout.opener.showModal({
    screen: "zarn.AddressSelectScreen",
    passProps: {
      preSelectedAddressId: checkout.getSelectedAddress().id,
      onConfirmAddress: (id, addresses) => {
        const address = addresses.find((one) => one.id === id);
        if (address) setCustomerInfoRequest(checkout, address).catch(() => undefined);
        const animations = { dismissModal: { enabled: false } };
        platform.navigation.dismissAllModals({ animations }).catch(() => undefined);
      },
    },
  });
  if (track) Analytics.track("checkout_addresschange");
}

/**
 * Has the basket take the address that is shown, where it may have another: in the chooser one can also be edited or
 * deleted, and no other confirmed. Without an address the customer chooses one. Says whether that was necessary.
 */
export function correctAddress(checkout: FoodCheckout): boolean {
  if (checkout.state.data?.deliveryType === "self_pickup") return false;
  const address = checkout.getSelectedAddress();
  if (!hasMembers(address)) {
    onAddressChange(checkout);
    return true;
  }
  if (!address.addressKey || address.addressKey === checkout.knownAddressKey) return false;
  setCustomerInfoRequest(checkout, address).catch(() => undefined);
  return true;
}
