using Engine;

namespace ZarnGame.Ui;

/// <summary>Listens for those who want a small window.</summary>
public static class UITapWindowController
{
    private static readonly WorldLocal<bool> isListening = new();

    /// <summary>Before the first window is wanted; again it does nothing.</summary>
    public static void Init()
    {
        if (isListening.Value) return;
        isListening.Value = true;
        EventSystem<UITapInfoTextDesc>.Instance.RegisterListener(OnGetTapInfo);
        EventSystem<UITapShowTextInfo>.Instance.RegisterListener(OnGetShowTapInfo);
    }

    private static async void OnGetTapInfo(UITapInfoTextDesc info)
    {
        var isShown = info.IsShow;
        if (await UITapWindowViewer.GetInstance() is not { } viewer) return;
        if (!isShown) viewer.HideTap(info.PointerId);
        // If the word was released before the window had loaded, it is no longer needed.
        else if (info.IsShow) viewer.ShowTap(info);
    }

    private static async void OnGetShowTapInfo(UITapShowTextInfo info)
    {
        if (await UITapWindowViewer.GetInstance() is { } viewer) viewer.ShowTap(info);
    }
}
