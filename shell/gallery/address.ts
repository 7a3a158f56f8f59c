import { useSyncExternalStore } from "react";
import type { MarketplaceKey } from "../../src/marketplace/MarketplaceContext";

export const looks = {
  zarn: "zarn",
  daily: "daily",
  food: "food",
  instant: "zarninstant",
  hastio: "rerududire",
  money: "money",
} as const satisfies Record<string, MarketplaceKey>;

export type Look = keyof typeof looks;

export interface Address {
  look: Look;
  dir: "ltr" | "rtl";
  /** The name of the story that is shown alone. */
  story?: string;
}

const query = new URLSearchParams(window.location.search);
const wished = query.get("look") ?? "";

/** Fixed for the life of the page, as a phone's language is for the life of the app. */
export const look: Look = Object.hasOwn(looks, wished) ? (wished as Look) : "zarn";
export const dir = query.get("dir") === "rtl" ? "rtl" : "ltr";

const getStory = () => new URLSearchParams(window.location.search).get("story") ?? undefined;

const subscribe = (listener: () => void) => {
  window.addEventListener("popstate", listener);
  return () => window.removeEventListener("popstate", listener);
};

export const useStory = (): string | undefined => useSyncExternalStore(subscribe, getStory);

/** The page's address with some of it changed. */
export function linkTo(change: Partial<Address>): string {
  const { story, ...rest } = { look, dir, story: getStory(), ...change };
  return `?${new URLSearchParams({ ...rest, ...(story && { story }) })}`;
}

export function openStory(story: string | undefined): void {
  window.history.pushState(null, "", linkTo({ story }));
  window.dispatchEvent(new PopStateEvent("popstate"));
}
