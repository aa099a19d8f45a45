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

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();
}
