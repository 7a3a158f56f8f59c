import { combineReducers, legacy_createStore } from "redux";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { type AppStore, appStore } from "../store/appStore";
import { Marketplace } from "./Marketplace";
import type { MarketplaceKey } from "./MarketplaceContext";
import { marketplaceReducer } from "./marketplaceSlice";
import { openPayment } from "./openPayment";
import type { ExperienceSwitcherConfig, WhoamiData } from "./WhoamiData";
import { WhoamiActions, whoamiReducer } from "./whoami";

const whoamiOf = (...names: string[]): WhoamiData => ({
  experiences: names.map((name) => ({ name, config: {} })),
});

const connections = { rerender: vi.fn(), fastSwitch: vi.fn(), track: vi.fn() };
const skipHeaderNudge = { homeScreenProps: { skipHeaderNudge: true } };
let phone: FakePlatform;

const hold = (whoami: WhoamiData) => appStore.dispatch(WhoamiActions.getWhoamiSuccess(whoami));

async function select(key: MarketplaceKey) {
  await Marketplace.setMarketplace(key);
}

beforeEach(async () => {
  vi.clearAllMocks();
  phone = fakePlatform();
  providePlatform(phone);
  const reducer = combineReducers({ whoami: whoamiReducer, marketplace: marketplaceReducer });
  appStore.set(legacy_createStore(reducer) as unknown as AppStore);
  Marketplace.connect(connections);
  hold(whoamiOf("zarn", "food", "money"));
  await select("zarn");
});

afterEach(() => vi.useRealTimers());

describe("links", () => {
  test.each<[link: string, key: MarketplaceKey]>([
    ["https://www.zarn.example/cart", "zarn"],
    ["https://DAILY.zarn.example/", "daily"],
    ["https://food-money.zarn.example/", "food"],
    ["zarn://quickos.zarn.example/page", "zarninstant"],
    ["https://user:money@hastio.zarn.example:8080/food", "rerududire"],
    ["https://www.zarn.example/?next=https://money.zarn.example", "zarn"],
  ])("%s belongs to %s", async (link, key) => {
    expect(Marketplace.getMarketplaceFromUrl(link)).toBe(key);
    await select(key);
    expect(Marketplace.isValidMarketplaceUrl(link)).toBe(true);
    await select(key === "zarn" ? "food" : "zarn");
    expect(Marketplace.isValidMarketplaceUrl(link)).toBe(false);
  });

  test("a link without a host is valid everywhere", async () => {
    await select("money");
    expect(Marketplace.isValidMarketplaceUrl("/cart")).toBe(true);
  });

  test.each([
    ["zarn://cart?a=1", "/cart?a=1"],
    ["zarn:///cart", "/cart"],
    ["zarn://www.zarn.example/cart", "zarn://www.zarn.example/cart"],
    ["zarn://food/restaurants", "zarn://food/restaurants"],
    [" https://www.zarn.example/cart#top ", "https://www.zarn.example/cart#top"],
  ])("%s is read as %s", (link, expected) => {
    expect(Marketplace.normalizeDeeplinkUrl(link)).toBe(expected);
  });
});

describe("the selection", () => {
  test("comes back from storage", async () => {
    phone.storage.items.set(Marketplace.ASYNC_STORAGE_MARKETPLACE_KEY, "food");
    expect(await Marketplace.initWithSelectedMarketplace()).toBe("food");
  });

  test.each(["velmar", "constructor", "", "<script>"])("ignores %j in storage", async (stored) => {
    phone.storage.items.set(Marketplace.ASYNC_STORAGE_MARKETPLACE_KEY, stored);
    expect(await Marketplace.initWithSelectedMarketplace()).toBe("zarn");
  });

  test("wins over storage after a failed write, until one succeeds", async () => {
    phone.storage.setItem.mockRejectedValueOnce(new Error("full"));
    await select("food");
    expect(phone.storage.items.get(Marketplace.ASYNC_STORAGE_MARKETPLACE_KEY)).toBe("zarn");
    expect(await Marketplace.initWithSelectedMarketplace()).toBe("food");

    await select("daily");
    phone.storage.items.set(Marketplace.ASYNC_STORAGE_MARKETPLACE_KEY, "zarn");
    expect(await Marketplace.initWithSelectedMarketplace()).toBe("zarn");
  });

  test("daily runs as the grocery generation", async () => {
    await select("daily");
    expect([Marketplace.isGrocery(), Marketplace.isDaily()]).toEqual([true, false]);
  });
});

