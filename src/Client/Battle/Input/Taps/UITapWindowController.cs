namespace ZarnGame;

/// <summary>Listens for those who want a small window.</summary>
public class UITapWindowController : Singleton<UITapWindowController>
{
    public UITapWindowController()
    {
        EventSystem<UITapInfoTextDesc>.Instance.RegisterListener(OnGetTapInfo);
        EventSystem<UITapShowTextInfo>.Instance.RegisterListener(OnGetShowTapInfo);
    }

    /// <summary>At the program's start; again it does nothing.</summary>
    public static void Init() => _ = Instance;

    private static async void OnGetTapInfo(UITapInfoTextDesc info)
    {
        var isShown = info.IsShow;
        if (await UITapWindowViewer.GetInstance() is not { } viewer) return;
        if (!isShown) viewer.HideTap(info.PointerId);
        // Let go before there was a window, the word needs none any more.
        else if (info.IsShow) viewer.ShowTap(info);
    }

    private static async void OnGetShowTapInfo(UITapShowTextInfo info)
    {
        if (await UITapWindowViewer.GetInstance() is { } viewer) viewer.ShowTap(info);
    }
}
