using System.Collections;
using Engine;

namespace ZarnGame.Ui;

/// <summary>Gives a changed part of a screen its sizes at once, children first.</summary>
public static class UpdateUILayoutAndContentSizeFitter
{
    public static void UpdateNestedUI(Transform? t)
    {
        Layout.UpdateNow();
        UpdateNestedUIInternal(t);
    }

    /// <summary>A timed routine, for contents that take a moment to come.</summary>
    public static IEnumerator UPdateNestedUIwithWait(Transform? t)
    {
        Layout.UpdateNow();
        yield return Wait.Seconds(0.5f);
        UpdateNestedUIInternal(t);
    }

    public static void UpdateNestedUIInternal(Transform? t)
    {
        if (t != null) Layout.UpdateNow(t);
    }
}
