import type { Country, Words } from "../words";
import { brands } from "./brands";
import { chance, pick } from "./chance";
import { type Colour, calmGrounds, colours, groceryGround } from "./colours";
import { goods } from "./goods";
import { groceries, otherSizes } from "./groceries";
import { type Prices, priceAt } from "./prices";
import { sizeWords } from "./sizes";
import { iconOf, slugOf } from "./symbols";

export interface Category {
  code: string;
  icon: string;
  name: Words;
  /** Absent for a department. */
  parent?: Category;
  children: Category[];
}

/** What goods are packed in that nobody would know by their content alone. */
export type Pack = "bag" | "bottle" | "box" | "carton" | "flask" | "jar" | "tin";

export interface Product {
  /** The configuration: one colour of one product, in all its sizes. */
  sku: string;
  offer: string;
  /** The name as part of an address. */
  slug: string;
  name: Words;
  brand: string;
  category: Category;
  shelf: "goods" | "groceries";
  icon: string;
  /** Its picture then stands on the label. */
  pack?: Pack;
  ground: string;
  colour?: Colour;
  /** The pack's size, for groceries. */
  size?: Words;
  /** The sizes to choose from, for clothes and shoes. */
  sizes: string[];
  /** Products that differ in colour alone share it. */
  line: string;
  flags: string[];
  rating: number;
  ratings: number;
  stock: number;
  /** Places in the order of arrival and of popularity; the lowest comes first. */
  arrival: number;
  rank: number;
  price: Record<Country, Prices>;
}

const sizeRuns: Record<string, string[]> = {
  clothes: ["S", "M", "L", "XL", "XXL"],
  shoes: ["37", "38", "39", "40", "41", "42", "43"],
  kids: ["3-4", "5-6", "7-8", "9-10"],
};
/** From the smallest on. */
export const allSizes = Object.values(sizeRuns).flat();

/** What a brand asks, beside the price in the list. */
const brandLevel = (place: number) => [1, 0.82, 1.24][place % 3] ?? 1;

const discounts: readonly [number, ...number[]] = [
  0, 0, 0, 0, 0, 0.05, 0.1, 0.1, 0.15, 0.2, 0.2, 0.25, 0.3, 0.35, 0.4, 0.5, 0.6,
];

/** What comes in sizes has to be opened before it can go into the cart. */
function flagsOf(sku: string, isGrocery: boolean, hasSizes: boolean): string[] {
  if (isGrocery) return ["fbz", "instant", "quick_atc"];
  const dice = chance(`${sku}:sender`);
  const sender = dice < 0.45 ? ["fbz", "dartex"] : dice < 0.75 ? ["fbz"] : ["marketplace"];
  if (chance(`${sku}:free`) < 0.5) sender.push("free_delivery_eligible");
  if (dice > 0.97) sender.push("global");
  return hasSizes ? sender : [...sender, "quick_atc"];
}

export const departments: Category[] = [];
export const categories = new Map<string, Category>();
export const products: Product[] = [];
const bySku = new Map<string, Product>();
const byLine = new Map<string, Product[]>();

/** The average of so many stars; three customers never make 4.9 of them. */
const scoreOf = (wanted: number, count: number): number => Math.round(wanted * count) / count;

