/*
 * Turns a basket into the complete cart answer: priced lines, presents, fees, summary rows, panels
 * and texts in the caller's language. Every sum starts in sumsOf, in hundredths of the country's
 * money, and becomes an amount or words only when it is written into the answer. instantCart takes
 * those sums, adds the present lines from giftsWith, and spreads in the parts built by tipOf,
 * paymentOf and giftsOf. toastOf stands apart: it compares the goods before and after a change,
 * and its result can reach the answer only through the news argument. Nothing here changes the
 * basket.
 */
import type {
  InstantCartData,
  InstantCartLine,
  InstantPaymentOption,
  InstantSummaryRow,
} from "../../marketplaces/instant/cart/InstantCartData";
import { InstantCartCTACodes, InstantTipOptionTypes } from "../../marketplaces/instant/instantConstants";
import { type PaymentMethod, PaymentMethods } from "../../src/payment/PaymentMethods";
import { currentAccount } from "../accounts";
import { apply, coupons, textOf } from "../cart/coupons";
import { amountOf, fils, priceWords, sumWords, worth } from "../cart/money";
import { offerOf } from "../cart/wonCodes";
import { type Product, products } from "../catalog/products";
import { countries } from "../countries";
import { creditsLeft } from "../credits";
import { isDeviceVerified } from "../deviceVerification";
import type { Call } from "../http";
import { isForMember, isMember } from "../membership/members";
import { bannerPicture, speakTo } from "../pages/pieces";
import { cdn, pictures } from "../pictures/addresses";
import { productKeys } from "../pictures/products";
import type { Words } from "../words";
import { bundlesIn, type InstantBasket, type Line, mostOf, tipIn } from "./basket";
import { BUNDLE_SHARE } from "./bundles";
import { choiceOf, extraOf, isChosen } from "./choices";
import { instantHitOf, labelOf, pricesNow, wholePriceOf } from "./hits";

/**
 * In dirhams, like GIFT_FROM. Both go through worth() before they are compared, since the sums are
 * in hundredths of the country's money. They are measured against goods, which is after bundle
 * savings and before the coupon.
 */
const FREE_DELIVERY_FROM = 60;
const GIFT_FROM = 90;
/**
 * Runs once for each present, as the module loads, so the stock test isn't repeated for each cart.
 * The English name has to match exactly. Without a match the result is undefined, which giftLine
 * turns into no line and toastOf into no word of a present.
 */
const giftNamed = (name: string) => products.find((one) => one.name.en === name && one.stock > 0);
const gift = giftNamed("Swirl Lollipops");
const secondGift = giftNamed("Rice Cakes");

/**
 * The codes are what basket.preferences holds, and instantCart switches an entry on when its code
 * is in there. Changing a code here makes baskets that hold the old one show that wish as off.
 */
const preferences: readonly { code: string; icon: string; name: Words }[] = [
  { code: "leave_at_door", icon: "1f6aa", name: { en: "Leave it at the door", ar: "اتركه عند الباب" } },
  { code: "no_bell", icon: "1f515", name: { en: "Don't ring the bell", ar: "لا تقرع الجرس" } },
  { code: "no_cutlery", icon: "1f374", name: { en: "No cutlery", ar: "بدون أدوات مائدة" } },
];

/** For one, in hundredths, with what was chosen. */
const priceOf = ({ product, modifiers }: Line, { country }: Call, isIn: boolean): number =>
  fils(pricesNow(product, country, isIn).now) + fils(extraOf(choiceOf(product, modifiers) ?? [], country));

/**
 * The price is for the whole line, one piece with its extras times the quantity: two at 12.50 with
 * an extra of 4 come to 33. The multiplication is done in hundredths and only the result is turned
 * back, so fractions don't pile up.
 */
