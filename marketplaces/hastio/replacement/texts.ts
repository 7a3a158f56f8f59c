/*
 * Gives the wording of the replacement screen and its parts as pairs, English first and Arabic
 * second. The tests find buttons and groups by the English texts.
 */
import type { Texts } from "../../../src/i18n/Texts";

/**
 * Keys are looked up exactly as spelled here, so renaming one means changing its callers too.
 * `%{now}` and `%{before}` are filled by name, which lets each language place them freely: 2 and 3
 * give "2 instead of 3".
 */
export const texts = {
  ht_replacement_title: ["Review changes", "مراجعة التغييرات"],
  ht_replacement_order_accept_changes: ["Take what is there", "قبول الكمية المتوفرة"],
  ht_replacement_order_total_price_will_update: ["The total changes with it.", "سيتغير الإجمالي وفقًا لذلك."],
  ht_replacement_order_remove_item: ["Go without it", "إزالة المنتج"],
  ht_replacement_order_item_will_be_removed: [
    "It leaves your order, and you don't pay it.",
    "سيُزال من طلبك ولن تدفع ثمنه.",
  ],
  ht_replacement_order_submit: ["Send answers", "إرسال الردود"],
  ht_replacement_replacemt_confirmation: ["All decided?", "هل حسمت قرارك؟"],
  ht_replacement_replacemt_confirmation_sub_msg: [
    "The store packs your order like this right away.",
    "سيجهز المتجر طلبك على هذا النحو فورًا.",
  ],
  ht_replacement_over: ["The store is packing your order", "المتجر يجهز طلبك"],
  ht_replacement_over_hint: ["Its details say what comes.", "ستجد في تفاصيل الطلب ما سيصلك."],
  ht_replacement_qty: ["%{now} instead of %{before}", "%{now} بدلًا من %{before}"],
  ht_order_details_confirmed: ["On its way to you", "منتجات مؤكدة"],
  ht_order_details_cancelld: ["Not available", "غير متوفر"],
} satisfies Texts;
