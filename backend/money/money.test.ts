// @vitest-environment node
import { beforeEach, expect, test, vi } from "vitest";
import type { MoneyInfoData, MoneyTransferPayload } from "../../marketplaces/money/MoneyData";
import type { PhoneMessage } from "../messages";
import { ask } from "../testing";

/**
 * Set anew before each test. The helpers below read it when they are called, so they act for the
 * visitor of the running test.
 */
let visitor = "";
const headers = { "x-locale": "en-ae" };
const post = async (path: string, body: object = {}) =>
  ask(`/_svc/${path}`, { method: "POST", body, visitor, headers });
const tell = (path: string, body?: object) => post(`mp-payment-api-comcredit/${path}`, body);
const info = async (): Promise<MoneyInfoData> =>
  (await ask("/_svc/mp-payment-api-comcredit/transfer/config", { visitor, headers })).data;

/**
 * The other transfers are spread from this one. Its 50 stays under the 100 from which transfers.ts
 * wants a code, so it settles in a single call while the balance covers it.
 */
const toFatima: MoneyTransferPayload = {
  amount: 50,
  mappedName: "Fatima",
  message: "",
  customerCode: "ZC10021",
  topupAmount: null,
};
const pay = (clientSecret: string, cvv = "123") =>
  post("mp-payment-api-public/paymentintent/complete", {
    clientSecret,
    paymentMethodCode: "cc_zarnpay",
    idCustomerToken: "9001",
    cvv,
  });

beforeEach(async ({ task }) => {
  // The test's own id serves as the visitor, so the tests don't share one.
  visitor = task.id;
  // Purses are filled for this address alone: it starts with 640 in credits and requests to
  // answer, where another customer would start at zero.
  await post("customer-v1/auth/signin", { email: "layla@mail.example", password: "sunny-day-7" });
});

test("a small transfer goes at once, a larger one after its code, and each leaves the balance once", async () => {
  const { transferableBalance: before } = await info();
  expect((await tell("transfer", toFatima)).data.status).toBe("SUCCESS");
  const { data } = await tell("transfer", { ...toFatima, amount: 150 });
  expect(data.status).toBe("VERIFICATION_REQUIRED");
  // The 150 is still with the customer while its code is outstanding: 640 - 50 = 590.
  expect((await info()).transferableBalance).toBe(before - 50);

  const { transferCode } = data;
  await tell("transfer/verify", { transferCode });
  // The newest message is the last, so this is the code that the line above has sent.
  const { code: otp }: PhoneMessage = (await ask("/messages", { visitor })).data.at(-1);
  // A wrong code doesn't use up the transfer: the right one still works on the next line.
  expect((await tell("transfer/verify/otp", { transferCode, otp: "no" })).status).toBe(400);
  expect((await tell("transfer/verify/otp", { transferCode, otp })).status).toBe(200);
  // The transfer has left VERIFICATION_REQUIRED by now, and that is checked before the code is, so
  // the 150 can't be taken twice.
  expect((await tell("transfer/verify/otp", { transferCode, otp })).status).toBe(409);
  expect((await tell("transfer/status", { transferCode })).data.status).toBe("SUCCESS");
  expect((await info()).transferableBalance).toBe(before - 200);
});

test("a card pays what a request goes beyond the balance, and no other sum", async () => {
  const requests = (await tell("transfer_request/history")).data;
  // The codes of requests aren't written down here, so the request is picked by its sum. At 900 it
  // is more than the 640 in the purse.
  const { transferRequestCode, amount } = requests.find(({ amount }: { amount: number }) => amount === 900);
  const { transferableBalance } = await info();
  // The missing part is 260, so 1 is refused. That happens before anything is recorded, which
  // leaves the request open for the proper answer below.
  expect((await tell("transfer_request/accept", { transferRequestCode, topupAmount: 1 })).status).toBe(409);
  const topupAmount = amount - transferableBalance;
  const { transferCode, clientSecret } = (
    await tell("transfer_request/accept", { transferRequestCode, topupAmount })
  ).data;
  await tell("transfer/verify", { transferCode });
  const { code: otp }: PhoneMessage = (await ask("/messages", { visitor })).data.at(-1);
  await tell("transfer/verify/otp", { transferCode, otp });
  const status = async () => (await tell("transfer/status", { transferCode })).data.status;
  // The right code alone moves nothing here: 260 has still to come from the card.
  expect(await status()).toBe("TOPUP_PENDING");
  await pay(clientSecret);
  // Asking for the status is what settles the transfer. The card has raised 640 to 900, and this
  // look takes the 900 away, so the balance below is 0.
  expect(await status()).toBe("SUCCESS");
  expect((await info()).transferableBalance).toBe(0);
  expect((await tell("transfer_request/status", { transferRequestCode })).data.status).toBe("ACCEPTED");
});

