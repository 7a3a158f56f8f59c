import { FormUtils } from "../../kit/FormUtils";
import { Marketplace } from "../../marketplace/Marketplace";
import type { AddressData } from "../AddressData";
import { AddressLabel } from "../AddressLabel";
import type { AddressRequest } from "../AddressService";

/** What the server gets of the form's values. */
export function toRequest(values: AddressData, isGift: boolean): AddressRequest {
  const { label, city } = values;
  // An address that was a present's is an ordinary one once the switch is off.
  const type = values.type === FormUtils.TYPE_GIFT ? FormUtils.TYPE_LATLNG : values.type;
  return {
    ...values,
    type: isGift ? FormUtils.TYPE_GIFT : type,
    ...(!Marketplace.isGrocery() && { id_city: city?.id }),
    ...(label && { label: AddressLabel.getLabelIdFromLabel(label) }),
  };
}
