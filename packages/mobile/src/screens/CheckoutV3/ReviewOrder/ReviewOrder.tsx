import type {CheckoutMetaData, CheckoutReviewItem} from '@kelvo/model';
import {KelvoText} from '../../../components/KelvoText';

interface ReviewOrderProps {
  items: CheckoutReviewItem[];
  healthcareProvider: CheckoutMetaData['healthcareProvider'];
}

/** What is in the order. */
export const ReviewOrder = ({items}: ReviewOrderProps) =>
  items.map(({id, description}) => <KelvoText key={id}>{description}</KelvoText>);
