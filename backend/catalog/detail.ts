/*
 * Builds the whole answer of a product's page from the catalogue's data and from who is asking.
 * The flow starts in detail, which makes one variant for each size and calls offerOf for every
 * seller's offer in it; offerOf in turn gathers terms, deals, instalments, gifts, import fees and
 * the seller's ratings. The helpers share no changing state: each takes the product, the asker or
 * both and returns a plain piece, often undefined or empty when it does not apply. Words are
 * picked in the asker's language as the pieces are made. Most of what varies between products is
 * drawn from chance with a text made of the sku and a suffix.
 */
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import type {
  BundleData,
  BuyingOptionData,
  FreebieData,
  OfferData,
  OfferTerms,
  ProductData,
  ProductDetailData,
  ShippingPreference,
  VersionGuide,
} from "../../src/product/ProductDetailData";
import { feesOf, totalOf } from "../cart/invoice";
import { fils, sumWords } from "../cart/money";
import { bankKeys, smallestEmiOrder } from "../emiPlans";
import { subscriptionOffer } from "../grocery/first/subscriptions/offer";
import type { Call } from "../http";
import { modelOf } from "../models";
import { campaignBanner, header, section, speakTo } from "../pages/pieces";
import { cdn } from "../pictures/addresses";
import { productKeys } from "../pictures/products";
import { inShort, writtenAbout } from "../reviews/written";
import { figuresOf, sellerName } from "../sellers";
import { mostPaid } from "../tradeIn/devices";
import type { Country, Words } from "../words";
import { brands } from "./brands";
import { chance } from "./chance";
import { isBestseller, priceNow } from "./find";
import { dealTagOf, nudgesOf, pathOf, promiseOf } from "./hits";
import {
  bundleOf,
  companionsOf,
  hurriedOfferOf,
  isSizeLeft,
  leastOf,
  mostOf,
  type Offered,
  offerCode,
  offersOf,
} from "./offers";
import { plansOf } from "./plans";
import { coloursOf, type Product } from "./products";
import { iconOf } from "./symbols";
import { dayIn, isoTime, roundEnd } from "./times";

/**
 * The part of a request that the answer depends on. A whole Call fits it, and so does an object
 * without a host.
 */
type Asker = Pick<Call, "country" | "language" | "marketplace" | "visit"> & Partial<Pick<Call, "host">>;

/**
 * In hours, the same unit as the 6 that dealOf hands to roundEnd.
 */
const quarter = 0.25;

/** A word about some products, in a colour of its own. */
function tagOf(
  { sku, price }: Product,
  { language }: Asker,
): Pick<ProductData, "catalog_tag" | "catalog_tag_type"> {
  // One throw serves both tests below, so a product can have one tag at most. A throw of 0.15
  // misses the first and gets the second only if the price is above 300; at 250 it has no tag.
  const dice = chance(`${sku}:tag`);
  if (dice < 0.12)
    return { catalog_tag: { en: "New in", ar: "وصل حديثًا" }[language], catalog_tag_type: "#17753A" };
  // The price for AE decides whatever the asker's country is, so that a product does not gain or
  // lose its tag from one country to another.
  if (dice < 0.2 && price.AE.price > 300)
    return { catalog_tag: { en: "Only here", ar: "حصريًا لدينا" }[language] };
  // Empty rather than undefined fields, since detail spreads the result into the product.
  return {};
}

/** Some deals last for a few hours; of a few the next round opens within the quarter of an hour. */
function dealOf({ sku }: Product, country: Country) {
  // The same throw decides twice: up to 0.12 there is a deal, and under 0.02 that deal also has a
  // start still to come. A throw of 0.05 gives a deal that has no start and only an end.
  const dice = chance(`${sku}:flash`);
  if (dice > 0.12) return {};
  const gross = 100;
  // For a chance of 0.5 this is 5 + 45 = 50 left of 100. As long as chance stays below 1 it lies
  // between 5 and 94, so a deal is shown neither untouched nor sold out.
  const net = 5 + Math.floor(chance(`${sku}:left`) * 90);
  return {
    deal_starts: dice < 0.02 ? isoTime(roundEnd(quarter, country)) : undefined,
    deal_expires: isoTime(roundEnd(6, country)),
    deal_stock_gross: gross,
    deal_stock_net: net,
  };
}

