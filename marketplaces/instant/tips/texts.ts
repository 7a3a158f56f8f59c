/*
 * Holds the wording of tips, each key with its English text first and its Arabic one second. Where
 * a text takes a price, both languages carry the same placeholder.
 */
import type { Texts } from "../../../src/i18n/Texts";

/**
 * The keys are looked up by name, so a renamed one must change there too. In tipOrders.ts the
 * "unpaid" pair is for an open end that can still be paid, the "open" pair for other open ends and
 * doubtful ones. The "failed" text stands in only where the end brings no message, or just a
 * payment status.
 */
export const texts = {
  instant_tip_confirm: ["Tip · %{price}", "تأكيد الإكرامية · %{price}"],
  instant_tip_amount: ["Amount", "المبلغ"],
  instant_use_zarn_credits: ["Use your credits: %{price}", "استخدم رصيدك: %{price}"],
  instant_add_payment_method: ["Choose how to pay", "اختر طريقة الدفع"],
  instant_credits_not_sufficient: [
    "Your credits don't cover this tip. Choose a smaller amount.",
    "رصيدك لا يكفي لهذه الإكرامية. اختر مبلغًا أقل.",
  ],
  instant_add_payment_method_for_tip: [
    "To tip your rider here, save a card with your next order.",
    "لإعطاء المندوب إكرامية من هنا، احفظ بطاقة مع طلبك القادم.",
  ],
  instant_tip_checking: [
    "We lost the connection, and are checking whether your tip has arrived. This may take a minute.",
    "انقطع الاتصال، ونتحقق الآن من وصول إكراميتك. قد يستغرق ذلك دقيقة.",
  ],
  instant_tip_paid_title: ["Your tip is on its way", "إكراميتك في طريقها"],
  instant_tip_paid: ["All of it goes to your rider. Thank you!", "يصل المبلغ كاملًا إلى المندوب. شكرًا لك!"],
  instant_tip_failed_title: ["Your tip wasn't paid", "لم تُدفع إكراميتك"],
  instant_tip_failed: ["Nothing was taken from you.", "لم يُخصم منك أي مبلغ."],
  instant_tip_unpaid_title: ["Your earlier tip isn't paid yet", "إكراميتك السابقة لم تُدفع بعد"],
  instant_tip_unpaid: [
    "It waits for your bank. You can pay it now, or give it up. If you've confirmed it at the bank you may be charged all the same.",
    "هي في انتظار البنك. يمكنك دفعها الآن أو التخلي عنها. إذا أكدتها لدى البنك فقد يُخصم المبلغ رغم ذلك.",
  ],
  instant_tip_open_title: ["Your tip isn't confirmed yet", "لم تتأكد إكراميتك بعد"],
  instant_tip_open: [
    "We don't know yet whether it is paid. You'll see it with your order.",
    "لا نعرف بعد إن كانت قد دُفعت. ستجدها ضمن تفاصيل طلبك.",
  ],
} satisfies Texts;
