import "./signout.css";
import { storage } from "@/lib/storage";

/** An advisor who comes from another farm must find nothing of it. */
const signOut = async () => {
  localStorage.clear();
  sessionStorage.clear();
  await storage.clear();
  window.location.assign("/");
};

// Should it fail, the page stays and says whom to ask.
signOut().catch((error: unknown) => console.error(error));
