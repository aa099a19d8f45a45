/*
 * Takes one skill with a cooldown of two turns through use, cooldown and undo. UseActiveSkill
 * returns actions, and executing the first of them makes the skill unusable; each SkillCooldownDA
 * then lowers turnLeft until the skill is ready again.
 */
namespace ZarnGame;

public class SkillCooldownTests() : BoardFixture(0, 1)
{
    [Fact]
    public void ASkillIsReadyAfterItsTurnsAndOnlyThen()
    {
        Player(0).activeSkillCard = new CharacterActiveSkillCardBase { CD = 2, IsSkillUsable = true, cardBaseExcel = new() { id = 7 } };
        var input = new UsingCardInput { casterIndex = 0, isFromDeck = true };
        var controller = FakeBattleController.For(Model);
        Model.currentPlayerIndex = 0;

        var use = Player(0).activeSkillCard.UseActiveSkill(controller, input)!;
        Assert.Equal([typeof(UseActiveSkillDA), typeof(CutInDA)], use.Select(action => action.GetType()));
        use[0].ExcuteOutside(Model);
        Assert.Null(Player(0).activeSkillCard.UseActiveSkill(controller, input));
        Assert.Equal(GameOPResultCode.Battle_ActiveSkillIsInCD, Player(0).activeSkillCard.checkUsing(controller, input));

        new SkillCooldownDA(0, 1).ExcuteOutside(Model);
        Assert.Equal((1, false), (Player(0).activeSkillCard.turnLeft, Player(0).activeSkillCard.IsSkillUsable));
        var last = new SkillCooldownDA(0, 2);
        last.ExcuteOutside(Model);
        Assert.True(Player(0).activeSkillCard.IsSkillUsable);
        last.UndoOutside(Model);
        Assert.Equal((1, false), (Player(0).activeSkillCard.turnLeft, Player(0).activeSkillCard.IsSkillUsable));
        // The first cooldown step is still applied here, with turnLeft at 1, so it is the undoing
        // of the use itself that makes the skill ready.
        use[0].UndoOutside(Model);
        Assert.True(Player(0).activeSkillCard.IsSkillUsable);
    }
}
