/*
 * Keeps the questions and answers about credits in both languages, in the order in which the route
 * in money/index.ts sends them, one language at a time. They repeat rules that are written down
 * elsewhere too: the 14 days for an invitation also stand in the terms there and in the texts of
 * money/info.ts, so a change has to reach all three.
 */
import type { Words } from "../words";

/**
 * English comes first in both pairs. The compiler insists on two strings but can't tell a swapped
 * pair, which would show Arabic to English readers.
 */
const faq = (question: [en: string, ar: string], answer: [en: string, ar: string]) => ({
  question: { en: question[0], ar: question[1] } satisfies Words,
  answer: { en: answer[0], ar: answer[1] } satisfies Words,
});

/**
 * The answer on transferring a balance describes the two figures of infoOf: the purse alone can be
 * sent on, while the other credits count just to the total.
 */
export const faqs = [
  faq(
    ["How do I send credits?", "كيف أرسل الرصيد؟"],
    [
      "Choose a friend, or type their phone number or e-mail address, and say how much. Larger amounts are confirmed with a code that we send you.",
      "اختر صديقًا أو اكتب رقم هاتفه أو بريده الإلكتروني، ثم حدد المبلغ. نؤكد المبالغ الكبيرة برمز نرسله إليك.",
    ],
  ),
  faq(
    ["My friend has no account. Can I still send something?", "ليس لدى صديقي حساب. هل يمكنني الإرسال إليه؟"],
    [
      "Yes. They get an invitation, and the credits as soon as they join. If they don't within 14 days, everything comes back to you.",
      "نعم. تصله دعوة، ثم الرصيد حين ينضم. وإن لم ينضم خلال 14 يومًا يعود إليك كل شيء.",
    ],
  ),
  faq(
    ["Why can't I transfer all of my balance?", "لماذا لا يمكنني تحويل رصيدي كله؟"],
    [
      "Presents, refunds and cashback are for your orders. What you topped up or received from friends can be sent on.",
      "الهدايا والمبالغ المستردة والاسترداد النقدي لطلباتك. أما ما شحنته أو استلمته من أصدقائك فيمكن إرساله.",
    ],
  ),
  faq(
    ["What if my balance is too low?", "ماذا لو كان رصيدي غير كافٍ؟"],
    [
      "Your balance pays what it can, and a card pays the rest. You see both before anything is charged.",
      "يدفع رصيدك ما يستطيع، وتدفع البطاقة الباقي. ترى المبلغين قبل خصم أي شيء.",
    ],
  ),
  faq(
    ["A transfer is still pending. Is my money lost?", "ما زال التحويل قيد الانتظار. هل ضاع مالي؟"],
    [
      "No. Some banks take a few minutes. You find the transfer in your history, with its status.",
      "لا. تستغرق بعض البنوك بضع دقائق. تجد التحويل وحالته في السجل.",
    ],
  ),
  faq(
    ["Can I take a transfer back?", "هل يمكنني التراجع عن تحويل؟"],
    [
      "Not once it has arrived. Ask your friend for the same amount: they can send it back with one tap.",
      "لا يمكن بعد وصوله. اطلب المبلغ نفسه من صديقك، ويمكنه إعادته بلمسة واحدة.",
    ],
  ),
];
