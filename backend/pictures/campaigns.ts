/*
 * Holds the advertising campaigns as plain data: palette, symbols, link and words in English and
 * Arabic. Each entry goes through one helper, which turns compact positional arguments into the
 * object that a poster is drawn from. Other modules look a campaign up by its key, as the animated
 * banners do, and the type of those keys is derived from the table itself. Both imports are types
 * only, so loading this module draws nothing and pulls in neither palettes nor posters.
 */
import type { PaletteName } from "./palettes";
import type { Poster } from "./posters";

/**
 * A campaign can be handed to the poster drawing as it is, since it has all that a poster has; the
 * link is for whoever shows the picture. Animations spread a campaign and replace its symbols,
 * which leaves the shared entry here unchanged.
 */
export interface Campaign extends Poster {
  /**
   * Either a path such as "/deals", which names no host, or a full address for the campaigns that
   * lead to one of the three hosts below.
   */
  link: string;
}

/**
 * These hosts end without a slash, so an entry adds its own: `${daily}/` is the front page.
 */
const daily = "https://daily.zarn.example";
const food = "https://food.zarn.example";
const instant = "https://quickos.zarn.example";

/**
 * The arguments go by position, so a button can only follow a line; a campaign that wants a button
 * alone would have to pass undefined for the line. The symbols come as one string and are split at
 * single spaces: "👑 🎁" gives two symbols, while a doubled space would add an empty one between
 * them. The English text comes first in each pair, and swapping the two still compiles, because
 * both are strings.
 */
function campaign(
  palette: PaletteName,
  symbols: string,
  link: string,
  title: [en: string, ar: string],
  line?: [en: string, ar: string],
  button?: [en: string, ar: string],
): Campaign {
  // A missing pair stays undefined instead of becoming an object with empty words, so a poster
  // without a line or button can be told from one with them. Each call makes a new object, so
  // campaigns that share a button's words don't share the object that holds them.
  const words = (pair?: [string, string]) => pair && { en: pair[0], ar: pair[1] };
  return {
    palette,
    symbols: symbols.split(" "),
    link,
    title: { en: title[0], ar: title[1] },
    line: words(line),
    button: words(button),
  };
}

/**
 * The tuple type is needed: without it TypeScript would infer an array of strings of unknown
 * length, which the helper doesn't accept as a pair.
 */
const shopNow: [string, string] = ["Shop now", "تسوّق الآن"];
const orderNow: [string, string] = ["Order now", "اطلب الآن"];

