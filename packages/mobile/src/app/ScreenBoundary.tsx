import {useQueryClient} from '@tanstack/react-query';
import {Component, type ComponentType, type ReactNode} from 'react';
import {logFailure} from '../api/logFailure';
import {crashReports} from '../platform/crashReports';
import {useAppNavigation} from '../state/navigation/navigation';
import {useUsers} from '../state/user/UserContext';

type SomethingWentWrong = ComponentType<{tryAgainCallback(): void; onBackButtonPress?: () => void}>;

interface Props {
  children: ReactNode;
  /** Given by whoever uses it: the first screen has none of it loaded. */
  SomethingWentWrong: SomethingWentWrong;
  /** In which the way back stays. Without one the patient gets a cross. */
  hasHeader: boolean;
}

/** A screen that can't be drawn takes nothing else along: the rest of the app stays, and the patient may try again. */
export class ScreenBoundary extends Component<Props, {hasFailed: boolean}> {
  override state = {hasFailed: false};

  static getDerivedStateFromError() {
    return {hasFailed: true};
  }

  override componentDidCatch(error: unknown) {
    logFailure('A screen could not be drawn', error);
    crashReports.report(error);
  }

  override render() {
    const {children, ...rest} = this.props;
    return this.state.hasFailed ? <Failed {...rest} tryAgain={() => this.setState({hasFailed: false})} /> : children;
  }
}

function Failed({SomethingWentWrong, hasHeader, tryAgain}: Omit<Props, 'children'> & {tryAgain(): void}) {
  const queries = useQueryClient();
  const {authorized} = useUsers().userState;
  const {canGoBack, leave} = useAppNavigation();
  const isFirst = !authorized && !canGoBack();
  function startAfresh() {
    // The record that the screen could not draw may be among what it has left behind.
    queries.removeQueries({type: 'inactive'});
    tryAgain();
  }
  return (
    <SomethingWentWrong tryAgainCallback={startAfresh} onBackButtonPress={hasHeader || isFirst ? undefined : leave} />
  );
}
