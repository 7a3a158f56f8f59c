import { modules as groceries } from "../../marketplaces/daily/carousels/modules";
import { modules as food } from "../../marketplaces/food/modules/modules";
import { modules as instant } from "../../marketplaces/instant/modules/modules";
import { type Modules, registerModules } from "../cms/moduleTable";
import { modules as engagement } from "../engagement/modules";
import { modules as giftcards } from "../giftcards/modules";
import { modules as membership } from "../membership/modules";
import type { firstModules } from "./modules";

/** All other module types, by the features that draw them. One without a drawing does not compile. */
const modules: Required<Omit<Modules, keyof typeof firstModules>> = {
  ...groceries,
  ...food,
  ...instant,
  ...engagement,
  ...giftcards,
  ...membership,
};

registerModules(modules);
