/*
 * Draws the "top" rows of a page through `useModulesAt` and checks that what belongs to a row
 * follows the row and not its index. `Page` hands its visibility handler out to the tests, which
 * report rows as seen or gone themselves and compare the text that is drawn.
 */
import { act } from "@testing-library/react";
import { Text } from "react-native";
import { expect, test } from "vitest";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { show } from "../../shell/testing/showScreen";
import { CompoundFlatList } from "../kit/CompoundFlatList";
import type { CmsPage } from "./CmsPage";
import { registerModules } from "./moduleTable";
import { modules } from "./products/modules";
import { useModulesAt } from "./useModulesAt";
import { useVisibility } from "./useVisibility";

/**
 * Builds new objects at each call, as another answer would, so a row can be recognised only by
 * what it says.
 */
const pageOf = (...questions: string[]): CmsPage => ({
  data: [
    {
      position: "top",
      modules: questions.map((header) => ({ type: "expandableTextModule", rows: [{ header, body: "" }] })),
    },
  ],
});

/**
 * Set at each drawing of `Page`, so it can be used only after the first `show`.
 */
let list: ReturnType<typeof useVisibility>["handler"];

function Page({ page }: { page: CmsPage }) {
  const { handler, referenceOf } = useVisibility();
  list = handler;
  const modulesAt = useModulesAt(page, { referenceOf, navigator: fakeNavigator() });
  return <CompoundFlatList compoundData={[modulesAt("top")]} />;
}

test("what a row shows goes with it when another comes before it", async () => {
  registerModules(modules);
  const { container, rerender } = await show(<Page page={pageOf("One", "Two")} />);
  rerender(<Page page={pageOf("New", "One", "Two")} />);
  expect(container.textContent).toBe("NewOneTwo");
  // "Other" takes the place of "One" at index 1 and is of the same type, so it inherits the key.
  // The component stays, and must still draw the new text.
  rerender(<Page page={pageOf("New", "Other", "Two")} />);
  expect(container.textContent).toBe("NewOtherTwo");
});

test("a row that has gone leaves the screen alone, not with the one that stands there now", async () => {
  registerModules({
    expandableTextModule: ({ item, isViewable }) => (
      <Text>{isViewable ? JSON.stringify(item) : "empty"}</Text>
    ),
  });
  const { container, rerender } = await show(<Page page={pageOf("One", "Two")} />);
  const tell = (key: string, index: number, isViewable: boolean) =>
    act(() => {
      const token = { key, index, isViewable, item: undefined };
      list.viewabilityConfigCallbackPairs[0]?.onViewableItemsChanged({ viewableItems: [], changed: [token] });
    });
  // Read while both rows stand, because the key of "One" is needed after that row has gone.
  const keys = Object.keys(list.itemsRefs);
  for (const [index, key] of keys.entries()) tell(key, index, true);
  rerender(<Page page={pageOf("Two")} />);
  // Index 0 now belongs to "Two", but the key is still that of "One". Were rows found by index,
  // "Two" would turn to "empty".
  tell(String(keys[0]), 0, false);
  expect(container.textContent).toContain("Two");
});
