/*
 * Gallery examples of the carousel at a fixed width of 358: full pages, an endless one that turns
 * itself, a highlighted one and one with narrow slides.
 */
import { View } from "react-native";
import type { Story } from "../gallery";
import { Text } from "../Text";
import { Slider } from "./Slider";

const colors = ["#FFE9B8", "#D6F0DE", "#DCE7FD", "#FBDDE6"];
/**
 * Without a width a slide leaves its size to the wrapper that the carousel draws around it. The
 * colour is also the key, so the colours must differ.
 */
const slides = (width?: number) =>
  colors.map((backgroundColor, index) => (
    <View
      key={backgroundColor}
      style={{
        width,
        height: 140,
        alignItems: "center",
        justifyContent: "center",
        borderRadius: 12,
        backgroundColor,
      }}
    >
      <Text>{index + 1}</Text>
    </View>
  ));

export default {
  title: "Slider",
  states: [
    { name: "Pages", render: () => <Slider views={slides()} effectiveScreenWidth={358} /> },
    {
      name: "Turns its pages without end",
      render: () => <Slider views={slides()} effectiveScreenWidth={358} infinite autoScroll />,
    },
    {
      name: "Highlighted",
      // The spare 358 - 280 = 78 puts 39 before the first slide and 39 - 10 = 29 after the last
      // one.
      render: () => (
        <Slider
          views={slides(280)}
          effectiveScreenWidth={358}
          itemWidth={280}
          slideSpacing={10}
          infinite
          isHighlighted
        />
      ),
    },
    {
      name: "Narrow slides",
      // Each step is 160 + 8 = 168 long, so the next slides stay in sight.
      render: () => (
        <Slider
          views={slides(160)}
          effectiveScreenWidth={358}
          itemWidth={160}
          slideSpacing={8}
          isSlideSizeScrolling
          shouldShowPageIndicator={false}
        />
      ),
    },
  ],
} satisfies Story;
