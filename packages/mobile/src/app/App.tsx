import axios from 'axios';
import {useEffect, useState} from 'react';
import {SafeAreaProvider, SafeAreaView} from 'react-native-safe-area-context';
import {KelvoText} from '../components/KelvoText';
import {settings} from '../platform/settings';

const TEXTS = {asking: 'Looking for the pharmacy', open: 'The pharmacy is open', away: "The pharmacy can't be reached"};

export function App() {
  const [pharmacy, setPharmacy] = useState<keyof typeof TEXTS>('asking');

  useEffect(() => {
    axios.get(settings.apiBase).then(
      () => setPharmacy('open'),
      () => setPharmacy('away'),
    );
  }, []);

  return (
    <SafeAreaProvider>
      <SafeAreaView style={{flex: 1, alignItems: 'center', justifyContent: 'center'}}>
        <KelvoText testID="pharmacy-status" variation="H3">
          {TEXTS[pharmacy]}
        </KelvoText>
      </SafeAreaView>
    </SafeAreaProvider>
  );
}
