/** A link on its way to the tab that owns it. */
export interface DeepLinkEvent {
  /** A full address with the app's scheme or a web scheme, or a path such as "/cart". */
  link: string;
  /** Marks a link that the app itself raised. */
  payload?: "inAppDeepLink";
  /** The position of the tab that is to act, where the writer aims at one. */
  tab?: number;
  /** With the link "/store": the address of the store page. */
  storeLink?: string;
  trackingParams?: { source?: string };
}
