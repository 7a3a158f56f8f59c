/*
 * Tests the wrapper against a fake host: screens are rendered in it, host events are emitted by
 * hand, and the calls that reach the host are compared. `open` mounts a screen under the id that
 * `appear` and `disappear` report, so those events reach it, and the screen leaves its navigator
 * in a shared variable. Each test gets a new fake platform, while the store is one for all of
 * them.
 */
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
// biome-ignore lint/correctness/useReactNativePlatformComponents: watched, not shown
import { Platform, Text, ToastAndroid } from "react-native";
import { Provider } from "react-redux";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { type ComponentLayout, type Layout, providePlatform } from "../../platform";
import { pressBack } from "../../shell/react-native/backHandler";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { Analytics } from "../analytics/Analytics";
import { configureStore } from "../app/configureStore";
import { EventEmitter } from "../links/EventEmitter";
import { Marketplace } from "../marketplace/Marketplace";
import { HeaderTypes } from "./HeaderTypes";
import { navigationWrapper } from "./navigationWrapper";
import { registerScreens } from "./registerScreens";
import type { ScreenNavigator } from "./ScreenNavigator";
import type { ScreenComponent, ScreenProps } from "./screens";
import { tabPress } from "./tabPress";
import { useVisibleEffect } from "./useVisibleEffect";

/**
 * Adds the screens of these tests to the typed list, so that requests for them type-check.
 */
declare module "./ScreenParams" {
  interface ScreenParams {
    Next: { sku?: string };
    TestScreen: object;
  }
}

// Vitest hoists the mock above the imports, so the wrapper gets this function too. The import
// below hands the tests the same one to inspect.
vi.mock("../links/deepLinkHandler", () => ({ deepLinkHandler: vi.fn() }));
const { deepLinkHandler } = await import("../links/deepLinkHandler");

const store = configureStore();
const id = "zarn.TestScreen";
let phone: FakePlatform;

const use = (OS: "ios" | "android") => Object.assign(Platform, { OS });
const event = { componentId: id, componentName: id };
/**
 * The wrapper ignores events of other ids. `act` lets React finish the state change that the first
 * appearance causes.
 */
const appear = () => act(async () => phone.navigation.emit.screenAppeared(event));
const disappear = () => act(async () => phone.navigation.emit.screenDisappeared(event));

beforeEach(() => {
  phone = fakePlatform();
  providePlatform(phone);
  vi.mocked(deepLinkHandler).mockClear();
});
afterEach(() => use("ios"));

/**
 * Set at each render of `TestScreen`, so it belongs to the one rendered last.
 */
let navigator: ScreenNavigator;

const TestScreen: ScreenComponent = (props: ScreenProps) => {
  navigator = props.navigator;
  return null;
};

const Cart: ScreenComponent = () => <Text>cart</Text>;
Cart.options = () => ({ topBar: { title: { text: "My cart" } } });

/** Mounts a wrapped screen and answers the navigator that it got. */
function open(tabIndex?: number, passProps: object = {}, name = "TestScreen"): ScreenNavigator {
  // The wrapper reads the name while it builds the class, so it must be set before that.
  TestScreen.displayName = name;
  const Wrapped = navigationWrapper(TestScreen, Provider, store, HeaderTypes.BACK, tabIndex);
  render(<Wrapped componentId={id} {...passProps} />);
  return navigator;
}

/** What the host was last told to open. */
function opened(call: unknown[] | undefined): ComponentLayout | undefined {
  // The layout is the last argument, since a push has the component id before it. A modal wraps
  // its screen in a stack, whose first child is taken here.
  const layout = call?.at(-1) as Layout;
  const screenLayout = "stack" in layout ? layout.stack.children[0] : layout;
  return screenLayout && "component" in screenLayout ? screenLayout.component : undefined;
}

const [begin, end] = [vi.fn(), vi.fn()];
const Clock: ScreenComponent = () => {
  useVisibleEffect(() => {
    begin();
    return end;
  }, []);
  return null;
};

test("clocks rest while their screen is covered", async () => {
  const Wrapped = navigationWrapper(Clock, Provider, store);
  const { unmount } = render(<Wrapped componentId={id} />);
  const calls = () => [begin.mock.calls.length, end.mock.calls.length];
  // Mounting alone starts nothing, as the screen has not appeared yet.
  expect(calls()).toEqual([0, 0]);
  await appear();
  expect(calls()).toEqual([1, 0]);
  await disappear();
  expect(calls()).toEqual([1, 1]);
  // The screen still shows when it is unmounted, so unmounting itself has to stop the clock: two
  // starts, two ends.
  await appear();
  unmount();
  expect(calls()).toEqual([2, 2]);
});

/**
 * Lets a test decide when the component stops throwing, so that a retry can succeed.
 */
