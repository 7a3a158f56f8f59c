import { platform } from "../../platform";
import { WhoamiService } from "../marketplace/WhoamiService";

const LIMIT = 100;

/** Loads pictures before they are shown, and remembers which ones it has loaded. */
export class ImageCache {
  static readonly STORAGE_KEY = "CACHED_IMAGES";

  static preloadAllImages(urls: readonly string[]): Promise<void> {
    return platform.images.preload(urls);
  }

  static async preloadNotCached(urls: readonly string[]): Promise<void> {
    const cached = await readCached();
    const missing = urls.filter((url) => !cached.includes(url));
    const loaded = await ImageCache.preloadAllImages(missing).then(
      () => missing,
      () => [],
    );
    await platform.storage
      .setItem(ImageCache.STORAGE_KEY, JSON.stringify([...cached, ...loaded].slice(0, LIMIT)))
      .catch(() => undefined);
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

async function readCached(): Promise<string[]> {
  try {
    const cached: unknown = JSON.parse((await platform.storage.getItem(ImageCache.STORAGE_KEY)) ?? "[]");
    return Array.isArray(cached) ? cached : [];
  } catch {
    return [];
  }
}
