// Expo puts a fetch of its own in place, which reaches nothing without a phone; this is Node's.
globalThis.fetch = globalThis.originalfetch;
