/*
 * Builds the fixed list of stores once at load, then answers for a store: by its code, by the
 * district it lies in, and by the words for its opening state. Each compact row is expanded by
 * open, once per branch number, into no store or one; the results are flattened and sorted, stores
 * that take orders first, then by distance. The state named in a row drives the rest: statusCodes
 * decides whether orders are taken, and hours supplies the texts that operationalityOf hands to
 * the app. Only areaOf looks at where the customer is.
 */
import type { HTOperationality } from "../../marketplaces/hastio/catalog/HTStoreData";
import { selectedAddress } from "../addresses/book";
import { pinOf } from "../addresses/locations";
import { kilometresBetween, placesIn, toDegrees } from "../geography";
import type { Call } from "../http";
import { pictures } from "../pictures/addresses";
import type { Language, Words } from "../words";

export interface Store {
  /**
   * Unique across branches: the first branch keeps the row's code and later ones add their number,
   * as in "noor-corner-2".
   */
  code: string;
  name: Words;
  image: string;
  /**
   * Codes from the departments table below, split from the row's text.
   */
  departments: readonly string[];
  /** Of the catalog, in the order of its shelves. */
  categories: readonly string[];
  /** From the customer's door, whoever the customer is. */
  kilometres: number;
  /** In dirhams. */
  minOrder: number;
  /** Until the bell rings. */
  minutes: number;
  /**
   * Derived from hours when the store is built, so the two agree as long as neither is set by
   * hand.
   */
  isOpen: boolean;
  isNew: boolean;
  hours: Hours;
}

/**
 * Taken from the keys of the table, so a state added there becomes a valid value for a row at
 * once.
 */
type Hours = keyof typeof hours;

/** What a store says of its hours, and more of it while it takes no orders. */
const hours = {
  always: [{ en: "24 hours", ar: "24 ساعة" }],
  closed: [
    { en: "Opens at 6 AM", ar: "يفتح 6 صباحًا" },
    {
      en: "The store has closed for today. Look around and fill your basket: it opens again at 6 AM.",
      ar: "أغلق المتجر لهذا اليوم. تصفّح واملأ سلتك، وسيفتح مجددًا في السادسة صباحًا.",
    },
  ],
  busy: [
    { en: "Busy right now", ar: "مشغول الآن" },
    {
      en: "There are more orders than hands at the moment. Please try again in half an hour.",
      ar: "الطلبات كثيرة في هذه اللحظة. يرجى المحاولة بعد نصف ساعة.",
    },
  ],
  tooFar: [
    { en: "Doesn't deliver to you", ar: "لا يوصّل إليك" },
    { en: "Your address is too far away for this store.", ar: "عنوانك بعيد جدًا عن هذا المتجر." },
  ],
} satisfies Record<string, readonly [Words, Words?]>;

/**
 * Does two jobs: it gives the code sent to the app, and having a key here is what makes a store
 * count as not open. A state left out, like "always", takes orders and is reported as "open".
 */
const statusCodes: Partial<Record<Hours, string>> = {
  closed: "closed",
  busy: "busy",
  tooFar: "not_serviceable",
};

export function operationalityOf(store: Store, language: Language): HTOperationality {
  // The cast allows for a missing second text: "always" has only one, and its details then become
  // an empty string.
  const [short, long] = hours[store.hours] as readonly [Words, Words?];
  return {
    isOperational: store.isOpen,
    operationalMsg: short[language],
    operationalMsgDetails: long?.[language] ?? "",
    operationalStatusCode: statusCodes[store.hours] ?? "open",
  };
}

interface Department {
  code: string;
  name: Words;
  icon: string;
}

/**
 * Takes the emoji's code points, joined by a hyphen where there are several, and stores the
 * picture address made from them.
 */
const department = (code: string, icon: string, en: string, ar: string): Department => ({
  code,
  icon: pictures.emoji(icon),
  name: { en, ar },
});

/**
 * Rows name these codes in plain text, so the compiler doesn't notice a row that names a
 * department missing here.
 */
export const departments: readonly Department[] = [
  department("groceries", "1f6d2", "Groceries", "بقالة"),
  department("greens", "1f96c", "Fruit and greens", "خضار وفواكه"),
  department("bakery", "1f950", "Bakery", "مخبوزات"),
  department("butcher", "1f969", "Butcher and fish", "لحوم وأسماك"),
  department("sweets", "1f370", "Sweets and coffee", "حلويات وقهوة"),
  department("pharmacy", "1f48a", "Pharmacy and care", "صيدلية وعناية"),
  department("pets", "1f43e", "Pets", "حيوانات أليفة"),
  department("kids", "1f9f8", "Toys and baby", "ألعاب وأطفال"),
  department("stationery", "270f-fe0f", "Stationery", "قرطاسية"),
  department("electronics", "1f50c", "Electronics", "إلكترونيات"),
  department("gifts", "1f490", "Gifts", "هدايا"),
];

/**
 * A store before it is split into branches. Departments and categories are lists parted by single
 * spaces, the distance is that of the first branch, and leaving out branches means there is just
 * one.
 */
type Row = readonly [
  code: string,
  en: string,
  ar: string,
  icon: string,
  departments: string,
  categories: string,
  kilometres: number,
  minOrder: number,
  hours: Hours,
  branches?: number,
];

