/*
 * Checks what AdKitIntegrator reports for an ad placement, with and without an ad platform. The
 * class plays the platform itself: it is the ad kit, and Load returns the same object as the ad.
 * Show only keeps the reward callback in earnReward, so a test decides whether the ad was watched
 * to its end. UseToken has to come first, because it puts the "Test" token into the tables.
 */
using Morvia.Game.Entity;

namespace ZarnGame;

public sealed class AdFrontTests : IDisposable, IRewardedAdKit, IRewardedAd
{
    private readonly TestGame game = new();
    private readonly TestPlayer ann;
    private Action? earnReward;

    public AdFrontTests() => ann = game.LogIn();

    bool IRewardedAd.IsLoaded => true;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(false, false, "Success_ThisFunctionDontNeedAD")]
    [InlineData(true, true, "Success_NoAdButStillSuccess")]
    [InlineData(true, false, "ADToken_NotFound")]
    public void WithoutAnAdPlatformTheTokenDecides(bool needAd, bool canUseWhenNoAd, string expected)
    {
        UseToken(needAd, canUseWhenNoAd);
        // Both callbacks add to the same string, so a second call or a call of both would make it
        // longer than expected.
        string? outcome = null;

        ann.Do(() => AdKitIntegrator.Instance.ExecuteADFunction(AdPlacementType.Test, ann.Data, (kind, _, _) => outcome += kind, code => outcome += code));

        Assert.Equal(expected, outcome);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AShownAdIsReportedOnceWithItsRecordWhenTheGameReturns(bool isWatchedToTheEnd)
    {
        UseToken(needAd: true, canUseWhenNoAd: false);
        List<(string Placement, bool IsRewarded)> reports = [];
        ann.Do(() =>
        {
            // The kit is set before a unit is added and loaded, so that loading can reach this
            // object.
            PlatformKits.Current.AdKit = this;
            AdKitIntegrator.Instance.AddUnit(AdPlacementType.Test, "unit");
            AdKitIntegrator.Instance.ReloadAds(ann.Key);
        });
        ann.Host.Wait(1);

        ann.Do(() => AdKitIntegrator.Instance.ExecuteADFunction(
            AdPlacementType.Test, ann.Data, (_, record, isRewarded) => reports.Add((record!.RewardItem, isRewarded))));
        ann.WaitForAnswers();
        // The ad is still on screen: nothing may be reported before the game returns.
        Assert.Empty(reports);
        // Throws if Show was never called, as earnReward is then still null.
        if (isWatchedToTheEnd) earnReward!();
        // The game is paused and resumed twice. The second return must not report the same ad
        // again.
        foreach (var isPaused in (bool[])[true, false, true, false])
        {
            ann.Host.SetPause(isPaused);
            ann.Host.Step();
        }

        Assert.Equal([("Test", isWatchedToTheEnd)], reports);
    }

    void IRewardedAdKit.Initialize() { }

    IRewardedAd IRewardedAdKit.Load(string adUnitId) => this;

    void IRewardedAd.SetUserId(string playerKey) { }

    /// <summary>
    /// The failure callback is dropped, so this ad never fails to show.
    /// </summary>
    void IRewardedAd.Show(Action onRewardEarned, Action onFailedToShow) => earnReward = onRewardEarned;

    private void UseToken(bool needAd, bool canUseWhenNoAd) => ann.Do(() => GameContext.Current.Tables =
        GameContext.Current.Tables.With(new AdTokenExcelEntity { tokenId = "Test", needAd = needAd, canUseWhenNoAd = canUseWhenNoAd }));
}
