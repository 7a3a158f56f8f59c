/*
 * Tests the screens that change an order: cancelling items, choosing another address, and
 * confirming a new date or address. They render the real screens against a fake server and a fake
 * navigator, then check what was sent, which screen was opened or closed, and what the opener was
 * told. cancelShirt and confirmChanges do the common part. Much of it concerns bad timing: double
 * presses, lost answers, and customers who leave before the answer comes.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import type { ComponentProps } from "react";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { pressBack } from "../../shell/react-native/backHandler";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakeServer, later, Refused, silence } from "../../shell/testing/fakeServer";
import { fakePlatform } from "../../shell/testing/fakes";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import { configureStore } from "../app/configureStore";
import { texts } from "../app/texts";
import { I18n } from "../i18n/I18n";
import { OrderCancelItemsV2Screen } from "./OrderCancelItemsV2Screen/OrderCancelItemsV2Screen";
import { OrderConfirmChangesScreen } from "./OrderConfirmChangesScreen/OrderConfirmChangesScreen";
import { OrderUpdateAddressV2Screen } from "./OrderUpdateAddressV2Screen/OrderUpdateAddressV2Screen";

/**
 * vi.mock is moved above the imports, so its factory can use only what vi.hoisted has made by
 * then.
 */
const alert = vi.hoisted(() => vi.fn());
vi.mock("../api/showGenericError", () => ({ showGenericError: alert }));
/**
 * Keeps events from being sent, and records them for the tests of the confirming screen.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
let navigator: ReturnType<typeof fakeNavigator>;

beforeEach(() => {
  // `alert` and `track` live as long as the file, so their calls must be forgotten before each
  // test. Clearing leaves the mocked implementation of `track` in place.
  vi.clearAllMocks();
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  navigator = fakeNavigator();
});

const shirt = { itemNr: "I1", offerCode: "o1", title: "Shirt" };
const shoes = { itemNr: "I2", offerCode: "o2", title: "Shoes" };

/**
 * Goes through the cancellation of the shirt up to the pressed button. `replies` says how the
 * server takes it, and `itemsLeft` what can still be cancelled when the screen asks again; by
 * default the shirt is still among it. The null stands for a gap in the server's list, which the
 * screen has to bear.
 */
async function cancelShirt(replies: Record<string, unknown>, itemsLeft = [shirt, null, shoes]) {
  const reasons = [{ code: "mind", name: "Changed my mind" }];
  const server = fakeServer({
    "cancellable/N1": { items: [shirt, null, shoes], reasons, refundPref: { name: "To your credits" } },
    ...replies,
  });
  const onCancelItems = vi.fn();
  render(
    <OrderCancelItemsV2Screen
      componentId="cancel"
      navigator={navigator}
      orderNumber="N1"
      onCancelItems={onCancelItems}
    />,
  );
  fireEvent.click(await screen.findByRole("checkbox", { name: "Shirt" }));
  fireEvent.click(screen.getByRole("radio", { name: "Changed my mind" }));
  expect(screen.getByText("To your credits")).toBeTruthy();
  const button = screen.getByRole("button", { name: "Cancel 1 item" });
  // Changed only after the screen has loaded its choices, so that just a later request sees
  // `itemsLeft`.
  server.replies["cancellable/N1"] = { items: itemsLeft, reasons };
  fireEvent.click(button);
  // The second press comes before any answer; the tests that count requests and calls show that it
  // has no effect.
  fireEvent.click(button);
  // Lets the promises that are already settled run on before the test looks.
  await act(async () => undefined);
  return { server, onCancelItems };
}

test("one item of two is cancelled, once and for the reason given", async () => {
  const { server, onCancelItems } = await cancelShirt({ "order_items/cancel": { itemsCancelled: [shirt] } });
  // Requests without a body, such as the one for the list, are filtered out; the one body left
  // proves a single cancellation.
  expect(server.bodies.filter(Boolean)).toEqual([{ items: [{ itemNr: "I1", reasonCode: "mind" }] }]);
  await waitFor(() => expect(navigator.dismissModal).toHaveBeenCalledOnce());
  expect(onCancelItems).toHaveBeenCalledOnce();
});

