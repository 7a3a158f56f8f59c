import { useRef, useState } from "react";
import { InitUtil } from "../../account/InitUtil";
import { I18n } from "../../i18n/I18n";
import { FormUtils } from "../../kit/FormUtils";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useNewest } from "../../utils/useNewest";
import type { AddressData } from "../AddressData";
import type { AddressDraft } from "../AddressFormScreen";
import { AddressService, type ServerPosition } from "../AddressService";
import { Map as LocationMap, type MapProps } from "../Map";

/** What the map knows of an address. */
export type MapPick = Pick<
  AddressData,
  "city" | "area" | "lat" | "lng" | "type" | "thumbnail" | "collectionPointCode"
>;

type PassedOn = Pick<
  MapProps,
  | "location"
  | "isCollectionPointSelection"
  | "selectedCollectionPoint"
  | "disableCollectionPoints"
  | "trackingParams"
  | "noteComponent"
>;

export interface AddressMapScreenProps extends ScreenProps, PassedOn {
  /** Gets the new address book and the id of the address that was added to it. */
  onCreateAddress?: (addresses: readonly AddressData[], id: AddressData["id"]) => void;
  /**
   * Gets the same in its place where the customer has left the form while it was saved: what it was opened for is not to
   * go on by itself.
   */
  onCreateUnseen?: AddressMapScreenProps["onCreateAddress"];
  /** Gets the customer's own entry for a collection point that is in the address book already. */
  onSelectCollectionPointAddress?: (address: AddressData) => void;
  /** The address form is open beneath, for an address of this type. */
  updateAddressForm?: (pick: MapPick) => void;
  addressType?: string;
}

/** Places a new address on the map, or the one that the address form is changing. */
export const AddressMapScreen: ScreenComponent = (props: AddressMapScreenProps) => {
  const { navigator, isCollectionPointSelection, updateAddressForm, onCreateAddress } = props;
  const [isConfirming, setConfirming] = useState(false);
  const begin = useNewest();
  /** Who comes back to correct the place finds the rest of the form as it was. */
  const draft = useRef<AddressDraft>(undefined);
  /** What was saved while they went back: the next form corrects it. */
  const unseenId = useRef<AddressData["id"]>(undefined);
  const keeping =
    (tell: AddressMapScreenProps["onCreateAddress"]) =>
    (addresses: readonly AddressData[], id: AddressData["id"]) => {
      unseenId.current = id;
      tell?.(addresses, id);
    };

  const goOn = (address: MapPick) => {
    if (updateAddressForm) {
      updateAddressForm(address);
      void navigator.pop();
    } else {
      const passProps = {
        address,
        // A form that is just closing doesn't know yet that it was left.
        onCreateAddress: keeping(onCreateAddress),
        onCreateUnseen: keeping(props.onCreateUnseen),
        // The next form may be open before it is there.
        getUnseenId: () => unseenId.current,
        isCollectionPointSelection,
        draft: draft.current,
        onDraft: (entered: AddressDraft) => {
          draft.current = entered;
        },
      };
      void navigator.push({ screen: "zarn.AddressFormScreen", passProps });
    }
  };

  const confirmLocation = async (position: ServerPosition) => {
    const isNewest = begin();
    setConfirming(true);
    try {
      const { data } = await AddressService.getAreaFromLocation(position);
      if (!isNewest()) return;
      const { area, city } = data;
      const type = FormUtils.TYPE_LATLNG;
      goOn({ ...position, area, city, type, thumbnail: "", collectionPointCode: null });
    } catch (failure) {
      if (isNewest()) InitUtil.defaultMapErrorAlert(failure);
    }
    if (isNewest()) setConfirming(false);
  };

  const confirmCollectionPoint = (address: AddressData) => {
    const { city, area, lat, lng, thumbnail, collectionPointCode } = address;
    if (address.id === undefined || updateAddressForm) {
      goOn({ city, area, lat, lng, thumbnail, collectionPointCode, type: FormUtils.TYPE_COLLECTION });
    } else {
      props.onSelectCollectionPointAddress?.(address);
      void navigator.dismissModal();
    }
  };

  return (
    <LocationMap
      {...props}
      isConfirming={isConfirming}
      onConfirmLatLng={(position) => void confirmLocation(position)}
      onConfirmCollectionPoint={confirmCollectionPoint}
      onKeepCollectionPoint={() => void navigator.pop()}
    />
  );
};
AddressMapScreen.options = ({ isCollectionPointSelection, addressType }) => {
  const isCollected = isCollectionPointSelection || addressType === FormUtils.TYPE_COLLECTION;
  return { topBar: { title: { text: I18n.t(isCollected ? "map_collection_title" : "map_address_title") } } };
};