/** How a grocery can come soonest. */
function groceryDelivery(product: Product, asker: Asker): ShippingPreference {
  const say = speakTo(asker);
  // The code below is chosen by comparing words: the day counts as today only when promiseOf and
  // dayIn(0, asker) say exactly the same. Both have to keep wording the day alike, or orders for
  // today turn into NEXT_DAY_DELIVERY.
  const day = promiseOf(product, asker);
  // Treats come in minutes, so for them the promised day is not used at all.
  return product.category.parent?.code === "treats"
    ? {
        code: "INSTANT",
        header: {
          message: say("With you in <b>15 minutes</b>", "يصلك خلال <b>15 دقيقة</b>"),
          bg_color: "#EFEBFB",
        },
      }
    : {
        code: day === dayIn(0, asker) ? "SAME_DAY_DELIVERY" : "NEXT_DAY_DELIVERY",
        header: { message: say(`Order now, and eat it <b>${day}</b>`, `اطلب الآن واستمتع به <b>${day}</b>`) },
      };
}

/** Something small of the same brand comes with dear goods now and then. */
export function freebiesOf(product: Product, { country, language }: Asker): FreebieData[] {
  // The price for AE is tested here and on the next line, which keeps the gifts the same in every
  // country; only the price shown with a gift is the asker's own.
  if (product.price.AE.price < 150 || chance(`${product.sku}:gift`) > 0.25) return [];
  // A gift has to cost less than an eighth of the product. For goods at 400 that means below 50,
  // and a companion at exactly 50 is left out. If none is cheap enough, the list is empty.
  const gifts = companionsOf(product).filter(({ price }) => price.AE.price < product.price.AE.price / 8);
  return gifts.map((gift) => ({
    sku: gift.sku,
    offer_code: gift.offer,
    image_key: productKeys(gift.sku)[0],
    brand: brands[gift.brand]?.[language],
    title: gift.name[language],
    description: { en: "It comes in the same parcel.", ar: "يصلك في الطرد نفسه." }[language],
    price: gift.price[country].price,
  }));
}

const coupons: readonly { code: string; title: Words }[] = [
  { code: "HELLO10", title: { en: "Extra <b>10%</b> off", ar: "خصم إضافي <b>10%</b>" } },
  { code: "BIG15", title: { en: "<b>15%</b> off large carts", ar: "خصم <b>15%</b> على العربات الكبيرة" } },
];

/**
 * The coupon's code is part of the text given to chance, so each coupon is drawn by itself and a
 * product may have both, one or none.
 */
export const couponsOf = ({ sku }: Product, { language }: Asker) =>
  coupons
    .filter(({ code }) => chance(`${sku}:${code}`) < 0.3)
    .map(({ code, title }) => ({
      discount_tag_code: code,
      discount_tag_title: title[language],
      discount_code_display_text: { en: `Code <b>${code}</b>`, ar: `الرمز <b>${code}</b>` }[language],
      discount_canonical_url: `/deals?coupon=${code}`,
      discount_messages: [
        { en: "One coupon per order.", ar: "قسيمة واحدة لكل طلب." }[language],
        { en: "It also works with sale prices.", ar: "تعمل أيضًا مع أسعار التخفيضات." }[language],
      ],
    }));

const badge = (symbol: string) => `${cdn}/emoji/${iconOf(symbol)}.png`;

/**
 * This list is compared with the code of a category's parent, the next one with the code of the
 * category itself. A code put at the wrong level would never match.
 */
const withWarranty = ["electronics", "home", "auto"];
const notTakenBack = ["makeup", "skincare", "fragrance"];

