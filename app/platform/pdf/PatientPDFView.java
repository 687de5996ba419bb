package com.github.barteksc.pdfviewer;

import android.content.Context;
import android.util.AttributeSet;
import java.util.concurrent.CountDownLatch;

/**
 * The viewer closes its document while another thread still draws a page of it, which now and then ends the whole app. This
 * one lets that page be drawn first. It stands in the viewer's own package, as only there the thread is to be seen.
 */
public class PatientPDFView extends PDFView {
  protected PatientPDFView(Context context, AttributeSet attributes) {
    super(context, attributes);
  }

  @Override
  public void recycle() {
    if (renderingHandler != null) awaitLastPage(renderingHandler);
    super.recycle();
  }

  private static void awaitLastPage(RenderingHandler drawing) {
    drawing.stop();
    drawing.removeMessages(RenderingHandler.MSG_RENDER_TASK);
    CountDownLatch drawn = new CountDownLatch(1);
    // False once the thread has ended.
    if (!drawing.post(drawn::countDown)) return;
    try {
      drawn.await();
    } catch (InterruptedException interrupted) {
      Thread.currentThread().interrupt();
    }
  }
}
