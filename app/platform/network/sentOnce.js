const { withMainApplication } = require('expo/config-plugins');

/**
 * Where a connection breaks before the answer has come, Android's HTTP client sends anew by itself: what was added would be
 * there twice, and the app would hear of one answer. What has a body goes out once; reads are still tried again.
 */
const CODE = `
private class SentOnce(private val body: okhttp3.RequestBody) : okhttp3.RequestBody() {
  override fun isOneShot() = true
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
}
`;
const START = 'super.onCreate()';
const USE = `
    com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder { client ->
      client.addInterceptor { chain ->
        val request = chain.request()
        chain.proceed(request.newBuilder().method(request.method, request.body?.let(::SentOnce)).build())
      }
    }`;

module.exports = config =>
  withMainApplication(config, changed => {
    const { modResults } = changed;
    modResults.contents = modResults.contents.replace(START, START + USE) + CODE;
    return changed;
  });
