import type { PhotoOptions, PhotoSource, PickedPhoto } from "../../platform";
import { keepPhoto } from "../network";
import { element } from "../react-native/phone";

function chooseFile(attributes: Record<string, string>): Promise<File | undefined> {
  const input = element("input", { type: "file", accept: "image/*", hidden: true, ...attributes });
  return new Promise<File | undefined>((resolve) => {
    input.addEventListener("change", () => resolve(input.files?.[0]));
    input.addEventListener("cancel", () => resolve(undefined));
    document.body.append(input);
    input.click();
  }).finally(() => input.remove());
}

async function scale(file: File, { maxWidth, maxHeight, quality }: PhotoOptions): Promise<PickedPhoto> {
  const picture = await createImageBitmap(file);
  const ratio = Math.min(1, (maxWidth ?? Infinity) / picture.width, (maxHeight ?? Infinity) / picture.height);
  const width = Math.round(picture.width * ratio);
  const height = Math.round(picture.height * ratio);
  const canvas = element("canvas", { width: String(width), height: String(height) });
  canvas.getContext("2d")?.drawImage(picture, 0, 0, width, height);
  const content = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, "image/jpeg", quality));
  if (!content) throw new Error("The photo can't be scaled");
  const fileName = file.name.replace(/\.\w+$/, "") || "photo";
  return { uri: keepPhoto(content), type: "image/jpeg", fileName: `${fileName}.jpg`, width, height };
}

const choose =
  (attributes: Record<string, string>) =>
  async (options: PhotoOptions = {}): Promise<PickedPhoto | undefined> => {
    const file = await chooseFile(attributes);
    return file && scale(file, options);
  };

export const photos: PhotoSource = {
  pick: choose({}),
  /** A phone's browser opens its camera, another one its files. */
  take: choose({ capture: "environment" }),
};
