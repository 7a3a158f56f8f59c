import { ModuleHeader } from "../cms/ModuleHeader";
import { EmptyRow, ModuleWrapper } from "../cms/ModuleWrapper";
import { linkContextOf, type ModuleInputs, type Modules } from "../cms/moduleTable";
import { productCarousel } from "../cms/products/modules";
import type { ProductRow } from "../cms/products/ProductCarouselModule";

/** Tiles of the grocery cart's own goods. */
export interface MiniCarousel extends ProductRow {
  title?: string;
  linkText?: string;
  linkUrl?: string;
  /** Of the marketplace's own row, which is to come. */
  numPerView?: number;
  innerSpacing?: number;
  buttonColor?: string;
}

function groceryMiniCarousel(inputs: ModuleInputs) {
  const { title, linkText, linkUrl }: MiniCarousel = inputs.item;
  if (inputs.products.length === 0) return <EmptyRow />;
  return (
    <>
      {title ? (
        <ModuleHeader {...linkContextOf(inputs)} data={{ titleText: title, linkText, linkUrl }} />
      ) : null}
      {productCarousel(inputs)}
    </>
  );
}

function productCarouselDaily(inputs: ModuleInputs) {
  if (inputs.products.length === 0) return null;
  return (
    <ModuleWrapper {...linkContextOf(inputs)} item={inputs.item}>
      {productCarousel(inputs)}
    </ModuleWrapper>
  );
}

/** What the home of daily shows, until that marketplace brings rows of its own. */
export const modules = { groceryMiniCarousel, productCarouselDaily } satisfies Modules;