/** Who lets customers of the main shop pay later. */
const providers: Record<Country, string[]> = {
  AE: [PaymentMethods.TABBY, PaymentMethods.TAMARA],
  SA: [PaymentMethods.TABBY, PaymentMethods.TAMARA],
  EG: [PaymentMethods.VALU],
};

/** Some goods have a coupon of their own, which takes a little off their price. */
export const hasOwnCoupon = ({ sku, shelf }: Product): boolean =>
  shelf === "goods" && chance(`${sku}:own-coupon`) < 0.2;

/**
 * Terms that follow from the product and the asker alone, without a size or a seller. offerOf
 * spreads them into each offer.
 */
export function termsOf(product: Product, asker: Asker): OfferTerms {
  const say = speakTo(asker);
  const { category, flags, shelf } = product;
  // Goods with neither flag are treated as sent by their seller. When both are set, the message
  // about import fees wins over having no message, while the badges and the locker still follow
  // this one.
  const isOwn = flags.includes("fbz");
  const isAbroad = flags.includes("global");
  // Groceries are never returnable, and neither are goods in the three categories of notTakenBack.
  // The badge for returns needs this and the flag for own goods together.
  const isReturnable = shelf === "goods" && !notTakenBack.includes(category.code);
  // The limits of 500 and 1500, and the one for trade-ins, look at the price for AE, so these
  // terms do not differ by country; the providers do. Of the shops, only zarn gets providers and
  // the words about a product's own coupon. What does not apply is undefined, which JSON leaves
  // out.
  return {
    zuvira_message:
      asker.marketplace === "zarn" && hasOwnCoupon(product)
        ? say("Save <b>5%</b> with its own coupon", "وفّر <b>5%</b> بقسيمة المنتج")
        : undefined,
    payments: asker.marketplace === "zarn" ? providers[asker.country] : [],
    vip_cashback_description:
      product.price.AE.price > 500
        ? { message: say("Members get <b>2% back</b>", "يسترد الأعضاء <b>2%</b>"), show_vip_icon: true }
        : undefined,
    // The new phone is worth a good deal more than any old one.
    trade_in_enabled: category.code === "mobiles" && priceNow(product, "AE") > 1.5 * mostPaid,
    cobrand_cashback_description:
      product.price.AE.price > 1500
        ? {
            message: say(
              'Another <b>5% back</b> with the Zarn card. <a href="/zarn-card">See how</a>',
              'استرد <b>5%</b> أخرى مع بطاقة زارن. <a href="/zarn-card">اعرف كيف</a>',
            ),
          }
        : undefined,
    offer_badges: isOwn
      ? [
          { title: say("Fast delivery", "توصيل سريع"), icon: badge("🚚") },
          { title: say("Secure payment", "دفع آمن"), icon: badge("🔒") },
          ...(isReturnable ? [{ title: say("Easy returns", "إرجاع سهل"), icon: badge("📦") }] : []),
        ]
      : undefined,
    collection_eligible_text: isOwn
      ? say("Collect it from a locker near you", "استلمه من خزانة قريبة منك")
      : undefined,
    warranty: withWarranty.includes(category.parent?.code ?? "")
      ? say("One-year warranty", "ضمان لمدة سنة")
      : undefined,
    is_returnable: isReturnable,
    shipping_fee_message: isAbroad
      ? say("Import fees <b>apply</b>", "تُضاف <b>رسوم استيراد</b>")
      : isOwn
        ? undefined
        : say("Delivery fees <b>may apply</b>", "قد تُضاف <b>رسوم توصيل</b>"),
    shipping_banner_details: {
      global: [
        say("Customs are <b>paid with your order</b>.", "تُدفع الرسوم الجمركية <b>مع طلبك</b>."),
        say("Nothing is due when the parcel comes.", "لا شيء عليك عند وصول الطرد."),
      ],
      marketplace: [
        say("The seller sends it in a <b>parcel of its own</b>.", "يرسله البائع في <b>طرد مستقل</b>."),
        say("The cart shows the fee before you pay.", "تعرض العربة الرسوم قبل الدفع."),
      ],
    },
  };
}

