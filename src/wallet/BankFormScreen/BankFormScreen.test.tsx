/*
 * Tries the screen for adding a bank account against a fake server. `fill` opens it for a country,
 * fills in the fields by their labels and presses the button. The tests then compare what was
 * posted, what was asked for and which code reached `onBankAdded`.
 */
import { fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { type Reply, silence } from "../../../shell/testing/fakeServer";
import { press, showScreen } from "../../../shell/testing/showScreen";
import { SettingsActions } from "../../marketplace/settings";
import { BankFormScreen } from "./BankFormScreen";

const created = { data: { customerBankAccountCode: "B2" } };

/**
 * `identity` is the one field that differs by country. The null among the phone numbers has to be
 * skipped, and the first number is the one expected in `common`.
 */
async function fill(country: string, identity: [label: string, value: string], answer: Reply = created) {
  const onBankAdded = vi.fn();
  const opened = await showScreen(
    BankFormScreen,
    { onBankAdded },
    {
      answers: { "customer/phones": { data: ["+20-1", null, "+20-2"] }, "customer/bank-account": answer },
      actions: [SettingsActions.getSettingsSuccess({ country: { code: country } })],
    },
  );
  // Written with Arabic digits, blanks and small letters, where `common` expects "1234567" and
  // "PALMAEAD".
  const values = {
    "Account holder": "Mona Ali",
    "Account number": "١٢٣٤٥٦٧",
    "SWIFT code": "palm ae ad",
    Bank: "Palm",
    [identity[0]]: identity[1],
  };
  for (const [label, value] of Object.entries(values)) {
    fireEvent.change(screen.getByLabelText(label), { target: { value } });
  }
  await press("ADD THIS BANK");
  return { ...opened, onBankAdded };
}

const common = {
  accountName: "Mona Ali",
  accountNumber: "1234567",
  swiftCode: "PALMAEAD",
  bankName: "Palm",
  phone: "+20-1",
};

test.each<[string, [string, string], object]>([
  ["EG", ["National ID", "29001011234567"], { misc: { egyptId: "29001011234567" } }],
  ["AE", ["IBAN", "ae07 0331 2345 6789 0123 456"], { iban: "AE070331234567890123456", misc: {} }],
])("an account in %s is known by its own number", async (country, identity, own) => {
  const { server, onBankAdded, navigator } = await fill(country, identity);
  // Outside Egypt there is no national ID, so `misc` is expected without an `egyptId`.
  expect(server.bodies.at(-1)).toEqual({ ...common, ...own });
  expect(onBankAdded).toHaveBeenCalledExactlyOnceWith("B2");
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
});

test("an account whose answer was lost is found rather than made twice", async () => {
  let isLost = true;
  // The first request, the post, gets no answer; the one after it gets a list that has the account
  // as "B7".
  const { server, onBankAdded } = await fill("AE", ["IBAN", "AE070331234567890123456"], () => {
    if (isLost) {
      isLost = false;
      return silence;
    }
    return { data: [{ ...common, customerBankAccountCode: "B7" }] };
  });
  // A post and then a look at the list: a second post here would mean that the account could be
  // made twice.
  expect(server.asked.slice(-2)).toEqual([
    "post /customer-v1/customer/bank-account",
    "get /customer-v1/customer/bank-account",
  ]);
  expect(onBankAdded).toHaveBeenCalledExactlyOnceWith("B7");
});
