import type { AddressSelectScreenProps } from "../../../src/address/AddressSelectScreen";
import { closeModals } from "../../../src/navigation/closeModals";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { addressOf } from "./StoreBasket";

export type AddressChange = NonNullable<AddressSelectScreenProps["onConfirmAddress"]>;

/** Has a basket go where the chooser says. */
export const changeWith =
  (editCartAddress?: (addressKey: string) => unknown): AddressChange =>
  (id, addresses) => {
    const { addressKey } = addresses.find((one) => one.id === id) ?? {};
    if (!addressKey || !editCartAddress) return;
    void editCartAddress(addressKey);
    void closeModals();
  };

/** Lets the customer choose where a basket goes. Where it doesn't say that itself, another choice holds everywhere. */
export function chooseAddress(
  navigator: ScreenNavigator | undefined,
  orderAddressCode: string | undefined,
  onConfirmAddress: AddressChange,
): void {
  void navigator?.showModal({
    screen: "zarn.AddressSelectScreen",
    passProps: orderAddressCode
      ? { preSelectedAddressId: addressOf({ orderAddressCode })?.id, onConfirmAddress }
      : { isGlobalAddressChange: true },
  });
}
