/*
 * Gallery states of the folding block: a long text with a button, and a short one that stays under
 * the default height.
 */
import type { Story } from "../gallery";
import { Text } from "../Text";
import { ShowMoreContent } from "./ShowMoreContent";

const story = "A soft sole, a light upper and a fit that forgives long days. ".repeat(12);

export default {
  title: "ShowMoreContent",
  states: [
    {
      name: "Long",
      // Four lines of 20 fit into the folded height of 80.
      render: () => (
        <ShowMoreContent initialHeight={80}>
          <Text style={{ lineHeight: 20 }}>{story}</Text>
        </ShowMoreContent>
      ),
    },
    {
      name: "Short",
      render: () => (
        <ShowMoreContent>
          <Text>Made of cotton.</Text>
        </ShowMoreContent>
      ),
    },
  ],
} satisfies Story;
