import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import { type HeaderType, HeaderTypes } from "../navigation/HeaderTypes";
import type { ScreenComponent, Screens } from "../navigation/screens";
import type { Area } from "./areas";

export interface Placeholder {
  area: Area;
  opens: "pushed" | "modal" | "overlay";
  header: HeaderType;
}

type Row = (area: Area) => Placeholder;

const pushed: Row = (area) => ({ area, opens: "pushed", header: HeaderTypes.BACK });
const modal: Row = (area) => ({ area, opens: "modal", header: HeaderTypes.CLOSE });
const overlay: Row = (area) => ({ area, opens: "overlay", header: HeaderTypes.NONE });

/**
 * Screens that no feature brings yet, by marketplace. Whoever builds one takes its line out. Registered
 * before the features' tables, so that a real screen wins at once.
 */
const table = {
  zarn: {},
  daily: {
  },
  zarninstant: {},
  food: {},
  money: {},
  rerududire: {},
} satisfies Record<MarketplaceKey, Record<string, Placeholder>>;

type Table = typeof table;
type Waiting = { [Key in MarketplaceKey]: keyof Table[Key] }[MarketplaceKey];

declare module "../navigation/ScreenParams" {
  // What these screens will be opened with is not settled yet.
  interface ScreenParams extends Record<Waiting, object> {}
}

async function load(placeholder: Placeholder): Promise<{ default: ScreenComponent }> {
  return { default: (await import("./PlaceholderScreen")).createPlaceholder(placeholder) };
}

export const screens: Screens = Object.fromEntries(
  Object.entries(table).flatMap(([key, rows]) =>
    Object.entries(rows).map(([name, placeholder]) => {
      const { header } = placeholder;
      const marketplace = key === "zarn" ? undefined : (key as MarketplaceKey);
      return [name, { load: () => load(placeholder), header, marketplace }];
    }),
  ),
);