const recordOf = (line: Line, call: Call, isIn: boolean): InstantCartLine => {
  const { product, modifiers, itemCode, qty } = line;
  const { language } = call;
  // Where choiceOf rejects the modifiers, the line still appears, with no extras in its price and
  // an empty subtitle. qtyMax is the limit for the product as a whole; setLine is what takes the
  // product's other lines into account.
  return {
    sku: product.sku,
    qty,
    itemCode,
    price: amountOf(priceOf(line, call, isIn) * qty),
    imageKey: productKeys(product.sku)[0],
    isFreebie: false,
    title: product.name[language],
    customizationSubtitle: (choiceOf(product, modifiers) ?? [])
      .map(({ name }) => name[language])
      .join({ en: ", ", ar: "، " }[language]),
    qtyMax: mostOf(product),
    isCustomizable: isChosen(product),
    selectedModifiers: modifiers,
  };
};

/**
 * Builds an ordinary line and then overwrites its price, so the spread has to come first. The
 * "free-" prefix keeps the present apart from a bought line of the same product, and qtyMax equal
 * to qty leaves no room for more. An array comes back so that a missing product or a quantity of 0
 * simply adds nothing where it is spread.
 */
const giftLine = (product: Product | undefined, qty: number, call: Call): InstantCartLine[] =>
  product && qty > 0
    ? [
        {
          ...recordOf({ product, modifiers: [], itemCode: `free-${product.sku}`, qty }, call, false),
          price: 0,
          priceText: `<b>${speakTo(call)("Free", "مجانًا")}</b>`,
          isFreebie: true,
          qtyMax: qty,
        },
      ]
    : [];

/** One present comes with so much in the cart, another with some products, and a third with two of those. */
function giftsWith({ lines }: InstantBasket, goods: number, call: Call): InstantCartLine[] {
  // Counted by product and not by line, because one product can stand in several lines with
  // different modifiers. Two such lines of one piece each count as 2.
  const counts = new Map<Product, number>();
  for (const { product, qty } of lines) {
    if (labelOf(product, call)?.type === "freebie") counts.set(product, (counts.get(product) ?? 0) + qty);
  }
  const isLarge = goods >= worth(GIFT_FROM, call);
  // The first present can come twice: once for a large cart and once more for having any product
  // labelled as a freebie. The second needs two or more of the same labelled product; one each of
  // two different ones isn't enough.
  return [
    ...giftLine(gift, Number(isLarge) + Number(counts.size > 0), call),
    ...giftLine(secondGift, Number([...counts.values()].some((count) => count > 1)), call),
  ];
}

/** What a cart comes to, in hundredths. */
export function sumsOf(basket: InstantBasket, call: Call) {
  const { country } = call;
  // One flag decides both the prices of the lines and the delivery fee, so a cart is never half at
  // the member's price.
  const isIn = isForMember(basket, call);
  const subtotal = basket.lines.reduce((sum, line) => sum + priceOf(line, call, isIn) * line.qty, 0);
  // The share is rounded for one bundle and then multiplied. A bundle of 29.99 is 2999, of which
  // 15% is 449.85, so 450 is saved; two of them save 900.
  const saved = bundlesIn(basket).reduce(
    (sum, { bundle, qty }) => sum + Math.round(wholePriceOf(bundle, country, isIn) * BUNDLE_SHARE) * qty,
    0,
  );
  const goods = subtotal - saved;
  // The coupon works on what is left after the bundles, so the two savings follow one another and
  // aren't both taken from the full subtotal.
  const { discount } = apply(basket.coupon, goods, call, isIn);
  // An empty cart pays no delivery, and neither does a member's. For others goods counts before
  // the coupon: with 62 dirhams of goods and a coupon of 10, delivery stays free although 52 are
  // paid for them.
  const delivery = subtotal === 0 || isIn || goods >= worth(FREE_DELIVERY_FROM, call) ? 0 : worth(5, call);
  // One fee for the whole cart, however many products are wrapped. giftsOf writes the same 5
  // dirhams as its fee text, so the two have to change together.
  const wrapping = basket.gifts.length > 0 ? worth(5, call) : 0;
  // The tip is kept in the country's money and needs fils() to join the other sums. tipIn makes it
  // 0 when it was chosen in another country.
  const tip = fils(tipIn(basket, call).amount);
  // The bundle savings are already out of goods and mustn't be taken off again. For example 10000
  // - 1000 + 0 + 500 + 300 gives 9800.
  const total = goods - discount + delivery + wrapping + tip;
  return { subtotal, saved, goods, discount, delivery, wrapping, tip, total };
}

