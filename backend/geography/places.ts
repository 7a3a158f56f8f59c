/*
 * Turns a table of districts, nested by country and city, into one flat list of places with names
 * and positions. The table doesn't name its cities: a city is known only by where its rows stand,
 * and that index becomes `city`. The list is built once, when the module loads, and keeps the
 * table's order. That order carries meaning, so rows can't be sorted or moved between lists
 * freely: `placesIn` filters without reordering, and `nearestPlace` keeps the earlier of two
 * places that are equally near.
 */
import type { Country, Words } from "../words";

/**
 * Has the fields of a `Position` too, so a place can be handed straight to `kilometresBetween`.
 * Its city counts from 0, while `describePlace` sends ids from 1: Al Majaz stands in the third
 * list of `AE`, so its city is 2 and its id 3.
 */
export interface Place {
  /**
   * The table's own key, such as `AE`. `placesIn` compares it exactly, so capitals matter.
   */
  country: Country;
  /** The position of its city in the country's list of cities. */
  city: number;
  /**
   * Not unique, so no key to find a place by: Al Nakheel is both in `AE` and in `SA`.
   */
  name: Words;
  /**
   * In degrees, as is the longitude. Only `toServer` makes whole numbers of them: 25.0805 travels
   * as 250805000.
   */
  latitude: number;
  /**
   * A degree of this is shorter on the ground than one of latitude, which `kilometresBetween`
   * allows for: about 101 km at 25° north, against 111.
   */
  longitude: number;
}

/**
 * Latitude comes before longitude. Both are plain numbers, so the compiler won't notice if they
 * are swapped.
 */
type Row = readonly [en: string, ar: string, latitude: number, longitude: number];

