import type { Modules } from "../cms/moduleTable";
import { Recommendations } from "./Recommendations";

export const modules: Modules = {
  recommendedProducts: ({ item, navigator, canonicalUrl, parentContext }) => (
    <Recommendations
      data={item}
      navigator={navigator}
      canonicalUrl={canonicalUrl}
      parentContext={parentContext}
    />
  ),
};