const toastColours = { bgColor: "#2A2640", titleColor: "#FFFFFF", textColor: "#E4E0F5" };

/** What the shop says of a change that has earned the customer something. */
export function toastOf(before: number, goods: number, call: Call): InstantCartData["toastMsg"] {
  // At most one toast comes back, and the order of the tests decides which. Going from 50 to 95
  // dirhams passes both limits, and the present is named because it is asked about first.
  const say = speakTo(call);
  // True only for the change that reaches the limit: from 55 to 60 crosses 60, from 60 to 70
  // doesn't. That keeps the same toast from returning with each further product.
  const crosses = (dirhams: number) => before < worth(dirhams, call) && goods >= worth(dirhams, call);
  const toast = (icon: string, msgCode: string, title: string, text: string) => ({
    ...toastColours,
    icon: pictures.emoji(icon),
    title,
    text,
    cta: "cart",
    msgType: "reward",
    msgCode,
    durationSeconds: 3,
  });
  // Without a present in stock this is skipped, and the same change can still be told as free
  // delivery.
  if (gift && crosses(GIFT_FROM)) {
    const name = gift.name[call.language];
    return toast("1f381", "free_gift", say("A present from us", "هدية منا"), name);
  }
  const isIn = isMember(call);
  if (!isIn && crosses(FREE_DELIVERY_FROM)) {
    return toast(
      "1f6f5",
      "free_delivery",
      say("Delivery is free now", "التوصيل مجاني الآن"),
      say("See your cart", "اطلع على عربتك"),
    );
  }
  // What is left is the first product in an empty cart. A cart that already had goods, or still
  // has none, gets no toast.
  if (before > 0 || goods === 0) return undefined;
  // For a customer who isn't a member the difference is above zero here, since reaching the limit
  // has returned already: a first product of 24 dirhams leaves 36. For members it may be zero or
  // less, but their text doesn't use it.
  const { en, ar } = priceWords(worth(FREE_DELIVERY_FROM, call) - goods, call.country);
  return toast(
    "1f6d2",
    "first_item",
    say("In your cart", "في عربتك"),
    isIn
      ? say("Delivery is free for you", "التوصيل مجاني لك")
      : say(`${en} more for free delivery`, `أضف ${ar} لتوصيل مجاني`),
  );
}

