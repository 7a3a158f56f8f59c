/*
 * Renders the subscription screens and the block on the product's page against a fake server,
 * navigator and platform, and checks which requests go out, what is opened and what is shown after
 * an answer. `surroundings` signs a customer in and sets the first answers; tests then replace
 * entries of `server.replies` before the press that should meet them. Sheets and popups opened
 * through the fake navigator aren't rendered: a test takes their `passProps` from the navigator's
 * last call and calls the callbacks itself, as the sheet would.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { Text } from "react-native";
import { beforeEach, expect, onTestFinished, test, vi } from "vitest";
import type { MonthCalendarProps } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { later, Refused, type Reply } from "../../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { press, settle, show, showScreen } from "../../../../shell/testing/showScreen";
import { CustomerActions } from "../../../../src/account/CustomerActions";
import { InitUtil } from "../../../../src/account/InitUtil";
import { I18n } from "../../../../src/i18n/I18n";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { appStore } from "../../../../src/store/appStore";
import { DailyProductSubscription } from "./DailyProductSubscription";
import { DailySubscriptionCalendarScreen } from "./DailySubscriptionCalendarScreen/DailySubscriptionCalendarScreen";
import { DailySubscriptionCartScreen } from "./DailySubscriptionCartScreen/DailySubscriptionCartScreen";
import type { DailySubscriptionDay, DailySubscriptionsData } from "./DailySubscriptionData";
import { DailySubscriptionListScreen } from "./DailySubscriptionListScreen/DailySubscriptionListScreen";
import { DailySubscriptionSettingsScreen } from "./DailySubscriptionSettingsScreen/DailySubscriptionSettingsScreen";
import { DailySubscriptionSlotsScreen } from "./DailySubscriptionSlotsScreen/DailySubscriptionSlotsScreen";
import { DailySubscriptionSuccessScreen } from "./DailySubscriptionSuccessScreen/DailySubscriptionSuccessScreen";

/**
 * Subscriptions name a product by its sku alone, and the title comes from here. "Milk" on the
 * screen therefore means Z1, and "Eggs" means Z2.
 */
const skuEnricher = { Z1: { title: "Milk" }, Z2: { title: "Eggs" } };
/**
 * Serves as the loaded view and also as the answer to changes of the settings. Days 0 and 4 in
 * `dy` are read out as "Monday, Friday".
 */
const list: DailySubscriptionsData = {
  subCount: 1,
  isSubEnabled: true,
  subsProduct: [{ sku: "Z1", quantity: 2, subType: "weekly", subData: { dy: [0, 4], nt: 2 } }],
  skuEnricher,
  preferences: {
    selectedPaymentMethod: "cc_zarnpay",
    card: { ccType: "VISA", ccMasked: "**** 4242" },
    notifications: { email: true, sms: false },
    deliveryTimeSlot: { code: "8", name: "08:00 – 11:00", isChangeAllowed: false },
  },
  subPauseModalData: { reasons: [{ code: "away", name: "Away" }] },
};
/**
 * The count follows from the skus, so a day without any has a count of 0: it is known, but nothing
 * comes on it.
 */
const day = (deliveryDate: string, ...skus: string[]): DailySubscriptionDay => ({
  deliveryDate,
  count: skus.length,
  subs: skus.map((sku) => ({ sku, quantity: 2, isChangeAllowed: true })),
});

const surroundings = (answers: Record<string, Reply>) => ({
  marketplace: "daily" as const,
  actions: [CustomerActions.signInSuccess({ id: 1 })],
  answers,
});

// Vitest runs the function returned here after the test. The flag is static and would otherwise
// stay false for whatever runs next in the same module state.
beforeEach(() => {
  Marketplace._isDailyV2 = false;
  return () => {
    Marketplace._isDailyV2 = true;
  };
});

