// @vitest-environment node
import { randomBytes } from "node:crypto";
import { expect, test } from "vitest";
import { providePlatform } from "../platform";
import { encryptPaymentCard } from "../src/payment/encryptPaymentCard";
import type { PhoneMessage } from "./messages";
import { ask } from "./testing";

const visitor = "card-holder";
const call = (path: string, method = "GET", body?: object) => ask(`/_svc/${path}`, { method, body, visitor });
const card = { cardNumber: "5555 5555 5555 4444", expiryDate: "1/49", cvv: "123", rememberCard: true };
/**
 * Fetches a new key for each card, since a key is used up by its first attempt. The encrypted body
 * is returned with the answer so that the test can send it again.
 */
const create = async (change: Partial<typeof card> = {}) => {
  const key = await call("paymentcards-v1/customer/tokens/init");
  const encrypted = encryptPaymentCard({ ...card, ...change }, key);
  return { encrypted, ...(await call("paymentcards-v1/customer/tokens", "POST", encrypted)) };
};

test("new cards are read, kept, made the default and removed; wrong ones are refused", async () => {
  // Only random bytes are supplied, hence the cast past the full platform type.
  providePlatform({ random: { bytes: randomBytes } } as unknown as Parameters<typeof providePlatform>[0]);
  expect((await call("customer-v1/customer/paymentcards")).status).toBe(401);
  const emailOrPhone = "layla@mail.example";
  await call("mp-identity-api/auth/sign-in", "POST", { emailOrPhone });
  // The sign-in code is in the visitor's newest message.
  const { code: otp }: PhoneMessage = (await ask("/messages", { visitor })).data.at(-1);
  await call("mp-identity-api/auth/verify-sign-in", "POST", { emailOrPhone, otp });

  const { data, encrypted } = await create();
  const { idCreated } = data;
  // The server accepts only two-digit months, so "1/49" must have become "01/49" before it was
  // sent.
  expect(data.data.at(-1)).toMatchObject({ id: idCreated, ccType: "MASTERCARD", ccExpiry: "01/49" });
  // Each key is good for one card.
  expect((await call("paymentcards-v1/customer/tokens", "POST", encrypted)).status).toBe(400);
  // In turn: a wrong check digit, a month gone by and a code one digit short.
  for (const wrong of [{ cardNumber: "4111111111111112" }, { expiryDate: "01/20" }, { cvv: "12" }]) {
    expect((await create(wrong)).status).toBe(400);
  }
  await call(`customer-v1/customer/paymentcards/${idCreated}/default/`, "POST", { default: true });
  const left = await call(`customer-v1/customer/paymentcards/${idCreated}/`, "DELETE");
  // Removing the default card hands that role to the first one left, of the two that this customer
  // starts with.
  expect(left.data.data.map(({ isDefault }: { isDefault: boolean }) => isDefault)).toEqual([true, false]);

  await create({ rememberCard: false });
  // The card for one use is stored, but a list asked for outside a checkout hides it.
  expect((await call("customer-v1/customer/paymentcards")).data.data).toHaveLength(2);
});
