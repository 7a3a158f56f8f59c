/*
 * Lets the customer pick a different address and sends it with the update function it was given,
 * so the same step serves a return and its parcel. AddressStep calls send with the picked address
 * and onSent afterwards.
 */
import type { AddressData } from "../../address/AddressData";
import { I18n } from "../../i18n/I18n";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { AddressStep } from "../AddressStep";

interface Props {
  navigator: ScreenNavigator;
  shippingAddresses: readonly AddressData[];
  preSelectedAddressId?: string | number;
  /**
   * Gets only the id; which return or parcel it belongs to is already bound in by the caller.
   */
  update: (idAddress: AddressData["id"]) => Promise<unknown>;
  onUpdateAddress: () => void;
}

/** Another place for the pick-up of a return that has been filed. */
export function NewAddressStep(props: Props) {
  const { navigator, shippingAddresses, preSelectedAddressId, update, onUpdateAddress } = props;
  return (
    <AddressStep
      navigator={navigator}
      addresses={shippingAddresses}
      preSelectedAddressId={preSelectedAddressId}
      emptyType="RETURNABLES_ADDRESSES"
      title={I18n.t("return_select_address")}
      button={I18n.t("return_change_address_confirm_button")}
      send={({ id }) => update(id)}
      onSent={(isStillHere) => {
        // Comes first and in either case, since the address has changed even if the customer has
        // left.
        onUpdateAddress();
        // Once the step is gone there is no modal of its own left to dismiss.
        return isStillHere ? navigator.dismissModal() : undefined;
      }}
    />
  );
}
