/** Screens that links open, each under the path that leads there. The phones' own projects list the addresses too. */
export const linkPaths = {Login: 'login', WelcomeCarousel: 'register', MagicLinkHandler: 'callback'};
