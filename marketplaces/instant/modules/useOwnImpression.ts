import { useEffect } from "react";
import { Analytics } from "../../../src/analytics/Analytics";
import type { ModuleInputs } from "../../../src/cms/moduleTable";
import { isFirstTime } from "../../../src/cms/rowMemory";
import { ModuleUtil } from "../../../src/cms/StaticModuleTypes";

/** Reports the promotions of a whole row once it has been seen, for types whose dispatcher leaves it to them. */
export function useOwnImpression({ item, isTrackable, canonicalUrl, analytics }: ModuleInputs): void {
  useEffect(() => {
    if (!isTrackable || !ModuleUtil.isSelfTracked(item.type ?? "") || !isFirstTime(item, "impression"))
      return;
    Analytics.trackGapt({ type: "impression", data: item, fromUrl: canonicalUrl, analytics });
  }, [item, isTrackable, canonicalUrl, analytics]);
}
