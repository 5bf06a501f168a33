/** What a phone shows over any app, for the stand-ins: the browser draws it, a test presses it by its words. */
export interface PhoneQuestion {
  title: string;
  message?: string;
  answers: string[];
}

export interface PhoneNotification {
  title?: string;
  body?: string;
}

interface Card {
  words: string[];
  buttons: Record<string, () => void>;
}

const cards: Card[] = [];

export const phoneScreen = {
  /** Stays until one of its answers is pressed. */
  ask: ({title, message, answers}: PhoneQuestion) =>
    new Promise<string>(resolve => {
      const buttons = Object.fromEntries(answers.map(answer => [answer, () => resolve(answer)]));
      show({words: [title, message ?? ''], buttons}, drawQuestion);
    }),

  notify({title = '', body = ''}: PhoneNotification, onPress: () => void) {
    show({words: [title, body], buttons: {Open: onPress, Dismiss: () => undefined}}, drawNotification);
  },

  /** The words of each question and notification now shown, the newest last. */
  words: () => cards.map(({words}) => words.filter(Boolean).join('\n')),

  press(button: string) {
    const card = cards.findLast(({buttons}) => button in buttons);
    if (!card) throw new Error(`The phone shows no button "${button}"`);
    card.buttons[button]();
  },

  clear: () => void cards.splice(0),
};

function show({words, buttons}: Card, draw: (card: Card) => HTMLElement) {
  let drawn: HTMLElement | undefined;
  const closing = (press: () => void) => () => {
    cards.splice(cards.indexOf(card), 1);
    drawn?.remove();
    press();
  };
  const card: Card = {
    words,
    buttons: Object.fromEntries(Object.entries(buttons).map(([label, press]) => [label, closing(press)])),
  };
  cards.push(card);
  if (typeof document !== 'undefined') drawn = draw(card);
}

const frame = 'border:0;border-radius:14px;padding:16px;font:16px/1.4 system-ui;color:#111;background:#fff;';
const shadow = 'box-shadow:0 4px 24px #0004;';

function drawQuestion({words: [title, message], buttons}: Card) {
  const dialog = element('dialog', `${frame}${shadow}width:280px;text-align:center`);
  dialog.setAttribute('aria-label', title);
  // The escape key closes it; the phone's question stays.
  dialog.onclose = () => dialog.isConnected && dialog.showModal();
  dialog.append(element('strong', 'display:block', title), element('p', 'margin:8px 0 16px', message));
  for (const [label, press] of Object.entries(buttons)) dialog.append(button(label, press));
  document.body.append(dialog);
  dialog.showModal();
  return dialog;
}

function drawNotification({words: [title, body], buttons}: Card) {
  const banner = element('div', `${frame}${shadow}inset:8px 8px auto;width:auto;max-width:480px;margin:0 auto`);
  // The top layer: over the sheets of the app.
  banner.popover = 'manual';
  banner.setAttribute('role', 'status');
  banner.append(element('strong', 'display:block', title), element('p', 'margin:4px 0 8px', body));
  for (const [label, press] of Object.entries(buttons)) banner.append(button(label, press));
  document.body.append(banner);
  banner.showPopover();
  return banner;
}

function button(label: string, press: () => void) {
  const made = element(
    'button',
    'border:0;background:none;font:inherit;color:#0a58ca;padding:8px 16px;cursor:pointer',
    label,
  );
  made.onclick = press;
  return made;
}

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, style: string, text = '') {
  const made = document.createElement(tag);
  made.style.cssText = style;
  made.textContent = text;
  return made;
}
