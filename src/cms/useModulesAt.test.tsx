import { expect, test } from "vitest";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { show } from "../../shell/testing/showScreen";
import { CompoundFlatList } from "../kit/CompoundFlatList";
import type { CmsPage } from "./CmsPage";
import { registerModules } from "./moduleTable";
import { modules } from "./products/modules";
import { useModulesAt } from "./useModulesAt";
import { useVisibility } from "./useVisibility";

const pageOf = (...questions: string[]): CmsPage => ({
  data: [
    {
      position: "top",
      modules: questions.map((header) => ({ type: "expandableTextModule", rows: [{ header, body: "" }] })),
    },
  ],
});

function Page({ page }: { page: CmsPage }) {
  const { referenceOf } = useVisibility();
  const modulesAt = useModulesAt(page, { referenceOf, navigator: fakeNavigator() });
  return <CompoundFlatList compoundData={[modulesAt("top")]} />;
}

test("what a row shows goes with it when another comes before it", async () => {
  registerModules(modules);
  const { container, rerender } = await show(<Page page={pageOf("One", "Two")} />);
  rerender(<Page page={pageOf("New", "One", "Two")} />);
  expect(container.textContent).toBe("NewOneTwo");
  rerender(<Page page={pageOf("New", "Other", "Two")} />);
  expect(container.textContent).toBe("NewOtherTwo");
});
