import type { AddressData } from "../../address/AddressData";
import { I18n } from "../../i18n/I18n";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { ShipmentsService } from "../../orders/ShipmentsService";
import { AddressStep } from "../AddressStep";
import { hasReturnOf } from "../findReturns";
import { type ReturnsRequest, ReturnsService } from "../ReturnsService";
import { useFiling } from "../useFiling";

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
  const fileReturns = useFiling<true>();

  const send = ({ id: idAddress }: AddressData) => {
    if (!props.isUpdateAddress) {
      const { items } = props;
      return fileReturns(
        () => ReturnsService.createReturns({ idAddress, items }).then(() => true),
        async () => (await hasReturnOf(items)) || undefined,
      );
    }
    return props.isRTCShipmentAddress
      ? ShipmentsService.updateShipmentAddress(props.rtcRequestNumber, { idAddress })
      : ReturnsService.updateReturnsAddress(props.returnNumber, { idAddress });
  };
  const onSent = (isStillHere: boolean) => {
    if (props.isUpdateAddress) {
      props.onUpdateAddress();
      return isStillHere ? navigator.dismissModal() : undefined;
    }
    const { onReturnItems } = props;
    if (isStillHere)
      return navigator.push({ screen: "zarn.ReturnSuccessScreen", passProps: { onReturnItems } });
    return onReturnItems?.();
  };
  return (
    <AddressStep
      navigator={navigator}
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
