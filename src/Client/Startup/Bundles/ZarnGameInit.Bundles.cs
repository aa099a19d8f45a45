using Engine;

namespace ZarnGame;

public partial class ZarnGameInit
{
    /// <summary>Draws every sprite that isn't on disk yet. Tests switch it off and draw only what they show.</summary>
    public bool BakesSprites { get; set; } = true;

    public async Task LoadAssetBundleAsync(CancellationToken token)
    {
        var (finishCode, totalAB, successAB) = await ZezAssetBundleReader.Instance.GetAllAssetBundles(VersionText, token);
        if (finishCode == ZezAssetBundleReader.EReadAssetBundleFinishCode.ManifestFail) Fail(EZarnInitOutputCode.LoadAssetBundleFail, token);
        else if (successAB < totalAB) Log.Warning($"ZezAssetBundleReader not full load assetBundle {successAB}/{totalAB}");
    }

    public async Task LoadingImagesAsync(CancellationToken token)
    {
        if (!BakesSprites) return;
        var progress = new WorkerProgress();
        var baking = GameSprites.Store.Bake(progress, token);
        while (!baking.IsCompleted)
        {
            Panel.SetShare(progress.Share);
            await Delay.NextFrame(token);
        }
        await baking;
        Panel.SetShare(1);
    }

    /// <summary>Reported by workers, which overtake each other, and read once per frame.</summary>
    private sealed class WorkerProgress : IProgress<float>
    {
        private volatile float share;

        public float Share => share;

        public void Report(float value) => share = Math.Max(share, value);
    }
}
