/*
 * Pairs an English wording with its Arabic one for each key of the payment screens: unconfirmed
 * payments, interrupted bank pages, the card form and saved cards, payment methods, the amounts of
 * an order and monthly instalments. The object has no logic of its own. A screen picks a wording
 * by its key, and names written as %{price} mark where a value is put in. The order within a pair
 * carries the language, so swapping the two entries would show Arabic to English readers and the
 * other way round.
 */
import type { Texts } from "../i18n/Texts";

/**
 * A slot must bear the same name in both wordings, because the caller hands over one set of
 * values: with a price of 50, emi_tag_from reads "From 50 a month with your bank's card."
 * card_ending has no slot, unlike card_ending_in, so whatever shows it has to place the digits
 * itself. The three alert messages about the bank's page are not interchangeable: one asks whether
 * to go on, the daily one invites another try, and the instant one says that nothing was paid.
 * "satisfies" checks the pairs against Texts yet keeps the exact keys in the type, which an
 * annotation would widen.
 */
export const texts = {
  payment_unconfirmed_title: ["Your payment isn't confirmed yet", "لم يتم تأكيد الدفع بعد"],
  payment_unconfirmed_message: [
    "We're still waiting for your bank. Please don't pay again: we can check once more now, or you'll find the result in your orders.",
    "ما زلنا ننتظر رد البنك. من فضلك لا تدفع مرة أخرى: يمكننا التحقق مرة أخرى الآن، أو ستجد النتيجة في طلباتك.",
  ],
  payment_unconfirmed_check: ["Check again", "تحقق مرة أخرى"],
  payment_unconfirmed_leave: ["Leave", "مغادرة"],
  three_d_secure_alert_title: ["Payment not finished", "لم يكتمل الدفع"],
  three_d_secure_alert_message: [
    "You closed your bank's page before it was done. Do you want to go on with this payment?",
    "أغلقت صفحة البنك قبل اكتمال الدفع. هل تريد متابعة هذه العملية؟",
  ],
  three_d_secure_cancel: ["Cancel", "إلغاء"],
  daily_three_d_secure_alert_message: [
    "Your bank didn't confirm this payment. Please try again.",
    "لم يؤكد البنك عملية الدفع. من فضلك حاول مرة أخرى.",
  ],
  instant_three_d_secure_alert_message: [
    "You closed your bank's page, so nothing was paid.",
    "أغلقت صفحة البنك، لذلك لم يتم دفع أي مبلغ.",
  ],

  card_number: ["Card number", "رقم البطاقة"],
  card_expiry: ["Valid until", "صالحة حتى"],
  card_expiry_placeholder: ["MM/YY", "شهر/سنة"],
  card_cvv: ["Security code", "رمز الأمان"],
  card_remember: ["Save this card for later", "احفظ هذه البطاقة للمرة القادمة"],
  card_form_title: ["Your new card", "بطاقتك الجديدة"],
  card_form_text: ["Its number is encrypted before it leaves your phone.", "يُشفّر رقمها قبل أن يغادر هاتفك."],
  add_new_card: ["Add a card", "إضافة بطاقة"],
  card_is_default: ["Default", "الافتراضية"],
  card_make_default: ["Make it the default", "تعيين كافتراضية"],
  card_delete: ["Remove", "إزالة"],
  card_delete_question: ["Remove this card?", "هل تريد إزالة هذه البطاقة؟"],
  card_ending_in: ["%{brand} ending in %{digits}", "%{brand} تنتهي بالأرقام %{digits}"],
  card_ending: ["Card ending in", "بطاقة تنتهي بـ"],

  payment_method: ["Payment", "الدفع"],
  card: ["Card", "بطاقة"],
  payment_COD: ["Cash on delivery", "الدفع نقدًا عند الاستلام"],
  apple_pay: ["Apple Pay", "Apple Pay"],
  zarn_pay_wallet: ["Zarn Pay", "زارن باي"],
  payment_method_preview_tabby: ["Tabby, in 4 payments", "تابي، على 4 دفعات"],
  payment_method_preview_tamara: ["Tamara, in 3 payments", "تمارا، على 3 دفعات"],
  payment_method_valu: ["valU instalments", "تقسيط ڤاليو"],

  apple_pay_button: ["Pay with Apple Pay", "ادفع عبر Apple Pay"],
  subtotal: ["Subtotal", "المجموع الفرعي"],
  discount: ["Discount", "الخصم"],
  store_credit: ["Credits", "الرصيد"],
  fee_payment: ["Payment fee", "رسوم الدفع"],
  shipping: ["Delivery", "التوصيل"],

  emi_tag: ["Pay monthly with your bank's card.", "ادفع على أقساط شهرية ببطاقة بنكك."],
  emi_tag_from: ["From %{price} a month with your bank's card.", "ابتداءً من %{price} شهريًا ببطاقة بنكك."],
  emi_tag_free: [
    "%{price} a month with your bank's card, without interest.",
    "%{price} شهريًا ببطاقة بنكك، بلا فوائد.",
  ],
  emi_tag_order: [
    "You pay this order monthly: %{price} each.",
    "تدفع هذا الطلب على أقساط شهرية: %{price} لكل قسط.",
  ],
  emi_tag_link: ["See the plans", "عرض الخطط"],
  emi_installments: ["Monthly instalments", "أقساط شهرية"],
  emi_months: ["Months", "الأشهر"],
  emi_interest: ["Interest", "الفائدة"],
  emi_processing: ["Bank's fee", "رسوم البنك"],
  emi_how: ["How it works", "كيف يعمل"],
  emi_learnmore_one: [
    "Fill your cart with %{minPrice} or more.",
    "أضف إلى عربتك ما قيمته %{minPrice} أو أكثر.",
  ],
  emi_learnmore_two: [
    "Pay with your bank's credit card. From %{minPrice}, its plans show below the card.",
    "ادفع ببطاقة ائتمان بنكك. ابتداءً من %{minPrice} تظهر خطط التقسيط أسفل البطاقة.",
  ],
  emi_learnmore_three: [
    "Choose a plan. Your bank then divides the amount into equal months.",
    "اختر خطة، ويقسّم بنكك المبلغ على أشهر متساوية.",
  ],
  emi_empty_title: ["No plans now", "لا توجد خطط الآن"],
  emi_empty_message: [
    "No bank offers instalments for this at the moment.",
    "لا يقدم أي بنك أقساطًا لهذا حاليًا.",
  ],
  emi_terms_and_conditions: ["The bank's terms and conditions", "شروط البنك وأحكامه"],
} satisfies Texts;