function readCategory(line: string): { category: Category; sellers: string[]; options: string[] } {
  const [code = "", symbol = "", en = "", ar = "", sellers = "", options = ""] = line
    .replace(/^#+/, "")
    .split("|")
    .map((part) => part.trim());
  const parent = line.startsWith("##") ? departments.at(-1) : undefined;
  const category: Category = { code, icon: iconOf(symbol), name: { en, ar }, parent, children: [] };
  categories.set(code, category);
  (parent?.children ?? departments).push(category);
  return { category, sellers: sellers.split(" "), options: options.split(" ") };
}

function read(list: string, shelf: Product["shelf"]): void {
  let current: ReturnType<typeof readCategory> | undefined;
  for (const line of list.trim().split("\n")) {
    if (!line) continue;
    if (line.startsWith("#")) {
      current = readCategory(line);
      continue;
    }
    if (!current) throw new Error(`No category for ${line}`);
    const { category, sellers, options } = current;
    const [head = "", en = "", ar = "", size] = line.split("|").map((part) => part.trim());
    const [symbol = "", amount = "", pack] = head.split(" ");
    const sizes = options.flatMap((option) => sizeRuns[option] ?? []);
    for (const [place, brand] of sellers.entries()) {
      const lineCode = `${slugOf(en)}-${brand}`;
      const first = Math.floor(chance(lineCode) * colours.length);
      const shades = options.includes("tint")
        ? [colours[first], colours[(first + 2) % colours.length]]
        : [undefined];
      for (const colour of shades) {
        const number = products.length + 1;
        const sku = `Z${String(number).padStart(5, "0")}${shelf === "goods" ? "V" : "G"}`;
        const ratings = Math.floor(chance(`${sku}:ratings`) ** 3 * 4800) + 3;
        const listPrice = Number(amount) * brandLevel(place);
        const product: Product = {
          sku,
          offer: `o${sku.toLowerCase()}`,
          slug: slugOf([brands[brand]?.en, en, colour?.name.en].join(" ")),
          name: colour ? { en: `${en}, ${colour.name.en}`, ar: `${ar}، ${colour.name.ar}` } : { en, ar },
          brand,
          category,
          shelf,
          icon: iconOf(symbol),
          pack: pack as Pack | undefined,
          ground: shelf === "groceries" ? groceryGround : (colour?.ground ?? pick(calmGrounds, lineCode)),
          colour,
          size: size ? sizeWords(size) : undefined,
          sizes,
          line: lineCode,
          flags: flagsOf(sku, shelf === "groceries", sizes.length > 0),
          rating: scoreOf(3.4 + chance(`${sku}:rating`) * 1.6, ratings),
          ratings,
          stock: chance(`${sku}:stock`) < 0.03 ? 0 : Math.floor(chance(`${sku}:left`) * 60) + 2,
          arrival: chance(`${sku}:arrival`),
          rank: chance(`${sku}:rank`),
          price: priceAt(
            listPrice,
            pick(discounts, `${sku}:sale`),
            shelf === "groceries" ? "foodRate" : "rate",
          ),
        };
        if (product.stock > 0 && product.stock < 5) product.flags.push("limited_stock");
        products.push(product);
        bySku.set(sku, product);
        byLine.set(lineCode, [...(byLine.get(lineCode) ?? []), product]);
      }
    }
  }
}

read(goods, "goods");
read(groceries, "groceries");

const packs = new Map<string, Product[]>();

for (const line of otherSizes.trim().split("\n")) {
  const [name, amount, size = ""] = line.split("|").map((part) => part.trim());
  const same = products.filter((product) => product.shelf === "groceries" && product.name.en === name);
  for (const [place, product] of same.entries()) {
    const known = packs.get(product.sku) ?? [product];
    const sku = `${product.sku}${known.length + 1}`;
    const pack: Product = {
      ...product,
      sku,
      offer: `o${sku.toLowerCase()}`,
      size: sizeWords(size),
      price: priceAt(Number(amount) * brandLevel(place), 0, "foodRate"),
    };
    packs.set(product.sku, [...known, pack]);
    bySku.set(sku, pack);
  }
}

/** Every pack that the grocer has of it, the smallest first. */
export const packsOf = ({ sku }: Product): Product[] => {
  const usual = sku.replace(/(?<=G)\d$/, "");
  const all = packs.get(usual) ?? [bySku.get(usual)].flatMap((product) => product ?? []);
  return [...all].sort((one, other) => one.price.AE.price - other.price.AE.price);
};

/** By its own code, or by that of one of its sizes or offers. */
export const findProduct = (code: string): Product | undefined =>
  bySku.get(
    code
      .toUpperCase()
      .replace(/^O(?=Z)/, "")
      .replace(/[-.].*$/, ""),
  );

/** The product in all its colours, itself included. */
export const coloursOf = (product: Product): Product[] => byLine.get(product.line) ?? [product];

export const isIn = (product: Product, code: string): boolean =>
  product.category.code === code || product.category.parent?.code === code;
