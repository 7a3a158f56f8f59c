/*
 * Decides which addresses can be opened and opens them in the browser. Links that begin with zarn:
 * stay in the page and go to the same signal as those delivered from outside. `canOpenURL` and
 * `openURL` share `target` for the rest, so they agree on what is supported.
 */
import { netUrl } from "../network";
import { signal } from "../ports/signal";
import { launchLink } from "./launchLink";

const urls = signal<{ url: string }>();
const initial = launchLink.get();

/** A link that reaches the running app from outside. */
export const deliverLink = (url: string) => urls.emit({ url });

/**
 * The place must be the first parameter: geo:0,0?q=Oslo&z=5 gives Oslo, while geo:1,2 doesn't
 * match and can't be opened.
 */
const mapPlace = /^(?:maps:|geo:)[^?]*\?q=([^&]*)/i;

function target(url: string): string | undefined {
  if (/^https?:/i.test(url)) return netUrl(url);
  if (/^(?:tel|mailto|sms):/i.test(url)) return url;
  const place = mapPlace.exec(url)?.[1];
  return place === undefined ? undefined : `https://www.openstreetmap.org/search?query=${place}`;
}

export const Linking = {
  addEventListener: (_event: "url", listener: (event: { url: string }) => void) => urls.on(listener),
  getInitialURL: async (): Promise<string | null> => initial || null,
  canOpenURL: async (url: string) => /^zarn:/i.test(url) || target(url) !== undefined,
  async openURL(url: string): Promise<boolean> {
    if (/^zarn:/i.test(url)) {
      deliverLink(url);
      return true;
    }
    const address = target(url);
    if (address === undefined) throw new Error(`No app on this phone opens ${url}`);
    const link = document.createElement("a");
    link.href = address;
    // Web pages get a tab of their own; for tel:, mailto: and sms: it would stay empty.
    if (/^https?:$/.test(link.protocol)) link.target = "_blank";
    link.rel = "noopener noreferrer";
    link.click();
    return true;
  },
};
