import type { HTProductData } from "../../marketplaces/hastio/catalog/HTProductData";
import { type Product, products } from "../catalog/products";
import type { Call } from "../http";
import { pictures } from "../pictures/addresses";
import type { Words } from "../words";

export interface Store {
  code: string;
  name: Words;
  image: string;
  /** In dirhams. */
  minOrder: number;
  isOpen: boolean;
}

export const stores: readonly Store[] = [
  {
    code: "noor-corner",
    name: { en: "Noor Corner Shop", ar: "بقالة نور" },
    image: pictures.emoji("1f3ea"),
    minOrder: 30,
    isOpen: true,
  },
  {
    code: "palm-greens",
    name: { en: "Palm Greengrocer", ar: "خضار النخلة" },
    image: pictures.emoji("1f96c"),
    minOrder: 0,
    isOpen: true,
  },
];

export const findStore = (code: unknown): Store | undefined => stores.find((store) => store.code === code);

const groceries = products.filter(({ shelf, stock }) => shelf === "groceries" && stock > 0);

export const shelfOf = (_store: Store): readonly Product[] => groceries;

export const findGood = (store: Store, productCode: unknown): Product | undefined =>
  shelfOf(store).find(({ sku }) => sku === productCode);

export function goodOf(product: Product, { country, language }: Call): HTProductData {
  const { sku, name, size, price, stock, icon } = product;
  const { price: full, salePrice = full } = price[country];
  return {
    productCode: sku,
    name: name[language],
    size: size?.[language],
    images: [pictures.emoji(icon)],
    price: full,
    priceDiscount: salePrice - full,
    discountedPrice: salePrice,
    maxQty: Math.min(stock, 10),
  };
}
