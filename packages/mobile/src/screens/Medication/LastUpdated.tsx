import {KelvoText} from '../../components/KelvoText';
import {Sizing} from '../../theme/sizing';

/** How fresh the list is, and whose it is. */
export const LastUpdated = ({label, date}: {label: string; date?: string}) => (
  <KelvoText center variation="body2" style={{fontWeight: 'bold', marginTop: Sizing.MD}}>
    {label}
    <KelvoText style={{fontWeight: 'normal'}}>{date}</KelvoText>
  </KelvoText>
);
