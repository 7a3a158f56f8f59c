/*
 * Checks how a choice is made, changed and carried over to a newer answer, and the bounds of a
 * quantity. Products are written as short texts that `answer` turns into data, and `chosen` cuts a
 * choice down to size, offer and quantity for comparing. The reading of raw server data is tested
 * by way of `firstChoice`. Minimums above 1 that come from an answer hold only while
 * `Marketplace.isDaily()` is false, since every offer is otherwise read with a minimum of 1.
 */
import { expect, test } from "vitest";
import type { OfferData, ProductData, ProductDetailData } from "../ProductDetailData";
import { beginChoice, firstChoice, fitQuantity, nextChoice } from "./choice";

/** Variants as "sku: offer offer"; a number after a colon is what must be ordered at least. */
const answer = (variants: string[], more: Partial<ProductData> = {}): ProductDetailData => ({
  type: "detail",
  product: {
    ...more,
    variants: variants.map((text) => {
      // "M b c:4" gives the size M with the offers b and c. A text without a space, such as "L",
      // gives an empty list of offers, which is how a sold-out size is written.
      const [sku = "", ...offers] = text.split(" ");
      return {
        sku,
        offers: offers.map((offer) => {
          // Without a colon the minimum stays undefined, so the quantity of 1 in the tables comes
          // from the tested code and not from here.
          const [offer_code = "", least] = offer.split(":");
          return { offer_code, stock: 9, stock_minimum_quantity: least ? Number(least) : undefined };
        }),
      };
    }),
  },
});
const chosen = ({ selectedVariant, selectedOffer, quantity }: ReturnType<typeof firstChoice>) => [
  selectedVariant?.sku,
  selectedOffer?.offer_code,
  quantity,
];

// In the third row both S and M hold a, and the later one, M, wins. In the fourth, x stands
// nowhere: the size falls back to the first with offers, but the offer stays undefined, so that
// the page does not quietly show another one.
test.each([
  ["the first offer of the first variant that has one", ["S", "M a b", "L c"], undefined, ["M", "a", 1]],
  ["the offer that was asked for, wherever it stands", ["S a", "M b:3"], "b", ["M", "b", 3]],
  ["the later of two variants with the same offer", ["S a", "M a", "L b"], "a", ["M", "a", 1]],
  ["no offer when the one that was asked for has gone", ["S", "M a"], "x", ["M", undefined, 1]],
  ["nothing where nobody offers anything", ["S", "M"], "a", [undefined, undefined, 1]],
])("a page starts with %s", (_, variants, offerCode, expected) => {
  expect(chosen(firstChoice(answer(variants), offerCode))).toEqual(expected);
});

test("without a wish the server's own choice counts", () => {
  // No code is passed, so the product's own b counts; without it the first offer, a of S, would
  // win.
  expect(chosen(firstChoice(answer(["S a", "M b"], { offer_code: "b" })))).toEqual(["M", "b", 1]);
});

// A row holds the product before and after, the wished offer and size, and the result. An
// undefined wish makes `nextChoice` use its default, the present offer or size. So with
// `[undefined, "L"]` the offer b is still looked for, L has none to fall back on, and the quantity
// ends at 1.
test.each<[string, string[], string[], [string?, string?], unknown[]]>([
  [
    "keeps size and offer where the other product has them",
    ["S a", "M b"],
    ["S x", "M c b"],
    [],
    ["M", "b", 1],
  ],
  ["takes the size's first offer else", ["S a", "M b"], ["S x", "M c d"], [], ["M", "c", 1]],
  ["takes the first size with offers else", ["S a", "M b"], ["L", "XL e:2"], [], ["XL", "e", 2]],
  [
    "goes to a size that is sold out",
    ["S a", "M b", "L"],
    ["S a", "M b", "L"],
    [undefined, "L"],
    ["L", undefined, 1],
  ],
  ["goes to another offer", ["S a", "M b c:4"], ["S a", "M b c:4"], ["c"], ["M", "c", 4]],
])("a change %s", (_, before, after, [offerCode, variantSku], expected) => {
  // Starts at offer b with a plan chosen. The plan has to go with each change, even where size and
  // offer stay the same.
  const start = { ...firstChoice(answer(before), "b"), selectedAttachments: { protection: "plan" } };
  const next = nextChoice(start, answer(after), offerCode, variantSku);
  expect(chosen(next)).toEqual(expected);
  expect(next.selectedAttachments).toEqual({});
});

