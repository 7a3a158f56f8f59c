/*
 * Ties the addresses of the game's service to the functions that answer them. A handler takes the
 * call, hands it to the league, predictions or videos module, and wraps the result as JSON; errors
 * leave as thrown refusals. Home, schedule, leaderboard and teams pass through inReach first,
 * which turns callers in Egypt away. The settings and the token are made right here.
 */
import type { StreamingToken } from "../../src/game/LeagueData";
import type { TeamsData } from "../../src/game/PredictionData";
import type { ZURConfig } from "../../src/game/zur";
import { currentAccount } from "../accounts";
import { type Call, type Handler, json, notFound, Refusal, type Routes, readFields } from "../http";
import { cdn } from "../pictures/addresses";
import { clubs, teamOf } from "./clubs";
import { homeAnswer, leaderboardAnswer, scheduleAnswer, scoreAnswer } from "./league";
import { chooseTeam, matchesAnswer, predict, rewardsAnswer } from "./predictions";
import { categoryOf, isVideoType, videoPage } from "./videos";

const service = "/_svc/mp-zur-api";

/**
 * The first entry names the picture file; in the pairs, English comes before Arabic, as configOf
 * unpacks them.
 */
const slides: readonly [picture: string, title: [string, string], description: [string, string]][] = [
  [
    "predict",
    ["Call the score", "توقّع النتيجة"],
    ["Predict tonight's matches in two presses.", "توقّع مباريات الليلة بضغطتين."],
  ],
  [
    "watch",
    ["Never miss a goal", "لا تفوّت هدفًا"],
    ["Live matches, and the highlights right after.", "مباريات مباشرة، وأبرز اللقطات بعدها فورًا."],
  ],
  [
    "climb",
    ["Climb the ladder", "اصعد السلّم"],
    ["Trophies lift you up, and each level brings credit.", "الكؤوس ترفعك، ومع كل مستوى رصيد."],
  ],
];

/**
 * Picks one language per call, so the intro carries plain strings rather than pairs.
 */
const configOf = ({ language }: Call): Partial<ZURConfig> => ({
  logo: { imageUrl: `${cdn}/match/logo.png`, width: 108, height: 28 },
  intro: slides.map(([picture, [title, titleAr], [text, textAr]]) => ({
    imageUrl: `${cdn}/match/${picture}.png`,
    title: language === "ar" ? titleAr : title,
    description: language === "ar" ? textAr : text,
  })),
  iosHiddenFeatures: [],
  androidHiddenFeatures: [],
  allowQueryParam: true,
  tokenRefreshIntervalV2: 60_000,
  user: { isSubscribed: true },
});

/** The league is shown in the Gulf only. */
const inReach =
  (answer: (call: Call) => unknown): Handler =>
  (call) => {
    // Checked before answer runs, so nothing is worked out for a caller who is refused.
    if (call.country !== "EG") return json(answer(call));
    // Both languages are written out and the caller's is picked at once, so detail holds a single
    // title and subtitle.
    const detail = {
      en: { title: "Not in Egypt yet", subtitle: "Choose another country to follow the league." },
      ar: { title: "ليس في مصر بعد", subtitle: "اختر بلدًا آخر لمتابعة الدوري." },
    }[call.language];
    // The title is already in the caller's language, so it fills both en and ar. The detail
    // travels as a JSON string, which the receiver has to parse; ctaType in it names the way out.
    throw new Refusal(
      451,
      { en: detail.title, ar: detail.title },
      { detail: JSON.stringify({ ...detail, ctaType: "change_country" }) },
    );
  };

/**
 * Needs an account and refuses with 403 otherwise. The token ends in at most eight characters of
 * the visitor: "fan-1" gives "sample-fan-1".
 */
function tokenOf(call: Call): StreamingToken {
  if (!currentAccount(call)) throw new Refusal(403, { en: "Please sign in.", ar: "يرجى تسجيل الدخول." });
  return { token: `sample-${call.visitor.slice(0, 8)}`, tokenRefreshIntervalV2: 60_000 };
}

/**
 * Keys are the method, a space and the path. What stands in place of a closing * reaches the
 * handler as call.rest.
 */
export const routes: Routes = {
  [`GET ${service}/streaming/config`]: (call) => json(configOf(call)),
  [`GET ${service}/streaming/token`]: (call) => json(tokenOf(call)),
  [`GET ${service}/streaming/home`]: inReach(homeAnswer),
  [`GET ${service}/streaming/schedule`]: inReach(scheduleAnswer),
  [`GET ${service}/streaming/leaderboard`]: inReach(leaderboardAnswer),
  // An unknown match or one still ahead is answered with null, not with an error.
  [`GET ${service}/streaming/score/*`]: (call) => json(scoreAnswer(call.rest, call)),
  [`GET ${service}/streaming/match-page/*`]: (call) => json(videoPage(call.rest, call)),
  // The type is checked first, so categoryOf is called just with types that isVideoType accepts;
  // others are not found.
  [`GET ${service}/streaming/featured/categories/*`]: (call) => {
    if (!isVideoType(call.rest)) throw notFound();
    return json(categoryOf(call.rest, call));
  },
  [`GET ${service}/matches`]: (call) => json(matchesAnswer(call)),
  // The fields are read from the request here, so predict gets them beside the call.
  [`POST ${service}/predictions`]: (call) => json(predict(call, readFields(call))),
  [`GET ${service}/rewards`]: (call) => json(rewardsAnswer(call)),
  [`GET ${service}/teams`]: inReach(
    ({ language }): TeamsData => ({
      bgImageUrl: `${cdn}/match/fans/${language}.png`,
      teams: clubs.map((club) => ({ id: club.code, ...teamOf(club, language) })),
    }),
  ),
  [`POST ${service}/favorite-team`]: (call) => json(chooseTeam(call, readFields(call))),
};
