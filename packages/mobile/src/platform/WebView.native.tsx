import {WebView as NativeWebView} from 'react-native-webview';
import type {WebView as WebViewComponent} from './WebView';

export const WebView: WebViewComponent = ({url, mayLoad, testID}) => (
  <NativeWebView
    source={{uri: url}}
    onShouldStartLoadWithRequest={request => mayLoad(request.url)}
    scalesPageToFit={false}
    startInLoadingState
    testID={testID}
  />
);
