import { hostOf } from "../utils/hostOf";
import type { MarketplaceKey } from "./MarketplaceContext";
import { shops } from "./shops";

/** Which marketplace a word in a link's host name stands for; the first one found decides. */
const hostWords = Object.entries(shops).flatMap(([key, { hostWord }]) =>
  hostWord ? [[hostWord, key as MarketplaceKey] as const] : [],
);

function keysIn(host: string): MarketplaceKey[] {
  return hostWords.filter(([word]) => host.includes(word)).map(([, key]) => key);
}

export function marketplaceOfLink(link: string): MarketplaceKey {
  return keysIn(hostOf(link))[0] ?? "zarn";
}

export function isLinkOfMarketplace(link: string, selected: MarketplaceKey): boolean {
  const host = hostOf(link);
  if (!host) return true;
  const keys = keysIn(host);
  return keys.length === 0 ? selected === "zarn" : keys.includes(selected);
}

/** `zarn://cart?a=1` names a page of the app, not a host: routers read it as `/cart?a=1`. */
export function normalizeLink(link: string): string {
  const trimmed = link.trim();
  const path = /^zarn:\/*(.*)$/i.exec(trimmed)?.[1];
  if (path === undefined) return trimmed;
  const first = path.split(/[/?#]/, 1)[0]?.toLowerCase() ?? "";
  const isHost = first.includes(".") || hostWords.some(([word]) => word === first);
  return isHost ? `zarn://${path}` : `/${path}`;
}
