import {v5 as uuidFromName} from 'uuid';

/** Shared with the server and the staff tools: with another value they no longer know each other's accounts. */
export const UUID_NAMESPACE = process.env.EXPO_PUBLIC_UUID_NAMESPACE || '5b0c6c0e-3f0a-4d53-9b6e-0d7f6f1a2c84';

const account = (name: string) => () => uuidFromName(name, UUID_NAMESPACE);

export const getCourierApiUserId = account('courierApiUserId');
export const getCourierApiGrantId = account('courierApiGrantId');
export const getGophrApiUserId = account('gophrApiUserId');
export const getGophrApiGrantId = account('gophrApiGrantId');
export const getPackfleetApiUserId = account('packfleetApiUserId');
export const getPackfleetApiGrantId = account('packfleetApiGrantId');
export const getTitanApiUserId = account('titanApiUserId');
export const getTitanApiGrantId = account('titanApiGrantId');
export const getTaskApiUserId = account('cloudTaskUserId');
export const getTaskApiGrantId = account('cloudTaskGrantId');
// "DomCom" is how the accounts were first named; their identifiers follow from it.
export const getCheckoutDotComApiUserId = account('checkoutDomComUserId');
export const getCheckoutDomComApiGrantId = account('checkoutDomComGrantId');
export const getKelvoPrescribeIntegrationTokenId = account('kelvoPrescribeIntegrationTokenId');
export const getWorkKelvoAutomationGrantId = account('workKelvoAutomationGrantId');
export const getWorkKelvoAutomationUserId = account('workKelvoAutomationUserId');
export const getKelvoConnectExternalApiGrantId = account('kelvoConnectExternalApiGrantId');
export const getKelvoConnectExternalApiUserId = account('kelvoConnectExternalApiUserId');

export function getAutomationUserIds(): string[] {
  return [
    getCourierApiUserId(),
    getWorkKelvoAutomationUserId(),
    getTaskApiUserId(),
    getTitanApiUserId(),
    getCheckoutDotComApiUserId(),
    getKelvoConnectExternalApiUserId(),
    getGophrApiUserId(),
    getPackfleetApiUserId(),
  ];
}
