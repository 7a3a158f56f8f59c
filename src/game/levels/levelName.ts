import { I18n } from "../../i18n/I18n";
import { ZURLevelTitleType } from "../ZURTypes";

const { Rookie, Pro, Star, Captain, Master, Legend, GOAT } = ZURLevelTitleType;
const names: Record<string, string> = {
  [Rookie]: "zur_level_rookie",
  [Pro]: "zur_level_pro",
  [Star]: "zur_level_star",
  [Captain]: "zur_level_captain",
  [Master]: "zur_level_master",
  [Legend]: "zur_level_legend",
  [GOAT]: "zur_level_goat",
};

/** What a level is called in the customer's language. The server knows it by its title. */
export function levelName(title?: string | null): string {
  const name = names[title ?? ""];
  return name ? I18n.t(name) : (title ?? "");
}
