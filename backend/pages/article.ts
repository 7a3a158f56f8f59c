import { cdn } from "../pictures/addresses";
import { article, articles } from "../web";
import { type Asker, page, section } from "./pieces";
import type { StaticPage } from "./records";

/** A text of the web as a page of the shop. The app's web view may ask for it too, and shows its `html`. */
export function articlePage(name: string, { language }: Asker): (StaticPage & { html: string }) | undefined {
  const html = article(name, language);
  const found = articles[name];
  if (!html || !found) return undefined;
  const body = found.text[language].replace(/<\/(?:p|li)>/g, "\n").replace(/<[^>]+>/g, "");
  const header = { en: "In short", ar: "باختصار" }[language];
  const data = [
    section([
      name === "video"
        ? { type: "videoModule", videoUrl: `${cdn}/video/showreel.mp4`, ratio: 56.25 }
        : {
            type: "expandableTextModule",
            title: found.title[language],
            rows: [{ header, body: body.trim(), isCollapsed: false }],
          },
    ]),
  ];
  return { ...page(`/${name}`, data), html };
}