const plans = (offer: string, ...codes: string[]) => ({
  attachments: {
    [offer]: [{ code: "care", options: codes.map((code) => ({ sku: code, offer_code: code })) }],
  },
});
/**
 * The coupon message must be in the newer answer too, or a coupon that was selected is dropped.
 */
const own = { ...plans("b", "1y", "2y"), zuvira_message: "Save 5%" };
// In the fifth row M is gone, so S and its offer a are taken, whose minimum lifts the 4 to 5. The
// plan goes because the offer differs; the coupon stays because its message is still there. In the
// last row the sku differs from the one requested before, so everything starts afresh.
test.each<[string, ProductDetailData, unknown[], object, boolean]>([
  ["all that is still offered", answer(["S a", "M b"], own), ["M", "b", 4], { care: "2y" }, true],
  ["no plan or coupon that has gone", answer(["S a", "M b"], plans("b", "1y")), ["M", "b", 4], {}, false],
  [
    "no plan of a group that has none left",
    answer(["S a", "M b"], { attachments: { b: [{ code: "care", options: null }] } } as object),
    ["M", "b", 4],
    {},
    false,
  ],
  ["no plan of an offer that has gone", answer(["S a", "M c"], plans("b", "2y")), ["M", "c", 4], {}, false],
  ["no size that has gone", answer(["S a:5", "L b"], own), ["S", "a", 5], {}, true],
  ["nothing of another product", answer(["S a", "M b"], { ...own, sku: "other" }), ["S", "a", 1], {}, false],
])("a page that is loaded anew keeps %s", (_, content, expected, attachments, hasCoupon) => {
  // `firstChoice` alone would stop at a of S, so a second step moves on to b of M.
  const before = nextChoice(firstChoice(answer(["S a", "M b"], own)), answer(["S a", "M b"], own), "b", "M");
  const last = { ...before, quantity: 4, selectedAttachments: { care: "2y" }, isZuviraSelected: true };
  const next = beginChoice(content, undefined, last);
  expect(chosen(next)).toEqual(expected);
  expect(next.selectedAttachments).toEqual(attachments);
  expect(next.isZuviraSelected).toBe(hasCoupon);
});

// The stock caps the wish first and the minimum is applied last: 4 becomes 3 by the stock, then 5
// by the minimum. Without an offer the cap is 1, so 2 becomes 1.
test.each<[number, Partial<OfferData> | undefined, number]>([
  [4, { stock: 3, stock_minimum_quantity: 5 }, 5],
  [7, { stock: 3, stock_minimum_quantity: 1 }, 3],
  [2, { stock: 3 }, 2],
  [2, undefined, 1],
])("of a wish for %i with %j there can be %i", (wish, offer, expected) => {
  expect(fitQuantity(wish, offer && { offer_code: "a", ...offer })).toBe(expected);
});

test("lists with holes, empty records for lists and missing ones are read as what there is", () => {
  const product = {
    variants: [null, { sku: "S", offers: [null, { offer_code: "a" }] }],
    groups: {},
    image_keys: null,
    context: { category: null },
  };
  const choice = firstChoice({ type: "detail", product } as unknown as ProductDetailData);
  expect(chosen(choice)).toEqual(["S", "a", 1]);
  // `buying_options` was not sent at all and still comes back as an empty list.
  expect(choice.product).toMatchObject({ groups: [], image_keys: [], buying_options: [] });
  // What goes back to a server goes as it came.
  expect(choice.product.context).toEqual({ category: null });
});

test("the terms also count where they stand beside the product, whose own win", () => {
  const beside = { warranty: "1 year", shipping_fee_message: "Free", trade_in_enabled: true };
  // The null is taken out before the two are merged, so the "Free" from beside the product shows
  // through.
  const own = { warranty: "2 years", shipping_fee_message: null } as object;
  const { product } = firstChoice({ ...answer(["S a"], own), ...beside });
  expect(product).toMatchObject({ ...beside, warranty: "2 years" });
});

test("counts that come as texts are numbers", () => {
  // Left as a text, the minimum would become the quantity "2", which the strict `toBe(2)` refuses.
  const offer = { offer_code: "a", stock: "5", stock_minimum_quantity: "2" } as unknown as OfferData;
  const choice = firstChoice({ type: "detail", product: { variants: [{ sku: "S", offers: [offer] }] } });
  expect(choice.quantity).toBe(2);
  expect(choice.selectedOffer).toMatchObject({ stock: 5, stock_minimum_quantity: 2 });
});
