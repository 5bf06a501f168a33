// Expo puts a fetch of its own in place, which reaches nothing without a phone; this is Node's.
globalThis.fetch = globalThis.originalfetch;

// Dates are written as on a phone set to British English.
require('luxon').Settings.defaultLocale = 'en-GB';

// Animations end at once: a test that waits for one would only wait for a timer.
require('react-native').Platform.constants.isDisableAnimations = true;
