export interface HTOperationality {
  /** The store takes orders now. */
  isOperational?: boolean;
  /** "Open until 11 PM". */
  operationalMsg?: string;
  /** Shown while the store takes no orders. */
  operationalMsgDetails?: string;
  /** "not_serviceable" where the selected address is out of the store's reach. */
  operationalStatusCode?: string;
}

export interface HTStoreData {
  /** "storeModule" in a list of results. */
  type?: string;
  storeCode: string;
  name: string;
  image?: string;
  areaName?: string;
  /** How far the selected address is by road. */
  serviceabilityInfo?: { roadDistance?: number; distanceUnit?: string };
  operationality?: HTOperationality;
  /** In dirhams; 0 means that any amount will do. */
  minOrder?: number;
  /** In minutes. */
  estimatedDeliveryTime?: number;
  flags?: { isNew?: boolean };
}

/** Where something is searched for. No more than the code may be known yet. */
export type SearchedStore = Pick<HTStoreData, "storeCode"> & Partial<HTStoreData>;
