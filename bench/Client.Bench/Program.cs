using System.Diagnostics;
using Engine;
using ZarnGame;

// How long after its start the program shows its first picture. Every try is a process of its own, for only a new
// one has everything to load and compile. Run it in Release, with a display. With the argument "popups" it measures
// those instead, with "board" a battle's frames, with "list" those of a list, with "lobby" the lobby,
// with "tutorial" its rechecks, with "collection" the turning of its pages, with "replay" the jumps of a replay.
// "story" measures the opening of the story's screens.
// "union" measures the tabs of a union and a full chat.
// "leaderboard" measures the general leaderboards.
// "activities" measures the unions' shopping event and territory war.
// "knockout" measures the knockout cup's requests and screens.
// "homeland" measures dragging in the homeland's editor.
// "friends" measures the friend list and the mail box.
const int Tries = 7;
const string Once = "once";

if (args is ["story"])
{
    StoryOpening.Measure();
    return;
}
if (args is ["popups"])
{
    PopupOpening.Measure();
    return;
}
if (args is ["activities"])
{
    UnionActivityOpening.Measure();
    return;
}
if (args is ["homeland"])
{
    HomelandFrames.Measure();
    return;
}
if (args is ["friends"])
{
    FriendScreens.Measure();
    return;
}
if (args is ["knockout"])
{
    KnockoutOpening.Measure();
    return;
}
if (args is ["board"])
{
    BoardFrames.Measure();
    return;
}
if (args is ["lobby"])
{
    LobbyFrames.Measure();
    return;
}
if (args is ["collection"])
{
    CollectionPaging.Measure();
    return;
}
if (args is ["replay"])
{
    ReplayJumps.Measure();
    return;
}
if (args is ["union"])
{
    UnionChat.Measure();
    return;
}
if (args is ["leaderboard"])
{
    LeaderboardPaging.Measure();
    return;
}
if (args is ["tutorial"])
{
    TutorialRechecks.Measure();
    return;
}
if (args is ["list"])
{
    ListScrolling.Measure();
    return;
}
if (args is [Once])
{
    ShowFirstPicture();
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
    window.Present();

    using var self = Process.GetCurrentProcess();
    var (passed, work) = (DateTime.Now - self.StartTime, Environment.CpuUsage.TotalTime);
    var whole = StartPicture.Prepare().IsCompleted ? "whole" : "still without title";
    Console.WriteLine($"first picture after {passed.TotalMilliseconds:0} ms, {work.TotalMilliseconds:0} ms of processor time, {whole}");
}