test("the list takes what a change answers, and reads itself again where that says nothing", async () => {
  const { server, navigator } = await showScreen(
    DailySubscriptionListScreen,
    {},
    surroundings({ subscription: { data: list } }),
  );
  expect(server.asked).toContain("get /sub-v1/subscription");
  expect(screen.getByRole("img", { name: "Monday, Friday" })).toBeTruthy();
  const edit = screen.getByRole("button", { name: /^Edit/ });
  // Both clicks come before anything can settle, as with a double tap, and still only one sheet
  // may open.
  for (const _finger of [1, 2]) fireEvent.click(edit);
  await settle();
  expect(navigator.showOverlay).toHaveBeenCalledOnce();
  const loads = () => server.asked.filter((asked) => asked === "get /sub-v1/subscription").length;
  const [sheet] = navigator.showOverlay.mock.lastCall ?? [];
  // Called without data, the callback tells the list nothing about the new state, so the list has
  // to load a second time.
  (sheet as { passProps: { onSuccess: () => void } }).passProps.onSuccess();
  await settle();
  expect(loads()).toBe(2);

  // This answer has content, so it becomes the new view as it is. The number of loads is still 2
  // at the end of the test.
  server.replies["subscription/Z1"] = { data: { subCount: 0, isSubEnabled: false } };
  await press(/^End the subscription/);
  // The sheet has long gone.
  await settle(600);
  await press("Change location");
  expect(navigator.showModal.mock.lastCall?.[0]).toMatchObject({
    screen: "zarn.DailyAddressSelectScreen",
    passProps: { isSubscription: true, subscriptionView: "product" },
  });
  expect(loads()).toBe(2);
});

test("the list shows what there is, also where the server doesn't count it", async () => {
  // Takes the two fields out of the copy, so that they are absent and not 0 or false. An absent
  // count mustn't be read as no subscriptions.
  const { subCount, isSubEnabled, ...bare } = list;
  await showScreen(DailySubscriptionListScreen, {}, surroundings({ subscription: { data: bare } }));
  expect(screen.getByText("Milk")).toBeTruthy();
  expect(screen.queryByText(/don't come/)).toBeNull();
});

test("who wants to know more of what a new subscription saves gets there past its popup", async () => {
  // Two navigators are needed to tell the popup's own from the one below it. The first must
  // dismiss the popup, and the page must be pushed on the second, where it stays once the popup
  // has gone.
  const parentNavigator = fakeNavigator();
  const subProduct = { ...list.subsProduct?.[0], subDiscount: { stages: [5], title: "Save" } };
  const { navigator } = await showScreen(
    DailySubscriptionSuccessScreen,
    { data: { subProduct, skuEnricher }, parentNavigator },
    surroundings({}),
  );
  await press(/5/);
  const [savings] = navigator.showOverlay.mock.lastCall ?? [];
  // Nobody reads it in less.
  await settle(600);
  (savings as { passProps: { onLearnMore: () => void } }).passProps.onLearnMore();
  await settle(600);
  expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
  expect(parentNavigator.push).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.DynamicLoaderScreen",
    passProps: { unstructured: "/auto-delivery" },
  });
});

// The last column says whether the "Calendar" button is there: a running pause takes it away, a
// coming one leaves it.
test.each([
  [true, "Your deliveries are paused", false],
  [false, "A break is coming up", true],
])("a pause that runs (%s) says %s", async (isActive, title, hasHeader) => {
  const subPause = { startDate: "2027-08-01", endDate: "2027-08-31", reasonCode: "away", isActive };
  // With empty preferences no way to pay is selected, and the list must ask for one during a pause
  // too.
  const unpaid = { ...list, subPause, preferences: {} };
  await showScreen(DailySubscriptionListScreen, {}, surroundings({ subscription: { data: unpaid } }));
  expect(screen.getByText(title)).toBeTruthy();
  expect(screen.getByText("01 Aug 2027 - 31 Aug 2027")).toBeTruthy();
  expect(screen.queryByRole("button", { name: "Calendar" }) !== null).toBe(hasHeader);
  expect(screen.getByRole("button", { name: /Choose how to pay/ })).toBeTruthy();
});

