using Engine;
using ProtoBuf;

namespace ZarnGame;

/// <summary>Whoever comes back to a battle sees what they would see if the link had held.</summary>
public sealed class RebuiltBattleTests : IDisposable
{
    /// <summary>Of so many questions one is compared.</summary>
    private const int QuestionsForOne = 6;

    private readonly HeadlessHost host = new(960, 540) { FrameLength = 1 / 20.0 };

    public RebuiltBattleTests() => LocalBattleScene.MakeStage(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(7, 4)]
    [InlineData(13, 4)]
    [InlineData(16, 2)]
    [InlineData(24, 2)]
    [InlineData(148, 4)]
    public void ItLooksAsIfItHadBeenPlayedOn(int seed, int players)
    {
        var (setting, inputs) = RecordedBattle.Record(seed, new RandomSetup(Players: players));
        var battle = RecordedBattle.Begin(setting);
        SortedDictionary<int, IReadOnlyDictionary<string, int>> playedOn = [];
        var questions = 0;
        for (var done = 1; battle.runtimeModel.modelState < EBattleModelState.NearFinish; done++)
        {
            BattleBridgeController.Instance.OnRecieve_BattlePlayerInputEvent(new(Serializer.DeepClone(inputs[done - 1])));
            host.WaitUntil(
                () => battle.pastPIAQueue.Count == done && battle.runtimeModel.modelState != EBattleModelState.Running, $"input {done} is shown", 3600);
            var isQuestion = battle.runtimeModel.modelState is < EBattleModelState.NearFinish and not EBattleModelState.WaitingSystemAction;
            if (isQuestion && questions++ % QuestionsForOne == 0) playedOn[done] = ScreenContent.Watch(host);
        }
        List<string> differences = [];
        foreach (var (done, content) in playedOn)
        {
            var rebuilt = RecordedBattle.Show(setting, inputs.Take(done));
            // A rebuilt battle doesn't know where a walk began that now waits at a fork, so the slots ahead have no numbers.
            var found = ScreenContent.Differences(content, ScreenContent.Watch(host))
                .Where(thing => rebuilt.runtimeModel.IsBeforeThrow || !thing.Contains("/Step_")).ToList();
            if (found.Count == 0) continue;
            differences.Add($"after input {done}, {inputs[done - 1]}, {rebuilt.runtimeModel.modelState} of {rebuilt.runtimeModel.currentPlayerIndex}:");
            differences.AddRange(found);
        }
        Assert.True(differences.Count == 0, string.Join('\n', differences));
    }

    /// <summary>The report would go on with the lost battle on the new one's stage.</summary>
    [Fact]
    public void IconsThatFlewInTheLostBattleReportNothing()
    {
        var (setting, inputs) = RecordedBattle.Record(7, new RandomSetup(Players: 2));
        RecordedBattle.Begin(setting);
        host.Wait(1);
        var hasReported = false;
        DisplayerHandler.Instance.CreateConvergenceEffectBattleUIToUI(1, default, default, EWordType.DiceControl, () => hasReported = true);
        RecordedBattle.Show(setting, inputs.Take(1));
        host.Wait(2);
        Assert.False(hasReported);
    }
}