/** What the shop advertises. Pages draw each of them in the shape they need. */
export const campaigns = {
  "big-weekend": campaign(
    "sun",
    "🛍️ 🎧 🎁",
    "/deals",
    ["The Big Weekend", "عطلة التوفير الكبرى"],
    ["Up to 60% off, today and tomorrow", "خصومات تصل إلى 60% اليوم وغدًا"],
    shopNow,
  ),
  "new-phones": campaign(
    "sea",
    "📱 🔋 🎧",
    "/mobiles",
    ["Phones that last all day", "جوالات ترافقك طوال اليوم"],
    ["New in, with a free charger", "وصلت حديثًا مع شاحن مجاني"],
    shopNow,
  ),
  "calm-home": campaign(
    "palm",
    "🛋️ 🪴 🕯️",
    "/home",
    ["Make room for calm", "بيتك، راحتك"],
    ["Sofas, lights and little trees", "أرائك وإضاءة ونباتات"],
    shopNow,
  ),
  "oud-season": campaign(
    "sand",
    "🪔 🌹 🪵",
    "/fragrance",
    ["The season of oud", "موسم العود"],
    ["Perfume oils, bakhoor and roses", "دهن عود وبخور وورد"],
    shopNow,
  ),
  "back-to-school": campaign(
    "coral",
    "🎒 🖍️ 📐",
    "/school",
    ["Back to school, sorted", "جاهزون للمدرسة"],
    ["Bags, pens and lunch boxes", "حقائب وأقلام وعلب غداء"],
    shopNow,
  ),
  "game-night": campaign(
    "night",
    "🎮 🕹️ 🍿",
    "/gaming",
    ["Game night starts here", "ليلة اللعب تبدأ هنا"],
    ["Controllers, headsets and classics", "أيدي تحكم وسماعات وألعاب كلاسيكية"],
    shopNow,
  ),
  "run-club": campaign(
    "rose",
    "👟 ⌚ 🧢",
    "/men-shoes",
    ["Run further, land softer", "اركض أبعد براحة أكبر"],
    ["Shoes and watches for every pace", "أحذية وساعات لكل سرعة"],
    shopNow,
  ),
  "little-ones": campaign(
    "plum",
    "🧸 🍼 🧩",
    "/kids",
    ["Small people, big smiles", "ابتسامات كبيرة للصغار"],
    ["Toys and baby care", "ألعاب ومستلزمات الرضع"],
    shopNow,
  ),
  "under-open-sky": campaign(
    "sand",
    "⛺ 🏕️ 🧭",
    "/outdoor",
    ["Out under the stars", "ليالٍ تحت النجوم"],
    ["Everything for the desert weekend", "كل ما تحتاجه لعطلة في البر"],
    shopNow,
  ),
  "free-delivery": campaign(
    "palm",
    "🚚 📦",
    "/free-delivery",
    ["Thousands of items ship free", "آلاف المنتجات بتوصيل مجاني"],
    ["On electronics, fashion and home", "إلكترونيات وأزياء ومنزل"],
  ),
  "members-save": campaign(
    "plum",
    "👑 🎁",
    "/zarnone",
    ["Members save on every order", "الأعضاء يوفرون في كل طلب"],
    ["Try Zarn One free for 30 days", "جرّب زارن ون مجانًا لمدة 30 يومًا"],
  ),
  "fresh-within-the-hour": campaign(
    "palm",
    "🥑 🍓 🥖",
    `${daily}/`,
    ["Fresh groceries, picked today", "خضار وفواكه قُطفت اليوم"],
    ["Open Daily", "افتح ديلي"],
    shopNow,
  ),
  "hungry-now": campaign(
    "rose",
    "🍔 🍕 🥤",
    `${food}/`,
    ["Hungry? Dinner is 25 minutes away", "جائع؟ العشاء على بعد 25 دقيقة"],
    ["Open Food", "افتح فود"],
    orderNow,
  ),
  "in-fifteen": campaign(
    "plum",
    "🛵 🍦 🔋",
    `${instant}/`,
    ["Forgot something? 15 minutes", "نسيت شيئًا؟ 15 دقيقة"],
    ["Open Instant", "افتح إنستانت"],
    orderNow,
  ),
  "find-by-photo": campaign(
    "sea",
    "📸 🔍",
    "/search",
    ["Seen it? Snap it.", "أعجبك؟ صوّره."],
    ["Search with a photo", "ابحث بالصورة"],
  ),
  // What brands pay for.
  "tavrix-sound": campaign(
    "sea",
    "🎧 🎵 🔊",
    "/store/tavrix",
    ["Hear every note", "اسمع كل نغمة"],
    ["Tavrix headphones for long days", "سماعات تافريكس لأيامك الطويلة"],
    shopNow,
  ),
  "stridezo-road": campaign(
    "night",
    "👟 🧢 ⌚",
    "/store/stridezo",
    ["The road is calling", "الطريق يناديك"],
    ["New from Stridezo, in every size", "جديد سترايدزو بكل المقاسات"],
    shopNow,
  ),
  "flash-hour": campaign(
    "night",
    "⚡ ⏰ 🎧",
    "/deals",
    ["Flash hour", "ساعة العروض"],
    ["Prices drop every evening", "الأسعار تنخفض كل مساء"],
    shopNow,
  ),
  "tea-time": campaign(
    "sand",
    "🫖 🍪 🍯",
    "/hot-drinks",
    ["Karak o'clock", "حان وقت الكرك"],
    ["Tea, coffee and sweets", "شاي وقهوة وحلوى"],
    shopNow,
  ),
  "market-morning": campaign(
    "palm",
    "🍅 🥬 🥕",
    "/vegetables",
    ["Straight from the morning market", "من سوق الصباح مباشرة"],
    ["Vegetables at their best price", "خضروات بأفضل الأسعار"],
    shopNow,
  ),
  "fruit-basket": campaign(
    "coral",
    "🥭 🍓 🍍",
    "/fruit",
    ["The sweetest week", "أحلى أسبوع"],
    ["Mangoes and berries are in", "وصل المانجو والتوت"],
    shopNow,
  ),
  "breakfast-table": campaign(
    "sun",
    "🥐 🍳 ☕",
    "/breakfast",
    ["A better breakfast", "فطور أفضل"],
    ["Bread, eggs and honey by 8 am", "خبز وبيض وعسل قبل الثامنة"],
    shopNow,
  ),
  "grill-night": campaign(
    "rose",
    "🥩 🌽 🍖",
    "/meat",
    ["Light the grill", "أشعل الشواية"],
    ["Cuts from our own butcher", "قطع من جزارنا"],
    shopNow,
  ),
  "clean-sweep": campaign(
    "sea",
    "🧺 🧽 🫧",
    "/cleaning",
    ["A fresh start at home", "بداية منعشة في البيت"],
    ["Buy 2, save 20%", "اشترِ 2 ووفّر 20%"],
    shopNow,
  ),
  "movie-night": campaign(
    "night",
    "🍿 🥤 🍫",
    "/snacks",
    ["Movie night, sorted", "سهرة الفيلم جاهزة"],
    ["Snacks at your door before the trailer ends", "مسليات عند بابك قبل أن يبدأ الفيلم"],
    orderNow,
  ),
  "cool-down": campaign(
    "sea",
    "🍦 🧊 🍉",
    "/sweets",
    ["Cool down", "برّد على قلبك"],
    ["Ice cream that arrives frozen", "آيس كريم يصل مجمدًا"],
    orderNow,
  ),
  "little-things": campaign(
    "palm",
    "🔋 💡 🩹",
    "/care",
    ["The little things", "الأشياء الصغيرة"],
    ["Batteries, bulbs and plasters, now", "بطاريات ولمبات ولاصقات، الآن"],
    orderNow,
  ),
  "lunch-for-less": campaign(
    "sun",
    "🥙 🥗 🍟",
    "/offers",
    ["Lunch for less", "غداء بسعر أقل"],
    ["Up to 40% off near you", "خصم يصل إلى 40% بالقرب منك"],
    orderNow,
  ),
  "sweet-tooth": campaign(
    "rose",
    "🍰 🍨 🧁",
    "/sweets-house",
    ["Save room for dessert", "اترك مكانًا للحلى"],
    ["Kunafa, gelato and more", "كنافة وجيلاتو والمزيد"],
    orderNow,
  ),
  "rice-feast": campaign(
    "sand",
    "🍛 🍖 🫓",
    "/mandi",
    ["A feast for everyone", "وليمة للجميع"],
    ["Mandi, kabsa and machboos", "مندي وكبسة ومجبوس"],
    orderNow,
  ),
  "morning-brew": campaign(
    "coral",
    "☕ 🥐 🧇",
    "/coffee-house",
    ["Good morning, coffee", "صباح القهوة"],
    ["Delivered hot from 6 am", "تصلك ساخنة من السادسة صباحًا"],
    orderNow,
  ),
  "free-rides": campaign(
    "plum",
    "🛵 🎟️",
    "/offers",
    ["First three deliveries on us", "أول ثلاث توصيلات علينا"],
    ["No code needed", "بدون رمز"],
  ),
  "reward-coffee": campaign("coral", "☕", "/offers", ["Free coffee", "قهوة مجانية"]),
  "reward-fries": campaign("sun", "🍟", "/offers", ["Free fries", "بطاطس مجانية"]),
  "reward-dessert": campaign("rose", "🍰", "/offers", ["Free dessert", "حلى مجاني"]),
  "reward-dinner": campaign("plum", "🍕", "/offers", ["Half-price dinner", "عشاء بنصف السعر"]),
  "corner-shops": campaign(
    "coral",
    "🏪 🛍️ 🥖",
    "/",
    ["Your street, delivered", "حيّك يصل إليك"],
    ["Shops you know, in 30 minutes", "متاجر تعرفها خلال 30 دقيقة"],
    shopNow,
  ),
} satisfies Record<string, Campaign>;

/**
 * The table is checked with "satisfies" rather than annotated as a record, so its keys stay
 * literal and this is a union of the names above. Renaming or removing a campaign therefore breaks
 * the build wherever the old name is typed as a CampaignName, such as in the scenes of the
 * animations.
 */
export type CampaignName = keyof typeof campaigns;