/** Districts by city, in the order of the country's list of cities. The first of a country is where newcomers start. */
const table: Record<Country, readonly (readonly Row[])[]> = {
  AE: [
    [
      ["Dubai Marina", "دبي مارينا", 25.0805, 55.1403],
      ["Jumeirah Lake Towers", "أبراج بحيرات جميرا", 25.0693, 55.1447],
      ["Jumeirah Village Circle", "قرية جميرا الدائرية", 25.059, 55.209],
      ["Arabian Ranches", "المرابع العربية", 25.054, 55.268],
      ["Al Barsha", "البرشاء", 25.1107, 55.199],
      ["Al Quoz", "القوز", 25.136, 55.235],
      ["Umm Suqeim", "أم سقيم", 25.1478, 55.2012],
      ["Jumeirah", "جميرا", 25.2048, 55.2439],
      ["Al Wasl", "الوصل", 25.192, 55.2528],
      ["Business Bay", "الخليج التجاري", 25.1832, 55.2672],
      ["Downtown Dubai", "وسط مدينة دبي", 25.195, 55.2784],
      ["Al Satwa", "السطوة", 25.2226, 55.2745],
      ["Al Karama", "الكرامة", 25.245, 55.303],
      ["Bur Dubai", "بر دبي", 25.2553, 55.2934],
      ["Deira", "ديرة", 25.2711, 55.3075],
      ["Al Nahda", "النهدة", 25.291, 55.37],
      ["Mirdif", "مردف", 25.217, 55.416],
      ["Dubai Silicon Oasis", "واحة دبي للسيليكون", 25.121, 55.38],
    ],
    [
      ["Al Reem Island", "جزيرة الريم", 24.4953, 54.4066],
      ["Corniche", "الكورنيش", 24.4682, 54.3465],
      ["Al Bateen", "البطين", 24.452, 54.336],
      ["Al Mushrif", "المشرف", 24.44, 54.38],
      ["Yas Island", "جزيرة ياس", 24.495, 54.607],
      ["Khalifa City", "مدينة خليفة", 24.421, 54.576],
      ["Mohammed Bin Zayed City", "مدينة محمد بن زايد", 24.34, 54.54],
    ],
    [
      ["Al Majaz", "المجاز", 25.3246, 55.3846],
      ["Al Taawun", "التعاون", 25.3118, 55.3745],
      ["Muwaileh", "مويلح", 25.305, 55.46],
    ],
    [
      ["Al Nuaimiya", "النعيمية", 25.391, 55.451],
      ["Al Jurf", "الجرف", 25.406, 55.49],
    ],
    [
      ["Al Jimi", "الجيمي", 24.245, 55.738],
      ["Zakhir", "زاخر", 24.176, 55.709],
    ],
    [
      ["Al Nakheel", "النخيل", 25.79, 55.97],
      ["Al Hamra", "الحمرا", 25.688, 55.789],
    ],
    [["Al Faseel", "الفصيل", 25.14, 56.345]],
    [["Al Salamah", "السلمة", 25.515, 55.605]],
  ],
  SA: [
    [
      ["Al Olaya", "العليا", 24.6911, 46.6853],
      ["Al Malqa", "الملقا", 24.8021, 46.6094],
      ["Al Yasmin", "الياسمين", 24.8241, 46.6411],
      ["Hittin", "حطين", 24.764, 46.601],
      ["Al Nakheel", "النخيل", 24.752, 46.637],
      ["King Fahd", "الملك فهد", 24.743, 46.675],
      ["Al Sulimaniyah", "السليمانية", 24.706, 46.708],
      ["Al Murabba", "المربع", 24.65, 46.71],
      ["Al Malaz", "الملز", 24.666, 46.735],
      ["Al Naseem", "النسيم", 24.735, 46.83],
      ["Diriyah", "الدرعية", 24.737, 46.575],
    ],
    [
      ["Al Rawdah", "الروضة", 21.5621, 39.1543],
      ["Al Hamra", "الحمراء", 21.525, 39.163],
      ["Al Zahra", "الزهراء", 21.59, 39.1345],
      ["Al Salamah", "السلامة", 21.59, 39.152],
      ["Al Balad", "البلد", 21.485, 39.187],
    ],
    [
      ["Al Shati", "الشاطئ", 26.4671, 50.1153],
      ["Al Faisaliyah", "الفيصلية", 26.39, 50.06],
    ],
    [
      ["Al Aziziyah", "العزيزية", 21.412, 39.87],
      ["Al Awali", "العوالي", 21.362, 39.878],
    ],
    [["Quba", "قباء", 24.44, 39.617]],
    [
      ["Al Rakah", "الراكة", 26.36, 50.185],
      ["Al Aqrabiyah", "العقربية", 26.296, 50.193],
    ],
    [["Shihar", "شهار", 21.26, 40.41]],
  ],
  EG: [
    [
      ["New Cairo", "القاهرة الجديدة", 30.0074, 31.4913],
      ["Fifth Settlement", "التجمع الخامس", 30.008, 31.43],
      ["Al Rehab", "الرحاب", 30.062, 31.493],
      ["Nasr City", "مدينة نصر", 30.056, 31.33],
      ["Heliopolis", "مصر الجديدة", 30.091, 31.322],
      ["Downtown", "وسط البلد", 30.048, 31.24],
      ["Garden City", "جاردن سيتي", 30.037, 31.2315],
      ["Zamalek", "الزمالك", 30.0609, 31.2197],
      ["Maadi", "المعادي", 29.9602, 31.2569],
    ],
    [
      ["Sheikh Zayed", "الشيخ زايد", 30.0491, 30.9762],
      ["6th of October", "السادس من أكتوبر", 29.938, 30.914],
      ["Dokki", "الدقي", 30.038, 31.2095],
      ["Mohandessin", "المهندسين", 30.056, 31.2],
      ["Haram", "الهرم", 29.99, 31.15],
    ],
    [
      ["Smouha", "سموحة", 31.2156, 29.9553],
      ["Stanley", "ستانلي", 31.2335, 29.9495],
      ["Miami", "ميامي", 31.266, 30.001],
    ],
    [["Toriel", "توريل", 31.045, 31.38]],
    [["Al Stad", "الاستاد", 30.795, 31]],
    [["Al Sharq", "الشرق", 31.262, 32.306]],
  ],
};

/**
 * `Object.keys` returns plain strings, hence the cast; it holds because the table's type allows no
 * keys but countries. A city without districts would still need an empty list in the table, or
 * those after it would move up by one and take the wrong names.
 */
export const places: readonly Place[] = (Object.keys(table) as Country[]).flatMap((country) =>
  table[country].flatMap((rows, city) =>
    rows.map(([en, ar, latitude, longitude]) => ({
      country,
      city,
      name: { en, ar },
      latitude,
      longitude,
    })),
  ),
);
