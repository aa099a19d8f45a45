using Engine;

namespace ZarnGame.Client;

public partial class ZarnGameInit
{
    /// <summary>Long enough for a large picture.</summary>
    private static readonly TimeSpan LongestWaitAtEnd = TimeSpan.FromSeconds(2);

    private readonly CancellationTokenSource ending = new();
    private Task? bakingBehind;

    /// <summary>Draws every sprite that isn't on disk yet. Tests switch it off and draw only what they show.</summary>
    public bool BakesSprites { get; set; } = true;

    public async Task LoadAssetBundleAsync(CancellationToken token)
    {
        var (finishCode, totalAB, successAB) = await ZezAssetBundleReader.Instance.GetAllAssetBundles(VersionText, token);
        if (finishCode == ZezAssetBundleReader.EReadAssetBundleFinishCode.ManifestFail) await FailWithoutFile(EZarnInitOutputCode.LoadAssetBundleFail, token);
        else if (successAB < totalAB) Log.Warning($"ZezAssetBundleReader not full load assetBundle {successAB}/{totalAB}");
    }

    public async Task LoadingImagesAsync(CancellationToken token)
    {
        if (!BakesSprites) return;
        var progress = new WorkerProgress();
        var baking = GameSprites.Store.Bake(progress, token, FirstSprites.NameEntryAndLobby);
        while (!baking.IsCompleted)
        {
            Panel.SetShare(progress.Share);
            await Delay.NextFrame(token);
        }
        await baking;
        Panel.SetShare(1);
        // A return to the login comes here again.
        if (bakingBehind is { IsCompleted: false }) return;
        bakingBehind = GameSprites.Store.BakeBehind(FirstSprites.Battle, ending.Token);
        bakingBehind.Forget();
    }

    /// <summary>The next start goes on with what is left. A picture that is just being drawn is finished, because the program must not end under it.</summary>
    private void StopBaking()
    {
        ending.Cancel();
        if (bakingBehind is not null) Task.WaitAny([bakingBehind], LongestWaitAtEnd);
    }

    /// <summary>Reported by workers, which overtake each other, and read once per frame.</summary>
    private sealed class WorkerProgress : IProgress<float>
    {
        private volatile float share;

        public float Share => share;

        public void Report(float value) => share = Math.Max(share, value);
    }
}