// Each row has the answer to the cancellation, what the order says when asked afterwards, and
// whether that counts as cancelled. The order alone is not enough: in the second row it lists the
// shirt as cancelled, but the shirt can still be chosen, so it was an earlier one. In the last row
// the server did answer, and its refusal stands whatever the order says.
test.each([
  ["it is cancelled", silence, { itemsCancelled: [shirt] }, true],
  ["only an equal one is, from before", new Refused("Oops", 500), { itemsCancelled: [shirt] }, false],
  ["it still comes", silence, { itemsCancelled: [shoes] }, false],
  ["nothing either", silence, silence, false],
  ["it is cancelled, but the server said no", new Refused("Too late"), { itemsCancelled: [shirt] }, false],
])("without an answer the order is asked, and says: %s", async (_, answer, order, isCancelled) => {
  const replies = { "order_items/cancel": answer, "order/api/order/N1": order };
  // Only a real cancellation takes the shirt off the list; undefined brings back the default of
  // `itemsLeft`, with the shirt in it.
  const { onCancelItems } = await cancelShirt(replies, isCancelled ? [shoes] : undefined);
  // Waits for the outcome that is expected, so that the counts below are not taken too early.
  await waitFor(() => expect(isCancelled ? navigator.dismissModal : alert).toHaveBeenCalledOnce());
  expect(onCancelItems).toHaveBeenCalledTimes(isCancelled ? 1 : 0);
  expect(alert).toHaveBeenCalledTimes(isCancelled ? 0 : 1);
});

test("what was too late to cancel is named, and who comes back from there can choose again", async () => {
  // The server answers, but with the shirt among the items that were not cancelled.
  const { onCancelItems } = await cancelShirt({ "order_items/cancel": { itemsNotCancelled: [shirt] } });
  await waitFor(() =>
    expect(navigator.push).toHaveBeenCalledExactlyOnceWith({
      screen: "zarn.OrderCancelItemsConfirmScreen",
      passProps: { cancelled: [], notCancelled: [shirt] },
    }),
  );
  // Nothing was cancelled, so the opener has no reason to load the order again.
  expect(onCancelItems).not.toHaveBeenCalled();
  const item = await screen.findByRole("checkbox", { name: "Shirt" });
  // The old choice is gone after the list was loaded anew. Choosing the shirt again must bring
  // back a button that is not busy from the first try.
  expect(item.getAttribute("aria-checked")).toBe("false");
  fireEvent.click(item);
  expect(screen.getByRole("button", { name: "Cancel 1 item" }).getAttribute("aria-busy")).not.toBe("true");
});

test("where all has left the warehouse meanwhile, nothing is left to choose, and the reason said", async () => {
  // An empty list is an answer, not a failure: the screen explains it.
  fakeServer({ "cancellable/N1": { items: [], reasons: [] } });
  const props = { componentId: "cancel", navigator, orderNumber: "N1", onCancelItems: vi.fn() };
  render(<OrderCancelItemsV2Screen {...props} />);
  await screen.findByText("Nothing can be cancelled any more");
  expect(screen.getByText("You can cancel items until they leave our warehouse.")).toBeTruthy();
});

test("who has left meanwhile is told what could not be cancelled", async () => {
  const slow = later();
  const { onCancelItems } = await cancelShirt({ "order_items/cancel": slow.reply });
  // The customer leaves while the cancellation is still under way; the answer is given only after
  // that.
  navigator.disappear();
  await act(async () => slow.answer({ itemsCancelled: [], itemsNotCancelled: [shirt] }));
  // Someone who is elsewhere by now gets a message, since a screen pushed here would come over
  // what they are doing.
  expect(alert).toHaveBeenCalledExactlyOnceWith("Nothing could be cancelled");
  expect(navigator.push).not.toHaveBeenCalled();
  expect(onCancelItems).not.toHaveBeenCalled();
});

