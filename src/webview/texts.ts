/*
 * Holds the wordings of the web view and the popups, as pairs with English first and Arabic
 * second. `satisfies` checks the shape but keeps the exact keys in the type, so a missing key can
 * be noticed.
 */
import type { Texts } from "../i18n/Texts";

export const texts = {
  webview_page: ["Web page", "صفحة ويب"],
  notification_picture: ["Offer", "عرض"],
  notification_close: ["Close", "إغلاق"],
  permission_heading: ["Make zarn yours", "اجعل زارن على ذوقك"],
  permission_body: [
    "On the next screen your phone asks whether zarn may use your activity. If you allow it, you get:",
    "في الشاشة التالية سيسألك هاتفك إن كان بإمكان زارن الاستفادة من نشاطك. إذا سمحت بذلك ستحصل على:",
  ],
  permission_one: ["Offers on things you really like", "عروض على ما يعجبك فعلًا"],
  permission_two: ["Fewer ads that have nothing to do with you", "إعلانات أقل لا تهمك"],
  permission_three: ["Picks that get better as you shop", "اقتراحات تتحسن كلما تسوقت"],
  permission_button_title: ["Continue", "متابعة"],
} satisfies Texts;
