import { getSelectedAddress } from "../../address/getSelectedAddress";
import type { AppState } from "../../store/AppState";
import { CustomerState } from "../../store/states";

/** The membership needs to know who joins, where they live and how to call them. */
export function isInfoMissing({ address, customer, whoami }: AppState): boolean {
  const phone = customer.primaryPhoneNumber || whoami.data?.customer?.primaryPhoneNumber;
  const isHome = Object.keys(getSelectedAddress(address.addresses)).length > 0;
  return customer.status !== CustomerState.SIGNED_IN || !isHome || !phone;
}
