import { type ConfigPlugin, withMainApplication } from 'expo/config-plugins';

const START = 'loadReactNative(this)';

/** Affects only the requests of the app's JavaScript. */
const SETUP = `val connections = okhttp3.ConnectionPool()
    com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder { client ->
      client.connectionPool(connections).addInterceptor { chain ->
        val request = chain.request()
        val once = request.body?.let { body ->
          object : okhttp3.RequestBody() {
            override fun contentType() = body.contentType()
            override fun contentLength() = body.contentLength()
            override fun isOneShot() = true
            override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
          }
        }
        // A connection that has rested may be closed by now. What is sent into it is lost, and goes out only once.
        if (once != null) connections.evictAll()
        chain.proceed(if (once == null) request else request.newBuilder().method(request.method, once).build())
      }
    }
    `;

/**
 * If the connection breaks after the server has received a request, Android's HTTP client sends the request again by
 * itself, even if it isn't idempotent, and a new record is stored twice (square/okhttp#2394). With this, requests with
 * a body are sent only once, as on an iPhone.
 */
const withoutRequestRetries: ConfigPlugin = config =>
  withMainApplication(config, project => {
    const { contents } = project.modResults;
    if (!contents.includes(START))
      throw new Error('React Native starts in another way in the generated project');
    project.modResults.contents = contents.replace(START, () => SETUP + START);
    return project;
  });

export default withoutRequestRetries;
