import { modules as food } from "../../marketplaces/food/modules/modules";
import { modules as instant } from "../../marketplaces/instant/modules/modules";
import { modules as catalog } from "../catalog/modules";
import { modules as ads } from "../cms/ads/modules";
import { modules as banners } from "../cms/banners/modules";
import { modules as deals } from "../cms/deals/modules";
import { type Modules, registerModules } from "../cms/moduleTable";
import { modules as products } from "../cms/products/modules";
import { modules as engagement } from "../engagement/modules";
import { modules as giftcards } from "../giftcards/modules";
import { modules as home } from "../home/modules";
import { modules as membership } from "../membership/modules";

/** All module types of server-described pages, by the features that draw them. One without a drawing does not compile. */
const modules: Required<Modules> = {
  ...home,
  ...catalog,
  ...banners,
  ...ads,
  ...products,
  ...deals,
  ...food,
  ...instant,
  ...engagement,
  ...giftcards,
  ...membership,
};

registerModules(modules);