let isWhole = false;
const Fragile: ScreenComponent = () => {
  if (!isWhole) throw new Error("null");
  return <Text>whole</Text>;
};

describe("a component that breaks", () => {
  beforeEach(() => {
    isWhole = false;
    // React logs what an error boundary catches; the spy keeps that out of the test output.
    vi.spyOn(console, "error").mockImplementation(() => undefined);
    const Wrapped = navigationWrapper(Fragile, Provider, store);
    render(<Wrapped componentId={id} />);
  });
  afterEach(() => void vi.mocked(console.error).mockRestore());

  test("is reported, and as a screen offers another try and a way back", async () => {
    // Mounting is enough for the report, while the buttons come only with the appearance below.
    expect(phone.crashReporter.captureException).toHaveBeenCalledOnce();
    await appear();
    fireEvent.click(screen.getByRole("button", { name: "back" }));
    await vi.waitFor(() => expect(phone.navigation.dismissOverlay).toHaveBeenCalled());
    isWhole = true;
    fireEvent.click(screen.getByRole("button", { name: "retry" }));
    expect(screen.getByText("whole")).toBeTruthy();
  });

  test("draws nothing as a part of a bar", () => {
    // The component has not appeared here, so its failure leaves no text behind.
    expect(document.body.textContent).toBe("");
  });
});

describe("a navigator", () => {
  const opener = { screenTabIndex: 4, marketplaceParentContext: Marketplace.instantContext };
  // Contradicts the opener in tab and marketplace, to show whose values win: the opened screen
  // must get 4, not 1.
  const passProps = { sku: "a", screenTabIndex: 1, marketplaceParentContext: Marketplace.zarnContext };
  const request = { screen: "zarn.Next", passProps } as const;

  test.each(["push", "showModal", "showOverlay"] as const)(
    "%s passes on tab and marketplace",
    (operation) => {
      // The three operations differ in their types; this common one lets a single call serve them
      // all.
      const navigator: Record<typeof operation, (next: typeof request) => Promise<unknown>> = open(
        undefined,
        opener,
      );
      void navigator[operation](request);
      expect(opened(phone.navigation[operation].mock.lastCall)).toMatchObject({
        name: "zarn.Next",
        passProps: { sku: "a", ...opener },
      });
    },
  );

  test("resetTo passes on nothing", () => {
    void open(undefined, opener).resetTo({ screen: "zarn.Next", passProps: { sku: "a" } });
    // `passProps` is compared whole, so an added tab or marketplace would fail here.
    expect(phone.navigation.setStackRoot).toHaveBeenCalledWith(id, {
      component: expect.objectContaining({ name: "zarn.Next", passProps: { sku: "a" } }),
    });
  });

  test("a faded push loses its own push animation and keeps its other options", () => {
    void open().push({
      screen: "zarn.Next",
      animationType: "fade",
      options: { animations: { push: { waitForRender: true }, pop: { enabled: false } }, popGesture: false },
    });
    // `waitForRender` is gone because the fade replaces the push animation as a whole, while `pop`
    // and `popGesture` stay.
    expect(opened(phone.navigation.push.mock.lastCall)?.options).toEqual({
      popGesture: false,
      animations: {
        pop: { enabled: false },
        push: { enabled: false, content: { alpha: { from: 1, to: 1 } } },
      },
    });
  });

  test("runs its handlers at each appearance, and at once while the screen shows", async () => {
    const navigator = open();
    const [first, late, gone] = [vi.fn(), vi.fn(), vi.fn()];
    navigator.onAppear(first);
    navigator.onDisappear(gone);
    expect(first).not.toHaveBeenCalled();
    await appear();
    // Added while the screen shows, so it runs at once. `first` ran with the appearance, which
    // makes one call each.
    const subscription = navigator.onAppear(late);
    expect([first.mock.calls.length, late.mock.calls.length]).toEqual([1, 1]);
    await disappear();
    expect(navigator.screenIsCurrentlyVisible()).toBe(false);
    subscription.remove();
    await appear();
    // `first` ran at both appearances, and `late` was removed before the second.
    expect([first.mock.calls.length, late.mock.calls.length, gone.mock.calls.length]).toEqual([2, 1, 1]);
  });
});

