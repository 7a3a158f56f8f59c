/*
 * Tests the way through complaints and returns: choosing items, filling in the form, sending it
 * and reading the lists of what was filed. Screens run against a fake server whose replies are
 * given by path, and the tests look at what was asked, what was pushed and what is on the screen.
 * Much of it is about answers that never come, where the screens must find out whether the request
 * was carried out before they report success or failure.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { later, Refused, type Reply, silence } from "../../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { press, settle, showScreen } from "../../../../shell/testing/showScreen";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import DailyOrderComplainDetailsScreen from "./DailyOrderComplainDetailsScreen";
import DailyOrderReturnComplainScreen from "./DailyOrderReturnComplainScreen";
import DailyOrderReturnDetailsScreen from "./DailyOrderReturnDetailsScreen";
import DailyReturnComplainScreen from "./DailyReturnComplainScreen";

/**
 * Replaced once for the whole file so that no real alert opens. `mockClear` below drops the
 * recorded calls but keeps this replacement, so counts start at zero in each test.
 */
const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
beforeEach(() => {
  // A static field outlives a test, so it is set before each one.
  Marketplace._isDailyV2 = false;
  alert.mockClear();
});

const item = (itemNr: string) => ({ itemNr, sku: `sku${itemNr}`, unitPrice: 5 });
const items = ["1", "2", "3", "4", "5", "6", "7"].map(item);
/**
 * Maps "sku1" to the title "Eggs 1" and so on. The tests find checkboxes and remove buttons by
 * these titles.
 */
const skuEnricher = Object.fromEntries(items.map(({ sku, itemNr }) => [sku, { title: `Eggs ${itemNr}` }]));
/**
 * The null entry checks that a gap in the server's list does no harm. The real reason must stay
 * first, as `choose` takes index 0 by default.
 */
const reasons = [{ reasonCode: "broken", reasonName: "It is broken" }, null];

/** Answers one after another; the last one stays. */
const inTurn = (...replies: Reply[]) => {
  // A copy, as `shift` would otherwise eat into the list. With `inTurn(silence, list)` the first
  // request gets silence and each later one gets the list.
  const rest = [...replies];
  return () => (rest.length > 1 ? rest.shift() : rest[0]);
};

type Phone = ReturnType<typeof fakePlatform>;
/** Chooses in the picker that was opened last. */
const choose = (phone: Phone, index = 0) =>
  act(async () => {
    // Reads the latest overlay, so the picker must have been opened just before; without any
    // overlay the destructuring throws. The callback is called directly, as the picker itself
    // isn't rendered here.
    const [{ component }] = phone.navigation.showOverlay.mock.lastCall as unknown as [
      {
        component: {
          passProps: {
            data: unknown[];
            onChange: (one: unknown, index: number) => void;
          };
        };
      },
    ];
    const { data, onChange } = component.passProps;
    onChange(data[index], index);
  });

/**
 * Opens the choice of items with `help` merged into the server's answer, so each test says only
 * which lists the order is open to.
 */
const select = (help: object) =>
  showScreen(
    DailyOrderReturnComplainScreen,
    { orderNumber: "D1", paymentMethodCode: "cod" },
    { marketplace: "daily", answers: { "items/D1": { skuEnricher, ...help } } },
  );
/**
 * The pattern isn't anchored: "Eggs 1" would also match "Eggs 10", so the items have to stay below
 * ten.
 */
const tick = (number: number) => press(new RegExp(`Eggs ${number}`), "checkbox");

// Ticking 6, 5, 4, 3 and 2 uses up the limit, so the tick on 1 opens the notice instead. Unticking
// 6 makes room for 1. The result is items 1 to 5 from first to last, although they were ticked
// from the other end.
test("a complaint is about five items at most, and about the ticked ones in the order's own order", async () => {
  const { navigator, phone } = await select({ complains: [...items, null], returns: items });
  for (const number of [6, 5, 4, 3, 2, 1]) await tick(number);
  expect(phone.navigation.showOverlay).toHaveBeenCalledExactlyOnceWith({
    component: expect.objectContaining({
      name: "zarn.DailyComplainItemsLimitationScreen",
      passProps: { limit: 5 },
    }),
  });
  await tick(6);
  await tick(1);
  await press("Continue");
  expect(navigator.push).toHaveBeenCalledWith({
    screen: "zarn.DailyOrderComplainDetailsScreen",
    passProps: expect.objectContaining({ orderNumber: "D1", itemDetails: items.slice(0, 5) }),
  });
});

