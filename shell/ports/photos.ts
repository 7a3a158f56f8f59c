/*
 * Gets pictures from a hidden file input, shrinks each one to fit the asked size, and answers with
 * a kept address and the measures of the result. The picks go through the photo library, which is
 * handed the file chooser to call; a camera shot takes its file from the chooser directly. Either
 * way scale does the rest, and an empty choice gives no photo instead of an error.
 */
import type { PhotoOptions, PhotoSource, PickedPhoto } from "../../platform";
import { keepPhoto } from "../network";
import { element } from "../react-native/phone";
import { type ChosenPhoto, chooseFromLibrary } from "./photoLibrary";

function chooseFiles(attributes: Record<string, string | boolean> = {}): Promise<File[]> {
  const input = element("input", { type: "file", accept: "image/*", hidden: true, ...attributes });
  return new Promise<File[]>((resolve) => {
    input.addEventListener("change", () => resolve([...(input.files ?? [])]));
    // Without this a dismissed chooser would leave the caller waiting for good.
    input.addEventListener("cancel", () => resolve([]));
    document.body.append(input);
    input.click();
  }).finally(() => input.remove());
}

async function scale(photo: ChosenPhoto, options: PhotoOptions): Promise<PickedPhoto> {
  const { file, subject } = photo;
  const { maxWidth = Infinity, maxHeight = Infinity, quality } = options;
  const picture = await createImageBitmap(file);
  // The 1 keeps a small picture from being enlarged. For 4000 by 3000 and a maxWidth of 1000 the
  // ratio is 0.25, which gives 1000 by 750.
  const ratio = Math.min(1, maxWidth / picture.width, maxHeight / picture.height);
  const width = Math.round(picture.width * ratio);
  const height = Math.round(picture.height * ratio);
  const canvas = element("canvas", { width: String(width), height: String(height) });
  canvas.getContext("2d")?.drawImage(picture, 0, 0, width, height);
  const content = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, "image/jpeg", quality));
  if (!content) throw new Error("The photo can't be scaled");
  // Whatever draws the picture stops at its end and leaves the note.
  const noted = subject ? new Blob([content, `subject=${subject}`], { type: content.type }) : content;
  // "cat.png" becomes "cat.jpg"; a name that is nothing but an ending becomes "photo.jpg".
  const fileName = file.name.replace(/\.\w+$/, "") || "photo";
  const { type, size: fileSize } = file;
  return { uri: keepPhoto(noted), type, fileSize, fileName: `${fileName}.jpg`, width, height };
}

export const photos: PhotoSource = {
  async pick(options = {}) {
    const [photo] = await chooseFromLibrary(chooseFiles, 1);
    return photo && scale(photo, options);
  },
  async pickSeveral({ selectionLimit, ...options }) {
    const chosen = await chooseFromLibrary(() => chooseFiles({ multiple: true }), selectionLimit);
    return Promise.all(chosen.map((photo) => scale(photo, options)));
  },
  /** A phone's browser opens its camera, another one its files. */
  async take(options = {}) {
    const [file] = await chooseFiles({ capture: "environment" });
    return file && scale({ file }, options);
  },
};
