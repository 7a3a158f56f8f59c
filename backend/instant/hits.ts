/*
 * Turns catalog products into what the quick shop shows of them: prices, a label, a lock for
 * members' goods and whole tiles. instantHitOf joins these pieces to the general tile, and bestOf
 * makes such tiles from a category, mixing the ranked goods before it cuts the list. The asker's
 * country, language and membership steer the results. Labels and locks are drawn by chance from a
 * key made with the sku, and nothing is stored on the product.
 */
import type {
  InstantHit,
  InstantLock,
  InstantPrices,
  InstantProductLabelData,
} from "../../marketplaces/instant/catalog/InstantHit";
import { fils } from "../cart/money";
import { chance } from "../catalog/chance";
import { discountOf, mixedGoods } from "../catalog/find";
import { hitOf } from "../catalog/hits";
import { isIn, type Product, products } from "../catalog/products";
import { memberPriceOf, pricesOf } from "../grocery/goods";
import type { Call } from "../http";
import { isMember } from "../membership/members";
import { speakTo } from "../pages/pieces";
import { pictures } from "../pictures/addresses";
import type { Country } from "../words";
import { bundles, type InstantBundle } from "./bundles";
import { isChosen } from "./choices";

/**
 * Only what these functions read of a call, so a plain object with the three fields will do, as in
 * the tests.
 */
type Asker = Pick<Call, "country" | "language" | "visit">;

const info = pictures.info("FFFFFF");

/** What stands out about a product: an offer, a bundle, a present or only a word. */
export function labelOf(product: Product, asker: Asker): InstantProductLabelData | undefined {
  const say = speakTo(asker);
  // The first match wins and the order of the tests is the precedence: bundle, big discount, gift,
  // new. A product has one label at most.
  const bundle = bundles.find((one) => one.products.includes(product));
  if (bundle) {
    return {
      type: "bundle",
      code: `bundle-${bundle.code}`,
      bgColor: "#5039B8",
      infoIcon: info,
      config: { text: bundle.name[asker.language], bundle_code: bundle.code },
    };
  }
  // One draw serves two labels at opposite ends: 0.03 means a gift, 0.95 means new, 0.5 nothing.
  // As the discount is tested in between, a product with 35 percent off and a draw of 0.03 shows
  // the deal and brings no gift.
  const dice = chance(`${product.sku}:instant-label`);
  if (discountOf(product, asker.country) >= 30) {
    return {
      type: "discount",
      code: "big-deal",
      bgColorV2: ["#C62F2F", "#E46A1E"],
      infoIcon: info,
      config: { text: say("<b>Big deal</b>", "<b>عرض كبير</b>"), discount_code: "HELLO10" },
    };
  }
  if (dice < 0.07) {
    return {
      type: "freebie",
      code: "with-gift",
      bgColor: "#17753A",
      icon: pictures.emoji("1f381"),
      infoIcon: info,
      config: { text: say("+ gift", "+ هدية"), freebie_code: "sweet-surprise" },
    };
  }
  if (dice > 0.93) {
    return { type: "generic", code: "new", bgColor: "#2F56C9", config: { text: say("New", "جديد") } };
  }
  return undefined;
}

/** A few products are for members alone. */
export function lockOf({ sku, stock }: Product, asker: Asker): InstantLock | undefined {
  // Members and sold out goods never see a lock. For the others a draw of up to 0.025 locks, about
  // one product in forty if draws are even.
  if (stock === 0 || isMember(asker) || chance(`${sku}:instant-lock`) > 0.025) return undefined;
  const say = speakTo(asker);
  return {
    isLocked: true,
    ATCOverride: say("For members", "للأعضاء فقط"),
    banner: {
      bgColors: ["#2A2640", "#5039B8"],
      icon: pictures.emoji("1f451"),
      title: say("Only for members.", "للأعضاء فقط."),
      label: say("Find out more", "اعرف المزيد"),
    },
    modal: {
      trackingCode: "members-only",
      icon: pictures.emoji("1f451"),
      title: say("This one is for members", "هذا المنتج للأعضاء"),
      subtitle: say("<b>Zarn One</b> opens it to you, today.", "<b>زارن ون</b> يتيحه لك اليوم."),
      points: [
        say("Free delivery, every time", "توصيل مجاني في كل مرة"),
        say("Prices that nobody else sees", "أسعار لا يراها غيرك"),
      ],
      ctaText: say("See Zarn One", "تعرّف على زارن ون"),
      cta: "/zarnone",
      skipText: say("Not now", "ليس الآن"),
    },
  };
}

/** For one, in the country's money: the price and what is paid now, by a member perhaps less. */
export const pricesNow = (product: Product, country: Country, isIn: boolean) =>
  pricesOf({ product, isSoon: false }, country, isIn);

/** What all that belongs to a bundle costs by itself, in hundredths. */
export const wholePriceOf = ({ products: parts }: InstantBundle, country: Country, isIn: boolean): number =>
  parts.reduce((sum, product) => sum + fils(pricesNow(product, country, isIn).now), 0);

/** What membership would save on some of them. */
export function specialPricesOf(product: Product, asker: Asker): InstantPrices {
  // Members get nothing extra, since pricesNow already takes their membership into account. The
  // empty object can be spread into a tile or page without adding a key.
  if (isMember(asker)) return {};
  const price = memberPriceOf({ product, isSoon: false }, asker.country);
  // Compared with undefined, so that only a missing member price ends it here.
  if (price === undefined) return {};
  const say = speakTo(asker);
  const crown = pictures.emoji("1f451");
  return {
    vipPriceDetails: {
      price,
      iconUrl: crown,
      popupDetails: {
        iconUrl: crown,
        title: say("Members pay less", "الأعضاء يدفعون أقل"),
        text: say("With <b>Zarn One</b> this price is yours.", "مع <b>زارن ون</b> هذا السعر لك."),
        closeText: say("All right", "حسنًا"),
      },
    },
  };
}

/** A tile of the quick shop's. */
export function instantHitOf(product: Product, asker: Asker & Partial<Pick<Call, "headers">>, position = 0) {
  const { country } = asker;
  const { price, now } = pricesNow(product, country, isMember(asker));
  // The general tile's name is taken out and dropped, and the rest is kept. The marketplace is set
  // after the asker's fields, so it holds whatever the asker carries.
  const { name: _, ...hit } = hitOf(product, { ...asker, marketplace: "zarninstant" }, position);
  // The fallback to an empty object lets an unlocked product be taken apart too; both values are
  // then undefined.
  const { isLocked, modal } = lockOf(product, asker) ?? {};
  // The hit is spread first so that the quick shop's own prices replace the general ones.
  // sale_price is null unless it is lower: 20 and 15 give both, 20 and 20 give null, and readers
  // then fall back to price. The tile carries just the flag and popup of a lock, while the product
  // page gets the banner as well.
  return {
    ...hit,
    price,
    sale_price: now < price ? now : null,
    isCustomizable: isChosen(product),
    label: labelOf(product, asker),
    lockedProductDetails: isLocked ? { isLocked, modal } : undefined,
    ...specialPricesOf(product, asker),
  } satisfies InstantHit;
}

/** The most wanted products of a category that are in stock. */
export const bestOf = (category: string, many: number, asker: Asker) =>
  mixedGoods(
    products
      .filter((product) => isIn(product, category) && product.stock > 0)
      .sort((one, other) => one.rank - other.rank),
  )
    .slice(0, many)
    .map((product, index) => instantHitOf(product, asker, index));