function paymentOf(basket: InstantBasket, total: number, call: Call): Partial<InstantCartData> {
  const say = speakTo(call);
  // The code is taken out because it needs a cast to fit the answer's type; its value stays as it
  // is. The other payment fields are passed on under their own names.
  const { paymentMethodCode, ...payment } = basket.payment;
  // The extra fields are spread last so that they can replace isActive and note, which cash on
  // delivery relies on.
  const option = (code: PaymentMethod, desc: string, more = {}): InstantPaymentOption => ({
    code,
    desc,
    iconCode: code,
    isActive: true,
    note: "",
    ...more,
  });
  // Measured on the full total, with delivery, wrapping and tip. Exactly 500 dirhams can still be
  // paid in cash. Above that the code leaves the active list, while the option stays visible,
  // switched off and with a note.
  const isTooMuch = total > worth(500, call);
  return {
    ...payment,
    paymentMethodCode: paymentMethodCode as "",
    paymentMethodDetails: {
      activePaymentMethodCodes: [
        PaymentMethods.CC,
        PaymentMethods.APPLE_PAY,
        ...(isTooMuch ? [] : [PaymentMethods.COD]),
      ],
      paymentMethodConfigs: [
        {
          desc: say("Pay now", "ادفع الآن"),
          iconUrl: pictures.emoji("1f4b3"),
          paymentOptions: [
            option(PaymentMethods.CC, say("Credit or debit card", "بطاقة ائتمان أو خصم")),
            option(PaymentMethods.APPLE_PAY, "Apple Pay"),
          ],
        },
        {
          desc: say("Pay at the door", "ادفع عند الباب"),
          iconUrl: pictures.emoji("1f4b5"),
          paymentOptions: [
            option(PaymentMethods.COD, say("Cash on delivery", "الدفع عند الاستلام"), {
              isActive: !isTooMuch,
              note: isTooMuch ? say("Not for orders of this size", "غير متاح لطلب بهذه القيمة") : "",
            }),
          ],
        },
      ],
      supportedCardSchemes: ["VISA", "MASTERCARD", "AMEX", "MADA"].map((code) => ({ code })),
    },
  };
}

function tipOf(basket: InstantBasket, call: Call): Partial<InstantCartData> {
  const tip = tipIn(basket, call);
  const say = speakTo(call);
  const { country, language } = call;
  // Converted to the country's money, because that is how a tip is stored and isFixed compares the
  // two directly.
  const amounts = [3, 5, 10].map((dirhams) => amountOf(worth(dirhams, call)));
  // Takes an amount in the country's money, unlike the function of the same name in instantCart,
  // which takes hundredths.
  const write = (amount: number) => priceWords(fils(amount), country)[language];
  // A tip of 5 dirhams matches a suggestion and is shown as fixed, one of 7 as custom. With no tip
  // at all, type and text are left out and only the amount of 0 remains.
  const isFixed = amounts.includes(tip.amount);
  return {
    driverTipTitle: say("Thank your rider", "اشكر المندوب"),
    driverTipOptions: [
      ...amounts.map((amount) => ({ type: InstantTipOptionTypes.FIXED, text: write(amount), amount })),
      { type: InstantTipOptionTypes.CUSTOM, text: say("Another amount", "مبلغ آخر"), amount: 0 },
    ],
    driverTipDetails: {
      ...(tip.amount > 0 && {
        type: isFixed ? InstantTipOptionTypes.FIXED : InstantTipOptionTypes.CUSTOM,
        text: write(tip.amount),
      }),
      amount: tip.amount,
      saveDriverTip: tip.isSaved,
      saveDriverTipEnabled: true,
      saveOptionText: say("Tip the same next time", "نفس الإكرامية في المرة القادمة"),
      showModalIcon: pictures.info("5039B8"),
      tipModal: {
        bannerImg: bannerPicture("movie-night", "card", call),
        title: say("All of it goes to the rider", "يصل المبلغ كاملًا إلى المندوب"),
        description: say(
          "Whoever rides in the midday sun will be glad.",
          "من يقود تحت شمس الظهيرة سيسعد بها.",
        ),
        bulletPoints: [
          { icon: pictures.emoji("1f4b8"), text: say("We keep nothing", "لا نقتطع شيئًا") },
          { icon: pictures.emoji("1f6f5"), text: say("It arrives the same day", "تصل في اليوم نفسه") },
        ],
      },
    },
    driverTipMin: 1,
    driverTipMax: amountOf(worth(100, call)),
    currencyText: countries[country].currencyName[language],
  };
}

