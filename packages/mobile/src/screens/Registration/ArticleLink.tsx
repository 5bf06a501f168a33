import {StyleSheet} from 'react-native';
import {KelvoText} from '../../components/KelvoText';
import {openInAppBrowser} from '../../components/openInAppBrowser';
import {settings} from '../../platform/settings';

const styles = StyleSheet.create({
  link: {textDecorationLine: 'underline'},
});

const articles = {
  terms: '2939612-terms-and-conditions',
  privacy: '2658396-privacy-policy',
  outsideEngland: '1641103-i-live-in-scotland-wales-or-ireland-can-i-use-kelvo',
};

interface ArticleLinkProps {
  article: keyof typeof articles;
  title: string;
  testID?: string;
}

/** Words inside a text that open an article of the support site. */
export const ArticleLink = ({article, title, testID}: ArticleLinkProps) => (
  <KelvoText
    variation="body2"
    onPress={() => openInAppBrowser(`${settings.supportSite}/en/articles/${articles[article]}`)}
    style={styles.link}
    testID={testID}
  >
    {title}
  </KelvoText>
);
