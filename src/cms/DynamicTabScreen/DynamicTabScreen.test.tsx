/*
 * Follows DynamicTabScreen through a hidden start, two appearances and a new link from the
 * settings, with the page request failing all along. What it watches are the paths asked for and
 * the page views tracked.
 */
import { act, render } from "@testing-library/react";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { configureStore } from "../../app/configureStore";
import { CatalogService } from "../../catalog/CatalogService";
import { SettingsActions } from "../../marketplace/settings";
import { DynamicTabScreen } from ".";

const fetchPage = vi.spyOn(CatalogService, "getDynamicLoaderData").mockRejectedValue(new Error("Down"));
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const views = () => track.mock.calls.filter(([name]) => name === "page_dynamic");
/**
 * A set, because a failed load asks a second time for the same path.
 */
const paths = () => new Set(fetchPage.mock.calls.map(([path]) => path));

beforeEach(() => providePlatform(fakePlatform()));

test("the page loads when its tab is first opened, and follows the settings", async () => {
  const store = configureStore();
  const choose = (dynamic_tab: { title: string; link_url: string; icon: string }) =>
    act(async () => void store.dispatch(SettingsActions.getSettingsSuccess({ dynamic_tab })));
  await choose({ title: "Eid", link_url: "/eid", icon: "deals" });
  const navigator = fakeNavigator();
  // The tab starts hidden, so nothing may be fetched on mount.
  navigator.disappear();
  render(
    <Provider store={store}>
      <DynamicTabScreen componentId="tab" navigator={navigator} screenTabIndex={2} />
    </Provider>,
  );
  expect(fetchPage).not.toHaveBeenCalled();

  await act(async () => navigator.appear());
  expect(paths()).toEqual(new Set(["/eid"]));
  // Coming back counts as another view but loads no other path.
  await act(async () => navigator.appear());
  expect(views()).toEqual([
    ["page_dynamic", { curl: "/eid" }],
    ["page_dynamic", { curl: "/eid" }],
  ]);

  // The changed link is the key of the inner screen, so a fresh one mounts and asks without
  // another appearance.
  await choose({ title: "Eid", link_url: "/eid-sweets", icon: "deals" });
  expect(paths()).toEqual(new Set(["/eid", "/eid-sweets"]));
});
