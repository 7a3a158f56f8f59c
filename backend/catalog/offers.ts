import { brands } from "./brands";
import { chance } from "./chance";
import { priceAt } from "./prices";
import { findProduct, type Product, products } from "./products";

const mostOfOne = 12;

/** How many of one offer a customer may have. */
export const mostOf = ({ stock }: Product): number => Math.min(stock, mostOfOne);

/** Some goods are too cheap to be sent one by one. */
export const leastOf = ({ sku, shelf, price }: Product): number =>
  shelf === "goods" && price.AE.price < 30 && chance(`${sku}:least`) < 0.5 ? 2 : 1;

/** An offer of a product: whose it is, in what size, at what price. */
export interface Offered {
  /** The product as this seller has it. */
  product: Product;
  seller: string;
}

const sellerOf = (product: Product): string =>
  product.flags.includes("marketplace") ? product.brand : "zarn";

const others = Object.keys(brands);

function copyOf(product: Product, place: number): Offered {
  const seed = `${product.sku}:seller${place}`;
  const level = 0.92 + chance(`${seed}:price`) * 0.22;
  return {
    seller: others[Math.floor(chance(seed) * others.length)] ?? product.brand,
    product: {
      ...product,
      offer: `${product.offer}.${place}`,
      flags: ["marketplace", ...product.flags.filter((flag) => flag === "global" || flag === "quick_atc")],
      stock: 1 + Math.floor(chance(`${seed}:stock`) * 20),
      price: priceAt(product.price.AE.price * level, 0, "rate"),
    },
  };
}

/** Whether the shop could send its own riders with what comes from its warehouse otherwise. */
const canHurry = ({ sku, flags, shelf }: Product) =>
  shelf === "goods" && flags.includes("fbz") && !flags.includes("dartex") && chance(`${sku}:hurry`) < 0.5;

/** The shop's own goods by its riders, for a little more. */
const hurried = (product: Product, place: number): Offered => ({
  seller: sellerOf(product),
  product: {
    ...product,
    offer: `${product.offer}.${place}`,
    flags: [...product.flags, "dartex"],
    price: priceAt(product.price.AE.price * 1.04, 0, "rate"),
  },
});

/** The same goods by the shop's own riders, where they come more slowly otherwise. */
export const hurriedOfferOf = (product: Product): Product | undefined =>
  canHurry(product) ? offersOf(product).at(-1)?.product : undefined;

const offers = new Map<Product, Offered[]>();

/** All who sell a product, the shop's choice first. Some goods are with one seller alone. */
export function offersOf(product: Product): Offered[] {
  let found = offers.get(product);
  if (!found) {
    const count = product.shelf === "goods" ? Math.floor(chance(`${product.sku}:sellers`) * 5) - 1 : 0;
    const copies = Array.from({ length: Math.max(0, count) }, (_, index) => copyOf(product, index + 1));
    found = [{ product, seller: sellerOf(product) }, ...copies];
    if (canHurry(product)) found.push(hurried(product, found.length));
    offers.set(product, found);
  }
  return found;
}

/** Who sells what is in somebody's cart or order. */
export const sellerWith = (ordered: Product): string =>
  offersOf(findProduct(ordered.offer) ?? ordered).find(({ product }) => product.offer === ordered.offer)
    ?.seller ?? sellerOf(ordered);

/** All that a seller has, as it has it. */
export const soldBy = (seller: string): Product[] =>
  products.flatMap((product) => offersOf(product).find((offer) => offer.seller === seller)?.product ?? []);

/** A size of a product has an offer of its own; the first goes without saying. */
export const offerCode = ({ offer, sizes }: Product, size?: string): string =>
  size && size !== sizes[0] ? `${offer}-${size.toLowerCase()}` : offer;

/** Sizes run out one by one. */
export const isSizeLeft = ({ sku, sizes }: Product, size: string): boolean =>
  size === sizes[0] || chance(`${sku}:${size}:left`) > 0.15;

const bundles = new Map<Product, Product>();

/** The product with something that goes with it, as one offer for less than the two cost. */
export function bundleOf(product: Product): { offered: Product; companion: Product } | undefined {
  const companion = companionsOf(product)[0];
  if (!companion || product.shelf !== "goods" || chance(`${product.sku}:bundle`) > 0.3) return undefined;
  let offered = bundles.get(product);
  if (!offered) {
    const [own, other] = [product, companion].map(({ price }) => price.AE.salePrice ?? price.AE.price);
    const { en, ar } = companion.name;
    offered = {
      ...product,
      offer: `${product.offer}.b`,
      name: { en: `${product.name.en} with ${en}`, ar: `${product.name.ar} مع ${ar}` },
      stock: Math.min(product.stock, companion.stock),
      price: priceAt((own ?? 0) + (other ?? 0), 0.1),
    };
    bundles.set(product, offered);
  }
  return { offered, companion };
}

/** Goods from the neighbouring shelves that go with it. */
export const companionsOf = (product: Product, most = 2): Product[] =>
  products
    .filter(
      ({ category, line, stock }) =>
        category.parent === product.category.parent && line !== product.line && stock > 0,
    )
    .sort((one, other) => chance(one.sku + product.sku) - chance(other.sku + product.sku))
    .slice(0, most);

/** What an offer's code stands for: the product as its seller has it. */
export function findOffered(code: string): Product | undefined {
  const product = findProduct(code);
  const [, seller] = /\.(\w+)/.exec(code) ?? [];
  if (!product || !seller) return product;
  if (seller === "b") return bundleOf(product)?.offered;
  return offersOf(product)[Number(seller)]?.product;
}
