using System.Diagnostics;
using Engine;
using ZarnGame;

// Run it in Release. An argument names one of the measurements below. Without one it measures, with a display, how long after its start the
// program shows its first picture: every try is a process of its own, for only a new one has everything to load and compile.
const int Tries = 7;
const string Once = "once";

Log.ConsoleLevel = LogLevel.Warning;
Dictionary<string, Action> measurements = new()
{
    ["activities"] = UnionActivityOpening.Measure,
    ["board"] = BoardFrames.Measure,
    ["collection"] = CollectionPaging.Measure,
    ["events"] = EventBattleOpening.Measure,
    ["frames"] = ScreenFrames.Measure,
    ["friends"] = FriendScreens.Measure,
    ["homeland"] = HomelandFrames.Measure,
    ["knockout"] = KnockoutOpening.Measure,
    ["leaderboard"] = LeaderboardPaging.Measure,
    ["list"] = ListScrolling.Measure,
    ["lobby"] = LobbyFrames.Measure,
    ["popups"] = PopupOpening.Measure,
    ["prizes"] = SceneOpening.Measure,
    ["replay"] = ReplayJumps.Measure,
    ["shop"] = ShopOpening.Measure,
    ["story"] = StoryOpening.Measure,
    ["tutorial"] = TutorialRechecks.Measure,
    ["union"] = UnionChat.Measure,
    [Once] = ShowFirstPicture,
};
if (args is [var name])
{
    if (measurements.TryGetValue(name, out var measure)) measure();
    else Console.Error.WriteLine($"There are: {string.Join(", ", measurements.Keys)}");
    return;
}
var program = Environment.GetCommandLineArgs()[0];
for (var i = 0; i < Tries; i++)
{
    using var next = Process.Start("dotnet", [program, Once]);
    next.WaitForExit();
}

static void ShowFirstPicture()
{
    _ = StartPicture.Prepare();
    using var window = new GameWindow("Benchmark");
    using var world = new World();
    GameStart.ShowFirstPicture();
    window.Follow(world.Screen);
    world.Picture.Offer(window.Begin(), lost: true);
    world.Step(1 / 60.0);
    window.Present(world.Picture.Changed);

    using var self = Process.GetCurrentProcess();
    var (passed, work) = (DateTime.Now - self.StartTime, Environment.CpuUsage.TotalTime);
    var whole = StartPicture.Prepare().IsCompleted ? "whole" : "still without title";
    Console.WriteLine($"first picture after {passed.TotalMilliseconds:0} ms, {work.TotalMilliseconds:0} ms of processor time, {whole}");
}