function giftsOf(basket: InstantBasket, call: Call): Partial<InstantCartData> {
  const say = speakTo(call);
  // An empty object, so that spreading it into the cart adds no gifting fields at all.
  if (basket.lines.length === 0) return {};
  const isSelected = basket.gifts.length > 0;
  // One entry for each SKU, since wrapping is chosen by product. The quantity is then summed over
  // all lines: a whole melon and two in cubes are one entry with 3.
  const unique = [...new Map(basket.lines.map((line) => [line.product.sku, line])).values()];
  return {
    giftingComponent: {
      title: say("Is it a present?", "هل هي هدية؟"),
      subtitle: isSelected
        ? say(`${basket.gifts.length} to be wrapped`, `للتغليف: ${basket.gifts.length}`)
        : say("We wrap it for you", "نغلّفها لك"),
      feeText: priceWords(worth(5, call), call.country)[call.language],
      icon: pictures.emoji("1f381"),
      isSelected,
    },
    giftingPage: {
      title: say("Wrap a present", "تغليف هدية"),
      bannerImage: bannerPicture("little-things", "card", call),
      infoText: say("In paper, with a ribbon.", "بورق هدايا وشريط."),
      infoLabel: say("How it works", "كيف يتم ذلك"),
      infoModal: {
        title: say("A present in 15 minutes", "هدية خلال 15 دقيقة"),
        infoLines: [
          {
            title: say("You choose", "أنت تختار"),
            description: say("Whatever is in your cart.", "أي شيء في عربتك."),
            imageUrl: pictures.emoji("1f6d2"),
          },
          {
            title: say("We wrap", "ونحن نغلّف"),
            description: say("Without the price.", "من دون السعر."),
            imageUrl: pictures.emoji("1f380"),
          },
        ],
        note: say("One price for <b>all</b> of it.", "سعر واحد لها <b>كلها</b>."),
      },
      items: unique.map(({ product }) => ({
        sku: product.sku,
        title: product.name[call.language],
        sizeInfo: product.size?.[call.language],
        qty: basket.lines.reduce((sum, line) => sum + (line.product === product ? line.qty : 0), 0),
        imageKey: productKeys(product.sku)[0],
        isSelected: basket.gifts.includes(product.sku),
      })),
    },
  };
}

/** What goes with the cart, and isn't in it yet. */
function recommendations({ lines }: InstantBasket, call: Call): InstantCartData["modules"] {
  if (lines.length === 0) return [];
  const held = new Set(lines.map(({ product }) => product.sku));
  // More than 5 have to be in stock, so 6 is the least. Products already in the cart are left out
  // whatever modifiers they were chosen with.
  const near = products.filter(
    ({ category, sku, stock }) =>
      ["snacks", "drinks", "sweets"].includes(category.code) && !held.has(sku) && stock > 5,
  );
  // The first ten in the catalogue's order, without any ranking. The module is there even when
  // nothing was found, with an empty list.
  return [
    {
      type: "instantRec",
      moduleHeader: { titleText: speakTo(call)("Forgotten anything?", "هل نسيت شيئًا؟") },
      widgetCode: "cart-extras",
      products: near.slice(0, 10).map((product, index) => instantHitOf(product, call, index)),
    },
  ];
}

/**
 * What a caller can add about the change just made. These messages come before the one on bundle
 * savings.
 */
type News = Pick<InstantCartData, "toastMsg" | "messages">;