/** Members get the shop's own goods sooner, and pay nothing for it. */
const membersDeliveryOf = ({ flags, price }: Product, asker: Asker): ShippingPreference[] =>
  asker.marketplace === "zarn" && flags.includes("fbz") && price.AE.price > 100
    ? [
        {
          code: "vip",
          description: speakTo(asker)(
            "<b>Free delivery</b>, whatever you spend",
            "<b>توصيل مجاني</b> مهما كانت قيمة طلبك",
          ),
        },
      ]
    : [];

/** Dear goods may be paid in a year's instalments, with any of the banks. */
const instalmentsOf = (price: number, { country, marketplace }: Asker) =>
  marketplace === "zarn" && price >= smallestEmiOrder(country)
    ? { emi_value: Math.ceil(price / 12), interest_percentage: 0, filter_keys: bankKeys }
    : {};

/** What the cart adds for one of a product from abroad. */
function importFeesOf(product: Product, { country, language }: Asker): OfferData["global"] {
  // Fees are worked out for a quantity of one at the price that is asked now, turned into fils
  // first because that is what feesOf is given and sumWords gets back.
  const fees = feesOf([{ product, quantity: 1, price: fils(priceNow(product, country)) }], country).customs;
  // Without customs the whole block goes, so the page has no table that holds nothing but a total.
  if (fees.length === 0) return undefined;
  // The currency follows the country, the wording the language; sumWords gives both languages and
  // one is picked here.
  const row = ({ en, ar }: Words, sum: number) => ({
    label: { en, ar }[language],
    value: sumWords(sum, country)[language],
  });
  // The total comes last and is the sum of the rows above it. It alone has is_total, by which it
  // can be told from them.
  return {
    details: [
      ...fees.map(({ name, sum }) => row(name, sum)),
      { ...row({ en: "Import fees", ar: "رسوم الاستيراد" }, totalOf(fees)), is_total: true },
    ],
    disclaimer_text: {
      en: "You pay them once, with your order. Nothing is due at the door.",
      ar: "تدفعها مرة واحدة مع طلبك، ولا شيء عليك عند الاستلام.",
    }[language],
  };
}

/**
 * Makes one offer out of a seller's version of the product and a size. The product here is the one
 * inside Offered, so its code, price and stock may differ from those of the product whose page it
 * is. An undefined size means goods without sizes.
 */
function offerOf({ product, seller }: Offered, size: string | undefined, asker: Asker): OfferData {
  const { country, language } = asker;
  const say = speakTo(asker);
  const { price, salePrice } = product.price[country];
  // It is both the stock that is shown and the cap on the smallest quantity: if at least 3 must be
  // bought but mostOf gives 2, the minimum becomes 2, so that it never exceeds what can be had.
  const most = mostOf(product);
  // Instalments are reckoned from the sale price if there is one. A price of 1200 gives 100 a
  // month and 1201 gives 101, as the share is rounded up; below smallestEmiOrder nothing is added.
  // With a size, the sku gets it as a suffix, in the same form as the sku of the variant in
  // detail. The warning about stock appears only from 1 to 4 pieces. A missing sale price is sent
  // as null, not left out, and readers fall back to price with ??.
  return {
    ...termsOf(product, asker),
    ...dealOf(product, asker.country),
    ...instalmentsOf(salePrice ?? price, asker),
    offer_code: offerCode(product, size),
    sku_config: product.sku,
    sku: size ? `${product.sku}-${size}` : product.sku,
    price,
    sale_price: salePrice ?? null,
    stock: most,
    stock_minimum_quantity: Math.min(leastOf(product), most),
    flags: product.flags,
    estimated_delivery: say(
      `Get it <b>${promiseOf(product, asker)}</b>`,
      `يصلك <b>${promiseOf(product, asker)}</b>`,
    ),
    estimated_delivery_date: promiseOf(product, asker),
    estimated_delivery_expires: isoTime(roundEnd(6, asker.country)),
    shipping_preferences_vip: membersDeliveryOf(product, asker),
    shipping_preference: asker.marketplace === "daily" ? groceryDelivery(product, asker) : undefined,
    freebies: freebiesOf(product, asker),
    nudges: nudgesOf(product, asker),
    deal_tag: dealTagOf(product, asker),
    is_bestseller: isBestseller(product),
    discount_tags: asker.marketplace === "zarn" ? couponsOf(product, asker) : [],
    was_price_source: salePrice
      ? say("The lowest price that we asked in the last 30 days.", "أقل سعر طلبناه خلال آخر 30 يومًا.")
      : undefined,
    messages:
      product.stock > 0 && product.stock < 5
        ? { stockWarning: { message: say(`Only ${product.stock} left`, `بقي ${product.stock} فقط`) } }
        : {},
    global: importFeesOf(product, asker),
    store_name: sellerName(seller)?.[language],
    store_code: seller,
    partner_code: `p-${seller}`,
    partner_ratings_sellerlab: ratingsOf(seller, asker),
    bnplMaxInstallments: {
      tabby: say("In <b>4 payments</b>, without interest", "على <b>4 دفعات</b> بلا فوائد"),
      tamara: say("In <b>3 payments</b>, without interest", "على <b>3 دفعات</b> بلا فوائد"),
      valu: say("Spread over a year", "على مدار سنة"),
    },
  };
}

