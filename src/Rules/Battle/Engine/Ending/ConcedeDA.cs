namespace ZarnGame;

public class ConcedeDA : DisplayActionBase
{
    public int concederIndex = -1;
    public EConcedeStatus status;
    public bool isPlayAnimation;
    public EConcedeStatus storedStatus;
    public int storedLife;
    public int storedMana;

    public ConcedeDA(int concederIndex, EConcedeStatus status, bool isPlayAnimation)
    {
        this.concederIndex = concederIndex;
        this.status = status;
        this.isPlayAnimation = isPlayAnimation;
    }

    public override bool ShouldCheckDeath => true;

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override string GetDALog() => base.GetDALog() + "CONCEDE ----------";
}
