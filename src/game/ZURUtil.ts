import { formatting } from "./util/formatting";
import { navigation } from "./util/navigation";
import { seen } from "./util/seen";

/** What the game's screens share. */
export const ZURUtil = { ...navigation, ...seen, ...formatting };
