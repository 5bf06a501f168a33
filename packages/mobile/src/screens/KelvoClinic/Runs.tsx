import {Fragment} from 'react';
import {Bold} from '../../components/Bold';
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
    {[0, ...cuts].map((from, index) => {
      const Run = index % 2 ? Bold : Fragment;
      return <Run key={from}>{text.slice(from, cuts[index])}</Run>;
    })}
  </KelvoText>
);
