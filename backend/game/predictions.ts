/*
 * Runs the prediction game: it keeps each account's guesses and star team in memory, compares the
 * guesses with the results of the visitor's season, and turns the trophies into levels, credit and
 * a rank. Every exported answer starts at playerOf, whose record is shared and changed in place.
 * Standings are never stored but counted again from the season on each call, so a match that has
 * just ended counts at once. Predicting writes the guess first and then builds the same answer as
 * the match page.
 */
import type {
  LevelFields,
  MatchDay,
  MatchesData,
  PredictionData,
  ZURLevel,
  ZURMatch,
  ZURRewardsData,
} from "../../src/game/PredictionData";
import { winners } from "../../src/game/wire";
import { type Account, accountOf } from "../accounts";
import { chance } from "../catalog/chance";
import { localDay } from "../clock";
import { countries } from "../countries";
import { badRequest, type Call, type Fields } from "../http";
import { cdn } from "../pictures/addresses";
import type { Country, Language, Words } from "../words";
import { findClub, teamOf } from "./clubs";
import { gameCms } from "./pages";
import { scoreOf } from "./play";
import { calendarOf, dayAfter, dayLength, type Match, phaseOf, type Season, seasonOf } from "./season";

type Score = [number, number];

/**
 * Guesses are kept by match id, so a second guess for a match replaces the first. The star team is
 * held as a club code and is missing until one is chosen.
 */
interface Player {
  predictions: Map<number, Score>;
  favoriteTeam?: string;
}

/**
 * Weak keys let a record go together with its account object; nothing here is written to disk.
 */
const players = new WeakMap<Account, Player>();

/** How far the calendar reaches, in days from today, and how long before a match it can be predicted. */
const past = 18;
const future = 24;
/**
 * Both matchOf and predict compare with this strictly: a match exactly seven days away is still
 * locked. They must agree, or the page would offer predictions that are then refused.
 */
const open = 7;

/** Layla has played for a while, and knows something of football. */
function firstGuesses(season: Season): Map<number, Score> {
  const guesses = new Map<number, Score>();
  const since = Date.now() - past * dayLength;
  for (const match of season.values()) {
    const luck = chance(`layla ${match.id}`);
    // Leaves out matches older than the calendar shows, those not begun, and about a fifth of the
    // rest, so that some stay unpredicted.
    if (match.kickOff < since || phaseOf(match) === "ahead" || luck > 0.8) continue;
    const [home, away] = scoreOf(match);
    // Below 0.2 the guess is the very score. Up to 0.5 both sides get one goal more, which keeps
    // the winner: 2–1 becomes 3–2 and earns one trophy. The others all say 1–2, right only where
    // the away side won.
    guesses.set(match.id, luck < 0.2 ? [home, away] : luck < 0.5 ? [home + 1, away + 1] : [1, 2]);
  }
  return guesses;
}

function playerOf(call: Call): Player {
  const account = accountOf(call);
  const isLayla = account.customer.email === "layla@mail.example";
  // The first guesses are made only when the account has no record yet. Callers change the
  // returned object directly, so it has to be the very one that the map holds.
  const player = players.get(account) ?? { predictions: isLayla ? firstGuesses(seasonOf(call)) : new Map() };
  players.set(account, player);
  return player;
}

/**
 * Scores are arrays, which === would compare by identity.
 */
const isSame = (one: Score, other: Score) => one[0] === other[0] && one[1] === other[1];
/**
 * Gives 1 for home, -1 for away and 0 for a draw, so guessing 1–1 for a 2–2 counts as the right
 * winner.
 */
const winnerOf = ([home, away]: Score) => Math.sign(home - away);

/** Three for the very score, one for the winner. */
function trophies(match: Match, guess?: Score): number {
  // Nothing is earned before the final whistle, so callers can add this up over matches in any
  // phase.
  if (!guess || phaseOf(match) !== "over") return 0;
  const score = scoreOf(match);
  const won = isSame(guess, score) ? 3 : winnerOf(guess) === winnerOf(score) ? 1 : 0;
  // With a result of 2–1, a guess of 2–1 brings 3 and 1–0 brings 1; in a double match they bring 6
  // and 2.
  return match.isDouble ? 2 * won : won;
}

