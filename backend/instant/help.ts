/*
 * Answers the help pages of one order and files returns for products that were not right. A single
 * route finds the order, looks the page up by its code and calls its builder; the refund page with
 * items goes to file instead, which ends in a page of thanks. The state they share is
 * order.returns: file adds to it, and returnable reads it to leave out what was handled before.
 * Money is given back as the rise in creditedFor, so the order of steps within file matters.
 */
import type {
  InstantOrderHelpCTA,
  InstantOrderHelpPageData,
} from "../../marketplaces/instant/help/InstantOrderHelpPageData";
import {
  InstantOrderHelpCTATypes as CTAs,
  InstantOrderHelpPageTypes as Types,
} from "../../marketplaces/instant/instantConstants";
import { amountOf } from "../cart/money";
import { giveBack } from "../credits";
import { badRequest, type Call, isRecord, json, notFound, Refusal, type Routes, readFields } from "../http";
import { speakTo } from "../pages/pieces";
import { instantCart } from "./answer";
import { findInstantOrder, type InstantOrder, stepOf } from "./orders";
import { creditedFor, isRefunded, paidFor, returnReasons } from "./refunds";
import { canBeCancelled, ends, riderOf } from "./tracking";

/**
 * Builders only read the order, so a page can be asked for again without any effect. Changes to an
 * order belong in file.
 */
type Page = (order: InstantOrder, call: Call) => InstantOrderHelpPageData;

/**
 * A function and not a constant, because the title depends on the language of the call.
 */
const chat = (call: Call): InstantOrderHelpCTA => ({
  type: CTAs.CHAT_WITH_CS,
  title: speakTo(call)("Chat with us", "تحدث معنا"),
});

/** What came and isn't on its way back already. */
const returnable = (order: InstantOrder, call: Call) => {
  // Takes together the item codes that never came and those already returned. With lines A, B and
  // C, where C is missing and A was returned, only B is left. Gifts drop out as well, since
  // nothing was paid for them.
  const gone = [...(order.missing ?? []), ...(order.returns ?? []).map(({ itemCode }) => itemCode)];
  return instantCart(order.basket, call).items.filter(
    ({ itemCode = "", isFreebie }) => !isFreebie && !gone.includes(itemCode),
  );
};

/**
 * The keys are the page codes that the options on the start page lead to. An option whose code has
 * no key here would end in notFound.
 */
const pages: Readonly<Record<string, Page>> = {
  start: (order, call) => {
    const say = speakTo(call);
    const { status } = stepOf(order);
    // An order may be neither moving nor delivered, when it was cancelled for example. Then only
    // the question about payment is left.
    const isMoving = !ends.includes(status);
    const hasCome = status === "delivered";
    return {
      type: Types.INDEX,
      title: say("How can we help?", "كيف يمكننا مساعدتك؟"),
      options: [
        ...(isMoving ? [{ title: say("Where is my order?", "أين طلبي؟"), pageCode: "where" }] : []),
        ...(isMoving ? [{ title: say("I want to change it", "أريد تعديل الطلب"), pageCode: "change" }] : []),
        ...(hasCome && returnable(order, call).length > 0
          ? [{ title: say("Something is wrong with a product", "هناك مشكلة في منتج"), pageCode: "refund" }]
          : []),
        { title: say("I have a question about my payment", "لدي سؤال عن الدفع"), pageCode: "payment" },
      ],
    };
  },
  where: (order, call) => {
    const say = speakTo(call);
    // The button for calling appears only when there is a rider with a phone number; otherwise the
    // page goes without it.
    const phone = riderOf(order, call)?.phone;
    return {
      type: Types.INFO,
      title: say("Where is my order?", "أين طلبي؟"),
      description: say(
        "You can <b>follow it on the map</b> from the shop to your door.",
        "يمكنك <b>متابعته على الخريطة</b> من المتجر حتى بابك.",
      ),
      ctas: [
        { type: CTAs.TRACK, title: say("Follow it", "متابعة الطلب") },
        ...(phone ? [{ type: CTAs.CALL_DA, title: say("Call your rider", "اتصل بالمندوب"), phone }] : []),
        chat(call),
      ],
    };
  },
  // This page only explains. It asks canBeCancelled so that it never offers cancelling once that
  // is no longer possible.
  change: (order, call) => {
    const say = speakTo(call);
    return {
      type: Types.INFO,
      title: say("Changing an order", "تعديل الطلب"),
      description: canBeCancelled(order)
        ? say(
            "We pack too fast for changes. But you can <b>cancel it</b> until a rider has it, on the page that follows it.",
            "نجهّز الطلبات بسرعة لا تسمح بالتعديل، لكن يمكنك <b>إلغاء الطلب</b> من صفحة التتبع قبل أن يستلمه المندوب.",
          )
        : say("It is already on its way to you.", "الطلب في طريقه إليك بالفعل."),
      ctas: [
        { type: CTAs.TRACK, title: say("Follow it", "متابعة الطلب") },
        { type: CTAs.EXIT, title: say("All right", "حسنًا") },
      ],
    };
  },
  // Shows the lines that file would accept and the reasons it knows: both use returnable and
  // returnReasons, so the form and the check can't drift apart.
  refund: (order, call) => {
    const say = speakTo(call);
    return {
      type: Types.REFUND_FORM,
      title: say("What was wrong?", "ما المشكلة؟"),
      description: say("You get the money back for whatever you choose.", "نعيد إليك ثمن كل ما تختاره."),
      items: returnable(order, call).map((line) => ({
        item_code: line.itemCode ?? "",
        image_key: line.imageKey,
        title: line.title,
        paid_price: amountOf(paidFor(line, order, call)),
      })),
      reasons: Object.entries(returnReasons).map(([code, title]) => ({ code, title: title[call.language] })),
      ctas: [{ type: CTAs.SUBMIT_REFUND, title: say("Ask for the money back", "طلب استرداد المبلغ") }],
    };
  },
  payment: (order, call) => {
    const say = speakTo(call);
    return {
      type: Types.INFO,
      title: say("Payment", "الدفع"),
      description: say(
        "Refunds reach your card <b>within 7 days</b>, and your credits at once.",
        "تصل المبالغ المستردة إلى بطاقتك <b>خلال 7 أيام</b>، وإلى رصيدك فورًا.",
      ),
      ctas: [
        ...(isRefunded(order)
          ? [{ type: CTAs.REFUND_INFO, title: say("See your refund", "تفاصيل المبلغ المسترد") }]
          : []),
        chat(call),
        { type: CTAs.ORDER_DETAILS, title: say("See the order", "عرض الطلب") },
      ],
    };
  },
};

