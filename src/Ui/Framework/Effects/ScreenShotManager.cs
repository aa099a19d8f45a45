using Engine;

namespace ZarnGame.Ui;

/// <summary>Takes pictures through several cameras, one after the other, all within the call.</summary>
public sealed class ScreenShotManager
{
    private static readonly WorldLocal<ScreenShotManager?> m_Instance = new();

    private Action? blurFinishCallback;
    private Action<BlurEffect, int>? shoot;
    private IReadOnlyList<BlurEffect> nowBlurScprits = [];
    private IReadOnlyList<int> nowIndexOfBlur = [];
    private int nowBlurIndex;

    public static ScreenShotManager Instance => m_Instance.Value ??= new ScreenShotManager();

    /// <summary>Blurred pictures for the mask behind popups.</summary>
    /// <param name="indexOfBlur">For each camera, the layer of the mask.</param>
    /// <param name="callback">Called after the last one.</param>
    public void TakeScreenShot(IReadOnlyList<BlurEffect> allBlurScprits, IReadOnlyList<int> indexOfBlur, Action? callback, bool passToBlackOrTutor = false) =>
        Start(allBlurScprits, indexOfBlur, callback, static (blur, index) => OverlapUIManager.Instance.SetBlackPanelToBlur(blur, index));

    /// <summary>Pictures for the caller.</summary>
    public void TakeScreenShotGeneneral(IReadOnlyList<BlurEffect> allBlurScprits, IReadOnlyList<int> indexOfBlur, bool useBlur,
        Action<Texture, int>? callBackForPopulateScreenShot, Action? callback) =>
        Start(allBlurScprits, indexOfBlur, callback, (blur, index) =>
            OverlapUIManager.Instance.TakeScreenShot(blur, index, useBlur, callBackForPopulateScreenShot));

    /// <summary>A picture is done: the next one, or the end.</summary>
    public void BlurFinish()
    {
        Log.Info($"ScreenShotManager: BlurFinish, nowBlurIndex: {nowBlurIndex},now Blur scripts count: {nowBlurScprits.Count}");
        if (nowBlurIndex < nowBlurScprits.Count)
        {
            StartBlur();
            return;
        }
        var call = blurFinishCallback;
        blurFinishCallback = null;
        call?.Invoke();
    }

    private void Start(IReadOnlyList<BlurEffect> blurs, IReadOnlyList<int> indices, Action? callback, Action<BlurEffect, int> how)
    {
        nowBlurScprits = blurs;
        nowIndexOfBlur = indices;
        nowBlurIndex = 0;
        blurFinishCallback = callback;
        shoot = how;
        StartBlur();
    }

    private void StartBlur()
    {
        var at = nowBlurIndex++;
        shoot!(nowBlurScprits[at], nowIndexOfBlur[at]);
    }
}
