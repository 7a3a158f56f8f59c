import { platform } from "../../platform";
import { WhoamiService } from "../marketplace/WhoamiService";
import { presentTexts } from "../utils/presentTexts";
import { storedValue } from "../utils/storedValue";

const LIMIT = 100;
const stored = storedValue("CACHED_IMAGES", presentTexts);

/** Loads pictures before they are shown, and remembers which ones it has loaded. */
export class ImageCache {
  static preloadAllImages(urls: readonly string[]): Promise<void> {
    return platform.images.preload(urls);
  }

  static async preloadNotCached(urls: readonly string[]): Promise<void> {
    const cached = await stored.read().catch((): string[] => []);
    const missing = urls.filter((url) => !cached.includes(url));
    const loaded = await ImageCache.preloadAllImages(missing).then(
      () => missing,
      () => [],
    );
    await stored.write([...cached, ...loaded].slice(0, LIMIT));
  }

  /** The marketplace switcher then shows its pictures at once. */
  static async preloadExperienceSwitcherImages(): Promise<void> {
    try {
      const { data } = await WhoamiService.getAppThemes();
      const urls = (data.themes ?? []).map(({ config }) => config?.url ?? "");
      await ImageCache.preloadNotCached(urls.filter((url) => /\.(?:png|jpe?g|gif)$/i.test(url)));
    } catch {
      // They load when they are shown.
    }
  }
}
