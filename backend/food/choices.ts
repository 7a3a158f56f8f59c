/*
 * Turns a text table into a map from a code to a choice with its options, once, when the module
 * loads. The table is cut into blocks at each "# " line; `readChoice` reads the head of a block
 * and `readOption` each line below it. Options point to further choices by code alone, as the meal
 * does to its side and its drink, so whoever reads the map looks those up in turn.
 */
import { type Prices, priceAt } from "../catalog/prices";
import { slugOf } from "../catalog/symbols";
import type { Country, Words } from "../words";

/**
 * What can be chosen with dishes:
 *
 *     # code | fewest-most | most of one | English | Arabic | a word more | the same in Arabic
 *     price in dirhams | English | Arabic | marks
 *
 * Marks: "2" so many are chosen at first, "out" sold out, anything else the code of a choice that opens below.
 */
const table = `
# patty | 1-1 | 1 | Patties | عدد الشرائح
0 | Double | شريحتان | 1
12 | Triple | ثلاث شرائح
0 | Single, less hungry | شريحة واحدة

# burger-extras | 0-6 | 2 | Add something | أضف شيئًا | Up to six, some twice | حتى ستة، وبعضها مرتين
4 | Cheddar | شيدر
6 | Turkey bacon | بيكون ديك رومي
3 | Jalapeños | هالبينو
5 | Fried egg | بيضة مقلية
3 | Caramelised onions | بصل مكرمل
7 | Avocado | أفوكادو | out
4 | Smoked cheese | جبن مدخن
2 | Pickles | مخلل

# meal | 0-1 | 1 | Make it a meal | اجعلها وجبة
17 | With a side and a drink | مع طبق جانبي ومشروب | meal-side meal-drink

# meal-side | 1-1 | 1 | Your side | الطبق الجانبي
0 | Fries | بطاطس | 1
4 | Sweet potato fries | بطاطس حلوة
3 | Slaw | سلطة ملفوف

# meal-drink | 1-1 | 1 | Your drink | المشروب
0 | Cola | كولا
0 | Water | ماء
5 | Mint lemonade | ليموناضة بالنعناع
8 | Milkshake | ميلك شيك | out

# heat | 1-1 | 1 | How hot? | درجة الحرارة
0 | Mild | خفيف | 1
0 | Medium | متوسط
0 | Hot | حار

# dips | 0-3 | 3 | Dips | صلصات
2 | Garlic mayo | مايونيز بالثوم
2 | Smoky barbecue | باربكيو مدخن
2 | Hot honey | عسل حار

# pizza-size | 1-1 | 1 | Size | الحجم
0 | Medium, 28 cm | وسط، 28 سم | 1
14 | Large, 33 cm | كبير، 33 سم
26 | Family, 40 cm | عائلي، 40 سم

# pizza-crust | 1-1 | 1 | Crust | العجينة
0 | Neapolitan | نابولية | 1
0 | Thin and crisp | رقيقة ومقرمشة
9 | Filled with cheese | محشوة بالجبن | crust-cheese
6 | Without gluten | خالية من الغلوتين | out

# crust-cheese | 1-2 | 1 | Which cheese? | أي جبن؟ | One, or two together | واحد أو اثنان معًا
0 | Mozzarella | موزاريلا | 1
2 | Smoked provola | بروفولا مدخنة
3 | Cream cheese and chives | جبن كريمي وثوم معمر

# pizza-toppings | 0-6 | 2 | More toppings | إضافات | Up to six, some twice | حتى ستة، وبعضها مرتين
4 | Olives | زيتون
5 | Mushrooms | فطر
4 | Sweet peppers | فلفل حلو
7 | Beef pepperoni | بيبروني لحم
8 | Burrata | بوراتا
3 | Rocket | جرجير
4 | Artichokes | أرضي شوكي

# pasta-extras | 0-3 | 1 | Add something | أضف شيئًا
4 | Parmesan | بارميزان
10 | Grilled chicken | دجاج مشوي
14 | Prawns | روبيان

# grill-side | 1-1 | 1 | Served with | يقدم مع
0 | Rice | أرز | 1
0 | Fries | بطاطس
3 | Grilled vegetables | خضار مشوية

# sauces | 0-3 | 2 | Sauces | الصلصات
0 | Garlic | ثومية | 1
0 | Tahini | طحينة
1 | Shatta | شطة

# shawarma-bread | 1-1 | 1 | Bread | الخبز
0 | Markouk | مرقوق | 1
0 | Samoon | صمون
2 | Wholemeal | أسمر

# shawarma-extras | 0-4 | 1 | In the wrap | داخل الساندويش
0 | Pickles | مخلل | 1 out
0 | Tomato | طماطم | 1
3 | Cheese | جبن
3 | Fries inside | بطاطس بداخله

# rice-portion | 1-1 | 1 | Portion | الحصة
0 | For one | لشخص | 1
24 | For two | لشخصين
62 | A tray for four | صينية لأربعة

# koshary-extras | 0-4 | 2 | More on top | المزيد فوقه
3 | Crisp onions | بصل مقرمش
3 | Chickpeas | حمص
2 | Garlic vinegar | دقة

# bread | 0-4 | 4 | Bread | خبز
3 | Fresh flatbread | خبز طازج
5 | Garlic bread | خبز بالثوم

# sushi-extras | 0-4 | 2 | With it | معه
0 | Soy sauce | صلصة الصويا | 1
2 | Spicy mayo | مايونيز حار
2 | Pickled ginger | زنجبيل مخلل

# noodle-extras | 0-4 | 2 | In the bowl | في الطبق
5 | Soft egg | بيضة طرية
4 | Bok choy | بوك تشوي
9 | More meat | لحم إضافي

# bowl-base | 1-1 | 1 | Base | الأساس
0 | Quinoa | كينوا | 1
0 | Brown rice | أرز بني
0 | Greens | خضار ورقية

# bowl-toppings | 2-4 | 1 | Toppings | الإضافات | Choose two to four | اختر من اثنين إلى أربعة
0 | Roasted pumpkin | قرع مشوي
0 | Edamame | إدامامي
0 | Beetroot | شمندر
0 | Pickled onions | بصل مخلل
4 | Halloumi | حلوم

# bowl-dressing | 1-1 | 1 | Dressing | الصلصة
0 | Lemon and olive oil | ليمون وزيت الزيتون | 1
0 | Tahini | طحينة
0 | Honey mustard | خردل بالعسل

# pancake-toppings | 0-3 | 1 | On top | فوقها
6 | Berries | توت
5 | Banana and dates | موز وتمر
4 | Whipped cream | كريمة مخفوقة

# cup-size | 1-1 | 1 | Size | الحجم
0 | Regular | عادي | 1
4 | Large | كبير

# milk | 1-1 | 1 | Milk | الحليب
0 | Fresh | طازج | 1
0 | Skimmed | خالي الدسم
4 | Oat | شوفان | out
4 | Almond | لوز

# syrup | 0-2 | 2 | A little sweeter | أحلى قليلًا
3 | Vanilla | فانيليا
3 | Hazelnut | بندق

# ice-cream | 2-2 | 2 | Two scoops | كرتان | Of one kind or of two | من نوع واحد أو اثنين
0 | Saffron | زعفران | 2
0 | Pistachio | فستق
0 | Dates | تمر
2 | Mango | مانجو

# cake-size | 1-1 | 1 | For how many? | لكم شخص؟
0 | Eight | ثمانية | 1
60 | Sixteen | ستة عشر
`;

