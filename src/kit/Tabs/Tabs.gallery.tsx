/*
 * Shows two plain tabs, then seven with icons, of which the fifth is open at first and has to be
 * brought into view.
 */
import { ThemeManager } from "../../theme/ThemeManager";
import type { Story } from "../gallery";
import { Text } from "../Text";
import { Tabs } from "./Tabs";

const view = (text: string) => <Text style={{ paddingHorizontal: 16 }}>{text}</Text>;
const many = ["Everything", "Phones", "Laptops", "Headphones", "Cameras", "Games", "Watches"];

export default {
  title: "Tabs",
  isWide: true,
  states: [
    {
      name: "Two",
      render: () => (
        <Tabs tabs={["Addresses", "Collection points"]} views={[view("Home"), view("Dubai Mall")]} />
      ),
    },
    {
      name: "Many, with icons",
      // Views and icons are both mapped from `many`, because `Tabs` matches them to the titles by
      // index; index 4 opens "Cameras".
      render: () => (
        <Tabs
          tabs={many}
          views={many.map(view)}
          icons={many.map(() => ThemeManager.icons.search)}
          initialActiveTabIndex={4}
        />
      ),
    },
  ],
} satisfies Story;
