export { DailyProductBoxSubscribeAndSave } from "./DailyProductBoxSubscribeAndSave";
