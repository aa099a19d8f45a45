/*
 * Records battles of random play, rebuilds them from the first part of their inputs and checks
 * what the stage and the history then show. Record gives the setting and the inputs, and Show
 * builds the battle on the stage that the constructor has made. The history tests let the host
 * take a step before they open the popup.
 */
using Engine;

namespace ZarnGame;

/// <summary>Battles of random play, with all their cards, traps and wonders, rebuilt from their inputs.</summary>
public sealed class ResumeTests : IDisposable
{
    private readonly HeadlessHost host = new(960, 540);

    public ResumeTests() => LocalBattleScene.MakeStage(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(1, 2)]
    [InlineData(2, 2)]
    [InlineData(3, 4)]
    public void TheStageShowsTheBattleWhereverItIsResumedAndGoesOnFromThere(int seed, int players)
    {
        const int Places = 6;
        var (setting, inputs) = RecordedBattle.Record(seed, new RandomSetup(Players: players));
        // With 60 inputs the step is 60 / 6 + 1 = 11, so the battle is resumed after 1, 12, 23,
        // 34, 45 and 56 of them. The bound leaves at least two inputs to go on with.
        for (var done = 1; done < inputs.Count - 2; done += inputs.Count / Places + 1)
        {
            var battle = RecordedBattle.Show(setting, inputs.Take(done));
            var board = battle.runtimeModel.mapData.GetAllSlots();
            Assert.All(board, slot => Assert.NotNull(battle.GetDisplaySlot(slot.x, slot.y)));
            // An NPC's object is in one of two tables, so only their sum can be held against the
            // board.
            Assert.Equal(board.Count(static slot => slot.slotNPC is not null), battle.npcBehaTable.Count + battle.buildingBehaTable.Count);

            foreach (var input in inputs.Skip(done).Take(2)) BattleBridgeController.Instance.OnRecieve_BattlePlayerInputEvent(new(input));
            host.WaitUntil(
                () => battle.pastPIAQueue.Count == done + 2 && battle.runtimeModel.modelState != EBattleModelState.Running, $"input {done + 2} is shown", 3600);
            Assert.Equal(Fighter.StateOf(battle.dataModel), Fighter.StateOf(battle.runtimeModel));
        }
    }

    [Fact]
    public void AtTheStartOfATurnTheHistoryOpensOnTheLastTurnWithEntries()
    {
        var (setting, inputs) = RecordedBattle.Record(5, new RandomSetup(Board: 1, Players: 2));
        // Without the input that ends the game, the battle stands in its last turn.
        var battle = RecordedBattle.Show(setting, inputs.TakeWhile(static input => input is not GameOverPIAction));
        host.Step();
        var (lastTurn, nextTurn) = (battle.runtimeModel.turnCount, battle.runtimeModel.turnCount + 1);
        // Puts the battle at the start of a turn that has only an empty page. If the last turn was
        // 9, the history must open on "Round 9", not on an empty "Round 10".
        battle.runtimeModel.turnCount = nextTurn;
        battle.runtimeModel.currentPlayerIndex = 0;
        battle.recordBattleDADic[nextTurn] = new() { [0] = [] };

        var history = BattleHistoryPopup.Shown!;
        history.OnClick_OnOff();
        Assert.False(history.emptyText.Active);
        Assert.Equal($"Round {lastTurn}", history.text_turn.Content);
    }

    [Theory]
    [InlineData(10)]
    [InlineData(20)]
    [InlineData(30)]
    public void TheHistoryTellsEveryCardThatWasPlayed(int seed)
    {
        var (setting, inputs) = LongBattle.Record(firstSeed: seed, board: 1);
        // A name with a tag in it, which must not get into the entries as it stands. The check for
        // "><b>Ann" below looks for it right behind another tag.
        setting.playerInfoList[0].playerAccountName = "<b>Ann";
        var battle = RecordedBattle.Show(setting, inputs.TakeWhile(static input => input is not GameOverPIAction));
        host.Step();
        var history = BattleHistoryPopup.Shown!;
        history.OnClick_OnOff();
        List<string> told = [];
        foreach (var (turn, pages) in battle.recordBattleDADic.Where(static turn => turn.Key >= 1))
        {
            foreach (var player in pages.Keys.Where(static player => player >= 0))
            {
                // The entries are read straight after each page is opened, before the next one
                // takes its place.
                history.ShowContain(turn, player);
                told.AddRange(history.history_container.Object.GetComponentsInChildren<SingleHistroyItem>()
                    .Select(static entry => entry.describe_text.Content));
            }
        }
        // The battle's own list of actions is the measure: a card that is left out or told twice
        // makes the counts differ.
        Assert.Equal(battle.dataModel.allPastDA.Count(static action => action is PlayCardDA), told.Count(static text => text.Contains("</color> plays ")));
        // A brace would be left from a placeholder that nobody filled, and a blank at either end
        // from a name that came out empty.
        Assert.All(told, static text =>
            Assert.False(text == "" || text.Split('\n')[0].EndsWith(' ') || text.StartsWith(' ') || text.Contains('{') || text.Contains("><b>Ann"), text));
        Assert.Contains(told, static text => text.Contains(" loses "));
    }
}
