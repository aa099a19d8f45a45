/*
 * Plays half of a recorded two-player battle, ends it and begins the same battle again, then
 * compares the screen with what it showed at the first beginning. Both beginnings have one
 * setting, so whatever is new the second time was left over from the battle between.
 */
using Engine;

namespace ZarnGame;

public sealed class NextBattleTests
{
    /// <summary>The input panel outlives a battle.</summary>
    [Fact]
    public void BeforeItsFirstTurnABattleShowsNothingOfTheLast()
    {
        using var host = new HeadlessHost(960, 540) { FrameLength = 1 / 20.0 };
        LocalBattleScene.MakeStage(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
        var (setting, inputs) = RecordedBattle.Record(13, new RandomSetup(Players: 2));
        RecordedBattle.Begin(setting);
        var first = ScreenContent.Watch(host);

        RecordedBattle.Show(setting, inputs.Take(inputs.Count / 2));
        var panel = host.Find<BattleInputPanel1>();
        // Switched on by hand, as the half-played battle may not have opened these areas itself,
        // and then there would be nothing to leave over.
        panel.singleBattleArea.Object.Active = true;
        panel.territoryBattleArea.Object.Active = true;
        panel.ownedIngredientArea.Object.Active = true;
        var result = OverlapUIManager.Instance.PopupDirectly<OneButtonPopUpPanel>()!;
        host.Wait(1);
        BattleBridgeController.Instance.FinishBattlePreTo();
        BattleBridgeController.Instance.FinishBattle(result, null, showMainImmediately: false);
        host.Wait(1);

        RecordedBattle.Begin(setting);
        // With a fresh panel the comparison below would say nothing about leftovers.
        Assert.Same(panel, host.Find<BattleInputPanel1>());
        // The very first battle also shows for a moment what most battles don't have.
        var left = ScreenContent.Differences(first, ScreenContent.Watch(host)).Where(static thing => thing.StartsWith("new", StringComparison.Ordinal));
        Assert.Equal("", string.Join('\n', left));
    }
}
