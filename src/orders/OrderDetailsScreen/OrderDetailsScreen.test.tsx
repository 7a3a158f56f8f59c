/*
 * Tests the order details screen against a fake server and a fake navigator. Most tests render it
 * through show, which answers the first request, and then press buttons or call the callbacks that
 * the screen passed to other screens. They cover which parts appear for which order, what happens
 * on refusals, nulls and late answers, and that nothing is asked for twice. Tests that need the
 * store or the screen's appearing and disappearing use showScreen instead.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, later, Refused } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { showScreen } from "../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { configureStore } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { registerModules } from "../../cms/moduleTable";
import { modules } from "../../cms/products/modules";
import { I18n } from "../../i18n/I18n";
import { SnackBarActions } from "../../snackbar/snackBar";
import type { OrderDetailsData } from "../OrderData";
import { OrderDetailsScreen } from "./OrderDetailsScreen";

/**
 * Vitest moves vi.mock above the imports, so the function its factory uses has to be hoisted as
 * well, or it wouldn't exist yet.
 */
const alert = vi.hoisted(() => vi.fn());
vi.mock("../../api/showGenericError", () => ({ showGenericError: alert }));

/**
 * A changeable wish without a status; the tests add the one they need.
 */
const door = { code: "CONTACTLESS_DELIVERY", name: "Leave at my door", isChangeable: true };
/**
 * The smallest useful order. It sets none of the flags for changing, cancelling or invoices, so a
 * test switches on just what it is about.
 */
const order: OrderDetailsData = {
  orderNr: "N1",
  shippingAddress: { id: 4, address: "Palm Street", phone: "+971-50-1234567", isPhoneVerified: true },
  invoice: { total: 10 },
};
const onUpdateOrder = vi.fn();
let navigator: ReturnType<typeof fakeNavigator>;

// Mocks are shared by the whole file, so their calls are cleared first. Platform and texts are in
// place before anything renders, and the navigator is new for each test, which keeps lastCall from
// reaching into an earlier one.
beforeEach(() => {
  vi.clearAllMocks();
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  navigator = fakeNavigator();
});

/**
 * Renders the screen with the given answer for order N1 and returns the server, so a test can
 * change later replies and look at what was asked.
 */
async function show(answer: unknown) {
  const server = fakeServer({ "order/N1": answer });
  render(
    <Provider store={configureStore()}>
      <OrderDetailsScreen
        navigator={navigator}
        orderNumber="N1"
        source="orders"
        onUpdateOrder={onUpdateOrder}
      />
    </Provider>,
  );
  // The empty async act lets the pending answer arrive and React render it before the test goes
  // on.
  await act(async () => undefined);
  return server;
}
/**
 * Reads the props given to the screen opened last. It must be called after the press that opens
 * it, as there is no last call before that and the lookup would throw.
 */
const passedTo = (open: "showOverlay" | "showModal") =>
  (navigator[open].mock.lastCall as [{ passProps: Record<string, (value?: unknown) => void> }])[0].passProps;
/**
 * Gives null instead of throwing, so it serves for checking absence too.
 */
const named = (name: string) => screen.queryByRole("button", { name });

// Without its own number the order still shows the N1 it was opened with, while an empty record
// leads to the error view with its button. Neither makes the screen ask again by itself, hence one
// request.
test.each([
  ["leaves out its number", { ...order, orderNr: "" }, "heading", /N1/],
  ["says nothing", {}, "button", /try again/i],
])("an answer that %s is asked for once", async (_, answer, role, name) => {
  const server = await show(answer);
  expect(screen.getByRole(role, { name })).toBeTruthy();
  expect(server.asked).toHaveLength(1);
});

// The heading stands for the whole block. Row two has a changeable wish that is disabled, which
// doesn't count; rows three and four show that either a free day or one open wish is enough.
test.each([
  ["nothing can be changed", {}, false],
  ["a wish is refused now", { shippingPreferences: { a: [{ ...door, status: "disabled" }] } }, false],
  ["only the day can change", { isRescheduleAllowed: true }, true],
  ["a wish can change", { shippingPreferences: { a: [{ ...door, status: "available" }] } }, true],
] as const)("the delivery's options where %s", async (_, more, isShown) => {
  await show({ ...order, ...more });
  expect(screen.queryByRole("heading", { name: "Delivery" }) !== null).toBe(isShown);
});

test("a wish that can't be changed any more is still told, without a switch", async () => {
  // Takes isChangeable out of the copy, so the wish is told as a flag in the header and not as a
  // switch.
  const { isChangeable, ...fixed } = door;
  await show({ ...order, shippingPreferences: { a: [{ ...fixed, status: "active" }] } });
  expect(screen.getByText("Leave at my door")).toBeTruthy();
  expect(screen.queryByRole("switch")).toBeNull();
});

test("a wish that the server refuses stays as it was, and one that it takes brings the new order", async () => {
  const server = await show({ ...order, shippingPreferences: { a: [{ ...door, status: "available" }] } });
  const isOn = () => screen.getByRole("switch").getAttribute("aria-checked");
  const press = () => act(async () => void fireEvent.click(screen.getByRole("switch")));
  // Set after the first load, so the refusal meets the change and not the order itself.
  server.replies["/shipping_preferences"] = new Refused("It is on its way.");
  await press();
  // The wish was "available", so off, and pressing asks for the opposite: isSelected is true.
  expect(server.bodies.at(-1)).toEqual({ code: door.code, isSelected: true });
  expect(alert).toHaveBeenCalledWith("It is on its way.");
  expect(isOn()).toBe("false");
  // The reply to the change is a whole order, and the switch turns on because its status is now
  // "active", without another load.
  server.replies["/shipping_preferences"] = {
    ...order,
    shippingPreferences: { a: [{ ...door, status: "active" }] },
  };
  await press();
  expect(isOn()).toBe("true");
});

