/*
 * Renders the whole list with a fake navigator and checks what the customer sees or where a press
 * leads. The tests share one small store listing and vary it by spreading changes over it, so the
 * shared object itself stays as it is. They cover the store's search field, its pills, filters
 * opened while a food home page is still loading, and a return to the app on a later day.
 */
import { act, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { bringToForeground, sendToBackground } from "../../../shell/react-native/AppState";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { press, settle, show } from "../../../shell/testing/showScreen";
import { EventEmitter } from "../../links/EventEmitter";
import type { CatalogListing } from "../CatalogPageData";
import type { FiltersScreenProps } from "../filters/FiltersScreen";
import { CatalogList } from "./CatalogList";

const found: CatalogListing = {
  nbHits: 1,
  hits: [{ sku: "Z1", name: "Lamp" }],
  search: { q: "lamp" },
  storeInfo: { storeCode: "s", settings: { name: "Noor" } },
};

// The last column holds the expected pops and pushes. The pattern is anchored and case-sensitive,
// so it meets the query "lamp" but not the product "Lamp".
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

// The shared listing has storeInfo, for which CatalogList draws StoreSearch in place of SearchRow.
// Even a pill marked sticky must therefore be found elsewhere.
test("a store's page has no search row, so all pills stand in the strip", async () => {
  const navPills = [{ code: "category", name: "Category", isSticky: true }];
  await show(<CatalogList catalog={{ ...found, navPills }} navigator={fakeNavigator()} />);
  await press("Category");
});

test("filters opened on the light page of food's home bring back the whole one that came meanwhile", async () => {
  const page = (outletCode: string, isCompleteResponse: boolean): CatalogListing => ({
    results: [{ type: "outlet", outletCode }],
    search: {},
    isCompleteResponse,
  });
  const navigator = fakeNavigator();
  const home = (catalog: CatalogListing) => (
    <CatalogList isHomeScreen catalog={catalog} navigator={navigator} />
  );
  // An incomplete answer counts as still loading, which is why the progress bar is expected until
  // the whole page has taken over.
  const light = page("light", false);
  const { rerender } = await show(home(light), { navigator, marketplace: "food" });
  EventEmitter.emitter.emit("openFoodHomeScreenFilters");
  // The filters are not rendered here. Their props are read from the modal call, so the test can
  // apply a choice at a moment it picks.
  const [{ passProps }] = navigator.showModal.mock.lastCall as never as [{ passProps: FiltersScreenProps }];
  expect(screen.queryByRole("progressbar")).not.toBeNull();
  rerender(home(page("whole", true)));
  // The filters still hold the light listing they were opened with, although the whole one has
  // arrived since. Handing it back must not leave the page waiting for an answer that already
  // came.
  await act(async () => passProps.onApplyFilter(passProps.initialData, true));
  expect(screen.queryByRole("progressbar")).toBeNull();
});

afterEach(() => void vi.useRealTimers());

test("a listing that was left open until another day shows when its products come now", async () => {
  vi.useFakeTimers({ now: new Date("2026-05-04T12:00:00") });
  const hit = (day: string) => ({ hits: [{ sku: "Z1", name: "Lamp", estimated_delivery_date: day }] });
  const listing: CatalogListing = { ...found, ...hit("Tue") };
  const { server } = await show(<CatalogList catalog={listing} navigator={fakeNavigator()} />, {
    answers: { "": { ...listing, ...hit("Wed") } },
  });
  // The clock moves only while the app is in the background, as it would for a customer who left
  // it open.
  const returnAfter = async (hours: number) => {
    act(sendToBackground);
    vi.setSystemTime(Date.now() + hours * 3_600_000);
    act(bringToForeground);
    await settle(10);
  };
  const asked = server.asked.length;
  // From noon, 3 hours lead to 15:00 on the same day, so nothing is asked. Another 20 lead to
  // 11:00 on the next day, and the listing is loaded again.
  await returnAfter(3);
  expect(server.asked).toHaveLength(asked);
  await returnAfter(20);
  expect(screen.getByText("Get it Wed")).toBeTruthy();
});
