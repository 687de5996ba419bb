package vn.qel.office;

import com.facebook.react.modules.network.CustomClientBuilder;
import java.io.IOException;
import java.net.ProtocolException;
import java.util.concurrent.atomic.AtomicBoolean;
import okhttp3.MediaType;
import okhttp3.OkHttpClient;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;
import okio.BufferedSink;

/**
 * Where a connection breaks before the answer has come, the client sends anew by itself: what was added would be there twice,
 * and the app would hear of one answer. What changes something goes out once; reads are still tried again.
 */
public final class SentOnce implements CustomClientBuilder {
  /** On a GET that changes something. */
  private static final String MARK = "Sent-Once";

  @Override
  public void apply(OkHttpClient.Builder client) {
    client.addInterceptor(
        chain -> {
          Request request = chain.request();
          if (request.method().equals("GET") && request.header(MARK) == null) return chain.proceed(request);
          // The server may have closed those that rest, which shows only once something has been sent.
          client.build().connectionPool().evictAll();
          Request.Builder once = request.newBuilder().removeHeader(MARK);
          RequestBody body = request.body();
          if (body == null) once.tag(AtomicBoolean.class, new AtomicBoolean());
          else once.method(request.method(), new Body(body));
          return chain.proceed(once.build());
        });
    client.addNetworkInterceptor(
        chain -> {
          AtomicBoolean isSent = chain.request().tag(AtomicBoolean.class);
          if (isSent != null && isSent.getAndSet(true)) throw new ProtocolException("Sent before");
          Response reply = chain.proceed(chain.request());
          if (isSent != null && reply.isRedirect()) isSent.set(false);
          return reply;
        });
  }

  /** The client itself sends such a body once; without one it has to be told. */
  private static final class Body extends RequestBody {
    private final RequestBody body;

    Body(RequestBody body) {
      this.body = body;
    }

    @Override
    public boolean isOneShot() {
      return true;
    }

    @Override
    public MediaType contentType() {
      return body.contentType();
    }

    @Override
    public long contentLength() throws IOException {
      return body.contentLength();
    }

    @Override
    public void writeTo(BufferedSink sink) throws IOException {
      body.writeTo(sink);
    }
  }
}
