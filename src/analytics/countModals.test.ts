/*
 * Follows the number of open modals through openings that succeed, come to nothing or fail, and
 * then through dismissals.
 */
import { expect, test } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { NavigationUtil } from "./NavigationUtil";

test("modals count from the press that opens them to their end, and those that never came don't", async () => {
  const phone = fakePlatform();
  providePlatform(phone);
  const counts: number[] = [];
  const count = () => counts.push(NavigationUtil.numOfOpenedModals);
  const open = (answer: Promise<unknown>) =>
    NavigationUtil.countModal(() => {
      // Taken inside the opener, before its promise settles, to see that the press itself counts.
      count();
      return answer;
    }).catch(() => undefined);
  await open(Promise.resolve("a"));
  await open(Promise.resolve("b"));
  await open(Promise.resolve(undefined));
  await open(Promise.reject(new Error("No code")));
  count();
  for (const componentId of ["a", "b", "c"])
    phone.navigation.emit.modalDismissed({ componentId, componentName: "" });
  count();
  // The openers see 1, 2, 3 and 3, as the undefined answer no longer counts by the fourth. After
  // the failure 2 remain, and dismissing the unknown "c" doesn't bring the count below 0.
  expect(counts).toEqual([1, 2, 3, 3, 2, 0]);
});
