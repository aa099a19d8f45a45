using System.Diagnostics;
using ZarnGame;

/// <summary>What a recheck of the shipped tree costs when it finds no leaf, and what reading every condition of the tree would.</summary>
internal static class TutorialRechecks
{
    private const int Tries = 200_000;

    public static void Measure()
    {
        GameContent.Load();
        GameFonts.Use();
        using var world = BenchStart.MakeWorld();
        BenchStart.Enter(BenchStart.NewPlayer()).ShowPanel<MainPanel>();
        var runtime = TutorialRuntimeManager.instance!;
        runtime.Init(() => runtime.ToggleTutorial(isOn: true));
        var conditions = runtime.treeData.treeRoot!.Nodes.SelectMany(static node => node.conditions).ToList();

        Report("a recheck", runtime.RecheckTutorial);
        Report($"all {conditions.Count} conditions", () => conditions.ForEach(static condition => TutorialConditionChecker.CheckCondition(condition)));
    }

    private static void Report(string what, Action work)
    {
        work();
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Tries; i++) work();
        Console.WriteLine($"{what}: {Stopwatch.GetElapsedTime(start).TotalMilliseconds / Tries:0.0000} ms");
    }
}
