import { useEffect, useRef } from "react";
import { Module } from "../../../../src/cms/Module";
import type { PageContext } from "../../../../src/cms/moduleTable";
import { useVisibility } from "../../../../src/cms/useVisibility";
import { CompoundFlatList, section } from "../../../../src/kit/CompoundFlatList";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { InstantProductBoxATCModuleSkeleton } from "./InstantProductBoxATCModuleSkeleton";

interface Props extends Pick<PageContext, "navigator" | "canonicalUrl" | "parentContext"> {
  /** Of the row above. */
  index: number;
  catalogId: string;
  /** Something is about to show: the list moves to this row, by so much more. */
  onRender: (index: number, offset: number) => void;
}

const NONE = -1;

/** The place under a row of a listing where what goes with a product shows that was just added from it. */
export function InstantPostATCWrapper({ index, catalogId, onRender, ...page }: Props) {
  const row = useAppSelector(({ instantCatalog }) => instantCatalog.visiblePopupModuleIndex);
  const isHere = useAppSelector(
    ({ instantCatalog: { visiblePopupModuleIndex, visibleCatId, popupIsLoading, postATCCMS } }) =>
      index === visiblePopupModuleIndex &&
      catalogId === visibleCatId &&
      (popupIsLoading || Object.keys(postATCCMS).length > 0),
  );
  const isLoading = useAppSelector(({ instantCatalog }) => isHere && instantCatalog.popupIsLoading);
  const item = useAppSelector(({ instantCatalog }) => (isHere ? instantCatalog.postATCCMS : undefined));
  const { handler, referenceOf } = useVisibility();
  /** The row that had it before, which takes its room away again. */
  const lastRow = useRef(NONE);
  useEffect(() => {
    if (!isHere) lastRow.current = row;
  }, [isHere, row]);

  if (!item) return null;
  if (isLoading) {
    const moveHere = () => {
      const { current: last } = lastRow;
      onRender(index, last === NONE || last === index ? -25 : last > index ? -170 : 130);
      lastRow.current = index;
    };
    return <InstantProductBoxATCModuleSkeleton onRender={moveHere} />;
  }
  return (
    <CompoundFlatList
      offsetHeader="none"
      bounces={false}
      viewabilityConfigCallbackPairs={handler.viewabilityConfigCallbackPairs}
      compoundData={[
        section({
          renderItem: () => (
            <Module
              ref={referenceOf("0")}
              item={item}
              index={0}
              isInsert
              isActiveScreen
              isCardStyle
              {...page}
            />
          ),
        }),
      ]}
    />
  );
}
