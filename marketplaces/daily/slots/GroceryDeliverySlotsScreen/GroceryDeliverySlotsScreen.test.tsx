/*
 * Shows the delivery slots screen against a fake server and checks which days and times it offers,
 * what it sends on Continue and when it closes. `open` returns the callbacks as spies, with
 * `changes` to read the bodies sent to "delivery-slot/set". `times` lists the radio cells in
 * screen order, days before times, which is why tests slice the days off. The basket and the
 * selected marketplace outlive a screen and are reset after each test.
 */
import { act, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { afterEach, expect, test, vi } from "vitest";
import { Refused } from "../../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../../shell/testing/showScreen";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { GroceryCartActions } from "../../GroceryCartActions";
import { groceryBasket } from "../../GroceryCartService";
import { GroceryDeliverySlotsScreen } from "./GroceryDeliverySlotsScreen";

vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
afterEach(() => {
  groceryBasket.forget();
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * The code is made of date and name, such as "2031-05-01 8-11", so the same hours on two days stay
 * apart and a test can write the expected code out.
 */
const slot = (deliveryDate: string, name: string, isAutoCheckout = false) => ({
  code: `${deliveryDate} ${name}`,
  name,
  deliveryDate,
  isAutoCheckout,
});
const [first, second] = ["2031-05-01", "2031-05-02"];
const early = slot(second, "5-7", true);
/**
 * By hand the first day has one time and the second has two; `early` is a third on the second day,
 * for automatic checkout only.
 */
const offer = {
  deliveryDateSlots: [{ deliveryDate: first }, { deliveryDate: second }],
  deliverySlots: [slot(first, "8-11"), early, slot(second, "8-11"), slot(second, "19-22")],
  isAutoCheckoutAvailable: true,
  earliestAutoCheckoutSlot: early,
};
/**
 * This slot equals one of the offer but is another object, so the screen has to find it by its
 * code.
 */
const cart = {
  count: 1,
  items: [{ pskuCode: "milk", qty: 1 }],
  checkoutMode: "MANUAL_CHECKOUT",
  deliverySlot: slot(second, "8-11"),
};
const options = [
  { code: "CONTINUE", value: "Without it" },
  { code: "CANCEL", value: "No" },
];

const open = async (answers = {}) => {
  const [onSubmit, onGetSlots] = [vi.fn(), vi.fn()];
  const shown = await showScreen(
    GroceryDeliverySlotsScreen,
    { onSubmit, onGetSlots },
    {
      marketplace: "daily",
      answers: { "delivery-slot/get": offer, "cart/get": cart, ...answers },
      actions: [GroceryCartActions.getCartDataSuccess(cart)],
    },
  );
  const changes = () =>
    shown.server.bodies.filter((_, index) => shown.server.asked[index]?.endsWith("delivery-slot/set"));
  return { ...shown, onSubmit, onGetSlots, changes };
};
const times = () =>
  screen.getAllByRole("radio").map((cell) => [cell.textContent, cell.getAttribute("aria-checked")]);

test("it begins with the cart's time, and names each day's times for this mode", async () => {
  const { onGetSlots } = await open();
  expect(onGetSlots.mock.calls).toEqual([[offer]]);
  // The two escapes are Unicode's left-to-right isolate and its end; they keep the hours in order
  // within Arabic text.
  expect(times().slice(2)).toEqual([
    ["\u20668-11\u2069", "true"],
    ["\u206619-22\u2069", "false"],
  ]);
  // The first day has a single time, which is chosen without a press.
  await press(/1 May/, "radio");
  expect(times().slice(2)).toEqual([["\u20668-11\u2069", "true"]]);
});

test("it follows the cart to the time that another mode or address brings", async () => {
  const { store, changes } = await open();
  await press(/19-22/, "radio");
  const moved = { ...cart, deliverySlot: early, checkoutMode: "AUTO_CHECKOUT" };
  // Each cart gets an `act` of its own, so the screen renders both. The slot's code changes twice,
  // and the customer's 19-22 gives way to what the cart says.
  await act(async () => void store.dispatch(GroceryCartActions.getCartDataSuccess(moved)));
  await act(
    async () =>
      void store.dispatch(
        GroceryCartActions.getCartDataSuccess({ ...cart, deliverySlot: slot(first, "8-11") }),
      ),
  );
  expect(screen.getByRole("radio", { name: /1 May/ }).getAttribute("aria-checked")).toBe("true");
  await press("Continue");
  expect(changes()).toEqual([{ deliverySlotCode: `${first} 8-11` }]);
});

// The second form is local midnight written in UTC. Four hours east of Greenwich it reads
// "2031-04-30T20:00:00.000Z", so cutting off the first ten characters would give the wrong day.
test.each(["May 1, 2031", new Date(2031, 4, 1).toISOString()])(
  "a day that comes as %s is that day",
  async (date) => {
    const deliverySlots = [slot(date, "8-11")];
    await open({ "delivery-slot/get": { deliveryDateSlots: [{ deliveryDate: date }], deliverySlots } });
    expect(screen.getByRole("radio", { name: /Thu.*1 May/ })).toBeTruthy();
  },
);

test("days and times of which the server says too little leave the others to choose from", async () => {
  const dateless = { ...slot(first, "8-11"), deliveryDate: null };
  await open({
    "delivery-slot/get": {
      ...offer,
      deliveryDateSlots: [{ deliveryDate: null }, ...offer.deliveryDateSlots],
      deliverySlots: [dateless, ...offer.deliverySlots],
    },
  });
  // Two days and the second day's two manual times; the entries without a date add no cell.
  expect(screen.getAllByRole("radio")).toHaveLength(4);
});

test("a time that costs something is asked about, and the answer goes back as it came", async () => {
  const { server, navigator, onSubmit, changes } = await open({
    "delivery-slot/set": { screenType: "oos", options },
  });
  await press(/19-22/, "radio");
  await press("Continue");
  // A function, since each question opens a new modal and the latest one's props are needed.
  const ask = () =>
    (
      navigator.showModal.mock.lastCall as unknown as [
        { passProps: Record<"onCancel" | "onContinue", (o?: object) => void> },
      ]
    )[0].passProps;
  // Refusing the cost neither submits nor closes the sheet.
  ask().onCancel();
  await settle();
  expect([onSubmit.mock.calls.length, navigator.dismissModal.mock.calls.length]).toEqual([0, 0]);
  await press("Continue");
  // The reply changes only once the second question is up, so it is the answer to that question
  // that books the time.
  server.replies["delivery-slot/set"] = { ...cart, screenType: "normal" };
  ask().onContinue(options[0]);
  await settle();
  const deliverySlotCode = `${second} 19-22`;
  // The first two requests carry no resolution; the third returns the option object just as the
  // server sent it.
  expect(changes()).toEqual([
    { deliverySlotCode },
    { deliverySlotCode },
    { deliverySlotCode, resolutionAction: options[0] },
  ]);
  expect([onSubmit.mock.calls.length, navigator.dismissModal.mock.calls.length]).toEqual([1, 1]);
});

test("a sheet that was left open asks for its times again once the first of them has passed", async () => {
  vi.useFakeTimers();
  // One hour from now on the faked clock. The slot is the first day's only manual one, so that day
  // disappears with the next offer.
  const lastOrderAt = new Date(Date.now() + 3_600_000).toISOString();
  const [passing, ...others] = offer.deliverySlots;
  const { server } = await open({
    "delivery-slot/get": { ...offer, deliverySlots: [{ ...passing, lastOrderAt }, ...others] },
  });
  expect(screen.getAllByRole("radio", { name: /May/ })).toHaveLength(2);
  server.replies["delivery-slot/get"] = { ...offer, deliverySlots: others };
  await settle(3_600_000);
  expect(screen.getAllByRole("radio", { name: /May/ })).toHaveLength(1);
  vi.useRealTimers();
});

test("a time that was taken leaves the choice open", async () => {
  const { navigator } = await open({ "delivery-slot/set": new Refused("Taken", 409) });
  await press("Continue");
  await settle();
  expect(navigator.dismissModal).not.toHaveBeenCalled();
  expect(screen.getByRole("button", { name: "Continue" }).getAttribute("aria-busy")).toBeNull();
});

// An answer without a list is treated like a refusal: no offer is passed on, and the customer can
// try again.
test.each([
  ["no list", {}],
  ["a refusal", new Refused("Down", 500)],
])("an offer with %s can be asked for again", async (_, reply) => {
  const { server, onGetSlots } = await open({ "delivery-slot/get": reply });
  expect(onGetSlots).not.toHaveBeenCalled();
  // Automatic checkout is still marked as available here, but without its earliest slot there is
  // no switch.
  server.replies["delivery-slot/get"] = { ...offer, earliestAutoCheckoutSlot: null };
  await press(/again|Retry/i);
  expect(onGetSlots).toHaveBeenCalledOnce();
  expect(screen.queryByRole("switch")).toBeNull();
});
