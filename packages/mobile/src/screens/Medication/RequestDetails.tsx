import {getRepeatRequestState, RepeatRequestState} from '@kelvo/model';
import {useCallback} from 'react';
import {StyleSheet, View} from 'react-native';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {Button} from '../../components/Button';
import {Icon, type IconName} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {Page} from '../../components/Page';
import {t} from '../../i18n/i18n';
import {AsyncCallStatus, useAsync} from '../../state/async/useAsync';
import {formatRequestTime} from '../../state/medication/repeatDates';
import {useAppNavigation} from '../../state/navigation/navigation';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';
import {RequestStatus} from './RequestStatus';

const styles = StyleSheet.create({
  body: {padding: 0, gap: 20, paddingBottom: 20, backgroundColor: Colours.TEAL_25},
  status: {
    padding: Sizing.MD,
    gap: Sizing.SM,
    backgroundColor: Colours.WHITE,
    borderBottomWidth: 0.5,
    borderColor: Colours.NAVY_100,
  },
  timeline: {marginTop: Sizing.MD},
  section: {
    paddingHorizontal: Sizing.MD,
    paddingTop: Sizing.MD,
    backgroundColor: Colours.WHITE,
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
    borderColor: Colours.NAVY_100,
  },
  row: {flexDirection: 'row', gap: 12, paddingVertical: Sizing.MD},
  rule: {borderTopWidth: 0.5, borderColor: Colours.NAVY_100},
  // Else a long name sticks out in the browser.
  text: {flex: 1, minWidth: 0},
});

const statusTexts: Record<RepeatRequestState, () => {title: string; subtitle?: string}> = {
  [RepeatRequestState.Completed]: () => ({title: t('medication:requestDetails.status.completed.title')}),
  [RepeatRequestState.Processed]: () => ({
    title: t('medication:requestDetails.status.processed.title'),
    subtitle: t('medication:requestDetails.status.processed.subtitle'),
  }),
  [RepeatRequestState.Pending]: () => ({
    title: t('medication:requestDetails.status.pending.title'),
    subtitle: t('medication:requestDetails.status.pending.subtitle'),
  }),
};

const Section = ({title, icon, rows}: {title: string; icon: IconName; rows: {id: string; description: string}[]}) => (
  <View style={styles.section}>
    <KelvoText role="heading" aria-level={2} variation="title1">
      {title}
    </KelvoText>
    {rows.map(({id, description}, index) => (
      <View key={id} style={[styles.row, index > 0 && styles.rule]}>
        <Icon name={icon} color={Colours.NAVY_100} />
        <KelvoText variation="body2" style={styles.text}>
          {description}
        </KelvoText>
      </View>
    ))}
  </View>
);

/** One request to the GP: how far it has come and what was asked for. */
export function RequestDetails({route}: {route: {params: {id: string}}}) {
  const {id} = route.params;
  const {repeatRequests} = useStores();
  const {navigate} = useAppNavigation();
  const load = useCallback(async () => {
    try {
      return {...(await repeatRequests.get(id)), id};
    } catch (error) {
      logFailure('Failed to load the repeat request', error);
      throw error;
    }
  }, [repeatRequests, id]);
  const {status, value: request, execute: reload} = useAsync(load);

  if (status === AsyncCallStatus.error) return <Page tryAgain={reload} />;
  // The screen may have turned to another request.
  if (status !== AsyncCallStatus.success || request?.id !== id) return <Page isLoading />;
  const {title, subtitle} = statusTexts[getRepeatRequestState(request)]();
  return (
    <Page
      bodyStyle={styles.body}
      footer={
        <Button.Secondary
          title={t('medication:requestDetails.needHelpButtonTitle')}
          onPress={() => navigate('Help', {screen: 'NeedHelp'})}
        />
      }
    >
      <View style={styles.status}>
        <KelvoText role="heading" variation="header2">
          {title}
        </KelvoText>
        {subtitle && (
          <KelvoText variation="body2" color={Colours.NAVY_400}>
            {subtitle}
          </KelvoText>
        )}
        <RequestStatus
          isProcessed={Boolean(request.processed)}
          requestCreated={formatRequestTime(request.created)}
          style={styles.timeline}
        />
      </View>
      {request.items && (
        <Section title={t('medication:requestDetails.items.title')} icon="timer-sand" rows={request.items} />
      )}
      {request.note && (
        <Section
          title={t('medication:requestDetails.gpNote.title')}
          icon="text"
          rows={[{id: 'note', description: request.note}]}
        />
      )}
    </Page>
  );
}
