/*
 * Shows a sample replay with two and then four players and jumps through its turns in ascending
 * order, from 1 to the highest round. Each jump is timed alone and together with the frame drawn
 * after it. Both use one world and stage, and the panel is fetched after a first untimed frame.
 */
using Engine;
using ZarnGame;

/// <summary>How long a replay takes to jump to a turn and to draw its first frame there, in software.</summary>
internal static class ReplayJumps
{
    public static void Measure()
    {
        BenchStart.LikeTheGame();
        using var world = BenchStart.MakeWorld();
        LocalBattleScene.MakeStage(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
        using var screen = new BenchScreen();

        foreach (var players in (int[])[2, 4])
        {
            ReplayScene.Show(SampleReplays.Source(seed: 2, players), turn: 1);
            Draw();
            var panel = OverlapUIManager.Instance.GetPanel<ReplayInputPanel>();
            var times = Enumerable.Range(1, GameDefinitions.Instance.GAME_MAX_ROUND).Select(turn =>
            {
                var rebuilt = ThreadClock.Time(() => panel.SetToTurnIndex(turn, 1));
                // Drawn includes the jump: 40 ms to rebuild and 8 ms to draw give 48.
                return (Rebuilt: rebuilt, Drawn: rebuilt + ThreadClock.Time(Draw));
            }).OrderBy(static time => time.Drawn).ToArray();
            // The array is sorted by Drawn, so median and worst are read by index, but the longest
            // rebuild may belong to another turn and needs Max.
            Console.WriteLine(
                $"{players} players: rebuilt in at most {times.Max(static time => time.Rebuilt):0} ms; "
                + $"with the first frame median {times[times.Length / 2].Drawn:0} ms, worst {times[^1].Drawn:0} ms");
        }

        void Draw() => screen.Draw(world);
    }
}
