/*
 * Turns the catalog's departments into the data of the categories tab, with names picked by the
 * asker's language. One fixed entry comes first and shows the departments together; after it
 * follows an entry for each department in catalog order, with its children as tiles. A
 * department's code ties the pieces together: it finds the banner, names the picture and forms the
 * links.
 */
import { departments } from "../catalog/products";
import { cdn } from "../pictures/addresses";
import { campaigns } from "../pictures/campaigns";
import { type Asker, bannerPicture, speakTo } from "./pieces";
import { faces } from "./stores";

/** The campaign of a department, across the width of its blocks. */
function banner(department: string, asker: Asker) {
  const campaign = faces[department];
  // A department with no entry in `faces` gives an empty list, so the spread in `menu` adds no
  // block for it.
  if (!campaign) return [];
  const { title, link } = campaigns[campaign];
  const item = { name: title[asker.language], image: bannerPicture(campaign, "hero", asker), url: link };
  return [{ type: "1-column", items: [item] }];
}

/** The categories tab: a side list of departments, each with its blocks. */
export function menu(asker: Asker) {
  const { language } = asker;
  const say = speakTo(asker);
  // Departments and their children both pass through here, since only a code and a name are
  // needed. The code "fruit" gives the picture `/category/fruit.png` under the cdn and the link
  // `/fruit`.
  const tile = ({ code, name }: { code: string; name: Record<"en" | "ar", string> }) => ({
    name: name[language],
    image: `${cdn}/category/${code}.png`,
    url: `/${code}`,
  });
  return {
    items: [
      {
        name: say("For you", "لك"),
        code: "for-you",
        style: "bold",
        items: [
          { type: "history", name: say("Recently visited", "زرتها مؤخرًا"), items: [] },
          { type: "heading", name: say("All departments", "كل الأقسام") },
          { type: "3-column", items: departments.map(tile) },
          { type: "simple-text", name: say("Today's deals", "عروض اليوم"), url: "/deals", style: "bold" },
          { type: "simple-text", name: say("New in", "وصل حديثًا"), url: "/new" },
        ],
      },
      ...departments.map(({ code, name, children }) => ({
        name: name[language],
        code,
        items: [
          ...banner(code, asker),
          { type: "heading", name: name[language], url: `/${code}` },
          { type: "3-column", items: children.map(tile) },
          {
            type: "submenu",
            name: say("Ways to shop", "طرق التسوّق"),
            items: [
              {
                type: "2-column",
                items: [
                  {
                    name: say("On sale", "عليها خصم"),
                    image: `${cdn}/emoji/1f3f7-fe0f.png`,
                    url: `/deals?category=${code}`,
                  },
                  {
                    name: say("Top rated", "الأعلى تقييمًا"),
                    image: `${cdn}/emoji/2b50.png`,
                    url: `/${code}?sort=rating`,
                  },
                ],
              },
            ],
          },
        ],
      })),
    ],
  };
}
