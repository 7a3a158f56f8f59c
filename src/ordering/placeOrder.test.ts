/*
 * Drives placing and following an order from the button press to its end, with the clock and the
 * platform faked and alerts caught. A test sets what the server will say in `answers` and whether
 * the customer still looks in `isHere`, starts an order, then moves the clock by hand. It judges
 * the result by three things: the end that comes back, the alerts shown, and the orders still
 * remembered for the signed-in customer. The setup before each test renews the shared variables,
 * so a test may change them freely.
 */
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { CustomerActions } from "../account/CustomerActions";
import { configureStore } from "../app/configureStore";
import { I18n } from "../i18n/I18n";
import { EventEmitter } from "../links/EventEmitter";
import { openPayment } from "../marketplace/openPayment";
import { appStore } from "../store/appStore";
import { kinds } from "./kinds";
import type { OrderEnd, OrderKind, Standing } from "./OrderKind";
import { followOrder, placeOrder, refusalOf } from "./placeOrder";
import { texts } from "./texts";
import { unsettledOrders } from "./unsettledOrders";

interface TopUp {
  number: string;
  standing: Standing;
}

let phone: FakePlatform;
let isHere: boolean;
/** What the server says to each question; the last answer stays. */
let answers: (Standing | Error)[];
const lost = new Error("No answer");

/**
 * Has neither `askBasket` nor `listOrders`, so a lost order of this kind can't be searched for;
 * tests that need a search spread one in. The pace of 1000 lets several questions fit into the
 * five seconds that `endOf` grants by default.
 */
const topUps: OrderKind<TopUp> = {
  // Not in the table: nobody else asks about them.
  name: "ticket",
  getStatus: vi.fn(async (number) => {
    const answer = (answers.length > 1 ? answers.shift() : answers[0]) ?? "unknown";
    if (answer instanceof Error) throw answer;
    return { data: { number, standing: answer } };
  }),
  standingOf: ({ standing }) => standing,
  reasonOf: () => "Card expired",
  linkTo: (number) => `/top-ups/${number}`,
  pace: 1000,
};
/**
 * Reads the variable at each call, so a test can have the customer leave in the middle of an
 * order.
 */
const visit = { isHere: () => isHere };
/**
 * `more` is spread last and can add `pay` or `openPage`. As `orderOf` hands the answer on
 * unchanged, its standing counts as the first news of the order, before `getStatus` is asked.
 */
const order = (send: () => Promise<{ data: TopUp }>, kind = topUps, more = {}) =>
  placeOrder(kind, {
    ...visit,
    send,
    numberOf: ({ number }) => number,
    orderOf: (answer) => answer,
    ...more,
  });
const answer = (standing: Standing) => async () => ({ data: { number: "T1", standing } });

/**
 * Starts listening, moves the clock, and gives back what has arrived by then. The marker "still
 * waiting" is needed because `undefined` is a real result of `placeOrder` and `followOrder`.
 */
async function endOf(work: Promise<OrderEnd<TopUp> | undefined>, seconds = 5) {
  let end: OrderEnd<TopUp> | undefined | "still waiting" = "still waiting";
  void work.then((value) => {
    end = value;
  });
  await vi.advanceTimersByTimeAsync(seconds * 1000);
  return end;
}
const left = () => unsettledOrders.list(unsettledOrders.owner());
const alerted = () => vi.mocked(Alert.alert).mock.calls.map(([title]) => title);
const signIn = (id: string) => appStore.dispatch(CustomerActions.signInSuccess({ id }));

// The fake clock comes first, so that every `Date.now()` and timer after it follows the test.
// Signing in as C1 makes "C1:" the owner, the key under which tests put earlier orders.
beforeEach(() => {
  vi.useFakeTimers();
  phone = fakePlatform();
  providePlatform(phone);
  I18n.configure(texts);
  appStore.set(configureStore());
  signIn("C1");
  isHere = true;
  answers = ["placed"];
  vi.spyOn(Alert, "alert").mockReturnValue(undefined);
});
// Moving the clock by 0 lets work that is already due finish before the check. Each test thereby
// also proves that no payment stays marked as open, which would keep later news from being told.
afterEach(async () => {
  await vi.advanceTimersByTimeAsync(0);
  expect(openPayment.isOpen()).toBe(false);
  vi.useRealTimers();
  vi.restoreAllMocks();
});

