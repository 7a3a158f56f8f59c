import config from "./altConfig";

/** As the app was built: an override for one run does not widen them. */
const baseDomains: readonly string[] = [config.productionZarnBaseDomain, config.stagingZarnBaseDomain];

export const isBaseDomain = (value: string): boolean => baseDomains.includes(value);

/** Whether an address lies on one of the shop's own domains. */
export function isOwnAddress(address: string): boolean {
  // A backslash ends the host like a slash, and only what follows the last "@" is a host.
  const authority = /^https?:\/\/([^/\\?#]*)/i.exec(address)?.[1] ?? "";
  const host = authority
    .slice(authority.lastIndexOf("@") + 1)
    .replace(/:\d*$/, "")
    .toLowerCase();
  return (
    /^[a-z\d.-]+$/.test(host) && baseDomains.some((domain) => host === domain || host.endsWith(`.${domain}`))
  );
}
