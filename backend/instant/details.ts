/*
 * Builds the data behind the quick shop's product page, its popups for discounts, bundles and
 * freebies, and the carousels that suggest more goods. Most functions take the request's fields
 * and the call, look something up by its code or sku, throw notFound when there is no match, and
 * return a plain object in the caller's language. Prices, labels and locks come from ./hits, so
 * the page follows the same rules as the tiles. freebieDetails serves its own popup and also fills
 * the modal of each freebie on the product page. Nothing here changes the cart or keeps state.
 */
import type { InstantOfferDetails } from "../../marketplaces/instant/catalog/InstantCatalogService";
import type { InstantFreebieDetails } from "../../marketplaces/instant/catalog/InstantFreebieDetails";
import type {
  InstantFreebie,
  InstantProductDetails,
} from "../../marketplaces/instant/catalog/InstantProductDetails";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { coupons, textOf } from "../cart/coupons";
import { priceWords } from "../cart/money";
import { brands } from "../catalog/brands";
import { chance } from "../catalog/chance";
import { discountOf } from "../catalog/find";
import { findProduct, type Product, products } from "../catalog/products";
import { traitsOf } from "../grocery/choices";
import { type Call, type Fields, notFound } from "../http";
import { isMember } from "../membership/members";
import { header, speakTo } from "../pages/pieces";
import { pictures } from "../pictures/addresses";
import { productKeys } from "../pictures/products";
import { mostOf } from "./basket";
import { BUNDLE_SHARE, bundles } from "./bundles";
import { modifierGroupsOf } from "./choices";
import { bestOf, instantHitOf, labelOf, lockOf, pricesNow, specialPricesOf, wholePriceOf } from "./hits";

/**
 * Gifts are tied to goods by their exact English name, so renaming a product cuts the tie without
 * an error. The result is then undefined, and the callers have to cope with that.
 */
const giftNamed = (name: string) => products.find((one) => one.name.en === name);

/** What comes free with some products. */
function freebiesOf(product: Product, call: Call): InstantFreebie[] {
  // The label decides, so its order of precedence holds here too: a product in a bundle, or with
  // 30 percent off or more, has no freebies even if its draw would have given it one.
  if (labelOf(product, call)?.type !== "freebie") return [];
  const say = speakTo(call);
  // Builds one entry. isUnlocked picks between a green status text and a short note on what is
  // still needed, so an entry has one or the other, never both.
  const freebie = (
    code: string,
    en: string,
    ar: string,
    name: string,
    isUnlocked: boolean,
  ): InstantFreebie => {
    // Without a matching product the entry still works: it has no subtitle, and its picture falls
    // back to that of the product being looked at.
    const gift = giftNamed(name);
    return {
      freebieCode: code,
      title: say(en, ar),
      subtitle: gift?.name[call.language],
      imageKey: productKeys(gift?.sku ?? product.sku)[0],
      isUnlocked,
      tag: say("Free", "مجانًا"),
      ...(isUnlocked
        ? { statusText: say("Yours with this product", "لك مع هذا المنتج"), statusTextColor: "#17753A" }
        : { shortApplicabilityMessage: say("With two of them", "مع قطعتين منه") }),
      modal: freebieDetails({ freebieCode: code }, call),
    };
  };
  // Whether an entry is unlocked is fixed here and not read from the cart: the page describes what
  // one piece brings, and what a second would add. The codes must be ones that freebieDetails
  // knows, or building the product page ends in notFound.
  return [
    freebie("sweet-surprise", "A sweet surprise", "مفاجأة حلوة", "Swirl Lollipops", true),
    freebie("for-later", "Something for later", "شيء لوقت لاحق", "Rice Cakes", false),
  ];
}

/** Goods of the same kind by another maker. */
const othersLike = ({ name }: Product) =>
  products.filter((one) => one.shelf === "groceries" && one.name.en === name.en);