// Columns: the first answer, what later questions bring, the end, and whether the order stays
// remembered. In the first row a question would only get an error, so "placed" must come from the
// answer itself. An empty list makes `getStatus` say "unknown". In the last row the server names
// the bank's page twice, yet it may open only once.
test.each<[string, Standing, (Standing | Error)[], string, boolean]>([
  ["is done with its answer", "placed", [lost], "placed", false],
  ["takes a while, with an answer lost on the way", "pending", ["pending", lost, "placed"], "placed", false],
  ["is refused", "pending", ["failed"], "failed", false],
  ["can't be asked about", "pending", [lost], "open", true],
  ["has a status that nobody knows", "unknown", [], "open", true],
  ["is seen by the bank", { page: "https://bank" }, [{ page: "https://bank" }, "placed"], "placed", false],
])("a top-up that %s", async (_, first, later, end, isLeft) => {
  answers = later;
  const openPage = vi.fn(async () => "returned" as const);
  expect(await endOf(order(answer(first), topUps, { openPage }))).toMatchObject({ end });
  expect([openPage.mock.calls.length, (await left()).length > 0]).toEqual([
    typeof first === "object" ? 1 : 0,
    isLeft,
  ]);
});

// `pay` starts the second screen while the first still holds the order as at work. That screen
// brings no way to pay, so it waits along instead of asking once. The first call then answers
// `undefined`, and only the follower reports "placed".
test("the screen that takes over waits for the order, and nobody else tells its end", async () => {
  answers = ["pending", "pending", "pending", "placed"];
  let followed: ReturnType<typeof endOf> | undefined;
  const pay = async () => {
    followed = endOf(followOrder(topUps, { ...visit, orderNumber: "T1" }));
    return { end: "followed" } as const;
  };
  const end = await endOf(order(answer({ clientSecret: "S" }), topUps, { pay }));
  expect([end, await followed, await left()]).toMatchObject([undefined, { end: "placed" }, []]);
});

// Both presses begin before either has prepared its order. The second finds the key taken and
// answers `undefined` without sending; the first is refused, which also forgets the order it had
// just remembered.
test("two fingers order once, and an answer that says no leaves nothing behind", async () => {
  const send = vi.fn(async () => {
    throw refusalOf({ error: "Not today" });
  });
  const ends = await Promise.all([order(send), order(send)]);
  expect(ends).toMatchObject([
    { end: "declined", error: { response: { data: { error: "Not today" } } } },
    undefined,
  ]);
  expect([send.mock.calls.length, await left()]).toEqual([1, []]);
});

test("nothing leaves a phone that is offline, and nothing has to be looked for", async () => {
  phone.connection.isOnline.mockReturnValue(false);
  const send = vi.fn(answer("placed"));
  expect(await order(send)).toMatchObject({ end: "declined" });
  expect([send.mock.calls.length, await left()]).toEqual([0, []]);
});

// Only "failed" makes room for a new order. T2 then ends as placed by its own answer, although
// `getStatus` would still say "failed".
test.each<[Standing, object | undefined]>([
  ["pending", { end: "open", orderNumber: "T1", isEarlier: true }],
  ["paid", { end: "placed", orderNumber: "T1", isEarlier: true }],
  ["failed", undefined],
])("an earlier order that is %s is told apart from the one that was asked for", async (standing, earlier) => {
  answers = [standing];
  await unsettledOrders.keep("C1:", { kind: topUps.name, since: Date.now(), orderNumber: "T1" });
  const send = vi.fn(async () => ({ data: { number: "T2", standing: "placed" as const } }));
  const end = await endOf(order(send));
  expect(end).toMatchObject(earlier ?? { end: "placed", orderNumber: "T2" });
  // `Object(end)` is there because `in` throws on a plain string, and `endOf` may return one.
  expect([end && "isEarlier" in Object(end), send.mock.calls.length]).toEqual(
    earlier ? [true, 0] : [false, 1],
  );
});

