import {KelvoText} from '../../../components/KelvoText';

/** Between a wallet and the other ways to pay. */
export const OrDivider = ({text}: {text: string}) => <KelvoText center variation="body1">{`- ${text} -`}</KelvoText>;
