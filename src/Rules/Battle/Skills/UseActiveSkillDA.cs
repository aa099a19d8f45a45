namespace ZarnGame;

public class UseActiveSkillDA : DisplayActionBase
{
    public int playerIndex;
    public UsingCardInput input;
    public CharacterActiveSkillCardBase playCard;
    public int storedTurnLeft;

    public UseActiveSkillDA(UsingCardInput input, CharacterActiveSkillCardBase playCard)
    {
        this.input = input;
        this.playCard = playCard;
        playerIndex = input.casterIndex;
    }

    public override bool ShouldCheckDeath => true;

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override List<BattleHistory> GetDAHistorys() => throw new NotImplementedException();
}