test("the week is read again once the server lets a day be changed no more, and not a moment sooner", async () => {
  // Fake timers in Vitest also replace `Date`, so the end computed below, the server's answer and
  // the waiting of the screen go by one clock.
  vi.useFakeTimers();
  // Registered at once, so that real timers come back even if an expectation below fails.
  onTestFinished(() => void vi.useRealTimers());
  // The end lies between two full seconds. A read at 5000 ms would come too early and get the same
  // end again.
  const end = Date.now() + 5400;
  const editingExpires = new Date(end).toISOString();
  // Computed anew for each request: before `end` the day carries `editingExpires`, and from then
  // on the spread of false adds nothing. The text can therefore only go if the week was read after
  // the end.
  const subsWeek = () => [{ ...day("2026-12-28", "Z1"), ...(Date.now() < end && { editingExpires }) }];
  await showScreen(
    DailySubscriptionCartScreen,
    {},
    surroundings({ subscription: () => ({ data: { subsWeek: subsWeek(), skuEnricher } }) }),
  );
  const text = I18n.t("daily_sub_edit_time");
  expect(screen.getByText(text)).toBeTruthy();
  await settle(6000);
  expect(screen.queryByText(text)).toBeNull();
});

test("the week keeps its day after a change, also when nothing comes on it any more", async () => {
  // The first day is empty on purpose: the screen must begin with the second, at index 1, as the
  // first on which something comes.
  const week = [day("2026-12-27"), day("2026-12-28", "Z1"), day("2026-12-31", "Z1", "Z2")];
  const { server } = await showScreen(
    DailySubscriptionCartScreen,
    {},
    surroundings({ subscription: { data: { subsWeek: week, skuEnricher } } }),
  );
  // Gives -1 if no day is checked, so an expected 1 also proves that there is a choice at all.
  const chosen = () =>
    screen.getAllByRole("radio").findIndex((cell) => cell.getAttribute("aria-checked") === "true");
  expect(chosen()).toBe(1);
  // The 28th is still in the answer but now empty. The choice must stay on it and not jump to the
  // 31st, which has deliveries.
  server.replies["schedule/Z1"] = { data: { subsWeek: [week[0], day("2026-12-28"), week[2]], skuEnricher } };
  await press(/^Leave out/);
  expect(server.bodies.at(-1)).toEqual({ deliveryDate: "2026-12-28", view: "week" });
  expect([chosen(), screen.queryByText("Nothing comes on this day") !== null]).toEqual([1, true]);

  await press(/31/, "radio");
  // Now the chosen 31st is missing and the only day left is empty. With no day to fall back on,
  // the text speaks of the week and no longer of the day.
  server.replies["schedule/Z2"] = { data: { subsWeek: [week[0]], skuEnricher } };
  await press(/^Leave out.*Eggs/);
  expect(screen.getByText("Nothing comes this week")).toBeTruthy();
});

// Prices come as numbers or as ready texts. 9.5 is written as 9.50, while "1,010.00" keeps its
// comma, which a plain conversion to a number would not survive. A missing price must leave no
// 0.00 behind.
test.each([
  ["on sale", { price: 10, salePrice: 9.5 }, ["9.50", "10.00"]],
  ["on sale, in texts", { price: "1,010.00", salePrice: "9.50" }, ["9.50", "1,010.00"]],
  ["without a sale price", { price: 10, salePrice: "" }, ["10.00"]],
  ["without any", { price: "", salePrice: null }, []],
])("a product %s says no more than is known", async (_case, prices, expected) => {
  const subs = [{ sku: "Z1", quantity: 1, ...prices }];
  const subsWeek = [{ deliveryDate: "2026-12-28", count: 1, subs }];
  await showScreen(
    DailySubscriptionCartScreen,
    {},
    surroundings({ subscription: { data: { subsWeek, skuEnricher } } }),
  );
  // Collects whatever looks like a price in the order of the page, so the sale price has to stand
  // before the regular one, and a stray extra price fails the test.
  expect(screen.queryAllByText(/\d\.\d\d/).map((price) => price.textContent?.trim())).toEqual(expected);
});

