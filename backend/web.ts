/*
 * Serves the shop's articles as whole HTML pages for the app's web view, and answers what a shared
 * link opens. A request goes to the handler made by show, which settles the language; article then
 * looks the text up by name, and webPage wraps it in markup, style and a small script that talks
 * to the app. The routes are built from the articles table, with a few more addresses that lead to
 * the same texts. Nothing is kept between requests.
 */
import { type Handler, isRecord, json, type Routes, readJson } from "./http";
import { sizeGuide } from "./sizeGuide";
import type { Language, Words } from "./words";

/**
 * Each key is also an address: "returns" is served at /returns without any further entry, and
 * renaming a key moves its page. The routes at the end name some of the keys as plain strings,
 * which the compiler doesn't check against this table, so a key renamed here must be renamed there
 * too. Title and text go into the page as they stand, so a character such as & or < has to be
 * written as HTML wants it. Both languages are compulsory.
 */
export const articles: Record<string, { title: Words; text: Words }> = {
  returns: {
    title: { en: "Returns", ar: "الإرجاع" },
    text: {
      en: "<p>Changed your mind? Send it back within <b>15 days</b>, free of charge.</p><ol><li>Open your order and choose what to return.</li><li>Hand the parcel to our driver.</li><li>Your money is back within three days.</li></ol>",
      ar: "<p>غيّرت رأيك؟ أعد المنتج خلال <b>15 يومًا</b> مجانًا.</p><ol><li>افتح طلبك واختر ما تريد إرجاعه.</li><li>سلّم الطرد إلى المندوب.</li><li>تستعيد أموالك خلال ثلاثة أيام.</li></ol>",
    },
  },
  "return-policy": {
    title: { en: "Free returns", ar: "الإرجاع المجاني" },
    text: {
      en: "<p>Most goods can go back within <b>15 days</b>, free of charge. Open your order, choose what to return, and hand the parcel to our driver.</p><p>For reasons of hygiene we can't take back make-up, skincare, fragrances and food.</p>",
      ar: "<p>يمكن إرجاع معظم المنتجات خلال <b>15 يومًا</b> مجانًا. افتح طلبك واختر ما تريد إرجاعه وسلّم الطرد إلى المندوب.</p><p>لأسباب صحية لا يمكننا استعادة المكياج ومستحضرات البشرة والعطور والأطعمة.</p>",
    },
  },
  "warranty-policy": {
    title: { en: "Warranty", ar: "الضمان" },
    text: {
      en: "<p>If it breaks within a year, we mend it, replace it or give your money back. Keep the box and tell us from your order.</p>",
      ar: "<p>إن تعطل خلال سنة أصلحناه أو استبدلناه أو أعدنا أموالك. احتفظ بالعلبة وأخبرنا من صفحة طلبك.</p>",
    },
  },
  "size-guide": sizeGuide,
  lockers: {
    title: { en: "Collect from a locker", ar: "الاستلام من خزانة" },
    text: {
      en: "<p>Choose a locker when you check out. We send you a code when your parcel is there, and keep it for <b>three days</b>.</p>",
      ar: "<p>اختر خزانة عند إتمام الشراء. نرسل إليك رمزًا عند وصول طردك، ونحتفظ به <b>ثلاثة أيام</b>.</p>",
    },
  },
  protection: {
    title: { en: "Accident protection", ar: "حماية من الحوادث" },
    text: {
      en: "<p>Drops, spills and cracked screens: we mend your device once a year, free of charge.</p>",
      ar: "<p>السقوط وانسكاب السوائل وتشقق الشاشة: نصلح جهازك مرة في السنة مجانًا.</p>",
    },
  },
  "zarn-card": {
    title: { en: "The Zarn card", ar: "بطاقة زارن" },
    text: {
      en: "<p>Pay with it here and <b>5%</b> comes back to you as credit, a week after your parcel.</p>",
      ar: "<p>ادفع بها لدينا ليعود إليك <b>5%</b> رصيدًا بعد أسبوع من وصول طردك.</p>",
    },
  },
  delivery: {
    title: { en: "Delivery", ar: "التوصيل" },
    text: {
      en: "<p>Express goods arrive <b>tomorrow</b>. A seller's own parcels take two to six days.</p>",
      ar: "<p>تصل منتجات التوصيل السريع <b>غدًا</b>، وتستغرق طرود البائعين من يومين إلى ستة أيام.</p>",
    },
  },
  terms: {
    title: { en: "Terms of use", ar: "شروط الاستخدام" },
    text: {
      en: "<p>Be kind, pay for what you order, and keep your password to yourself.</p>",
      ar: "<p>كن لطيفًا وادفع ثمن ما تطلبه واحتفظ بكلمة مرورك لنفسك.</p>",
    },
  },
  "terms-of-sale": {
    title: { en: "Terms of sale", ar: "شروط البيع" },
    text: {
      en: "<p>You pay what your order says, in the way that you chose. What comes by itself is charged on the day it is packed, and you can stop it until then.</p>",
      ar: "<p>تدفع المبلغ المذكور في طلبك وبالطريقة التي اخترتها. أما ما يصلك تلقائيًا فيُخصم ثمنه يوم تجهيزه، ويمكنك إيقافه حتى ذلك الحين.</p>",
    },
  },
  privacy: {
    title: { en: "Privacy", ar: "الخصوصية" },
    text: {
      en: "<p>We use your data to deliver your orders, and for nothing that you haven't agreed to.</p>",
      ar: "<p>نستخدم بياناتك لتوصيل طلباتك، ولا نستخدمها في شيء لم توافق عليه.</p>",
    },
  },
  instalments: {
    title: { en: "Pay in parts", ar: "ادفع على دفعات" },
    text: {
      en: "<p>Choose it at the checkout. The first part is due today, the others month by month. No interest, no fees when you pay on time.</p>",
      ar: "<p>اختره عند الدفع. الدفعة الأولى اليوم والباقي شهرًا بعد شهر، بلا فوائد ولا رسوم عند السداد في الموعد.</p>",
    },
  },
  "bank-transfer-web": {
    title: { en: "Your transfer to the bank", ar: "تحويلك إلى البنك" },
    text: {
      en: "<p>Your credits are on their way.</p><ol><li>We check your request within a day, and tell you by mail.</li><li>Your bank then takes two to five working days.</li><li>If your bank sends the money back, it returns to your credits.</li></ol><p>You can follow it under <b>Credits, Transfers</b>.</p>",
      ar: "<p>رصيدك في الطريق إلى البنك.</p><ol><li>نراجع طلبك خلال يوم ونخبرك بالبريد.</li><li>يستغرق البنك بعدها من يومين إلى خمسة أيام عمل.</li><li>إن أعاد البنك المبلغ عاد إلى رصيدك.</li></ol><p>تابع التحويل من <b>الرصيد، التحويلات</b>.</p>",
    },
  },
  "credit-history": {
    title: { en: "Older credits", ar: "الرصيد القديم" },
    text: {
      en: "<p>The app shows the last two years. For anything older, write to us from Help: we send you the whole list by mail.</p>",
      ar: "<p>يعرض التطبيق آخر سنتين. لما هو أقدم، راسلنا من صفحة المساعدة لنرسل إليك القائمة كاملة بالبريد.</p>",
    },
  },
  "gift-card-questions": {
    title: { en: "Gift cards, explained", ar: "كل شيء عن بطاقات الهدايا" },
    text: {
      en: "<p>A card is good for <b>a year</b> and for everything we sell.</p><ul><li>Its code comes by mail, and stands in your order too.</li><li>Enter the code under Credits: the whole value is yours at once.</li><li>Up to ten cards fit in one order.</li><li>A card that was sent can't be given back.</li></ul>",
      ar: "<p>البطاقة صالحة <b>سنة</b> ولكل ما نبيعه.</p><ul><li>يصل الرمز بالبريد ويظهر في طلبك أيضًا.</li><li>أدخل الرمز في صفحة الرصيد لتصبح القيمة كلها لك فورًا.</li><li>يتسع الطلب لعشر بطاقات.</li><li>لا يمكن إرجاع بطاقة أُرسلت.</li></ul>",
    },
  },
  "gift-card-terms": {
    title: { en: "Terms of our gift cards", ar: "شروط بطاقات الهدايا" },
    text: {
      en: "<p>A gift card is worth what it says, in the country where it was bought. It isn't paid out, and it ends a year after it was bought. Keep its code like money.</p>",
      ar: "<p>قيمة البطاقة هي المكتوبة عليها، في البلد الذي اشتُريت فيه. لا تُصرف نقدًا وتنتهي بعد سنة من شرائها. احفظ رمزها كما تحفظ نقودك.</p>",
    },
  },
  raffle: {
    title: { en: "The raffle", ar: "السحب" },
    text: {
      en: "<p>Every order with the raffle's code is a ticket. We draw <b>one winner a week</b> and call them.</p>",
      ar: "<p>كل طلب برمز السحب تذكرة. نسحب <b>فائزًا كل أسبوع</b> ونتصل به.</p>",
    },
  },
  "bank-offers": {
    title: { en: "Bank offers", ar: "عروض البنوك" },
    text: {
      en: "<p>Pay with a card of the bank that makes the offer. The bank gives your money back <b>within a month</b>, once per customer.</p>",
      ar: "<p>ادفع ببطاقة البنك صاحب العرض. يعيد البنك المبلغ <b>خلال شهر</b>، مرة واحدة لكل عميل.</p>",
    },
  },
  touchpoints: {
    title: { en: "TouchPoints", ar: "نقاط تاتش بوينتس" },
    text: {
      en: "<p>A hundred points are worth <b>one dirham</b>. Your bank takes them off your card once you have confirmed a payment, and gives them back if the order is cancelled.</p>",
      ar: "<p>كل مئة نقطة تساوي <b>درهمًا واحدًا</b>. يخصمها البنك من بطاقتك بعد تأكيد الدفع، ويعيدها إن أُلغي الطلب.</p>",
    },
  },
  gifts: {
    title: { en: "A gift with your order", ar: "هدية مع طلبك" },
    text: {
      en: "<p>Large carts come with a gift of your choice. It travels in the same parcel.</p>",
      ar: "<p>مع العربات الكبيرة هدية تختارها بنفسك، تصلك في الطرد نفسه.</p>",
    },
  },
  "credit-card": {
    title: { en: "The zarn credit card", ar: "بطاقة زارن الائتمانية" },
    text: {
      en: "<p>It costs nothing, and gives back <b>5%</b> of what you buy here and 1% of everything else.</p>",
      ar: "<p>بلا رسوم، وتعيد إليك <b>5%</b> من مشترياتك هنا و1% من كل ما عداها.</p>",
    },
  },
  video: {
    title: { en: "A minute in the shop", ar: "دقيقة في المتجر" },
    text: {
      en: '<video src="video/showreel.mp4" controls playsinline muted loop autoplay></video>',
      ar: '<video src="video/showreel.mp4" controls playsinline muted loop autoplay></video>',
    },
  },
};

