/*
 * Runs the hook in a component that draws nothing, against a fake server and a fake phone, and
 * checks what is asked, held, stored and tracked. open mounts it and waits for the first load; the
 * tests then swap the reply for the list address, call update and count the request bodies. Arabic
 * is stored before mounting, so a first request in that language shows that the preference was
 * read before the load.
 */
import { act } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { later, Refused } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { settle, show } from "../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { ReviewsType } from "../CustomerReviewsConstants";
import { ReviewUtil } from "../ReviewUtil";
import { type ReviewedThing, useReviewList } from "./useReviewList";

const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
// The spy serves the whole module, so calls from one test would otherwise be counted in the next.
beforeEach(() => void track.mockClear());

/**
 * The uid carries the page number, so r1 followed by r2 shows which pages were joined and in which
 * order. The null is a gap in the list that must do no harm.
 */
const page = (number: number, totalPages = 2) => ({
  list: [{ uid: `r${number}` }, null],
  summary: { rating: 4, count: 9, commentCount: 3 },
  pagination: { page: number, totalPages },
});

/**
 * A box that outlives each drawing, since the hook's result can otherwise be reached only inside
 * the component.
 */
interface Held {
  list?: ReturnType<typeof useReviewList>;
}

function Probe({ thing, held }: { thing: ReviewedThing; held: Held }) {
  held.list = useReviewList(thing);
  return null;
}

/**
 * The first argument answers the load that mounting starts; further properties are laid over a
 * product with a sku and an offer code.
 */
async function open(first: unknown = page(1), more: ReviewedThing = {}) {
  const held: Held = {};
  const thing = { sku: "Z1", offerCode: "o1", ...more };
  const phone = fakePlatform();
  // The value is stored as JSON, hence the quotes within the quotes.
  phone.storage.items.set(ReviewUtil.languageKey, '"ar"');
  const shown = await show(<Probe thing={thing} held={held} />, { phone, answers: { "/list/": first } });
  const list = () => held.list as ReturnType<typeof useReviewList>;
  // The promise isn't awaited, because a reply that is held back would keep it open; settle lets
  // the other work finish instead.
  const update = async (wish?: Parameters<ReturnType<typeof useReviewList>["updateCustomerReviews"]>[0]) => {
    void list().updateCustomerReviews(wish);
    await settle();
  };
  const ids = () => list().customerReviews.list?.flatMap((review) => review?.uid ?? []);
  return { ...shown, list, update, ids, asked: () => shown.server.bodies.length };
}

test("pages follow each other to the last, in the customer's language", async () => {
  const { server, update, ids, asked } = await open();
  expect(server.asked).toEqual(["post /mp-trust-api/product-reviews/sku/list/"]);
  expect(server.bodies[0]).toEqual({
    lang: "ar",
    page: 1,
    provideBreakdown: true,
    perPage: 50,
    sort_filter: "helpful",
    ratings: [],
    sku: "Z1",
  });
  // The first update asks for page 2 of 2. The second would need page 3, so nothing is sent and
  // the count stays at 2.
  server.replies["/list/"] = page(2);
  await update();
  await update();
  expect(ids()).toEqual(["r1", "r2"]);
  expect(asked()).toBe(2);
  expect(track).not.toHaveBeenCalled();
});

test("another language begins anew, is remembered, and reaches the page behind", async () => {
  // Reads the preference from within the callback, which gives the new language only if the hook
  // has begun to store it before calling.
  const onChangeLanguage = vi.fn(() => ReviewUtil.getPreferredLanguage());
  const { phone, server, list, update, ids } = await open(page(1), { onChangeLanguage });
  // A second page is loaded first, so that the restart has something to drop: only r1 may be left
  // afterwards.
  server.replies["/list/"] = page(2);
  await update();
  server.replies["/list/"] = page(1);
  await update({ languageFilter: "en" });
  expect(server.bodies.at(-1)).toMatchObject({ lang: "en", page: 1 });
  expect(ids()).toEqual(["r1"]);
  expect(list().languageFilter).toBe("en");
  expect(phone.storage.items.get(ReviewUtil.languageKey)).toBe('"en"');
  expect(await onChangeLanguage.mock.results[0]?.value).toBe("en");
  expect(track).toHaveBeenCalledExactlyOnceWith("touch_pdprating_lang", { sku: "Z1", ofc: "o1", lang: "en" });
});

