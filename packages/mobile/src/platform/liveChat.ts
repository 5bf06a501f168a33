import {phoneScreen} from './phoneScreen';

export interface LiveChatPatient {
  userId: string;
  email: string;
  /** Proves to the service that the pharmacy knows this patient. */
  userHash?: string;
}

/** Talking to the pharmacy's team. */
export interface LiveChat {
  logIn(patient: LiveChatPatient): Promise<void>;
  logOut(): Promise<void>;
  unreadCount(): Promise<number>;
  onUnreadCountChange(listener: (count: number) => void): () => void;
  /** Lets the service show the team's messages over the app's screens. */
  showMessages(): Promise<void>;
  openComposer(): Promise<void>;
}

const unreadListeners = new Set<(count: number) => void>();

export const liveChatStandIn = {
  patient: undefined as LiveChatPatient | undefined,
  unread: 0,
  showsMessages: false,
  receive(unread: number) {
    liveChatStandIn.unread = unread;
    for (const listener of unreadListeners) listener(unread);
  },
};

export const liveChat: LiveChat = {
  async logIn(patient) {
    liveChatStandIn.patient = patient;
  },
  async logOut() {
    Object.assign(liveChatStandIn, {patient: undefined, unread: 0, showsMessages: false});
  },
  unreadCount: async () => liveChatStandIn.unread,
  onUnreadCountChange(listener) {
    unreadListeners.add(listener);
    return () => unreadListeners.delete(listener);
  },
  async showMessages() {
    liveChatStandIn.showsMessages = true;
  },
  async openComposer() {
    phoneScreen.ask({title: 'Live chat', message: 'The pharmacy’s team answers here.', answers: ['Close']});
  },
};
