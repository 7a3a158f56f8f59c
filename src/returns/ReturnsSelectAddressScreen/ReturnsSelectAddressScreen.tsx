import type { AddressData } from "../../address/AddressData";
import { I18n } from "../../i18n/I18n";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { ShipmentsService } from "../../orders/ShipmentsService";
import { AddressStep } from "../AddressStep";
import { type ReturnsRequest, ReturnsService } from "../ReturnsService";

interface Shared {
  shippingAddresses: readonly AddressData[];
}

/** The last step of a filing. */
interface FilingProps extends Shared {
  isUpdateAddress: false;
  items: ReturnsRequest["items"];
  onReturnItems?: () => void;
}

/** Another address for the parcel of a return. */
interface ShipmentAddressProps extends Shared {
  isUpdateAddress: true;
  isRTCShipmentAddress: true;
  rtcRequestNumber: string;
  onUpdateAddress: () => void;
}

/** Another place for the pick-up of a return. */
interface PickupAddressProps extends Shared {
  isUpdateAddress: true;
  isRTCShipmentAddress?: false;
  returnNumber: string;
  preSelectedAddressId?: string | number;
  onUpdateAddress: () => void;
}

export type ReturnsSelectAddressScreenProps = ScreenProps &
  (FilingProps | ShipmentAddressProps | PickupAddressProps);

/** Where should a driver pick the return up? */
export const ReturnsSelectAddressScreen: ScreenComponent<ReturnsSelectAddressScreenProps> = (props) => {
  const { navigator, shippingAddresses } = props;

  const send = ({ id: idAddress }: AddressData) => {
    if (!props.isUpdateAddress) return ReturnsService.createReturns({ idAddress, items: props.items });
    return props.isRTCShipmentAddress
      ? ShipmentsService.updateShipmentAddress(props.rtcRequestNumber, { idAddress })
      : ReturnsService.updateReturnsAddress(props.returnNumber, { idAddress });
  };
  const onSent = () => {
    if (props.isUpdateAddress) {
      props.onUpdateAddress();
      void navigator.dismissModal();
      return;
    }
    const { onReturnItems } = props;
    void navigator.push({ screen: "zarn.ReturnSuccessScreen", passProps: { onReturnItems } });
  };
  return (
    <AddressStep
      addresses={shippingAddresses}
      preSelectedAddressId={"preSelectedAddressId" in props ? props.preSelectedAddressId : undefined}
      emptyType="RETURNABLES_ADDRESSES"
      title={I18n.t("return_select_address")}
      button={I18n.t(props.isUpdateAddress ? "return_change_address_confirm_button" : "return_submit_button")}
      send={send}
      onSent={onSent}
    />
  );
};

ReturnsSelectAddressScreen.options = () => ({
  topBar: { title: { text: I18n.t("return_pickup_address") } },
});
