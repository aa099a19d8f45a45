namespace ZarnGame;

public class PlayerDeathDA : DisplayActionBase
{
    public int playerIndex;
    public MapGridSlot? deathSlot;
    public bool IsModeOn_deathAsGhost;
    public EPlayerStatus storedStatus;
    public int storedLife;
    public int storedMana;
    public EConcedeStatus storedConcedeStatus;

    public PlayerDeathDA(int playerIndex, bool IsModeOn_deathAsGhost)
    {
        this.playerIndex = playerIndex;
        this.IsModeOn_deathAsGhost = IsModeOn_deathAsGhost;
    }

    public override void PrepareSubActions(BattleModel model) => throw new NotImplementedException();

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override DisplayActionBase SelfCopy() => ShallowCopy();
}
