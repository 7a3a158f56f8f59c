/*
 * Presses the only filter in the row and checks the search that is handed back: the category
 * changes, while `q` and the extra field `sent` stay.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakePlatform } from "../../../shell/testing/fakes";
import { HybridPLP } from "./HybridPLP";

beforeEach(() => providePlatform(fakePlatform()));

// Each row gives the category before and after the press. The filter is the same, so only the
// starting choice decides the direction.
test.each([
  ["is chosen", ["women"], ["dresses"]],
  ["gives way to its department when it is pressed again", ["dresses"], ["women"]],
])("a quick filter %s, and the rest of the search stays", (_, category, expected) => {
  const refetch = vi.fn();
  render(
    <HybridPLP
      quickFilters={[{ code: "dresses", parentCode: "women", text: "Dresses" }]}
      search={{ q: "silk", sent: "back", category }}
      refetchCatalogData={refetch}
      trackHplpItem={vi.fn()}
    />,
  );
  fireEvent.click(screen.getByRole("button", { name: "Dresses" }));
  expect(refetch).toHaveBeenCalledWith({ q: "silk", sent: "back", category: expected });
});
