/*
 * Runs the product review screen against a fake server and a fake phone, and checks what the
 * customer sees, what is sent and what the back button does. Each test opens the screen through
 * one helper and replaces only the answers it cares about. Answers that are held back with later()
 * let a test act while a request is still under way, which is how the order of star and review
 * saves is pinned down.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { later, Refused } from "../../../shell/testing/fakeServer";
import { fakeAnswer, fakePlatform } from "../../../shell/testing/fakes";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../account/CustomerActions";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import ReviewProductScreen from ".";

/**
 * Replaced for the whole file, so that no event is really tracked.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
beforeEach(() => void track.mockClear());

const phoneItem = { skuConfig: "Z1", catalogCode: "c1", title: "Phone" };
const bagItem = { skuConfig: "Z2", title: "Bag" };
const review = { rating: 5, title: "Good", comment: "Really", displayName: "Sara K.", imageUrls: ["old"] };
const create = "product-reviews/create";

/**
 * The given answers are spread last, so a test can replace the default list of two products
 * without reviews. The phone can be passed in when a test has to prepare or inspect it.
 */
async function open(answers: Record<string, unknown> = {}, phone = fakePlatform()) {
  const shown = await showScreen(
    ReviewProductScreen,
    { orderNumber: "N1", reviewEntryPoint: "orderlist" },
    {
      phone,
      actions: [CustomerActions.signInSuccess({ id: 1, firstName: "layla", lastName: "haddad" })],
      answers: { "product-reviews/list": { data: [{ item: phoneItem }, { item: bagItem }] }, ...answers },
    },
  );
  // Bodies and addresses are matched by index: the body at 2 belongs to the address at 2. This
  // leaves only what was sent to the create address.
  const created = () => shown.server.bodies.filter((_, index) => shown.server.asked[index]?.endsWith(create));
  // Reads the left button from the latest change of navigation options, as its id and whether it
  // is enabled.
  const backButton = () => {
    const [, options] = phone.navigation.mergeOptions.mock.lastCall ?? [];
    return [options?.topBar?.leftButtons?.[0]?.id, options?.topBar?.leftButtons?.[0]?.enabled];
  };
  return { ...shown, created, backButton };
}
const write = (placeholder: string, value: string) =>
  fireEvent.change(screen.getByPlaceholderText(placeholder), { target: { value } });
const texts = () => document.body.textContent;

test("a star is saved at once; of those that wait for it only the last is sent, and never after the review", async () => {
  const slow = later();
  const { server, created } = await open({ [create]: slow.reply });
  await press("1 of 5 stars");
  await press("2 of 5 stars");
  await press("3 of 5 stars");
  write("In a few words", "Fine");
  write("What would you have liked to know before you bought it?", "It rings");
  await press("4 of 5 stars");
  // The first star is still unanswered, so stars 2, 3 and 4 wait and nothing else has gone out.
  expect(created()).toEqual([{ rating: 1, orderNr: "N1", catalogCode: "c1", sku: "Z1" }]);
  await press("Send review");
  // The request under way keeps its held answer; this one is for whatever is sent next.
  server.replies[create] = { ...review, imageUrls: [] };
  slow.answer({});
  await settle();
  // Four stars and a review come to two requests: the first star, then the review, which carries
  // the waiting 4. Stars 2 and 3 are never sent.
  expect(created()).toHaveLength(2);
  expect(created()[1]).toMatchObject({
    rating: 4,
    title: "Fine",
    comment: "It rings",
    sku: "Z1",
    imageUrls: [],
  });
  expect(texts()).toContain("Thank you for your review!");
  expect(texts()).toMatch(/Posted as .Sara K\./);
});

test("a review that fails stays as it was written, and nobody leaves it unasked", async () => {
  const { server, backButton, created } = await open({ [create]: new Refused("Busy", 500) });
  await press("4 of 5 stars");
  expect(texts()).toContain("X Not saved");
  write("In a few words", "Fine");
  // A title without a comment is not enough to send.
  expect(screen.getByRole("button", { name: "Send review" }).getAttribute("aria-disabled")).toBe("true");
  write("What would you have liked to know before you bought it?", "It rings");
  // Typing has switched the back button to the one that asks first.
  expect(backButton()).toEqual(["zarn-back-confirmation", true]);

  const slow = later();
  server.replies[create] = slow.reply;
  await press("Send review");
  // While the review is being sent, the back button can't be used at all.
  expect(backButton()).toEqual(["zarn-back", false]);
  // Would let a further save succeed, so the checks below would notice one: the count would be 3
  // instead of 2.
  server.replies[create] = {};
  slow.answer(new Refused("Busy", 500));
  await settle();
  expect(texts()).toContain("Your review couldn't be sent");
  expect(backButton()).toEqual(["zarn-back-confirmation", true]);
  expect(screen.getByDisplayValue("It rings")).toBeDefined();
  expect(texts()).toContain("X Not saved");
  expect(created()).toHaveLength(2);

  server.replies[create] = review;
  await press("Send review");
  expect(texts()).toContain("Thank you for your review!");
  expect(texts()).not.toContain("Your review couldn't be sent");
});

