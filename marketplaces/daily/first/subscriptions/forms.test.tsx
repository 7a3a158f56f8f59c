/*
 * Drives the subscription form through a rendered screen and a fake server, and checks both what
 * it shows and what it posts. The tests start with `open`, whose answer under "subscription/Z1"
 * feeds the first load; a later assignment to `server.replies` under that same key decides what a
 * save or a second load gets. Controls are found by role and accessible name, so a changed label
 * or aria state fails here even where the requests stay the same.
 */
import { act, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { expect, test, vi } from "vitest";
import { later, Refused, silence } from "../../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../../shell/testing/showScreen";
import type { DailySubscriptionInfo } from "./DailySubscriptionData";
import { DailySubscriptionScreen } from "./DailySubscriptionScreen/DailySubscriptionScreen";

const isNew: DailySubscriptionInfo = { sku: "Z1", subData: {}, quantityMin: 1, quantityMax: 5 };
/**
 * The days in `dy` count from Monday as 0, so [0, 2] shows as Monday and Wednesday. A weekly `nt`
 * of 1 is the choice "Every week".
 */
const stored: DailySubscriptionInfo = {
  ...isNew,
  quantity: 3,
  subType: "weekly",
  subData: { dy: [0, 2], nt: 1 },
};
/**
 * One comes already and two are allowed, which leaves room for a single press on "One more".
 */
const week = [{ deliveryDate: "2026-12-28", deliveryDateParam: "Mon", quantity: 1, quantityMax: 2 }];

/**
 * A `Refused` has to be the whole reply to make the load fail, so it isn't wrapped in `data` like
 * the rest. A null `subProduct` stands for a product that can't be subscribed.
 */
const open = async (subProduct: object | null, more: object = {}, subWeek: object[] = week) => {
  const onSuccess = vi.fn();
  const shown = await showScreen(
    DailySubscriptionScreen,
    { sku: "Z1", offerCode: "o1", onSuccess, ...more },
    {
      marketplace: "daily",
      answers: {
        "subscription/Z1": subProduct instanceof Refused ? subProduct : { data: { subProduct, subWeek } },
      },
    },
  );
  return { ...shown, onSuccess };
};
const isChecked = (name: string) =>
  screen.getByRole("checkbox", { name }).getAttribute("aria-checked") === "true";
/**
 * The result follows the order of this array, not that of the presses, so it can't tell in which
 * order days were chosen.
 */
const chosenDays = () => ["Monday", "Wednesday", "Friday"].filter(isChecked);

test("a new subscription asks for days, and sends them in the order of the presses", async () => {
  const { server, onSuccess } = await open(isNew);
  const submit = () => screen.getByRole("button", { name: "Subscribe" });
  expect(submit().getAttribute("aria-disabled")).toBe("true");
  // The second press on Friday takes it away again. Wednesday and then Monday remain, which is why
  // `dy` is [2, 0] and not sorted.
  for (const day of ["Friday", "Wednesday", "Friday", "Monday"]) await press(day, "checkbox");
  await press("One more");
  // The load and the save share this key, so the reply can only be replaced once the form is open.
  server.replies["subscription/Z1"] = { data: { subProduct: stored } };
  await press("Subscribe");
  await settle(400);
  expect(server.asked.at(-1)).toBe("post /sub-v1/subscription/Z1");
  expect(server.bodies.at(-1)).toEqual({
    offerCode: "o1",
    quantity: 2,
    subData: { dy: [2, 0], nt: 1 },
    subType: "weekly",
  });
  expect(onSuccess).toHaveBeenCalledExactlyOnceWith({ subProduct: stored });
});

test("another frequency begins anew, and the subscription's own has its days again", async () => {
  await open(stored);
  // The text "3" is the stored quantity. It goes and comes back together with the days, as both
  // belong to the stored frequency.
  expect([chosenDays(), screen.queryByText("3") !== null]).toEqual([["Monday", "Wednesday"], true]);
  await press("Every 2 weeks", "radio");
  expect([chosenDays(), screen.queryByText("3") !== null]).toEqual([[], false]);
  await press("Every week", "radio");
  expect([chosenDays(), screen.queryByText("3") !== null]).toEqual([["Monday", "Wednesday"], true]);
});

// The stored `nt` needn't be the one that is sent: a weekly 3 shows as "Every 2 weeks" and goes
// back as 2, a monthly 2 goes back as 1. Texts such as "6" go back as numbers.
test.each([
  ["Every 2 weeks", { subType: "weekly", subData: { dy: [6], nt: 3 } }, { dy: [6], nt: 2 }],
  ["Every month", { subType: "monthly", subData: { dt: [15], nt: 2 } }, { dt: [15], nt: 1 }],
  ["Every week", { subType: "weekly", subData: { dy: ["6"], nt: "1" } }, { dy: [6], nt: 1 }],
])("what is stored as %s is sent back so", async (frequency, own, subData) => {
  const { server } = await open({ ...stored, ...own });
  expect(screen.getByRole("radio", { name: frequency }).getAttribute("aria-checked")).toBe("true");
  await press("Save changes");
  expect(server.bodies.at(-1)).toMatchObject({ subData, subType: own.subType });
});

// The text "1" guards the sum: joined to the added 1 without a conversion it would make "11"
// instead of 2.
test.each([1, "1"])(
  "a product that can't be subscribed comes once: so many in all, beside the %j that comes anyway",
  async (quantity) => {
    const { server, onSuccess } = await open(
      null,
      {},
      week.map((day) => ({ ...day, quantity })),
    );
    expect(screen.queryByRole("tab", { name: "Subscribe" })).toBeNull();
    // What comes anyway is the lower bound, so nothing can be taken off before something is added.
    expect(screen.getByRole("button", { name: /^One less/ }).getAttribute("aria-disabled")).toBe("true");
    await press(/^One more/);
    expect(screen.getByRole("button", { name: /^One more/ }).getAttribute("aria-disabled")).toBe("true");
    await press("Schedule");
    await settle(400);
    expect(server.asked.at(-1)).toBe("post /sub-v1/schedule/Z1");
    expect(server.bodies.at(-1)).toEqual({ days: [{ deliveryDate: "2026-12-28", quantity: 2 }] });
    expect(onSuccess).toHaveBeenCalledOnce();
  },
);

test("a refusal leaves the form as it was, and a lost answer is asked for again", async () => {
  const alert = vi.spyOn(Alert, "alert").mockReturnValue(undefined);
  const { server, onSuccess } = await open(stored, { isSubProductView: true });
  expect(screen.queryByRole("tab")).toBeNull();
  server.replies["subscription/Z1"] = new Refused("Sold out");
  await press("Save changes");
  expect(alert.mock.lastCall?.[1]).toBe("Sold out");
  expect([chosenDays(), onSuccess.mock.calls]).toEqual([["Monday", "Wednesday"], []]);

  // The first save is met with silence and the second with an answer. The single alert in the
  // count below is the earlier refusal, so the lost answer itself raises none.
  let asked = 0;
  server.replies["subscription/Z1"] = () => {
    asked += 1;
    return asked === 1 ? silence : { data: {} };
  };
  await press("Save changes");
  await settle(400);
  expect([asked, onSuccess.mock.calls.length, alert.mock.calls.length]).toEqual([2, 1, 1]);
});

test("who closes the sheet while it saves is still told what came of it", async () => {
  const { server, onSuccess, unmount } = await open(stored);
  // `later` holds the save open until `answer` is called, which puts the unmount between the
  // request and its answer.
  const { reply, answer } = later();
  server.replies["subscription/Z1"] = reply;
  await press("Save changes");
  unmount();
  await act(async () => answer({ data: { subProduct: stored } }));
  expect(onSuccess).toHaveBeenCalledOnce();
});

test("a load that fails can be tried again", async () => {
  const { server } = await open(new Refused("Closed"));
  await screen.findByText("Closed");
  // Without a week there is nothing to schedule, and one tab is left.
  server.replies["subscription/Z1"] = { data: { subProduct: isNew, subWeek: null } };
  await press("Try again");
  expect(screen.getAllByRole("tab")).toHaveLength(1);
});
