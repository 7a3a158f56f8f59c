/*
 * Finds out which picture format the device can decode and writes it into picture addresses.
 * `init` takes the saved format if there is one; otherwise it tries the sample pictures in turn
 * until one decodes, and saves the result for the next start. The choice is kept in the static
 * `selectedFormat`, which `getImageUrlWithFormatInQuery` reads, so `init` has to finish before
 * addresses are built.
 */
import { platform } from "../../platform";

const SUPPORTED_FORMATS = Object.freeze({ AVIF: "avif", WEBP: "webp", JPG: "jpg" });
export type ImageFormat = (typeof SUPPORTED_FORMATS)[keyof typeof SUPPORTED_FORMATS];

/** Pictures of one pixel, in the order of preference. */
const probes = [
  [
    SUPPORTED_FORMATS.AVIF,
    "data:image/avif;base64,AAAAIGZ0eXBhdmlmAAAAAGF2aWZtaWYxbWlhZk1BMUIAAADrbWV0YQAAAAAAAAAhaGRscgAAAAAAAAAAcGljdAAAAAAAAAAAAAAAAAAAAAAOcGl0bQAAAAAAAQAAAB5pbG9jAAAAAEQAAAEAAQAAAAEAAAETAAAAIAAAAChpaW5mAAAAAAABAAAAGmluZmUCAAAAAAEAAGF2MDFDb2xvcgAAAABqaXBycAAAAEtpcGNvAAAAFGlzcGUAAAAAAAAAAQAAAAEAAAAQcGl4aQAAAAADCAgIAAAADGF2MUOBAAwAAAAAE2NvbHJuY2x4AAEADQAGgAAAABdpcG1hAAAAAAAAAAEAAQQBAoMEAAAAKG1kYXQSAAoIGAAGyAhoNCAyEhlHh4YhgABoAAAAkEDJHGCKag==",
  ],
  [SUPPORTED_FORMATS.WEBP, "data:image/webp;base64,UklGRh4AAABXRUJQVlA4TBEAAAAvAAAAAAfQ//73v/+BiOh/AAA="],
] as const;

/** The best compressed picture format that this device can draw; found out once per install. */
export class ImageUtil {
  static readonly SUPPORTED_FORMATS = SUPPORTED_FORMATS;
  static readonly ASYNC_STORAGE_SAVED_FORMAT = "@ZarnAppStore:supportedImageFormat";
  /** Empty until `init` has run. */
  static selectedFormat: ImageFormat | "" = "";

  static async init(): Promise<void> {
    const saved = await ImageUtil.getSavedFormat();
    ImageUtil.selectedFormat = saved || (await ImageUtil.getSupportedFormat());
    // Not awaited, so that `init` doesn't wait for the write; `saveFormat` swallows a failure,
    // after which the next start tries the samples again.
    if (!saved) void ImageUtil.saveFormat(ImageUtil.selectedFormat);
  }

  static async getSupportedFormat(): Promise<ImageFormat> {
    for (const [format, picture] of probes) {
      if (await ImageUtil.isImageFormatSupported(picture)) return format;
    }
    // JPG has no sample: it is what remains when neither AVIF nor WebP decodes.
    return SUPPORTED_FORMATS.JPG;
  }

  static isImageFormatSupported(dataUri: string): Promise<boolean> {
    return platform.images.canDecode(dataUri).catch(() => false);
  }

  static async saveFormat(format: ImageFormat): Promise<void> {
    await platform.storage.setItem(ImageUtil.ASYNC_STORAGE_SAVED_FORMAT, format).catch(() => undefined);
  }

  static async getSavedFormat(): Promise<ImageFormat | ""> {
    const saved = await platform.storage.getItem(ImageUtil.ASYNC_STORAGE_SAVED_FORMAT).catch(() => "");
    // Only a known format counts. A stored `bmp` gives an empty string, and `init` then tries the
    // samples.
    return Object.values(SUPPORTED_FORMATS).find((format) => format === saved) ?? "";
  }

  /** The whole query gives way to the picture format. */
  static getImageUrlWithFormatInQuery(url: string): string {
    if (!url || typeof url !== "string") return url;
    // With WebP selected, `b.png?w=20#x` becomes `b.png?format=webp#x`: the old query is matched
    // but not captured, and the fragment keeps its `#`. Where the pattern doesn't match, as with a
    // line break after the `#`, the address comes back unchanged.
    const [, address, fragment = ""] = /^([^?#]*)(?:\?[^#]*)?(#.*)?$/.exec(url) ?? [];
    return address === undefined ? url : `${address}?format=${ImageUtil.selectedFormat}${fragment}`;
  }
}