// The tick on item 1 belongs to the complaint tab, so Continue is disabled on arriving at the
// return tab. All seven items then go through without the notice about a limit.
test("a return has no limit, and another tab begins anew", async () => {
  const { navigator, phone } = await select({ complains: items, returns: items });
  await tick(1);
  await press("Return", "tab");
  expect(screen.getByRole("button", { name: "Continue" }).getAttribute("aria-disabled")).toBe("true");
  for (const { itemNr } of items) await tick(Number(itemNr));
  await press("Continue");
  expect(phone.navigation.showOverlay).not.toHaveBeenCalled();
  expect(navigator.push).toHaveBeenCalledWith({
    screen: "zarn.DailyOrderReturnDetailsScreen",
    passProps: expect.objectContaining({ itemDetails: items, paymentMethodCode: "cod" }),
  });
});

// A list that is null, missing or empty counts as closed in the same way; the three cases have one
// of each.
test.each([
  ["returns alone", { returns: items, complains: null }, /send back\./],
  ["complaints alone", { complains: items }, /wrong with your order/],
  ["nothing", { complains: [], returns: [] }, /told us about everything/],
])("an order open to %s says so without tabs", async (_, help, text) => {
  await select(help);
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryAllByRole("tab")).toEqual([]);
});

/**
 * Opens the complaint form with two items unless told otherwise. Each pick from the gallery yields
 * a new file, p1 and then p2, so that photos can be told apart.
 */
async function complain(answers: Record<string, Reply>, itemDetails = items.slice(0, 2)) {
  const phone = fakePlatform();
  let photos = 0;
  phone.photos.pick.mockImplementation(async () => {
    photos += 1;
    return { uri: `file://p${photos}`, type: "image/jpeg", fileName: `p${photos}.jpg`, width: 1, height: 1 };
  });
  const shown = await showScreen(
    DailyOrderComplainDetailsScreen,
    { orderNumber: "D1", itemDetails, skuEnricher, complainReasons: reasons },
    { marketplace: "daily", phone, answers },
  );
  return shown;
}

async function fillComplaint(phone: Phone, count = 2) {
  // The last item first: photos go with their items, not with the order in which they were taken.
  for (let index = count - 1; index >= 0; index -= 1) {
    const [note, photo, reason] = [
      screen.getAllByPlaceholderText("Add a note")[index],
      screen.getAllByRole("button", { name: /(Add a|Change the) photo/ })[index],
      screen.getAllByRole("button", { name: /reason/ })[index],
    ];
    // A field that isn't found is undefined at its index; this stops with a clear message rather
    // than a failed event.
    if (!note || !photo || !reason) throw new Error("The form has too few fields");
    // A single space is enough for a note, and the test below expects it to be sent untrimmed.
    fireEvent.change(note, { target: { value: " " } });
    fireEvent.click(photo);
    // Picking a photo is asynchronous; its result has to reach the form before the next field is
    // touched.
    await settle();
    fireEvent.click(reason);
    await choose(phone);
  }
}
const filedComplaint = { complainNr: "C7", complainItems: [{ ...items[0] }, { ...items[1] }], skuEnricher };

// The first Submit comes before anything is filled in and must ask the server nothing. The items
// travel as JSON text in one form field, in the form's order even though they were filled in from
// the last to the first, and the photos as separate `images` entries.
test("a complaint goes out once it says everything, each item with its own photo", async () => {
  const { phone, server, navigator } = await complain({ complains: filedComplaint });
  await press("Submit");
  expect(server.asked).toEqual([]);
  await fillComplaint(phone);
  await press("Submit");
  const form = server.bodies[0] as FormData;
  expect(form.get("orderNr")).toBe("D1");
  expect(JSON.parse(String(form.get("complainItems")))).toEqual(
    ["1", "2"].map((itemNr) => ({ itemNr, reasonCode: "broken", requestDescription: " " })),
  );
  expect(form.getAll("images")).toHaveLength(2);
  expect(navigator.push).toHaveBeenCalledWith(
    expect.objectContaining({
      screen: "zarn.DailyReturnComplainResponseScreen",
      passProps: expect.objectContaining({ recordNumber: "C7" }),
    }),
  );
});

