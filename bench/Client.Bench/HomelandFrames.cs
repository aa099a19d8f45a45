using System.Diagnostics;
using System.Numerics;
using Engine;
using Morvia.Game.Entity;
using Morvia.Game.EntityData;
using ZarnGame;

/// <summary>What the editor costs on a homeland with a floor on every cell and some hundred decorations.</summary>
internal static class HomelandFrames
{
    private const int Frames = 120;

    public static void Measure()
    {
        BenchStart.LikeTheGame();
        using var world = new World();
        world.Screen.Set(1920, 1080);
        GameWorld.Enter();
        var manager = InterfaceScene.MakeManager(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
        var player = new PlayerData();
        new NewPlayerDataGOP_Standard().execute(player);
        HomelandLayouts.GiveDefault(player);
        ClientDataController.Instance.Install(player);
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
        editor.OnClick_CancelOneBuilding();
        editor.OnClick_SelectFacility(HomeLandFacilityExcelManager.Instance.GetDataByID("FloorLawn")!);
        Drag("painting a floor");

        void Drag(string what)
        {
            for (var i = 0; i < 60; i++) Step();
            world.Input.Move(new(700, 760));
            world.Input.Press();
            var times = Enumerable.Range(0, Frames).Select(frame =>
            {
                if (frame > 0) world.Input.Move(new Vector2(700, 760) + new Vector2(MathF.Sin(frame / 20f) * 180, MathF.Sin(frame / 31f) * 90));
                return Time(Step);
            }).Order().ToArray();
            world.Input.Release();
            Console.WriteLine($"{what}, drawn: median {times[Frames / 2]:0.00} ms, one in twenty above {times[Frames * 19 / 20]:0.00} ms");
        }

        void Step() => screen.Draw(world);
    }

    private static double Time(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
