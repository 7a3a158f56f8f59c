import type { Texts } from "../i18n/Texts";

export const texts = {
  something_went_wrong: ["Something went wrong. Please try again.", "حدث خطأ ما. يُرجى المحاولة مرة أخرى."],
  camera_permissions_description: [
    "To take photos, allow access to the camera in your phone's settings.",
    "لالتقاط الصور، اسمح بالوصول إلى الكاميرا من إعدادات هاتفك.",
  ],
  permissions_settings: ["Settings", "الإعدادات"],
  today: ["Today", "اليوم"],
  tomorrow: ["Tomorrow", "غدًا"],
  tomorrow_short: ["Tmrw", "غدًا"],
  days: [
    { one: "Day", other: "Days" },
    { zero: "يوم", one: "يوم", two: "يومان", few: "أيام", many: "يومًا", other: "يوم" },
  ],
  hours: [
    { one: "Hour", other: "Hours" },
    { zero: "ساعة", one: "ساعة", two: "ساعتان", few: "ساعات", many: "ساعة", other: "ساعة" },
  ],
  minutes: [
    { one: "Minute", other: "Minutes" },
    { zero: "دقيقة", one: "دقيقة", two: "دقيقتان", few: "دقائق", many: "دقيقة", other: "دقيقة" },
  ],
  seconds: [
    { one: "Second", other: "Seconds" },
    { zero: "ثانية", one: "ثانية", two: "ثانيتان", few: "ثوانٍ", many: "ثانية", other: "ثانية" },
  ],
} satisfies Texts;
