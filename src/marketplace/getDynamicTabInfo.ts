/*
 * Answers with the server's tab when it holds anything, and otherwise with the selected shop's own
 * one, translated.
 */
import { I18n } from "../i18n/I18n";
import { Marketplace } from "./Marketplace";
import type { DynamicTabData } from "./WhoamiData";

/** The tab whose title, icon and page the server chooses. */
export type DynamicTabInfo = DynamicTabData;

export function getDynamicTabInfo(
  info: DynamicTabInfo | null | undefined,
  isSecondary = false,
): DynamicTabInfo {
  // An empty object counts as no tab, just like null. A shop without a `secondary` tab uses `main`
  // for both.
  if (info && Object.keys(info).length > 0) return info;
  const { main, secondary = main } = Marketplace.shop.dynamicTabs;
  const { title = "", ...page } = isSecondary ? secondary : main;
  return { ...page, title: I18n.t(title) };
}
