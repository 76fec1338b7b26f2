package school.sendonce;

import android.app.Application;
import android.content.Context;
import com.facebook.react.modules.network.NetworkingModule;
import com.facebook.react.modules.network.OkHttpClientProvider;
import expo.modules.core.interfaces.ApplicationLifecycleListener;
import expo.modules.core.interfaces.Package;
import java.io.File;
import java.io.IOException;
import java.util.Collections;
import java.util.List;
import okhttp3.Cache;
import okhttp3.ConnectionPool;
import okhttp3.HttpUrl;
import okhttp3.Interceptor;
import okhttp3.MediaType;
import okhttp3.OkHttpClient;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;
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
        // Made once: two stores in one folder spoil each other. It isn't part of the client, which pictures and files
        // share: they would leave the school's answers no room.
        Cache answers = new Cache(new File(application.getCacheDir(), "http-cache"), 10 * 1024 * 1024);
        NetworkingModule.setCustomClientBuilder(
          client -> client.cache(answers)
            .addInterceptor(SendOncePackage::askAnew)
            // An answer may vary with the account: the store would write down its token.
            .addNetworkInterceptor(chain -> chain.proceed(chain.request()).newBuilder().removeHeader("Vary").build())
        );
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

  /**
   * Left to itself, OkHttp gives an answer that merely has a date again for days, and to another account too. So the
   * school is asked each time whether it still holds, and each account has its own: what follows "#" is never sent.
   */
  private static Response askAnew(Interceptor.Chain chain) throws IOException {
    Request request = chain.request();
    HttpUrl url = request.url();
    int account = String.valueOf(request.header("Authorization")).hashCode();
    // These answers carry the account's token, which the phone keeps in its secure storage alone.
    boolean isSecret = url.encodedPath().matches(".*/(guest-login|add-guest|verify-guest-otp|get-user-data)");
    return chain.proceed(
      request.newBuilder()
        .url(url.newBuilder().fragment("" + account).build())
        .header("Cache-Control", isSecret ? "no-store" : "max-age=0")
        .build()
    );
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