const rows: readonly Row[] = [
  [
    "noor-corner",
    "Noor Corner Shop",
    "بقالة نور",
    "1f3ea",
    "groceries",
    "drinks snacks dairy fruit bakery staples cleaning personal",
    0.4,
    30,
    "always",
    4,
  ],
  [
    "palm-greens",
    "Palm Greengrocer",
    "خضار النخلة",
    "1f96c",
    "greens groceries",
    "fruit vegetables",
    0.7,
    0,
    "always",
    3,
  ],
  [
    "sabah-bakery",
    "Sabah Bakery",
    "مخبز صباح",
    "1f950",
    "bakery sweets",
    "bakery breakfast hot-drinks",
    1.1,
    20,
    "always",
    3,
  ],
  [
    "crescent-pharmacy",
    "Crescent Pharmacy",
    "صيدلية الهلال",
    "1f48a",
    "pharmacy",
    "personal baby-care skincare haircare",
    1.3,
    25,
    "always",
    4,
  ],
  [
    "harbour-fish",
    "Harbour Butcher and Fishmonger",
    "ملحمة ومسمكة المرفأ",
    "1f41f",
    "butcher",
    "meat cooking",
    1.6,
    50,
    "closed",
  ],
  [
    "cardamom-house",
    "Cardamom House",
    "بيت الهيل",
    "2615",
    "sweets gifts",
    "hot-drinks sweets breakfast",
    1.9,
    35,
    "always",
    3,
  ],
  ["happy-paws", "Happy Paws", "أقدام سعيدة", "1f43e", "pets", "pet-food pet-home", 2.2, 40, "always", 2],
  [
    "little-lantern",
    "The Little Lantern Toy Shop",
    "ألعاب الفانوس الصغير",
    "1f9f8",
    "kids gifts",
    "toys baby baby-care",
    2.6,
    50,
    "busy",
    2,
  ],
  [
    "ink-and-paper",
    "Ink and Paper",
    "حبر وورق",
    "270f-fe0f",
    "stationery",
    "stationery school reading",
    2.9,
    0,
    "always",
    2,
  ],
  [
    "spark-electrics",
    "Spark Electrics",
    "شرارة للإلكترونيات",
    "1f50c",
    "electronics",
    "phone-accessories audio gaming",
    3.4,
    60,
    "always",
    3,
  ],
  [
    "jasmine-gifts",
    "Jasmine Gifts",
    "هدايا الياسمين",
    "1f490",
    "gifts",
    "fragrance decor sweets",
    3.8,
    75,
    "always",
    2,
  ],
  [
    "night-owl",
    "Night Owl Market",
    "سوق بومة الليل",
    "1f989",
    "groceries",
    "drinks snacks sweets dairy personal cleaning",
    4.2,
    20,
    "always",
    3,
  ],
  [
    "desert-road",
    "Desert Road Farm Shop",
    "متجر مزرعة طريق الصحراء",
    "1f69c",
    "groceries greens",
    "vegetables fruit dairy",
    18.4,
    80,
    "tooFar",
  ],
];

/**
 * Codes as written in the rows, without a branch number; only the first branch of each is marked
 * as new.
 */
const newStores = ["palm-greens", "cardamom-house", "ink-and-paper"];

/**
 * Takes the branch number first, so that the result can be passed straight to flatMap over the
 * rows. Branch numbers start at 0 and the list below stops at 3, so a row can have four branches
 * at most.
 */
const open =
  (branch: number) =>
  (row: Row): Store[] => {
    const [code, en, ar, icon, inDepartments, categories, kilometres, minOrder, hour, branches = 1] = row;
    // An empty array vanishes in flatMap, which is how a row with fewer branches is skipped in the
    // later rounds.
    if (branch >= branches) return [];
    // Each further branch lies 1.7 km beyond the one before, rounded to one decimal. For
    // noor-corner, branch 1 is 0.4 + 1.7 = 2.1 km away, which gives 10 + 5 × 2 = 20 minutes.
    const way = Math.round((kilometres + branch * 1.7) * 10) / 10;
    // One branch that is closed or busy is enough to see it.
    const hoursHere: Hours = branch > 0 && hour === "busy" ? "always" : hour;
    // Only "busy" is lifted for later branches: little-lantern is busy, while little-lantern-2 is
    // open at 4.3 km and 30 minutes. A closed row given more branches would have all of them
    // closed.
    return [
      {
        code: branch > 0 ? `${code}-${branch + 1}` : code,
        name: { en, ar },
        image: pictures.emoji(icon),
        departments: inDepartments.split(" "),
        categories: categories.split(" "),
        kilometres: way,
        minOrder,
        minutes: 10 + 5 * Math.round(way),
        hours: hoursHere,
        isOpen: !(hoursHere in statusCodes),
        isNew: branch === 0 && newStores.includes(code),
      },
    ];
  };

/** The nearest first, and those that take no orders last. */
export const stores: readonly Store[] = [0, 1, 2, 3]
  .flatMap((branch) => rows.flatMap(open(branch)))
  .sort((one, other) => Number(other.isOpen) - Number(one.isOpen) || one.kilometres - other.kilometres);

/**
 * Accepts a value of whatever type straight from a request; the strict comparison finds nothing
 * for one that isn't a string.
 */
export const findStore = (code: unknown): Store | undefined => stores.find((store) => store.code === code);

/** The stores are wherever the customer is, and each in one of the nearest districts. */
export function areaOf({ kilometres }: Store, call: Call): string {
  // A chosen address goes before the pin on the map. With neither, every distance below is 0 and
  // the stable sort keeps the places in the order they came.
  const place = selectedAddress(call, "rerududire") ?? pinOf(call, "rerududire");
  const here = place && toDegrees(place);
  const near = placesIn(call.country)
    .map((one) => ({ name: one.name, way: here ? kilometresBetween(here, one) : 0 }))
    .sort((one, other) => one.way - other.way);
  // Every 2 km moves one district further out: 4.2 km gives index 2, the third nearest. The index
  // is held at the last district for far stores, and a country without places yields an empty
  // string.
  return near[Math.min(Math.floor(kilometres / 2), near.length - 1)]?.name[call.language] ?? "";
}
