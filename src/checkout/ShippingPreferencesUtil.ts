/*
 * Works out what a request says about shipping preferences, both for grouped ones and for the
 * daily cart's flat list. A tapped preference is found by its code and toggled on a copy, so the
 * body already tells the state after the tap while the caller's data stays as it was. Groups come
 * down to the code of one active preference, the daily list to a yes or no for each code.
 */
import { Log } from "../utils/Log";
import { present } from "../utils/present";
import type { ShippingPreference, ShippingPreferenceGroups } from "./CheckoutData";

const status = Object.freeze({ available: "available", active: "active", disabled: "disabled" });
const type = Object.freeze({ checkbox: "checkbox", switch: "switch" });

const isActive = (preference: ShippingPreference) => preference.status === status.active;

function togglePreference(preference: ShippingPreference): ShippingPreference {
  // A disabled preference comes back as the same object, so a tap never activates it.
  if (preference.status === status.disabled) {
    Log.debug("Warning: toggling disabled shipping preference!");
    return preference;
  }
  return { ...preference, status: isActive(preference) ? status.available : status.active };
}

/**
 * Null means that the type has no yes or no to give; false means a checkbox or switch that is off.
 */
const valueForPreference = (preference: ShippingPreference): boolean | null =>
  preference.type === type.checkbox || preference.type === type.switch ? isActive(preference) : null;

const codeIfActive = (preference: ShippingPreference | undefined) =>
  preference && isActive(preference) ? preference.code : null;

/** How an order travels, as the server wants to hear it. */
export const ShippingPreferencesUtil = {
  status,
  type,
  togglePreference,
  valueForPreference,

  /** The one choice of each group, after the customer has tapped a preference. */
  createRequestBody(
    groups?: ShippingPreferenceGroups | null,
    toggled?: ShippingPreference,
  ): Record<string, string | null> {
    // The tapped preference alone decides for its group, so the old choice needn't be switched off
    // first. With A active and B available, a tap on B gives B, a tap on A gives null, and a tap
    // in another group leaves A.
    const chosenIn = (preferences: readonly ShippingPreference[]) => {
      const tapped = toggled && preferences.find(({ code }) => code === toggled.code);
      return codeIfActive(tapped ? togglePreference(tapped) : preferences.find(isActive));
    };
    return Object.fromEntries(
      Object.entries(groups ?? {}).map(([name, preferences]) => [name, chosenIn(present(preferences))]),
    );
  },

  /** In the daily cart each preference stands for itself. */
  dailyCreateRequestBody(
    preferences?: readonly ShippingPreference[] | null,
    toggled?: ShippingPreference,
  ): Record<string, boolean | null> {
    return Object.fromEntries(
      present(preferences).map((preference) => [
        preference.code,
        valueForPreference(preference.code === toggled?.code ? togglePreference(preference) : preference),
      ]),
    );
  },

  /** Some answers about an order have them in one list already. */
  flattenPreferences: (
    preferences?: ShippingPreferenceGroups | readonly ShippingPreference[] | null,
  ): ShippingPreference[] =>
    Array.isArray(preferences)
      ? present<ShippingPreference>(preferences)
      : Object.values(preferences ?? {}).flatMap(present<ShippingPreference>),
};
