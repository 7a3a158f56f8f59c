import { modules as catalog } from "../catalog/modules";
import { registerModules } from "../cms/moduleTable";

/** The module types of server-described pages, by the features that draw them. */
registerModules(catalog);
