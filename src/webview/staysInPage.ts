import { isForPhone, openOutside } from "../links/openOutside";
import { isWebAddress } from "./addresses";

/** Whether a web view shows what a page leads to. The phone itself opens mailboxes and phone numbers. */
export function staysInPage(address: string): boolean {
  if (isForPhone(address)) openOutside(address);
  return isWebAddress(address) || address.startsWith("about:");
}
