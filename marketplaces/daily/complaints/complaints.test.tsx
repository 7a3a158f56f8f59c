/*
 * Runs the complaint screens against a fake server and checks what is sent, what the customer sees
 * and how often a complaint is created. Most of the filing tests start with open, which shows the
 * screen with the Send button for one order and lets the test choose the server's answers by a
 * piece of the path. They then press buttons by their English words and look at the calls that the
 * server and the navigator have recorded.
 */
import { screen } from "@testing-library/react";
import { Alert } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { later, Refused, type Reply, silence } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import GroceryComplaintImageUploadScreen from "./GroceryComplaintImageUploadScreen";
import GroceryComplaintOrderScreen from "./GroceryComplaintOrderScreen";
import GroceryComplaintResponseScreen from "./GroceryComplaintResponseScreen";

const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
// The spy lasts for the whole file, so its calls are cleared before each test; otherwise
// toHaveBeenCalledOnce would count alerts of earlier ones.
beforeEach(() => void alert.mockClear());

/**
 * One entry with two units, so a test can tell a full match from a partial one.
 */
const items = [{ itemNrs: ["A-1", "A-2"], reasonCode: "damaged" }];
/**
 * The server's answer about the order when it already holds complaint K7 for the given units.
 */
const filed = (itemNrs: string[]) => ({
  complainableOrders: [{ orderNr: "D1", complaints: [{ complaintNr: "K7", itemNrs }] }],
});
const refund = { isEligibleForAutoRefund: true, title: "Paid back", description: "AED 5" };

/**
 * The test's own answers are spread last, so they can replace the refund that is granted by
 * default.
 */
const open = (answers: Record<string, Reply>) =>
  showScreen(
    GroceryComplaintImageUploadScreen,
    { orderNr: "D1", items },
    { marketplace: "daily", answers: { "try-auto-refund": refund, ...answers } },
  );
/**
 * Counts only requests that create a complaint, not the search for an earlier one or the refund.
 */
const creations = (asked: readonly string[]) => asked.filter((path) => path.endsWith("complaint/create"));

test("a complaint says which units, why and what else, and its end takes all sheets away", async () => {
  const { server, navigator, phone } = await open({ "complaint/create": { complaintNr: "K1" } });
  await press("Send");
  const form = server.bodies[0] as FormData;
  // The form is compared as a whole, so an unexpected field fails too. The items travel as JSON
  // text, and a description left empty is still sent.
  expect(Object.fromEntries(form)).toEqual({ orderNr: "D1", items: JSON.stringify(items), description: "" });
  expect(phone.navigation.dismissAllModals).toHaveBeenCalledOnce();
  expect(navigator.showOverlay).toHaveBeenCalledWith({
    screen: "zarn.GroceryComplaintResponseScreen",
    passProps: { complaintNr: "K1", ...refund },
  });
});

test.each([undefined, null, ""])("of items whose code is %j each is ticked by itself", async (pskuCode) => {
  // Both items lack a usable code, so a selection that went by the code would tick Milk along with
  // Rice.
  const orderItems = ["Milk", "Rice"].map((title) => ({ title, pskuCode, qty: 2, price: 5 })) as never;
  const props = { orderNr: "D1", orderItems, complaintReasons: [] };
  await showScreen(GroceryComplaintOrderScreen, props, { marketplace: "daily" });
  await press(/Rice/, "checkbox");
  expect(screen.getAllByRole("checkbox", { checked: true })).toHaveLength(1);
});

// Each row gives the reply to creating, the reply to the search, the number expected and how many
// creations are sent. K7 with A-1, A-2 and B-1 covers both units and is taken, so 1 is enough. K7
// with A-1 alone lacks A-2, so the second press creates again, which makes 2. If the search fails
// too, nothing is known and it stays at 1. After a refusal K7 isn't taken although it would match,
// and the second press creates again.
test.each<[string, Reply, Reply, string | undefined, number]>([
  ["was filed all the same", silence, filed(["A-1", "A-2", "B-1"]), "K7", 1],
  ["is about others", silence, filed(["A-1"]), undefined, 2],
  ["can't be looked for", silence, silence, undefined, 1],
  ["was refused", new Refused("Told before", 409), filed(["A-1", "A-2"]), undefined, 2],
])("a complaint whose answer is missing and that %s", async (_, reply, found, complaintNr, sent) => {
  const { server, navigator } = await open({ "complaint/create": reply, "order/D1": found });
  await press("Send");
  if (!complaintNr) {
    expect(alert).toHaveBeenCalledOnce();
    // Sent again only once the server has said that it knows of none.
    await press("Send");
  }
  expect(creations(server.asked)).toHaveLength(sent);
  expect(navigator.showOverlay).toHaveBeenCalledTimes(complaintNr ? 1 : 0);
});

test("a complaint about units without numbers is not taken for an earlier one", async () => {
  // No unit numbers means that nothing can be compared, yet an empty list would pass a plain check
  // that all its entries are in K7. The test expects the error instead.
  const props = { orderNr: "D1", items: [{ itemNrs: [], reasonCode: "damaged" }] };
  const answers = { "complaint/create": silence, "order/D1": filed(["A-1"]) };
  const { navigator } = await showScreen(GroceryComplaintImageUploadScreen, props, {
    marketplace: "daily",
    answers,
  });
  await press("Send");
  expect(alert).toHaveBeenCalledOnce();
  expect(navigator.showOverlay).not.toHaveBeenCalled();
});

test("a refund that fails leaves the complaint filed, also for who has left by then", async () => {
  const slow = later();
  // The answer to creating is held back, so that it arrives after the screen has gone; the refund
  // gets no answer at all.
  const answers = { "complaint/create": slow.reply, "try-auto-refund": silence };
  const { navigator, phone, unmount } = await open(answers);
  await press("Send");
  // From here on the outcome has to be a toast, and the modals, which may by now be others, must
  // stay open.
  unmount();
  slow.answer({ complaintNr: "K1" });
  await settle();
  expect(phone.navigation.dismissAllModals).not.toHaveBeenCalled();
  // Exactly one overlay, in success mode and with the number: the missing refund must not bring an
  // error of its own.
  expect(navigator.showOverlay).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ passProps: { message: expect.stringMatching(/K1/), mode: "success" } }),
  );
});

test.each([
  [true, "Paid back", "AED 5"],
  [false, "We have your report", /look into it/],
])("the end of a complaint, refunded at once: %s", async (isEligibleForAutoRefund, title, text) => {
  // The case without a refund gets the refund's title and description as well, which proves that
  // the screen leaves them out.
  const props = { ...refund, complaintNr: "K1", isEligibleForAutoRefund };
  const { navigator } = await showScreen(GroceryComplaintResponseScreen, props, { marketplace: "daily" });
  // getByText throws when a text is missing, so the lookups are the real check and the length of 3
  // merely holds them together.
  expect([screen.getByText(title), screen.getByText(text), screen.getByText(/K1/)]).toHaveLength(3);
  expect(screen.queryByText("AED 5") !== null).toBe(isEligibleForAutoRefund);
  await press("Okay");
  // The dismissal is looked for after a wait, as closing the sheet needn't be over at the press
  // itself.
  await settle(400);
  expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
});
