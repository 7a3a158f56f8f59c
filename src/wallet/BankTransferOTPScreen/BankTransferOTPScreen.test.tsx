import { act, fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { later, Refused, type Reply, silence } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { openPayment } from "../../marketplace/openPayment";
import { BankTransferOTPScreen } from "./BankTransferOTPScreen";

const like = { transferAmount: 15 };

/** `transfers` are what the server lists, question by question. */
async function open(transfers: object[][], answers: Record<string, Reply> = {}) {
  const lists = transfers.map((list) => ({ data: { transfers: list } }));
  const opened = await showScreen(
    BankTransferOTPScreen,
    {
      phoneNumber: "+971-50-1",
      customerBankAccountCode: "B1",
      selectedBankAccountId: "B1",
      transferAmount: "15",
      onCreateRequestSuccess: vi.fn(),
    },
    {
      answers: {
        "verify/bank-transfer/otp": { data: { token: "T1" } },
        "bank-transfer/otp": {},
        ...answers,
      },
    },
  );
  const { server } = opened;
  const request = answers["v1/bank-transfer"] ?? {};
  server.replies["v1/bank-transfer"] = () => {
    if (server.asked.at(-1)?.startsWith("get")) return lists.length > 1 ? lists.shift() : lists[0];
    return typeof request === "function" ? request() : request;
  };
  fireEvent.change(screen.getByRole("textbox"), { target: { value: "١٢٣٤" } });
  const sent = () =>
    server.bodies.filter((_, index) => server.asked[index] === "post /customer-v1/bank-transfer");
  return { ...opened, sent };
}
const ends = ({ navigator }: Awaited<ReturnType<typeof open>>) => navigator.push.mock.calls.length;

test("two presses make one withdrawal with the code that was proved", async () => {
  const view = await open([[]]);
  fireEvent.click(screen.getByRole("button", { name: "CONFIRM THE TRANSFER" }));
  await press("CONFIRM THE TRANSFER");
  expect(view.sent()).toEqual([{ customerBankAccountCode: "B1", transferAmount: 15, token: "T1" }]);
  expect(ends(view)).toBe(1);
});

test("where the answer was lost, the list of transfers tells that it is there", async () => {
  const view = await open([[like], [like, like]], { "v1/bank-transfer": silence });
  await press("CONFIRM THE TRANSFER");
  expect([view.sent().length, ends(view)]).toEqual([1, 1]);
});

test("where it isn't there, only the customer sends it again, and with the same proof", async () => {
  let count = 0;
  const view = await open([[like]], { "v1/bank-transfer": () => (count++ ? {} : silence) });
  await press("CONFIRM THE TRANSFER");
  expect([view.sent().length, ends(view)]).toEqual([1, 0]);
  await press("CONFIRM THE TRANSFER");
  expect([view.sent().length, ends(view)]).toEqual([2, 1]);
  expect(view.server.asked.filter((path) => path.includes("verify"))).toHaveLength(1);
});

test("a wrong code sends nothing", async () => {
  const view = await open([[]], { "verify/bank-transfer/otp": new Refused("Not right.") });
  await press("CONFIRM THE TRANSFER");
  expect(screen.getByText("Not right.")).toBeTruthy();
  expect(view.sent()).toEqual([]);
});

test("links wait until the customer knows whether the money has left", async () => {
  const answer = later();
  const view = await open([[]], { "v1/bank-transfer": answer.reply });
  await press("CONFIRM THE TRANSFER");
  const openLink = vi.fn();
  openPayment.whenClosed(openLink);
  expect([ends(view), openLink.mock.calls.length]).toEqual([0, 0]);
  await act(async () => answer.answer({}));
  await settle();
  expect([ends(view), openLink.mock.calls.length]).toEqual([1, 1]);
});
