/*
 * Holds the words for orders whose end is late, lost or told afterwards, each as a pair of English
 * and Arabic. Code asks for them by key through `I18n.t`, once `I18n.configure` has been given the
 * table. For an alert, `textsOf` picks a title and a text that belong together, by how the order
 * ended and whether its number is known. So an open order with a number gets `earlier_order_open`,
 * and one without gets `lost_order_open`.
 */
import type { Texts } from "../i18n/Texts";

/**
 * Both languages of an entry need the same `%{number}`, or the order's number is missing in one of
 * them. Three titles are looked up by a key put together at run time, `earlier_order_` plus
 * "failed", "cancelled" or "undelivered" plus `_title`, so a search for the full key won't find
 * that use. "cancelled", for instance, leads to `earlier_order_cancelled_title`. `satisfies`
 * checks the shape of the table and still keeps its exact keys in the type. Words that warn of
 * paying twice belong to the doubtful ends, after which another order is let through.
 */
export const texts = {
  lost_order_title: ["Checking your order", "نتحقق من طلبك"],
  lost_order_message: [
    "We lost the connection and don't know yet whether your order arrived. Please don't order again: we're asking now, which may take a minute.",
    "انقطع الاتصال ولا نعرف بعد إن كان طلبك قد وصل. من فضلك لا تطلب مرة أخرى: نحن نتحقق الآن، وقد يستغرق ذلك دقيقة.",
  ],
  order_unconfirmed_title: ["We don't know yet", "لا نعرف بعد"],
  lost_order_open: [
    "We couldn't find out yet whether your order arrived. Please don't order again before we know.",
    "لم نتمكن بعد من معرفة إن كان طلبك قد وصل. من فضلك لا تطلب مرة أخرى قبل أن نتأكد.",
  ],
  lost_order_none_title: ["Your order didn't reach us", "لم يصلنا طلبك"],
  lost_order_none: [
    "Nothing was ordered and nothing was paid. You can place it again now.",
    "لم يُطلب شيء ولم يُدفع أي مبلغ. يمكنك تأكيد الطلب مرة أخرى الآن.",
  ],
  order_offline: ["You're offline", "أنت غير متصل بالإنترنت"],
  order_offline_message: [
    "Nothing was ordered. Please try again once you have a connection.",
    "لم يُطلب شيء. يرجى المحاولة مرة أخرى عند عودة الاتصال.",
  ],
  earlier_order_placed_title: ["Your earlier order is placed", "تم تأكيد طلبك السابق"],
  earlier_order_placed: [
    "It has the number %{number}. You'll find it with your orders.",
    "رقمه %{number}، وستجده ضمن طلباتك.",
  ],
  earlier_order_see: ["See it", "عرض الطلب"],
  earlier_orders_see: ["My orders", "طلباتي"],
  earlier_order_failed_title: ["Your order %{number} wasn't placed", "لم يتم تأكيد طلبك %{number}"],
  earlier_order_cancelled_title: ["Your order %{number} was cancelled", "تم إلغاء طلبك %{number}"],
  earlier_order_undelivered_title: ["Your order %{number} wasn't delivered", "لم يتم توصيل طلبك %{number}"],
  order_cancelled: [
    "This order was cancelled. You'll find it with your orders.",
    "تم إلغاء هذا الطلب، وستجده ضمن طلباتك.",
  ],
  order_undelivered: [
    "This order wasn't delivered. You'll find it with your orders.",
    "لم يتم توصيل هذا الطلب، وستجده ضمن طلباتك.",
  ],
  earlier_order_open_title: ["An earlier order is still open", "لا يزال طلب سابق مفتوحًا"],
  earlier_order_open: [
    "It isn't clear yet whether your order %{number} is confirmed. Please don't order the same again before it is.",
    "لم يتضح بعد إن كان طلبك %{number} قد تأكد. من فضلك لا تطلب الشيء نفسه مرة أخرى قبل أن يتضح ذلك.",
  ],
  earlier_order_paying: [
    "It is still being paid. Please wait for it before you order again.",
    "لا يزال دفعه جاريًا. من فضلك انتظر قبل أن تطلب مجددًا.",
  ],
  doubtful_order: [
    "We still can't tell what became of your order %{number}. You can order again, but look at your orders first: if it is on its way you'd pay twice.",
    "ما زلنا لا نعرف ما حدث لطلبك %{number}. يمكنك الطلب مرة أخرى، لكن راجع طلباتك أولًا: إن كان في الطريق إليك فستدفع مرتين.",
  ],
  doubtful_lost_order: [
    "We couldn't find out whether your last order arrived. You can order again, but look at your orders first: if it did arrive you'd pay twice.",
    "لم نتمكن من معرفة إن كان طلبك الأخير قد وصل. يمكنك الطلب مرة أخرى، لكن راجع طلباتك أولًا: إن كان قد وصل فستدفع مرتين.",
  ],
  unpaid_order_title: ["An earlier order isn't paid yet", "طلب سابق لم يُدفع بعد"],
  unpaid_order: [
    "Your order %{number} waits for its payment. You can pay it now, or give it up. If you've confirmed it at the bank, or do so later, you may be charged all the same.",
    "طلبك %{number} في انتظار الدفع. يمكنك دفعه الآن أو التخلي عنه. إذا أكدته لدى البنك، أو أكدته لاحقًا، فقد يُخصم المبلغ رغم ذلك.",
  ],
  unpaid_order_later: ["Not now", "ليس الآن"],
  unpaid_order_give_up: ["Give it up", "التخلي عنه"],
  unpaid_order_pay: ["Pay now", "ادفع الآن"],
} satisfies Texts;
