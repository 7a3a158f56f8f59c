/*
 * Makes up one squad for each club while the module loads and keeps it in a map keyed by the club
 * object. Names come from index arithmetic over two lists, shirt numbers from the place in the
 * squad. Later calls only look a squad up and put its players into one language.
 */
import type { MatchPlayer } from "../../src/game/LeagueData";
import { chance } from "../catalog/chance";
import type { Language, Words } from "../words";
import { type Club, clubs } from "./clubs";

const w = (en: string, ar: string): Words => ({ en, ar });

const first = [
  w("Sami", "سامي"),
  w("Badr", "بدر"),
  w("Yazan", "يزن"),
  w("Tariq", "طارق"),
  w("Rayan", "ريان"),
  w("Majed", "ماجد"),
  w("Idris", "إدريس"),
  w("Nawaf", "نواف"),
  w("Ziad", "زياد"),
  w("Hadi", "هادي"),
  w("Luca", "لوكا"),
  w("Andre", "أندريه"),
  w("Omar", "عمر"),
  w("Karim", "كريم"),
  w("Faris", "فارس"),
  w("Teo", "تيو"),
];
const last = [
  w("Noorani", "نوراني"),
  w("Salmeen", "سلمين"),
  w("Quraan", "قرعان"),
  w("Dahbani", "ذهباني"),
  w("Varelo", "فاريلو"),
  w("Rashoud", "راشود"),
  w("Mirzan", "ميرزان"),
  w("Thabeel", "ثابيل"),
  w("Costanzi", "كوستانزي"),
  w("Haddeen", "حدين"),
  w("Jabreel", "جبريل"),
];

/** Who begins, from the goal to the front, and who waits. */
const places = ["GK", "RB", "CB", "CB", "LB", "CM", "CM", "AM", "RW", "ST", "LW"] as const;
const reserves = ["GK", "CB", "LB", "CM", "RW", "ST", "AM"] as const;

export interface Player {
  name: Words;
  position: string;
  number: number;
}

export interface Squad {
  starters: readonly Player[];
  substitutes: readonly Player[];
  manager: Words;
}

/** No two players of a club share a name: the steps have no common factor with the numbers of names. */
function nameAt(club: number, place: number): Words {
  // Sixteen first names and eleven last names repeat as a pair only after 176 places, and a squad
  // with its manager uses 19. Club 1 at place 0 takes first[5] and last[7], Majed Thabeel.
  const one = first[(club * 5 + place * 3) % first.length];
  const two = last[(club * 7 + place * 4) % last.length];
  return w(`${one?.en} ${two?.en}`, `${one?.ar} ${two?.ar}`);
}

const squads = new Map<Club, Squad>(
  clubs.map((club, index) => {
    // Places 0 to 10 wear 1 to 11. The first substitute has place 11, so 12, 22 or 32 while chance
    // stays below 1; last digits differ among substitutes, so no number is worn twice.
    const player = (position: string, place: number): Player => ({
      name: nameAt(index, place),
      position,
      number:
        place === 0 ? 1 : place + 1 + (place > 10 ? Math.floor(chance(`${club.code}${place}`) * 3) * 10 : 0),
    });
    return [
      club,
      {
        starters: places.map(player),
        substitutes: reserves.map((position, place) => player(position, place + places.length)),
        manager: nameAt(index, places.length + reserves.length),
      },
    ];
  }),
);

/**
 * The lookup goes by identity: a copy of a club with the same code gets the empty squad.
 */
export const squadOf = (club: Club): Squad =>
  squads.get(club) ?? { starters: [], substitutes: [], manager: w("", "") };

export const told = ({ name, position, number }: Player, language: Language): MatchPlayer => ({
  name: name[language],
  position,
  number,
});