/** What a product's page shows. */
export function instantDetails(fields: Fields, call: Call): InstantProductDetails {
  const product = findProduct(String(fields.sku ?? ""));
  // The optional chaining lets one test cover both an unknown sku and a product from another
  // shelf. After it the product is known to be defined.
  if (product?.shelf !== "groceries") throw notFound();
  const { language, country } = call;
  const say = speakTo(call);
  const { sku, stock, name, size, category } = product;
  // A member's now may be below price. The old price is struck through only when now is really
  // lower, so with 20 and 15 both show, and with 20 and 20 only the offer price does.
  const { price, now } = pricesNow(product, country, isMember(call));
  const brand = brands[product.brand]?.[language] ?? "";
  const traits = traitsOf({ product, isSoon: false }, country).map((words) => words[language]);
  // The product itself is in this list, as its name equals its own. That is why the brand choice
  // needs more than one maker, and why exactly one option is selected.
  const makers = othersLike(product);
  // Sold out goods are left out before counting. The carousel needs at least three: 2 neighbours
  // give no modules, 12 give the first 10.
  const near = products.filter((one) => one.category === category && one !== product && one.stock > 0);
  // Optional parts are spread in behind a condition: spreading false adds nothing, so the key is
  // absent rather than empty. Paying later, for instance, appears at a current price of 30 but not
  // at 29.5.
  return {
    sku,
    title: name[language],
    brand,
    brandLink: `/${product.brand}`,
    sizeInfo: size?.[language],
    imageKeys: productKeys(sku),
    label: labelOf(product, call),
    discountPercent: discountOf(product, country) || undefined,
    offerPrice: now,
    strikedPrice: now < price ? price : undefined,
    ...specialPricesOf(product, call),
    isBuyable: stock > 0,
    notBuyableReason: stock > 0 ? undefined : say("Sold out", "نفدت الكمية"),
    quantityMax: mostOf(product),
    lockedProductDetails: lockOf(product, call),
    ...(now >= 30 && {
      bnpl: {
        title: say("Pay later", "ادفع لاحقًا"),
        icons: [PaymentMethods.TABBY, PaymentMethods.TAMARA],
        bnplItems: [
          {
            icon: PaymentMethods.TABBY,
            content: say(
              'In 4 payments. <a href="https://checkout.tabby.example/promos/product-page/installments/en/">How it works</a>',
              'على 4 دفعات. <a href="https://checkout.tabby.example/promos/product-page/installments/ar/">كيف تعمل</a>',
            ),
          },
          {
            icon: PaymentMethods.TAMARA,
            content: say("In 3 payments, without interest", "على 3 دفعات بدون فوائد"),
          },
        ],
      },
    }),
    freebies: freebiesOf(product, call),
    ...(makers.length > 1 && {
      variants: [
        {
          variant: say("Brand", "العلامة التجارية"),
          options: makers.map((maker) => ({
            value: brands[maker.brand]?.[language] ?? maker.brand,
            sku: maker.sku,
            isSelected: maker === product,
            isOos: maker.stock === 0,
          })),
        },
      ],
    }),
    ...(chance(`${sku}:card`) < 0.3 && {
      coBrandedCards: [
        {
          icon: pictures.emoji("1f4b3"),
          content: say(
            '<b>5% back</b> with the Zarn card. <a href="/zarnone">Find out more</a>',
            '<b>استرد 5%</b> مع بطاقة زارن. <a href="/zarnone">اعرف المزيد</a>',
          ),
        },
      ],
    }),
    returns: {
      icon: pictures.emoji("21a9"),
      link: "/return-policy",
      text: say("Not as it should be? <b>Give it back at the door</b>", "ليس كما يجب؟ <b>أعده عند الباب</b>"),
    },
    modules:
      near.length > 2
        ? [
            {
              type: "productCarouselInstant",
              moduleHeader: header(
                call,
                { en: "Goes well with it", ar: "يناسب معه" },
                { link: `/${category.code}` },
              ),
              widgetCode: "pdp-near",
              products: near.slice(0, 10).map((one, index) => instantHitOf(one, call, index)),
            },
          ]
        : [],
    specifications: [
      { name: say("Brand", "العلامة التجارية"), value: brand },
      { name: say("Size", "الحجم"), value: size?.[language] ?? "" },
      { name: say("Aisle", "القسم"), value: category.name[language] },
    ],
    featureBullets: [say("At your door in 15 minutes", "عند بابك خلال 15 دقيقة"), ...traits],
    longDesc: say(
      `<p>From ${brand}, out of the cool store around the corner.</p>`,
      `<p>من ${brand}، من المخزن المبرد القريب منك.</p>`,
    ),
    defaultTab: "specifications",
    whCode: `DS-${country}-07`,
    modifierGroups: modifierGroupsOf(product, call),
  };
}

export function discountDetails({ discountCode }: Fields, call: Call): InstantOfferDetails {
  const code = String(discountCode ?? "");
  // The own-property test keeps inherited names such as "toString" from passing as coupons. Both
  // an unknown code and a missing one end in notFound.
  const coupon = Object.hasOwn(coupons, code) ? coupons[code] : undefined;
  if (!coupon) throw notFound();
  const say = speakTo(call);
  return {
    title: textOf(coupon, call)[call.language],
    subtitle: say("Enter the code in your cart.", "أدخل الرمز في عربتك."),
    points: [say("Once for each customer", "مرة واحدة لكل عميل")],
  };
}

