/*
 * Follows a store's info from the app store through StoresUtil to the bar colour, the search
 * scopes and the comparison of stores. The app store is real, the platform a fake, and the store
 * is removed after the test so that nothing carries over.
 */
import { afterEach, expect, test } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { configureStore } from "../app/configureStore";
import { Marketplace } from "../marketplace/Marketplace";
import { appStore } from "../store/appStore";
import { StoreActions } from "../store/StoreActions";
import { StoresUtil } from "./StoresUtil";

providePlatform(fakePlatform());
afterEach(() => appStore.set(undefined));

const apple = { storeCode: "apl", settings: { name: "Apple", color: "#eee" } };
const barColour = (tabIndex: number, data?: object) =>
  StoresUtil.getTopBarOptions("back", tabIndex, data, Marketplace.zarnContext).background?.color;

test("a tab keeps the store of its latest page for its top bars and searches", () => {
  // No app store is set yet, so the tab has no info and the bar is white.
  expect(barColour(1)).toBe("rgba(255,255,255,1)");
  appStore.set(configureStore());
  StoresUtil.setStoreInfo(apple, 1);
  // Tab 2 never got a store. The empty object in the third call wins over Apple and has no colour.
  expect([barColour(1), barColour(2), barColour(1, {})]).toEqual([
    "#eee",
    "rgba(255,255,255,1)",
    "rgba(255,255,255,1)",
  ]);
  const scopes = StoresUtil.getStoreSearchOptions(1);
  expect(scopes.map(StoresUtil.getStoreCodeSearchQuery)).toEqual(["&store=apl", ""]);
  expect(StoresUtil.getStoreSearchOptions(2)).toEqual([]);
  // For tab 2 both codes are undefined, which counts as the same store.
  expect([StoresUtil.isSameStore(apple, 1), StoresUtil.isSameStore(undefined, 2)]).toEqual([true, true]);

  appStore.dispatch(StoreActions.reset());
  expect(StoresUtil.getStoreInfo(1)).toBeUndefined();
});
