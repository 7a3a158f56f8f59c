/*
 * Runs the replacement screen against a fake server and checks what is sent, what stays after a
 * refusal and when the screen is left. `open` shows the screen with one shared order, and the
 * helpers act on it by the English texts and roles, so a changed wording can break a test. The
 * navigator is a fake as well: overlays are recorded as calls, and `submit` takes the action out
 * of the last one.
 */
import { act, cleanup, fireEvent, screen, within } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { Refused, silence } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import HTReplacementScreen from "./HTReplacementScreen";

afterEach(() => {
  // The last test fakes the clock; this gives the real one back even if that test fails midway.
  vi.useRealTimers();
  cleanup();
});

const product = (productCode: string, more = {}) => ({
  productCode,
  name: productCode,
  price: 5,
  qty: 3,
  ...more,
});
/**
 * The code is made from the product's, as in "milk-1", so a test can replace a request by another
 * one for the same product by changing the code alone.
 */
const request = (productCode: string, adjustmentType: string, adjustmentDetails = {}) => ({
  productCode,
  adjustmentCode: `${productCode}-1`,
  adjustmentType,
  adjustmentDetails,
});
/**
 * Five requests make three changes: "gone" matches no product, and the second one for eggs is
 * never reached, as the first match is taken. Tea is cancelled and rice has no request, so both
 * lists below the changes get an entry.
 */
const order = {
  orderNr: "HT1",
  orderStatusCode: "pending_cx_approval",
  products: [
    product("milk"),
    product("bread"),
    product("eggs"),
    product("tea", { statusCode: "canceled" }),
    product("rice"),
  ],
  adjustmentRequests: [
    request("milk", "exchange", { alternatives: [product("oat"), product("soy")] }),
    request("bread", "edit", { qty: 2 }),
    request("eggs", "cancel"),
    // Nobody could answer these.
    request("gone", "cancel"),
    request("eggs", "cancel"),
  ],
};

/**
 * The given answers are spread last, so a test can replace the order's reply as well as add
 * others.
 */
async function open(answers = {}) {
  const shown = await showScreen(
    HTReplacementScreen,
    { orderNr: "HT1" },
    { marketplace: "rerududire", answers: { "order/details": { data: order }, ...answers } },
  );
  const submit = async () => {
    await press("Send answers");
    // Takes the latest overlay, as earlier ones stay in the recorded calls. The content is built
    // but not rendered, so its `action` is called directly and the overlay's own button plays no
    // part.
    const [{ passProps }] = shown.navigator.showOverlay.mock.calls.at(-1) as never as [
      { passProps: { renderContent: () => { props: { action: () => Promise<void> } } } },
    ];
    await act(() => passProps.renderContent().props.action());
    await settle();
  };
  const canSubmit = () => screen.getByRole("button", { name: "Send answers" }).ariaDisabled !== "true";
  return { ...shown, submit, canSubmit };
}
/**
 * Each change is a radio group named after its product. Looking within it is needed because "Go
 * without it" occurs once per change.
 */
const changeOf = (name: string) =>
  within(screen.getByRole("radiogroup", { name: `Review changes: ${name}` }));
const choose = (name: string, option: RegExp) =>
  fireEvent.click(changeOf(name).getByRole("radio", { name: option }));

test("each change is answered once, by what was chosen last, and all of them go out together", async () => {
  const { submit, canSubmit, server, navigator } = await open({ "adjustment-response": { data: {} } });
  choose("milk", /Go without/);
  choose("bread", /Go without/);
  // Two of three changes are answered here, so sending must still be barred.
  expect(canSubmit()).toBe(false);
  choose("eggs", /Go without/);
  expect(canSubmit()).toBe(true);
  // Bread was rejected above; the new answer replaces the old one under the same product, and the
  // body below has bread just once.
  choose("bread", /Take what is there/);
  fireEvent.click(screen.getByRole("radio", { name: /^soy/ }));
  expect(screen.getByText("Item replaced")).toBeDefined();
  expect(screen.getByText("Change accepted")).toBeDefined();
  expect(screen.getByText(/Not available/)).toBeDefined();
  await submit();
  // The answers follow the order of the products, not that of the choices: bread was decided after
  // eggs but stands before it.
  expect(server.bodies.at(-1)).toEqual({
    orderNr: "HT1",
    adjustmentResponses: [
      { isApproved: true, adjustmentCode: "milk-1", adjustmentType: "exchange", selectedProductCode: "soy" },
      { isApproved: true, adjustmentCode: "bread-1", adjustmentType: "edit" },
      { isApproved: false, adjustmentCode: "eggs-1", adjustmentType: "cancel" },
    ],
  });
  expect(navigator.pop).toHaveBeenCalledOnce();
});

test("after a refusal the answers are still there, but for changes that are others by now", async () => {
  const { submit, canSubmit, server, navigator } = await open({
    "adjustment-response": new Refused("Not now"),
  });
  for (const name of ["milk", "bread", "eggs"]) choose(name, /Go without/);
  const [first, ...rest] = order.adjustmentRequests;
  // Milk's request comes back under a new code, while those for bread and eggs are unchanged. The
  // answer given to "milk-1" no longer counts.
  server.replies["order/details"] = {
    data: { ...order, adjustmentRequests: [{ ...first, adjustmentCode: "milk-2" }, ...rest] },
  };
  await submit();
  expect(navigator.pop).not.toHaveBeenCalled();
  expect(canSubmit()).toBe(false);
  // Bread and eggs keep their rejections, and milk is undecided again, which is why sending is
  // barred.
  expect(screen.getAllByText("Item removed")).toHaveLength(2);
});

test("an order that didn't come can be asked for again", async () => {
  const { server } = await open({ "order/details": silence });
  // The reply has to be in place before the button is pressed, since the press sends the next
  // request.
  server.replies["order/details"] = { data: order };
  await press("Try again");
  expect(changeOf("milk")).toBeDefined();
});

// The order is already approved when it first arrives, so there is never anything to answer.
test("an order that waits for no answer leads home", async () => {
  const { phone } = await open({ "order/details": { data: { ...order, orderStatusCode: "approved" } } });
  expect(phone.navigation.popToRoot).toHaveBeenCalled();
});

test("once the time to answer is over, the customer is told that the store has gone on", async () => {
  vi.useFakeTimers({ now: new Date("2026-12-24T08:00:00Z") });
  const [first] = order.adjustmentRequests;
  // The time has no zone and is read as UTC, one minute after the faked now. With the extra second
  // of `useTimeUp` the order is asked for again after 60 000 + 1000 = 61 000 ms.
  const expiring = { ...order, adjustmentRequests: [{ ...first, expiredAt: "2026-12-24T08:01:00" }] };
  const { server, navigator, phone } = await open({ "order/details": { data: expiring } });
  server.replies["order/details"] = { data: { ...order, orderStatusCode: "approved" } };
  // At 59 seconds nothing may have happened yet. The 3 seconds that follow bring it to 62, past
  // the 61 at which the timer fires.
  await settle(59_000);
  expect(phone.navigation.popToRoot).not.toHaveBeenCalled();
  await settle(3000);
  expect(phone.navigation.popToRoot).toHaveBeenCalled();
  // The single overlay is the message that the order is over, shown because the changes had been
  // open before.
  expect(navigator.showOverlay).toHaveBeenCalledOnce();
});