test("changes of two products follow one another, so that the last answer knows of both", async () => {
  const week = [day("2026-12-28", "Z1", "Z2")];
  // Keeps the answer for Z1 back until the second change has been asked for.
  const first = later();
  const { server } = await showScreen(
    DailySubscriptionCartScreen,
    {},
    surroundings({ "schedule/Z1": first.reply, subscription: { data: { subsWeek: week, skuEnricher } } }),
  );
  await press(/^Leave out.*Milk/);
  await press(/^Leave out.*Eggs/);
  const sent = () => server.asked.filter((asked) => asked.includes("schedule"));
  // The press on Eggs has sent nothing yet: its change waits for the answer to the first.
  expect(sent()).toEqual(["post /sub-v1/schedule/Z1"]);
  // Has to be set before the first answer is given, since that answer lets the waiting request go
  // out.
  server.replies["schedule/Z2"] = { data: { subsWeek: [day("2026-12-28")], skuEnricher } };
  // This answer still lists Z2, as the server doesn't know of the second change yet. If both
  // requests ran side by side and this one came last, Eggs would be back on the page.
  first.answer({ data: { subsWeek: [day("2026-12-28", "Z2")], skuEnricher } });
  await settle();
  expect([sent().length, screen.queryByText("Nothing comes this week") !== null]).toEqual([2, true]);
});

test("the calendar moves within its dates, and shows the first deliveries of another month", async () => {
  const phone = fakePlatform();
  let calendar: MonthCalendarProps | undefined;
  // Stands in for the native calendar and keeps the props of the latest render, so that the test
  // can press a day or change the month through them. Its text tells whether there is an arrow to
  // a next month.
  phone.views.MonthCalendar = (props: MonthCalendarProps) => {
    calendar = props;
    return <Text>{props.renderArrow("next") ? "next" : "last"}</Text>;
  };
  // Only December is in 2026 here; another number falls in 2027. `dateMin` and `dateMax` stay the
  // same for both months, as they bound the calendar and not the month.
  const month = (number: number, ...days: DailySubscriptionDay[]) => ({
    data: {
      subsCalendar: {
        month: number,
        year: number === 12 ? 2026 : 2027,
        dateMin: "2026-11-01",
        dateMax: "2027-01-31",
        subsDates: Object.fromEntries(days.map((one) => [one.deliveryDate, one])),
      },
      skuEnricher,
    },
  });
  // The 31st is put in before the 28th. Milk on the page thus shows that the earliest date is
  // chosen, and not the first one in the record.
  const { server } = await showScreen(
    DailySubscriptionCalendarScreen,
    {},
    { ...surroundings({ subscription: month(12, day("2026-12-31", "Z2"), day("2026-12-28", "Z1")) }), phone },
  );
  expect(screen.getByText("Milk")).toBeTruthy();
  // Nothing is recorded for the 30th, yet it can be chosen. It is then marked beside the two days
  // with deliveries.
  calendar?.onDayPress("2026-12-30");
  await settle();
  expect(screen.getByText("Nothing comes on this day")).toBeTruthy();
  expect(Object.keys(calendar?.markedDates ?? {}).sort()).toEqual(["2026-12-28", "2026-12-30", "2026-12-31"]);

  const get = vi.fn(() => month(1, day("2027-01-04", "Z2")));
  server.replies.subscription = get;
  calendar?.onMonthChange(1, 2027);
  await settle();
  // January is the month of `dateMax`, so the arrow to the next one is gone.
  expect([calendar?.month, screen.queryByText("last") !== null]).toEqual(["2027-01-01", true]);
  expect(screen.getByText("Eggs")).toBeTruthy();
});

