/*
 * Draws the membership's logo and its plan cards as SVG strings, and builds a moving arrow as
 * animation JSON. A name that fits the pattern for plans is split into language, country, plan and
 * trial days; any other name gives the logo. Plan cards and arrow are laid out from left to right
 * and mirrored for Arabic.
 */
import { iconOf } from "../catalog/symbols";
import { findPlan, priceOfPlan } from "../membership/plans";
import type { Country, Language } from "../words";
import { asset, fixed, layer } from "./bodymovin";
import { drawing, drawLine, drawSymbol } from "./draw";
import { palettes } from "./palettes";

const purple = "#6A3AB2";

/** The membership's name, to stand within a line of text. */
const drawMembershipLogo = () =>
  drawing(
    408,
    120,
    drawLine({ text: "zarn one", x: 204, y: 90, size: 90, weight: 800, colour: purple, centred: true }),
    "en",
  );

/**
 * Each entry needs a text under every language code, because drawPlan takes the icon out and picks
 * from what remains by language.
 */
const benefits = [
  { icon: "🚚", en: "Free express delivery", ar: "توصيل سريع مجاني" },
  { icon: "🏷️", en: "Members' prices in every shop", ar: "أسعار الأعضاء في كل المتاجر" },
  { icon: "☕", en: "Presents from our partners", ar: "هدايا من شركائنا" },
];

/** A plan to choose. Its name and price stand on top, where they are seen while another one is chosen. */
function drawPlan(planCode: string, country: Country, language: Language, trialDays: number) {
  const plan = findPlan(planCode);
  // A well-formed name with an unknown plan gives undefined, not the logo.
  if (!plan) return undefined;
  const [width, height] = [1080, 670];
  // Only "one_year" is set apart by colour; every other plan gets "sea".
  const { from, to, glow, ink } = palettes[planCode === "one_year" ? "plum" : "sea"];
  const at = (x: number) => (language === "ar" ? width - x : x);
  // Mirrors x itself, so callers pass the plain left-to-right position. Sending it through at
  // first would undo the mirroring: 60 becomes 1020 and then 60 again.
  const line = (text: string, x: number, y: number, size: number, weight: number) =>
    drawLine({ text, x: at(x), y, size, weight, colour: ink });
  // Put together even for 0 days, but drawn only when there are trial days.
  const trial = { en: `First ${trialDays} days free`, ar: `أول ${trialDays} يومًا مجانًا` }[language];
  // The benefits' symbols stand at 360, 464 and 568. A fourth at 672 would fall below the height
  // of 670.
  return drawing(
    width,
    height,
    `<linearGradient id="ground" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${from}"/>` +
      `<stop offset="1" stop-color="${to}"/></linearGradient><rect width="${width}" height="${height}" fill="url(#ground)"/>` +
      `<circle cx="${at(980)}" cy="520" r="300" fill="${glow}" opacity=".6"/>` +
      line(plan.name[language], 60, 104, 62, 800) +
      line(priceOfPlan(plan, country, language), 60, 178, 46, 700) +
      (trialDays > 0 ? line(trial, 60, 238, 36, 500) : "") +
      benefits
        .map(
          ({ icon, ...words }, index) =>
            drawSymbol({ icon: iconOf(icon), x: at(100), y: 360 + index * 104, size: 76, shadow: false }) +
            line(words[language], 170, 374 + index * 104, 38, 500),
        )
        .join(""),
    language,
  );
}

/** "logo", or a plan as "en/AE/one_year/30". */
export function drawMembership(name: string): string | undefined {
  // When the pattern fails, exec gives null and the empty list leaves language undefined, which
  // selects the logo. The casts below hold because the pattern admits just these languages and
  // countries; a new one has to be added here too.
  const [, language, country, planCode = "", days] = /^(en|ar)\/(AE|SA|EG)\/(\w+)\/(\d+)$/.exec(name) ?? [];
  return language
    ? drawPlan(planCode, country as Country, language as Language, Number(days))
    : drawMembershipLogo();
}

/**
 * At 30 frames a second this lasts two seconds.
 */
const frames = 60;
const side = 50;

/** An arrow that beckons to the end of the line. */
export function arrowAnimation(language: string): string {
  // Turns both the arrow's shape and its movement: the tip is at 32 with 1, and at 18 with -1.
  const forth = language === "ar" ? -1 : 1;
  const picture =
    `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${side}">` +
    `<path d="M${25 - 5 * forth} 13L${25 + 7 * forth} 25L${25 - 5 * forth} 37" fill="none" stroke="${purple}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/></svg>`;
  // A keyframe: the position at a frame, with curve handles that make the movement start and end
  // gently.
  const at = (time: number, x: number) => ({
    t: time,
    s: [x, 25, 0],
    i: { x: [0.5], y: [1] },
    o: { x: [0.5], y: [0] },
  });
  // Only the position changes, from 21 to 29 and back to 21, or the reverse for Arabic. First and
  // last keyframe are equal, so a repeat shows no jump. The anchor at 25, 25 makes the position
  // refer to the picture's middle.
  const transform = {
    o: fixed(100),
    r: fixed(0),
    p: { a: 1, k: [at(0, 25 - 4 * forth), at(frames / 2, 25 + 4 * forth), at(frames, 25 - 4 * forth)] },
    a: fixed([25, 25, 0]),
    s: fixed([100, 100, 100]),
  };
  // The SVG travels inside the JSON as base64, so the player has no second file to fetch.
  return JSON.stringify({
    v: "5.7.4",
    fr: 30,
    ip: 0,
    op: frames,
    w: side,
    h: side,
    nm: "arrow",
    ddd: 0,
    assets: [asset("arrow", side, side, "image/svg+xml", Buffer.from(picture).toString("base64"))],
    layers: [layer("arrow", 1, frames, transform)],
  });
}
