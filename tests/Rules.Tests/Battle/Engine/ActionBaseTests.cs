/*
 * Covers the rules shared by display actions and input actions. The first tests run a group with
 * parts through a model and back, using Noted to write down the order, and check how a group's
 * need for a death check follows from its parts. The others cover input actions: when their result
 * is worked out again, which names can create one, and what their exceptions say.
 */
namespace ZarnGame;

public class ActionBaseTests
{
    private readonly BattleModel model = new() { turnCount = 3 };
    private readonly List<string> log = [];

    /// <summary>
    /// Writes its name to a shared log at every stage, so the order across a group and its parts
    /// can be read from one list.
    /// </summary>
    private sealed class Noted(string name, List<string> log, params List<DisplayActionBase> parts) : DisplayActionBase
    {
        public override bool shouldRecordDA => true;

        public override void PrepareSubActions(BattleModel model)
        {
            base.PrepareSubActions(model);
            log.Add($"prepare {name}");
            subActions.AddRange(parts);
        }

        public override void Execute(BattleModel model) => log.Add($"do {name}");

        public override void Undo(BattleModel model) => log.Add($"undo {name}");
    }

    [Fact]
    public void PartsAreAppliedAfterTheirGroupAndTakenBackBeforeIt()
    {
        var group = new Noted("group", log, new Noted("a", log), new Noted("b", log));
        group.ExcuteOutside(model);
        Assert.Equal(["prepare group", "do group", "prepare a", "do a", "prepare b", "do b"], log);
        // The group takes its turn from turnCount, which is 3. The other two threes count the
        // recorded actions: the group, a and b.
        Assert.Equal((3, 3, 3), (group.turn, model.allPastDA.Count, model.pastDAQueue.Count));

        log.Clear();
        var shown = new BattleModel { modelType = EBattleModelType.Runtime };
        // The second run logs no prepare and shows a and b once: the parts gathered in the first
        // run are used again, not added a second time. Undoing runs backwards, parts before their
        // group, and empties pastDAQueue.
        group.ExcuteOutside(shown);
        group.UndoOutside(shown);
        Assert.Equal(["do group", "do a", "do b", "undo b", "undo a", "undo group"], log);
        Assert.Empty(shown.pastDAQueue);
    }

    [Fact]
    public void AGroupAsksForADeathCheckWhenOneOfItsPartsDoes()
    {
        Assert.False(new InBattleCutDA { mSubActions = [new Change()] }.ShouldCheckDeath);
        Assert.True(new InBattleCutDA { mSubActions = [new Change(), new Change { MayKill = true }] }.ShouldCheckDeath);
    }

    [Fact]
    public void AnInputIsCheckedAnewOnlyAfterAReset()
    {
        var battle = new BenchBattle();
        var input = new RuleStep();
        Assert.Equal(GameOPResultCode.Success, input.ExecuteAction(battle));
        // The first result is kept, so this change goes unnoticed until ResetResultCode is called.
        input.Check = GameOPResultCode.Battle_NoSlot;
        Assert.Equal(GameOPResultCode.Success, input.ExecuteAction(battle));
        input.ResetResultCode();
        Assert.Equal(GameOPResultCode.Battle_NoSlot, input.ExecuteAction(battle));
    }

    /// <summary>
    /// A name works with or without its namespace. A display action, the base class of the inputs
    /// and a foreign type all give null, not an exception.
    /// </summary>
    [Theory]
    [InlineData("ZarnGame.GameOverPIAction", typeof(GameOverPIAction))]
    [InlineData("GameOverPIAction", typeof(GameOverPIAction))]
    [InlineData("ZarnGame.GameOverDA", null)]
    [InlineData("ZarnGame.PlayerInputActionBase", null)]
    [InlineData("System.Object", null)]
    public void OnlyNamesOfInputActionsMakeOne(string name, Type? expected) =>
        Assert.Equal(expected, PIAObjectCreator.getObjectInstance(name)?.GetType());

    [Fact]
    public void ErrorsNameTheirAction()
    {
        Assert.Equal("DAExecuteExcetion at cmd=NULL,reason=x", new DAExecuteExcetion(null, "x").Message);
        Assert.Equal(
            "PIAExecuteException at cmd=ZarnGame.SyncChangeTurnPIAction,reason=y",
            new PIAExecuteException(new SyncChangeTurnPIAction(), "y").ToString());
    }
}
