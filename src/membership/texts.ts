/*
 * Supplies the membership's wording as pairs, English first and Arabic second, looked up by key.
 * The position in the pair is all that marks the language, so swapping the two shows the wrong
 * one. Names such as `%{date}` and `%{discount}` are places to be filled in and have to be spelled
 * alike in both texts.
 */
import type { Texts } from "../i18n/Texts";

/**
 * `satisfies` checks the entries against `Texts` while the object keeps its own exact keys, so
 * they aren't widened to the general type. Some texts make promises that the subscribing has to
 * keep: `membership_unconfirmed` says there is no need to pay again, so trying again there may
 * only ask for the status, and `membership_begun_earlier` says nothing else was sent. Change the
 * wording and the behaviour together. The `membership_begun`, `membership_failed` and
 * `membership_unconfirmed` titles speak of a "new plan" because they have to fit both joining and
 * changing.
 */
export const texts = {
  vip_manage_membership: ["Manage membership", "إدارة العضوية"],
  explore_benefits: ["Explore the benefits", "اكتشف المزايا"],
  membership_all_plans: ["See all plans", "عرض كل الباقات"],
  membership_see_plans: ["See the plans", "عرض الباقات"],
  membership_savings: ["What you've saved", "ما وفّرته"],
  membership_savings_year: ["Year", "السنة"],
  refer_earn: ["Invite friends", "ادعُ أصدقاءك"],
  exclusive_offer: ["For members only", "للأعضاء فقط"],
  referral_placeholder: ["Your friend's code", "رمز صديقك"],
  no_cards: ["You have no saved cards yet.", "ليست لديك بطاقات محفوظة بعد."],
  vip_payment_changed_success_title: ["Your payment was changed", "تم تغيير طريقة الدفع"],
  vip_payment_changed_success_message: [
    "Your membership goes on with it from the next payment.",
    "سيتم استخدامها لعضويتك ابتداءً من الدفعة القادمة.",
  ],
  cancel_subscription_confirmation: [
    "Do you want to leave Zarn One? We'll show you what you'd lose first.",
    "هل تريد مغادرة زارن ون؟ سنعرض لك أولًا ما ستخسره.",
  ],
  membership_cancellation_comment_placeholder: ["Is there more to say?", "هل لديك ما تضيفه؟"],
  membership_cancelled_title: ["You've left Zarn One", "لقد غادرت زارن ون"],
  membership_own_plan_title: ["You're a member already", "أنت عضو بالفعل"],
  membership_own_plan: [
    "You have this very plan, so we ordered nothing.",
    "لديك هذه الباقة نفسها، لذلك لم نطلب شيئًا.",
  ],
  // Who joins reads them, and who changes the plan.
  membership_begun_title: ["Your new plan is confirmed", "تم تأكيد باقتك الجديدة"],
  membership_begun: ["Your earlier subscription went through.", "تمت عملية اشتراكك السابقة بنجاح."],
  membership_begun_earlier: [
    "Your earlier subscription went through, so we didn't send another one.",
    "تمت عملية اشتراكك السابقة بنجاح، لذلك لم نرسل طلب اشتراك آخر.",
  ],
  membership_failed_title: ["Your new plan didn't go through", "لم تكتمل باقتك الجديدة"],
  membership_unconfirmed_title: ["Your new plan isn't confirmed yet", "لم يتم تأكيد باقتك الجديدة بعد"],
  membership_unconfirmed: [
    "It isn't confirmed yet. You don't have to pay again: we can ask once more.",
    "لم يتم التأكيد بعد. لا داعي للدفع مرة أخرى: يمكننا السؤال مرة أخرى.",
  ],
  membership_lost: [
    "Something went wrong, but your new plan may have gone through all the same. You can try again: you won't pay twice.",
    "حدث خطأ ما، لكن باقتك الجديدة ربما تم تأكيدها رغم ذلك. يمكنك المحاولة مرة أخرى، ولن تدفع مرتين.",
  ],
  membership_at_work: [
    "We're still waiting for an answer. Please wait a moment before you try again.",
    "ما زلنا ننتظر الرد. يرجى الانتظار قليلًا قبل المحاولة مرة أخرى.",
  ],
  membership_cart_title: ["Get it sooner, for less", "أسرع وبسعر أقل"],
  membership_cart_text: [
    "Members have these delivered free by %{date}.",
    "يستلم الأعضاء هذه المنتجات مجانًا بحلول %{date}.",
  ],
  membership_one_day_title: [
    "Members save %{discount} on this cart",
    "يوفر الأعضاء %{discount} على هذه السلة",
  ],
  membership_go_to_checkout: ["Go on without it", "المتابعة بدونها"],
  membership_not_now: ["Not now", "ليس الآن"],
} satisfies Texts;