/**
 * Kept out of the table of pages, so that no page code leads to it and it shows only after file
 * has run.
 */
const thanks: Page = (_, call) => {
  const say = speakTo(call);
  return {
    type: Types.INFO,
    title: say("We're sorry", "نعتذر منك"),
    description: say(
      "Your money is on its way back. <b>You can keep the products.</b>",
      "المبلغ في طريقه إليك، و<b>يمكنك الاحتفاظ بالمنتجات</b>.",
    ),
    ctas: [
      { type: CTAs.REFUND_INFO, title: say("See your refund", "تفاصيل المبلغ المسترد") },
      { type: CTAs.EXIT, title: say("Done", "تم") },
    ],
  };
};

/** Files a return for each line, once, however often it is asked to. */
function file(order: InstantOrder, items: unknown, call: Call): InstantOrderHelpPageData {
  // The items come from the request and may be anything. Once each is known to be a record, its
  // fields can be taken apart below, though their values still need checking.
  if (!Array.isArray(items) || items.length === 0 || !items.every(isRecord)) throw badRequest();
  if (stepOf(order).status !== "delivered") {
    throw new Refusal(409, { en: "Your order hasn't come yet.", ar: "لم يصل طلبك بعد." });
  }
  for (const { itemCode, reasonCode } of items) {
    // Skipping comes before checking, because a returned line is no longer in returnable and would
    // be refused. Thus a repeated request, or one code twice in a list, is answered with thanks
    // and pays once.
    const isFiled = order.returns?.some((one) => one.itemCode === itemCode);
    if (isFiled) continue;
    // Worked out anew in each round, as the round before may have filed a return. A code that
    // isn't found belongs to no line, a gift or something that never came.
    const line = returnable(order, call).find((one) => one.itemCode === itemCode);
    if (!line?.itemCode || typeof reasonCode !== "string" || !Object.hasOwn(returnReasons, reasonCode)) {
      throw badRequest();
    }
    // Must be read before the return is added. If the credited sum is 500 before and 800 after,
    // 300 is given back for this line.
    const before = creditedFor(order, call);
    const returns = order.returns ?? [];
    // The number is the order's without its first letter, plus a running count: a second return
    // for Q12345678 becomes R123456782. The count relies on returns never being taken away.
    order.returns = [
      ...returns,
      {
        nr: `R${order.nr.slice(1)}${returns.length + 1}`,
        itemCode: line.itemCode,
        reason: reasonCode,
        filedAt: Date.now(),
      },
    ];
    giveBack(call, creditedFor(order, call) - before);
  }
  return thanks(order, call);
}

export const routes: Routes = {
  "POST /_svc/instant/help/get-page": (call) => {
    const { orderNr, pageCode = "start", items } = readFields(call);
    const order = findInstantOrder(call, orderNr);
    // Only the table's own keys count, so a code such as "constructor" finds no page.
    const page = typeof pageCode === "string" && Object.hasOwn(pages, pageCode) ? pages[pageCode] : undefined;
    if (!page) throw notFound();
    // Items matter only on the refund page. Without them the same code shows the form.
    return json(pageCode === "refund" && items ? file(order, items, call) : page(order, call));
  },
};
