/*
 * Holds the help texts as one table keyed by page code, and a second table that says at which page
 * each place in the app begins. Pages link to each other by code, through their options or through
 * orderPage, so together they form a graph that the app walks one request at a time. One path is
 * start, then pick_order, then order by way of orderPage once an order is picked, and last
 * order_where, whose button opens the tracking. The backend's help routes read both tables and
 * choose the language.
 */
import type { Words } from "./words";

/**
 * A plain string, so the compiler accepts a code that has no page. Every code used in an option,
 * in orderPage or in entries has to be a key of helpPages, or asking for that page ends in a 404.
 */
type Code = string;

/** A way on: the next page, its title, more about it, and its picture's code. */
type Option = [next: Code, title: Words, subTitle?: Words, picture?: string];

export interface HelpText {
  /**
   * Passed on to the app as it is. Only "answer" changes what the backend adds: the question
   * whether it helped, and the "Still need help?" way to the contact page. That is why contact,
   * which has the type "feedback", doesn't link to itself.
   */
  type: "vertical_selection" | "questions" | "answer" | "feedback";
  title: Words;
  /**
   * HTML, sent to the app unchanged, so tags have to be closed in both languages. Pages that only
   * offer choices leave it out.
   */
  body?: Words;
  /**
   * Shown in the order written, before the buttons. The places in the tuple are fixed: an option
   * with a picture but no subtitle needs undefined in third place, as "payment" has on the start
   * page.
   */
  options?: readonly Option[];
  /** The page that follows when the customer has picked an order here. */
  orderPage?: Code;
  /** What the app can show right away, by the code of its button. */
  buttons?: readonly (readonly [code: string, title: Words, subTitle?: Words, picture?: string])[];
}

/**
 * English first, then Arabic. Both are strings, so swapping them compiles and shows each text to
 * the wrong readers.
 */
const w = (en: string, ar: string): Words => ({ en, ar });

/**
 * Used on the start page, where the options have pictures; order and account spell out their own
 * contact option without one.
 */
const contact: Option = ["contact", w("Something else", "أمر آخر"), undefined, "1f4ac"];

/**
 * The keys appear in request paths and in the histories that the app sends back, so renaming one
 * also means changing each option, orderPage and entry that names it. The type makes every lookup
 * look successful, even for an unknown code, so a reader has to check that the key exists first,
 * as the page route does.
 */
