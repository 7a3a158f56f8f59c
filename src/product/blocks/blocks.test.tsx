/*
 * Tests the product blocks by what they render and by what they send to the store, the navigator
 * and analytics. Each test starts with a clock fixed at `now`, a fake platform, the app's texts
 * and a new store. Deal times are derived from that same instant, and `wait` moves the clock
 * forward. `show` mounts a block inside the store's Provider and returns its container.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import type { ReactNode } from "react";
import { Provider } from "react-redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { CustomerActions } from "../../account/CustomerActions";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { configureStore } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { appStore } from "../../store/appStore";
import type { Attachments, BuyingOptionData, ProductData } from "../ProductDetailData";
import { BuyingOption } from "./BuyingOption";
import { Deal, type DealProps } from "./Deal";
import { DeliveryText, type DeliveryTextProps } from "./DeliveryText";
import { DigitalAttach } from "./DigitalAttach";
import { DigitalAttachTag } from "./DigitalAttachTag";
import { ProductOffer } from "./ProductOffer";
import { TradeInBanner } from "./TradeInBanner";

/**
 * Stays replaced for the whole file. Clearing the mocks before each test forgets the calls but
 * keeps this empty implementation.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const now = Date.parse("2030-01-01T12:00:00Z");
/**
 * An ISO time relative to the fake clock: later(5000) is five seconds past noon.
 */
const later = (ms: number) => new Date(now + ms).toISOString();
/**
 * Advancing inside `act` lets the state updates set off by timers reach the page before the next
 * expectation reads it.
 */
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

let store: ReturnType<typeof configureStore>;

// The clock comes first, so later steps that read the time see `now`. The store is new for each
// test, so no cart or customer carries over, and it is set in appStore too, for code that does not
// use the Provider. Mocks are cleared last, so calls made during this setup do not count.
beforeEach(() => {
  vi.useFakeTimers({ now });
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  store = configureStore();
  appStore.set(store);
  vi.clearAllMocks();
});
afterEach(() => vi.useRealTimers());

const show = (content: ReactNode) => render(<Provider store={store}>{content}</Provider>).container;

// Up to 10 pieces are counted, more are given as a share: 11 of 200 is 5.5%, shown as 6%. A full
// stock stops at 99%, not 100%. A start that is no date, such as "soon", does not hold the deal
// back, and a gross or net of 0 shows nothing.
test.each<[DealProps, string]>([
  [{ gross: 200, net: 10 }, "10 left"],
  [{ gross: 200, net: 11 }, "6% left"],
  [{ gross: 200, net: 200 }, "99% left"],
  [{ gross: 200, net: 90, dealStarts: "soon" }, "45% left"],
  [{ gross: 200, net: 0 }, ""],
  [{ gross: 0, net: 90 }, ""],
])("a deal with %j says %j", (deal, text) => {
  expect(show(<Deal {...deal} expires={later(3600_000)} />).textContent).toContain(text);
  // This is what checks the rows with empty text, since every string contains the empty one.
  expect(screen.queryByRole("timer") !== null).toBe(text !== "");
});

test("a deal appears when it begins", async () => {
  // The deal starts at 5 s, and the test looks at 4 s and at 6 s, leaving a second on either side
  // for the timer to tick.
  const container = show(<Deal gross={20} net={5} dealStarts={later(5000)} expires={later(60_000)} />);
  await wait(4000);
  expect(container.textContent).toBe("");
  await wait(2000);
  expect(container.textContent).toContain("5 left");
});

/**
 * The rows below change one part at a time. With hours and minutes at 0 the deadline counts as
 * passed, although 9 seconds remain.
 */
const soon = { days: 0, hours: 2, minutes: 5, seconds: 9 };

// The last column is what follows "Tomorrow"; an empty one means that the estimate stands alone.
test.each<[string, Partial<DeliveryTextProps>, string]>([
  ["the shop's own goods have a deadline", { isExpress: true, timeDiff: soon }, "Order within 2 h 5 min"],
  ["a deadline days ahead hurries nobody", { isExpress: true, timeDiff: { ...soon, days: 1 } }, ""],
  [
    "a deadline that has passed is not said",
    { isExpress: true, timeDiff: { ...soon, hours: 0, minutes: 0 } },
    "",
  ],
  ["sellers have hours of their own", { timeDiff: soon }, ""],
  ["what is ordered is ordered", { isExpress: true, timeDiff: soon, showOrderEstimatedDelivery: true }, ""],
  [
    "a page says where to",
    { inPdp: true, isExpress: true, timeDiff: soon, cityName: "Dubai" },
    "Order within 2 h 5 min · to Dubai",
  ],
])("%s", (_, props, text) => {
  expect(show(<DeliveryText estimated_delivery="Tomorrow" {...props} />).textContent).toBe(`Tomorrow${text}`);
});

const offer = { offer_code: "a", sku_config: "Z1", price: 50, stock: 5, flags: ["marketplace"] };

