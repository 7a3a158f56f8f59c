import type { Call } from "../http";
import { productRow, section } from "../pages/pieces";
import { productKeys } from "../pictures/products";
import type { Words } from "../words";
import { brands } from "./brands";
import { chance } from "./chance";
import { isBestseller } from "./find";
import { dealTagOf, nudgesOf, pathOf, promiseOf } from "./hits";
import { coloursOf, type Product, products } from "./products";
import { isoTime, roundEnd } from "./times";

type Asker = Pick<Call, "country" | "language" | "marketplace">;

/** A size of a product has an offer of its own; the first is the product's. */
const offerCode = (product: Product, size: string | undefined) =>
  size && size !== product.sizes[0] ? `${product.offer}-${size.toLowerCase()}` : product.offer;

function offerOf(product: Product, size: string | undefined, asker: Asker) {
  const { country, language } = asker;
  const { price, salePrice } = product.price[country];
  const isSeller = product.flags.includes("marketplace");
  const seller = isSeller ? product.brand : "zarn";
  const cashback: Words = {
    en: "Extra <b>10%</b> off with <b>HELLO10</b>",
    ar: "خصم إضافي <b>10%</b> مع <b>HELLO10</b>",
  };
  return {
    offer_code: offerCode(product, size),
    sku_config: product.sku,
    sku: size ? `${product.sku}-${size}` : product.sku,
    price,
    sale_price: salePrice ?? null,
    stock: product.stock,
    stock_minimum_quantity: 1,
    flags: product.flags,
    estimated_delivery: promiseOf(product, asker),
    estimated_delivery_date: promiseOf(product, asker),
    estimated_delivery_expires: isoTime(roundEnd(6)),
    freebies: [],
    nudges: nudgesOf(product, asker),
    deal_tag: dealTagOf(product, asker),
    is_bestseller: isBestseller(product),
    discount_tags:
      chance(`${product.sku}:coupon`) < 0.3
        ? [
            {
              discount_tag_code: "HELLO10",
              discount_tag_title: cashback[language],
              discount_code_display_text: "<b>HELLO10</b>",
              discount_canonical_url: "/deals",
            },
          ]
        : [],
    messages:
      product.stock > 0 && product.stock < 5
        ? {
            stockWarning: {
              message: { en: `Only ${product.stock} left`, ar: `بقي ${product.stock} فقط` }[language],
            },
          }
        : {},
    store_name: isSeller ? brands[seller]?.[language] : { en: "Zarn", ar: "زارن" }[language],
    store_code: seller,
    partner_code: `p-${seller}`,
    bnplMaxInstallments: {},
  };
}

/** Goods from the neighbouring shelves that go with it. */
function companions(product: Product): Product[] {
  return products
    .filter(
      ({ category, line, stock }) =>
        category.parent === product.category.parent && line !== product.line && stock > 0,
    )
    .sort((one, other) => chance(one.sku + product.sku) - chance(other.sku + product.sku))
    .slice(0, 2);
}

const opinions: readonly [stars: number, name: Words, text: Words][] = [
  [
    5,
    { en: "Mariam", ar: "مريم" },
    { en: "Exactly as pictured, and it came a day early.", ar: "كما في الصورة تمامًا ووصل قبل الموعد بيوم." },
  ],
  [
    4,
    { en: "Omar", ar: "عمر" },
    {
      en: "Good quality for the price. I would buy it again.",
      ar: "جودة جيدة مقابل السعر. سأشتريه مرة أخرى.",
    },
  ],
  [5, { en: "Layla", ar: "ليلى" }, { en: "My whole family uses it now.", ar: "كل العائلة تستخدمه الآن." }],
  [
    3,
    { en: "Hassan", ar: "حسن" },
    { en: "Fine, though smaller than I thought.", ar: "جيد لكنه أصغر مما توقعت." },
  ],
];

function reviewsOf(product: Product, { language }: Asker) {
  const reviews = opinions
    .filter((_, index) => chance(`${product.sku}:opinion${index}`) < 0.7)
    .map(([rating, name, text], index) => ({
      id: `${product.sku}-r${index}`,
      rating,
      displayName: name[language],
      comment: text[language],
      language,
      isVerifiedPurchase: true,
    }));
  const entry = { count: reviews.length, reviews };
  return {
    summary: {
      averageRating: product.rating,
      ratingCount: product.ratings,
      commentCount: reviews.length,
    },
    comments: { xx: entry, [language]: entry },
  };
}

const withWarranty = ["electronics", "home", "auto"];