export interface Option {
  /**
   * Made from the choice's code and the English name, so rewording an option in the table can
   * change its code. The first part keeps options of the same name apart, such as the pickles for
   * burgers and for shawarma.
   */
  code: string;
  name: Words;
  price: Record<Country, Prices>;
  /**
   * How many are chosen at first, 0 without a digit among the marks. Saffron starts with 2, which
   * already fills the two scoops that are asked for.
   */
  chosen: number;
  isOut: boolean;
  /** What can be chosen with the option itself. */
  choices: string[];
}

/**
 * `fewest` and `most` count over all options together, `mostOfOne` for a single one. The burger
 * extras, "0-6" and 2, allow six in all but no more than two of the same; a `fewest` of 0 makes
 * the choice optional.
 */
export interface Choice {
  code: string;
  name: Words;
  /**
   * Set only if the table has the text in both languages.
   */
  about?: Words;
  fewest: number;
  most: number;
  mostOfOne: number;
  options: Option[];
}

/**
 * Empty cells stay as empty strings, so the cells behind them keep their position.
 */
const cellsOf = (line: string) => line.split("|").map((cell) => cell.trim());

function readOption(line: string, choice: string): Option {
  // Cells missing at the end of a line become empty. The triple patty has no marks, so it is not
  // chosen at first, not sold out and opens nothing.
  const [price, en = "", ar = "", marks = ""] = cellsOf(line);
  // Splitting an empty string gives one empty word. Without the filter it would end up in
  // `choices` as a code that doesn't exist.
  const words = marks.split(" ").filter(Boolean);
  // The marks can stand in any order: "1 out" gives a `chosen` of 1 and a sold-out option. Only a
  // single digit is a number, so "12" would be read as the code of a choice.
  return {
    code: `${choice}.${slugOf(en)}`,
    name: { en, ar },
    price: priceAt(Number(price), 0, "foodRate"),
    chosen: Number(words.find((word) => /^\d$/.test(word)) ?? 0),
    isOut: words.includes("out"),
    choices: words.filter((word) => word !== "out" && !/^\d$/.test(word)),
  };
}

function readChoice(text: string): Choice {
  // The trim matters: the blank line between two blocks belongs to the end of the first, and would
  // otherwise be read as a nameless option with the price 0.
  const [head = "", ...lines] = text.trim().split("\n");
  // Cuts off "# ", which the split at the bottom leaves at the start of each block.
  const [code = "", limits = "", mostOfOne, en = "", ar = "", aboutEn, aboutAr] = cellsOf(head.slice(2));
  // "2-4" becomes 2 and 4. Both ends have to be written, since a missing `most` would count as 0.
  const [fewest = 0, most = 0] = limits.split("-").map(Number);
  return {
    code,
    name: { en, ar },
    about: aboutEn && aboutAr ? { en: aboutEn, ar: aboutAr } : undefined,
    fewest,
    most,
    mostOfOne: Number(mostOfOne),
    options: lines.map((line) => readOption(line, code)),
  };
}

/**
 * The lookahead splits before each "# " without swallowing it. The map keeps the order of the
 * table, and if a code is used twice the later block wins.
 */
export const choices = new Map(
  table
    .trim()
    .split(/\n(?=# )/)
    .map(readChoice)
    .map((choice) => [choice.code, choice]),
);
