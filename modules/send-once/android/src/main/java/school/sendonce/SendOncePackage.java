package school.sendonce;

import android.app.Application;
import android.content.Context;
import com.facebook.react.modules.network.OkHttpClientProvider;
import expo.modules.core.interfaces.ApplicationLifecycleListener;
import expo.modules.core.interfaces.Package;
import java.io.IOException;
import java.util.Collections;
import java.util.List;
import okhttp3.ConnectionPool;
import okhttp3.MediaType;
import okhttp3.OkHttpClient;
import okhttp3.Request;
import okhttp3.RequestBody;
import okio.BufferedSink;

/**
 * OkHttp sends a request again by itself when its connection breaks, also one that the school has carried out:
 * a fee would be booked twice. What has a body is sent once, and fails then; reads recover as before.
 */
public class SendOncePackage implements Package {
  @Override
  public List<ApplicationLifecycleListener> createApplicationLifecycleListeners(Context context) {
    return Collections.singletonList(new ApplicationLifecycleListener() {
      @Override
      public void onCreate(Application application) {
        OkHttpClientProvider.setOkHttpClientFactory(SendOncePackage::client);
      }
    });
  }

  private static OkHttpClient client() {
    ConnectionPool connections = new ConnectionPool();
    return OkHttpClientProvider.createClientBuilder()
      .connectionPool(connections)
      .addInterceptor(chain -> {
        Request request = chain.request();
        RequestBody body = request.body();
        if (body == null) return chain.proceed(request);
        // A kept connection may have been closed by the school meanwhile, and that would read as a lost answer.
        connections.evictAll();
        return chain.proceed(request.newBuilder().method(request.method(), new OneShot(body)).build());
      })
      .build();
  }

  private static class OneShot extends RequestBody {
    private final RequestBody body;

    OneShot(RequestBody body) {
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
