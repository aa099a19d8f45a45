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

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override string GetDALog() => throw new NotImplementedException();
}
