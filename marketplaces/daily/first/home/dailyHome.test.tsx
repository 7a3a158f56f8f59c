/*
 * Tests the daily home through what the customer sees and what reaches the server, the navigator
 * and the store. Components are drawn with a fake navigator, phone and server; a test names its
 * answers by path and seeds the store with real actions. The video tests replace the phone's
 * player by one that draws nothing and lets the test fire its events. The marketplace's static
 * fields are shared by the tests, so they are set before and put back after each one.
 */
import { act, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { VideoProps } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { Refused, type Reply } from "../../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { followUncaught } from "../../../../shell/testing/followUncaught";
import { press, settle, show, showScreen } from "../../../../shell/testing/showScreen";
import { CustomerActions } from "../../../../src/account/CustomerActions";
import { AddressActions } from "../../../../src/address/AddressActions";
import { CartActions } from "../../../../src/cart/CartActions";
import type { CartData } from "../../../../src/cart/CartData";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { TabBarItemIndex } from "../../../../src/marketplace/TabBarItemIndex";
import type { DailySpendings } from "../DailySpendings";
import { DailyGlobalInfo } from "./DailyGlobalInfo";
import { DailyMonthlySpendingsScreen } from "./DailyMonthlySpendingsScreen/DailyMonthlySpendingsScreen";
import { DailyMyItems } from "./DailyMyItems";
import { DailyMyItemsScreen } from "./DailyMyItemsScreen/DailyMyItemsScreen";
import { DailyVideoBanner } from "./DailyVideoBanner";
import {
  DailyVideoBannerScreen,
  type DailyVideoBannerScreenProps,
} from "./DailyVideoBannerScreen/DailyVideoBannerScreen";

beforeEach(() => {
  Marketplace._isDailyV2 = false;
});
// These statics outlive a test. Without putting them back, the order of the tests would decide
// their results.
afterEach(() => {
  Marketplace._isDailyV2 = true;
  Marketplace._selectedMarketplace = "zarn";
  vi.useRealTimers();
});

const marketplace = "daily";
const signedIn = CustomerActions.signInSuccess({ id: 1 });
const withCart = (cart: CartData) => CartActions.getCartDataSuccess(cart);

const slot = {
  deliveryDate: "2031-05-01",
  deliveryDateParam: "Today",
  deliveryTimeSlotName: "8-11",
  deliverySlotExpires: "2031-05-01T04:00:00Z",
};
// The columns are the case, the cart, the texts that must be there and those that must not. The
// instant message carries markup, and "15" is found as a text of its own, so the tags aren't shown
// as letters.
test.each<[string, CartData, string[], string[]]>([
  ["with a time", { headerDeliverySlot: slot }, ["Earliest delivery", "8-11"], ["No times left"]],
  [
    "at once",
    { headerDeliverySlot: { ...slot, instantDeliveryMessage: "In <b>15</b> minutes" } },
    ["15"],
    ["Earliest delivery"],
  ],
  ["without a time", { headerDeliverySlot: {} }, ["No times left"], ["Earliest delivery"]],
  [
    "by itself",
    { headerDeliverySlot: slot, experience: "AUTO_CHECKOUT" },
    ["We order for you in"],
    ["Earliest delivery", "No times left"],
  ],
])("the head of the home says when groceries come %s", async (_, cart, there, absent) => {
  await show(<DailyGlobalInfo navigator={fakeNavigator()} />, { marketplace, actions: [withCart(cart)] });
  // The second argument of `expect` names the text in the failure, which a loop would otherwise
  // hide.
  for (const text of there) expect(screen.queryByText(text), text).not.toBeNull();
  for (const text of absent) expect(screen.queryByText(text), text).toBeNull();
});

test.each([
  ["who has a default address chooses among the known ones", true, "zarn.DailyAddressSelectScreen"],
  ["who has none looks for the place on the map", undefined, "zarn.InitMapScreen"],
])("%s", async (_, defaultShipping, screenName) => {
  const navigator = fakeNavigator();
  // In both cases the address exists; just the default mark differs, and that alone decides what
  // the header says and where the press leads.
  const addresses = [{ id: 1, area: "Marina", defaultShipping }];
  await show(<DailyGlobalInfo navigator={navigator} />, {
    marketplace,
    actions: [AddressActions.getAddressesSuccess(addresses)],
  });
  expect(screen.queryByText("Marina") !== null).toBe(Boolean(defaultShipping));
  await press(/Deliver to/);
  expect(navigator.showModal).toHaveBeenCalledWith(expect.objectContaining({ screen: screenName }));
});

/**
 * `url` and `sku` make up the path that a later test expects: `milk` and `M1` give `/milk/M1/p`.
 */
const hits = [
  { sku: "M1", url: "milk", offer_code: "o1", brand: "Farm", name: "Milk", price: 10, sale_price: 9.7 },
];
const banner = { image_url: "https://cdn.example/a.png", link_url: "/fresh" };
/**
 * Two requests stand behind the block: the first names the SKUs, the second finds their products.
 * Giving the replies separately lets a test fail either one.
 */
const showMyItems = (items: Reply, found: Reply = { hits }) => {
  const navigator = fakeNavigator();
  return show(<DailyMyItems navigator={navigator} />, {
    marketplace,
    navigator,
    actions: [signedIn],
    answers: { "frequent-items": items, "api/search": found },
  });
};

test("what is often bought can be opened again, with its offer", async () => {
  // The `null` among the SKUs must not keep the milk from being shown.
  const { navigator } = await showMyItems({ sku_list: ["M1", null], promo_banner: banner });
  // The banner came along with the products and has to stay out.
  expect(screen.queryByRole("link", { name: "Offer" })).toBeNull();
  await press(/Farm Milk/, "link");
  expect(navigator.push).toHaveBeenCalledWith({
    screen: "zarn.DynamicLoaderScreen",
    passProps: { unstructured: "/milk/M1/p", offerCode: "o1", recommendationToken: undefined },
  });
  await press("See all", "link");
  expect(navigator.switchToTab).toHaveBeenCalledWith(TabBarItemIndex.DAILY_MY_ITEMS);
});

// The last column says whether a banner with a link remains. The second case matters most: SKUs
// are known but the search is refused, and the banner still takes over. In the last two there is
// neither a product nor a banner.
test.each<[string, Reply, Reply, boolean]>([
  ["has bought nothing", { sku_list: [], promo_banner: banner }, {}, true],
  ["can't be shown it", { sku_list: ["M1"], promo_banner: banner }, new Refused(""), true],
  ["is shown a banner that leads nowhere", { promo_banner: { ...banner, link_url: null } }, {}, false],
  ["asks in vain", new Refused("No"), {}, false],
  ["gets no answer worth the name", null, {}, false],
])("who %s sees no products", async (_, items, found, hasLink) => {
  const { navigator } = await showMyItems(items, found);
  expect(screen.queryByText("Order again")).toBeNull();
  const link = screen.queryByRole("link", { name: "Offer" });
  expect(link !== null).toBe(hasLink);
  // The rows without a link end here; there is nothing to press.
  if (!link) return;
  await press("Offer", "link");
  expect(navigator.push).toHaveBeenCalledWith(
    expect.objectContaining({ passProps: { unstructured: "/fresh" } }),
  );
});

test("a press on the tab loads anew what the customer was last looking at", async () => {
  const navigator = fakeNavigator();
  // The refused answer gives the first tab a text to wait for, which proves that it was in front
  // before the change to the orders.
  const { server, phone } = await showScreen(
    DailyMyItemsScreen,
    {},
    { marketplace, navigator, actions: [signedIn], answers: { "frequent-items": new Refused("Not now") } },
  );
  expect(screen.getByText("Not now")).toBeTruthy();
  await press("Orders", "tab");
  // Counted after the orders have loaded once, so that what follows is measured by itself.
  const before = server.asked.length;
  // The listener ignores a screen that is in view, so it has to be gone before the tab is selected
  // again.
  act(navigator.disappear);
  const select = (rootComponentIds: string[]) =>
    act(() =>
      phone.navigation.emit.tabSelected({
        selectedTabIndex: TabBarItemIndex.DAILY_MY_ITEMS,
        unselectedTabIndex: 0,
        bottomTabsId: "tabs",
        rootComponentIds,
      }),
    );
  // The right index, but a foreign id in third place: nothing may be asked.
  select(["home", "categories", "of another marketplace"]);
  await settle();
  expect(server.asked).toHaveLength(before);
  // Now the third id is that of the screen under test.
  select(["home", "categories", "screen"]);
  await settle();
  // One request, and for the orders: the items' list is no longer mounted, so its ref is null and
  // it isn't loaded along.
  expect(server.asked.slice(before)).toEqual(["get /order-api/order"]);
});

/**
 * Half as high as it is wide, so the large player turns it.
 */
const homeVideo = { code: "v1", videoUrl: "https://cdn.example/v.mp4", linkUrl: "/fresh", aspectRatio: 0.5 };
/** A phone whose player does what the test says. */
function withPlayer() {
  const phone = fakePlatform();
  const seek = vi.fn();
  // Holds the props of the latest drawing, so events reach the current handlers and not those of
  // an earlier render.
  let shown: VideoProps | undefined;
  phone.views = {
    ...phone.views,
    Video: (props: VideoProps) => {
      shown = props;
      // Plays the part of the native view, which would fill the ref; without it a jump to a second
      // would have no target.
      if (props.ref && typeof props.ref === "object") props.ref.current = { seek };
      return null;
    },
  };
  // Meaningful once the video has been drawn; before that the cast hides an `undefined`.
  const player = () => shown as Required<VideoProps>;
  // Until the loading is reported, the small player stays invisible, so most video tests start
  // with this.
  const load = () => act(() => player().onLoad({ duration: 61.4, naturalSize: { width: 2, height: 1 } }));
  return { phone, seek, player, load };
}
/**
 * Requests and bodies are kept in step, so the index of a body finds the path it was sent to.
 */
const notices = ({ asked, bodies }: { asked: string[]; bodies: unknown[] }) =>
  bodies.filter((_, index) => asked[index]?.endsWith("daily-close-home-video"));

test("the small video says what is left of it, and goes on where the large one has stopped", async () => {
  const navigator = fakeNavigator();
  const { phone, seek, player, load } = withPlayer();
  await show(<DailyVideoBanner navigator={navigator} />, {
    marketplace,
    phone,
    navigator,
    actions: [withCart({ homeVideo })],
  });
  // The small video starts without sound.
  expect(player().muted).toBe(true);
  load();
  // 4.6 seconds of 61.4 have run, which leaves 00:56. The large player is then given 5, so the
  // position is rounded on its way.
  act(() => player().onProgress({ currentTime: 4.6 }));
  expect(screen.getByText("00:56")).toBeTruthy();
  await press("Show the video on the whole screen");
  // The fake navigator doesn't cover the home by itself; this plays what a modal over it causes.
  act(navigator.disappear);
  expect(screen.queryByText("00:56")).toBeNull();
  const [{ passProps }] = navigator.showModal.mock.lastCall as unknown as [
    { passProps: DailyVideoBannerScreenProps },
  ];
  expect(passProps).toMatchObject({ currentTime: 5, end: false });
  act(() => passProps.onClose(20));
  // Coming back mounts a new player, which has to load again before it can be sent to second 20.
  load();
  expect(seek).toHaveBeenLastCalledWith(20);
});

test("the small video stays where the large one can't load", async () => {
  const uncaught = followUncaught();
  const navigator = fakeNavigator();
  // Stands for a modal whose code couldn't be fetched.
  navigator.showModal.mockRejectedValue(new Error("No code"));
  const { phone, load } = withPlayer();
  await show(<DailyVideoBanner navigator={navigator} />, {
    marketplace,
    phone,
    navigator,
    actions: [withCart({ homeVideo })],
  });
  load();
  await press("Show the video on the whole screen");
  // The press hid the small player and the failure brought it back as a new one, which reports its
  // loading anew.
  load();
  expect(screen.getByRole("button", { name: "Close" })).toBeTruthy();
  // The error is passed on once after the small player is restored, neither swallowed nor doubled.
  expect(uncaught).toHaveBeenCalledOnce();
});

test("who leaves the home has seen enough of the video", async () => {
  const navigator = fakeNavigator();
  const { phone, load } = withPlayer();
  await show(<DailyVideoBanner navigator={navigator} />, {
    marketplace,
    phone,
    navigator,
    actions: [withCart({ homeVideo })],
  });
  load();
  act(navigator.disappear);
  // Coming back isn't enough to bring the video back; that takes a call of `resume`, which the
  // large player makes.
  act(navigator.appear);
  expect(screen.queryByRole("button")).toBeNull();
});

// The columns are the button, the method named in the notice, and how many pages the home's
// navigator opens.
test.each([
  ["Close", "cross", 0],
  ["Learn more", "learn", 1],
])("%s ends the video for good, also where the notice is refused", async (name, closeMethod, pages) => {
  const parentNavigator = fakeNavigator();
  const { phone, player, load } = withPlayer();
  // The small player had reached its end, so the large one begins at 0 and not at 7. The refused
  // notice shows that the customer's choice doesn't depend on the server.
  const { server, store } = await showScreen(
    DailyVideoBannerScreen,
    { onClose: vi.fn(), parentNavigator, currentTime: 7, end: true },
    {
      marketplace,
      phone,
      actions: [withCart({ homeVideo })],
      answers: { "daily-close-home-video": new Refused("") },
    },
  );
  load();
  act(() => player().onProgress({ currentTime: 3 }));
  // The controls are hidden at first; the error below brings them up, so a video that fails can
  // still be closed.
  expect(screen.queryByRole("button", { name })).toBeNull();
  act(() => player().onError());
  await press(name);
  await settle(10);
  // Exactly one notice, with the second last reported by the player and not the 7 it was opened
  // with.
  expect(notices(server)).toEqual([
    { code: "v1", data: { screenSize: "large", closeMethod, timeElapsed: 3 } },
  ]);
  expect(store.getState().cart.homeVideo).toBeUndefined();
  expect(parentNavigator.push).toHaveBeenCalledTimes(pages);
});

/**
 * Amounts come as texts and as numbers, and one has a fraction, so the comparisons have to convert
 * them first.
 */
const tiers = [
  { targetSpending: "150.9", credits: "25.00" },
  { targetSpending: 400, credits: "60.00" },
  { targetSpending: 800, credits: "150.00" },
];
const openSpendings = async (spendings: DailySpendings) => {
  const shown = await showScreen(
    DailyMonthlySpendingsScreen,
    {},
    { marketplace, answers: { "order-api/spendings": spendings } },
  );
  // Matches whole texts, so "400" isn't found inside a longer sentence.
  const count = (text: string) => screen.queryAllByText(text).length;
  return { ...shown, count };
};

// The first column is the place of the next reward, the second how many are earned. With next at 1
// the limit is 60: 25 lies below it and is earned, 60 itself isn't. `undefined` means that nothing
// more can be reached, which earns all three.
test.each([
  [0, 0],
  [1, 1],
  [2, 2],
  [undefined, 3],
])("with the next reward %s, %i are earned", async (next, earned) => {
  const nextTier =
    next === undefined ? { credits: 150, isUpgradable: false } : { ...tiers[next], isUpgradable: true };
  const { count } = await openSpendings({
    currentMonth: { month: "May", spending: "1200.5", tiers, nextTier },
  });
  expect(count("Earned")).toBe(earned);
  expect(count("Get back")).toBe(3 - earned);
  expect(count("400")).toBe(1);
  // The figure is drawn in two texts, the whole part and the fraction, and 1200.5 is filled up to
  // two digits.
  expect([count("1,200"), count(".50")]).toEqual([1, 1]);
  // The bar ends at the last target, 800, even though 1200.5 has been spent.
  expect(screen.getByRole("progressbar").getAttribute("aria-valuemax")).toBe("800");
});

test("one month is open at a time, and one without orders never", async () => {
  // Without an order number the month has no orders, which is what keeps it shut.
  const month = (name: string, orderNr?: string) => ({
    month: name,
    year: 2030,
    numOrders: orderNr ? 1 : 0,
    orders: orderNr ? [{ orderNr, displayDate: "1", spending: 5 }] : [],
  });
  const { navigator, count } = await openSpendings({
    currentMonth: null,
    monthlySpendings: [month("May", "D5"), month("April", "D4"), month("March")],
  });
  // Gathers the state of the three headers in one line, in the order in which they are shown.
  const opened = () =>
    screen
      .getAllByRole("button", { name: /2030/ })
      .map((header) => header.getAttribute("aria-expanded"))
      .join(" ");
  expect(opened()).toBe("true false false");
  // There is no current month, hence no rewards, although the earlier months are listed.
  expect(count("Your rewards")).toBe(0);
  await press("Order D5", "link");
  expect(navigator.push).toHaveBeenCalledWith({
    screen: "zarn.DailyOrderDetailsScreen",
    passProps: { orderNumber: "D5" },
  });
  await press(/April/);
  expect(opened()).toBe("false true false");
  // March has no orders: the press neither opens it nor closes April.
  await press(/March/);
  expect(opened()).toBe("false true false");
  // A second press closes the open month, so having none open is possible too.
  await press(/April/);
  expect(opened()).toBe("false false false");
});
