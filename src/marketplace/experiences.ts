import type { Experience, WhoamiData } from "./WhoamiData";

/** Names that the app accepts from the server. "velmar" shows in the switcher but can't be entered. */
export const availableMarketplaces: readonly string[] = [
  "zarn",
  "daily",
  "food",
  "zarninstant",
  "money",
  "velmar",
  "rerududire",
];

export function getAvailableExperiences(whoami: WhoamiData | null | undefined): Experience[] {
  return (whoami?.experiences ?? []).filter((experience) => availableMarketplaces.includes(experience.name));
}
