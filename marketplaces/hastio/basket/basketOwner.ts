import { customerStatusHandler } from "../../../src/account/customerStatusHandler";
import { InitUtil } from "../../../src/account/InitUtil";
import type { AddressData } from "../../../src/address/AddressData";
import { I18n } from "../../../src/i18n/I18n";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { appStore } from "../../../src/store/appStore";
import { CustomerState, ScreenState } from "../../../src/store/states";
import { showFeedBack } from "../kit/showFeedBack";

// A basket belongs to a customer, and goes to one of their addresses.

export const isCustomerLoggedIn = (): boolean =>
  appStore.getState()?.customer.status === CustomerState.SIGNED_IN;

/** Nothing as long as the server hasn't said who it is. */
export const customerId = () => appStore.getState()?.customer.id;

/** The whole address book, or nothing where it can't be loaded. */
export const loadAddresses = (): Promise<readonly AddressData[] | undefined> =>
  new Promise((resolve) => {
    InitUtil.getAddressActions()?.getAddresses("", resolve, () => resolve(undefined));
  });

/** The address book may not have come yet, or have failed to: then it is asked for. */
export async function isCustomerHasAddress(): Promise<boolean> {
  const { length } = InitUtil.getAddresses();
  if (length > 0 || InitUtil.getAddressesStatus() === ScreenState.SUCCESS) return length > 0;
  const book = await loadAddresses();
  // The server knows better than an address book that didn't come.
  return book?.length !== 0;
}

const doNothing = () => {};

const navigateToSignIn = (navigator: ScreenNavigator) =>
  customerStatusHandler(navigator, doNothing, doNothing);

const navigateToAddAddress = (navigator: ScreenNavigator) =>
  void navigator.showModal({ screen: "zarn.AddressMapScreen" });

/** Tells who can't begin a basket what is missing, and leads there. */
export function askForOwner(navigator: ScreenNavigator | undefined): void {
  if (!navigator) return;
  if (isCustomerLoggedIn()) {
    showFeedBack(
      navigator,
      I18n.t("ht_basket_address_is_to_add_to_cart"),
      I18n.t("ht_basket_address_is_req"),
      () => navigateToAddAddress(navigator),
    );
  } else {
    showFeedBack(navigator, I18n.t("ht_basket_sign_is_to_add_to_cart"), I18n.t("ht_basket_sign_is_req"), () =>
      navigateToSignIn(navigator),
    );
  }
}
