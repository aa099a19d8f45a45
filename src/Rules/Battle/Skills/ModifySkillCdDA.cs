/*
 * Runs a skill's turn start with a given turn number, as an action that can be undone. Execute
 * saves the remaining turns and the usable flag before it calls OnTurnStart, and Undo writes both
 * back, so Undo needs a prior Execute on the same instance.
 */
namespace ZarnGame;

public class ModifySkillCdDA : DisplayActionBase
{
    public int playerIndex;
    public int skillTurn;
    public int storedTurnLeft;
    public bool storedIsSkillUsable;

    public ModifySkillCdDA(int playerIndex, int skillTurn)
    {
        this.playerIndex = playerIndex;
        this.skillTurn = skillTurn;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        // A player without an active skill makes the action throw before anything is stored.
        var skill = this.FindPlayer(model, playerIndex).activeSkillCard
            ?? throw new DAExecuteExcetion(this, "Player has not active skill");
        storedTurnLeft = skill.turnLeft;
        storedIsSkillUsable = skill.IsSkillUsable;
        skill.OnTurnStart(skillTurn);
    }

    public override void Undo(BattleModel model)
    {
        var skill = model.players[playerIndex].activeSkillCard;
        skill.turnLeft = storedTurnLeft;
        skill.IsSkillUsable = storedIsSkillUsable;
    }

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, Value = {skillTurn}]";
}