/**
 * Goes into the head of every page. The last two rules apply only where the body holds a video:
 * the padding goes, and all but the film is hidden, heading and link included. They are hidden and
 * not left out, so the script still finds the link by its id. A video nested in another element
 * would vanish along with its parent, which is why the article's text has to be the bare video
 * tag.
 */
const style = `
  body { font: 16px/1.6 system-ui, sans-serif; margin: 0; padding: 24px 20px; color: #1d1e24; max-width: 640px }
  h1 { font-size: 24px; margin: 0 0 12px }
  h2 { font-size: 18px; margin: 24px 0 4px }
  li { margin: 8px 0 }
  a { color: #2f56c9 }
  video { width: 100%; border-radius: 12px; display: block }
  /* A film has the page to itself. */
  body:has(video) { padding: 0 }
  body:has(video) :not(video) { display: none }
`;

/** A page for the app's web view. Its link tells the app which page of the shop to open. */
export function webPage(title: string, text: string, language: Language): string {
  // A word for each Language, picked by key: a language added to that type won't compile here
  // until it has its own text.
  const back = { en: "See today's deals", ar: "شاهد عروض اليوم" }[language];
  // Title and text are placed without escaping, so callers must hand over finished HTML. Arabic
  // turns the whole page from right to left by dir, which the style needn't know about. In the
  // script, tell posts JSON to the app and does nothing where ReactNativeWebView is absent, as in
  // a plain browser. The page first reports that it has no way back. A tap on the link is then
  // kept from loading /deals in the web view and sent to the app as a message instead, so the id
  // "deals" must stay the same in the link and in the script.
  return `<!doctype html>
<html lang="${language}" dir="${language === "ar" ? "rtl" : "ltr"}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width,initial-scale=1">
<title>${title}</title>
<style>${style}</style>
<body>
<h1>${title}</h1>
${text}
<p><a href="/deals" id="deals">${back}</a></p>
<script>
  const tell = (message) => window.ReactNativeWebView?.postMessage(JSON.stringify(message));
  tell({ canGoBack: false });
  document.getElementById("deals").addEventListener("click", (event) => {
    event.preventDefault();
    tell({ action: "presentDynamicLoader", url: "/deals" });
  });
</script>
</body>
</html>`;
}

