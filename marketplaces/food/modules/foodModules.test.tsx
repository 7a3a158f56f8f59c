import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { configureStore } from "../../../src/app/configureStore";
import type { ModuleInputs } from "../../../src/cms/moduleTable";
import { SettingsActions } from "../../../src/marketplace/settings";
import { appStore } from "../../../src/store/appStore";
import { getReachedReward } from "./FoodRewardsSliderModule";
import { modules } from "./modules";

const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
let platform: ReturnType<typeof fakePlatform>;

beforeEach(() => {
  platform = fakePlatform();
  providePlatform(platform);
  track.mockClear();
});
afterEach(() => {
  vi.useRealTimers();
});

function show(item: object, more: Partial<ModuleInputs> = {}) {
  const navigator = fakeNavigator();
  const store = configureStore();
  const draw = (changed: Partial<ModuleInputs> = {}) => {
    const inputs = { item, index: 0, products: [], isInScreenBounds: true, navigator, ...more, ...changed };
    const { type } = inputs.item as { type: keyof typeof modules };
    return <Provider store={store}>{modules[type](inputs as ModuleInputs)}</Provider>;
  };
  const view = render(draw());
  return { navigator, view, redraw: (changed: Partial<ModuleInputs>) => view.rerender(draw(changed)) };
}

const outlets = [
  { outletCode: "A", name: "First", ad: { id: "c1" }, delivery: { fee: 0, iconUrl: "https://x.example/i" } },
  {},
  { outletCode: "B", name: "Second" },
];
const ranked = { type: "rankedOutletList", widgetCode: "w", moduleHeader: { titleText: "Top 3!" }, outlets };

test("a ranking reports its restaurants once, when it is first seen", () => {
  const { redraw } = show(ranked, { isInScreenBounds: false, isHomeScreen: true });
  expect(track).not.toHaveBeenCalled();
  for (const isInScreenBounds of [true, false, true]) redraw({ isInScreenBounds });
  cleanup();
  show(ranked);
  expect(track.mock.calls.map(([name, parameters]) => [name, parameters?.aid, parameters?.wid])).toEqual([
    ["outlet_impression", "A", "w/0"],
    ["outlet_impression", "B", "w/2"],
  ]);
  expect(track.mock.calls[0]?.[1]).toMatchObject({ pn: "Home_page", wn: "top_3", sg: true, admonid: "c1" });
});

test("a restaurant of a ranking opens with the place that it was opened from", () => {
  const { navigator } = show({ ...ranked, outlets: [outlets[2]] }, { isHomeScreen: true });
  fireEvent.click(screen.getByText("Second"));
  expect(navigator.push.mock.lastCall?.[0]).toMatchObject({
    screen: "zarn.FoodRestaurantDetailsScreen",
    passProps: {
      outletCode: "B",
      context: { isHomeScreen: true, titleText: "Top 3!", sourceType: "rankedOutletList" },
      sourceIsHomeScreen: true,
    },
  });
});

test.each<[type: string, item: object]>([
  ["outlet", outlets[0] ?? {}],
  ["dish", { ...outlets[0], dishName: "First" }],
  ["foodReorder", { outlets }],
  ["flashDealOutletCarousel", { outlets }],
])("what opens from a row %s of the home says so, and who paid for its place", (type, item) => {
  const { navigator } = show({ ...item, type }, { isHomeScreen: true });
  fireEvent.click(screen.getByText("First"));
  const passProps = { outletCode: "A", sourceIsHomeScreen: true, campaignId: "c1" };
  expect(navigator.push.mock.lastCall?.[0]).toMatchObject({ passProps });
  cleanup();
  // A list that was opened from the home has its context, and is none.
  const list = show({ ...item, type }, { context: { isHomeScreen: true } });
  fireEvent.click(screen.getByText("First"));
  expect(list.navigator.push.mock.lastCall?.[0]).toMatchObject({
    passProps: { sourceIsHomeScreen: undefined },
  });
});

const wok = {
  outletCode: "W",
  name: "Wok",
  cuisines: ["Asian"],
  delivery: { time: "25-35", tag: "AED 7 delivery" },
};
const shut = { ...wok, operatingStatusCode: "closed", vipMsg: "Free for members" };

