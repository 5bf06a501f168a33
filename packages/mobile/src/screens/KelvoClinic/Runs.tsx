import {KelvoText} from '../../components/KelvoText';

type RunsProps = {
  text: string;
  /** Where bold begins and ends, in turn. */
  cuts: number[];
  isBullet?: boolean;
};

/** A paragraph, or a line of a list, some of whose words are bold. */
export const Runs = ({text, cuts, isBullet}: RunsProps) => (
  <KelvoText variation="body1">
    {isBullet && '• '}
    {[0, ...cuts].map((from, index) => (
      <KelvoText key={from} color={null} style={{fontWeight: index % 2 ? '700' : 'normal'}}>
        {text.slice(from, cuts[index])}
      </KelvoText>
    ))}
  </KelvoText>
);
