/*
 * Checks what may be ordered on the screen of a category, and what is handed to the checkout. The
 * screen runs with its real form on a fake server and a mocked navigator, so results are read from
 * the button's state and from the pushes. Each test starts from a catalog with amounts from 20 to
 * 300 and at most two cards, and overrides what it needs.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { press, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../account/CustomerActions";
import { SettingsActions } from "../../marketplace/settings";
import type { GiftCardCatalog } from "../GiftCardData";
import { GiftCardsCategoryScreen } from "./GiftCardsCategoryScreen";

const theme = { theme_code: "T1" };
const category = { category_code: "eid", category_name: "Eid", theme_list: [theme, { theme_code: "T2" }] };
const catalog = {
  category_list: [category],
  amounts: { data: [50, 100], min: 20, max: 300 },
  max_quantity: 2,
};
const layla = { firstName: "Layla", lastName: "Haddad", email: "layla@mail.example" };

/**
 * Keys in more replace those of the catalog as a whole: { amounts: {} } takes away the picks and
 * both bounds. Unless told otherwise the server knows the same category that was passed in.
 */
const open = (
  more: GiftCardCatalog = {},
  isSignedIn = true,
  selectedCategory: object = category,
  answer: object = { category_list: [selectedCategory] },
) =>
  showScreen(
    GiftCardsCategoryScreen,
    { giftCardsCatalog: { ...catalog, ...more }, selectedCategory },
    {
      answers: { catalog: answer },
      actions: [
        SettingsActions.getSettingsSuccess({ country: { currency_code: "AED" } }),
        ...(isSignedIn ? [CustomerActions.signInSuccess({ id: 1, ...layla })] : []),
      ],
    },
  );
const type = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });
const canProceed = () =>
  screen.getByRole("button", { name: "CONTINUE" }).getAttribute("aria-disabled") !== "true";

test("for oneself the customer's own name and address go along, and leave without a reproach", async () => {
  const { navigator } = await open();
  // Amount and design are there from the start, so it is the missing receiver that holds the order
  // back.
  expect(canProceed()).toBe(false);
  await press("It's for me", "checkbox");
  for (const label of ["Receiver's name", "Receiver's e-mail"])
    expect(screen.getByLabelText<HTMLInputElement>(label).readOnly).toBe(true);
  expect(canProceed()).toBe(true);
  // With a max_quantity of 2 the second press must change nothing, hence the qty of 2 below.
  await press("One more");
  await press("One more");
  await press("CONTINUE");
  // Nothing was picked by hand, so the first design, T1, and the first amount, 50, are expected.
  expect(navigator.push.mock.calls[0]?.[0]).toMatchObject({
    screen: "zarn.GiftCardsCheckoutScreen",
    passProps: {
      selectedCategory: category,
      orderDetails: {
        selectedTheme: theme,
        forSelf: true,
        giftCardAmount: 50,
        qty: 2,
        receiverName: "Layla Haddad",
        receiverEmail: layla.email,
        currency_code: "AED",
      },
    },
  });
  // Unticking takes name and address away again. The empty fields block the order, but they
  // mustn't be marked as errors, since the customer hasn't touched them.
  await press("It's for me", "checkbox");
  expect(canProceed()).toBe(false);
  expect(screen.queryByText("Please fill this in")).toBeNull();
});

test("who isn't known signs in first, and ticks the box again", async () => {
  const { navigator } = await open({}, false);
  await press("It's for me", "checkbox");
  expect(navigator.showModal).toHaveBeenCalledOnce();
  expect(screen.getByRole("checkbox").getAttribute("aria-checked")).toBe("false");
});

test("who has neither name nor address says whose their own card is, and where it goes", async () => {
  const { store } = await open();
  // Signs in a customer with nothing but an id in place of Layla, so the box has nothing to fill
  // in.
  await act(async () => void store.dispatch(CustomerActions.signInSuccess({ id: 2 })));
  await press("It's for me", "checkbox");
  expect(canProceed()).toBe(false);
  for (const [label, value] of [
    ["Receiver's name", "Sara"],
    ["Receiver's e-mail", "sara@mail.example"],
  ] as const) {
    // Runs before each field is filled, so the name alone is shown not to be enough.
    expect(canProceed()).toBe(false);
    const field = screen.getByLabelText<HTMLInputElement>(label);
    expect([field.readOnly, field.value]).toEqual([false, ""]);
    type(label, value);
  }
  expect(canProceed()).toBe(true);
});

test("a guest who gives a card to a friend signs in before they pay", async () => {
  const { navigator } = await open({}, false);
  type("Receiver's name", "Sara");
  type("Receiver's e-mail", "sara@mail.example");
  await press("CONTINUE");
  expect(navigator.push).not.toHaveBeenCalled();
  // The sign-in is never shown; its onSuccess is called by hand, as if the guest had come back
  // signed in.
  const [request] = navigator.showModal.mock.calls[0] ?? [];
  // Only Date is faked, while timers stay real. The clock jumps five seconds, so the success comes
  // clearly later than the press that asked for it.
  vi.useFakeTimers({ now: Date.now() + 5000, toFake: ["Date"] });
  (request as { passProps: { onSuccess: () => void } }).passProps.onSuccess();
  vi.useRealTimers();
  expect(navigator.push.mock.calls).toMatchObject([[{ screen: "zarn.GiftCardsCheckoutScreen" }]]);
});

// Both bounds, 20 and 300, are allowed themselves. The first case is 20 in Arabic-Indic digits,
// which must count like Latin ones.
test.each([
  ["٢٠", true],
  ["300", true],
  ["19.99", false],
  ["301", false],
  ["1,000", false],
  ["", false],
])("an own amount of %j may be ordered: %s", async (amount, isRight) => {
  await open();
  await press("It's for me", "checkbox");
  // React reports no change when a field is given the value it already has. Typing 5 first makes
  // the empty case a real change; 5 itself is below the minimum.
  type("Other", "5");
  type("Other", amount);
  expect(canProceed()).toBe(isRight);
});

// In the second case the empty theme_list makes the screen ask the server, whose answer has no
// designs either.
test.each<[string, GiftCardCatalog, object]>([
  ["amounts", { amounts: {} }, category],
  ["designs", {}, { ...category, theme_list: [] }],
])("without %s nothing can be ordered", async (_, more, selected) => {
  await open(more, true, selected);
  await press("It's for me", "checkbox");
  expect(canProceed()).toBe(false);
});

// The category passed in has no theme_list, so everything shown here has to come from the server's
// answer.
test("a category without designs of its own gets them from its catalog, whose amounts may be texts", async () => {
  const amounts = { data: ["1,000", "2,000.00"], min: "1,000", max: "5,000" };
  const { server, navigator } = await open(
    {},
    true,
    { category_code: "eid", icon_url: "a.png" },
    {
      ...catalog,
      amounts,
    },
  );
  expect(server.asked).toEqual(["get /giftcards/v1/catalog"]);
  await press("It's for me", "checkbox");
  // Just above the maximum of "5,000". It is refused only if the comma is read as a thousands
  // separator.
  type("Other", "5001");
  expect(canProceed()).toBe(false);
  await press(/1000/, "radio");
  await press("CONTINUE");
  // The draft holds the number 1000, not the text "1,000", and the category is the catalog's,
  // complete with its designs.
  expect(navigator.push.mock.calls).toMatchObject([
    [
      {
        passProps: {
          orderDetails: { selectedTheme: theme, giftCardAmount: 1000 },
          selectedCategory: category,
        },
      },
    ],
  ]);
});