export function bundleDetails({ bundleCode }: Fields, call: Call) {
  // The code is compared as it came, without being turned into text, so anything but a matching
  // string finds no bundle.
  const bundle = bundles.find(({ code }) => code === bundleCode);
  if (!bundle) throw notFound();
  const { country, language } = call;
  // Amounts stay in hundredths until the end. With a share of 0.1, a whole of 4558 gives 455.8,
  // rounded to 456 saved; the price is then 41.02 and the struck one 45.58. Rounding the saving
  // once keeps the sentence and the two prices in agreement.
  const whole = wholePriceOf(bundle, country, isMember(call));
  const saved = Math.round(whole * BUNDLE_SHARE);
  const { en, ar } = priceWords(saved, country);
  return {
    bundleCode: bundle.code,
    title: bundle.name[language],
    subtitle: speakTo(call)(`Together you save ${en}`, `معًا توفر ${ar}`),
    products: bundle.products.map((product, index) => instantHitOf(product, call, index)),
    price: (whole - saved) / 100,
    strikedPrice: whole / 100,
  };
}

export function freebieDetails({ freebieCode }: Fields, call: Call): InstantFreebieDetails {
  const say = speakTo(call);
  // Only two codes exist, and their titles and gift names are repeated from freebiesOf. Change
  // both places together, or the entry and its popup will tell different things.
  const isSweet = freebieCode === "sweet-surprise";
  if (!isSweet && freebieCode !== "for-later") throw notFound();
  const gift = giftNamed(isSweet ? "Swirl Lollipops" : "Rice Cakes");
  // The steps count pieces of the product: the sweet surprise has one, already reached, while the
  // other gift has a second one still open. Unlike the entry on the page, the popup has no picture
  // if the gift isn't found.
  return {
    tag: say("Free", "مجانًا"),
    infoText: say("As long as there are any", "حتى نفاد الكمية"),
    imageKey: gift && productKeys(gift.sku)[0],
    title: isSweet ? say("A sweet surprise", "مفاجأة حلوة") : say("Something for later", "شيء لوقت لاحق"),
    subtitle: gift?.name[call.language],
    steps: isSweet ? [{ isReached: true }] : [{ isReached: true }, { isReached: false }],
    statusIcon: pictures.emoji("1f381"),
    statusText: isSweet
      ? say("Yours with this product", "لك مع هذا المنتج")
      : say("One more of it, and this is yours", "أضف قطعة أخرى لتحصل عليها"),
    applicabilityMessage: say("We put it into the bag.", "نضعها في الكيس."),
    ctaText: say("See what's on offer", "اطلع على العروض"),
    ctaUrl: "/deals",
  };
}

/** What goes with a product that was just added. */
export function afterAdding({ sku }: Fields, call: Call) {
  // Any shelf will do here, unlike on the product page, which takes groceries alone.
  const product = findProduct(String(sku ?? ""));
  if (!product) throw notFound();
  const say = speakTo(call);
  // Comparing names rather than the products themselves also leaves out the same goods by another
  // maker, which nobody needs right after adding one.
  const near = products.filter(
    (one) => one.category === product.category && one.name.en !== product.name.en && one.stock > 0,
  );
  // With four or more neighbours up to eight are sent along. With three or fewer the module
  // carries an address instead, that of the parent category if there is one, which casts a wider
  // net.
  return {
    results: [
      {
        modules: [
          {
            type: "productCarousel",
            moduleHeader: {
              titleText: say("Often bought with it", "يُشترى معه غالبًا"),
              linkText: say("View all", "عرض الكل"),
              linkUrl: `/${product.category.code}`,
            },
            widgetCode: "after-adding",
            // The app asks for these itself.
            ...(near.length > 3
              ? { products: near.slice(0, 8).map((one, index) => instantHitOf(one, call, index)) }
              : { productUrl: `/${product.category.parent?.code ?? product.category.code}` }),
          },
        ],
      },
    ],
  };
}

/** What the button over the shelves opens. */
export function picks(call: Call) {
  const say = speakTo(call);
  // The category serves twice, to choose the goods and to name the widget, so each row has a code
  // of its own. A category with nothing in stock gives an empty row, not a missing one.
  const row = (category: string, en: string, ar: string) => ({
    type: "productCarousel",
    moduleHeader: { titleText: say(en, ar) },
    widgetCode: `picks-${category}`,
    products: bestOf(category, 8, call),
  });
  return [
    {
      modules: [
        row("fruit", "Sweet and fresh", "حلو وطازج"),
        row("snacks", "For in between", "بين الوجبات"),
        row("drinks", "Well chilled", "مبرد جيدًا"),
      ],
    },
  ];
}