function ratingsOf(seller: string, asker: Asker): OfferData["partner_ratings_sellerlab"] {
  const { isKnown, rating, positiveShare, years } = figuresOf(seller);
  // A seller that is not known has no ratings at all, which is different from having poor ones.
  if (!isKnown) return undefined;
  const say = speakTo(asker);
  // Two of the rates are the positive share itself. The one for sending on time is squeezed into
  // the nineties: a share of 88 gives 90 + 8 = 98, and 100 gives 99. The last metric holds years
  // and not a percentage.
  return {
    partner_rating: rating,
    positive_seller_rating: positiveShare,
    metrics: [
      {
        metric: "ready_on_time_rate",
        icon: badge("⏱️"),
        title: say("Sent on time", "يُرسل في الموعد"),
        value: 90 + Math.floor(positiveShare / 11),
        color: "#1B7F3B",
      },
      {
        metric: "in_stock_rate",
        icon: badge("📦"),
        title: say("In stock as promised", "متوفر كما وُعد"),
        value: positiveShare,
        color: "#1B7F3B",
      },
      {
        metric: "as_described_rate",
        icon: badge("🎯"),
        title: say("As described", "مطابق للوصف"),
        value: positiveShare,
        color: "#38AE04",
      },
      {
        metric: "partner_since",
        icon: badge("🤝"),
        title: say("With us for", "معنا منذ"),
        value: years,
        color: "#2F56C9",
      },
    ],
    badges: [],
  };
}

/**
 * The average and the number of ratings come from the product, the number of comments from the
 * written reviews, so the two counts need not agree.
 */
function reviewsOf(product: Product) {
  const comments = inShort(writtenAbout(product));
  return {
    summary: {
      averageRating: product.rating,
      ratingCount: product.ratings,
      commentCount: comments.xx.count,
    },
    comments,
  };
}

/** What the shop promises for goods of this kind. */
function promisesOf({ shelf, category, sizes }: Product): Words[] {
  // Groceries leave here, so the promises about sizes, warranty and instalments are never made for
  // them.
  if (shelf === "groceries") {
    return [
      { en: "Packed just before it leaves", ar: "يُعبّأ قبيل خروجه إليك" },
      { en: "Money back if anything is wrong", ar: "تستعيد أموالك إن لم يعجبك" },
    ];
  }
  // The order of the list is the order of the bullets. The warranty uses the same list and the
  // same level of category as termsOf, so a change to withWarranty reaches both places.
  return [
    { en: "Free returns for 15 days", ar: "إرجاع مجاني خلال 15 يومًا" },
    ...(sizes.length > 0 ? [{ en: "Free exchange for another size", ar: "استبدال المقاس مجانًا" }] : []),
    ...(withWarranty.includes(category.parent?.code ?? "")
      ? [{ en: "One-year warranty", ar: "ضمان لمدة سنة" }]
      : []),
    { en: "Pay in parts or on delivery", ar: "ادفع على أقساط أو عند الاستلام" },
  ];
}

