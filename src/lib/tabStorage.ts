const attempt = <Answer>(use: (storage: Storage) => Answer): Answer | null => {
  try {
    return use(window.sessionStorage);
  } catch {
    return null;
  }
};

/** Texts that outlive a reload in the same tab. A browser that keeps none must not stop the program. */
export const tabStorage = {
  read: (key: string) => attempt((storage) => storage.getItem(key)),
  write: (key: string, text: string) => attempt((storage) => storage.setItem(key, text)),
  remove: (key: string) => attempt((storage) => storage.removeItem(key)),
};
