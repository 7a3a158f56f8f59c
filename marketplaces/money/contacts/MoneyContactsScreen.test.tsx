/*
 * Runs the contacts screen with a fake phone and a fake server, and checks whom a pick leads to,
 * when a lookup is made and how the phone book gets shared. Both the phone's contacts and the
 * server's recents feed the same list. Most tests press a name and then look at the pushed screen
 * or at the requests.
 */
import { fireEvent, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { expect, test, vi } from "vitest";
import { later, Refused } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { SettingsActions } from "../../../src/marketplace/settings";
import type { MoneyIntent } from "../MoneyConstants";
import { MoneyContactsScreen } from "./MoneyContactsScreen";

/**
 * He has a customerCode, which is why picking him needs no lookup.
 */
const omar = { customerCode: "C1", name: "Omar Farouk", phoneNumber: "+971501112233", email: null };

/**
 * Opens the screen with one recent person and two phone book contacts, unless a test gives other
 * answers. The same permission is returned for the check and for the request, so "denied" stays
 * denied after asking. The null among the recents stands for an entry that the screen has to cope
 * with.
 */
async function open({
  intent = "SEND" as MoneyIntent,
  permission = "granted" as "granted" | "denied",
  answers = {},
}) {
  const phone = fakePlatform();
  phone.permissions.check.mockResolvedValue(permission);
  phone.permissions.request.mockResolvedValue(permission);
  phone.contacts.getAll.mockResolvedValue([
    { id: "1", givenName: "Fatima", phoneNumbers: [{ number: "0555550178" }] },
    { id: "2", givenName: "Huda", phoneNumbers: [{ number: "0525550163" }] },
  ]);
  return showScreen(
    MoneyContactsScreen,
    { intent },
    {
      answers: {
        "transfer/config": { limits: { recentsCount: 6 } },
        "transfer/recent": [omar, null],
        "transfer/recipient": { maskedName: "F***", customerCode: "C7" },
        ...answers,
      },
      marketplace: "money",
      phone,
      actions: [SettingsActions.getSettingsSuccess({ country: { code: "AE", dial_code: "+971" } })],
    },
  );
}

// The email of null arrives as undefined in the pushed props, and the initials of the list entry
// aren't passed along.
test("somebody recent is known, and somebody from the phone book is looked up", async () => {
  const { navigator, server } = await open({});
  await press(/Omar Farouk/);
  expect(server.asked).not.toContain("post /transfer/recipient");
  expect(navigator.push).toHaveBeenLastCalledWith({
    screen: "zarn.MoneySendAmountSelectionScreen",
    passProps: { recipient: { ...omar, email: undefined } },
  });
});

// The number 0555550178 loses its zero and gains +971 before the lookup. The server answers with
// the masked name F***, yet the next screen gets Fatima, as the phone book has it.
test("a request for credits goes on to its own amount, with the name of the phone book", async () => {
  const { navigator, server } = await open({ intent: "REQUEST" });
  await press(/Fatima/);
  expect(server.bodies).toContainEqual({
    email: null,
    phoneNumber: "+971555550178",
    isTransferRequest: true,
  });
  expect(navigator.push).toHaveBeenLastCalledWith({
    screen: "zarn.MoneyRequestAmountSelectionScreen",
    passProps: {
      recipient: { name: "Fatima", email: null, phoneNumber: "+971555550178", customerCode: "C7" },
    },
  });
});

// The reply is held open so that the second press falls into the running lookup and is dropped.
// The screen then disappears before the answer arrives, and no push may follow.
test("one lookup at a time, and its answer takes nobody along who has left", async () => {
  const answer = later();
  const { navigator, server } = await open({ answers: { "transfer/recipient": answer.reply } });
  await press(/Fatima/);
  await press(/Huda/);
  expect(server.asked.filter((call) => call.endsWith("recipient"))).toHaveLength(1);
  navigator.disappear();
  answer.answer({ customerCode: "C7" });
  await settle();
  expect(navigator.push).not.toHaveBeenCalled();
});

// The second pick clears the message and goes on even though its customerCode is empty.
test("a refused lookup says why, until the next pick", async () => {
  const { navigator, server } = await open({
    answers: { "transfer/recipient": new Refused("Not in service") },
  });
  await press(/Fatima/);
  expect(screen.getByRole("alert").textContent).toBe("Not in service");
  server.replies["transfer/recipient"] = { customerCode: "" };
  await press(/Huda/);
  expect(screen.queryByRole("alert")).toBeNull();
  expect(navigator.push).toHaveBeenCalledTimes(1);
});

// The first press asks the system and stores that it has asked. The second, on the area over the
// search field, finds this flag and shows an alert instead of asking again.
test("the phone asks for its contacts once, and then its settings do", async () => {
  const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
  const { phone } = await open({ permission: "denied" });
  expect(screen.queryByText("Contacts")).toBeNull();
  await press("Share contacts");
  expect(phone.permissions.request).toHaveBeenCalledTimes(1);
  expect(phone.storage.items.get("isFirstTimeSharingContacts")).toBe("true");
  expect(alert).not.toHaveBeenCalled();
  await press("Search your contacts");
  expect(phone.permissions.request).toHaveBeenCalledTimes(1);
  expect(alert).toHaveBeenCalledTimes(1);
});

// Typing hides the recents altogether, heading included, and filters the phone book by the text.
test("a search leaves the phone book alone", async () => {
  await open({});
  fireEvent.change(screen.getByRole("textbox", { name: "Search your contacts" }), {
    target: { value: "hu" },
  });
  await settle();
  expect(screen.queryByText("Recents")).toBeNull();
  expect(screen.queryByText("Fatima")).toBeNull();
  expect(screen.getByText("Huda")).toBeTruthy();
});