/**
 * A bare date is parsed as midnight UTC, so it must be formatted in UTC too, or a server west of
 * it would print the day before. The Arabic locale asks for Latin digits.
 */
const dateWords = (date: string, language: Language, options: Intl.DateTimeFormatOptions) =>
  new Intl.DateTimeFormat(language === "ar" ? "ar-AE-u-nu-latn" : "en-GB", {
    ...options,
    timeZone: "UTC",
  }).format(Date.parse(date));

export const dayTitle = (date: string, language: Language) =>
  dateWords(date, language, { weekday: "long", day: "numeric", month: "long" });

const messages: Record<string, Words> = {
  score: { en: "The very score. Well done!", ar: "النتيجة بالضبط. أحسنت!" },
  winner: { en: "You saw it coming", ar: "كان توقّعك في محله" },
  lost: { en: "Full time", ar: "انتهت المباراة" },
};

function matchOf(match: Match, { predictions, favoriteTeam }: Player, language: Language): ZURMatch {
  const phase = phaseOf(match);
  const guess = predictions.get(match.id);
  const won = trophies(match, guess);
  // Only a finished match has a score here, so the result of one under way doesn't get into the
  // answer.
  const score = phase === "over" ? scoreOf(match) : undefined;
  const side = (club: Match["home"]) => ({
    ...teamOf(club, language),
    isFavorite: club.code === favoriteTeam,
  });
  // A guess goes before the opening rule: an upcoming match with one is "Predicted" however far
  // away it is. Without one, six days ahead gives "Predict now" and eight days "Locked".
  const status = () => {
    if (phase === "ahead") {
      if (guess) return "Predicted";
      return match.kickOff - Date.now() < open * dayLength ? "Predict now" : "Locked";
    }
    if (!guess) return "Not predicted";
    if (phase === "live") return "Predicted";
    return won > 0 ? "Won" : "Lost";
  };
  // This is worked out in every phase but sent only along with a score. A finished match without a
  // guess has won nothing, so it gets the neutral "lost" text, "Full time".
  const message = won === 0 ? "lost" : score && guess && isSame(score, guess) ? "score" : "winner";
  // Spreading undefined adds no fields: the result is left out until the match is over, and the
  // customer's score when there is no guess.
  return {
    matchId: match.id,
    team1: side(match.home),
    team2: side(match.away),
    status: status(),
    matchTime: new Date(match.kickOff).toISOString(),
    ...(score && {
      scoreTeam1: score[0],
      scoreTeam2: score[1],
      winningCountry:
        score[0] === score[1] ? winners.none : score[0] > score[1] ? winners.team1 : winners.team2,
      message: messages[message]?.[language],
    }),
    ...(guess && { customerScoreTeam1: guess[0], customerScoreTeam2: guess[1] }),
    wonBadge: won,
    showDoubleTrophiesBadge: match.isDouble,
  };
}

function daysOf(call: Call, player: Player): MatchDay[] {
  const { country, language } = call;
  // Today is taken by the customer's country, as in calendarOf. Dates are year-month-day strings,
  // so comparing them as text puts them in order of time.
  const today = localDay(country);
  return calendarOf(seasonOf(call), country, past, future).map(({ date, round, matches }): MatchDay => {
    const shown = matches.map((match) => matchOf(match, player, language));
    // Matches on 24 December open on the 17th.
    const opening = dayAfter(date, -open);
    // One match that is open or predicted is enough to unlock the day. The length is checked
    // because every() is true for an empty list, which would give a day without matches an opening
    // date.
    const isLocked = shown.length > 0 && shown.every(({ status }) => status === "Locked");
    return {
      date,
      formattedDate: dayTitle(date, language),
      day: String(Number(date.slice(-2))),
      month: dateWords(date, language, { month: "short" }),
      status: date < today ? "Past" : date === today ? "Present" : "Future",
      stage: { en: `Round ${round}`, ar: `الجولة ${round}` }[language],
      badge: shown.reduce((sum, { wonBadge = 0 }) => sum + wonBadge, 0),
      matchUnlockMessage: isLocked
        ? { en: `Opens on ${dayTitle(opening, language)}`, ar: `تُفتح يوم ${dayTitle(opening, language)}` }[
            language
          ]
        : "",
      showShareCta: shown.length > 0 && !isLocked,
      matches: shown,
    };
  });
}