test("settings send what changes, and end with a pause", async () => {
  const onUpdate = vi.fn();
  const { server, navigator, phone } = await showScreen(
    DailySubscriptionSettingsScreen,
    { subscriptionInfo: list, onUpdate },
    surroundings({ "customer-preference": { data: list }, "subscription/pause": { data: list } }),
  );
  // The time slot in `list` has `isChangeAllowed: false`, so there is no button to change it.
  expect(screen.queryByRole("button", { name: /^Change/ })).toBeNull();
  expect(screen.getByText(/Card ending in.*4242/)).toBeTruthy();
  await press("Remind me before each delivery", "switch");
  await press("By SMS", "checkbox");
  // The switch turns both kinds off. The second request starts again from email on, because the
  // server answered the first with `list`, where email is true; what was sent before doesn't
  // count.
  expect(server.bodies).toEqual([
    { notifications: { email: false, sms: false } },
    { notifications: { email: true, sms: true } },
  ]);
  expect(onUpdate).toHaveBeenCalledTimes(2);

  await press("Take a break");
  // The dates are picked one after the other, each through its own overlay. The calendar opens
  // through the platform's navigation and not the screen's navigator, hence the props nested under
  // `component`.
  for (const [field, date] of [
    [/^From/, "2027-08-01"],
    [/^Until/, "2027-08-31"],
  ] as const) {
    await press(field);
    const [layout] = phone.navigation.showOverlay.mock.lastCall ?? [];
    const { onSelectDate } = (
      layout as { component: { passProps: { onSelectDate: (date: string) => void } } }
    ).component.passProps;
    // Hands over the date as a tap in the calendar would; the field must have taken it before the
    // next one is pressed.
    onSelectDate(date);
    await settle();
  }
  await press("Pause my deliveries");
  // The test chooses no reason: "away" is the only one that `list` offers, and it is sent.
  expect(server.bodies.at(-1)).toEqual({
    startDate: "2027-08-01",
    endDate: "2027-08-31",
    reasonCode: "away",
  });
  // Two changes of notifications and the pause make three updates, but only the pause closes the
  // screen.
  expect(onUpdate).toHaveBeenCalledTimes(3);
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
});

// The credit is a text with a comma for thousands. `Number("1,250.50")` is NaN, so a plain
// conversion would hide a credit that exists, while a bare check for a text would show "0.00".
test.each([
  ["0.00", false],
  ["1,250.50", true],
])("settings speak of credits of %j: %s", async (availableCredit, isShown) => {
  const preferences = { ...list.preferences, availableCredit } as never;
  await showScreen(
    DailySubscriptionSettingsScreen,
    { subscriptionInfo: { ...list, preferences }, onUpdate: vi.fn() },
    surroundings({}),
  );
  expect(screen.queryByText(/1,250\.50/) !== null).toBe(isShown);
});

// The same sheet changes the time of one date or the general preference, and the prop that says
// which is sent along with the code.
test.each([
  [{ deliveryDate: "2026-12-28" }, { deliveryDate: "2026-12-28" }],
  [{ isPreference: true }, { isPreference: true }],
])("another time with %j", async (props, sent) => {
  const onUpdateSuccess = vi.fn();
  // The times include one that isn't available and a null, which the sheet has to get over. The
  // first has no `isAvailable` at all.
  const deliverySlots = [
    { code: "8", name: "08:00" },
    { code: "11", name: "11:00", isAvailable: false },
    null,
    { code: "16", name: "16:00", isAvailable: true },
  ];
  // The plural path answers the load of the times, the singular one the save, whose data goes to
  // `onUpdateSuccess` unchanged.
  const { server, navigator } = await showScreen(
    DailySubscriptionSlotsScreen,
    { selectedTimeCode: "8", onUpdateSuccess, ...props },
    surroundings({
      "delivery-time-slots": { data: { deliverySlots } },
      "delivery-time-slot": { data: list },
    }),
  );
  for (const time of [/11:00/, /16:00/]) await press(time, "radio");
  await press("Deliver then");
  await settle(400);
  expect(server.bodies.at(-1)).toEqual({ deliveryTimeSlotCode: "16", ...sent });
  expect(onUpdateSuccess).toHaveBeenCalledExactlyOnceWith(list);
  expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
});

const productBlock = async (subscription: object | undefined, answers: Record<string, Reply>) => {
  // Builds the same element with another `isActiveScreen`, so that a rerender acts as leaving the
  // page and coming back, with the block's state kept.
  const block = (isActiveScreen: boolean) => (
    <DailyProductSubscription
      product={{ sku: "Z1", subscription }}
      offer={{ sku_config: "Z1", offer_code: "o1" }}
      navigator={shown?.navigator as never}
      isActiveScreen={isActiveScreen}
    />
  );
  // `block` reads this when it is called. The first render therefore gets no navigator, and the
  // real one arrives with the first `setActive`.
  let shown: Awaited<ReturnType<typeof show>> | undefined;
  shown = await show(block(true), surroundings(answers));
  return { ...shown, setActive: (isActive: boolean) => shown?.rerender(block(isActive)) };
};
const discount = { stages: [5, 10] };