// Two sources compete here: a reload that is still waiting and an order handed over meanwhile. The
// one handed over must stay.
test("an order handed over by another screen isn't undone by an older answer", async () => {
  const slow = later();
  const server = await show({ ...order, isRescheduleAllowed: true, isAddressChangeable: true });
  fireEvent.click(screen.getByRole("button", { name: "Choose another day" }));
  // Taken out before the next press, while the overlay's callbacks are at hand.
  const { onDeliveryDateChanged } = passedTo("showOverlay");
  fireEvent.click(screen.getByRole("button", { name: /^Change/ }));
  // The first load is already answered, so it is the reload that has to wait.
  server.replies["order/N1"] = slow.reply;
  // This callback starts the reload, which stays open until slow.answer is called below.
  await act(async () => void passedTo("showModal").onUpdateAddress?.());
  await act(async () => void onDeliveryDateChanged?.({ ...order, cancellationMessage: "Newer" }));
  await act(async () => void slow.answer({ ...order, cancellationMessage: "Older" }));
  expect(screen.queryByText("Newer")).not.toBeNull();
  // Three orders came in, the first load, Newer and Older, but just two are passed on to the
  // opener.
  expect(onUpdateOrder).toHaveBeenCalledTimes(2);
});

test("an order that another screen hands over may hold nulls, or be missing: then it is loaded again", async () => {
  const server = await show({ ...order, isRescheduleAllowed: true });
  fireEvent.click(screen.getByRole("button", { name: "Choose another day" }));
  const { onDeliveryDateChanged } = passedTo("showOverlay");
  // The list of shipments holds a null and the prompts are null while reviews are on, so both the
  // shipments and the review rows have to cope with it.
  const nulls = {
    ...order,
    isReviewable: true,
    reviewPrompts: null,
    shipments: [null],
    cancellationMessage: "Newer",
  };
  await act(async () => void onDeliveryDateChanged?.(nulls));
  expect(screen.queryByText("Newer")).not.toBeNull();
  // Null and an empty record both count as missing. The index gives each round its own text,
  // "Newest 0" and then "Newest 1", so the second can't pass on what the first left behind.
  for (const [index, missing] of [null, {}].entries()) {
    server.replies["order/N1"] = { ...order, cancellationMessage: `Newest ${index}` };
    await act(async () => void onDeliveryDateChanged?.(missing));
    expect(screen.queryByText(`Newest ${index}`)).not.toBeNull();
  }
});

test("a gift says so, and an order without an invoice or an open address offers neither", async () => {
  await show({ ...order, giftMessage: "For Omar" });
  expect(screen.queryByText("The gift goes to")).not.toBeNull();
  expect(screen.queryByText("For Omar")).not.toBeNull();
  // The button for a change takes the address heading into its name, which for a gift is "The gift
  // goes to". A lookup by the usual heading would find nothing for the wrong reason.
  expect([named("See the invoice"), named("Cancel items"), named("Change, The gift goes to")]).toEqual([
    null,
    null,
    null,
  ]);
});

// A refusal and an answer of null must both end in a view from which the order can be loaded.
test.each([
  ["a refusal", new Refused("Not there")],
  ["no record", () => null],
])("after %s the order can be asked for again, and only its first visit is counted", async (_, answer) => {
  // Set up before rendering, so it would notice a call from the first load as well as from the
  // retry.
  const track = vi.spyOn(AnalyticsZAT, "trackPage");
  const server = await show(answer);
  server.replies["order/N1"] = order;
  // Looked up without a name, which works while the retry is the sole button: getByRole throws
  // when it finds several.
  await act(async () => void fireEvent.click(screen.getByRole("button")));
  expect(screen.queryByText(/N1/)).not.toBeNull();
  expect(track).not.toHaveBeenCalled();
});

test("what was saved from its product rows is confirmed here", async () => {
  const { store } = await showScreen(
    OrderDetailsScreen,
    { orderNumber: "N1" },
    { answers: { "order/N1": order } },
  );
  // Dispatched straight to the store, as the product rows would do from elsewhere; the button
  // proves that this screen shows the message.
  act(() => void store.dispatch(SnackBarActions.show("Saved to Mine", null, "Edit")));
  expect(screen.getByRole("button", { name: "Edit" })).toBeTruthy();
});

test("its product rows are fetched once, however often the customer comes back", async () => {
  // The carousel's type has to be registered first, or the screen would have no module to draw and
  // fetch for it.
  registerModules(modules);
  const cms = { data: [{ position: "top", modules: [{ type: "productCarousel", productUrl: "/lamps" }] }] };
  const { server, navigator } = await showScreen(
    OrderDetailsScreen,
    { orderNumber: "N1" },
    { answers: { "order/N1": { ...order, cms } } },
  );
  // Leaving and returning are played in separate acts, so effects of the first are done before the
  // second begins.
  await act(async () => navigator.disappear());
  await act(async () => navigator.appear());
  expect(server.asked.filter((path) => path.includes("lamps"))).toHaveLength(1);
});

// The order has an earlier ticket but an empty link text, so the labels looked for are the app's
// own. The modal gets the order's number as refCode.
test("a new request for help can be made, and the earlier ones opened, where the server has no words for it", async () => {
  await show({ ...order, supportTicketing: { tickets: [{ ticketNr: "T-1" }], linkMessage: "" } });
  expect(named("Your requests")).toBeTruthy();
  fireEvent.click(named("Report a problem") as HTMLElement);
  expect(navigator.showModal.mock.lastCall).toMatchObject([
    { screen: "zarn.SupportTicketFileScreen", passProps: { refType: "order", refCode: "N1" } },
  ]);
});
