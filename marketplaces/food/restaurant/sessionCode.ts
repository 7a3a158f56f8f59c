import {
  getLatLng,
  getSelectedAddressCode,
  getSelectedAddressKey,
  hasAddressCode,
} from "../../../src/marketplace/requestContext";
import type { FoodCheckoutSessionData } from "../FoodCheckoutSessionData";

type Codes = Pick<FoodCheckoutSessionData, "checkoutSessionCode" | "guestCheckoutSessionCode">;

/** Which basket counts follows from the address that is selected now, not from the code that is there. */
export const sessionCodeOf = ({ checkoutSessionCode, guestCheckoutSessionCode }: Codes): string =>
  (hasAddressCode() ? checkoutSessionCode : guestCheckoutSessionCode) ?? "";

/** Where the food goes: to the selected address, else to a place on the map. */
export function getPlace() {
  if (hasAddressCode()) {
    return { addressCode: getSelectedAddressCode(), addressKey: getSelectedAddressKey() };
  }
  const { lat, lng } = getLatLng() ?? {};
  return { addressLat: lat, addressLng: lng };
}