test("an order moves to another of the customer's homes, and never to a collection point", async () => {
  // Two homes and a collection point, of which the last must not be offered.
  const addresses = [
    { id: 4, addressKey: "home", label: "Home" },
    { id: 7, addressKey: "work", label: "Work" },
    { id: 9, addressKey: "locker", label: "Locker", type: "collection" },
  ];
  fakeServer({ "addresses/v2": { data: addresses } });
  const onFailure = vi.fn();
  const store = configureStore();
  render(
    <Provider store={store}>
      <OrderUpdateAddressV2Screen
        {...{ navigator, onFailure, componentId: "address", orderNumber: "N1", onUpdateAddress: vi.fn() }}
        preSelectedAddressId="4"
        changeableAddressesOnly
      />
    </Provider>,
  );
  const homes = await screen.findAllByRole("radio");
  // Two radios for three addresses show that the locker is left out. The preselected id is the
  // text "4" and still finds the address with the number 4.
  expect(homes.map((home) => home.getAttribute("aria-checked"))).toEqual(["true", "false"]);
  const next = screen.getByRole("button", { name: "Continue" });
  fireEvent.click(next);
  // The address is the one that the order has already, so there is nothing to confirm.
  expect(navigator.push).not.toHaveBeenCalled();
  fireEvent.click(homes[1] as HTMLElement);
  fireEvent.click(next);
  // The next screen isn't rendered here; its props are taken from the navigator to play its part.
  const [{ passProps }] = navigator.push.mock.lastCall as [
    { passProps: { onFailure: (why: string) => void } },
  ];
  expect(passProps).toMatchObject({ updateType: "address", newAddressId: 7, newAddressKey: "work" });
  // A failure on the confirming screen must get through this one to whoever opened it, with its
  // reason.
  passProps.onFailure("Too late");
  expect(onFailure).toHaveBeenCalledExactlyOnceWith("Too late");
});

/** The screen, of a customer. */
function confirmChanges(props: Omit<ComponentProps<typeof OrderConfirmChangesScreen>, "componentId">) {
  render(
    <Provider store={configureStore()}>
      <OrderConfirmChangesScreen componentId="confirm" {...props} />
    </Provider>,
  );
}

/**
 * Has a group of null, a group without a text and an item of null, so each test with it also shows
 * that such gaps don't break the screen.
 */
const preview = {
  shippingAddress: { name: "Layla", address: "Palm Street 12" },
  itemGroups: [{ text: "Monday", items: [shirt] }, null, { items: [shirt, shoes, null] }],
};
/**
 * The props that tell the two kinds of change apart. `as const` keeps `updateType` a literal
 * instead of any string.
 */
const confirmScreen = {
  date: { updateType: "date", newDate: "2026-12-28", isOverlay: true },
  address: { updateType: "address", newAddressId: 7, newAddressKey: "work" },
} as const;

test("a change whose answer was lost is sent again, and has then been made", async () => {
  // Each request takes the next answer: the first gets none, the second succeeds.
  const answers: unknown[] = [silence, {}];
  fakeServer({ "N1/reschedule_order": () => answers.shift(), "reschedule_order/2026-12-28": preview });
  const reports = { onUpdate: vi.fn(), onFailure: vi.fn() };
  confirmChanges({ ...confirmScreen.date, ...reports, navigator, orderNumber: "N1" });
  fireEvent.click(await screen.findByRole("button", { name: "CONFIRM" }));
  // There was one press, so the screen itself has sent the change a second time.
  await waitFor(() => expect(reports.onUpdate).toHaveBeenCalledOnce());
  expect(reports.onFailure).not.toHaveBeenCalled();
});

