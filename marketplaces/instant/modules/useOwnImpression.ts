import type { ModuleInputs } from "../../../src/cms/moduleTable";
import { ModuleUtil } from "../../../src/cms/StaticModuleTypes";
import { usePromotionImpression } from "../../../src/cms/usePromotionImpression";

/** Reports the promotions of a whole row once it has been seen, for types whose dispatcher leaves it to them. */
export const useOwnImpression = (inputs: ModuleInputs): void =>
  usePromotionImpression(
    inputs.item,
    inputs.isTrackable && ModuleUtil.isSelfTracked(inputs.item.type ?? ""),
    inputs,
  );
