/*
 * Builds the two small HTML pages that explain the wheel, its steps and its terms. Both hand their
 * lines in two languages to steps, which picks one language by the tag from the path and wraps the
 * lines in a complete page with its style inside.
 */
import type { BackendAnswer } from "../http";
import type { Language } from "../words";

/**
 * The native numbers are switched off, and a CSS counter draws them in circles instead, so a
 * line's number follows from its place in the array.
 */
const style = `
  body { margin: 0; padding: 8px 20px 40px; font: 17px/1.5 system-ui, sans-serif; color: #161a22; background: #f5e309 }
  ol { list-style: none; margin: 0; padding: 0; counter-reset: step }
  li { margin: 0 0 16px; padding: 20px; border-radius: 20px; background: #fff; counter-increment: step }
  li::before {
    content: counter(step); display: grid; place-items: center; width: 32px; height: 32px; margin-bottom: 10px;
    border-radius: 50%; font-weight: 700; color: #fff; background: #161a22
  }
`;

/** A numbered list on the wheel's yellow. */
function steps(lines: Record<Language, readonly string[]>, tag: string): BackendAnswer {
  // Anything but exactly "ar" gives English, so an unknown tag still gets a page, and the tag
  // itself is never written into the HTML.
  const language = tag === "ar" ? "ar" : "en";
  return {
    status: 200,
    headers: { "content-type": "text/html; charset=utf-8", "cache-control": "no-store" },
    body: `<!doctype html>
<html lang="${language}" dir="${language === "ar" ? "rtl" : "ltr"}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width,initial-scale=1">
<title>Spin &amp; Win</title>
<style>${style}</style>
<ol>${lines[language].map((line) => `<li>${line}</li>`).join("")}</ol>
</html>`,
  };
}

/**
 * The lines go into the page as markup, which is why they may hold tags; a literal "&" or "<" has
 * to be written as an entity. "Three spins" is plain text and must be changed together with
 * spinsAtOnce.
 */
export const howToPlay = (tag: string) =>
  steps(
    {
      en: [
        "<b>Press “Spin now”.</b> You have three spins, and new ones when the clock has run out.",
        "<b>Watch it turn.</b> Where it stops is yours.",
        "<b>Copy your coupon.</b> It waits under “My rewards” until you need it.",
      ],
      ar: [
        "<b>اضغط «أدر العجلة».</b> لديك ثلاث محاولات، وتأتي محاولات جديدة عند انتهاء العد.",
        "<b>شاهدها تدور.</b> ما تتوقف عنده لك.",
        "<b>انسخ قسيمتك.</b> تجدها في «جوائزي» متى احتجت إليها.",
      ],
    },
    tag,
  );

/**
 * The 30 days are written out by hand and have to match validFor, which sets the real expiry.
 */
export const terms = (tag: string) =>
  steps(
    {
      en: [
        "Everybody with an account may take part. It costs nothing.",
        "A coupon is good for one order, for 30 days, in the shop that its ticket names.",
        "Prizes can't be exchanged for money.",
      ],
      ar: [
        "يمكن لكل من لديه حساب أن يشارك، مجانًا.",
        "تصلح القسيمة لطلب واحد، خلال 30 يومًا، في المتجر المذكور على التذكرة.",
        "لا تُستبدل الجوائز بالمال.",
      ],
    },
    tag,
  );
