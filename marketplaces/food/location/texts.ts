/*
 * Holds the texts of the two location sheets, each as English first and Arabic second. The
 * satisfies check holds the entries to the shared type and still keeps the exact keys.
 */
import type { Texts } from "../../../src/i18n/Texts";

/**
 * The keys stand in alphabetical order. The steps food_go_settings, food_go_privacy and
 * food_go_location_services get their sequence from the screen that shows them, not from here.
 */
export const texts = {
  food_add_address: ["Add an address", "أضف عنوانًا"],
  food_choose_address: ["Choose one of your addresses", "اختر أحد عناوينك"],
  food_deliver_current_location: ["Deliver to where I am now", "التوصيل إلى موقعي الحالي"],
  food_enter_location: ["Choose a place on the map", "اختر مكانًا على الخريطة"],
  food_go_location_services: ["Switch “Location Services” on", "فعّل «خدمات الموقع»"],
  food_go_privacy: ["Choose “Privacy & Security”", "اختر «الخصوصية والأمن»"],
  food_go_settings: ["Open the Settings of your phone", "افتح إعدادات هاتفك"],
  food_location_disabled: ["Location services are off", "خدمات الموقع متوقفة"],
  food_needs_access_location: [
    "Switch them on, and we show the restaurants that deliver to you.",
    "فعّلها لنعرض لك المطاعم التي توصل إليك.",
  ],
  food_okay: ["Okay", "حسنًا"],
  food_unable_detect_location: [
    "We couldn't find out where you are. Tell us, and see who delivers there.",
    "تعذّر علينا تحديد موقعك. أخبرنا به لترى من يوصل إليه.",
  ],
  food_where_want_order: ["Where should your food go?", "إلى أين نوصل طعامك؟"],
} satisfies Texts;
