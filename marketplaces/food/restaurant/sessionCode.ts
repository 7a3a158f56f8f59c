import {
  getLatLng,
  getSelectedAddressCode,
  getSelectedAddressKey,
  hasAddressCode,
} from "../../../src/marketplace/requestContext";
import { countUnits } from "../countUnits";
import type { FoodCheckoutSessionData } from "../FoodCheckoutSessionData";

type Codes = Pick<FoodCheckoutSessionData, "checkoutSessionCode" | "guestCheckoutSessionCode">;

/** Which basket counts follows from the address that is selected now, not from the code that is there. */
export const sessionCodeOf = ({ checkoutSessionCode, guestCheckoutSessionCode }: Codes): string =>
  (hasAddressCode() ? checkoutSessionCode : guestCheckoutSessionCode) ?? "";

/** The same for an answer to a change: what a guest has chosen isn't lost when an address is selected meanwhile. */
export const changedSessionCodeOf = (session: FoodCheckoutSessionData): string =>
  sessionCodeOf(session) ||
  (countUnits(session.items) > 0 && (session.guestCheckoutSessionCode ?? session.checkoutSessionCode)) ||
  "";

/** Where the food goes: to the selected address, else to a place on the map. */
export function getPlace() {
  if (hasAddressCode()) {
    return { addressCode: getSelectedAddressCode(), addressKey: getSelectedAddressKey() };
  }
  const { lat, lng } = getLatLng() ?? {};
  return { addressLat: lat, addressLng: lng };
}