export const helpPages: Record<Code, HelpText> = {
  start: {
    type: "vertical_selection",
    title: w("What can we help you with?", "بماذا يمكننا مساعدتك؟"),
    options: [
      [
        "pick_order",
        w("An order", "أحد الطلبات"),
        w("Where it is, what went wrong", "مكانه أو مشكلة فيه"),
        "1f4e6",
      ],
      [
        "refunds",
        w("Refunds", "استرداد الأموال"),
        w("When your money comes back", "متى تعود أموالك"),
        "1f4b0",
      ],
      ["payment", w("Payment and cards", "الدفع والبطاقات"), undefined, "1f4b3"],
      ["account", w("My account", "حسابي"), undefined, "1f464"],
      contact,
    ],
  },
  pick_order: {
    type: "questions",
    title: w("Which order is it about?", "ما الطلب الذي تسأل عنه؟"),
    orderPage: "order",
  },
  order: {
    type: "questions",
    title: w("What happened?", "ماذا حدث؟"),
    options: [
      ["order_where", w("Where is my order?", "أين طلبي؟")],
      ["order_cancel", w("I want to cancel it", "أريد إلغاءه")],
      ["order_broken", w("Something is missing or broken", "هناك منتج ناقص أو تالف")],
      ["contact", w("Something else", "أمر آخر")],
    ],
  },
  order_where: {
    type: "answer",
    title: w("Where is my order?", "أين طلبي؟"),
    body: w(
      "<p>The order's page shows every step, and on the day of delivery <b>where the driver is</b>.</p>",
      "<p>تعرض صفحة الطلب كل خطوة، وفي يوم التوصيل <b>مكان السائق</b> أيضًا.</p>",
    ),
    buttons: [["view_tracking_details", w("Track the order", "تتبّع الطلب")]],
  },
  order_cancel: {
    type: "answer",
    title: w("Cancelling an order", "إلغاء الطلب"),
    body: w(
      "<p>Until it leaves our warehouse you can cancel it yourself. You get back <b>all that you have paid</b>.</p>",
      "<p>يمكنك إلغاؤه بنفسك قبل خروجه من مستودعنا. وتسترد <b>كل ما دفعته</b>.</p>",
    ),
    buttons: [["view_order_summary", w("Open the order", "افتح الطلب")]],
  },
  order_broken: {
    type: "answer",
    title: w("Something is missing or broken", "هناك منتج ناقص أو تالف"),
    body: w(
      "<p>We're sorry. Send the item back <b>within 15 days</b>; we collect it from your door.</p>",
      "<p>نعتذر لك. أعد المنتج <b>خلال 15 يومًا</b>، وسنستلمه من باب منزلك.</p>",
    ),
    buttons: [["view_returns_index", w("Returns", "المرتجعات")]],
  },
  refunds: {
    type: "answer",
    title: w("When does my money come back?", "متى تعود أموالي؟"),
    body: w(
      "<p>Credits come <b>at once</b>. Banks take <b>up to 14 days</b> for cards.</p>",
      "<p>يصل الرصيد <b>فورًا</b>. أما البطاقات فتستغرق البنوك <b>حتى 14 يومًا</b>.</p>",
    ),
    buttons: [["view_credits_index", w("My credits", "رصيدي")]],
  },
  payment: {
    type: "answer",
    title: w("Payment and cards", "الدفع والبطاقات"),
    body: w(
      "<p>Pay by card, in instalments or at the door. Saved cards can be taken away at any time.</p>",
      "<p>ادفع بالبطاقة أو بالتقسيط أو عند الاستلام. ويمكنك حذف البطاقات المحفوظة في أي وقت.</p>",
    ),
    buttons: [["view_payments_index", w("My cards", "بطاقاتي")]],
  },
  account: {
    type: "questions",
    title: w("My account", "حسابي"),
    options: [
      ["account_profile", w("Change my name or birthday", "تغيير اسمي أو تاريخ ميلادي")],
      ["account_addresses", w("Change an address", "تغيير عنوان")],
      ["contact", w("Something else", "أمر آخر")],
    ],
  },
  account_profile: {
    type: "answer",
    title: w("Your profile", "ملفك الشخصي"),
    body: w("<p>Your profile is yours to change.</p>", "<p>يمكنك تعديل ملفك الشخصي بنفسك.</p>"),
    buttons: [["view_profile", w("Edit my profile", "تعديل ملفي")]],
  },
  account_addresses: {
    type: "answer",
    title: w("Your addresses", "عناوينك"),
    body: w(
      "<p>A changed address holds for new orders. Orders on their way keep the old one.</p>",
      "<p>يسري العنوان الجديد على الطلبات القادمة، أما الطلبات الجارية فتبقى على العنوان القديم.</p>",
    ),
    buttons: [["view_address_index", w("My addresses", "عناويني")]],
  },
  contact: {
    type: "feedback",
    title: w("Talk to us", "تحدث معنا"),
    buttons: [
      ["freshdesk_chat", w("Chat", "محادثة"), w("Every day from 9 to 22", "يوميًا من 9 إلى 22"), "1f4ac"],
      [
        "help_centre",
        w("Help centre", "مركز المساعدة"),
        w("Answers to most questions", "إجابات معظم الأسئلة"),
        "1f4da",
      ],
    ],
  },
};

/** Which page each place of the app leads to. */
export const entries: Record<string, Code> = {
  account_page: "start",
  order_listing_page: "pick_order",
  tracking_details_page: "order",
  order_summary_page: "pick_order",
  address_index_page: "account_addresses",
  payment_page: "payment",
  profile_page: "account",
  warranty_index_page: "contact",
  credit_index_page: "refunds",
  returns_index_page: "refunds",
};
