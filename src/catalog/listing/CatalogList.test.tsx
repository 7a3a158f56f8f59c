import { expect, test } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { press, show } from "../../../shell/testing/showScreen";
import type { CatalogListing } from "../CatalogPageData";
import { CatalogList } from "./CatalogList";

const found: CatalogListing = {
  nbHits: 1,
  hits: [{ sku: "Z1", name: "Lamp" }],
  search: { q: "lamp" },
  storeInfo: { storeCode: "s", settings: { name: "Noor" } },
};

test.each([
  ["goes back to the search screen beneath", "lamp", /^lamp$/, [1, 0]],
  ["opens one where a link led here", undefined, "Search in Noor", [0, 1]],
])("the search of a store's page %s", async (_, searchQuery, name, [pops, pushes]) => {
  const navigator = fakeNavigator();
  await show(<CatalogList catalog={found} navigator={navigator} searchQuery={searchQuery} />, { navigator });
  await press(name);
  expect(navigator.pop).toHaveBeenCalledTimes(pops ?? 0);
  expect(navigator.push).toHaveBeenCalledTimes(pushes ?? 0);
});