test.each([
  ["rankedOutletList", wok, /Asian25-35 food_delivery_range_minsAED 7 delivery$/],
  [
    "rankedOutletList",
    { ...wok, tag: "", isVip: true, vipMsg: "Free for members" },
    /Asian.*Free for members$/,
  ],
  ["rankedOutletList", shut, /Asianfood_closed$/],
  ["foodReorder", wok, /Wok25-35 food_delivery_range_minsAsian$/],
  ["foodReorder", shut, /Wokfood_closedAsian$/],
  ["outlet", shut, /^food_closedWok/],
])("a row %s says of %j what holds now", (type, outlet, words) => {
  const { view } = show(type === "outlet" ? { ...outlet, type } : { type, outlets: [outlet] });
  expect(view.container.textContent).toMatch(words);
});

test("a flash deal counts down to its restaurant's end", () => {
  const endAt = new Date(Date.now() + 3_600_000).toISOString();
  show({ type: "flashDealOutletCarousel", outlets: [{ ...wok, misc: { flashDeals: { endAt } } }] });
  expect(screen.getByText("food_deal_ends_in")).toBeTruthy();
});

test.each([
  ["logoImageKey", "logo.example"],
  ["bannerImageKey", "banner.example"],
])("a restaurant to order from again has its picture by its %s", (name, address) => {
  const store = configureStore();
  const cdn = {
    "food-outletlogo-normal": "https://logo.example",
    "food-outletbanner-normal": "https://banner.example",
  };
  store.dispatch(SettingsActions.getSettingsSuccess({ cdn } as never));
  appStore.set(store);
  const { view } = show({ type: "foodReorder", outlets: [{ ...wok, [name]: "K" }] });
  expect(view.container.innerHTML).toContain(address);
});

test("savings count up while they are on the screen, and stop at their end", async () => {
  vi.useFakeTimers({ toFake: ["setInterval", "clearInterval", "Date", "requestAnimationFrame"] });
  const strip = { type: "animatedSavingsStrip", startValue: "100", endValue: "900", durationSeconds: 3 };
  const { redraw } = show(strip);
  const amount = () => screen.getByRole("img").getAttribute("aria-label");
  const pass = (time: number) => act(async () => vi.advanceTimersByTime(time));
  expect(amount()).toBe("100");
  await pass(1520);
  expect(amount()).toBe("500");
  redraw({ isInScreenBounds: false });
  await pass(60_000);
  expect(amount()).toBe("500");
  redraw({ isInScreenBounds: true });
  await pass(1520);
  expect(amount()).toBe("900");
  expect(vi.getTimerCount()).toBe(0);
  expect(track).toHaveBeenCalledExactlyOnceWith("savings_widget", { pn: "", wc: undefined });
});

test("savings that begin with nothing are an amount", () => {
  show({ type: "animatedSavingsStrip", startValue: "", endValue: 900, durationSeconds: 3 });
  expect(screen.getByRole("img").getAttribute("aria-label")).toBe("0");
});

test("savings without a duration leave the title alone", () => {
  show({ type: "animatedSavingsStrip", endValue: 1000, moduleHeader: { titleText: "Saved" } });
  expect(screen.queryByRole("img")).toBeNull();
  expect(screen.getByRole("heading").textContent).toBe("Saved");
});

test.each([
  ["oooo", 3],
  ["ooxx", 1],
  ["xxxx", 0],
  ["", 0],
])("rewards %j open at %i", (rewards, index) => {
  expect(getReachedReward([...rewards].map((one) => ({ isLocked: one === "x" })))).toBe(index);
});

test("an open reward gives its code, a locked one does nothing", () => {
  const rewards = [{ copyText: "TREAT" }, { copyText: "LATER", isLocked: true }];
  show({ type: "rewardModuleSlider", rewards });
  track.mockClear();
  for (const button of screen.getAllByRole("button")) fireEvent.click(button);
  expect(platform.clipboard.setString).toHaveBeenCalledExactlyOnceWith("TREAT");
  expect(track).toHaveBeenCalledExactlyOnceWith("food_rewards_slider_copy", { ix: 0 });
});
