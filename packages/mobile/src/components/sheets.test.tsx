import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {type PropsWithChildren, type ReactElement, useEffect, useState} from 'react';
import {AppState, openApp} from '../../testing/AppState';
import {pharmacy} from '../../testing/pharmacy';
import {GeneralStack} from '../app/GeneralStack';
import {ProfileStack} from '../app/ProfileStack';
import {analyticsStandIn} from '../platform/analytics';
import {imagePicker, imagePickerStandIn, type Photo} from '../platform/imagePicker';
import {storage, storageStandIn} from '../platform/storage';
import {ProfileProvider, useProfile} from '../state/profile/ProfileContext';
import {useUsers} from '../state/user/UserContext';
import {DeleteAddressModal} from './DeleteAddressModal';
import {ImageSelectorModal} from './ImageSelectorModal';
import {KelvoToast} from './KelvoToast';
import {SetDefaultAddressModal} from './SetDefaultAddressModal';
import {ShareFeedbackModal} from './ShareFeedbackModal';

let sheet: ReactElement;
const close = jest.fn();
beforeEach(() => close.mockClear());

const Root = createNativeStackNavigator({
  screens: {Start: () => sheet, Profile: ProfileStack, General: GeneralStack},
}).getComponent();
const navigation = createNavigationContainerRef();
const place = () => navigation.getCurrentRoute();

const SignedIn = () =>
  useUsers().userState.authorized && (
    <NavigationContainer ref={navigation}>
      <Root />
    </NavigationContainer>
  );

const App = ({children}: PropsWithChildren) => (
  <AppState>
    <ProfileProvider>
      {children}
      <SignedIn />
      <KelvoToast />
    </ProfileProvider>
  </AppState>
);

async function open(shown: ReactElement) {
  sheet = shown;
  const app = openApp(useProfile, App);
  await app.signIn('regular');
  return app;
}

const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.getByRole('button', {name}));
  });

const common = {isOpen: true, onClose: close, title: 'Address'};
const addressIds = () => pharmacy.person('regular').customer?.deliveryAddresses?.map(({id}) => id) ?? [];
const changes = {
  'PATCH /customers/me/set-default-address': {
    button: 'Confirm default address',
    toast: 'Address set as default',
    open: () => open(<SetDefaultAddressModal {...common} addressId={addressIds()[1]} />),
  },
  'DELETE /customers/me/addresses/:id': {
    button: 'Delete this address',
    toast: 'Address deleted',
    open: () => open(<DeleteAddressModal {...common} addressId={addressIds()[1]} />),
  },
};

