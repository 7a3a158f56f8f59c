import { names } from "./names";

/** The state of a screen's or slice's data, as the screen-state view shows it. */
export const ScreenState = names(
  "DEFAULT",
  "LOADING",
  "RELOADING",
  "REFRESHING",
  "SUCCESS",
  "ERROR",
  "RESOLUTION",
);
export type ScreenState = keyof typeof ScreenState;

/** The status of a slice's or component's last request. */
export const RequestState = names("DEFAULT", "LOADING", "SUCCESS", "ERROR");
export type RequestState = keyof typeof RequestState;

/** What is known about the customer's session. */
export const CustomerState = names("SIGNED_IN", "SIGNED_OUT", "UNKNOWN", "ERROR");
export type CustomerState = keyof typeof CustomerState;
