import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";
import { providePlatform } from "../../platform";
import { BrowserNavigation } from "../navigation";
import { createPorts } from "../ports";
import { leaveScreensByEscape } from "../react-native/backHandler";
import { Gallery } from "./Gallery";

const navigation = new BrowserNavigation();
providePlatform({ ...createPorts(), navigation });
leaveScreensByEscape(navigation);

const place = document.getElementById("gallery");
if (!place) throw new Error("The page has no place for the gallery");
// The app measures its phone when it starts.
flushSync(() => createRoot(place).render(<Gallery host={navigation} />));

// The app's modules may ask for the platform as soon as they load.
const { startKit } = await import("./startKit");
await startKit();
