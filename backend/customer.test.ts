// @vitest-environment node
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { PhoneMessage } from "./messages";
import { ask } from "./testing";

let visitor: string;
let count = 0;
// Every test gets a visitor of its own, newcomer-1, newcomer-2 and so on, because sign-ins, codes
// and messages belong to a visitor and would otherwise carry over from one test to the next.
beforeEach(() => {
  count += 1;
  visitor = `newcomer-${count}`;
});
// The last test sets the clock. Resetting it here, and not at the end of that test, also works
// when one of its assertions fails.
afterEach(() => void vi.useRealTimers());

const post = (path: string, body: object = {}) => ask(`/_svc/${path}`, { method: "POST", body, visitor });
const get = (path: string) => ask(`/_svc/${path}`, { visitor });
/**
 * The newest message stands last, so this has to be read right after the request that sends it and
 * before another one does.
 */
const readMessage = async (): Promise<PhoneMessage> => (await ask("/messages", { visitor })).data.at(-1);
const sendCode = (emailOrPhone: string) => post("mp-identity-api/auth/sign-in", { emailOrPhone });
const enterCode = (emailOrPhone: string, otp?: string) =>
  post("mp-identity-api/auth/verify-sign-in", { emailOrPhone, otp });

// The contacts are typed loosely on purpose and come back in one form: +9710501234567 loses the 0
// after its country code and becomes +971-50-1234567, and capitals in an email become small. Only
// the last row names an account that exists already.
test.each([
  ["+9710501234567", "phone", true, { primaryPhoneNumber: "+971-50-1234567" }],
  ["+20 (10) 1234-5678", "phone", true, { primaryPhoneNumber: "+20-10-12345678" }],
  ["New@Mail.example", "email", true, { email: "new@mail.example" }],
  ["layla@mail.example", "email", false, { firstName: "Layla" }],
])("%s signs in with the code that arrives", async (emailOrPhone, refType, isNewUser, customer) => {
  expect((await sendCode(emailOrPhone)).data).toMatchObject({ otpLength: 6, refType, isNewUser });
  expect((await enterCode(emailOrPhone, (await readMessage()).code)).status).toBe(200);
  expect((await get("mp-identity-api/customer/get")).data).toMatchObject(customer);
  expect((await get("whoami-v1/whoami")).data.customer).toMatchObject(customer);
  await post("mp-identity-api/auth/sign-out");
  // After signing out the two routes differ: this one refuses a guest, while whoami still answers
  // and just leaves the customer out.
  expect((await get("mp-identity-api/customer/get")).status).toBe(401);
  expect((await get("whoami-v1/whoami")).data.customer).toBeUndefined();
});

// In order: nothing at all, a number without its country code, an email without a domain, a number
// with one digit too many, and a country code that doesn't exist.
test.each(["", "050 123", "mona@", "+971-50-12345678", "+0"])("nobody is reached by %j", async (wrong) => {
  expect((await sendCode(wrong)).status).toBe(400);
});

test("five wrong codes lock a number until its owner opens the link", async () => {
  const number = "+966501234567";
  await sendCode(number);
  const { code } = await readMessage();
  const answers = [];
  for (let tries = 0; tries < 5; tries++) answers.push((await enterCode(number, "x")).status);
  // The fifth wrong code already brings the lock, so it is answered with 423 and not with another
  // 400.
  expect(answers).toEqual([400, 400, 400, 400, 423]);
  // While the lock holds, even the right code fails and no new one can be asked for.
  expect([(await enterCode(number, code)).status, (await sendCode(number)).status]).toEqual([423, 423]);

  // The newest message must now be the one with the link. Had the refused request above sent a
  // code after it, there would be no token here and the reset below would fail.
  const token = (await readMessage()).link?.split("token=")[1];
  // A wrong token opens nothing, and trying it leaves the real link usable.
  expect((await get("mp-identity-api/auth/reset-limit/guess")).status).toBe(404);
  expect((await get(`mp-identity-api/auth/reset-limit/${token}`)).status).toBe(200);
  await sendCode(number);
  expect((await enterCode(number, (await readMessage()).code)).status).toBe(200);
});

test("a known address can't be signed up again, but gets a new password", async () => {
  const email = "layla@mail.example";
  const account = { firstName: "Layla", lastName: "H", email, password: "long enough" };
  expect((await post("customer-v1/customer", account)).status).toBe(409);
  await post("customer-v1/auth/reset-password", { email });
  // Takes the word between "is " and the full stop after it, so "is abc-12. " would give abc-12.
  const password = /is (\S+)\. /.exec((await readMessage()).body)?.[1];
  // After the reset this password is refused, and only the one from the message signs in.
  expect((await post("customer-v1/auth/signin", { email, password: "sunny-day-7" })).status).toBe(400);
  expect((await post("customer-v1/auth/signin", { email, password })).status).toBe(200);
});

