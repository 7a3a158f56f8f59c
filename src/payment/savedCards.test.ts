/*
 * Tests saved cards through the real store, sagas and encryption, with only the server, the
 * platform and the alert replaced. The encryption tests decrypt with a key pair made for the run,
 * and a table covers which card is preselected. The others dispatch an action and mostly wait for
 * a callback or a change in the store, because answers come asynchronously. Platform and store are
 * built anew before each test, so no cards carry over.
 */
import { constants, generateKeyPairSync, privateDecrypt } from "node:crypto";
import { Alert } from "react-native";
import { beforeEach, describe, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakeServer, later, Refused } from "../../shell/testing/fakeServer";
import { fakePlatform } from "../../shell/testing/fakes";
import { CustomerActions } from "../account/CustomerActions";
import { configureStore } from "../app/configureStore";
import { texts } from "../app/texts";
import { I18n } from "../i18n/I18n";
import { Marketplace } from "../marketplace/Marketplace";
import type { AppStore } from "../store/appStore";
import { encryptPaymentCard } from "./encryptPaymentCard";
import { getSelectedPaymentCard } from "./getSelectedPaymentCard";
import { PaymentCardActions } from "./PaymentCardActions";
import { encryptRsa } from "./rsa";

/**
 * One pair serves the whole file. With 2048 bits, each encrypted block has 256 bytes.
 */
const keys = generateKeyPairSync("rsa", { modulusLength: 2048 });
const pem = keys.publicKey.export({ type: "spki", format: "pem" }).toString();
/**
 * Takes the padding off by hand, which checks its form as well. The block is 0, 2, padding, 0,
 * text, and the search starts at index 2 because the first byte is a zero itself. The 19 bytes of
 * "S1:4111111111111111" leave 256 - 19 - 3 = 234 for padding, so the zero is at 236 and the text
 * starts at 237. A zero within the padding would cut it in the wrong place.
 */
const decrypt = (text: string) => {
  const key = { key: keys.privateKey, padding: constants.RSA_NO_PADDING };
  const block = privateDecrypt(key, Buffer.from(text, "base64"));
  expect([...block.subarray(0, 2)]).toEqual([0, 2]);
  return block.subarray(block.indexOf(0, 2) + 1).toString();
};
/**
 * The spaces and the one-digit month are deliberate: the number has to come out without spaces and
 * the month as "07".
 */
const form = { cardNumber: "4111 1111 1111 1111", expiryDate: "7/30", cvv: "123", rememberCard: true };
const token = { encryptionKey: pem, requestId: "R1", sessionId: "S1" };

let platform: ReturnType<typeof fakePlatform>;
let store: AppStore;
/**
 * A function, so that every try of `waitFor` reads the current state.
 */
const cards = () => store.getState().paymentCard;

beforeEach(() => {
  // Kept in a variable so that a test can replace its random source.
  platform = fakePlatform();
  providePlatform(platform);
  I18n.configure(...texts);
  Marketplace.connect({ rerender: vi.fn(), fastSwitch: vi.fn(), track: vi.fn() });
  vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
  store = configureStore();
});

describe("a new card is encrypted", () => {
  // The first two hold the key in a bit string beside its algorithm, the third is just modulus and
  // exponent, so both ways through `readPublicKey` are taken.
  test.each([
    ["a PEM text", pem],
    ["its bare Base64", pem.replace(/-----.*-----|\n/g, "")],
    ["a bare RSA key", keys.publicKey.export({ type: "pkcs1", format: "pem" }).toString()],
  ])("with a key that comes as %s", (_, key) => {
    const card = encryptPaymentCard(form, { data: { ...token, encryptionKey: key } });
    expect(decrypt(card.numberEncrypted)).toBe("S1:4111111111111111");
    expect(card).toMatchObject({ requestId: "R1", expiryMonth: "07", expiryYear: "30", cvv: "123" });
    // Looks at the whole record, so the number can't slip out in some other field.
    expect(JSON.stringify(card)).not.toContain("4111");
  });

  test("never without a whole key record, nor without a secure random source", () => {
    expect(() => encryptPaymentCard(form, { data: { ...token, sessionId: "" } })).toThrow();
    // A new Uint8Array is all zeros. The padding drops zeros, so without the check in
    // `randomPadding` this source would keep it looping for ever.
    platform.random.bytes.mockImplementation((count) => new Uint8Array(count));
    expect(() => encryptRsa("4111", pem)).toThrow("random");
  });
});

// A matching id beats the default. The unknown "x" falls to the default, and of two defaults the
// last, "b", is taken; without a default it is the first card, and an empty list gives
// `undefined`.
test.each([
  ["b", [{ id: "a", isDefault: true }, { id: "b" }], "b"],
  ["x", [{ id: "a", isDefault: true }, { id: "b", isDefault: true }, { id: "c" }], "b"],
  ["x", [{ id: "a" }, { id: "b" }], "a"],
  ["x", [], undefined],
])("of the cards, %s or the default or the first is chosen", (id, list, chosen) => {
  expect(getSelectedPaymentCard(list, id)).toBe(chosen);
});

