import { countries } from "../countries";
import type { Words } from "../words";
import { chance, lensOf, streetsAround, type Tile, tileSize } from "./town";
import { districts, type Point } from "./world";

/** A name on a tile, in the tile's pixels. Names at the rim stand on both sides of it. */
export interface Name {
  kind: "city" | "district" | "street";
  words: Words;
  at: Point;
  /** Clockwise, so that it can be read along its street. */
  angle: number;
}

/** From here on the map names districts, before that cities, and the streets nearer by. */
const districtsFrom = 11;
const streetsFrom = 15;

const streetWords: readonly (readonly [string, string])[] = [
  ["Jasmine", "الياسمين"],
  ["Palm", "النخيل"],
  ["Pearl", "اللؤلؤ"],
  ["Falcon", "الصقر"],
  ["Saffron", "الزعفران"],
  ["Olive", "الزيتون"],
  ["Cedar", "الأرز"],
  ["Oasis", "الواحة"],
  ["Amber", "العنبر"],
  ["Almond", "اللوز"],
  ["Rose", "الورد"],
  ["Gazelle", "الغزال"],
  ["Moon", "القمر"],
  ["Orchard", "البستان"],
  ["Fountain", "النافورة"],
  ["Lantern", "الفانوس"],
  ["Coral", "المرجان"],
  ["Poets'", "الشعراء"],
  ["Captains'", "الربابنة"],
  ["Spring", "الربيع"],
  ["Basil", "الريحان"],
  ["Pomegranate", "الرمان"],
];

/** The same at every height: a street keeps the number that it had when it first appeared. */
function streetName(index: number, level: number, axis: number): Words {
  let [own, first] = [index, level];
  while (own % 2 === 0 && first > 0) [own, first] = [own / 2, first - 1];
  const [en, ar] = streetWords[Math.floor(chance(own, first, axis, 7) * streetWords.length)] ?? ["", ""];
  return { en: `${en} Street`, ar: `شارع ${ar}` };
}

function namesOfStreets(tile: Tile): Name[] {
  const { first, level, crossing } = streetsAround(tile);
  const toPixels = lensOf(tile);
  const named: Name[] = [];
  for (const axis of [0, 1] as const) {
    for (const street of [0, 4, 8, 12]) {
      for (const between of [2, 6, 10]) {
        const at = (along: number) =>
          toPixels(axis === 0 ? crossing(street, along) : crossing(along, street));
        const along = first[axis === 0 ? 1 : 0] + between;
        // Every other block is enough.
        if (chance(first[axis] + street, along, axis) < 0.5) continue;
        const [from, to] = [at(between - 1), at(between + 1)];
        const angle = Math.atan2(to[1] - from[1], to[0] - from[0]);
        const isUpsideDown = Math.abs(angle) > Math.PI / 2;
        named.push({
          kind: "street",
          words: streetName(first[axis] + street, level, axis),
          at: at(between),
          angle: isUpsideDown ? angle - Math.PI : angle,
        });
      }
    }
  }
  return named;
}

interface Settled {
  kind: Name["kind"];
  words: Words;
  at: Point;
}

const cities: Settled[] = Object.entries(countries).flatMap(([country, { cities: names }]) =>
  names.flatMap((words, city) => {
    const centre = districts.find((district) => district.country === country && district.city === city);
    return centre ? [{ kind: "city" as const, words, at: centre.at }] : [];
  }),
);

const shown = new Map<number, Settled[]>();

/** Those that have room at this height; the first of two neighbours stays. */
function settledAt(zoom: number): Settled[] {
  const known = shown.get(zoom);
  if (known) return known;
  const kept: Settled[] = [];
  const all =
    zoom < districtsFrom
      ? cities
      : districts.map(({ name, at }) => ({ kind: "district" as const, words: name, at }));
  const room = 2 ** zoom * tileSize;
  for (const one of all) {
    const isCrowded = kept.some(
      ({ at }) => Math.abs(at[0] - one.at[0]) * room < 110 && Math.abs(at[1] - one.at[1]) * room < 44,
    );
    if (!isCrowded) kept.push(one);
  }
  shown.set(zoom, kept);
  return kept;
}

/** What stands on a tile, or reaches into it. */
export function namesOn(tile: Tile): Name[] {
  const toPixels = lensOf(tile);
  const settled = settledAt(tile.zoom).map((one) => ({ ...one, at: toPixels(one.at), angle: 0 }));
  const streets = tile.zoom >= streetsFrom ? namesOfStreets(tile) : [];
  const margin = 110;
  return [...streets, ...settled].filter(({ at }) =>
    at.every((place) => place > -margin && place < tileSize + margin),
  );
}