describe("the first screen of a tab", () => {
  // Root ids by tab position. The screen under test has position 2 in its own set, and `other` has
  // a different screen there.
  const own = ["zarn.HomeScreen", "zarn.CategoriesScreen", id];
  const other = ["zarn.MoneyHomeScreen", "zarn.MoneyHistoryScreen", "zarn.MoneyAccountScreen"];

  // `to` and `from` are the tab selected and the tab left, equal when a tab is tapped again.
  // `expected` names the effects in the order in which they happen.
  test.each([
    { what: "its tab tapped again", visible: true, to: 2, from: 2, roots: own, expected: "scroll" },
    {
      what: "tapped again under another screen",
      visible: false,
      to: 2,
      from: 2,
      roots: own,
      expected: "track pop",
    },
    { what: "selected", visible: false, to: 2, from: 0, roots: own, expected: "track" },
    { what: "another tab selected", visible: true, to: 1, from: 2, roots: own, expected: "" },
    { what: "the same position of another set", visible: false, to: 2, from: 2, roots: other, expected: "" },
  ])("$what: $expected", async ({ visible, to, from, roots, expected }) => {
    // The wrapper pops to the root only on Android, so `track pop` depends on this.
    use("android");
    const done: string[] = [];
    const subscription = EventEmitter.onScrollToTop(() => done.push("scroll"));
    vi.spyOn(Analytics, "trackTab").mockImplementation(() => void done.push("track"));
    phone.navigation.popToRoot.mockImplementation(async () => done.push("pop"));
    open(2);
    if (visible) await appear();
    phone.navigation.emit.tabSelected({
      selectedTabIndex: to,
      unselectedTabIndex: from,
      bottomTabsId: "set",
      rootComponentIds: roots,
    });
    subscription.remove();
    expect(done.join(" ")).toBe(expected);
    // Whoever loads only now still learns that the customer came from another tab.
    expect(tabPress.take(id) !== undefined).toBe(expected === "track");
  });

  test("on Android the first back press warns, and a second within five seconds leaves", async () => {
    use("android");
    vi.useFakeTimers();
    const toast = vi.spyOn(ToastAndroid, "show").mockImplementation(() => undefined);
    open(0);
    await appear();
    // True means that the press was handled and the app stays; false lets it through. No time
    // passes between these two.
    expect([pressBack(), pressBack()]).toEqual([true, false]);
    // After the full five seconds a press counts as a first one again.
    vi.advanceTimersByTime(5000);
    expect(pressBack()).toBe(true);
    // A covered screen does not handle the press, and its next appearance starts with a warning
    // again.
    await disappear();
    expect(pressBack()).toBe(false);
    await appear();
    expect(pressBack()).toBe(true);
    // One for each press that warned: the first, the one after five seconds and the one after the
    // return.
    expect(toast).toHaveBeenCalledTimes(3);
    vi.useRealTimers();
  });

  // `ZUR` in the name keeps the wrapper from listening to links, except in `ZUREmptyScreen`.
  test.each([
    ["ZURHomeScreen", 0],
    ["ZUREmptyScreen", 1],
  ])("%s hears %i links", (name, count) => {
    open(2, {}, name);
    EventEmitter.handleDeepLink({ link: "/cart" });
    expect(deepLinkHandler).toHaveBeenCalledTimes(count);
  });
});

describe("a tab that was never opened", () => {
  const load = vi.fn(async () => ({ default: Cart }));

  async function mount() {
    registerScreens(store, Provider, [{ TestScreen: { load, tabIndex: 4, marketplace: "food" } }]);
    // Gets the component from the fake host's registry, which does not yet load the screen's code.
    const Tab = await phone.navigation.screens.get(id)?.();
    if (!Tab) throw new Error("Not registered");
    render(<Tab componentId={id} />);
    return Tab;
  }

  beforeEach(() => load.mockReset().mockResolvedValue({ default: Cart }));

  test("hears each link once, and loads its screen when it is shown", async () => {
    await mount();
    EventEmitter.handleDeepLink({ link: "/cart" });
    expect(deepLinkHandler).toHaveBeenCalledTimes(1);
    // Event and navigator are cut off, which leaves the tab, the store and the marketplace key.
    expect(vi.mocked(deepLinkHandler).mock.lastCall?.slice(2)).toEqual([4, store, "food"]);
    expect(load).not.toHaveBeenCalled();
    await appear();
    expect(screen.getByText("cart")).toBeTruthy();
    expect(phone.navigation.mergeOptions).toHaveBeenCalledWith(
      id,
      expect.objectContaining({ topBar: expect.objectContaining({ title: { text: "My cart" } }) }),
    );
  });

  test("has its own top bar, also where another root has loaded its code", async () => {
    const Tab = await mount();
    await appear();
    // The second mount uses the same class, whose code is loaded by now. Clearing the mock makes
    // sure that the title below comes from that mount.
    cleanup();
    phone.navigation.mergeOptions.mockClear();
    render(<Tab componentId={id} />);
    await appear();
    expect(phone.navigation.mergeOptions.mock.lastCall?.[1].topBar?.title?.text).toBe("My cart");
  });

  test("offers another try when its code does not come", async () => {
    // Fails once only, so the try after the press gets the screen from `beforeEach`.
    load.mockRejectedValueOnce(new Error("offline"));
    await mount();
    await appear();
    await act(async () => screen.getByRole("button").click());
    expect(screen.getByText("cart")).toBeTruthy();
  });
});
