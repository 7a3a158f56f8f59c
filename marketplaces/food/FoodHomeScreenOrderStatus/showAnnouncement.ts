import { onceInFront } from "../../../src/navigation/onceInFront";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { presentTexts } from "../../../src/utils/presentTexts";
import { storedValue } from "../../../src/utils/storedValue";
import { FoodHomeOverlaysQueue } from "../FoodHomeOverlaysQueue";
import type { FoodAnnouncementData } from "../tracking/FoodHomeOrderStatusData";

const stored = storedValue("@ZarnAppStore:food-announcement", presentTexts);
const readShown = () => stored.read().catch((): string[] => []);

async function present(
  navigator: ScreenNavigator,
  announcement: FoodAnnouncementData,
  waiting: Set<string>,
): Promise<void> {
  const { code } = announcement;
  const shown = await readShown();
  waiting.delete(code);
  if (shown.includes(code)) return FoodHomeOverlaysQueue.runNext();
  onceInFront(navigator, () => {
    const { runNext } = FoodHomeOverlaysQueue;
    navigator
      .showOverlay({
        screen: "zarn.FoodAnnouncementScreen",
        passProps: { announcement, onDismiss: runNext },
      })
      .then(() => void stored.write([...shown, code]), runNext);
  });
}

/**
 * Lines up the first announcement that this phone has not shown, behind whatever the food home shows now. Each answer
 * brings the announcements again, also while one of them is still `waiting` for its turn.
 */
export async function showAnnouncement(
  navigator: ScreenNavigator,
  announcements: readonly FoodAnnouncementData[],
  waiting: Set<string>,
): Promise<void> {
  if (announcements.length === 0) return;
  const shown = await readShown();
  const next = announcements.find(({ code }) => !shown.includes(code));
  if (!next || waiting.has(next.code)) return;
  waiting.add(next.code);
  FoodHomeOverlaysQueue.enqueue(present, undefined, [navigator, next, waiting]);
}