test("a review that fails says nothing about stars that were saved before, and owns up to those it took along", async () => {
  const { server } = await open({ [create]: {} });
  await press("4 of 5 stars");
  // The star was saved before this, so its mark has to survive the refusal of the review.
  server.replies[create] = new Refused("Busy", 500);
  await press("Send review");
  expect(texts()).toMatch(/Saved.*Your review couldn't be sent/);

  const slow = later();
  server.replies[create] = slow.reply;
  // Star 1 is under way and star 2 waits when the review is sent. Star 1 then succeeds and the
  // review, which took star 2 along, is refused, so the star shown is not the one that was saved.
  await press("1 of 5 stars");
  await press("2 of 5 stars");
  await press("Send review");
  server.replies[create] = new Refused("Busy", 500);
  slow.answer({});
  await settle();
  expect(texts()).toContain("X Not saved");
});

test("who gives stars alone can go on to the next product, or come back for words", async () => {
  // The server answers with null for what was not given, and the form has to open again with empty
  // fields.
  const answer = { rating: 4, title: null, comment: null, imageUrls: null };
  const { navigator } = await open({ [create]: answer });
  await press("4 of 5 stars");
  await press("Bag");
  // The next product opens in a screen of its own for the same order.
  expect(navigator.push).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.ReviewProductScreen",
    passProps: { orderNumber: "N1", sku: "Z2", reviewEntryPoint: "reviewProduct" },
  });
  await press("Send review");
  await press("Edit");
  expect(screen.getByPlaceholderText<HTMLInputElement>("In a few words").value).toBe("");
});

test("photos that were kept come before the new ones", async () => {
  const phone = fakePlatform();
  phone.files.fetch.mockResolvedValue(fakeAnswer());
  const stored = { ...review, imageUrls: ["a", "b", "c"] };
  // The list holds three products, but the last already has a review, so only one is announced as
  // waiting.
  const { navigator, created, server } = await open(
    {
      "product-reviews/list": {
        data: [{ item: phoneItem, review: stored }, { item: bagItem }, { item: bagItem, review }],
      },
      "get-signed-url": { signedUrls: [{ filename: "n.jpg", signedUrl: "new" }] },
      [create]: stored,
    },
    phone,
  );
  expect(texts()).toContain("One product of this order waits for you");
  await press("Edit");
  await press("Remove photo 2");
  await press("Add another");
  // The photo picker is an overlay. The test plays its part by calling the onSuccess it was given.
  const [{ passProps }] = navigator.showOverlay.mock.lastCall as [
    { passProps: { selectionLimit: number; onSuccess: (photos: object[]) => void } },
  ];
  // Of three photos one was removed, and beside the two that remain three more may be picked.
  expect(passProps.selectionLimit).toBe(3);
  passProps.onSuccess([{ uri: "n", fileName: "n.jpg" }]);
  await settle();
  await press("Send review");
  // The signed address has to be there before the review is created, since the review names the
  // new photo by it.
  expect(server.asked.slice(-2)).toEqual([
    "post /mp-trust-api/product-reviews/get-signed-url",
    "post /mp-trust-api/product-reviews/create",
  ]);
  // "b" was removed, the others keep their order and the new photo comes last.
  expect(created()[0]).toMatchObject({ imageUrls: ["a", "c", "new"] });
});

test("an app that is too old offers its update, and an order without products says so", async () => {
  const phone = fakePlatform();
  // The first offer is declined and the second fails; the third gets the fake's usual answer.
  phone.application.startAppUpdate.mockResolvedValueOnce(false);
  phone.application.startAppUpdate.mockRejectedValueOnce(new Error("No store"));
  const { navigator } = await open({ "product-reviews/list": new Refused("Too old", 406) }, phone);
  // Declined, the offer stands.
  await press(/update now/i);
  await press(/update now/i);
  // Neither declining nor failing may close the screen.
  expect(navigator.pop).not.toHaveBeenCalled();
  await press(/try again|retry|reload/i);
  expect(phone.application.startAppUpdate).toHaveBeenCalledTimes(3);
  expect(navigator.pop).toHaveBeenCalledOnce();
  await open({ "product-reviews/list": { data: [] } });
  expect(texts()).toContain("Nothing waits for a review");
});

test("who has given no name posts anonymously", async () => {
  const { store } = await open();
  // The name is built from "layla" and "haddad": a capital on the first name and the initial of
  // the last. The two invisible marks isolate it, so that its writing direction doesn't disturb
  // the sentence around it.
  expect(texts()).toContain("You post as \u2068Layla H.\u2069");
  // Signing in without names while the screen is open shows that the name follows the store.
  await act(async () => void store.dispatch(CustomerActions.signInSuccess({ id: 2 })));
  expect(texts()).toContain("You post as Anonymous");
});
