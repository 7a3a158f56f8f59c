/*
 * Draws the pictures of the football pages: club crests, fixed scenes, and stills for match
 * videos. `drawMatch` tries the name as a scene first, then reads it as two clubs and a kind of
 * video. The same crest fragment serves alone in `drawCrest` and twice, scaled down, in a still.
 * Names that lead to no club or kind give undefined, so a caller has to expect no picture.
 */
import { iconOf } from "../catalog/symbols";
import { type Club, findClub } from "../game/clubs";
import type { Language, Words } from "../words";
import { drawing, drawLine, drawSymbol } from "./draw";

const shield = "M20 14H220V128C220 182 176 216 120 232C64 216 20 182 20 128Z";

/** A shield 240 wide, on a clear ground. */
function crest({ colours: [shirt, sign], symbol, code }: Club): string {
  // The clip's id carries the club's code because a still holds two crests in one SVG, where equal
  // ids would clash. The outline is painted first, and the clip keeps the stripes inside the
  // shield.
  return (
    `<clipPath id="shield-${code}"><path d="${shield}"/></clipPath>` +
    `<path d="${shield}" fill="${sign}" stroke="${sign}" stroke-width="14" stroke-linejoin="round"/>` +
    `<g clip-path="url(#shield-${code})"><rect width="240" height="240" fill="${shirt}"/>` +
    `<path d="M96 0H144V240H96Z" fill="${sign}" opacity=".35"/><path d="M0 0H240V40H0Z" fill="${sign}"/></g>` +
    drawSymbol({ icon: iconOf(symbol), x: 120, y: 130, size: 116, shadow: false })
  );
}

export function drawCrest(code: string): string | undefined {
  const club = findClub(code);
  return club && drawing(240, 240, crest(club));
}

/**
 * Nine stripes widen towards the viewer: 60 wide and 120 apart at the horizon, 95 wide and 190
 * apart at the bottom. Stripe 4 runs from 480–540 down to 505–600.
 */
const grass = Array.from(
  { length: 9 },
  (_, index) =>
    `<path d="M${index * 120} 330H${index * 120 + 60}L${index * 190 - 160} 560H${index * 190 - 255}Z"/>`,
).join("");

/**
 * The two beams mirror each other about the middle, 540: the lamp at 150 shines on 90 to 770, the
 * one at 930 on 310 to 990.
 */
const lamps = [150, 930]
  .map(
    (x) =>
      `<path d="M${x} 40L${x < 540 ? x + 620 : x - 620} 420H${x < 540 ? x - 60 : x + 60}Z" fill="#FFFFFF" opacity=".1"/>` +
      `<rect x="${x - 46}" y="18" width="92" height="34" rx="8" fill="#FFF6D0"/>`,
  )
  .join("");

/**
 * Put together once, when the module loads, including the read of the ball's picture; the other
 * scenes are drawn at each call. The ball comes last so that it covers the centre circle.
 */
const stadium =
  '<linearGradient id="night" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#0B1026"/><stop offset="1" stop-color="#1D3B6B"/></linearGradient>' +
  '<rect width="1080" height="554" fill="url(#night)"/><path d="M0 210Q540 120 1080 210V340H0Z" fill="#141A33"/>' +
  `<path d="M0 330H1080V554H0Z" fill="#1C7A3E"/><g fill="#229049">${grass}</g>${lamps}` +
  '<ellipse cx="540" cy="440" rx="190" ry="52" fill="none" stroke="#FFFFFF" stroke-width="5" opacity=".7"/>' +
  drawSymbol({ icon: iconOf("⚽"), x: 540, y: 396, size: 170 });

const fansTitle: Words = { en: "Choose your star team", ar: "اختر فريقك النجم" };