/** With so many trophies a level begins, and so many dirhams it brings. */
const ladder: readonly [title: string, badges: number, credit: number][] = [
  ["Rookie", 0, 0],
  ["Pro", 10, 5],
  ["Star", 20, 10],
  ["Captain", 35, 20],
  ["Master", 50, 40],
  ["Legend", 70, 75],
];

/**
 * Here exact and winner are sums of trophies, not counts of guesses, and together they make the
 * total. An exact guess in a double match adds 6 to exact. Predicted includes matches still to
 * come, while played counts finished ones whether guessed or not.
 */
interface Standing {
  total: number;
  exact: number;
  winner: number;
  predicted: number;
  played: number;
}

function standingOf(call: Call, { predictions }: Player): Standing {
  const standing = { total: 0, exact: 0, winner: 0, predicted: predictions.size, played: 0 };
  for (const match of seasonOf(call).values()) {
    if (phaseOf(match) !== "over") continue;
    standing.played += 1;
    const guess = predictions.get(match.id);
    const won = trophies(match, guess);
    standing.total += won;
    // Wrong and missing guesses end up in the second branch too, but add 0.
    if (guess && isSame(guess, scoreOf(match))) standing.exact += won;
    else standing.winner += won;
  }
  return standing;
}

/** Prizes are round sums everywhere. */
const worth: Record<Country, number> = { AE: 1, SA: 1, EG: 10 };
const money = (dirhams: number, country: Country) => dirhams * worth[country];
const currencyOf = ({ country, language }: Call) => countries[country].currencyName[language];

function levelsOf(call: Call, total: number): LevelFields & { totalCredit: number } {
  const { country, language } = call;
  const currency = currencyOf(call);
  // Needs the ladder in rising order and starting at 0, so that a level is always found. With 22
  // trophies this is index 2, Star: 13 are missing to Captain at 35, and the credit so far is 0 +
  // 5 + 10 = 15 dirhams, or 150 in Egypt's money.
  const current = ladder.findLastIndex(([, badges]) => badges <= total);
  const allLevels = ladder.map(
    ([title, badges, credit], index): ZURLevel => ({
      title,
      badges,
      credit: credit && money(credit, country),
      currency,
      status: index < current ? "previous" : index === current ? "current" : "next",
    }),
  );
  // On the last level there is no next one. The empty object then makes badgesToNextLevel fall
  // back to total - total, which is 0.
  const nextLevel = allLevels[current + 1] ?? {};
  return {
    level: allLevels[current]?.title,
    nextLevel,
    allLevels,
    badgesToNextLevel: Math.max(0, (nextLevel.badges ?? total) - total),
    goatLevel: {
      title: "G.O.A.T.",
      credit: money(1000, country),
      currency,
      isLocked: current === 0,
      unlockDateMessage: {
        en: "Opens as soon as you are a Pro",
        ar: "يُفتح حالما تصل إلى مستوى محترف",
      }[language],
    },
    totalCredit: allLevels.slice(0, current + 1).reduce((sum, { credit = 0 }) => sum + credit, 0),
  };
}

export function matchesAnswer(call: Call): MatchesData {
  const player = playerOf(call);
  const { total } = standingOf(call, player);
  return {
    ...levelsOf(call, total),
    totalBadges: total,
    currency: currencyOf(call),
    logo: `${cdn}/match/logo.png`,
    days: daysOf(call, player),
    cms: gameCms(call),
  };
}

