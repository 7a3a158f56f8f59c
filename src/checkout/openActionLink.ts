import { EventEmitter } from "../links/EventEmitter";
import { isForPhone, openOutside } from "../links/openOutside";

/** Follows a link of the server's texts and banners. The source names the part of the checkout that holds it. */
export function openActionLink(link: string, source: string): void {
  if (isForPhone(link)) openOutside(link);
  else EventEmitter.handleDeepLink({ link, payload: "inAppDeepLink", trackingParams: { source } });
}
