import {phoneScreen} from './phoneScreen';

export interface SharedMessage {
  title: string;
  message: string;
  url: string;
}

/** Hands a message to another app, which the patient chooses. It also completes when they choose none. */
export const share = async ({title, message}: SharedMessage): Promise<void> => {
  if (shareStandIn.isMissing) throw new Error('This device shares nothing');
  const answer = await phoneScreen.ask({title, message, answers: ['Messages', 'Cancel']});
  if (answer === 'Messages') shareStandIn.shared.push(message);
};

export const shareStandIn = {isMissing: false, shared: [] as string[]};