/** What the shop promises for goods of this kind. */
function promisesOf({ shelf, category, sizes }: Product): Words[] {
  if (shelf === "groceries") {
    return [
      { en: "Packed just before it leaves", ar: "يُعبّأ قبيل خروجه إليك" },
      { en: "Money back if anything is wrong", ar: "تستعيد أموالك إن لم يعجبك" },
    ];
  }
  return [
    { en: "Free returns for 15 days", ar: "إرجاع مجاني خلال 15 يومًا" },
    ...(sizes.length > 0 ? [{ en: "Free exchange for another size", ar: "استبدال المقاس مجانًا" }] : []),
    ...(withWarranty.includes(category.parent?.code ?? "")
      ? [{ en: "One-year warranty", ar: "ضمان لمدة سنة" }]
      : []),
    { en: "Pay in parts or on delivery", ar: "ادفع على أقساط أو عند الاستلام" },
  ];
}

function storyOf({ shelf, flags }: Product, brand: string): Words {
  if (shelf === "groceries") {
    return {
      en: `<p><b>${brand}</b> chooses with care what goes into your basket, and we check it again before it leaves.</p>`,
      ar: `<p>تختار <b>${brand}</b> ما يصل إلى سلتك بعناية، ونفحصه مرة أخرى قبل خروجه.</p>`,
    };
  }
  const sender: Words = flags.includes("fbz")
    ? { en: "Sent from our own warehouse.", ar: "يُرسل من مستودعنا." }
    : { en: "Sent by the seller.", ar: "يرسله البائع." };
  return {
    en: `<p><b>${brand}</b> makes it to last: carefully chosen materials, tested by hand, and packed without waste.</p><p>${sender.en}</p>`,
    ar: `<p>تصنعه <b>${brand}</b> ليدوم: مواد مختارة بعناية ومجرّبة يدويًا وتغليف بلا هدر.</p><p>${sender.ar}</p>`,
  };
}

/** The answer of a product's page. */
export function detail(product: Product, asker: Asker) {
  const { language } = asker;
  const { sku, brand, category, colour, sizes, size } = product;
  const siblings = coloursOf(product);
  const name = product.name[language];
  const brandName = brands[brand]?.[language] ?? brand;
  const facts: [Words, string | undefined][] = [
    [{ en: "Brand", ar: "العلامة التجارية" }, brandName],
    [{ en: "Category", ar: "الفئة" }, category.name[language]],
    [{ en: "Colour", ar: "اللون" }, colour?.name[language]],
    [{ en: "Size", ar: "الحجم" }, size?.[language]],
    [{ en: "Model", ar: "الطراز" }, sku],
  ];
  return {
    type: "detail",
    canonical_url: pathOf(product).replace(/\?.*/, ""),
    analytics: { ed: { sku }, td: "detail" },
    product: {
      sku,
      offer_code: product.offer,
      product_title: name,
      name,
      brand: brandName,
      brand_code: brand,
      image_keys: productKeys(sku),
      official_brand_store: {
        url: `/store/${brand}`,
        text_list: [
          { en: `Visit the ${brandName} store`, ar: `زر متجر ${brandName}` }[language],
          { en: "100% genuine", ar: "أصلي 100%" }[language],
        ],
      },
      variants: (sizes.length > 0 ? sizes : [undefined]).map((one) => ({
        sku: one ? `${sku}-${one}` : sku,
        variant: one ?? "",
        offers: product.stock > 0 ? [offerOf(product, one, asker)] : [],
      })),
      groups:
        siblings.length > 1
          ? [
              {
                name: { en: "Colour", ar: "اللون" }[language],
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
      reviews: reviewsOf(product, asker),
      fbt_offers: companions(product).map((other) => ({
        ...offerOf(other, other.sizes[0], asker),
        image_key: productKeys(other.sku)[0],
        brand: brands[other.brand]?.[language],
        title: other.name[language],
        sku: other.sku,
      })),
      buying_options: [],
      attachments: {},
      context: { sku, category: category.code, brand },
      long_description: storyOf(product, brandName)[language],
      feature_bullets: promisesOf(product).map((promise) => promise[language]),
      specifications: facts.flatMap(([label, value]) => (value ? [{ name: label[language], value }] : [])),
      estimated_delivery_city: "1",
      cms: {
        data: [
          section(
            [
              productRow(
                asker,
                { en: "More like this", ar: "منتجات مشابهة" },
                `/${category.code}?sort=rating`,
              ),
              productRow(
                asker,
                { en: `More from ${brands[brand]?.en}`, ar: `المزيد من ${brands[brand]?.ar}` },
                `/${brand}`,
              ),
            ],
            undefined,
            "bottom",
          ),
        ],
      },
    },
  };
}
