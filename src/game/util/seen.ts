import { storedValue } from "../../utils/storedValue";

/** Where the phone can't keep a mark, what it is for would come again and again. */
const noted = new Set<string>();

function mark(key: string) {
  const stored = storedValue(`zur:${key}`, (value) => value === true);
  return {
    read: async () => noted.has(key) || stored.read(),
    write: () => {
      noted.add(key);
      return stored.write(true);
    },
  };
}
const intro = mark("introSeen");
const howToPlay = (customerId: unknown) => mark(`howToPlaySeen:${customerId}`);
const favoriteTeam = (customerId: unknown) => mark(`favoriteTeamSeen:${customerId}`);
const level = (customerId: unknown) =>
  storedValue(`zur:level:${customerId}`, (stored) => (typeof stored === "string" ? stored : ""));

/**
 * What was shown on this phone, the intro to anybody, the rest to each customer. Reading rejects where the phone can't
 * say: then nothing is shown.
 */
export const seen = {
  getSkipIntro: () => intro.read(),
  setSkipIntro: () => intro.write(),
  getSkipHowToPlay: (customerId: unknown) => howToPlay(customerId).read(),
  setSkipHowToPlay: (customerId: unknown) => howToPlay(customerId).write(),
  getSkipFavoriteTeam: (customerId: unknown) => favoriteTeam(customerId).read(),
  setSkipFavoriteTeamFlag: (customerId: unknown) => favoriteTeam(customerId).write(),
  /** With how many trophies the last level began that the customer has seen; "" for none, "0" for the first. */
  getLevel: (customerId: unknown) => level(customerId).read(),
  setLevel: (customerId: unknown, threshold: string) => level(customerId).write(threshold),
};
