import type { ARViewer } from "../../platform";
import { element } from "../react-native/phone";
import { readFile } from "./files";
import { say } from "./say";
import { showSheet } from "./sheet";

/** A browser can't place a model in its camera's picture: a sheet stands in its place. */
export const arViewer: ARViewer = {
  async openARModelFile(localPath, pageLink) {
    await readFile(localPath);
    const message = say(
      "Here the camera shows the product in your room.",
      "هنا تعرض الكاميرا المنتج في غرفتك.",
    );
    await new Promise<void>((resolve) =>
      showSheet(
        say("View in your room", "شاهده في غرفتك"),
        [element("p", {}, message), element("p", {}, element("bdi", {}, pageLink))],
        resolve,
      ),
    );
  },
};
