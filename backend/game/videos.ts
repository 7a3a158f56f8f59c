/*
 * Offers videos for the played matches of the visitor's season, without storing any: each entry is
 * computed from a match and a kind. The id carries both, so a page can be found again from its
 * number alone. Lists go from playedMatches through categoryOf to videoOf, and the phase of a
 * match decides which kinds it has and whether its first video is a live stream.
 */
import type { MatchVideo, VideoCategory, VideoPageData } from "../../src/game/LeagueData";
import { type Call, notFound } from "../http";
import { cdn } from "../pictures/addresses";
import type { Words } from "../words";
import { leagueCms } from "./pages";
import { dayLength, type Match, phaseOf, seasonOf } from "./season";

interface Kind {
  label: Words;
  describe: (match: Match) => Words;
  file: string;
}

const both = ({ home, away }: Match, { en, ar }: Words): Words => ({
  en: `${home.name.en} – ${away.name.en}${en}`,
  ar: `${home.name.ar} – ${away.name.ar}${ar}`,
});

/** Each played match has one of each. */
const kinds = {
  highlights: {
    label: { en: "Highlights", ar: "أبرز اللقطات" },
    describe: (match) => both(match, { en: ", the highlights", ar: "، أبرز اللقطات" }),
    file: "match-highlights",
  },
  goals: {
    label: { en: "Goals of the week", ar: "أهداف الأسبوع" },
    describe: (match) => both(match, { en: ", every goal", ar: "، كل الأهداف" }),
    file: "match-goal",
  },
  saves: {
    label: { en: "Hands off!", ar: "تصديات مذهلة" },
    describe: (match) => both(match, { en: ", the best save", ar: "، أجمل تصدٍّ" }),
    file: "match-save",
  },
} satisfies Record<string, Kind>;
/**
 * Works because satisfies checks the table but keeps its own keys; a Record annotation would widen
 * this to string.
 */
type KindName = keyof typeof kinds;
/**
 * The position in this list is the last digit of a video id. Reordering the kinds changes what
 * existing ids point to, and an eleventh would run into the next match's ids.
 */
const names = Object.keys(kinds) as KindName[];

/** The first of a match is its stream while it is played. */
export const videoIdOf = ({ id }: Match): number => id * 10;

function videoOf(match: Match, name: KindName, { language }: Call): MatchVideo {
  const { describe, file } = kinds[name];
  // Only the highlights entry can be live. It keeps its id when the match ends, while its title
  // changes from the stream's to the highlights'.
  const isLive = name === "highlights" && phaseOf(match) === "live";
  const title = isLive ? both(match, { en: ", live", ar: "، مباشر" }) : describe(match);
  return {
    id: videoIdOf(match) + names.indexOf(name),
    matchId: match.id,
    title: title[language],
    description: title[language],
    imageUrl: `${cdn}/match/${match.home.code}/${match.away.code}/${name}.png`,
    videoUrl: `${cdn}/video/${file}.mp4`,
    isLive,
    videoType: name,
  };
}

/** The last ones first. */
function playedMatches(call: Call): Match[] {
  // Two weeks back, including matches still being played.
  const since = Date.now() - 14 * dayLength;
  return [...seasonOf(call).values()]
    .filter((match) => match.kickOff > since && phaseOf(match) !== "ahead")
    .sort((a, b) => b.kickOff - a.kickOff);
}

/**
 * Object.hasOwn refuses inherited names such as "toString", which the in operator would accept.
 */
export const isVideoType = (name: string): name is KindName => Object.hasOwn(kinds, name);

export function categoryOf(name: KindName, call: Call, limit = 24): VideoCategory {
  // A match under way has its stream but no goals or saves yet. The limit is applied after this,
  // so such matches don't use up places in the other lists.
  const matches = playedMatches(call).filter((match) => name === "highlights" || phaseOf(match) === "over");
  return {
    videoType: name,
    videoTypeLabel: kinds[name].label[call.language],
    videos: matches.slice(0, limit).map((match) => videoOf(match, name, call)),
  };
}

export const mainVideos = (call: Call): MatchVideo[] => [...(categoryOf("highlights", call, 4).videos ?? [])];

export const otherVideos = (call: Call): VideoCategory[] => names.map((name) => categoryOf(name, call, 8));

export function videoPage(id: string, call: Call): VideoPageData {
  const number = Number(id);
  // Undoes the id: 11112 is match 1111 and kind 2, the saves. Text that is no number gives NaN and
  // ends as not found. The two-week limit of the lists doesn't apply here, so older matches still
  // open by id.
  const match = seasonOf(call).get(Math.floor(number / 10));
  const name = names[number % 10];
  if (!match || !name || phaseOf(match) === "ahead") throw notFound();
  // The lists are cut to eight before the open video is taken out, so its own category may show
  // one fewer.
  return {
    video: videoOf(match, name, call),
    relevantVideos: names
      .map((one) => categoryOf(one, call, 8))
      .map((one) => ({ ...one, videos: one.videos?.filter((video) => video.id !== number) })),
    cms: leagueCms(call),
  };
}
