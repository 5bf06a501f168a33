import type {Customer} from '@kelvo/model';
import {useEffect} from 'react';
import {logFailure} from '../api/logFailure';
import {type AllStores, useStores} from '../api/StoresContext';
import {crashReports} from '../platform/crashReports';
import {device} from '../platform/device';
import {liveChat} from '../platform/liveChat';
import {push} from '../platform/push';
import {currentSession} from '../state/session/session';

const chatFailed = (error: unknown) => logFailure('Live chat failed', error);

export const leaveLiveChat = () => liveChat.logOut().catch(chatFailed);

function joinLiveChat({id, email}: Customer, userHash?: string): () => void {
  const session = currentSession();
  const showUnread = async (count: number) => {
    if (count > 0 && !session.isOver) await liveChat.showMessages();
  };
  liveChat
    .logIn({userId: id, email: email ?? '', userHash})
    .then(liveChat.unreadCount)
    .then(showUnread)
    .catch(chatFailed);
  return liveChat.onUnreadCountChange(count => showUnread(count).catch(chatFailed));
}

async function receivePushMessages(userId: string, {customerMessaging}: AllStores): Promise<void> {
  const session = currentSession();
  try {
    await push.register().catch(error => logFailure('Could not register the device for push messages', error));
    const registration = {
      fcmKey: await push.token(),
      platform: device.platform,
      deviceId: await device.uniqueId(),
      userId,
    };
    if (!session.isOver) await customerMessaging.saveToken(registration);
  } catch (error) {
    logFailure('Could not tell the pharmacy where push messages reach the patient', error);
  }
}

/** Tells the services that run beside the app who uses it now. */
export function useDeviceServices(customer?: Customer): void {
  const stores = useStores();
  const customerId = customer?.id;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the patient's record changes nothing here
  useEffect(() => {
    crashReports.setCustomer(customerId);
    if (!customer) {
      leaveLiveChat();
      return;
    }
    receivePushMessages(customer.id, stores);
    return joinLiveChat(customer, stores.auth.intercomHash);
  }, [customerId, stores]);
}
