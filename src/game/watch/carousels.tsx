/*
 * Turns video categories into a list section with one carousel for each, and stores the handle of
 * every mounted row in the visibility handler.
 */
import { section } from "../../kit/CompoundFlatList";
import type { ViewableItemsHandler } from "../../kit/ViewableItemsHandler";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { present } from "../../utils/present";
import type { VideoCategory } from "../LeagueData";
import { ZURVideoCarousel } from "./ZURVideoCarousel";

interface Input {
  navigator: ScreenNavigator;
  /** Tells the rows when they are seen. */
  viewable: ViewableItemsHandler;
  categories?: readonly VideoCategory[];
}

/**
 * The index keeps keys apart when two categories share a type: two of "goals" in front become
 * "goals-0" and "goals-1". The list key and the handle's name both come from here, so they change
 * together.
 */
const keyOf = ({ videoType }: VideoCategory, index: number) => `${videoType}-${index}`;

/** One row of videos for each kind that has any. */
export const carousels = ({ navigator, viewable, categories }: Input) =>
  section({
    data: present(categories).filter(({ videos }) => present(videos).length > 0),
    keyExtractor: keyOf,
    renderItem: (category, index) => (
      <ZURVideoCarousel
        ref={(row) => {
          viewable.itemsRefs[keyOf(category, index)] = row;
        }}
        navigator={navigator}
        videosCategory={category}
        tracking={{ pn: "homepage" }}
      />
    ),
  });
