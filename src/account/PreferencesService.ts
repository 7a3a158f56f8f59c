import { ApiClient } from "../api/ApiClient";

export const preferenceType = Object.freeze({ SINGLE: "single", MULTI: "multi" });

export interface PreferenceOption {
  code: string;
  name: string;
  message?: string;
  /** The address of a picture. */
  icon?: string;
}

/** Something that the shop asks once and does from then on, such as how refunds are paid. */
export interface Preference {
  code: string;
  /** One of `preferenceType`. */
  type: string;
  name: string;
  message?: string;
  options?: readonly (PreferenceOption | null)[] | null;
  /** The codes of the options that are in force. */
  selected?: readonly string[] | null;
}

/** By the preference's code, the options that are chosen now. */
export type ChangedPreferences = Readonly<Record<string, readonly string[]>>;

const path = "_svc/customerpref-v1/preferences";

export const PreferencesService = {
  getPreferences: () => ApiClient.get<{ data?: readonly (Preference | null)[] | null }>(path),
  setPreferences: (data: ChangedPreferences) => ApiClient.post(path, { data }),
};
