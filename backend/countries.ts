/*
 * A table of what differs from country to country: money, time zone, phone numbers, cities and
 * cards. Amounts kept in dirhams become local ones through one of two rates. The Record type makes
 * the compiler ask for a complete entry when a country is added.
 */
import type { Country, Words } from "./words";

interface CountryFacts {
  name: Words;
  currency: string;
  currencyName: Words;
  /** Prices are kept in dirhams; this many of the country's own money for one. */
  rate: number;
  /** The same for meals, groceries and rides, where a country's own wages count. */
  foodRate: number;
  /**
   * An IANA name. The clock builds a formatter from each as it loads, so a misspelt one would
   * throw right then.
   */
  timeZone: string;
  dialCode: string;
  /**
   * The digits that may follow the dial code in a mobile number, as 50 does in +971 50.
   */
  phoneAreaCodes: string[];
  /**
   * Set for each country by itself, not worked out from the rate: Egypt has 500, where 100 × 13.5
   * would be 1350.
   */
  freeShippingFrom: number;
  /**
   * Written as dialled within the country, while the rider and store numbers carry the dial code.
   */
  careNumber: string;
  /** The sample has one line for all riders, and one for all restaurants and stores. */
  riderNumber: string;
  storeNumber: string;
  cities: Words[];
  cards: string[];
}

/**
 * A rate of 1 leaves prices as they are. In Egypt 10 dirhams become 135 pounds for goods, but 60
 * for a meal.
 */
export const countries: Record<Country, CountryFacts> = {
  AE: {
    name: { en: "United Arab Emirates", ar: "الإمارات العربية المتحدة" },
    currency: "AED",
    currencyName: { en: "AED", ar: "د.إ." },
    rate: 1,
    foodRate: 1,
    timeZone: "Asia/Dubai",
    dialCode: "+971",
    phoneAreaCodes: ["50", "52", "54", "55", "56", "58"],
    freeShippingFrom: 100,
    careNumber: "80000000",
    riderNumber: "+971500000000",
    storeNumber: "+97140000000",
    cities: [
      { en: "Dubai", ar: "دبي" },
      { en: "Abu Dhabi", ar: "أبوظبي" },
      { en: "Sharjah", ar: "الشارقة" },
      { en: "Ajman", ar: "عجمان" },
      { en: "Al Ain", ar: "العين" },
      { en: "Ras Al Khaimah", ar: "رأس الخيمة" },
      { en: "Fujairah", ar: "الفجيرة" },
      { en: "Umm Al Quwain", ar: "أم القيوين" },
    ],
    cards: ["visa", "mastercard", "amex"],
  },
  SA: {
    name: { en: "Saudi Arabia", ar: "المملكة العربية السعودية" },
    currency: "SAR",
    currencyName: { en: "SAR", ar: "ر.س." },
    rate: 1,
    foodRate: 1,
    timeZone: "Asia/Riyadh",
    dialCode: "+966",
    phoneAreaCodes: ["50", "53", "54", "55", "56", "58", "59"],
    freeShippingFrom: 100,
    careNumber: "8000000000",
    riderNumber: "+966500000000",
    storeNumber: "+966110000000",
    cities: [
      { en: "Riyadh", ar: "الرياض" },
      { en: "Jeddah", ar: "جدة" },
      { en: "Dammam", ar: "الدمام" },
      { en: "Makkah", ar: "مكة المكرمة" },
      { en: "Madinah", ar: "المدينة المنورة" },
      { en: "Khobar", ar: "الخبر" },
      { en: "Taif", ar: "الطائف" },
    ],
    cards: ["visa", "mastercard", "mada"],
  },
  EG: {
    name: { en: "Egypt", ar: "مصر" },
    currency: "EGP",
    currencyName: { en: "EGP", ar: "ج.م." },
    rate: 13.5,
    foodRate: 6,
    timeZone: "Africa/Cairo",
    dialCode: "+20",
    phoneAreaCodes: ["10", "11", "12", "15"],
    freeShippingFrom: 500,
    careNumber: "16000",
    riderNumber: "+201000000000",
    storeNumber: "+20220000000",
    cities: [
      { en: "Cairo", ar: "القاهرة" },
      { en: "Giza", ar: "الجيزة" },
      { en: "Alexandria", ar: "الإسكندرية" },
      { en: "Mansoura", ar: "المنصورة" },
      { en: "Tanta", ar: "طنطا" },
      { en: "Port Said", ar: "بورسعيد" },
    ],
    cards: ["visa", "mastercard"],
  },
};