test("who is asked to sign in again can confirm afterwards", async () => {
  // The first try is refused with 401, the second goes through.
  const answers: unknown[] = [new Refused("Please sign in", 401), {}];
  fakeServer({ "N1/reschedule_order": () => answers.shift(), "reschedule_order/2026-12-28": preview });
  const reports = { onUpdate: vi.fn(), onFailure: vi.fn() };
  confirmChanges({ ...confirmScreen.date, ...reports, navigator, orderNumber: "N1" });
  fireEvent.click(await screen.findByRole("button", { name: "CONFIRM" }));
  // One of the two answers is used up, so the first request has been made.
  await waitFor(() => expect(answers).toHaveLength(1));
  // The button is pressed again only when the loader has gone; a press before that could be
  // ignored as a double one.
  await waitFor(() => expect(screen.queryByTestId("loader")).toBeNull());
  fireEvent.click(screen.getByRole("button", { name: "CONFIRM" }));
  await waitFor(() => expect(reports.onUpdate).toHaveBeenCalledOnce());
  // A missing sign-in isn't reported to the opener as a failed change.
  expect(reports.onFailure).not.toHaveBeenCalled();
  // The screen has the sign-in.
  expect(alert).not.toHaveBeenCalled();
});

// Each row has the kind of change, the answer, the event expected and the calls of `onFailure`. A
// refused date is reported without arguments, `[[]]`, and a refused address with the server's
// reason, `[["Too late"]]`.
test.each([
  ["date", {}, ["reschedule_order_submit", { rn: 3, nd: "2026-12-28" }], []],
  ["date", new Refused("Too late"), ["reschedule_order_submit", { rn: 3, nd: "2026-12-28" }], [[]]],
  ["address", {}, ["update_address_submit", { rn: 3 }], []],
  ["address", new Refused("Too late"), ["update_address_submit", { rn: 3 }], [["Too late"]]],
] as const)(
  "a new %s is sent once, and its opener hears what came of it: %o",
  async (kind, answer, event, failures) => {
    // One held answer serves both addresses, as a row uses just one of them; it keeps the request
    // open during the presses below.
    const slow = later();
    const changes = { "N1/reschedule_order": slow.reply, "customer/orders/N1": slow.reply };
    const server = fakeServer({
      ...changes,
      "reschedule_order/2026-12-28": preview,
      "update_address/work": preview,
    });
    const [onUpdate, onFailure] = [vi.fn(), vi.fn()];
    confirmChanges({ ...confirmScreen[kind], onUpdate, onFailure, navigator, orderNumber: "N1" });
    const button = await screen.findByRole("button", {
      name: kind === "date" ? "CONFIRM" : "CHANGE ADDRESS",
    });
    expect(screen.getByText("Palm Street 12")).toBeTruthy();
    fireEvent.click(button);
    fireEvent.click(button);
    // Pressing back during the request must not close the screen a second time: the close is
    // expected once in all.
    pressBack();
    await act(async () => slow.answer(answer));
    // The date is confirmed on an overlay and the address in a modal, and each has its own way to
    // close.
    const close = kind === "date" ? navigator.dismissOverlay : navigator.dismissModal;
    await waitFor(() => expect(close).toHaveBeenCalledOnce());
    // One event despite two presses, and also where the change is then refused.
    expect(track.mock.calls).toEqual([event]);
    expect(onFailure.mock.calls).toEqual(failures);
    // Exactly one of the two callbacks is called: with one failure listed this expects 1 - 1 = 0
    // updates, with none it expects 1.
    expect(onUpdate).toHaveBeenCalledTimes(1 - failures.length);
    // The date goes as it is, while the address goes by its id alone, without the key.
    expect(server.bodies.filter(Boolean)).toEqual([
      kind === "date" ? { scheduledDate: "2026-12-28" } : { idAddress: 7 },
    ]);
  },
);