describe.each(Object.entries(changes))('%s', (request, {button, toast, open}) => {
  test('changes the record as it stands by then, and returns to the address book', async () => {
    const app = await open();
    const before = app.now.userState.customer?.deliveryAddresses;
    const refresh = pharmacy.hold('GET /customers/me/consent');
    const letGo = pharmacy.hold(request);
    await press(button);
    act(() => app.now.dispatchUsers({type: 'SET_CUSTOMER', payload: held => ({...held, mobile: '07700 900123'})}));
    letGo();
    await screen.findByText(toast);
    expect(place()?.name).toBe('AddressBook');
    const {customer} = app.now.userState;
    expect(customer?.mobile).toBe('07700 900123');
    expect(customer?.deliveryAddresses).toEqual(pharmacy.person('regular').customer?.deliveryAddresses);
    expect(customer?.deliveryAddresses).not.toEqual(before);
    expect(close).not.toHaveBeenCalled();
    refresh();
  });

  test('leaves a patient who has gone on where they are', async () => {
    await open();
    const letGo = pharmacy.hold(request);
    await press(button);
    act(() => navigation.navigate('General', {screen: 'PromptBiometricsUse'}));
    letGo();
    await screen.findByText(toast);
    expect(place()?.name).toBe('PromptBiometricsUse');
  });

  test('changes nothing when it fails, and tells', async () => {
    const log = jest.spyOn(console, 'error').mockImplementation();
    const app = await open();
    const {customer} = app.now.userState;
    pharmacy.next(request, {status: 503});
    await press(button);
    await screen.findByText('Something went wrong. Please try again.');
    expect(log.mock.calls).toEqual([[expect.stringMatching(/^Failed to [^{]*: 503$/)]]);
    expect(app.now.userState.customer).toBe(customer);
    expect(place()?.name).toBe('Start');
    expect(close).not.toHaveBeenCalled();
    log.mockRestore();
  });
});

test('a sheet waits beneath a screen that a notification opens over its own', async () => {
  await open(<DeleteAddressModal {...common} addressId={addressIds()[1]} />);
  const count = () => screen.queryAllByText('Delete this address', {includeHiddenElements: true}).length;
  const shown = count();
  expect(shown).toBeGreaterThan(0);
  act(() => navigation.navigate('General', {screen: 'PromptBiometricsUse'}));
  await waitFor(() => expect(count()).toBe(0));
  act(() => navigation.goBack());
  expect(count()).toBe(shown);
});

test('before the default address goes, the patient chooses another', async () => {
  await open(<DeleteAddressModal {...common} isDefaultAddress addressId={addressIds()[0]} />);
  await press('Delete this address');
  expect(close).toHaveBeenCalledTimes(1);
  expect(place()?.name).toBe('UpdateDefaultAddress');
  expect(pharmacy.received('DELETE /customers/me/addresses/:id')).toEqual([]);
});

describe('photo evidence', () => {
  const photo: Photo = {uri: 'file:///photo'};
  const selector = <ImageSelectorModal {...common} />;

  test('is taken over; the sheet makes way for the camera, and comes back when the patient cancels', async () => {
    const app = await open(selector);
    const isSheetShown = () => screen.queryByText('Take photo') !== null;
    let cancel = () => {};
    const camera = jest.spyOn(imagePicker, 'takePhoto').mockImplementation(() => {
      expect(isSheetShown()).toBe(false);
      return new Promise(resolve => (cancel = () => resolve(undefined)));
    });
    await press('Take photo');
    expect(camera).toHaveBeenCalledTimes(1);
    await act(async () => cancel());
    expect(isSheetShown()).toBe(true);
    expect(close).not.toHaveBeenCalled();
    camera.mockRestore();

    imagePickerStandIn.photo = photo;
    await press('Choose existing');
    expect(close).toHaveBeenCalledTimes(1);
    expect(app.now.read.profileState.exemptionPhotoEvidence).toEqual(photo);
    expect(place()?.name).toBe('ExemptionPhotoEvidence');
  });

  test('never reaches the next patient', async () => {
    const app = await open(selector);
    let take = (_: Photo) => {};
    const camera = jest.spyOn(imagePicker, 'takePhoto').mockReturnValue(new Promise(resolve => (take = resolve)));
    await press('Take photo');
    act(() => app.now.signOut());
    await app.signIn('private');
    await act(async () => take(photo));
    expect(app.now.read.profileState.exemptionPhotoEvidence).toBeUndefined();
    expect(close).not.toHaveBeenCalled();
    camera.mockRestore();
  });
});

let fail = () => {};
function SelectorAndFailure() {
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => {
    fail = () => setHasFailed(true);
  }, []);
  return (
    <>
      <ImageSelectorModal {...common} />
      <DeleteAddressModal {...common} isOpen={hasFailed} addressId="" />
    </>
  );
}

test('a sheet that comes while the camera is open waits until that has gone', async () => {
  await open(<SelectorAndFailure />);
  let cancel = () => {};
  const camera = jest
    .spyOn(imagePicker, 'takePhoto')
    .mockReturnValue(new Promise(resolve => (cancel = () => resolve(undefined))));
  await press('Take photo');
  act(() => fail());
  expect(screen.queryByText('Delete this address')).toBeNull();
  await act(async () => cancel());
  expect(screen.getByText('Delete this address')).toBeVisible();
  camera.mockRestore();
});

const hoursAgo = (hours: number) => new Date(Date.now() - hours * 60 * 60 * 1000).toISOString();

test.each([
  ['Love it!', 'an hour ago', hoursAgo(1), 'positive', 'RateOnAppStoreModal', undefined],
  ['Not so good', 'never', undefined, 'negative', 'WhatCanWeDoBetterModal', undefined],
  ['Not so good', '23 hours ago', hoursAgo(23), 'negative', 'ThanksForSharingModal', {hasAlreadyReviewed: true}],
  ['Not so good', 'in an hour', hoursAgo(-1), 'negative', 'ThanksForSharingModal', {hasAlreadyReviewed: true}],
  ['Not so good', '25 hours ago', hoursAgo(25), 'negative', 'WhatCanWeDoBetterModal', undefined],
  ['Not so good', 'nobody knows when', 'yesterday', 'negative', 'WhatCanWeDoBetterModal', undefined],
])('"%s" after feedback %s', async (answer, _when, lastFeedback, experience, name, params) => {
  analyticsStandIn.events = [];
  storageStandIn.clear();
  if (lastFeedback) await storage.set('lastSubmittedAppFeedback', lastFeedback);
  await open(<ShareFeedbackModal isVisible handleClose={close} />);
  await press(answer);
  expect(close).toHaveBeenCalledTimes(1);
  expect(analyticsStandIn.events).toEqual([{event: 'share_feedback', parameters: {experience}}]);
  expect(place()).toMatchObject({name, params});
});
