import config from "../api/altConfig";
import type { CmsPage } from "../cms/CmsPage";
import { useModulesAt } from "../cms/useModulesAt";
import type { useVisibility } from "../cms/useVisibility";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";

/** The server's rows at each place of a page of the league. */
export const useLeagueModules = (
  cms: CmsPage | undefined,
  navigator: ScreenNavigator,
  { referenceOf }: ReturnType<typeof useVisibility>,
) =>
  useModulesAt(cms, {
    referenceOf,
    navigator,
    canonicalUrl: config.zurUrl,
    isActiveScreen: true,
    isActiveTab: true,
  });
