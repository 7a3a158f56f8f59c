import { useState } from "react";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import type { CmsPage } from "../CmsPage";
import { Module } from "../Module";
import { keyOfRow, usePageRows } from "../useRows";

interface Props {
  page: CmsPage | undefined;
  navigator: ScreenNavigator;
  /** Where the rows stand, for events. */
  canonicalUrl: string;
}

/** A few rows of a page in the middle of a screen, all of them drawn. */
export function ModuleRows({ page, navigator, canonicalUrl }: Props) {
  const rows = usePageRows(page?.data);
  const [isActiveScreen, setActiveScreen] = useState(false);
  useVisibleEffect(() => {
    setActiveScreen(true);
    return () => setActiveScreen(false);
  }, []);
  return rows.map((item, index) => (
    <Module
      key={keyOfRow(item)}
      item={item}
      index={index}
      navigator={navigator}
      canonicalUrl={canonicalUrl}
      isActiveScreen={isActiveScreen}
      isActiveTab
    />
  ));
}