/** The whole cart, which answers every request to it. */
export function instantCart(basket: InstantBasket, call: Call, news: News = {}): InstantCartData {
  const { country, language } = call;
  const say = speakTo(call);
  const write = (sum: number) => priceWords(sum, country)[language];
  const { subtotal, saved, goods, discount, delivery, wrapping, tip, total } = sumsOf(basket, call);
  // Asked with the same basket and call as in sumsOf, so that the line prices add up to the
  // subtotal shown.
  const isIn = isForMember(basket, call);
  // Presents come after the bought lines. They cost nothing and leave the sums alone, but they do
  // raise the count.
  const items = [
    ...basket.lines.map((line) => recordOf(line, call, isIn)),
    ...giftsWith(basket, goods, call),
  ];
  // The free text replaces a sum of 0 only where it is given, which is for delivery. Savings come
  // in as negative sums, so the rows above the total add up to it.
  const row = (title: string, sum: number, free = ""): InstantSummaryRow => ({
    title,
    value: sum === 0 && free ? free : sumWords(sum, country)[language],
  });
  const inBundles = bundlesIn(basket);
  // Zero or less means that delivery is free: 45 dirhams of goods leave 15 and a progress of 0.75,
  // while 70 leave -10 and a full bar. Members get 0 whatever they buy.
  const toFree = isIn ? 0 : worth(FREE_DELIVERY_FROM, call) - goods;
  // A code that takes nothing off is treated as no coupon: the panel asks for one again and
  // selectedCoupon is empty, though the basket still holds the code.
  const coupon = discount > 0 ? coupons[offerOf(basket.coupon)] : undefined;
  // Guests count as having none, and creditsLeft is asked only when there is an account.
  const credits = currentAccount(call) ? creditsLeft(call) : 0;

  // Rows and banners that don't apply are left out, not sent as zero. The wallet amount isn't
  // taken off the total; it only helps to decide whether the device has to be verified.
  return {
    items,
    bundles: inBundles.map(({ bundle, qty }) => ({ bundleCode: bundle.code, qty })),
    count: items.reduce((count, { qty }) => count + qty, 0),
    whCode: `DS-${country}-07`,
    orderSubtotal: amountOf(subtotal),
    orderTotal: amountOf(total),
    estimatedDeliveryText: say("<b>15 minutes</b>", "<b>15 دقيقة</b>"),
    messages: [
      ...(news.messages ?? []),
      ...(saved > 0
        ? [
            {
              type: "toast",
              text: say(`Bundles save you ${write(saved)}`, `وفّرت ${write(saved)} مع الباقات`),
              bgColor: "#17753A",
              icon: pictures.emoji("1f389"),
            },
          ]
        : []),
    ],
    toastMsg: news.toastMsg,
    modules: recommendations(basket, call),
    couponComponent: {
      title: coupon ? `<b>${basket.coupon}</b>` : say("Have a coupon?", "لديك قسيمة؟"),
      subtitle: (coupon && textOf(coupon, call)[language]) ?? say("See what fits", "اطلع على ما يناسبك"),
      icon: pictures.emoji("1f39f"),
      subtitleColor: coupon ? "#17753A" : "#656B7A",
      selectedCoupon: coupon ? basket.coupon : "",
    },
    orderSummary: [
      row(say("Subtotal", "المجموع الفرعي"), subtotal),
      ...(saved > 0
        ? [
            {
              ...row(say("Bundles", "الباقات"), -saved),
              cta: {
                text: say("<b>See what belongs together</b>", "<b>اعرض ما في الباقات</b>"),
                code: InstantCartCTACodes.BUNDLE_MODAL,
                event: "action_bundle_summary",
              },
            },
          ]
        : []),
      ...(discount > 0 ? [row(say("Coupon", "القسيمة"), -discount)] : []),
      row(say("Delivery", "التوصيل"), delivery, `<b>${say("Free", "مجانًا")}</b>`),
      ...(wrapping > 0 ? [row(say("Gift wrapping", "تغليف الهدية"), wrapping)] : []),
      ...(tip > 0 ? [row(say("For your rider", "للمندوب"), tip)] : []),
      { ...row(say("Total", "الإجمالي"), total), isTotal: true },
    ],
    summaryBanners:
      delivery > 0
        ? [
            {
              text: say("Members never pay for delivery", "التوصيل مجاني دائمًا للأعضاء"),
              icon: pictures.emoji("1f451"),
              bgColor: "#FFF3C4",
              textColor: "#5A4300",
              url: "/zarnone",
            },
          ]
        : [],
    feeDescription: {
      label: say("About our fees", "عن رسومنا"),
      title: say("What you pay for", "ما الذي تدفع مقابله"),
      fees: [
        {
          title: say("Delivery", "التوصيل"),
          description: isIn
            ? say("Free for members.", "مجاني للأعضاء.")
            : say(
                `Free from ${write(worth(FREE_DELIVERY_FROM, call))}.`,
                `مجاني ابتداءً من ${write(worth(FREE_DELIVERY_FROM, call))}.`,
              ),
          imageUrl: pictures.emoji("1f6f5"),
        },
      ],
      note: say("Prices include <b>VAT</b>.", "الأسعار شاملة <b>ضريبة القيمة المضافة</b>."),
    },
    feeTracker: {
      showOnCart: subtotal > 0,
      text:
        toFree > 0
          ? say(`<b>${write(toFree)}</b> more for free delivery`, `أضف <b>${write(toFree)}</b> لتوصيل مجاني`)
          : say("Delivery is <b>free</b>", "التوصيل <b>مجاني</b>"),
      icon: pictures.emoji("1f6f5"),
      progress: isIn ? 1 : Math.min(1, goods / worth(FREE_DELIVERY_FROM, call)),
    },
    itemsHeader:
      inBundles.length > 0
        ? {
            text: say("See your bundles", "اطلع على باقاتك"),
            textColor: "#17753A",
            bgColor: "#E3F4E9",
            icon: pictures.emoji("1f389"),
            cta: InstantCartCTACodes.BUNDLE_MODAL,
          }
        : {},
    bundleModal: {
      title: say("Your bundles", "باقاتك"),
      bundles: inBundles.map(({ bundle, qty }) => ({
        sku: bundle.code,
        title: bundle.name[language],
        price: `<b>${write(Math.round(wholePriceOf(bundle, country, isIn) * (1 - BUNDLE_SHARE)) * qty)}</b>`,
        items: bundle.products.map(({ sku }) => ({ sku, imageKey: productKeys(sku)[0], qty })),
      })),
    },
    ...tipOf(basket, call),
    ...paymentOf(basket, total, call),
    deliveryPreferences: preferences.map(({ code, icon, name }) => ({
      code,
      name: name[language],
      icon: pictures.emoji(icon),
      value: basket.preferences.includes(code),
      disabled: false,
    })),
    deliveryPreferencesModal: {
      title: say("We do what we can", "نبذل ما بوسعنا"),
      subtitle: say("Your rider sees this on the way.", "يرى المندوب هذا في الطريق."),
      points: [say("Guards at the gate may still ring.", "قد يتصل بك حارس البوابة.")],
      icon: pictures.emoji("1f6f5"),
      skipText: say("All right", "حسنًا"),
    },
    driverNotes: basket.driverNotes,
    ...giftsOf(basket, call),
    ...(!isIn && {
      vipDetails: {
        interceptionModal: {
          icon: `${cdn}/membership/logo.png`,
          title: say("Never pay for delivery again", "لا تدفع للتوصيل بعد الآن"),
          text: say(
            "<b>Zarn One</b> pays for itself from the third order.",
            "<b>زارن ون</b> يوفر ثمنه من الطلب الثالث.",
          ),
          ctaTitle: say("See Zarn One", "تعرّف على زارن ون"),
          ctaSubtitle: say("The first month is free", "الشهر الأول مجاني"),
          ctaUrl: "/zarnone",
          skipText: say("Not now", "ليس الآن"),
          interventionCode: "cart-delivery",
        },
        interceptionModalRepeatIntervalHours: 48,
      },
    }),
    // Only credits need a phone that is known.
    verifyDevice: basket.payment.walletAmount > 0 && credits > 0 && !isDeviceVerified(call),
    warrantyReturnsDisclaimer:
      subtotal > 0
        ? {
            text: say("Anything wrong? Send it back with the rider.", "هل من خطأ؟ أعده مع المندوب."),
            icon: pictures.emoji("21a9"),
          }
        : {},
    trackAdjustFirstOrderEvent: false,
  };
}
