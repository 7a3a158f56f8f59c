/*
 * Reads from the store what describes the customer's place and experiments: coordinates, address
 * codes, whoami headers and A/B variants. Each function looks at the state anew when called, so
 * nothing here is held between calls. The address lookups share one path, from the whoami answer
 * through the current experience to its selected address.
 */
import type { AddressData } from "../address/AddressData";
import { appStore } from "../store/appStore";
import { ExperienceUtil } from "./ExperienceUtil";
import type { WhoamiData } from "./WhoamiData";

export interface LatLng {
  lat?: number;
  lng?: number;
}

const getWhoami = (): WhoamiData | null | undefined => appStore.getState()?.whoami.data;

/** The server owns the selected address, so its own account of it counts and not the address book. */
function getSelectedAddress(): AddressData | undefined {
  return ExperienceUtil.getCurrentExperience(getWhoami())?.selectedAddress;
}

/**
 * A pin set in the app goes before the one that whoami gives for the current experience.
 */
export function getSavedPin(): LatLng | undefined {
  return (
    appStore.getState()?.whoami.selectedPin ?? ExperienceUtil.getCurrentExperience(getWhoami())?.selectedPin
  );
}

/** Where the customer shops, in the server's scale. */
export function getLatLng(): LatLng | undefined {
  // The address is taken whole: if there is one, the pin isn't consulted, not even for a missing
  // coordinate.
  const place = getSelectedAddress() ?? getSavedPin();
  return place && { lat: place.lat, lng: place.lng };
}

/**
 * Looks at the "zarninstant" experience whichever marketplace is selected, and uses the current
 * place only if that one has no address.
 */
export function getInstantSavedLatLng(): LatLng | undefined {
  const instant = getWhoami()?.experiences?.find(({ name }) => name === "zarninstant");
  const address = instant?.selectedAddress;
  return address ? { lat: address.lat, lng: address.lng } : getLatLng();
}

export const getSelectedAddressCode = (): string | undefined => getSelectedAddress()?.addressCode;
export const getSelectedAddressKey = (): string | undefined => getSelectedAddress()?.addressKey;
export const getSelectedUphoneCode = (): string | undefined => getSelectedAddress()?.uphoneCode;
export const hasAddressCode = (): boolean => !!getSelectedAddressCode();

export const getWhoamiHeaders = (): Record<string, string> | undefined => getWhoami()?.headers;

/** "search_v2.1,otp_login.2": each A/B test with the variant that this customer sees. */
export function getAbTestVariants(): string {
  // The state may not exist yet, which gives an empty string. Variant 0 is kept, since only an
  // undefined number drops a test.
  return Object.entries(appStore.getState()?.settings.abTests ?? {})
    .filter(([, test]) => test?.variant_nr !== undefined)
    .map(([name, { variant_nr }]) => `${name}.${variant_nr}`)
    .join(",");
}

/**
 * Flattens the configurations into one record: a test `search` with the config `{ size: 3 }` gives
 * `{ "search.size": 3 }`.
 */
export function getAbTestConfigValues(): Record<string, string | number | boolean | null> {
  const tests = Object.entries(appStore.getState()?.settings.abTests ?? {});
  return Object.fromEntries(
    tests.flatMap(([name, test]) =>
      Object.entries(test?.config ?? {}).map(([key, value]) => [`${name}.${key}`, value]),
    ),
  );
}