test("a top-up counts once the card has paid, and a refused card adds nothing", async () => {
  const { transferableBalance: before } = await info();
  const topUp = async (cvv?: string) => {
    const { topupCode, clientSecret } = (await tell("topup", { amount: 100 })).data;
    // An undefined cvv falls back to the default of pay, so the first top-up uses "123".
    await pay(clientSecret, cvv);
    return (await tell("topup/status", { topupCode })).data.status;
  };
  // The entries are awaited in turn, so the first top-up is over before the second begins. Only
  // one of the two hundreds arrives.
  expect([await topUp(), await topUp("000")]).toEqual(["SUCCESS", "TOPUP_FAILED"]);
  expect((await info()).transferableBalance).toBe(before + 100);
});

// The third column is what the transfer answers, the fourth what its status says afterwards. They
// differ for a slow bank, since transfer reports PENDING as SUCCESS and leaves the waiting to the
// status.
test.each([
  ["Yousef's bank thinks about it", "ZC10034", "SUCCESS", "PENDING"],
  ["Noura's bank takes nothing", "ZC10047", "FAILED", "FAILED"],
])("%s", async (_, customerCode, answered, status) => {
  const { data } = await tell("transfer", { ...toFatima, customerCode });
  expect(data.status).toBe(answered);
  expect((await tell("transfer/status", data)).data.status).toBe(status);
});

test("limits shrink with the day, and the server holds to them", async () => {
  const refusal = await tell("transfer", { ...toFatima, amount: 4 });
  expect(refusal).toMatchObject({
    status: 400,
    data: { error: (await info()).limits.send.minimumErrorMessage },
  });
  // Read before the top-ups, as the later figure is compared with it. Neither top-up is paid, and
  // the expected drop is 1000 although 4000 is asked for in all.
  const { limits } = await info();
  await tell("topup", { amount: 2000 });
  await tell("topup", { amount: 2000 });
  expect((await info()).limits.topup.available).toBe(limits.topup.available - 1000);
});

test("a friend is found by number or address, and anybody else can be invited", async () => {
  const find = async (one: object) => (await tell("transfer/recipient", one)).data;
  const fatima = { maskedName: "F***** A* Z****", customerCode: "ZC10021" };
  expect(await find({ phoneNumber: "+971555550178", email: null })).toEqual(fatima);
  // The capital letter is deliberate input: an address is found whatever its case.
  expect(await find({ phoneNumber: null, email: "Fatima@mail.example" })).toEqual(fatima);
  // Somebody without an account is no error but an empty customer code.
  expect((await find({ phoneNumber: "+971521234567", email: null })).customerCode).toBe("");
  expect((await tell("transfer/recipient", { phoneNumber: "+971502345678" })).status).toBe(400);
});

test("a generous friend says yes to a request after a minute", async () => {
  const { transferableBalance: before } = await info();
  const { data } = await tell("transfer_request", toFatima);
  expect(data).toMatchObject({ type: "sent", status: "PENDING", contact: "+971555550178" });
  // A request to a generous friend is granted from 60 seconds on, so 61 are enough. Only Date is
  // faked: real timers keep running for the requests that follow.
  vi.useFakeTimers({ now: Date.now() + 61_000, toFake: ["Date"] });
  // Nothing ran in the meantime. The 50 arrives because reading the purse looks at the age of the
  // open requests.
  expect((await info()).transferableBalance).toBe(before + 50);
  vi.useRealTimers();
});
