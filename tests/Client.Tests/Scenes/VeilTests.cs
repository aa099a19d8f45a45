/*
 * Checks the veil that lies beside an open drawer or menu: the first click closes it, a second
 * soon after is ignored, and a third counts.
 */
using Engine;

namespace ZarnGame;

public sealed class VeilTests
{
    /// <summary>
    /// A row names a scene, the moment at which its drawer or menu is open, and the end of the
    /// veil's path.
    /// </summary>
    [Theory]
    [InlineData("MatchMaking", "decks", "rightSlide/Mask")]
    [InlineData("Collection", "filter", "showPanel/Outside")]
    [InlineData("DeckEditor", "options", "otherOptionPanel/Outside")]
    [InlineData("BattleHistory", SceneRun.Opened, "mask/Beside")]
    [InlineData("LocalBattle", "Emojis", "container/Outside")]
    public void ASlowDoubleClickBesideADrawerOrMenuOnlyClosesItAndAThirdClickCounts(string scene, string step, string veil)
    {
        using var run = new SceneRun(SceneCatalog.Make(scene)!, "en", new("16:9", 1920));
        // The moments are taken up to the wanted one and no further, so the scene stays in that
        // state; null would mean that the scene has no such step.
        Assert.NotNull(run.Moments().FirstOrDefault(moment => moment == step));
        // The place is 20 from the right edge of a window 1920 wide, at half its height.
        var place = run.Host.At(1900, 540);
        // The first hit is the topmost object, so the veil must lie above all else there.
        Assert.EndsWith(veil, Pointer.HitsAt(place)[0].Object.Path, StringComparison.Ordinal);

        run.Host.KeepClicking(place, 1);
        Assert.DoesNotContain(Pointer.HitsAt(place), hit => hit.Object.Path.EndsWith(veil, StringComparison.Ordinal));
        // The veil has gone, so this press would reach what lay beneath it if it weren't ignored.
        run.Host.Press(place);
        Assert.True(Pointer.IgnoresPress);
        run.Host.Release();
        // After 0.35 seconds the next press is no longer part of the double click.
        run.Host.Wait(0.35);
        run.Host.Press(place);
        Assert.False(Pointer.IgnoresPress);
    }
}
