/*
 * Opens scenes in a window twice as wide as usual and checks that the veil behind a drawer still
 * reaches all edges.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

public sealed class WideWindowTests
{
    [Theory]
    [InlineData("Collection", "filter", "showPanel/Outside")]
    [InlineData("DeckEditor", "options", "otherOptionPanel/Outside")]
    [InlineData("TerritoryWar", "Stage", "rightSlide/Mask")]
    public void AVeilCoversAWindowOfTwoScreensWidth(string scene, string step, string veil)
    {
        using var run = new SceneRun(SceneCatalog.Make(scene)!, "en", new("32:9", 3840));
        // Stopping at the named moment leaves the drawer open, with its veil laid out for this
        // window.
        Assert.NotNull(run.Moments().FirstOrDefault(moment => moment == step));
        Span<Vector3> corners = stackalloc Vector3[4];
        run.Host.World.AllObjects(includeInactive: true).First(thing => thing.Path.EndsWith(veil, StringComparison.Ordinal)).Rect.GetWorldCorners(corners);
        // Corners 0 and 2 lie diagonally opposite, at the lower left and the upper right, so they
        // are enough to bound the veil.
        var (lower, upper) = (ScreenPoints.FromWorld(corners[0], null), ScreenPoints.FromWorld(corners[2], null));
        // The veil may reach beyond the window, but must span at least 0 to 3840 across and 0 to
        // 1080 upwards.
        Assert.True(lower is { X: <= 0, Y: <= 0 } && upper is { X: >= 3840, Y: >= 1080 }, $"It covers {lower} to {upper}");
    }
}
