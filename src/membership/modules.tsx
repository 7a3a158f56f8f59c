/*
 * Maps a CMS module's name to the component that draws it.
 */
import type { Modules } from "../cms/moduleTable";
import { VIPSavingsModule } from "./VIPSavingsModule";

export const modules = {
  vipSavingsModule: ({ item, navigator }) => <VIPSavingsModule item={item} navigator={navigator} />,
} satisfies Modules;
