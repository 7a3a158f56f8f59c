/*
 * Shows the list screens in the gallery, each opened from a button whose title is the current
 * choice. The button passes that choice in as the selection, and the screen's callback writes the
 * new one to state, so reopening starts from the last choice.
 */
import { useState } from "react";
import { Button } from "../Button";
import type { Story } from "../gallery";
import { galleryNavigator } from "../galleryNavigator";
import type { SelectableItem } from "../SelectableItem";

const areas = ["Al Barsha", "Al Quoz", "Business Bay", "Deira", "Downtown", "Jumeirah", "Karama", "Mirdif"];
/**
 * Gives 32 plain strings, four for each area, so no id or text key is passed. "Deira 1" stands at
 * index 12; with 10 rows seen, 20 rows are left from it on, so the list opens scrolled to it.
 */
const list = areas.flatMap((area) => ["1", "2", "3", "4"].map((number) => `${area} ${number}`));

/**
 * Without overlayHeight the sheet fills the height it is given; with 300 its content is exactly
 * that high.
 */
function Sheet({ overlayHeight }: { overlayHeight?: number }) {
  const [area, setArea] = useState<SelectableItem>("Deira 1");
  const choose = () =>
    void galleryNavigator().showOverlay({
      screen: "zarn.ListingOverlayScreen",
      passProps: {
        list,
        selectedItem: area,
        title: "Area",
        isOverlay: true,
        addSearch: true,
        overlayHeight,
        onSelect: setArea,
      },
    });
  return <Button title={String(area)} onPress={choose} style={button} />;
}

function Screen() {
  // The state setter is named onSelect so that it can go straight into passProps.
  const [area, onSelect] = useState<SelectableItem>("Deira 1");
  const choose = () =>
    void galleryNavigator().push({
      screen: "zarn.ListingScreen",
      passProps: { list, selectedItem: area, addSearch: true, onSelect },
    });
  return <Button title={String(area)} onPress={choose} style={button} />;
}

function MultiSelectScreen() {
  const [selectedItems, onDone] = useState<SelectableItem[]>(["Deira 1", "Deira 2"]);
  const choose = () =>
    void galleryNavigator().push({
      screen: "zarn.ListingMultiSelectScreen",
      passProps: { list, selectedItems, addSearch: true, onDone },
    });
  // An empty choice joins to an empty string, so "None" keeps the button readable.
  return <Button title={selectedItems.join(", ") || "None"} onPress={choose} style={button} />;
}

const button = { minHeight: 44, borderWidth: 1 };

export default {
  title: "ListingScreen",
  states: [
    { name: "Tall sheet", render: () => <Sheet /> },
    { name: "Low sheet", render: () => <Sheet overlayHeight={300} /> },
    { name: "A screen of its own", render: () => <Screen /> },
    { name: "ListingMultiSelectScreen", render: () => <MultiSelectScreen /> },
  ],
} satisfies Story;