/**
 * Both languages are filled in, but the brand comes in one wording only, the asker's. The caller
 * must therefore pick the text of the language in which it passed the brand.
 */
function storyOf({ shelf, flags }: Product, brand: string): Words {
  if (shelf === "groceries") {
    return {
      en: `<p><b>${brand}</b> chooses with care what goes into your basket, and we check it again before it leaves.</p>`,
      ar: `<p>تختار <b>${brand}</b> ما يصل إلى سلتك بعناية، ونفحصه مرة أخرى قبل خروجه.</p>`,
    };
  }
  // The flag for own goods decides this sentence, as it decides the badges in termsOf.
  const sender: Words = flags.includes("fbz")
    ? { en: "Sent from our own warehouse.", ar: "يُرسل من مستودعنا." }
    : { en: "Sent by the seller.", ar: "يرسله البائع." };
  return {
    en: `<p><b>${brand}</b> makes it to last: carefully chosen materials, tested by hand, and packed without waste.</p><p>${sender.en}</p>`,
    ar: `<p>تصنعه <b>${brand}</b> ليدوم: مواد مختارة بعناية ومجرّبة يدويًا وتغليف بلا هدر.</p><p>${sender.ar}</p>`,
  };
}

/** The same goods by the shop's own riders, who have more to do than they can now and then. */
function riderOptionOf(product: Product, asker: Asker): BuyingOptionData[] {
  // The offer code and the prices come from this hurried version, while the sku below stays the
  // product's own.
  const hurried = hurriedOfferOf(product);
  // An empty list, and not undefined, because detail joins it with the quick option, which goes
  // first.
  if (!hurried || asker.marketplace !== "zarn" || product.stock === 0) return [];
  const { price, salePrice } = hurried.price[asker.country];
  return [
    {
      mp_code: "zarn",
      code: "dartex",
      sku: product.sku,
      offer_code: hurried.offer,
      price,
      sale_price: salePrice,
      estimation_text: speakTo(asker)("<b>today</b>", "<b>اليوم</b>"),
      is_overloaded: chance(`${product.sku}:load`) < 0.15,
    },
  ];
}

/** The same goods in minutes, from the quick shop. */
const quickOptionOf = (product: Product, asker: Asker): BuyingOptionData[] =>
  asker.marketplace === "zarn" && product.flags.includes("instant") && product.stock > 0
    ? [
        {
          mp_code: "zarninstant",
          code: "instant",
          sku: product.sku,
          offer_code: product.offer,
          price: product.price[asker.country].price,
          sale_price: product.price[asker.country].salePrice,
          estimation_text: speakTo(asker)("in <b>15 minutes</b>", "خلال <b>15 دقيقة</b>"),
          link_url: `https://quickos.zarn.example/now-product/${product.sku}`,
        },
      ]
    : [];

/**
 * Gives the product's bundle as a record with one entry, or an empty one if there is no bundle or
 * nothing in stock.
 */
function bundleDataOf(product: Product, asker: Asker): Record<string, BundleData> {
  const bundle = bundleOf(product);
  if (!bundle || product.stock === 0) return {};
  const { country, language } = asker;
  // What is offered is sold like a product, with an offer code and a price of its own, and that
  // code is what goes to the cart. The companion is only named among the items.
  const { offered, companion } = bundle;
  // The default makes salePrice the price to pay in either case: the sale price if there is one,
  // else the plain price.
  const { price, salePrice = price } = offered.price[country];
  const say = speakTo(asker);
  // Each item has the price that it costs alone, so the items add up to more or less than
  // unit_price without being bound to it. The product itself comes first.
  const items = [product, companion].map((item) => ({
    sku: item.sku,
    title: item.name[language],
    image_key: productKeys(item.sku)[0],
    quantity: 1,
    price: item.price[country].salePrice ?? item.price[country].price,
  }));
  // The key is the offer of the product alone and the entry holds the offer of the bundle, so the
  // page can go from the one to the other.
  return {
    [product.offer]: {
      offer_code: offered.offer,
      title: say("Better together", "أفضل معًا"),
      message: say("Buy both and save <b>10%</b>", "اشترهما معًا ووفر <b>10%</b>"),
      unit_price: salePrice,
      items,
    },
  };
}

