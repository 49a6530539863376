/*
 * Gathers examples of full pages: an error screen with a retry, web pages inside the app's web
 * view screen, and a page made from an HTML string. Where a page reports something back, the
 * callback stores it and a line of text below the page shows it.
 */
import { NavigationContainer } from '@react-navigation/native'
import { useState } from 'react'
import { Text, View } from 'react-native'
import { ConnectedErrorScreen } from '@/components/kit/ErrorScreen'
import type { WebviewScreenParams } from '@/navigation'
import { WebView } from '@/platform/webView'
import { WebviewScreen } from '@/screens/WebView/WebviewScreen'
import type { Example } from '../Example'

function FailedPage() {
  // The updater form counts from the latest value, so two retries before a render still add two.
  const [retries, setRetries] = useState(0)
  return (
    <View style={{ height: 700 }}>
      <ConnectedErrorScreen testID="error-screen" retryFunction={() => setRetries((count) => count + 1)} />
      <Text className="p-4 text-text">{`retried ${retries} times`}</Text>
    </View>
  )
}

/**
 * The navigation container supplies navigation context to the screen. Its document title handling
 * is off, so the example does not rename the browser tab.
 */
const WebPage = ({ params }: { params: WebviewScreenParams }) => (
  <NavigationContainer documentTitle={{ enabled: false }}>
    <WebviewScreen route={{ params }} />
  </NavigationContainer>
)

function AccountPage() {
  const [redirect, setRedirect] = useState('')
  return (
    <View style={{ height: 640 }}>
      <WebPage
        params={{
          uri: 'https://login.brakmont.example/merge/',
          closeOnRedirect: true,
          // Expects an absolute URL, since the URL constructor throws on a relative one. A
          // redirect to the host a.example with status ok gives 'redirected to a.example ok'.
          onRedirectIntercepted: (url, query) => setRedirect(`${new URL(url).host} ${query.status}`),
        }}
      />
      <Text className="p-4 text-text">{`redirected to ${redirect}`}</Text>
    </View>
  )
}

/** Shows a page from an HTML string instead of a URL, as embeds in stories do. */
function PageText() {
  // The script in the page counts links and posts the result as a message. The HTML holds one
  // link, so the text becomes 'told 1 link'.
  const [told, setTold] = useState('')
  return (
    <View style={{ height: 200 }}>
      <WebView
        testID="page-text"
        source={{ html: '<img src="chart.png" alt="Chart"> <a href="https://www.example.com/">More</a>' }}
        scriptAfterContent="ReactNativeWebView.postMessage(document.links.length + ' link')"
        shouldLoad={() => false}
        onMessage={({ data }) => setTold(data)}
      />
      <Text className="p-4 text-text">{`told ${told}`}</Text>
    </View>
  )
}

export const examples: Example[] = [
  { name: 'error screen', render: () => <FailedPage /> },
  {
    name: 'web page',
    render: () => (
      <View style={{ height: 640 }}>
        <WebPage
          params={{
            uri: 'https://www.example.com/safe-driving',
            handlerType: 'safe_driving',
            allowedOrigins: ['https://www.example.com'],
          }}
        />
      </View>
    ),
  },
  { name: 'account page', render: () => <AccountPage /> },
  { name: 'page text', render: () => <PageText /> },
]
