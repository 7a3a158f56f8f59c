/*
 * Chooses products to show beside a product, after something went into the cart, or for a whole
 * cart. The handlers look products up by the codes in the request body and answer with at most a
 * dozen results. An unknown product is a not-found error, except in a cart, where it is skipped.
 * Lists sorted by chance need it to give the same number for the same key, since a sort compares
 * an item more than once.
 */
import { type Call, isRecord, json, notFound, type Routes, readFields } from "../http";
import { chance } from "./chance";
import { hitOf } from "./hits";
import { companionsOf } from "./offers";
import { findProduct, type Product, products } from "./products";

const most = 12;

/** What may suit whoever looks at a product: its like, more of its brand, and what others pay to show. */
function besides(call: Call) {
  const product = findProduct(String(readFields(call).sku ?? ""));
  if (!product) throw notFound();
  // Leaving out the whole line keeps the product's other colours away as well. The list's name is
  // part of the sort key, so each list has its own order. The filter makes a new array, so sorting
  // doesn't disturb the shared products.
  const listOf = (name: string, test: (other: Product) => boolean, more = {}) => ({
    products: products
      .filter((other) => other.line !== product.line && other.stock > 0 && test(other))
      .sort((one, other) => chance(`${one.sku}${name}`) - chance(`${other.sku}${name}`))
      .slice(0, most)
      .map((other, position) => ({ ...hitOf(other, call, position), ...more })),
    analytics: { ed: { list: name }, td: name },
  });
  const { brand, category, shelf } = product;
  return {
    similarProductsData: listOf("similar", (other) => other.category === category),
    sameBrandProductsData: listOf("brand", (other) => other.brand === brand),
    sponsoredProductsData: listOf(
      "sponsored",
      (other) => other.shelf === shelf && other.category.parent === category.parent && other.brand !== brand,
      { is_ad: true },
    ),
  };
}

/** What others bought along with the product that has just gone into the cart. */
function along(call: Call) {
  const product = findProduct(String(readFields(call).skuConfig ?? ""));
  if (!product) throw notFound();
  return {
    products: companionsOf(product, most).map((other, position) => hitOf(other, call, position)),
    analytics: { ed: { list: "along" }, td: "along" },
  };
}

/** What others buy along with a cart, by its codes alone. */
function besidesCart(call: Call) {
  const { skus } = readFields(call);
  // A value that is no list counts as an empty cart, so the answer is then an empty list, not an
  // error.
  const held = (Array.isArray(skus) ? skus : []).flatMap((sku) => findProduct(String(sku)) ?? []);
  // Comparing by identity works because findProduct hands out the same object for the same code.
  const found = held
    .flatMap((product) => companionsOf(product, most))
    .filter((other) => !held.includes(other) && other.stock > 0);
  // Several products may share a companion, so duplicates go before the cut and don't use up
  // places.
  return {
    skus: [...new Set(found.map(({ sku }) => sku))].slice(0, most),
    recommendationToken: "cart",
  };
}

/** What goes with a grocery, of its brand or of all others; the whole page comes along. */
function besidesPage(call: Call) {
  const { product: shown, tags, excludeTags } = readFields(call);
  const product = findProduct(isRecord(shown) ? String(shown.sku ?? "") : "");
  if (!product) throw notFound();
  // A list of tags decides alone; excludeTags counts only without one. With neither, every brand
  // passes.
  const isAsked = ({ brand }: Product) =>
    Array.isArray(tags) ? tags.includes(brand) : !Array.isArray(excludeTags) || !excludeTags.includes(brand);
  return {
    products: products
      .filter(
        (other) => other.shelf === product.shelf && other !== product && other.stock > 0 && isAsked(other),
      )
      .sort((one, other) => chance(`${product.sku}${one.sku}`) - chance(`${product.sku}${other.sku}`))
      .slice(0, most)
      .map((other, position) => hitOf(other, call, position)),
    analytics: { ed: { list: "page" }, td: "page" },
  };
}

/**
 * The addresses page_detail and page-detail differ in one sign but not in kind alone: the first
 * reads the code from product.sku, the second from sku.
 */
export const routes: Routes = {
  "POST /_svc/catalog/api/recommendations/page_detail": (call) => json(besidesPage(call)),
  "POST /_svc/catalog/api/recommendations/page_cart": (call) => json(besidesCart(call)),
  "POST /_svc/catalog/api/recommendations/add_to_cart": (call) => json(along(call)),
  "POST /_svc/catalog/api/recommendations/page-detail": (call) => json(besides(call)),
};