// The same path serves sending and reading the list, so `inTurn` gives the reply to the first and
// the list to the second. After silence, C7 counts as this complaint only if the order no longer
// offers the items; while they are still open, it must be another's. A refusal is an answer, so a
// matching list doesn't turn it into success. The number is how many screens are pushed, and the
// alerts make up the rest to one.
test.each<[string, Reply, object, object, number]>([
  ["was filed all the same", silence, { complains: [] }, { complains: [filedComplaint] }, 1],
  ["is another order's", silence, { complains: items }, { complains: [filedComplaint] }, 0],
  ["was refused", new Refused("Too late", 409), { complains: [] }, { complains: [filedComplaint] }, 0],
])("a complaint whose answer is missing and that %s", async (_, reply, help, list, count) => {
  const { phone, navigator } = await complain({ "items/D1": help, complains: inTurn(reply, list) });
  await fillComplaint(phone);
  await press("Submit");
  expect(navigator.push).toHaveBeenCalledTimes(count);
  expect(alert).toHaveBeenCalledTimes(1 - count);
  // The form is as it was.
  expect(screen.getAllByText("It is broken")).toHaveLength(2);
});

// The answer is held back until the screen is gone. There is then nothing to push from, so the
// outcome comes as an overlay that names C7.
test("who leaves while a complaint is on its way is told what came of it", async () => {
  const slow = later();
  const { phone, navigator, unmount } = await complain({ complains: slow.reply });
  await fillComplaint(phone);
  await press("Submit");
  unmount();
  slow.answer(filedComplaint);
  await settle();
  expect(navigator.push).not.toHaveBeenCalled();
  expect(navigator.showOverlay).toHaveBeenCalledWith(
    expect.objectContaining({ passProps: { message: expect.stringMatching(/C7/), mode: "success" } }),
  );
});

test("a gallery left without a photo keeps the earlier one, and the last item takes the form with it", async () => {
  const { phone, navigator } = await complain({});
  await fillComplaint(phone);
  // Undefined stands for a gallery closed without a choice, for the next pick alone.
  phone.photos.pick.mockResolvedValueOnce(undefined);
  fireEvent.click(screen.getAllByRole("button", { name: "Change the photo" })[0] as HTMLElement);
  await settle();
  expect(screen.getAllByRole("button", { name: "Change the photo" })).toHaveLength(2);
  // Removing one of two items leaves the other's reason in place; only the removal of the last
  // closes the form.
  await press("Remove Eggs 1");
  expect(navigator.pop).not.toHaveBeenCalled();
  expect(screen.getAllByText("It is broken")).toHaveLength(1);
  await press("Remove Eggs 2");
  expect(navigator.pop).toHaveBeenCalledOnce();
});

const home = { id: 1, addressCode: "A1", addressVersion: 3, streetAddress: "Marina Walk", area: "Marina" };
/**
 * Second in the list but the default for shipping, so a screen that simply took the first address
 * would fail the tests below.
 */
const office = { ...home, id: 2, addressCode: "A2", streetAddress: "Main Street", defaultShipping: true };

const sendBack = (paymentMethodCode: string, answers: Record<string, Reply>) =>
  showScreen(
    DailyOrderReturnDetailsScreen,
    {
      orderNumber: "D1",
      itemDetails: items.slice(0, 1),
      skuEnricher,
      returnReasons: reasons,
      paymentMethodCode,
    },
    { marketplace: "daily", answers: { "addresses/v2": { data: [home, office] }, ...answers } },
  );

