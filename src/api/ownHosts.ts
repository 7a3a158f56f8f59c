import { hostOf } from "../utils/hostOf";
import config from "./altConfig";

/** As the app was built: an override for one run does not widen them. */
const baseDomains: readonly string[] = [config.productionZarnBaseDomain, config.stagingZarnBaseDomain];

export const isBaseDomain = (value: string): boolean => baseDomains.includes(value);

/** Whether an address lies on one of the shop's own domains. */
export function isOwnAddress(address: string): boolean {
  const host = /^https?:/i.test(address) ? hostOf(address) : "";
  return (
    /^[a-z\d.-]+$/.test(host) && baseDomains.some((domain) => host === domain || host.endsWith(`.${domain}`))
  );
}