/**
 * Gives the finished page, or undefined for a name that isn't in the table, so the caller decides
 * what a missing article means.
 */
export function article(name: string, language: Language): string | undefined {
  // Asks for the table's own keys only. A plain lookup of a name such as "constructor" would find
  // what every object inherits and go on with something that has no title.
  const found = Object.hasOwn(articles, name) ? articles[name] : undefined;
  // An undefined article is passed on as it is, before its title could be read.
  return found && webPage(found.title[language], found.text[language], language);
}

/** Some pages have an address of their own in each language. */
const show =
  (name: string, own?: Language): Handler =>
  ({ language, query, headers }) => {
    // A web view asks like any browser, without the app's own header.
    const wish = own ?? query.get("lang") ?? headers["x-locale"] ?? headers["accept-language"] ?? "";
    // The first wish that is present counts: the route's own language, then lang in the address,
    // then the two headers. An accept-language of "ar-AE,en;q=0.8" starts with ar and gives
    // Arabic. One of "en,ar;q=0.8" doesn't, though it mentions Arabic, and falls back to the
    // language of the call. One address can thus answer in either language, and no-store keeps a
    // copy in one from being shown to somebody who wants the other. The empty body stands in for a
    // name without an article.
    return {
      status: 200,
      headers: { "content-type": "text/html; charset=utf-8", "cache-control": "no-store" },
      body: article(name, wish.startsWith("ar") ? "ar" : language) ?? "",
    };
  };