test("a seller's offer goes into the cart once, however often it is pressed", () => {
  // The action is recorded and returned but not reduced, so the cart in the store stays as it was.
  // The block itself has to stop the second press.
  const dispatch = vi.spyOn(store, "dispatch").mockImplementation((action) => action);
  const navigator = fakeNavigator();
  show(<ProductOffer offer={offer} isSelectedOffer={false} onViewOffer={vi.fn()} navigator={navigator} />);
  const button = screen.getByRole("button", { name: "Add to cart" });
  // Both clicks share one `act`, so the button is not redrawn between them and cannot rely on
  // being shown as disabled.
  act(() => {
    button.click();
    button.click();
  });
  const sent = dispatch.mock.calls.map(([action]) => action as { type: string });
  // Comparing the whole list makes a second action of any type fail the test, not just a second
  // one for the cart.
  expect(sent).toEqual([
    expect.objectContaining({ type: "CART_ADD_PRODUCT", offerCode: "a", quantity: 1, data: {} }),
  ]);
});

test("nothing of a deal that is still to begin can be bought", () => {
  // All 9 pieces are still there and the start is a minute away, so it is the start alone that
  // locks the button.
  const locked = { ...offer, deal_starts: later(60_000), deal_stock_gross: 9, deal_stock_net: 9 };
  show(<ProductOffer offer={locked} isSelectedOffer onViewOffer={vi.fn()} navigator={fakeNavigator()} />);
  expect(screen.getByRole("button", { name: "Deal opens soon" })).toHaveProperty("disabled", true);
});

/**
 * Plans are looked up by offer code: the key `a` matches the offerCode given below.
 */
const plans = { a: [{ code: "care", options: [{ sku: "p", offer_code: "p", price: 49 }] }] };

// An empty object, an empty array and null all have to count as "no plan in the cart". Without an
// offer code and plans the tag is empty; with them it offers to add one.
test.each([[{}], [[]], [null]])("%j for the cart's plan is none, and one can be added", (cartAttachments) => {
  const tag = { cartAttachments: cartAttachments as object, navigator: fakeNavigator() };
  expect(show(<DigitalAttachTag {...tag} />).textContent).toBe("");
  show(<DigitalAttachTag {...tag} offerCode="a" productAttachments={plans} />);
  expect(screen.getByRole("button", { name: "Add a plan" })).toBeTruthy();
});

test("plans without a name, or that are still to come, are explained all the same", () => {
  // The plan has only a code and a link, with neither name nor options. The cast is needed because
  // the type does not admit such a plan.
  const attachments = { a: [{ code: "care", url: "/care" }] } as unknown as Attachments;
  const props = { offerCode: "a", navigator: fakeNavigator() };
  show(
    <DigitalAttach
      {...props}
      attachments={attachments}
      selectedAttachments={{}}
      onSelectAttachment={vi.fn()}
    />,
  );
  expect(screen.getByRole("button", { name: "Learn more" })).toBeTruthy();
  show(<DigitalAttachTag {...props} productAttachments={attachments} />);
  expect(screen.getByRole("button", { name: "Add a plan" })).toBeTruthy();
});

test("a way to buy has the look of the shop that sells it", () => {
  // The whole mark-up is compared, so a difference in style counts as much as one in text.
  const lookOf = (option: BuyingOptionData) =>
    show(<BuyingOption sku="Z1" buyingOptions={[option]} />).innerHTML;
  // Here mp_code and code disagree. The result must equal that of a plain "instant" option, which
  // shows that mp_code "zarninstant" outweighs "scheduled"; with mp_code "zarn" the look must
  // differ.
  const quick = lookOf({ mp_code: "zarninstant", code: "scheduled" });
  expect(quick).toBe(lookOf({ code: "instant" }));
  expect(quick).not.toBe(lookOf({ mp_code: "zarn", code: "scheduled" }));
});

test("an old device is traded in by customers who are signed in", () => {
  const navigator = fakeNavigator();
  const product = { sku: "Z1" } as ProductData;
  // Signing out first makes the press stop at the modal, so neither the report nor the overlay may
  // have happened yet.
  store.dispatch(CustomerActions.signOutSuccess());
  show(<TradeInBanner product={product} offer={offer} navigator={navigator} />);
  fireEvent.click(screen.getByRole("button"));
  expect(track).not.toHaveBeenCalled();
  expect(navigator.showOverlay).not.toHaveBeenCalled();

  interface Opened {
    passProps: Record<"onSuccess" | "onAssistantDone", () => void>;
  }
  // Reads the props of the latest call, so it has to be asked after the step that makes that call.
  const propsOf = (name: "push" | "showModal" | "showOverlay") =>
    (navigator[name].mock.lastCall as unknown as [Opened])[0].passProps;
  // Plays a successful sign-in. The interrupted press goes on by itself, without a second click on
  // the banner.
  propsOf("showModal").onSuccess();
  expect(track).toHaveBeenCalledWith("touch_tradein_button", { oc: "a", tep: "banner", qty: 1 });
  propsOf("showOverlay").onAssistantDone();
  // The match is exact: product and offer arrive, while the navigator and onAssistantDone are not
  // passed on.
  expect(propsOf("push")).toEqual({ product, offer });
});
