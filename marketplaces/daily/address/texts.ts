/*
 * Holds the address picker's texts by key, each as a pair of English and then Arabic, an order to
 * keep. `satisfies` checks the shape without widening the keys.
 */
import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  grocery_modal_header_select_address: ["Delivery address", "عنوان التوصيل"],
  daily_change_address: ["Where shall we deliver?", "إلى أين نوصّل طلبك؟"],
  daily_addresses_message: [
    "What we have and when we come depends on the address. Your cart may change with it.",
    "تتوقف المنتجات ومواعيد التوصيل على العنوان، وقد تتغير عربتك معه.",
  ],
  daily_confirm_address: ["Deliver here", "التوصيل إلى هنا"],
  change_auto_delivery_address: [
    "Shall your automatic deliveries go there, too?",
    "هل تريد إرسال توصيلاتك التلقائية إلى هناك أيضًا؟",
  ],
} satisfies Texts;