// Each row gives the payment code, the name of the refund on the screen and the code sent as
// `refundTo`. The two differ for some: `cc_zarnpay` is sent as "card" and `nopayment` as
// "credits", while `cod` and `tabby` go as they are.
test.each([
  ["cc_zarnpay", "The card you paid with", "card"],
  ["cod", "Cash, when we pick it up", "cod"],
  ["nopayment", "Credits", "credits"],
  ["tabby", "The way you paid", "tabby"],
])(
  "what was paid by %s goes back there, and is picked up where the customer is",
  async (method, name, refundTo) => {
    const answer = { returnNr: "R1", returnItems: items.slice(0, 1), pickupAddress: office };
    const { phone, server, navigator } = await sendBack(method, { returns: answer });
    expect([screen.getByText(name), screen.getByText("Main Street, Marina")]).toHaveLength(2);
    await press(/reason/);
    await choose(phone);
    await press("Submit");
    // `bodies` and `asked` run in step, so the place of the path in one finds its body in the
    // other. Other requests, such as the one for addresses, may come before it.
    expect(server.bodies[server.asked.indexOf("post /order-help-api/returns")]).toEqual({
      addressCode: "A2",
      addressV: 3,
      refundTo,
      orderNr: "D1",
      returnItems: [{ itemNr: "1", reasonCode: "broken" }],
    });
    const [{ passProps }] = navigator.push.mock.lastCall as unknown as [{ passProps: object }];
    expect(passProps).toMatchObject({
      recordNumber: "R1",
      refundPreference: { name },
      pickupAddress: office,
    });
  },
);

// The first request to `returns` is the filing, which meets silence; later ones read a list that
// holds R9. Since the order no longer offers the item, R9 is taken for this return, and a second
// press on Submit must not file again.
test("a return whose answer was lost is found, not filed twice", async () => {
  const list = { returns: [{ returnNr: "R9", items: items.slice(0, 1) }] };
  const answers = { "items/D1": { returns: [] }, returns: inTurn(silence, list) };
  const { phone, server, navigator } = await sendBack("cod", answers);
  await press(/reason/);
  await choose(phone);
  await press("Submit");
  await press("Submit");
  expect(server.asked.filter((path) => path === "post /order-help-api/returns")).toHaveLength(1);
  expect(navigator.push.mock.lastCall?.[0]).toMatchObject({ passProps: { recordNumber: "R9" } });
});

// With a reason chosen, the address is all that's missing. The test calls `onCreateAddress` in
// place of the address form, with the new list and the id of the address to use, and Submit opens
// up.
test("who has no address can't send anything back before there is one", async () => {
  const { phone, navigator } = await sendBack("cod", { "addresses/v2": { data: [] } });
  await press(/reason/);
  await choose(phone);
  expect(screen.getByRole("button", { name: "Submit" }).getAttribute("aria-disabled")).toBe("true");
  await press("Add a new address");
  const [{ passProps }] = navigator.showModal.mock.lastCall as unknown as [
    {
      passProps: { onCreateAddress: (addresses: object[], id: number) => void };
    },
  ];
  await act(async () => passProps.onCreateAddress([home], 1));
  expect(screen.getByRole("button", { name: "Submit" }).getAttribute("aria-disabled")).not.toBe("true");
});

// The complaint has an empty `reason`, so "Broken" has to come from `complainReason`. On the
// return tab the null list of requests shows its empty view first, and the receipt R2 appears once
// "Arrived" is pressed.
test("complaints and returns stand side by side, each with how it stands", async () => {
  const receipt = {
    returnReceiptNr: "R2",
    documents: [{ name: "Credit note", url: "https://a.example/b" }],
    items: [{ ...items[1], status: "completed", statusDisplay: "Money back" }],
  };
  const answers = {
    complains: {
      complains: [
        { complainNr: "C1", complainItems: [{ ...items[0], reason: "", complainReason: "Broken" }] },
      ],
    },
    returns: { returns: null, receipts: [receipt] },
  };
  await showScreen(DailyReturnComplainScreen, {}, { marketplace: "daily", answers });
  expect([screen.getByText(/C1/), screen.getByText("Broken")]).toHaveLength(2);
  await press("Return", "tab");
  expect(screen.getByText("Nothing on its way back")).toBeTruthy();
  await press("Arrived", "tab");
  expect([
    screen.getByText(/R2/),
    screen.getByText("Money back"),
    screen.getByText("Credit note"),
  ]).toHaveLength(3);
});

// The complaints load at once, yet no tab shows while the returns are missing. The retry gets an
// empty object for the returns, which is enough for the screen to open.
test("one list that fails to load takes both away, until they are asked for again", async () => {
  const answers = { complains: { complains: [] }, returns: inTurn(silence, {}) };
  await showScreen(DailyReturnComplainScreen, {}, { marketplace: "daily", answers });
  expect(screen.queryByRole("tab")).toBeNull();
  await press(/again|retry/i);
  expect(screen.getByText("No complaints")).toBeTruthy();
});
