/*
 * Gallery examples of the advertisement label, once with its own look and once with a look as a
 * server may send it.
 */
import { View } from "react-native";
import { ThemeManager } from "../../theme/ThemeManager";
import type { Story } from "../gallery";
import { type AdLabel, Sponsored } from "./Sponsored";

/**
 * Returns a render function. The coloured box stands for the advertisement that the label lies
 * over.
 */
const over = (label?: AdLabel) => () => (
  <View style={{ height: 80, borderRadius: 8, backgroundColor: ThemeManager.colors.softBrandColor() }}>
    <Sponsored label={label} />
  </View>
);

export default {
  title: "Sponsored",
  states: [
    { name: "As it is", render: over() },
    {
      name: "As the server wants it",
      render: over({
        text: "Ad",
        bgColor: "#1D1E24",
        textColor: "#FFFFFF",
        fontWeight: "bold",
        paddingHorizontal: 8,
        paddingVertical: 4,
        position: { bottom: 8, left: 8 },
      }),
    },
  ],
} satisfies Story;
