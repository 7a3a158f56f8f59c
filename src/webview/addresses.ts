import { isOwnAddress } from "../api/ownHosts";
import { hostOf } from "../utils/hostOf";

export const isWebAddress = (address: string): boolean => /^https?:\/\/[^/]/i.test(address);

/** An origin that belongs to the host, or to a part of it. */
export function isOnHost(origin: string, host: string): boolean {
  const own = isWebAddress(origin) ? hostOf(origin) : "";
  return host !== "" && (own === host || own.endsWith(`.${host}`));
}

/** The customer's position is for the shop's own pages, and for the page that a screen asked for by address. */
export const mayKnowPosition = (origin: string, opened = ""): boolean =>
  isOwnAddress(origin) || (isWebAddress(opened) && isOnHost(origin, hostOf(opened)));
