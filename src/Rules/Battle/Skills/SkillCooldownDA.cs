/*
 * Steps a player's active skill to the turn number it was given, through the skill's own
 * OnTurnStart. Execute must save both fields before that call, since Undo restores the skill from
 * these copies and does not compute the step backwards.
 */
namespace ZarnGame;

public class SkillCooldownDA : DisplayActionBase
{
    public int playerIndex;
    public int currentTurn;
    public int storedTurnLeft;
    public bool storedIsSkillUsable;

    public SkillCooldownDA(int playerIndex, int currentTurn)
    {
        this.playerIndex = playerIndex;
        this.currentTurn = currentTurn;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var skill = this.FindPlayer(model, playerIndex).activeSkillCard;
        storedTurnLeft = skill.turnLeft;
        storedIsSkillUsable = skill.IsSkillUsable;
        skill.OnTurnStart(currentTurn);
    }

    public override void Undo(BattleModel model)
    {
        var skill = model.players[playerIndex].activeSkillCard;
        skill.turnLeft = storedTurnLeft;
        skill.IsSkillUsable = storedIsSkillUsable;
    }
}
