import type {RepeatRequest} from '@kelvo/model';
import {FlatList, StyleSheet, View} from 'react-native';
import {KelvoBanner} from '../../components/Banner';
import {Bold} from '../../components/Bold';
import {KelvoText} from '../../components/KelvoText';
import {Surface} from '../../components/Surface';
import {t} from '../../i18n/i18n';
import {RefreshControl} from '../../platform/RefreshControl';
import {getRequestCreatedAtDate} from '../../state/medication/repeatDates';
import {useAppNavigation} from '../../state/navigation/navigation';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';

const styles = StyleSheet.create({
  list: {flex: 1, backgroundColor: Colours.GREY_12},
  content: {padding: Sizing.MD},
  card: {
    padding: Sizing.MD,
    gap: Sizing.XS,
    marginBottom: Sizing.MD,
    backgroundColor: Colours.WHITE,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: Colours.NAVY_50,
  },
  lastCard: {marginBottom: 0},
  banner: {marginTop: Sizing.SM},
});

type RequestCardProps = {request: RepeatRequest; onPress: () => void; isLastCard?: boolean};

export function RequestCard({request, onPress, isLastCard = false}: RequestCardProps) {
  const {requestId, noOfItems, processed, completed} = request;
  if (completed) return null;
  return (
    <Surface
      onPress={onPress}
      pressedOpacity={0.8}
      style={[styles.card, isLastCard && styles.lastCard]}
      testID={`request-card-${requestId}`}
    >
      <KelvoText variation="header2" testID={`request-card-status-${requestId}`}>
        {processed ? t('medication:requestCard.status.processed') : t('medication:requestCard.status.pending')}
      </KelvoText>
      <KelvoText variation="body2" testID={`request-card-items-${requestId}`}>
        {t('medication:requestCard.numberOfItems', {count: noOfItems})}
      </KelvoText>
      <KelvoText variation="body2" color={Colours.NAVY_400} testID={`request-card-requestedAt-${requestId}`}>
        {t('medication:requestCard.requested', {date: getRequestCreatedAtDate(request)})}
      </KelvoText>
      {processed && (
        <View style={styles.banner}>
          <KelvoBanner variation="info">
            <KelvoText variation="body2" color={Colours.INFO_700}>
              {t('medication:requestCard.info1')} <Bold>{t('medication:requestCard.info2')}</Bold>{' '}
              {t('medication:requestCard.info3')}
            </KelvoText>
          </KelvoBanner>
        </View>
      )}
    </Surface>
  );
}

type RequestListProps = {requests: RepeatRequest[]; isLoading: boolean; onRefresh: () => void};

/** The requests that the GP has still to answer. */
export function RequestList({requests, isLoading, onRefresh}: RequestListProps) {
  const {navigate} = useAppNavigation();
  return (
    <FlatList
      data={requests}
      keyExtractor={({requestId}, index) => `${requestId}-${index}`}
      renderItem={({item, index}) => (
        <RequestCard
          request={item}
          onPress={() => navigate('Medication', {screen: 'RequestDetails', params: {id: item.requestId}})}
          isLastCard={index === requests.length - 1}
        />
      )}
      refreshControl={<RefreshControl refreshing={isLoading} onRefresh={onRefresh} />}
      style={styles.list}
      contentContainerStyle={styles.content}
      testID="repeat-requests-list"
    />
  );
}
