import {ConfirmDeliveryAddressModal} from '../../components/ConfirmDeliveryAddressModal';
import {DeleteAddressModal} from '../../components/DeleteAddressModal';
import {EmailResentModal} from '../../components/EmailResentModal';
import {ImageSelectorModal} from '../../components/ImageSelectorModal';
import {KelvoText} from '../../components/KelvoText';
import {SetDefaultAddressModal} from '../../components/SetDefaultAddressModal';
import {ShareFeedbackModal} from '../../components/ShareFeedbackModal';
import {Opens} from './Opens';

export const sheets = {
  ImageSelectorModal: {
    'evidence of an exemption': () => (
      <Opens>
        {(isOpen, close) => (
          <ImageSelectorModal isOpen={isOpen} onClose={close} title="Upload photo evidence of your exemption">
            <KelvoText variation="body1">Please make sure that all four corners of the card can be seen.</KelvoText>
          </ImageSelectorModal>
        )}
      </Opens>
    ),
  },
  SetDefaultAddressModal: {
    'asks first': () => (
      <Opens>
        {(isOpen, close) => (
          <SetDefaultAddressModal
            isOpen={isOpen}
            onClose={close}
            title="Set default delivery address"
            addressId="home"
          />
        )}
      </Opens>
    ),
  },
  ConfirmDeliveryAddressModal: {
    'may become the default': () => (
      <Opens>
        {(isOpen, close) => (
          <ConfirmDeliveryAddressModal
            isVisible={isOpen}
            address={{line1: '1 Rosebery Avenue', postTown: 'London', postcode: 'EC1R 4RN'}}
            handleClose={close}
            handleConfirm={async () => close()}
            showSetDefaultToggle
          />
        )}
      </Opens>
    ),
    'with a warning': () => (
      <Opens>
        {(isOpen, close) => (
          <ConfirmDeliveryAddressModal
            isVisible={isOpen}
            address={{line1: '1 Rosebery Avenue', postTown: 'London', postcode: 'EC1R 4RN'}}
            handleClose={close}
            handleConfirm={async () => close()}
            AddressWarningMessage={<KelvoText variation="body2">Orders in progress keep their address.</KelvoText>}
          />
        )}
      </Opens>
    ),
  },
  DeleteAddressModal: {
    'asks first': () => (
      <Opens>
        {(isOpen, close) => (
          <DeleteAddressModal isOpen={isOpen} onClose={close} title="Delete address" addressId="home" />
        )}
      </Opens>
    ),
    'of the default address': () => (
      <Opens>
        {(isOpen, close) => (
          <DeleteAddressModal
            isDefaultAddress
            isOpen={isOpen}
            onClose={close}
            title="Delete address"
            addressId="home"
          />
        )}
      </Opens>
    ),
  },
  EmailResentModal: {
    'leads to the e-mails': () => (
      <Opens>
        {(isOpen, close) => (
          <EmailResentModal
            isVisible={isOpen}
            handleClose={close}
            title="We sent another email to"
            email="amara@example.com"
            hint="Please click the link in the email we have sent you"
            mailboxTitle="Open mailbox"
          />
        )}
      </Opens>
    ),
  },
  ShareFeedbackModal: {
    'asks how it goes': () => (
      <Opens>{(isOpen, close) => <ShareFeedbackModal isVisible={isOpen} handleClose={close} />}</Opens>
    ),
  },
};