test("what another window of the browser has ordered meanwhile isn't ordered again here", async () => {
  const send = vi.fn(answer("placed"));
  // Puts T0 in place while the list is being fetched. `prepare` reads the remembered order again
  // after the list, sees a different `since` and starts over, now with T0 as the earlier order.
  const listOrders = vi.fn(async () => {
    if (listOrders.mock.calls.length === 1) {
      await unsettledOrders.keep("C1:", { kind: topUps.name, since: Date.now(), orderNumber: "T0" });
    }
    return [];
  });
  const end = await endOf(order(send, { ...topUps, listOrders }));
  expect(end).toMatchObject({ end: "placed", orderNumber: "T0", isEarlier: true });
  expect(send).not.toHaveBeenCalled();
});

test("after an hour in doubt the customer is told what another order risks, and may place it", async () => {
  answers = ["pending"];
  const send = vi.fn(answer("placed"));
  // Exactly one hour back. Adding 60,000 gives an order 59 minutes old, still open after the five
  // seconds of `endOf`; subtracting gives 61 minutes, which is doubtful. A doubtful end is
  // forgotten once told, so the third press sends.
  const since = Date.now() - 3_600_000;
  await unsettledOrders.keep("C1:", { kind: topUps.name, since: since + 60_000, orderNumber: "T0" });
  expect(await endOf(order(send))).toMatchObject({ end: "open", isEarlier: true });
  await unsettledOrders.keep("C1:", { kind: topUps.name, since: since - 60_000, orderNumber: "T0" });
  expect(await endOf(order(send))).toMatchObject({ end: "doubtful", orderNumber: "T0", isEarlier: true });
  expect(send).not.toHaveBeenCalled();
  expect(await endOf(order(send))).toMatchObject({ end: "placed", orderNumber: "T1" });
});

test("what nobody can find is neither called failed nor kept for ever", async () => {
  const end = await order(() => Promise.reject(lost));
  expect(end).toEqual({ end: "open", message: I18n.t("lost_order_open") });
  expect(await left()).toEqual([]);
});

test.each([
  ["at once where the server has ended its work", 500, true, 3],
  ["after a minute where the order may still be on its way", 504, true, 61],
  ["after a moment where the basket alone says so", 500, false, 9],
])("an order that never came is given up %s", async (_, status, canReset, seconds) => {
  // `isAnswered` is set only for status 500, so 504 never gets a final answer from the basket, nor
  // does the row where `canReset` is false.
  const askBasket = vi.fn(async ({ isAnswered = false }) => ({
    canOrder: true,
    isFinal: isAnswered && canReset,
  }));
  const kind = { ...topUps, askBasket };
  const sent = order(() => Promise.reject({ response: { status } }), kind);
  // Looks three seconds before the limit, then at it: with 61 the order must still be waiting at
  // 58 and be given up by 61. With 3 it must be over at 0.
  expect(await endOf(sent, seconds - 3)).toEqual(seconds > 3 ? "still waiting" : { end: "none" });
  await vi.advanceTimersByTimeAsync(3000);
  expect(await sent).toEqual({ end: "none" });
});

test("who has left the screen is told by an alert, which leads to the order", async () => {
  const open = vi.spyOn(EventEmitter, "handleDeepLink").mockReturnValue(undefined);
  answers = ["pending", "placed"];
  const ordered = order(answer("pending"));
  isHere = false;
  expect(await endOf(ordered, 2)).toMatchObject({ end: "placed" });
  // The end is known, but the alert is held back for three seconds in case another screen tells it
  // first.
  expect(alerted()).toEqual([]);
  await vi.advanceTimersByTimeAsync(3000);
  expect([alerted(), await left()]).toEqual([[I18n.t("earlier_order_placed_title")], []]);
  vi.mocked(Alert.alert).mock.lastCall?.[2]?.at(-1)?.onPress?.();
  expect(open).toHaveBeenCalledWith(expect.objectContaining({ link: "/top-ups/T1" }));
});