/** Sections between the page's blocks. */
function cmsOf({ category, shelf }: Product, asker: Asker): ProductData["cms"] {
  const say = speakTo(asker);
  // Without "as const" the type would widen to string and no longer fit the kinds of module that a
  // section takes.
  const phones = {
    type: "bannerModuleStrip" as const,
    banners: [campaignBanner("new-phones", "strip", asker, "detail")],
  };
  const questions = {
    type: "expandableTextModule" as const,
    moduleHeader: header(asker, { en: "Good to know", ar: "معلومات تهمك" }),
    rows: [
      {
        header: say("Can I see it before I pay?", "هل يمكنني رؤيته قبل الدفع؟"),
        body: say(
          "Choose cash on delivery and open the parcel first.",
          "اختر الدفع عند الاستلام وافتح الطرد أولًا.",
        ),
        isCollapsed: true,
      },
      {
        header: say("What if it is broken?", "ماذا لو وصل تالفًا؟"),
        body: say(
          "Tell us from your order. A new one is on its way the same day.",
          "أخبرنا من صفحة طلبك، ونرسل بديلًا في اليوم نفسه.",
        ),
        isCollapsed: true,
      },
    ],
  };
  // A phone on the goods shelf gets both sections, other goods only the questions. For groceries
  // outside the mobiles category the list is empty, yet data is still there.
  return {
    data: [
      ...(category.code === "mobiles"
        ? [{ ...section([phones], undefined, "midHigh"), offer_codes: ["*"] }]
        : []),
      ...(shelf === "goods" ? [{ ...section([questions], undefined, "midLow"), offer_codes: ["*"] }] : []),
    ],
  };
}

/** What the phones differ in. */
function phoneGuide(asker: Asker): VersionGuide {
  // The guide is the same for every phone and depends only on the language. detail adds it to the
  // group of colours, so a phone with no sibling in another colour does not show it.
  const say = speakTo(asker);
  // The texts must already be in the asker's language when they are passed in; only the names of
  // the options are put into words here.
  const version = (name: string, screen: string, battery: string, camera: string) => ({
    name,
    options: [
      { icon: badge("📱"), name: say("Screen", "الشاشة"), value: screen },
      { icon: badge("🔋"), name: say("Battery", "البطارية"), value: battery },
      { icon: badge("📷"), name: say("Camera", "الكاميرا"), value: camera },
    ],
  });
  return {
    title: say("Which one suits you?", "أيها يناسبك؟"),
    types: [
      version(say("Small", "صغير"), say("5.4 inches", "5.4 بوصة"), say("All day", "يوم كامل"), "12 MP"),
      version(
        say("Standard", "عادي"),
        say("6.1 inches", "6.1 بوصة"),
        say("A day and a half", "يوم ونصف"),
        "48 MP",
      ),
      version(say("Large", "كبير"), say("6.7 inches", "6.7 بوصة"), say("Two days", "يومان"), "108 MP"),
    ],
  };
}

