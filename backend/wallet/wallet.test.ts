// @vitest-environment node
import { beforeEach, expect, test } from "vitest";
import type { BankTransfers } from "../../src/wallet/BankTransferData";
import type { ExpiringCreditData, WalletData } from "../../src/wallet/WalletData";
import type { PhoneMessage } from "../messages";
import { ask } from "../testing";

/**
 * Who is asking. The helpers below read it at each call, so giving it a new value in the middle of
 * a test changes the person behind every later request.
 */
let visitor = "";
const headers = { "x-locale": "en-ae" };
const post = (path: string, body: object = {}) =>
  ask(`/_svc/${path}`, { method: "POST", body, visitor, headers });
/**
 * Unwraps twice: the first data is the body that ask returns, the second is the envelope the
 * service puts around its answer.
 */
const read = async <Data>(path: string): Promise<Data> =>
  (await ask(`/_svc/customer-v1/${path}`, { visitor, headers })).data.data;
const balance = async () => (await read<WalletData>("credit")).balance;

// Each test signs in as a visitor of its own, named after the task, so credits spent in one don't
// show in another. The sums below count on a starting balance of 20.
beforeEach(async ({ task }) => {
  visitor = task.id;
  await post("customer-v1/auth/signin", { email: "layla@mail.example", password: "sunny-day-7" });
});

test("the history comes page by page, and adds up to the balance", async () => {
  let total = 0;
  let token: string | undefined = "";
  let pages = 0;
  do {
    const page: WalletData = await read(`credit?nextToken=${token}`);
    // Added up in whole hundredths, since adding decimal amounts would leave rounding errors and
    // the exact comparison at the end could fail.
    for (const movement of page.transactions ?? []) total += Math.round((movement?.amounts ?? 0) * 100);
    token = page.nextToken;
    pages += 1;
  } while (token);
  // At 20 movements a page, a third page means that there are more than 40.
  expect(pages).toBeGreaterThan(2);
  expect(total / 100).toBe(await balance());
});

test("a filter narrows the expiring credits down, whose date may be open", async () => {
  const filter = { filters: { statusList: ["pending"] }, pageNo: 1, perPage: 2, sortBy: "" };
  const { data }: { data: ExpiringCreditData } = await post("customer-v1/expiring-credit", filter);
  expect(data.transactions?.map((one) => [one?.status, one?.expireAt])).toEqual([
    ["pending", null],
    ["pending", null],
  ]);
  // Three credits are pending, so two to a page make two pages.
  expect(data.page).toEqual({ pageNo: 1, pageCount: 2 });
});

test("a gift card is worth its value once", async () => {
  // The spaces and small letters are part of the test: a code typed this way has to work.
  const redeem = () => post("customer-v1/gift-card", { code: " zarn-2026-gift " });
  expect((await redeem()).data).toEqual({ data: { value: 50 } });
  expect((await redeem()).status).toBe(400);
  // The 20 from the start and 50 from the card, added once although it was tried twice.
  expect(await balance()).toBe(70);
});

test("a gift card is a friend's who types its code on another phone, and then nobody's any more", async () => {
  const receiver = { receiver_name: "Noor", receiver_email: "noor@mail.example" };
  const card = { amount: 100, quantity: 1, theme_code: "eid-1", ...receiver };
  const { client_secret: clientSecret, order_id } = (await post("giftcards/v1/buy", card)).data.data;
  await post("mp-payment-api-public/paymentintent/complete", {
    clientSecret,
    idCustomerToken: "9001",
    cvv: "123",
  });
  const order = await ask(`/_svc/giftcards/v1/order/${order_id}/details`, { visitor, headers });
  // The code appears only inside the text meant for sharing, so it is picked out from there.
  const [code] = /ZARN-\d+-\d+/.exec(order.data.data.giftcard_list[0].share_details) ?? [];

  const layla = visitor;
  visitor = `${layla}, her friend`;
  const account = {
    firstName: "Noor",
    lastName: "Amin",
    email: "noor@mail.example",
    password: "long enough",
  };
  await post("customer-v1/customer", account);
  // One function serves both people: it asks as the friend first, and as the buyer once visitor is
  // set back.
  const redeem = () => post("customer-v1/gift-card", { code });
  expect((await redeem()).data).toEqual({ data: { value: 100 } });
  // The new account shows 20 besides the card's 100.
  expect(await balance()).toBe(120);
  visitor = layla;
  expect((await redeem()).status).toBe(400);
});

test("a proved code makes one withdrawal, and the next has to wait", async () => {
  const account = { customerBankAccountCode: "BA-1001", transferAmount: 15 };
  // Without a key the request is refused, however right the account and the sum are.
  expect((await post("customer-v1/bank-transfer", account)).status).toBe(403);
  await post("customer-v1/bank-transfer/otp", account);
  const { code: otp }: PhoneMessage = (await ask("/messages", { visitor })).data.at(-1);
  const { data } = await post("customer-v1/verify/bank-transfer/otp", { ...account, otp });
  const withdraw = async () =>
    (await post("customer-v1/bank-transfer", { ...account, token: data.data.token })).status;
  // The calls run one after the other. The second is answered 403 and not 409, because the spent
  // key is noticed before the transfer that is still being checked.
  expect([await withdraw(), await withdraw()]).toEqual([200, 403]);
  // 20 less the 15 that were sent, taken off at once.
  expect(await balance()).toBe(5);
  const { transfers, canOpenRequest } = await read<BankTransfers>("bank-transfer");
  expect(transfers?.[0]).toMatchObject({ transferAmount: 15, transferStatus: { code: "new" } });
  expect(canOpenRequest).toBe(false);
});
