/*
 * Shows ImageSlider in the gallery with three remote pictures on a tile.
 */
import { View } from "react-native";
import type { Story } from "../gallery";
import { ImageCDN } from "../ImageCDN";
import { ImageSlider } from "./ImageSlider";

const keys = ["Z00512V_1", "Z00512V_2", "Z00512V_3"];

export default {
  title: "ImageSlider",
  states: [
    {
      name: "On a tile",
      // The slider fills its parent, so the View gives it a size; itemWidth and the pictures have
      // to repeat its width of 160.
      render: () => (
        <View style={{ width: 160, height: 184 }}>
          <ImageSlider
            itemWidth={160}
            views={keys.map((key) => (
              <ImageCDN key={key} imageKey={key} style={{ width: 160, height: 184 }} />
            ))}
          />
        </View>
      ),
    },
  ],
} satisfies Story;