/** The stands at night, as tall as a phone; below them the app shows the clubs. */
const fans = (language: Language) => () =>
  drawing(
    780,
    1688,
    '<linearGradient id="dusk" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#1D3B6B"/><stop offset=".34" stop-color="#161A22"/></linearGradient>' +
      '<rect width="780" height="1688" fill="url(#dusk)"/><g opacity=".5"><path d="M110 0L300 620H20Z" fill="#FFFFFF" opacity=".14"/><path d="M670 0L480 620H760Z" fill="#FFFFFF" opacity=".14"/></g>' +
      drawSymbol({ icon: iconOf("📣"), x: 180, y: 350, size: 130, tilt: -14 }) +
      drawSymbol({ icon: iconOf("🧣"), x: 600, y: 350, size: 140, tilt: 10 }) +
      drawSymbol({ icon: iconOf("⭐"), x: 390, y: 300, size: 220 }) +
      drawLine({
        text: fansTitle[language],
        x: 390,
        y: 508,
        size: 54,
        weight: 800,
        colour: "#FFFFFF",
        centred: true,
      }),
    language,
  );

/**
 * The main symbol is painted last, so it overlaps the two smaller ones and the glow.
 */
const slide = (main: string, second: string, third: string) =>
  '<radialGradient id="light"><stop offset="0" stop-color="#FFE04A" stop-opacity=".32"/><stop offset="1" stop-color="#FFE04A" stop-opacity="0"/></radialGradient>' +
  `<circle cx="360" cy="432" r="350" fill="url(#light)"/>${drawSymbol({ icon: iconOf(second), x: 150, y: 610, size: 190, tilt: -12 })}` +
  `${drawSymbol({ icon: iconOf(third), x: 580, y: 250, size: 170, tilt: 12 })}${drawSymbol({ icon: iconOf(main), x: 360, y: 430, size: 400 })}`;

/** What the league's pages show beside its clubs. */
const scenes: Record<string, () => string> = {
  stadium: () => drawing(1080, 554, stadium),
  "fans/en": fans("en"),
  "fans/ar": fans("ar"),
  // The language is given only to get a font for the letters; there is one logo for both
  // languages.
  logo: () =>
    drawing(
      216,
      56,
      drawSymbol({ icon: iconOf("⚽"), x: 30, y: 28, size: 46, shadow: false }) +
        drawLine({ text: "ZUR", x: 62, y: 46, size: 50, weight: 900, colour: "#FFE04A" }),
      "en",
    ),
  predict: () => drawing(720, 864, slide("🔮", "⚽", "⭐")),
  watch: () => drawing(720, 864, slide("🥅", "⚽", "📣")),
  climb: () => drawing(720, 864, slide("🏆", "🥇", "💰")),
};

/**
 * These keys are also the list of video kinds that a still can be asked for.
 */
const signs: Record<string, string> = { highlights: "⚽", goals: "🥅", saves: "🧤" };

/** "stadium", or the still of a video: "qamrin/raadan/goals". */
export function drawMatch(name: string): string | undefined {
  // Scenes must be tried before the split, since "fans/en" has a slash too and would be taken for
  // two clubs.
  if (Object.hasOwn(scenes, name)) return scenes[name]?.();
  const [home = "", away = "", kind = ""] = name.split("/");
  const clubs = [findClub(home), findClub(away)];
  const [one, two] = clubs;
  if (!one || !two || !Object.hasOwn(signs, kind)) return undefined;
  // At this scale a crest is about 206 wide, so places 50 and 384 leave equal margins of about 50
  // in a width of 640.
  const at = (x: number, club: Club) => `<g transform="translate(${x} 74) scale(.86)">${crest(club)}</g>`;
  // The dark veil lies over the clubs' colours but under the crests and the sign, which keep their
  // full brightness.
  return drawing(
    640,
    360,
    `<rect width="640" height="360" fill="${one.colours[0]}"/><path d="M380 0H640V360H260Z" fill="${two.colours[0]}"/>` +
      `<path d="M376 0H384L264 360H256Z" fill="#FFFFFF"/><rect width="640" height="360" fill="#101014" opacity=".18"/>` +
      `${at(50, one)}${at(384, two)}${drawSymbol({ icon: iconOf(signs[kind] ?? ""), x: 320, y: 180, size: 112 })}`,
  );
}
