/*
 * Shows the chip for two groups at once on a grey ground; just the first of them, 4 colours, comes
 * out in it.
 */
import { View } from "react-native";
import type { Story } from "../gallery";
import { Variants } from "./Variants";

const colours = { count: 4, group_title: "colours" };
const sizes = { count: 7, group_title: "sizes" };

export default {
  title: "Variants",
  states: [
    {
      name: "Colours before sizes",
      render: () => (
        <View style={{ padding: 8, backgroundColor: "#F1F2F6" }}>
          <Variants groups={[colours, sizes]} />
        </View>
      ),
    },
  ],
} satisfies Story;