/**
 * The fields come from the request with unknown types. Number.isInteger refuses strings, so "2" is
 * no score, and neither are fractions, negatives or anything from 100 up.
 */
const isGoals = (value: unknown): value is number =>
  Number.isInteger(value) && Number(value) >= 0 && Number(value) < 100;

export function predict(call: Call, { matchId, scoreTeam1, scoreTeam2 }: Fields): PredictionData {
  const player = playerOf(call);
  // Unlike the scores, the id may come as text. One that is no number becomes NaN, which finds no
  // match and ends as a bad request.
  const match = seasonOf(call).get(Number(matchId));
  if (!match || !isGoals(scoreTeam1) || !isGoals(scoreTeam2)) throw badRequest();
  if (phaseOf(match) !== "ahead" || match.kickOff - Date.now() >= open * dayLength) {
    throw badRequest("This match takes no predictions now.", "لا تقبل هذه المباراة توقعات الآن.");
  }
  player.predictions.set(match.id, [scoreTeam1, scoreTeam2]);
  // Built after the guess is stored, so that the days sent back already show it.
  const { days, totalCredit, cms } = matchesAnswer(call);
  return { days, totalCredit, cms };
}

/** The trophies of the ten best. */
const best = [96, 91, 88, 84, 83, 79, 77, 74, 72, 71];
const ranked = 10_000;

/**
 * Rank 0 means no predictions yet, and selects no row. Ties share the better place: 88 has two
 * above it and ranks 3rd. Below the ten the rank is made up by a curve: 70 trophies give 11 + 3 =
 * 14, and 0 give 14,011. The 71 and 11 there follow from the last entry and the length of best, so
 * they change with it.
 */
function rankOf({ total, predicted }: Standing): number {
  if (predicted === 0) return 0;
  const above = best.filter((badges) => badges > total).length;
  return above < best.length ? above + 1 : 11 + Math.round(((71 - total) / 71) ** 2 * 14_000);
}

/**
 * A customer among the ten takes over the row of that rank. With 80 trophies the rank is 6, and
 * the sixth row shows 80 in place of 79, so the list still falls.
 */
export function rewardsAnswer(call: Call): ZURRewardsData {
  const player = playerOf(call);
  const { language } = call;
  const standing = standingOf(call, player);
  const rank = rankOf(standing);
  const club = findClub(player.favoriteTeam ?? "");
  return {
    ...levelsOf(call, standing.total),
    totalBadges: standing.total,
    currency: currencyOf(call),
    scoreBadges: standing.exact,
    winnerBadges: standing.winner,
    totalPredictions: standing.predicted,
    totalMatches: standing.played,
    favoriteTeam: club ? teamOf(club, language) : {},
    creditMessage: {
      en: "Your credit is in your wallet within a day of each new level.",
      ar: "يصل رصيدك إلى محفظتك خلال يوم من كل مستوى جديد.",
    }[language],
    leaderboard: best.map((badges, index) => ({
      rank: index + 1,
      badges: rank === index + 1 ? standing.total : badges,
      isSelected: rank === index + 1,
    })),
    rank,
    maxRank: ranked,
  };
}

export function chooseTeam(call: Call, { teamId }: Fields): { result: string } {
  const player = playerOf(call);
  const club = typeof teamId === "string" ? findClub(teamId) : undefined;
  if (!club) throw badRequest();
  // The choice is final, but sending the same team again succeeds and changes nothing.
  if (player.favoriteTeam && player.favoriteTeam !== club.code) {
    throw badRequest("You have chosen your star team already.", "اخترت فريقك النجم من قبل.");
  }
  player.favoriteTeam = club.code;
  return {
    result: { en: `${club.name.en} is your star team!`, ar: `${club.name.ar} فريقك النجم!` }[call.language],
  };
}
