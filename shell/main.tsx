import { createRoot } from "react-dom/client";
import { providePlatform } from "../platform";
import { rememberPicture } from "./askedAhead";
import { followMissingCode } from "./missingCode";
import { BrowserNavigation, insets, NavigationView, ROOMY } from "./navigation";
import { offerToSkip } from "./navigation/skipPage";
import { createDevice } from "./panel/device";
import { Launcher } from "./panel/Launcher";
import { createPorts } from "./ports";
import { leaveScreensByEscape } from "./react-native/backHandler";
import { pressNearest } from "./react-native/pressNearest";

const navigation = new BrowserNavigation();
providePlatform({ ...createPorts(), navigation });
const device = createDevice(navigation);
window.device = device;
leaveScreensByEscape(navigation);
followMissingCode();
pressNearest();
offerToSkip();

// An app that started without the phone's bars keeps its corners clear when the window grows.
document.documentElement.toggleAttribute("data-without-bars", insets.top === 0);
const app = document.getElementById("app");
if (!app) throw new Error("The page has no place for the app");
rememberPicture(app);
createRoot(app).render(
  <Launcher>
    <NavigationView host={navigation} />
  </Launcher>,
);

// The app's modules may ask for the platform as soon as they load.
await import("../src/app/index.ts");
navigation.launch();

const roomy = window.matchMedia(ROOMY);
const openPanel = async () => {
  if (!roomy.matches) return;
  roomy.removeEventListener("change", openPanel);
  const { showPanel } = await import("./panel/showPanel");
  showPanel(device);
};
roomy.addEventListener("change", openPanel);
// The app comes first.
setTimeout(openPanel, 300);
