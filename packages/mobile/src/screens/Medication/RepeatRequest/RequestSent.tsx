import {useState} from 'react';
import {ProcessingPrescription} from './ProcessingPrescription';
import {WhatsNext} from './WhatsNext';

/** The pharmacy has the request; then, what happens to it. */
export function RequestSent() {
  const [isWhatsNextShown, setIsWhatsNextShown] = useState(false);
  return isWhatsNextShown ? (
    <WhatsNext />
  ) : (
    <ProcessingPrescription handleWhatsNextPress={() => setIsWhatsNextShown(true)} />
  );
}
