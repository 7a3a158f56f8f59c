/*
 * Holds the English and Arabic wording, in that order, for the slots screen and the switch between
 * checkout modes. The keys with on and off are put together at run time by the switch screen, so
 * each of the two needs its own title, message and confirm.
 */
import type { Texts } from "../../../../src/i18n/Texts";

export const texts = {
  daily_slots_title: ["When shall we come?", "متى نصل إليك؟"],
  daily_slots_confirm: ["Confirm this time", "تأكيد الموعد"],
  daily_slot_taken: ["Fully booked", "محجوز بالكامل"],
  daily_slots_auto_checkout: [
    "We order what is in your cart for you, and come before breakfast.",
    "نطلب لك ما في عربتك ونصل قبل الفطور.",
  ],
  daily_switch_on_title: ["Shall we order for you?", "هل نطلب نيابةً عنك؟"],
  daily_switch_on_message: [
    "Just fill your cart. We order it when the time is up, and it is at your door in the morning.",
    "املأ عربتك فقط. نطلبها عند انتهاء الوقت، وتجدها عند بابك صباحًا.",
  ],
  daily_switch_on_confirm: ["Order for me", "اطلبوا لي"],
  daily_switch_off_title: ["Order by yourself again?", "العودة إلى الطلب بنفسك؟"],
  daily_switch_off_message: [
    "Your cart then waits until you place the order. Nothing goes out without you.",
    "ستنتظر عربتك حتى تقدم الطلب بنفسك، ولن يُرسل شيء بدونك.",
  ],
  daily_switch_off_confirm: ["I'll order myself", "سأطلب بنفسي"],
} satisfies Texts;
