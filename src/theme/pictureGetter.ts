import { createElement, type ReactElement } from "react";
import { Picture } from "./Picture";
import type { PictureProps } from "./PictureBox";

/** What `Image` and the bars of the navigation host draw; see Icons.ts. */
export type PictureSource = ReactElement<PictureProps>;

/** One element for each name, so that what shows it is not drawn again for nothing. */
export function pictureGetter(name: string): () => PictureSource {
  let picture: PictureSource | undefined;
  return () => {
    picture ??= createElement(Picture, { name });
    return picture;
  };
}