test("the same stars in another order are no new wish; a filter that finds nothing can be taken back", async () => {
  const { server, update, asked } = await open(page(1, 1));
  // With 0 pages in all, the next page, 2, lies past the end. The same stars in another order
  // therefore send nothing, while taking the filter back is a restart and gets through.
  server.replies["/list/"] = { list: [], pagination: { page: 1, totalPages: 0 } };
  await update({ ratings: [5, 1] });
  expect(server.bodies.at(-1)).toMatchObject({ ratings: [1, 5] });
  await update({ ratings: [1, 5] });
  expect(asked()).toBe(2);
  await update({ ratings: [] });
  expect(server.bodies.at(-1)).toMatchObject({ ratings: [], page: 1 });
});

test("a page that failed waits for the customer, and a wish that failed leaves everything as it was", async () => {
  const { server, list, update, ids, asked } = await open();
  server.replies["/list/"] = new Refused("Busy", 500);
  await update();
  await update();
  // The first load and the failed page make 2 requests; the second update is held back by
  // generatesError.
  expect(asked()).toBe(2);
  expect(list()).toMatchObject({ generatesError: true, loadingErrorMessage: "Busy", isLoading: false });
  // A restart is let through in spite of the earlier failure. It fails too, so the order stays as
  // it was and the retry still asks for page 2.
  await update({ sortBy: "low" });
  expect(list().sortBy).toBe("helpful");
  expect(track).not.toHaveBeenCalled();
  server.replies["/list/"] = page(2);
  await act(async () => list().retryPage());
  expect(ids()).toEqual(["r1", "r2"]);
});

test("a page without an answer leaves the overview and the pages before it", async () => {
  const { server, list, update, ids } = await open();
  // No answer counts as a failure and not as an empty last page, so the retry can still add page
  // 2.
  server.replies["/list/"] = () => null;
  await update();
  expect(list()).toMatchObject({ generatesError: true, customerReviews: { summary: { rating: 4 } } });
  server.replies["/list/"] = page(2);
  await act(async () => list().retryPage());
  expect(ids()).toEqual(["r1", "r2"]);
});

test("only another choice says that the list begins anew", async () => {
  const { server, list } = await open();
  // Hands back the hook's own result, which the update made by open drops.
  const update = (wish?: Parameters<ReturnType<typeof useReviewList>["updateCustomerReviews"]>[0]) =>
    act(() => list().updateCustomerReviews(wish));
  expect(await update({ sortBy: "low" })).toBe(true);
  server.replies["/list/"] = page(2);
  expect(await update()).toBe(false);
  server.replies["/list/"] = new Refused("Busy", 500);
  expect(await update({ ratings: [5] })).toBe(false);
});

test("what is wished for while a page is awaited is dropped", async () => {
  const { server, list, update, asked } = await open();
  // Holding the reply back keeps the hook loading while another language is wished for. The wish
  // isn't queued either: once page 2 has come, the language is still Arabic.
  const slow = later();
  server.replies["/list/"] = slow.reply;
  await update();
  await update({ languageFilter: "en" });
  expect(asked()).toBe(2);
  slow.answer(page(2));
  await settle();
  expect(list().languageFilter).toBe("ar");
});

test("sellers have lists and events of their own, and without a number nothing is asked", async () => {
  const { server, update } = await open(page(1), { reviewsType: ReviewsType.Seller, partnerCode: "p-1" });
  expect(server.asked).toEqual(["post /mp-trust-api/seller-reviews/seller/list/"]);
  expect(server.bodies[0]).toMatchObject({ idPartner: "p-1" });
  await update({ sortBy: "time" });
  expect(track).toHaveBeenCalledWith("touch_seller_reviews_sort", { pac: "p-1", usi: "time" });
  // A seller without a partner code: load returns before it reaches the server.
  expect((await open(page(1), { reviewsType: ReviewsType.Seller })).server.asked).toEqual([]);
});

test("an answer that comes when the list has gone still holds for the language", async () => {
  const { phone, server, update, unmount } = await open();
  const slow = later();
  server.replies["/list/"] = slow.reply;
  await update({ languageFilter: "en" });
  // The hook ignores state changes from here on, but storing the language doesn't depend on its
  // being mounted.
  unmount();
  slow.answer(page(1));
  await settle();
  expect(phone.storage.items.get(ReviewUtil.languageKey)).toBe('"en"');
});