test("another language leaves a name as it is, which nobody may have said yet", async () => {
  const put = (body: object) => ask("/_svc/customer-v1/customer", { method: "PUT", body, visitor });
  await sendCode("+971501112299");
  await enterCode("+971501112299", (await readMessage()).code);
  // Someone who joined by phone has no name yet, so a request with the language alone must not
  // stumble over the missing names.
  expect((await put({ languageCode: "ar" })).status).toBe(200);
  await put({ firstName: "Mona", lastName: "Said", languageCode: "ar" });
  expect((await put({ languageCode: "en" })).data.data).toMatchObject({
    firstName: "Mona",
    languageCode: "en",
  });
  // An empty name is not a missing one: it is read as a new name and refused.
  expect((await put({ firstName: "", lastName: "", languageCode: "en" })).status).toBe(400);
});

test("a phone is proved by its own code, once", async () => {
  const phone = "+971-55-7654321";
  const verify = "customer-v1/customer/phone/verify";
  expect((await post(verify, { phone })).status).toBe(401);
  await sendCode("mona@mail.example");
  await enterCode("mona@mail.example", (await readMessage()).code);
  // This first request only sends a code to the phone. The PUT below brings that code back, and
  // the same POST then finds the phone verified and asks for nothing more.
  expect((await post(verify, { phone, is_primary: true })).data).toMatchObject({ isPhoneVerified: false });
  const { code } = await readMessage();
  const put = { method: "PUT", body: { phone, code, is_primary: true }, visitor };
  expect((await ask(`/_svc/${verify}`, put)).status).toBe(200);
  expect((await post(verify, { phone })).data).toEqual({ isPhoneVerified: true });
  expect((await get("mp-identity-api/customer/get")).data.primaryPhoneNumber).toBe(phone);
});

test.each(["+9710501234567", "new@mail.example"])("%s proves that this device is theirs", async (contact) => {
  await sendCode(contact);
  await enterCode(contact, (await readMessage()).code);
  const verification = "mp-payment-api-public/device_verification";
  expect((await post(verification)).status).toBe(200);
  // The sign-in code was a message too, so the code must be read after the request above, which
  // sends a newer one.
  expect((await post(`${verification}/otp`, { otp: (await readMessage()).code })).status).toBe(200);
  expect((await get("mp-payment-api-public/config")).data.isDeviceVerified).toBe(true);
});

test("who joins past midnight has joined that day, gets a present, and finds orders once there is an address", async () => {
  // Only Date is replaced, so real timers go on running for the requests. 21:00 UTC is 01:00 of
  // the next day in the Emirates, which is why the join date is the 24th while the movement keeps
  // its UTC time.
  vi.useFakeTimers({ toFake: ["Date"], now: new Date("2026-12-23T21:00:00Z") });
  const newcomer = {
    firstName: "Noor",
    lastName: "Amin",
    email: "noor@mail.example",
    password: "long enough",
  };
  await post("customer-v1/customer", newcomer);
  expect((await get("mp-identity-api/customer/get")).data.joinDate).toBe("2026-12-24");
  const { balance, transactions } = (await get("customer-v1/credit")).data.data;
  // Arrays have to match in length here, so a second movement beside the present would fail the
  // test.
  expect([balance, transactions]).toMatchObject([20, [{ occurredAt: "2026-12-23T21:00:00.000Z" }]]);
  // Tells for orders, returns and claims whether there are any. It asks again at each call, so it
  // can be compared before and after the address is saved.
  const samples = async () => {
    const { dataGroups } = (await get("order/api/v2/orders")).data;
    const orders = dataGroups.flatMap(({ data }: { data: object[] }) => data);
    const { returns } = (await get("customer-v1/customer/v2/returns")).data;
    const { claims } = (await get("customer-v1/customer/claim-requests")).data;
    return [orders, returns, claims].map((list) => list.length > 0);
  };
  expect(await samples()).toEqual([false, false, false]);
  const home = { streetAddress: "Tower 9", phone: "+971-50-2345678", lat: 250805000, lng: 551403000 };
  await post("customer-v1/customer/addresses", { ...newcomer, ...home });
  expect(await samples()).toEqual([true, true, true]);
});
