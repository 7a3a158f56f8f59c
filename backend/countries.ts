import type { Country, Language, Words } from "./words";

/** Positions travel as whole numbers: degrees times this factor. */
export const locationFactor = 10_000_000;

interface Area {
  name: Words;
  latitude: number;
  longitude: number;
}

interface CountryFacts {
  name: Words;
  currency: string;
  currencyName: Words;
  /** Prices are kept in dirhams; this many of the country's own money for one. */
  rate: number;
  /** The same for meals, groceries and rides, where a country's own wages count. */
  foodRate: number;
  dialCode: string;
  phoneAreaCodes: string[];
  freeShippingFrom: number;
  careNumber: string;
  city: Words;
  cities: Words[];
  /** The first one is where a newcomer's pin stands. */
  areas: Area[];
  cards: string[];
}

const area = (en: string, ar: string, latitude: number, longitude: number): Area => ({
  name: { en, ar },
  latitude,
  longitude,
});

export const countries: Record<Country, CountryFacts> = {
  AE: {
    name: { en: "United Arab Emirates", ar: "الإمارات العربية المتحدة" },
    currency: "AED",
    currencyName: { en: "AED", ar: "د.إ." },
    rate: 1,
    foodRate: 1,
    dialCode: "971",
    phoneAreaCodes: ["50", "52", "54", "55", "56", "58"],
    freeShippingFrom: 100,
    careNumber: "80000000",
    city: { en: "Dubai", ar: "دبي" },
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
    areas: [
      area("Dubai Marina", "دبي مارينا", 25.0805, 55.1403),
      area("Downtown Dubai", "وسط مدينة دبي", 25.195, 55.2784),
      area("Jumeirah", "جميرا", 25.2048, 55.2439),
      area("Deira", "ديرة", 25.2711, 55.3075),
      area("Al Reem Island", "جزيرة الريم", 24.4953, 54.4066),
      area("Al Majaz", "المجاز", 25.3246, 55.3846),
    ],
    cards: ["visa", "mastercard", "amex"],
  },
  SA: {
    name: { en: "Saudi Arabia", ar: "المملكة العربية السعودية" },
    currency: "SAR",
    currencyName: { en: "SAR", ar: "ر.س." },
    rate: 1.02,
    foodRate: 1.02,
    dialCode: "966",
    phoneAreaCodes: ["50", "53", "54", "55", "56", "58", "59"],
    freeShippingFrom: 100,
    careNumber: "8000000000",
    city: { en: "Riyadh", ar: "الرياض" },
    cities: [
      { en: "Riyadh", ar: "الرياض" },
      { en: "Jeddah", ar: "جدة" },
      { en: "Dammam", ar: "الدمام" },
      { en: "Makkah", ar: "مكة المكرمة" },
      { en: "Madinah", ar: "المدينة المنورة" },
      { en: "Khobar", ar: "الخبر" },
      { en: "Taif", ar: "الطائف" },
    ],
    areas: [
      area("Al Olaya", "العليا", 24.6911, 46.6853),
      area("Al Malqa", "الملقا", 24.8021, 46.6094),
      area("Al Yasmin", "الياسمين", 24.8241, 46.6411),
      area("Al Rawdah", "الروضة", 21.5621, 39.1543),
      area("Al Shati", "الشاطئ", 26.4671, 50.1153),
    ],
    cards: ["visa", "mastercard", "mada"],
  },
  EG: {
    name: { en: "Egypt", ar: "مصر" },
    currency: "EGP",
    currencyName: { en: "EGP", ar: "ج.م." },
    rate: 13.5,
    foodRate: 6,
    dialCode: "20",
    phoneAreaCodes: ["10", "11", "12", "15"],
    freeShippingFrom: 500,
    careNumber: "16000",
    city: { en: "Cairo", ar: "القاهرة" },
    cities: [
      { en: "Cairo", ar: "القاهرة" },
      { en: "Giza", ar: "الجيزة" },
      { en: "Alexandria", ar: "الإسكندرية" },
      { en: "Mansoura", ar: "المنصورة" },
      { en: "Tanta", ar: "طنطا" },
      { en: "Port Said", ar: "بورسعيد" },
    ],
    areas: [
      area("New Cairo", "القاهرة الجديدة", 30.0074, 31.4913),
      area("Zamalek", "الزمالك", 30.0609, 31.2197),
      area("Maadi", "المعادي", 29.9602, 31.2569),
      area("Sheikh Zayed", "الشيخ زايد", 30.0491, 30.9762),
      area("Smouha", "سموحة", 31.2156, 29.9553),
    ],
    cards: ["visa", "mastercard"],
  },
};

/** A map pin in the area that is nearest to the position, or in the country's first one without a position. */
export function pinIn(country: Country, language: Language, position?: { lat: number; lng: number }) {
  const { areas, city } = countries[country];
  const away = (place: Area) =>
    position
      ? Math.hypot(
          place.latitude * locationFactor - position.lat,
          place.longitude * locationFactor - position.lng,
        )
      : 0;
  const nearest = areas.reduce((best, place) => (away(place) < away(best) ? place : best));
  return {
    lat: position?.lat ?? Math.floor(nearest.latitude * locationFactor),
    lng: position?.lng ?? Math.floor(nearest.longitude * locationFactor),
    area: nearest.name[language],
    city: { name: city[language] },
  };
}
