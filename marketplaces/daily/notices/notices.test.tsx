/*
 * Checks the two notices of the daily marketplace: what the sign-up sends and says for each kind
 * of answer, and that an update runs once at a time.
 */
import { fireEvent, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { expect, test, vi } from "vitest";
import { Refused, silence } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { press, settle, show, showScreen } from "../../../shell/testing/showScreen";
import { DailyNotifyScreen } from "./DailyNotifyScreen/DailyNotifyScreen";
import { DailyUpdateRequiredView } from "./DailyUpdateRequiredView";

const misc = { area: "JLT" };
const notice = { action: { label: "Tell me", action: "notify", path: "/_svc/news/add" }, misc };

// A 400 must read just like a success, while a 500 shows the server's own words. With no answer at
// all, some text about the connection is enough.
test.each([
  ["is taken", {}, "You are on the list"],
  ["was taken before", new Refused("Already there", 400), "You are on the list"],
  ["is refused", new Refused("Not today", 500), "Not today"],
  ["is lost", silence, /connection|reach|internet/i],
])("a wish for news that %s", async (_, reply, said) => {
  const { server, navigator } = await showScreen(DailyNotifyScreen, notice, {
    marketplace: "daily",
    answers: { "news/add": reply },
  });
  // Nothing has been pressed yet, so this one request was sent by opening the screen.
  expect(server.bodies).toEqual([{ misc }]);
  expect(await screen.findByText(said)).toBeTruthy();
  await press("Change location");
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
});

test("who waits for the update can't start it twice, and hears when it fails", async () => {
  const alert = vi.spyOn(Alert, "alert").mockReturnValue(undefined);
  const phone = fakePlatform();
  // Filled in when the promise is made, as its executor runs at once. The update thus stays
  // pending until the test calls fail.
  let fail = (_: Error) => {};
  phone.application.startAppUpdate.mockReturnValue(
    new Promise((_, reject) => {
      fail = reject;
    }),
  );
  await show(<DailyUpdateRequiredView />, { marketplace: "daily", phone });
  // Looked up anew for each click, since the button may be drawn again in between. It is the last
  // one on the page.
  const update = () => screen.getAllByRole("button").at(-1) as HTMLElement;
  fireEvent.click(update());
  await settle();
  fireEvent.click(update());
  expect(phone.application.startAppUpdate).toHaveBeenCalledOnce();
  fail(new Error("No store"));
  await settle();
  expect(alert).toHaveBeenCalledOnce();
  fireEvent.click(update());
  // The failure has freed the button, so this press counts as the second start.
  expect(phone.application.startAppUpdate).toHaveBeenCalledTimes(2);
});
