import type { CmsModuleHeader, CmsModuleItem } from "../cms/CmsPage";
import { ModuleWrapper } from "../cms/ModuleWrapper";
import type { ModuleInputs, Modules } from "../cms/moduleTable";
import { ProductCarouselModule } from "../cms/products/ProductCarouselModule";
import { WordPills } from "./rows/WordPills";

interface Row extends CmsModuleItem {
  title?: string;
  linkText?: string;
  linkUrl?: string;
}

/** A carousel under its own header. Within the frame of its row it needs no room of its own. */
function framedCarousel(inputs: ModuleInputs, outerSpacing = inputs.item.outerSpacing) {
  const { title, linkText, linkUrl, ...item }: Row = inputs.item;
  if (inputs.products.length === 0) return null;
  const moduleHeader: CmsModuleHeader = item.moduleHeader ?? { titleText: title, linkText, linkUrl };
  return (
    <ModuleWrapper {...inputs} item={{ ...item, moduleHeader, outerSpacing }}>
      <ProductCarouselModule
        {...inputs}
        moduleHeader={moduleHeader}
        moduleType={item.type}
        widgetCode={item.widgetCode}
        moduleData={inputs.item}
      />
    </ModuleWrapper>
  );
}

/** What the homes of daily and instant show, until those marketplaces bring rows of their own. */
export const modules: Modules = {
  groceryMiniCarousel: (inputs) => framedCarousel(inputs, { top: 0, bottom: 0 }),
  productCarouselDaily: (inputs) => framedCarousel(inputs),
  productCarouselInstant: (inputs) => framedCarousel(inputs),
  trendingWordsModule: WordPills,
};