/**
 * Later entries win over earlier ones with the same key, so an address written out below would
 * replace an article's own. The flatMap turns three documents into six routes: terms_of_use
 * becomes /docs/terms_of_use.html and /ar/docs/terms_of_use.html, both showing "terms", the second
 * of them in Arabic whatever the request says. The film's source is a relative path, which works
 * at /video and /hajj-live alike because both lie directly under the root; from a deeper address
 * it would point elsewhere.
 */
export const routes: Routes = {
  ...Object.fromEntries(Object.keys(articles).map((name) => [`GET /${name}`, show(name)])),
  /** How two providers divide a price. */
  "GET /promos/product-page/installments/en/": show("instalments"),
  "GET /promos/product-page/installments/ar/": show("instalments"),
  "GET /widget-v2/tamara-widget.html": show("instalments"),
  /** What hastio's customers agree to, and where they find help. */
  ...Object.fromEntries(
    Object.entries({
      terms_of_sale: "return-policy",
      terms_of_use: "terms",
      privacy_policy: "privacy",
    }).flatMap(([page, name]) => [
      [`GET /docs/${page}.html`, show(name, "en")],
      [`GET /ar/docs/${page}.html`, show(name, "ar")],
    ]),
  ),
  "GET /": show("delivery"),
  /** The player of the live broadcast. */
  "GET /hajj-live": show("video"),
  /** Tells the attribution service what a shared link opens; here links open what they say. */
  "POST /_svc/com-app/_deeplink": (call) => {
    // The body can be any JSON, so it is checked to be a record before url is read from it.
    const body = readJson(call);
    // The link comes back unchanged: { url: "/deals" } is answered with the same object, and other
    // fields are dropped. A body that is no record, or whose url is missing or no string, gets an
    // empty object and not an error.
    return json(isRecord(body) && typeof body.url === "string" ? { url: body.url } : {});
  },
};
