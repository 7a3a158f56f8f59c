import { EventEmitter } from "../links/EventEmitter";

/** Follows a link of the server's texts and banners. The source names the part of the checkout that holds it. */
export const openActionLink = (link: string, source: string): void =>
  EventEmitter.handleDeepLink({ link, payload: "inAppDeepLink", trackingParams: { source } });
