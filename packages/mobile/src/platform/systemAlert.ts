import {phoneScreen} from './phoneScreen';

export interface SystemAlert {
  title: string;
  message?: string;
  buttons: {title: string; onPress?: () => void}[];
}

/** An alert of the phone itself, which stays until one of its buttons is pressed. */
export type ShowSystemAlert = (alert: SystemAlert) => void;

export const showSystemAlert: ShowSystemAlert = async ({title, message, buttons}) => {
  const pressed = await phoneScreen.ask({title, message, answers: buttons.map(button => button.title)});
  buttons.find(button => button.title === pressed)?.onPress?.();
};
