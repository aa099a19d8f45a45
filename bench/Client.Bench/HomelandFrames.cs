/*
 * Opens the homeland editor three times, twice with the player's own first layout and once with a
 * full one, and then drags in that full homeland. The three drags share one pointer path but
 * differ in what the editor has selected: nothing, a castle, or a floor. Their order matters, as
 * each starts from the editor's state after the one before.
 */
using System.Numerics;
using Morvia.Game.Entity;
using ZarnGame;
using static ZarnGame.Game.ThreadClock;

/// <summary>What the editor costs on a homeland with a floor on every cell and some hundred decorations.</summary>
internal static class HomelandFrames
{
    private const int Frames = 120;

    public static void Measure()
    {
        BenchStart.LikeTheGame();
        using var world = BenchStart.MakeWorld();
        var player = BenchStart.NewPlayer();
        HomelandLayouts.GiveDefault(player);
        var manager = BenchStart.Enter(player);
        using var screen = new BenchScreen();

        var full = HomelandEditorScene.Showcase("Background001", isFull: true);
        foreach (var (what, layout) in new[] { ("first opening", player.playerDecoDeck![0]), ("second", player.playerDecoDeck[0]), ("full", full) })
        {
            Console.WriteLine($"editor, {what}: {Time(() => BuildHomeLandFacilityPanel.Open(layout)):0.0} ms");
            for (var i = 0; i < 120; i++) Step();
        }

        var editor = manager.GetPanel<BuildHomeLandFacilityPanel>();
        Drag("dragging the view");
        editor.OnClick_StartBuild();
        editor.OnClick_SelectFacility(HomeLandFacilityExcelManager.Instance.GetDataByID("Castle")!);
        Drag("dragging a castle");
        // Drops the castle before the floor is selected, so the next drag paints with the floor
        // alone.
        editor.OnClick_CancelOneBuilding();
        editor.OnClick_SelectFacility(HomeLandFacilityExcelManager.Instance.GetDataByID("FloorLawn")!);
        Drag("painting a floor");

        void Drag(string what)
        {
            for (var i = 0; i < 60; i++) Step();
            world.Input.Move(new(700, 760));
            world.Input.Press();
            FrameTimes.Report($"{what}, drawn", Enumerable.Range(0, Frames).Select(frame =>
            {
                // Frame 0 stays where the pointer was pressed. Later ones swing up to 180 sideways
                // and 90 up or down: frame 31 is near (880, 836). Moving the pointer is not timed,
                // only the step that handles it.
                if (frame > 0) world.Input.Move(new Vector2(700, 760) + new Vector2(MathF.Sin(frame / 20f) * 180, MathF.Sin(frame / 31f) * 90));
                return Time(Step);
            }));
            world.Input.Release();
        }

        void Step() => screen.Draw(world);
    }
}