describe("switching", () => {
  test("goes through the splash once the key is stored", async () => {
    connections.rerender.mockImplementationOnce(() =>
      expect(phone.storage.items.get(Marketplace.ASYNC_STORAGE_MARKETPLACE_KEY)).toBe("food"),
    );
    await Marketplace.switchToMarketplace("food", undefined, { type: "switcher" });
    expect(connections.track).toHaveBeenCalledWith("mp_switch", { type: "switcher", mpd: "food" });
    expect(connections.rerender).toHaveBeenCalledWith({ loadWhoami: false, ...skipHeaderNudge });
    expect(appStore.getState()?.marketplace).toMatchObject({
      selectedMarketplace: "food",
      prevSelectedMarketplace: "zarn",
    });
  });

  test("enters Money at once, unless a fresh answer is asked for", async () => {
    connections.fastSwitch.mockImplementationOnce(() => expect(Marketplace.isMoney()).toBe(true));
    void Marketplace.switchToMarketplace("money");
    expect(connections.fastSwitch).toHaveBeenCalledWith(1, { loadWhoami: false, ...skipHeaderNudge });

    await Marketplace.switchToMarketplace("money", { loadWhoami: true });
    expect(connections.fastSwitch).toHaveBeenCalledTimes(1);
    expect(connections.rerender).toHaveBeenCalledTimes(1);
  });

  test("refuses a marketplace that is only shown, and leaves everything as it was", async () => {
    await expect(Marketplace.switchToMarketplace("velmar")).rejects.toThrow(
      "Unsupported marketplace: (velmar)",
    );
    expect(connections.rerender).not.toHaveBeenCalled();
    expect(Marketplace.isZarn()).toBe(true);
  });

  test.each<[string, WhoamiData, key: string, index: number]>([
    ["beside others", whoamiOf("zarn", "money"), "money", 1],
    ["alone", whoamiOf("money", "unknown"), "money", 0],
    ["in a flat root", { ...whoamiOf("zarn", "money"), isNestedBottomTabsDisabled: true }, "money", -1],
    ["of the common set", whoamiOf("zarn", "money"), "zarn", -1],
  ])("finds the tab set of a marketplace %s", (_, whoami, key, index) => {
    hold(whoami);
    expect(Marketplace.getFastSwitchMarketplaceIndex(key)).toBe(index);
  });
});

describe("a change of what is offered", () => {
  const before = whoamiOf("zarn", "money");
  test.each<[string, WhoamiData | null, WhoamiData, number]>([
    ["the first answer", null, before, 0],
    ["the same answer", before, whoamiOf("zarn", "money", "unknown"), 0],
    ["another order", before, whoamiOf("money", "zarn"), 1],
    ["one less", before, whoamiOf("zarn"), 1],
    ["a flat root", before, { ...whoamiOf("zarn"), isNestedBottomTabsDisabled: true }, 0],
  ])("with %s", (_, previous, next, times) => {
    Marketplace.rerenderAppIfFastSwitchExperiencesChanged(previous, next);
    expect(connections.rerender).toHaveBeenCalledTimes(times);
  });

  test("waits for an open payment, and then rebuilds once", () => {
    const close = openPayment.begin();
    Marketplace.rerenderAppIfFastSwitchExperiencesChanged(before, whoamiOf("zarn"));
    Marketplace.rerenderAppIfFastSwitchExperiencesChanged(whoamiOf("zarn"), before);
    expect(connections.rerender).not.toHaveBeenCalled();
    close();
    close();
    expect(connections.rerender).toHaveBeenCalledExactlyOnceWith({ loadWhoami: true, ...skipHeaderNudge });
  });
});

describe("after an absence", () => {
  const start = Date.parse("2026-01-01T10:00:00Z");
  const offer = (own: ExperienceSwitcherConfig, ...others: string[]): WhoamiData => ({
    experiences: [
      { name: "food", config: {}, switcherConfig: own },
      ...others.map((name) => ({ name, config: {}, switcherConfig: { isDefault: true } })),
    ],
  });

  test.each<[string, WhoamiData, seconds: number, isStored: boolean, goesTo?: string]>([
    ["longer than allowed", offer({ appSessionTime: 60 }, "zarn"), 60.5, true, "zarn"],
    ["just as long as allowed", offer({ appSessionTime: 60 }, "zarn"), 60, true],
    ["of unknown length", offer({ appSessionTime: 60 }, "zarn"), 90, false],
    ["without a limit", offer({ appSessionTime: 0 }, "zarn"), 9000, true],
    ["without a limit, in a text", offer({ appSessionTime: "0" as never }, "zarn"), 9000, true],
    ["from the default itself", offer({ appSessionTime: 60, isDefault: true }, "zarn"), 90, true],
    [
      "with a default that can't be entered first",
      offer({ appSessionTime: 60 }, "velmar", "daily"),
      90,
      true,
      "daily",
    ],
    ["with no default that can be entered", offer({ appSessionTime: 60 }, "velmar"), 90, true],
  ])("%s", async (_, whoami, seconds, isStored, goesTo) => {
    await select("food");
    vi.useFakeTimers({ now: start });
    const key = Marketplace.ASYNC_STORAGE_MARKETPLACE_LAST_ACTIVE_TIME_KEY;
    if (isStored) Marketplace.setMarketplaceLastActiveTime();
    vi.setSystemTime(start + seconds * 1000);
    await Marketplace.switchToDefaultMarketPlace(whoami);
    expect(Marketplace.getSelectedMarketplace()).toBe(goesTo ?? "food");
    expect(Date.parse(phone.storage.items.get(key) ?? "")).toBe(start + seconds * 1000);
  });
});

test("a component without a look for its marketplace keeps the default one", () => {
  const styles = { default: "main", foodStyles: "food" };
  const looks = ["money", "food", "daily", "zarn"].map((key) =>
    Marketplace.getStylesFromContext(Marketplace.getContextObjForMarketplace(key), styles),
  );
  expect(looks).toEqual(["main", "food", "main", "main"]);
});