describe("the customer's cards", () => {
  test("a new one is chosen at once, a refused one says why", async () => {
    const server = fakeServer({
      "tokens/init": token,
      "paymentcards-v1/customer/tokens": { data: [{ id: "1" }, null, { id: "2" }], idCreated: "2" },
    });
    const onSuccess = vi.fn();
    store.dispatch(PaymentCardActions.createPaymentCard(form, onSuccess));
    // `onSuccess` comes after the `put`, so once it has been called the store can be checked
    // without waiting.
    await vi.waitFor(() => expect(onSuccess).toHaveBeenCalledWith("2"));
    expect(cards()).toMatchObject({ cards: [{ id: "1" }, { id: "2" }], selectedPaymentCardId: "2" });

    // The reply is swapped on the running server, so the refusal meets a list that is already
    // filled and has to survive it.
    server.replies["paymentcards-v1/customer/tokens"] = new Refused("No such card");
    store.dispatch(PaymentCardActions.createPaymentCard(form));
    await vi.waitFor(() => expect(cards().createNewCardMessage).toBe("No such card"));
    expect(cards()).toMatchObject({ cards: [{ id: "1" }, { id: "2" }], isCreateNewCardLoading: false });
  });

  // The answers have no `idCreated`, so `findAdded` has to pick the card, which stands at index 2
  // in each row. In the first, two cards end in 1111 and the later one wins. In the second, 5 is
  // padded to "0005", while 55 becomes "0055" and doesn't match. In the third, 07/2030 equals the
  // form's 7/30 and beats the later card with 07/26.
  test.each([
    ["number", ["**** 1111", "**** 4242", "**** 1111", "**** 0005"]],
    ["digits, written as a number", [5555, 55, 5, 1111], "4111 1111 1111 0005"],
    ["expiry, where it renews another", ["**** 4242", "**** 1111", "**** 1111 07/2030", "**** 1111 07/26"]],
  ])("a new one that is only listed is found by its %s", async (_, listed, cardNumber = form.cardNumber) => {
    // The index becomes the id. The first nine characters are the masked number and those from the
    // eleventh on the expiry, which is empty where none is given.
    const data = listed.map((card, id) => ({
      id: `${id}`,
      ...(typeof card === "number"
        ? { ccMasked: card }
        : { ccMasked: card.slice(0, 9), ccExpiry: card.slice(10) }),
    }));
    fakeServer({ "tokens/init": token, "paymentcards-v1/customer/tokens": { data } });
    const onSuccess = vi.fn();
    store.dispatch(PaymentCardActions.createPaymentCard({ ...form, cardNumber }, onSuccess));
    await vi.waitFor(() => expect(onSuccess).toHaveBeenCalledWith("2"));
  });

  test("a change goes on the screen whatever its answer holds, and a refused one lets go of the row", async () => {
    // The delete is answered without a list and the change of default with one, so both ways
    // through `cardsAfter` are taken.
    const server = fakeServer({
      paymentcards: { data: [{ id: "1", isDefault: true, ccType: null }, null, { id: "2" }] },
      "paymentcards/1/": {},
      "2/default/": { data: [{ id: "2", isDefault: true }] },
    });
    const onDone = vi.fn();
    store.dispatch(PaymentCardActions.getPaymentCards());
    await vi.waitFor(() => expect(cards().screenState).toBe("SUCCESS"));
    // Neither the null entry nor the null `ccType` reaches the store.
    expect(cards().cards).toEqual([{ id: "1", isDefault: true }, { id: "2" }]);
    store.dispatch(PaymentCardActions.deletePaymentCard("1", onDone));
    await vi.waitFor(() => expect(cards().cards).toEqual([{ id: "2" }]));
    store.dispatch(PaymentCardActions.setPaymentCardAsDefault("2"));
    await vi.waitFor(() => expect(cards().cards).toEqual([{ id: "2", isDefault: true }]));

    server.replies["paymentcards/2/"] = new Refused("In use");
    store.dispatch(PaymentCardActions.deletePaymentCard("2", onDone));
    // Once for the delete that worked and once for the refused one; the change of default was sent
    // without a callback.
    await vi.waitFor(() => expect(onDone).toHaveBeenCalledTimes(2));
    expect(Alert.alert).toHaveBeenCalledWith(expect.anything(), "In use");
    expect(cards().cards).toHaveLength(1);
  });

  test("an answer that comes after the sign-out shows nobody's cards", async () => {
    fakeServer({ paymentcards: { data: [{ id: "1" }] } });
    const onSuccess = vi.fn();
    store.dispatch(PaymentCardActions.getPaymentCards(onSuccess));
    store.dispatch(CustomerActions.signOutSuccess());
    // Waiting for the callback shows that the answer has been handled; otherwise the empty list
    // would prove nothing.
    await vi.waitFor(() => expect(onSuccess).toHaveBeenCalled());
    expect(cards().cards).toEqual([]);
  });

  test("a form whose card a lost session has ended can be sent again", () => {
    // This reply isn't given during the test, so `onFailure` can only come from the cancellation.
    fakeServer({ "tokens/init": later().reply });
    const onFailure = vi.fn();
    store.dispatch(PaymentCardActions.createPaymentCard(form, undefined, onFailure));
    store.dispatch(CustomerActions.signOutSuccess());
    // Checked without waiting: the sign-out has to cancel the worker before `dispatch` returns.
    expect(onFailure).toHaveBeenCalledOnce();
  });
});