// The four booleans follow the order of `texts` below. The last number is how many subscription
// requests one visit makes: one for a product that can be subscribed and one for a product that
// can be scheduled, so both together make 2.
test.each([
  ["nothing is known", undefined, {}, [false, false, false, false], 0],
  ["it saves nothing", { is_subscribable: true, sub_discount: {} }, {}, [false, false, false, false], 1],
  [
    "it can be subscribed",
    { is_subscribable: true, sub_discount: discount },
    {},
    [true, false, false, false],
    1,
  ],
  ["it can come once", { is_schedulable: true }, {}, [false, true, false, false], 1],
  [
    "it is subscribed and scheduled",
    { is_subscribable: true, is_schedulable: true, sub_discount: discount },
    {
      "subscription/Z1": {
        data: { subProduct: { subData: { nt: 1 }, deliverySlot: { deliveryDateParam: "Monday" } } },
      },
      "next-schedule/Z1": { is_next_delivery: true, data: { msgTitle: "On its way" } },
    },
    [false, false, true, true],
    2,
  ],
])("the product's page, where %s", async (_case, subscription, answers, expected, requests) => {
  const { server, setActive } = await productBlock(subscription, answers);
  await settle();
  const texts = ["Subscribe and save", "Get it once", "Next automatic delivery", "On its way"];
  expect(texts.map((text) => screen.queryByText(text) !== null)).toEqual(expected);
  const asked = () => server.asked.filter((path) => path.includes("sub-v1")).length;
  expect(asked()).toBe(requests);
  // Going away asks for nothing and coming back asks for the same again, which doubles the number:
  // 2 becomes 4, and 0 stays 0.
  for (const isActive of [false, true]) {
    setActive(isActive);
    await settle();
  }
  expect(asked()).toBe(2 * requests);
});

test("a failure leaves what the product's page knew", async () => {
  const subscribed = {
    data: { subProduct: { subData: { nt: 1 }, deliverySlot: { deliveryDateParam: "Monday" } } },
  };
  const { server, setActive } = await productBlock(
    { is_subscribable: true, sub_discount: discount },
    { "subscription/Z1": subscribed },
  );
  // Replaced after the first load, so only the second visit fails, and what the first one showed
  // has to survive it.
  server.replies["subscription/Z1"] = new Refused("Down", 500);
  for (const isActive of [false, true]) {
    setActive(isActive);
    await settle();
  }
  expect(screen.getByText("Next automatic delivery")).toBeTruthy();
});

// The number counts overlays: the form is the first, and the success popup makes it 2. Whoever has
// left the shop or the account in between must stay at 1.
test.each([
  ["is still there", () => undefined, 2],
  ["has gone to another shop", () => (Marketplace._selectedMarketplace = "zarn"), 1],
  ["has signed out", () => appStore.dispatch(CustomerActions.signOutSuccess()), 1],
])("who closed the sheet and %s hears of the subscription only there", async (_case, leave, overlays) => {
  // Skips the questions about the customer and goes straight to the third argument, which opens
  // the sheet.
  vi.spyOn(InitUtil, "handleRequiredInfo").mockImplementation((_navigator, _retry, go) => go());
  const { navigator, setActive } = await productBlock({ is_subscribable: true, sub_discount: discount }, {});
  // Renders once more so that the block gets its navigator, which was still undefined in the first
  // render.
  setActive(true);
  await press("Subscribe");
  const [sheet] = navigator.showOverlay.mock.lastCall ?? [];
  // Leaving has to come after the sheet was opened and before its answer, since `subscribe` notes
  // the customer's id on opening and compares it when the answer comes.
  await act(async () => void leave());
  await act(async () =>
    (sheet as { passProps: { onSuccess: (data: object) => void } }).passProps.onSuccess({}),
  );
  expect(navigator.showOverlay).toHaveBeenCalledTimes(overlays);
});
