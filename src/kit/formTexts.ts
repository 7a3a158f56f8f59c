/*
 * Holds the words of form controls, such as buttons, password hints and phone fields, as pairs of
 * English and Arabic.
 */
import type { Texts } from "../i18n/Texts";

/**
 * Nothing but the order tells the languages apart: English comes first. A placeholder such as
 * `%{title}` must have the same name in both. `satisfies` checks the shape and still keeps the
 * exact keys in the type, so a misspelt key can be found when compiling.
 */
export const texts = {
  edit_spoken: ["Edit %{title}", "تعديل %{title}"],
  done: ["Done", "تم"],
  search_clear: ["Clear the search", "مسح البحث"],
  clear: ["Clear", "مسح"],
  food_clear_all: ["Clear all", "مسح الكل"],
  apply: ["Apply", "تطبيق"],
  no_results_found: ["No results found", "لم نعثر على نتائج"],
  quantity: ["Quantity", "الكمية"],
  default: ["Default", "الافتراضي"],
  default_set: ["Make it the default", "اجعله الافتراضي"],
  close: ["Close", "إغلاق"],
  password_show: ["Show the password", "إظهار كلمة المرور"],
  password_hide: ["Hide the password", "إخفاء كلمة المرور"],
  password_strength_weak: ["Weak", "ضعيفة"],
  password_strength_average: ["Average", "متوسطة"],
  password_strength_good: ["Good", "جيدة"],
  password_strength_strong: ["Strong", "قوية"],
  phone_number: ["Phone number", "رقم الهاتف"],
  phone_dial_code: ["Country code %{code}", "رمز الدولة %{code}"],
  phone_area_code: ["Area code", "رمز المنطقة"],
} satisfies Texts;
