using System.Numerics;
using Engine;
using ZarnGame;

/// <summary>
/// What the frames of the main screens cost, at rest and while the pointer travels over them: the main thread's time for each, and the whole program's share
/// of a core at 60 frames a second. In a window, that includes what OpenGL computes without a graphics card.
/// </summary>
internal static class ScreenFrames
{
    private const int SettlingFrames = 600;
    private const int Frames = 1200;
    private const int Openings = 21;
    private const int OpeningFrames = 30;

    /// <summary>A Sunday, when the lobby's running text announces an event.</summary>
    private static readonly DateTime Date = new(2026, 12, 27, 12, 0, 0, DateTimeKind.Local);

    public static void Measure()
    {
        BenchStart.LikeTheGame();
        foreach (var make in (Func<Scene>[])[() => new LobbyScene(), () => new CollectionScene(), () => new ShopScene(), () => new LocalBattleScene()])
        {
            using var world = new World(Date);
            using var screen = new BenchScreen();
            var scene = make();
            scene.Open();
            for (var i = 0; i < SettlingFrames; i++) screen.Draw(world);
            Report("at rest", static _ => { });
            Report("pointer moves", frame =>
            {
                var (size, way) = (world.Screen.Size, frame / 120f);
                world.Input.Move(size * (new Vector2(MathF.Sin(way), MathF.Sin(way * 2.7f)) + Vector2.One) / 2);
            });
            Console.WriteLine($"{scene.Name}, a popup opens again: slowest frame median {SlowestOfAPopup():0.0} ms");

            double SlowestOfAPopup()
            {
                return Enumerable.Range(0, Openings).Select(_ =>
                {
                    var call = ThreadClock.Time(() => OverlapUIManager.Instance.PopupDirectly<OptionsPanel>());
                    var frame = Enumerable.Range(0, OpeningFrames).Max(_ => ThreadClock.Time(() => screen.Draw(world)));
                    OverlapUIManager.Instance.ClosePopupDirectly<OptionsPanel>();
                    for (var i = 0; i < OpeningFrames; i++) screen.Draw(world);
                    return call + frame;
                }).Order().ElementAt(Openings / 2);
            }

            void Report(string what, Action<int> act)
            {
                var drawn = 0;
                var start = ThreadClock.OfProgram();
                double[] times = [.. Enumerable.Range(0, Frames).Select(frame =>
                {
                    act(frame);
                    var time = ThreadClock.Time(() => screen.Draw(world));
                    drawn += world.Picture.IsDrawn ? 1 : 0;
                    return time;
                }).Order()];
                var share = (ThreadClock.OfProgram() - start) / (Frames / 60.0 * 1000);
                Console.WriteLine($"{scene.Name}, {what}: {drawn * 100 / Frames} % of the frames drawn, median {times[Frames / 2]:0.00} ms, "
                    + $"one in a hundred above {times[Frames * 99 / 100]:0.0} ms, {share:0.0 %} of a core");
            }
        }
    }
}
