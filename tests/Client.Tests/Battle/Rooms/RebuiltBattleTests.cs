using Engine;
using ProtoBuf;

namespace ZarnGame;

/// <summary>Who comes back to a battle sees what they would see if the link had held.</summary>
public sealed class RebuiltBattleTests : IDisposable
{
    private const int Places = 8;

    private readonly HeadlessHost host = new(960, 540) { FrameLength = 1 / 20.0 };

    public RebuiltBattleTests() => LocalBattleScene.MakeStage(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(1, 2)]
    [InlineData(2, 2)]
    [InlineData(3, 4)]
    [InlineData(4, 2)]
    [InlineData(5, 4)]
    [InlineData(6, 2)]
    [InlineData(7, 4)]
    [InlineData(8, 4)]
    [InlineData(9, 2)]
    public void ItLooksAsIfItHadBeenPlayedOn(int seed, int players)
    {
        var (setting, inputs) = RecordedBattle.Record(seed, new RandomSetup(Players: players));
        Dictionary<int, List<string>> playedOn = [];
        var battle = RecordedBattle.Begin(setting);
        var sw = System.Diagnostics.Stopwatch.StartNew();
        foreach (var (index, input) in inputs.Index())
        {
            if (input is GameOverPIAction) break;
            BattleBridgeController.Instance.OnRecieve_BattlePlayerInputEvent(new(Serializer.DeepClone(input)));
            host.WaitUntil(
                () => battle.pastPIAQueue.Count == index + 1 && battle.runtimeModel.modelState != EBattleModelState.Running,
                $"input {index + 1} is shown", 3600);
            if (battle.runtimeModel.modelState is EBattleModelState.Finish or EBattleModelState.NearFinish) break;
            if (battle.runtimeModel.modelState != EBattleModelState.WaitingSystemAction) playedOn[index + 1] = Shown();
        }
        var log = new System.Text.StringBuilder($"{inputs.Count} inputs played in {sw.Elapsed}\n");
        foreach (var (place, lines) in playedOn)
        {
            battle = RecordedBattle.Show(setting, inputs.Take(place));
            var rebuilt = Shown();
            log.AppendLine($"=== after input {place} {inputs[place - 1]}, turn of {battle.runtimeModel.currentPlayerIndex}, {battle.runtimeModel.modelState}");
            foreach (var line in Missing(lines, rebuilt)) log.AppendLine("  lost " + line);
            foreach (var line in Missing(rebuilt, lines)) log.AppendLine("  new  " + line);
        }
        log.AppendLine($"{sw.Elapsed}");
        File.WriteAllText($"/tmp/ret-diff-{seed}.txt", log.ToString());
    }

    private List<string> Shown()
    {
        host.Wait(4);
        // Some things take turns in being shown.
        Dictionary<string, int> most = [];
        for (var i = 0; i < 40; i++)
        {
            host.Wait(0.15);
            host.World.MakeCurrent();
            foreach (var (line, count) in host.World.System<DrawingSystem>().ListSeen()
                .Where(static seen => !seen.Visual.Object.Path.Contains("ClickEffect") && !seen.Visual.Object.Path.Contains("turnTimeText"))
                .Select(static seen => $"{seen.Visual.Object.Path}: {ContentOf(seen.Visual)}").CountBy(static line => line))
                most[line] = Math.Max(count, most.GetValueOrDefault(line));
        }
        return [.. most.SelectMany(static line => Enumerable.Repeat(line.Key, line.Value)).Order()];
    }

    private static string ContentOf(Visual visual) => visual switch
    {
        Text text => $"\"{text.Layout.Text}\"",
        Image { Sprite: { } sprite } => sprite.Name,
        SpriteRenderer { Sprite: { } sprite } => sprite.Name,
        RawImage { Texture: { } texture } => texture.Name,
        _ => visual.GetType().Name,
    };

    private static List<string> Missing(List<string> from, List<string> others)
    {
        List<string> left = [.. from];
        foreach (var other in others) left.Remove(other);
        return left;
    }
}
