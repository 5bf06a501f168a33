import {type ComponentType, useEffect, useEffectEvent, useRef, useState} from 'react';
import {ActivityIndicator, Pressable, ScrollView, StyleSheet, Text} from 'react-native';
import {focusHeading} from './focusHeading';

export interface WebViewProps {
  url: string;
  /** Asked before each page is loaded; after a false the page shown stays. */
  mayLoad(url: string): boolean;
  testID?: string;
}

/** Another party's web pages inside the app. */
export type WebView = ComponentType<WebViewProps>;

interface Page {
  heading: string;
  links: {title: string; url: string}[];
}

/** A browser can't stop what a frame loads, so this one draws the heading and the links of the page itself. */
export const WebView: WebView = ({url, mayLoad, testID}) => {
  const [page, setPage] = useState<Page>();
  const wanted = useRef('');

  const load = async (address: string) => {
    if (!mayLoad(address)) return;
    wanted.current = address;
    const answer = await read(address).catch(() => ({
      heading: 'This page can’t be opened',
      links: [{title: 'Try again', url: address}],
    }));
    if (wanted.current === address) setPage(answer);
  };

  const loadFirst = useEffectEvent(load);
  useEffect(() => {
    loadFirst(url);
    return () => {
      wanted.current = '';
    };
  }, [url]);

  useEffect(() => {
    if (page) focusHeading();
  }, [page]);

  return (
    <ScrollView contentContainerStyle={styles.page} testID={testID}>
      {page ? (
        <Text accessibilityRole="header" style={styles.heading}>
          {page.heading}
        </Text>
      ) : (
        <ActivityIndicator aria-label="Loading" />
      )}
      {page?.links.map(link => (
        <Pressable key={link.url} accessibilityRole="link" onPress={() => load(link.url)}>
          <Text style={styles.link}>{link.title}</Text>
        </Pressable>
      ))}
    </ScrollView>
  );
};

async function read(address: string): Promise<Page> {
  const answer = await fetch(address);
  const html = await answer.text();
  const links = html.matchAll(/<a\b[^>]*\bhref="([^"]*)"[^>]*>(.*?)<\/a>/gs);
  return {
    heading: plainText(html.match(/<h1\b[^>]*>(.*?)<\/h1>/s)?.[1] ?? ''),
    links: [...links].map(([, href, title]) => ({
      title: plainText(title),
      url: new URL(plainText(href), answer.url).href,
    })),
  };
}

const entities: Record<string, string> = {'&amp;': '&', '&lt;': '<', '&gt;': '>', '&quot;': '"', '&#39;': "'"};

const plainText = (html: string) =>
  html.replace(/<[^>]+>/g, '').replace(/&(?:amp|lt|gt|quot|#39);/g, entity => entities[entity]);

const styles = StyleSheet.create({
  page: {padding: 24, gap: 16},
  heading: {fontSize: 24},
  link: {fontSize: 16, paddingVertical: 12, textDecorationLine: 'underline'},
});