// A declined order is told at once, a refused payment only after three seconds; the five seconds
// of `endOf` cover both.
test.each<[string, () => Promise<{ data: TopUp }>, string]>([
  ["takes no order", () => Promise.reject(refusalOf({ error: "Sold out" })), "Sold out"],
  ["takes no payment", answer({ clientSecret: "S" }), "No money"],
])("nor does who has left miss that the server %s", async (_, send, reason) => {
  const pay = async () => ({ end: "refused", message: "No money" }) as const;
  answers = [{ clientSecret: "S" }];
  isHere = false;
  await endOf(order(send, { ...topUps, outlivesPayment: true }, { pay }));
  expect(vi.mocked(Alert.alert).mock.calls.map(([, text]) => text)).toEqual([reason]);
});

test("a lost order is sought on for who has left the screen", async () => {
  // Finds T1 only once the customer has gone, so the first search ends open and the one that goes
  // on in the background succeeds.
  const askBasket = vi.fn(async () => ({ canOrder: false, orderNumber: isHere ? undefined : "T1" }));
  const sent = order(() => Promise.reject(lost), { ...topUps, askBasket });
  await vi.advanceTimersByTimeAsync(1000);
  isHere = false;
  expect(await endOf(sent, 2)).toMatchObject({ end: "open" });
  expect(openPayment.isOpen()).toBe(false);
  await vi.advanceTimersByTimeAsync(4000);
  expect([alerted(), await left()]).toEqual([[I18n.t("earlier_order_placed_title")], []]);
});

test("who has come back to a lost order hears only there that nobody knows yet", async () => {
  const kind = { ...topUps, askBasket: vi.fn(() => Promise.reject(lost)) };
  void order(() => Promise.reject(lost), kind);
  await vi.advanceTimersByTimeAsync(1000);
  isHere = false;
  // Time for the first call to end and its background search to begin. The visit that follows is
  // then the last to ask, which silences the alert of that search.
  await vi.advanceTimersByTimeAsync(5000);
  const isBack = followOrder(kind, { isHere: () => true, isAskedOnce: true });
  expect(await endOf(isBack, 130)).toMatchObject({ end: "open" });
  expect(alerted()).toEqual([]);
});

// Whoever removes the remembered order tells its end. The returning screen does so first, so the
// delayed alert finds nothing left to forget and stays away.
test("another screen that comes back to the order tells its end itself, once", async () => {
  answers = ["pending", "placed"];
  const ordered = order(answer("pending"));
  isHere = false;
  await endOf(ordered, 2);
  expect(await followOrder(topUps, { isHere: () => true, isAskedOnce: true })).toMatchObject({
    end: "placed",
  });
  expect(await followOrder(topUps, { isHere: () => true })).toBeUndefined();
  await vi.advanceTimersByTimeAsync(5000);
  expect(alerted()).toEqual([]);
});

test.each<[string, Standing, string, boolean]>([
  ["paid", "placed", "earlier_order_placed_title", false],
  ["refused", "failed", "earlier_order_failed_title", false],
  ["open", "pending", "order_unconfirmed_title", true],
])("the next start says how an order ended that was left: %s", async (_, standing, title, isLeft) => {
  vi.spyOn(kinds, "food").mockResolvedValue({ ...topUps, name: "food" });
  answers = [standing];
  signIn("C2");
  await unsettledOrders.keep("C1:", { kind: "food", since: Date.now(), orderNumber: "T1" });
  // C2 is signed in, so the order of C1 must not be mentioned.
  await vi.advanceTimersByTimeAsync(5000);
  expect(alerted()).toEqual([]);
  signIn("C1");
  await vi.advanceTimersByTimeAsync(3000);
  // Waits because `leftOrders` is imported on demand, which the fake clock doesn't drive.
  await vi.waitFor(() => expect(alerted()).toEqual([I18n.t(title as "retry", { number: "T1" })]));
  expect((await left()).length > 0).toBe(isLeft);
  // The next shop signs the customer in again.
  signIn("C1");
  await vi.advanceTimersByTimeAsync(5000);
  expect(alerted()).toHaveLength(1);
  // The last button of an open order asks again and brings a second alert; a settled one has no
  // such button.
  vi.mocked(Alert.alert).mock.lastCall?.[2]?.at(-1)?.onPress?.();
  await vi.waitFor(() => expect(alerted()).toHaveLength(isLeft ? 2 : 1));
});
