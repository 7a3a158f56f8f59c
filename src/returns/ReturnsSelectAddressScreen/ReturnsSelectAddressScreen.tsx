/*
 * Chooses between three uses of the address choice: filing a new return, moving a filed return's
 * pick-up, and changing the address of a return's parcel. Two flags in the props decide, and for
 * the latter two a matching update function is built and handed to NewAddressStep.
 */
import type { AddressData } from "../../address/AddressData";
import { I18n } from "../../i18n/I18n";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { ShipmentsService } from "../../orders/ShipmentsService";
import { ReturnsService } from "../ReturnsService";
import { FilingStep, type FilingStepProps } from "./FilingStep";
import { NewAddressStep } from "./NewAddressStep";

interface NewAddressProps {
  isUpdateAddress: true;
  shippingAddresses: readonly AddressData[];
  onUpdateAddress: () => void;
}

/** For the parcel of a return. */
interface ShipmentAddressProps extends NewAddressProps {
  isRTCShipmentAddress: true;
  rtcRequestNumber: string;
}

/** For the pick-up of a return. */
interface PickupAddressProps extends NewAddressProps {
  /**
   * May be left out: undefined and false both lead to the pick-up.
   */
  isRTCShipmentAddress?: false;
  returnNumber: string;
  preSelectedAddressId?: string | number;
}

/**
 * isUpdateAddress tells filing from changing, and isRTCShipmentAddress then tells parcel from
 * pick-up. The checks below narrow the props by these flags.
 */
export type ReturnsSelectAddressScreenProps = ScreenProps &
  ((FilingStepProps & { isUpdateAddress: false }) | ShipmentAddressProps | PickupAddressProps);

/** Where should a driver pick the return up? */
export const ReturnsSelectAddressScreen: ScreenComponent<ReturnsSelectAddressScreenProps> = (props) => {
  // Has to come first: only after it do the props surely carry onUpdateAddress and one of the two
  // numbers.
  if (!props.isUpdateAddress) return <FilingStep {...props} />;
  if (props.isRTCShipmentAddress) {
    const { rtcRequestNumber } = props;
    // Binds the parcel's request number, so NewAddressStep needs to supply only the address.
    const update = (idAddress: AddressData["id"]) =>
      ShipmentsService.updateShipmentAddress(rtcRequestNumber, { idAddress });
    return <NewAddressStep {...props} update={update} />;
  }
  // What remains is the pick-up, which is known by its return number and goes to another service.
  const { returnNumber } = props;
  const update = (idAddress: AddressData["id"]) =>
    ReturnsService.updateReturnsAddress(returnNumber, { idAddress });
  return <NewAddressStep {...props} update={update} />;
};

ReturnsSelectAddressScreen.options = () => ({
  topBar: { title: { text: I18n.t("return_pickup_address") } },
});
