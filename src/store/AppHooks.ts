import { useDispatch, useSelector, useStore } from "react-redux";
import type { Dispatch, UnknownAction } from "redux";
import type { AppState } from "./AppState";
import type { AppStore } from "./appStore";

export const useAppSelector = useSelector.withTypes<AppState>();
export const useAppDispatch = useDispatch.withTypes<Dispatch<UnknownAction>>();
/** For what a press needs to know later, when the component may have been drawn anew. */
export const useAppStore = useStore.withTypes<AppStore>();
