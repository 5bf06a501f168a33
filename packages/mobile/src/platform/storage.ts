/** Small texts that stay on the device from one start of the app to the next. */
export interface DeviceStorage {
  get(key: string): Promise<string | undefined>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
}

const kept = new Map<string, string>();

const memory = {
  getItem: (key: string) => kept.get(key) ?? null,
  setItem: (key: string, text: string) => void kept.set(key, text),
  removeItem: (key: string) => void kept.delete(key),
  clear: () => kept.clear(),
};

const shelf = typeof document === 'undefined' ? memory : localStorage;

export const storage: DeviceStorage = {
  get: async key => shelf.getItem(key) ?? undefined,
  set: async (key, text) => shelf.setItem(key, text),
  remove: async key => shelf.removeItem(key),
};

export const storageStandIn = {
  clear: () => shelf.clear(),
};