/** The answer of a product's page. */
export function detail(product: Product, asker: Asker): ProductDetailData {
  const { language } = asker;
  const { sku, brand, category, colour, sizes, size } = product;
  const say = speakTo(asker);
  // The group of colours is shown only if this list holds more than one product, and each sibling
  // links by its own sku and offer.
  const siblings = coloursOf(product);
  // A brand that is missing from the table is shown by its code, so the title and the texts built
  // on it are never left without a name.
  const brandName = brands[brand]?.[language] ?? brand;
  // Without stock this is empty, which leaves each variant without offers and attachments without
  // keys. The bundle and the buying options test the stock for themselves. Goods with sizes get
  // one variant for each, such as sku-M, and lose the offers of sizes that are not left. Goods
  // without sizes get a single variant from [undefined], with the plain sku and an empty name.
  const offered = product.stock > 0 ? offersOf(product) : [];
  const plans = plansOf(product, asker);
  // The same plans are listed under the code of every offer, so a shopper sees them whichever
  // seller is chosen.
  const codes = offered.map(({ product: one }) => one.offer);
  // Values may be undefined, as for goods without a colour or a size. Such rows are dropped when
  // the specifications are made, so a fact can be added here without a test of its own.
  const facts: [string, string | undefined][] = [
    [say("Brand", "العلامة التجارية"), brandName],
    [say("Category", "الفئة"), category.name[language]],
    [say("Colour", "اللون"), colour?.name[language]],
    [say("Size", "الحجم"), size?.[language]],
    [say("Model", "الطراز"), sku],
  ];
  // The canonical address loses its query: /a/p?o=1 becomes /a/p, so that all variations of the
  // link name one page. Products bought together show only the first offer of each companion, in
  // its first size, and a companion without offers falls out through flatMap. The fields that
  // follow the spread of offerOf there must stay after it, since they replace its sku.
  return {
    type: "detail",
    canonical_url: pathOf(product).replace(/\?.*/, ""),
    analytics: { ed: { sku }, td: "detail" },
    product: {
      sku,
      offer_code: product.offer,
      product_title: product.name[language],
      brand: brandName,
      brand_code: brand,
      image_keys: productKeys(sku),
      official_brand_store:
        chance(`${brand}:store`) < 0.7
          ? {
              url: `/store/${brand}`,
              text_list: [
                say(`Visit the ${brandName} store`, `زر متجر ${brandName}`),
                say("100% genuine", "أصلي 100%"),
              ],
            }
          : undefined,
      variants: (sizes.length > 0 ? sizes : [undefined]).map((one) => ({
        sku: one ? `${sku}-${one}` : sku,
        variant: one ?? "",
        offers: !one || isSizeLeft(product, one) ? offered.map((offer) => offerOf(offer, one, asker)) : [],
      })),
      groups:
        siblings.length > 1
          ? [
              {
                name: say("Colour", "اللون"),
                version_guide: category.code === "mobiles" ? phoneGuide(asker) : undefined,
                options: siblings.map((sibling) => ({
                  sku: sibling.sku,
                  name: sibling.colour?.name[language],
                  image_key: productKeys(sibling.sku)[0],
                  offer_code: sibling.offer,
                  is_available: sibling.stock > 0,
                })),
              },
            ]
          : [],
      reviews: reviewsOf(product),
      product_rating: { value: product.rating, count: product.ratings },
      fbt_offers: companionsOf(product).flatMap((other) =>
        offersOf(other)
          .slice(0, 1)
          .map((offer) => ({
            ...offerOf(offer, other.sizes[0], asker),
            image_key: productKeys(other.sku)[0],
            brand: brands[other.brand]?.[language],
            title: other.name[language],
            url: other.slug,
            sku: other.sku,
          })),
      ),
      buying_options: [...quickOptionOf(product, asker), ...riderOptionOf(product, asker)],
      attachments: plans.length > 0 ? Object.fromEntries(codes.map((code) => [code, plans])) : {},
      bundleStatic: bundleDataOf(product, asker),
      subscription: asker.marketplace === "daily" ? subscriptionOffer(product, asker) : undefined,
      context: { sku, category: category.code, brand },
      long_description: storyOf(product, brandName)[language],
      feature_bullets: promisesOf(product).map((promise) => promise[language]),
      aug_reality_ios_ae: modelOf(product),
      specifications: facts.flatMap(([name, value]) => (value ? [{ name, value }] : [])),
      estimated_delivery_city: 1,
      ...tagOf(product, asker),
      cms: cmsOf(product, asker),
    },
  };
}
