import { useState } from "react";
import { Button } from "../Button";
import type { Story } from "../gallery";
import { galleryNavigator } from "../galleryNavigator";
import type { SelectableItem } from "../SelectableItem";

const areas = ["Al Barsha", "Al Quoz", "Business Bay", "Deira", "Downtown", "Jumeirah", "Karama", "Mirdif"];
const list = areas.flatMap((area) => ["1", "2", "3", "4"].map((number) => `${area} ${number}`));

function Example({ overlayHeight }: { overlayHeight?: number }) {
  const [area, setArea] = useState<SelectableItem>("Deira 1");
  const choose = () =>
    galleryNavigator().showOverlay({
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
  return <Button title={String(area)} onPress={choose} style={{ height: 44, borderWidth: 1 }} />;
}

export default {
  title: "ListingScreen",
  states: [
    { name: "Tall sheet", render: () => <Example /> },
    { name: "Low sheet", render: () => <Example overlayHeight={300} /> },
  ],
} satisfies Story;
